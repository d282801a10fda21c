import { all, cord, line, type Part, patch } from '#art/ink/marks';
import { oval, wash } from '#art/shapes';
import { document, path, radial } from '#art/svg';
import { color } from '#art/theme';
import { boxes } from '#art/things/boxes';
import { standing as drawn } from '#art/things/drawn';
import { disc, gold, iron, jade, red, solid, wood } from '#art/things/parts';
import { staples } from '#art/things/staples';
import { wares } from '#art/things/wares';
import type { Drawing } from '#engine';
import { clamp } from '#engine/scene/geometry';

/** A thing that stands with the middle of its foot at a place. */
export type Placed = readonly [thing: Part, x: number, foot: number, scale: number];

export const standing = ([thing, ...place]: Placed, i: number): string => drawn(thing, `thing${i}`, ...place);

const stones = (...places: (readonly [x: number, foot: number, scale: number])[]): Placed[] =>
  places.map(place => [staples.jadeCrystals, ...place]);

/** Tied in a hurry. */
const sack: Part = all(
  solid(jade, 'M36 36L38 12L48 22L56 2L66 18L76 10L78 36z', { shade: 4 }),
  line('#e9fff2', 'M48 23L50 34M56 5L58 34M66 20L68 34', 1.8),
  solid(red, 'M36 44C4 60 2 98 28 100H84C110 98 108 60 76 44z', {
    shade: 11,
    folds: 'M44 56Q34 66 32 80M68 56Q74 62 76 72',
  }),
  solid(red, 'M24 26Q34 34 44 28Q56 36 68 28Q78 34 88 26L76 46H36z', { shade: 4 }),
  cord('#f0c460', 'M35 45Q56 52 77 45', 5),
);

const chest: Part = all(
  solid(wood, 'M8 54L16 22Q56 4 96 22L104 54z', { shade: 0, hem: 'M8 54L16 22Q56 4 96 22L104 54', hemWidth: 8 }),
  patch('#2c1610', 'M18 54L24 30Q56 16 88 30L94 54z'),
  solid(jade, 'M20 60L26 36L36 46L44 22L54 42L64 16L72 42L82 28L92 60z', { shade: 5 }),
  line('#e9fff2', 'M44 25L46 56M64 19L65 56M82 32L80 56', 2),
  solid(wood, 'M8 56H104V99H8z', { shade: 8, hem: true, hemWidth: 7 }),
  solid(gold, 'M46 56H66V74L56 82L46 74z', { shade: 3 }),
  patch('#2a1f26', oval(56, 67, 3.4, 4.6)),
);

/** It has one wheel too few, and has not been told. */
const cart: Part = all(
  cord('#b97a48', 'M84 62L116 48M84 74L88 98', 6),
  solid(jade, 'M8 52L14 26L26 36L34 8L46 30L56 0L66 28L78 12L84 34L94 24L96 52z', { shade: 6 }),
  line('#e9fff2', 'M34 12L36 48M56 5L57 48M78 16L77 48', 2),
  solid(wood, 'M0 48H102L92 76H10z', { shade: 6, folds: 'M5 60H97' }),
  disc(wood, 50, 80, 21, 21, { shade: 5 }),
  disc(gold, 50, 80, 14, 14, { shade: 0, ink: 2 }),
  line('#7d4a2a', 'M50 66V94M36 80H64M40 70L60 90M60 70L40 90', 3),
  disc(iron, 50, 80, 4.5, 4.5, { shade: 0, ink: 2 }),
);

/** From a handful to a whole vein, the hindmost things first. */
const packs: readonly (readonly Placed[])[] = [
  stones([80, 110, 0.74]),
  [[sack, 76, 112, 0.86], ...stones([128, 116, 0.4])],
  [[boxes.jadeCasket.draw(2), 80, 110, 0.96]],
  [[chest, 80, 112, 1.02], ...stones([144, 118, 0.4])],
  [[cart, 78, 114, 1.06]],
  [[wares.jadeMine, 80, 112, 1.1], ...stones([20, 118, 0.46], [142, 118, 0.46])],
  [[wares.jadePeak, 80, 108, 1.12], ...stones([40, 104, 0.6], [120, 104, 0.64], [80, 122, 0.78])],
];

export const glow = (id: string, tint: number): string =>
  radial(id, [
    [tint, 0.85],
    [tint, 0.3],
    [tint, 0],
  ]);

export function packOf(size: number): Drawing {
  const things = packs[clamp(size, 1, packs.length) - 1];
  const light = Math.min(40 + 6 * size, 80);
  return document(
    160,
    130,
    `<defs>${glow('light', size > 4 ? color.gold : color.azure)}</defs>` +
      path(oval(80, 68, light, Math.min(light, 62)), 'fill="url(#light)" opacity=".6"') +
      wash(oval(80, 114, light * 0.85, 9), color.ink, 0.16) +
      things.map(standing).join(''),
  );
}
