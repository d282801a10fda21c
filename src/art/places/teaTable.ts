/*
 * Draws a tea table from above, with a board game, a teapot and two cups, on wet paving. Calling
 * teaTable chooses between two states: with isLost the dumpling on the board is replaced by what
 * is left of it, and the rest stays the same. The game has its own coordinates and is shrunk to
 * 0.8 as one group, moved by 72 so that its middle stays at 72 + 360 * 0.8 = 360. The awning comes
 * last because it hangs over the table's upper edge.
 */
import { fade, puddle } from '../grounds/parts';
import { all, at, cord, form, line, type Part, patch } from '../ink/marks';
import { each } from '../shapes';
import { shades } from '../theme';

/**
 * The cloth is laid over the paving from x 46 to 674 and down to 1200, so paving and rain rings
 * show only outside that area.
 */
const cloth = shades(0x7c94cc, 0x3f5898, 0x22325f);
const board = shades(0xfff0cc, 0xe8c890, 0xb08454);
const piece = shades(0xffffff, 0xf6e4c0, 0xc09c6c);
const dough = shades(0xffffff, 0xfff4dc, 0xe0c49c);
const clay = shades(0xd89878, 0x9a5440, 0x542c2c);
const china = shades(0xffffff, 0xeaf2f4, 0xa4bccc);
const bamboo = shades(0xf0d89c, 0xc09858, 0x7a5630);

/**
 * A circle as path text, made of two half arcs that start and end at its leftmost point. One arc
 * can't do it, since SVG draws nothing for an arc that ends where it starts. Radius 50 around (0,
 * 0) starts at -50, goes 100 to the right and then 100 back. Because each circle is closed,
 * several can be joined into one path.
 */
