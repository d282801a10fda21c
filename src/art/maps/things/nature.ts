/*
 * Draws the stones, plants, water and clouds of a map from a palette and a variant. Shapes are
 * built around the point 0, 0 with up as negative, combined back to front and handed to `standing`
 * with a width and a height. Variants change sizes, drop or add parts, or flip the group, while
 * `scattered` derives its positions from a seed instead of taking them from the caller.
 */
import type { Drawing } from '#engine';
import { chances } from '../../chance';
import { cloud as luckyCloud } from '../../scenes/life';
import { each, mirrored, oval, tenth, wash } from '../../shapes';
import { mix } from '../../svg';
import type { Palette } from '../palette';
import { darker, haze, lighter, line, moved, type Point, shadow, solid, standing } from '../pen';
import { boulder, capOf, foliage } from './parts';

export function rock(palette: Palette, variant: number): Drawing {
  const stone = boulder(palette);
  // One boulder serves for all the stones. The main one shrinks from 1.1 to 0.95 to 0.8 over the
  // variants, and the third stone is missing from variant 0.
  const group =
    moved([-6, 0], stone, 1.1 - variant * 0.15) +
    moved([32, 10], stone, 0.45) +
    (variant ? moved([-36, 12], stone, 0.3) : '');
  return standing(130, 64, shadow(58) + mirrored(group, variant === 1));
}

/** A pillar of rock, as the far mountains have them. */
export function crag(palette: Palette, variant: number): Drawing {
  const { rock: color, leaves, cover } = palette;
  const peak = (shade: number) =>
    solid(
      'M-52 4C-46-50-44-120-32-190C-26-236-12-262 4-262C22-260 28-222 34-180C44-120 46-50 54 4Q0 24-52 4z',
      lighter(color, shade),
    ) +
    wash(
      'M4-262C22-260 28-222 34-180C44-120 46-50 54 4Q34 12 14 13C22-60 6-110 16-170C18-210 14-240 4-262z',
      darker(color, 0.5),
      0.3,
    ) +
    line('M-20-196q-6 40-4 70M-32-96q-4 40-4 70M-6-120q4 50-2 96', darker(color, 0.45), 1.6, 0.55) +
    wash(
      'M-29-204C-23-242-10-261 4-261C18-259 25-234 30-200Q18-216 10-200Q0-222-10-204Q-20-218-29-204z',
      capOf(palette),
      0.92,
    );
  // Bushes grow only where the palette has no cover on the ground.
  const bush = (x: number, y: number) => (cover ? '' : foliage([x, y, 22], darker(leaves, 0.15), 0.5));
  // Nearer peaks are smaller and lighter. The bushes stand between them in the order so that the
  // next peak can overlap their edges.
  const peaks =
    moved([8, -8], peak(0.1), 1.15 - variant * 0.13) +
    bush(46, -140) +
    moved([-44, 8], peak(0.22), 0.66) +
    bush(-62, -78) +
    moved([50, 16], peak(0.3), 0.42);
  return standing(220, 320, shadow(104) + mirrored(peaks, variant === 1));
}

export function shrub({ leaves, bloom }: Palette, variant: number): Drawing {
  const color = darker(leaves, variant * 0.06);
  const berries =
    variant === 2 ? wash(oval(-16, -24, 3) + oval(2, -30, 3) + oval(20, -14, 3) + oval(-4, -14, 3), bloom) : '';
  return standing(
    100,
    48,
    shadow(44) + foliage([-8, -18, 27], color) + foliage([20, -8, 19], lighter(color, 0.08)) + berries,
  );
}

/**
 * Places `count` drawings at random across but in even steps downwards: six of them stand at -14,
 * -9.3, -4.7, 0, 4.7 and 9.3. As y grows with the index, later ones land in front of earlier ones.
 * The added 1 keeps the seed from being zero for seed 0.
 */
const scattered = (seed: number, count: number, draw: (index: number) => string): string => {
  const next = chances(seed * 7331 + 1);
  return each(count, index => moved([(next() - 0.5) * 66, (index / count - 0.5) * 28], draw(index)));
};

