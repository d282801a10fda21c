import { fade, many, puddle, ridge, shine } from '../grounds/parts';
import { drillHall, runaway, strawMan } from '../grounds/sandYard';
import { all, at, cord, form, line, type Part, patch } from '../ink/marks';
import { each } from '../shapes';
import { shades } from '../theme';

/** Between the buttons at both sides, and above the plate that names the floor. */
const PLACES = [
  [200, 384, 0.67],
  [248, 378, 0.59],
  [289, 373, 0.52],
  [324, 369, 0.45],
  [520, 384, 0.67],
  [472, 378, 0.59],
  [431, 373, 0.52],
  [396, 369, 0.45],
] as const;
const HATS = ['#4f8f88', '#b8503f', '#6f5a94', '#3f6a9a', '#c08a3c', '#5f7a4c', '#a8446a', '#56727c'];

/** The sun stands low at the left. */
const shadows = PLACES.map(
  ([x, foot, size]) => `M${x - 6} ${foot}L${x + 150 * size} ${foot + 34 * size}h${40 * size}L${x + 8} ${foot}z`,
);

/** He left in a hurry, and barefoot. */
const trail = each(9, index => puddle(400 + index * 21, 398 + index * 7 + (index % 2) * 9, 5 + index * 0.6));

/** Two wooden swords. Nobody here may touch the real ones. */
const board: Part = at(
  360,
  128,
  {},
  form(shades(0xf0c890, 0xb07850, 0x60403c), 'M-48-20H48V20H-48z', { shade: 3, ink: 2.4 }),
  cord('#f4dca0', 'M-30 12L26-12M30 12L-26-12', 5),
  cord('#c8503c', 'M-24 2L-16 14M24 2L16 14', 4),
);

/** A yard of beaten earth just after sunrise, in hoar frost. */
export const frostYard: Part = all(
  fade('sky', [0x6f84c0, 0xc8a8cc, 0xffc8b4, 0xffe8c4], 'M0 0H720V350H0z'),
  shine('sunrise', 0xfff4d0, 60, 230, 260, 180, 0.95),
  ridge(0xb49cc0, '-20,200! 70,130 170,180 290,110 420,170 560,120 660,170 740,140!', 0.8, 350),
  at(0, -306, {}, drillHall),
  board,
  line('#ffffff', 'M198 96Q236 82 280 30H440Q484 82 522 96M-10 180Q100 168 200 168M520 168Q620 170 730 180', 5, 0.9),
  fade('earth', [0xfff2e8, 0xe4c8b8, 0xb08878, 0x6c4c4c, 0x44303a, 0x33242e], 'M0 348H720V1386H0z'),
  patch(
    '#ffffff',
    `${puddle(120, 440, 120)}${puddle(600, 452, 130)}${puddle(360, 372, 90)}${puddle(350, 520, 170)}`,
    0.45,
  ),
  patch('#7c5a80', shadows.join(''), 0.35),
  patch('#7c5a80', trail, 0.7),
  at(0, -314, {}, runaway),
  many(PLACES.length, index => {
    const [x, foot, size] = PLACES[index];
    return strawMan(x, foot, size, HATS[index]);
  }),
);