const disc = (x: number, y: number, radius: number): string =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0z`;

/**
 * Draws a whole side in three layers: shadows, pieces, marks. Each layer is a single path, so no
 * shadow falls on a piece of the same side. Places are in the board's coordinates, where the lines
 * are 52 apart from x 204 and 54.4 apart from y 92. The place [256, 146] is thus one step in and
 * one step down, as 92 + 54.4 = 146.4.
 */
const men = (color: string, places: readonly (readonly [x: number, y: number])[]): Part =>
  all(
    patch('#5c3c30', places.map(([x, y]) => disc(x + 3, y + 6, 20)).join(''), 0.4),
    form(piece, places.map(([x, y]) => disc(x, y, 20)).join(''), { shade: 0, ink: 2.2 }),
    line(color, places.map(([x, y]) => `${disc(x, y, 13)}M${x - 6} ${y}h12M${x} ${y - 6}v12`).join(''), 3),
  );

/** General since the third move, when the real one fell into the soup. */
const dumpling: Part = at(
  360,
  196,
  { turn: -8 },
  patch('#5c3c30', puddle(4, 14, 52), 0.4),
  form(dough, '-50,8! -46,-18 -20,-34 10,-34 42,-20 52,8! 26,20 0,22 -28,20', { shade: 7, ink: 3 }),
  line('#c8a880', 'M-44-6C-30-16 30-18 46-4M-30-24L-24-12M-14-31L-10-17M4-32L4-18M20-29L18-16M34-21L30-10', 3),
  line('#ffffff', 'M-18-46q-8-12 0-22t0-22M6-48q-8-12 0-22t0-22M28-44q-8-12 0-22', 4, 0.7),
);

/** What is left of the dumpling: a bite. The game is lost. */
const eaten: Part = at(
  360,
  200,
  { turn: -8 },
  patch('#5c3c30', puddle(-16, 14, 28), 0.4),
  form(dough, '-50,8! -46,-18 -20,-32! -14,-16! -22,-8! -8,0! -14,12! -28,18', { shade: 5, ink: 3 }),
  patch('#fff4dc', 'M8 6a4 4 0 1 0 .1 0zM24-8a3 3 0 1 0 .1 0zM30 14a4 4 0 1 0 .1 0z'),
);

/**
 * Listed after the dumpling, so they lie on top of it. The thin ends are 150 from the origin; with
 * a clockwise turn of 34 degrees they come to about (470 - 124, 300 - 84) = (346, 216), on the
 * dumpling or its remains. Moving either one means moving both.
 */
const chopsticks: Part = at(
  470,
  300,
  { turn: 34 },
  form(bamboo, 'M-150-8L40-13V-5L-150-4zM-150 8L40 5V13L-150 12z', { shade: 0, ink: 2 }),
);

/**
 * Seen from above, so the body, lid and knob are circles around one centre. The spout and the
 * handle come before the body, which hides where they join it.
 */
const teapot: Part = at(
  150,
  1052,
  { scale: 0.8 },
  patch('#141c3c', puddle(10, 30, 110), 0.35),
  form(clay, 'M-84-16L-136-46L-146-28L-90 16zM70-24C130-50 150 40 70 28V10C110 14 108-22 70-8z', {
    shade: 4,
    ink: 2.6,
  }),
  form(clay, disc(0, 0, 90), { shade: 16, ink: 3 }),
  form(clay, disc(0, 0, 50), { shade: 8 }),
  form(clay, disc(0, 0, 15), { shade: 4 }),
);

/**
 * Placed by its centre, with the shadow shifted by (5, 9). The tea's radius of 30 inside 40 leaves
 * a rim of 10. Two cups need centres more than 80 apart to stay clear of each other; the two on
 * the table are about 120 apart.
 */
const cup = (x: number, y: number): Part =>
  all(
    patch('#141c3c', disc(x + 5, y + 9, 40), 0.35),
    form(china, disc(x, y, 40), { shade: 5, ink: 2.6 }),
    form(shades(0xd8e88c, 0xa8b850, 0x6c7c30), disc(x, y, 30), { shade: 0, ink: 2 }),
    line('#f8ffd8', `M${x - 18} ${y - 8}q6-12 18-12`, 4, 0.8),
  );

/** Its edge; the rain runs off there. */
const awning: Part = all(
  form(shades(0xfff4e0, 0xf4dcc0, 0xc8a890), `M-10-20H730V30${each(9, () => 'q-41 44-82.200 0')}z`, {
    shade: 0,
    ink: 2.6,
  }),
  patch(
    '#c04c48',
    each(5, index => `M${-10 + index * 164} -20h82v50q-41 22-82 0z`),
  ),
  cord('#dcecf4', 'M113 66v14M277 72v10M441 64v16M605 70v12', 3),
);

/**
 * The rain rings are spread by remainders, not by chance, so the picture is the same each time.
 * Index 4 gives x 70 + 692 % 600 = 162, y 1112 + 244 % 220 = 1136 and a size of 18 + 8 = 26. The
 * pattern on the cloth has five to a row: index 27 falls in column 2 and row 5, at (360, 980).
 */
const tablecloth: Part = all(
  fade('paving', [0x7c94a0, 0x5c7888, 0x445c70], 'M0 0H720V1386H0z'),
  line(
    '#3c5064',
    `M0 1140H720M0 1260H720${each(5, index => `M${60 + index * 150} 1080V1140M${130 + index * 150} 1140V1260M${40 + index * 150} 1260V1386`)}`,
    3,
    0.7,
  ),
  line(
    '#e0f0f4',
    each(9, index => puddle(70 + ((index * 173) % 600), 1112 + ((index * 61) % 220), 18 + (index % 3) * 8)),
    2.4,
    0.6,
  ),
  form(cloth, 'M46-20H674V1200H46z', { shade: 0, ink: 3 }),
  line('#a8bce8', 'M62-20V1184H658V-20M74-20V1172H646V-20', 3, 0.6),
  patch(
    '#a8bce8',
    each(28, index => `M${120 + (index % 5) * 120} ${430 + Math.floor(index / 5) * 110}l10 14l-10 14l-10-14z`),
    0.35,
  ),
);

/** A tea house's table from above, under its awning. It rains all round. The dumpling plays, until it is eaten. */
export const teaTable = (isLost = false): Part =>
  all(
    tablecloth,
    // The board is fully visible above the ribbon of a result.
    at(
      72,
      20,
      { scale: 0.8 },
      patch('#141c3c', 'M188 88H548V398H188z', 0.35),
      form(board, 'M180 70H540V386H180z', { shade: 0, ink: 3 }),
      line(
        '#a0704c',
        `${each(7, index => `M${204 + index * 52} 92V364`)}${each(6, index => `M204 ${92 + index * 54.4}H516`)}`,
        2.4,
        0.8,
      ),
      men('#b8403c', [
        [256, 146],
        [464, 146],
        [204, 200],
        [412, 256],
      ]),
      men('#34405c', [
        [308, 256],
        [256, 310],
        [464, 310],
        [516, 200],
        [308, 118],
      ]),
      isLost ? eaten : dumpling,
      chopsticks,
    ),
    teapot,
    cup(470, 1034),
    cup(586, 1064),
    awning,
  );