export function flowers({ leaves, bloom }: Palette, variant: number): Drawing {
  // Five petals at steps of 1.26 radians, a fifth of a turn, on a slightly flattened ring around
  // the top of the stalk.
  const petals = each(5, index => oval(Math.cos(index * 1.26) * 3.6, Math.sin(index * 1.26) * 3 - 14, 2.7));
  const flower = (index: number) =>
    line('M0 0v-12M0-2l5-5', darker(leaves, 0.25), 1.6) +
    wash(petals, (index + variant) % 3 ? bloom : 0xfffdf4) +
    wash(oval(0, -14, 1.8), 0xe0a030);
  return standing(92, 38, scattered(variant, 6, flower));
}

export function reeds({ leaves, wood }: Palette, variant: number): Drawing {
  const reed = (index: number) => {
    // Spreads the reeds without using up random numbers: the lean cycles through -5, 1 and 7, and
    // the heights run 30, 37, 44, 51, 36, 43, 50.
    const [lean, height] = [(index % 3) * 6 - 5, 30 + ((index * 7) % 22)];
    return (
      line(`M0 0q0-20 ${lean} ${-height}M0 0q-2-14-10-22`, darker(leaves, 0.22), 2) +
      line(`M${lean} ${-height}l${tenth(lean / 5)}-8`, lighter(wood, 0.45), 4.4)
    );
  };
  return standing(100, 80, scattered(variant, 7, reed));
}

export function lotus({ leaves, bloom }: Palette, variant: number): Drawing {
  const pad = solid('M0 0L15-5A17 8.5 0 1 0 17 1z', mix(leaves, 0x4f9a62, 0.6), 1.1);
  const flower = solid('M0 0Q-16-2-15-15Q-6-12-4-8Q-6-18 0-24Q6-18 4-8Q6-12 15-15Q16-2 0 0z', bloom, 1);
  // Seeds 5 to 7 here and 9 to 11 in `shoots` keep these layouts apart from those of `flowers` and
  // `reeds`, which use 0 to 2.
  return standing(110, 40, scattered(variant + 5, 4, () => pad) + (variant < 2 ? flower : ''));
}

export function shoots({ leaves, wood }: Palette, variant: number): Drawing {
  const shoot =
    solid('M-7 0Q-6-18 0-32Q6-18 7 0Q0 4-7 0z', lighter(wood, 0.35), 1.2) +
    line('M-6-6l11-7M-4-18l7-4M0-32l-3-6m3 6l4-6', darker(leaves, 0.2), 1.5);
  return standing(
    92,
    56,
    scattered(variant + 9, 3, () => shoot),
  );
}

export function cabbages({ wood }: Palette): Drawing {
  // Listed from back to front, so the order matters where the heads overlap.
  const heads: Point[] = [
    [0, -12],
    [-24, 0],
    [24, 0],
    [0, 12],
  ];
  const head = ([x, y]: Point) => foliage([x, y - 5, 13], 0x8fc27a) + wash(oval(x, y - 8, 5, 4), 0xe8f3c8);
  return standing(110, 36, wash('M0-26L52 0L0 26L-52 0z', wood, 0.55) + heads.map(head).join(''));
}

export function crystal({ water }: Palette, variant: number): Drawing {
  const color = lighter(water, 0.45);
  // Turns and scales around 0, 0 at the foot, so the three spikes spring from one spot.
  const spike = (turn: number, scale: number) =>
    `<g transform="rotate(${turn}) scale(${scale})">${solid('M-10 4L-13-62L0-86L13-62L10 4z', color, 1.3)}${wash('M0-85L-12-62L-9 3H0z', 0xffffff, 0.6)}</g>`;
  return standing(120, 96, shadow(40) + mirrored(spike(4, 1) + spike(-30, 0.66) + spike(36, 0.5), variant === 1));
}

export function cloud({ light, isNight }: Palette, variant: number): Drawing {
  // By night the mist takes on some of the sky's colour. Variant 0 has one cloud, variant 1 two,
  // and variant 2 the same two flipped.
  const color = isNight ? mix(light.mist, light.sky[2], 0.35) : light.mist;
  const clouds =
    luckyCloud(-215, -80, 1.5, color, light.line) + (variant ? luckyCloud(220, -36, 1.1, color, light.line, true) : '');
  return standing(520, 110, haze('bank', oval(0, 10, 256, 90), color, 0.8) + mirrored(clouds, variant === 2));
}

export const ripple = ({ water }: Palette, variant: number): Drawing =>
  standing(
    90,
    14,
    mirrored(line('M-34-4q8-6 16 0t16 0t16 0M-6 8q7-5 14 0t14 0t14 0', lighter(water, 0.7), 2), variant === 1),
  );
