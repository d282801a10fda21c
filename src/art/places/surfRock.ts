/*
 * Draws a black rock in stormy surf with a cleaver stuck in one side and a sticking plaster on the
 * other. The parts go from back to front, and the rock is listed after the breakers, so it covers
 * them where they meet. Its outline runs down to y 720, but the dark water painted later starts at
 * 520, and foam laid along that height breaks up the line between them.
 */
import { billow, fade, falling, shine } from '../grounds/parts';
import { all, at, form, line, type Part, patch } from '../ink/marks';
import { each } from '../shapes';
import { shades } from '../theme';

const rock = shades(0xb4c4b8, 0x5c706c, 0x22343a);
const steel = shades(0xf4fbff, 0xa4b8bc, 0x52686e);
/**
 * Fills the cleaver's handle, listed after the blade.
 */
const wood = shades(0xd99a62, 0x8f5636, 0x4a2a22);
/**
 * The crack in the rock is drawn before this strip, which therefore lies across it.
 */
const plaster = shades(0xffeccc, 0xeec49a, 0xb88a64);
const cloud = shades(0x5c6c6c, 0x2c3c42, 0x10191e);
const foam = shades(0xffffff, 0xdcf0e8, 0x8ab4b0);

/** It went in ten years ago, and nobody has got it out. */
const cleaver: Part = at(
  134,
  382,
  { turn: -16, scale: 0.62 },
  form(steel, 'M-58-120H62V10H-46z', { shade: 14, ink: 3, shine: 'M-58-24H62V-12H-56z' }),
  patch('#22343a', 'M34-100a10 10 0 1 0 .1 0z'),
  form(wood, 'M-6-122V-196H20V-122z', { shade: 6, ink: 3, folds: 'M-6-150H20M-6-172H20' }),
);

/**
 * The holes come in two blocks of six, three across and two down, on either side of the pad. Index
 * 8 is in the right block: 50 + 2 * 16 = 82, upper row, so 82,-10. The arc ends .1 away from its
 * start because SVG leaves out an arc whose two ends are the same.
 */
const sticking: Part = at(
  584,
  424,
  { turn: -24, scale: 0.66 },
  form(plaster, 'M-96-24C-110-24-110 24-96 24H96C110 24 110-24 96-24z', { shade: 8, ink: 3 }),
  form(shades(0xfff8ec, 0xf8dcb8, 0xd0a47c), 'M-36-24H36V24H-36z', { shade: 0, ink: 2 }),
  patch(
    '#a87850',
    each(12, index => `M${(index < 6 ? -86 : 50) + (index % 3) * 16} ${index % 6 < 3 ? -10 : 8}a3 3 0 1 0 .1 0z`),
  ),
);

/**
 * Only the sign of way counts: -1 mirrors the wave. The scene puts one at 44 and its mirror at
 * 676, equally far from the two sides, so both crests curl in towards the rock. Both calls pass
 * 0,0 here and leave place and size to the group around them.
 */
const breaker = (x: number, foot: number, way: 1 | -1): Part =>
  at(
    x,
    foot,
    { isMirrored: way < 0 },
    form(
      shades(0xbce4d4, 0x3f7c80, 0x17404c),
      '-90,60! -90,-40 -40,-84 14,-78 50,-46 46,-16! 26,-40 0,-34 6,4 50,60!',
      { shade: 10, ink: 2.6, folds: 'M-70-20C-50-50-20-60 10-58M-60 20C-50-10-30-24-10-28' },
    ),
    billow(foam, '48,-34,15 66,-20,12 30,-52,12 74,0,9 56,14,12', 2),
  );

/** A rock in the surf on a black afternoon. It hurts already to look at it. */
export const surfRock: Part = all(
  fade('sky', [0x0c1418, 0x1c2e34, 0x4c6258, 0xd0cc74], 'M0 0H720V312H0z'),
  billow(cloud, '20,90,60 110,116,54 210,92,62 320,118,52 420,96,60 530,120,54 620,92,60 710,110,54', 0),
  shine('flash', 0xf8ffd0, 250, 190, 150, 150, 0.7),
  patch(
    '#fffff0',
    '262,110! 222,186! 246,184! 206,262! 226,260! 190,312! 262,246! 240,248! 280,176! 254,178! 300,110!',
  ),
  patch('#f0f8c8', '560,140! 540,190! 552,190! 530,240! 574,184! 560,184! 580,140!', 0.5),
  fade('sea', [0x93a47c, 0x3c6468, 0x1a3c46, 0x0e222a, 0x0a1a22], 'M0 300H720V1386H0z'),
  line('#dcf0d8', 'M0 322C60 314 90 330 150 322M520 326C580 316 640 332 720 320M0 350C40 342 60 356 110 350', 4, 0.6),
  at(44, 408, { scale: 1.25 }, breaker(0, 0, 1)),
  at(676, 396, { scale: 1.25 }, breaker(0, 0, -1)),
  form(rock, '70,500! 92,420 130,344! 210,312 360,300 516,312 592,346! 624,420 650,500! 700,720! 20,720!', {
    shade: 40,
    ink: 3,
    folds: 'M130 344C220 420 500 420 592 346M200 404L180 480L210 560M470 410L500 500L470 600M330 424L340 520',
  }),
  patch('#a8bcb0', '136,344! 212,318 360,306 512,318 584,346! 480,402 240,402', 0.6),
  line('#16262c', 'M468 330L500 362L492 396L548 420L560 470L610 520', 8),
  cleaver,
  sticking,
  fade(
    'depth',
    [
      [0x0e222a, 0],
      [0x0e222a, 0.9],
      [0x0e222a, 1],
      [0x0a1a22, 1],
      [0x0a1a22, 1],
    ],
    'M0 520H720V1386H0z',
  ),
  billow(foam, '26,520,26 60,534,18 88,526,12 650,520,22 690,508,28 622,532,12', 2),
  line('#dcecec', falling(4, 110, [-20, 90, 800, 900], [-16, 44]), 2.4, 0.42),
);
