/*
 * Draws the trees of a map by setting trunks, limbs and foliage from the shared parts on a shadow.
 * Broad trees go through `leafy`, which reads its crown from a table; the others build theirs on
 * the spot. Random numbers are seeded from the variant, so the order of the calls is part of the
 * look. Variants are expected to be 0, 1 or 2.
 */
import type { Drawing } from '#engine';
import { chances } from '../../chance';
import { each, mirrored, oval, wash } from '../../shapes';
import { mix } from '../../svg';
import { type Palette, SNOW } from '../palette';
import { darker, lighter, moved, pole, shadow, solid, standing } from '../pen';
import { bark, type Clump, foliage, stem, TRUNK, willowShape } from './parts';

/**
 * One crown for each variant, its clumps listed from back to front. `leafy` has no fallback for a
 * variant beyond the table.
 */
const crowns: readonly (readonly Clump[])[] = [
  [
    [4, -160, 44],
    [-42, -126, 40],
    [46, -122, 38],
    [0, -112, 40],
  ],
  [
    [-14, -150, 42],
    [36, -138, 38],
    [-46, -108, 32],
    [12, -106, 40],
  ],
  [
    [8, -176, 34],
    [-24, -144, 38],
    [36, -132, 36],
    [-34, -102, 30],
    [14, -104, 34],
  ],
];

function leafy(palette: Palette, variant: number, color: number, sprinkle: number): string {
  const next = chances(variant * 613 + 7);
  // Sprinkles six dots within three quarters of the radius sideways and half of it up and down,
  // which keeps their middles on the leaves.
  const dots = ([x, y, radius]: Clump) =>
    wash(
      each(6, () => oval(x + (next() - 0.5) * radius * 1.5, y + (next() - 0.5) * radius, 3, 2.2)),
      sprinkle,
      0.85,
    );
  // Later clumps are lighter, from 0.1 darker down to none for the fifth. Dots are painted with
  // their own clump, so the next one can cover them.
  const clumps = crowns[variant].map(
    (clump, index) => foliage(clump, darker(color, 0.1 - index * 0.025)) + dots(clump),
  );
  return shadow(70) + solid(TRUNK, bark(palette)) + clumps.join('');
}

export const tree = (palette: Palette, variant: number): Drawing => {
  // Variants 1 and 2 turn 10 and 20 percent towards yellow.
  const color = mix(palette.leaves, 0xd9c75a, variant * 0.1);
  return standing(190, 214, leafy(palette, variant, color, lighter(color, 0.45)));
};

export const blossom = (palette: Palette, variant: number): Drawing =>
  standing(170, 190, moved([0, 0], leafy(palette, variant, lighter(palette.bloom, 0.12), 0xffffff), 0.86));

export function pine(palette: Palette, variant: number): Drawing {
  const color = mix(darker(palette.leaves, 0.2), 0x2a6660, 0.5);
  const pads: Clump[] = [
    [-6, -196, 36],
    [36, -164, 42],
    [-42, -146, 44],
    [48, -112, 34],
    [-52, -92, 30],
  ];
  const limbs = 'M2-150L34-158M-2-128L-40-140M4-96Q26-96 46-106M0-72Q-28-74-50-86';
  const trunk = 'M-11 3C4-36-14-62-5-104C2-134-8-160-8-190L-1-190C2-160 12-134 6-102C0-62 18-36 13 3Q0 8-11 3z';
  // Limbs go under the trunk and the pads over both, which hides the joints. Variant 2 leaves out
  // the lowest pad and shows the bare end of its limb.
  const drawing =
    pole(limbs, bark(palette), 4) +
    solid(trunk, bark(palette)) +
    pads
      .slice(0, variant === 2 ? 4 : 5)
      .map(pad => foliage(pad, color, 0.44))
      .join('');
  return standing(200, 226, shadow(64) + mirrored(drawing, variant === 1));
}

/**
 * The shadow stays outside the flip, as it does for the other trees that are mirrored.
 */
export const willow = (palette: Palette, variant: number): Drawing =>
  standing(200, 220, shadow(76) + mirrored(willowShape(palette, variant), variant === 1));

export function bamboo(palette: Palette, variant: number): Drawing {
  const next = chances(variant * 2203 + 17);
  const stems = each(4, index => {
    // Stems lean away from the middle by 0.8 of their offset: -12 leans -10 and 18 leans 14. Later
    // ones stand 5 lower and get less shade, so the nearest is the brightest.
    const across = [-12, 18, -28, 4][index];
    return moved(
      [across, index * 5 - 8],
      stem(palette, Math.round(180 + next() * 80), Math.round(across * 0.8), 6, 0.3 - index * 0.09),
    );
  });
  return standing(190, 294, shadow(62) + stems);
}

export function fir(palette: Palette, variant: number): Drawing {
  // Half widths shrink from 62 to 49, 36 and 23. A tier is 64 high but only 38 above the last, so
  // painting upwards lets it cover the tip below.
  const tier = (index: number) => {
    const half = 62 - index * 13;
    const skirt = (drop: number, share: number) => {
      const edge = half * share;
      // The three scallops go back by 0.6, 0.8 and 0.6 of `edge`, twice `edge` in all, and so end
      // at the opposite corner at the same height.
      return `M0-64Q${edge * 0.4} ${drop - 26} ${edge} ${drop}q${-edge * 0.3} 10 ${-edge * 0.6} 3q${-edge * 0.4} 14 ${-edge * 0.8} 0q${-edge * 0.3} 7 ${-edge * 0.6}-3Q${-edge * 0.4} ${drop - 26} 0-64z`;
    };
    return moved([0, -30 - index * 38], solid(skirt(0, 1), palette.leaves) + wash(skirt(-14, 0.76), SNOW));
  };
  return standing(150, 220, shadow(60) + pole('M0 0v-30', bark(palette), 11) + each(variant === 2 ? 3 : 4, tier));
}

export function bareTree(palette: Palette, variant: number): Drawing {
  const twigs = 'M-26-104l-22-12l-8-22M-38-110l2-26M4-124l-8-28M4-124l16-24l2-14M34-108l20-6l10-20M42-111l-2-22';
  return standing(
    150,
    172,
    shadow(44) + mirrored(pole(twigs, bark(palette), 2.4) + solid(TRUNK, bark(palette)), variant === 1),
  );
}
