/*
 * Paints what hangs below the land's edge: rock in folds, the log ends of a raft, and falling
 * water. When the cover is planks, cliff gives the logs; otherwise it builds one gradient, six
 * folds and, for some variants, creepers or icicles. Its randomness comes from one seeded
 * sequence, so the order of the calls to next is part of the look: one more call early on reshapes
 * what follows.
 */
import { chances } from '../../chance';
import { each, oval, wash } from '../../shapes';
import { css, linear, mix, path } from '../../svg';
import type { Palette } from '../palette';
import { darker, iso, lighter, line, moved, pole, polygon, solid, xy } from '../pen';

/** How deep the rock hangs, by the number of sides that face the abyss. */
const depths = [170, 230, 190];

/** Where the folds hang from, the nearest last: across, down, half their width, their share of the depth. */
const folds = [
  [0, -6, 44, 1.15],
  [-38, 2, 26, 0.62],
  [38, 2, 26, 0.7],
  [-18, 14, 25, 0.95],
  [20, 14, 24, 0.82],
  [0, 24, 18, 0.45],
];

/** The ends of the logs that a raft is made of. */
function logs({ wood, road }: Palette): string {
  const end = (a: number, up: number) => {
    const [x, y] = iso(a, 0.58, up);
    return (
      pole(`M${xy([x, y])}l60-30`, darker(wood, 0.15), 21) +
      solid(oval(x, y, 11, 13), lighter(wood, 0.45)) +
      line(oval(x, y, 5, 6), wood, 1.4)
    );
  };
  const rope = line(`M${xy(iso(0.6, 0))}q8 22 0 46q-4 14 2 26`, road, 3);
  // The lower row comes first, so that the upper one, 22 higher, overlaps it.
  return [-44, -22].map(up => each(3, index => end(-0.33 + index / 3, up))).join('') + rope;
}

export function cliff(palette: Palette, openSides: number, variant: number): string {
  if (palette.cover === 'planks') return logs(palette);
  const { rock, leaves, cover, light } = palette;
  const next = chances(openSides * 131 + variant * 977 + 5);
  // Several tiles share one document, so the gradient's name carries both numbers: openSides 1 and
  // variant 2 give rock12.
  const id = `rock${openSides}${variant}`;
  const edge = darker(rock, 0.55);
  const fold = ([x, y, half, share]: readonly number[]) => {
    // With openSides 1 the first fold is 230 * 1.15 = 264.5 deep before chance, which then gives
    // between about 198 and 291.
    const depth = depths[openSides] * share * (0.75 + next() * 0.35);
    const waist = y + depth * (0.4 + next() * 0.2);
    const tip = [x * 0.8 + (next() - 0.5) * 12, y + depth] as const;
    const right = [
      [x + half * 0.5, y + depth * 0.78],
      [x + half * 0.9, waist - 10],
      [x + half, y],
    ] as const;
    const outline = polygon(
      [x - half, y],
      [x - half * 0.86, waist],
      [x - half * 0.45, y + depth * 0.82],
      tip,
      ...right,
    );
    return (
      path(
        outline,
        `fill="url(#${id})" stroke="${css(edge)}" stroke-opacity=".7" stroke-width="1.3" stroke-linejoin="round"`,
      ) + wash(polygon([x + half * 0.25, y], [x + half * 0.1, waist], tip, ...right), edge, 0.28)
    );
  };
  const creeper = (x: number) => {
    const length = 3 + Math.floor(next() * 4);
    return each(length, index =>
      wash(oval(x + (index % 2) * 6, 34 + index * 9, 6, 4), darker(leaves, 0.1 + next() * 0.2)),
    );
  };
  const icicle = (x: number) =>
    moved([x, 24], wash(`M-6 0L0 ${30 + Math.round(next() * 36)}L6 0z`, lighter(rock, 0.8)));
  // Variant 0 and gravel go without; variant 1 hangs them at -20 and 14, variant 2 at -14 and 28.
  const hanging = cover === 'snow' ? icicle : creeper;
  return (
    `<defs>${linear(id, [darker(rock, 0.2), lighter(rock, 0.12), rock, mix(rock, light.mist, 0.55)])}</defs>` +
    folds.map(fold).join('') +
    (cover === 'gravel' || variant === 0 ? '' : hanging(-26 + variant * 6) + hanging(variant * 14))
  );
}

/** Water that leaves the land and ends in the air. */
export function fall({ water }: Palette): string {
  // Each stop is a colour with its opacity. The last is 0, so the water has faded to nothing at
  // the foot of the shape.
  const sheet = linear('fall', [
    [lighter(water, 0.3), 1],
    [0xffffff, 0.9],
    [0xffffff, 0.6],
    [0xffffff, 0],
  ]);
  return (
    `<defs>${sheet}</defs>${path('M-46 4Q0 -14 46 4C54 40 52 200 58 360H-58C-52 200-54 40-46 4z', 'fill="url(#fall)"')}` +
    line('M-32 22q-6 80-6 190M-10 34v220M14 30q2 90 4 170M34 20q6 70 6 210', water, 2, 0.4) +
    line('M-40 16q10 12 20 8q10 12 22 6q12 6 20-6q12 0 18-10', 0xffffff, 4, 0.9)
  );
}
