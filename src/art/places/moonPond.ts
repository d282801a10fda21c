/*
 * Draws a cave pond with a bright disc lying on the water, and separately a flat rock that a
 * caller can place. The cave is a finished picture on a sheet 720 wide and 1386 high, painted from
 * the back wall forward to the dark rock frame. The rock is drawn round its own origin instead, so
 * it shows nothing useful until it is moved. Two small functions return path strings for falling
 * drops and hanging rocks.
 */
import { fade, puddle, shine } from '../grounds/parts';
import { all, at, form, line, type Part, patch } from '../ink/marks';
import { each } from '../shapes';
import { shades } from '../theme';

const rock = shades(0x8a7ab0, 0x42386a, 0x1c1638);
/**
 * Shared by the bench and the stepping stone, so a change here recolours both.
 */
const stone = shades(0xd0d0ec, 0x7c7aa8, 0x383560);
/**
 * Two cushions use this, one 106 wide and one 54.
 */
const silk = shades(0xffb8b0, 0xd8606c, 0x84304c);
const cup = shades(0xffffff, 0xd8f0ec, 0x7cb0b8);

/** For one and a half. */
const bench: Part = at(
  132,
  526,
  { scale: 0.8 },
  patch('#0c0c24', puddle(0, 4, 124), 0.5),
  form(stone, 'M-92-36H-62L-58 2H-98zM62-36H92L98 2H58z', { shade: 8 }),
  form(stone, 'M-116-56H116V-34H-116z', { shade: 5, ink: 2.6 }),
  form(silk, '-104,-56! -106,-72 -50,-76 0,-72 -2,-56!', { shade: 5 }),
  form(silk, '22,-56! 20,-68 50,-70 74,-67 74,-56!', { shade: 4 }),
  form(cup, 'M86-72H106C106-60 102-56 96-56C90-56 86-60 86-72z', { shade: 3, ink: 2 }),
);

/**
 * Two falling strokes and two rings on the water; `surface` must lie below `top`. drip(236, 290,
 * 446) has strokes from y 290 to 306 and from 368 to 380, with rings round y 446. Each ring is
 * made of two half arcs, because an SVG arc that ends where it starts draws nothing.
 */
const drip = (x: number, top: number, surface: number): string =>
  `M${x} ${top}v16M${x} ${(top + surface) / 2}v12M${x - 20} ${surface}a20 5 0 1 0 40 0a20 5 0 1 0-40 0zM${x - 42} ${surface}a42 11 0 1 0 84 0a42 11 0 1 0-84 0z`;

/**
 * A spike from a root at y 60 down to 60 + `long`, its flanks bent unequally. hanging(64, 90, 190)
 * spans x -26 to 154 with its tip at y 250. The flat root shows unless the rock frame, which
 * reaches down to about y 100, is painted later. For the back row, the remainder in `moonPond`
 * gives lengths of 120, 187, 164, 141 and so on: uneven, yet the same on every drawing.
 */
const hanging = (x: number, wide: number, long: number): string =>
  `M${x - wide} 60L${x - wide * 0.4} ${60 + long * 0.6}L${x} ${60 + long}L${x + wide * 0.36} ${60 + long * 0.55}L${x + wide} 60z`;

/** A cave with a pond. There is no moon, except in the water. */
export const moonPond: Part = all(
  fade('cave', [0x120e28, 0x221a44, 0x3a3068, 0x4a4484], 'M0 0H720V430H0z'),
  patch('#5c5698', '120,420! 150,300 220,240 350,216 500,240 580,310 610,420!', 0.5),
  patch(
    '#2c2554',
    each(7, index => hanging(80 + index * 96, 40, 120 + ((index * 67) % 90))),
    0.8,
  ),
  fade('pond', [0x5a8ab8, 0x2c5a94, 0x1a3468, 0x141f48, 0x100f2c, 0x0e0c26], 'M0 410H720V1386H0z'),
  shine('gleam', 0xe8fcff, 550, 580, 240, 110, 0.75),
  patch('#f8ffff', 'M452 576a104 34 0 1 0 208 0a104 34 0 1 0-208 0z', 0.96),
  patch(
    '#b8dce8',
    'M500 566a18 6 0 1 0 36 0a18 6 0 1 0-36 0zM566 588a26 7 0 1 0 52 0a26 7 0 1 0-52 0zM586 562a12 4 0 1 0 24 0a12 4 0 1 0-24 0z',
  ),
  line(
    '#e8fcff',
    'M470 626H640M500 646H620M530 668H590M430 548H470M640 548H680M540 730H600M520 810H620M500 920H650',
    6,
    0.65,
  ),
  line('#9cd0e8', 'M40 440H150M560 430H690M600 620H690M60 700H180M520 780H640M80 900H220M480 980H660', 4, 0.4),
  line('#dcf4ff', drip(236, 290, 446) + drip(560, 310, 560) + drip(120, 260, 760), 2.6, 0.7),
  form(rock, '-20,420! 90,430 190,470 262,520! 290,560 230,580 90,600 -20,640!', { shade: 20, ink: 2.6 }),
  bench,
  form(rock, `${hanging(64, 90, 190)}${hanging(196, 50, 110)}${hanging(530, 56, 130)}${hanging(660, 96, 220)}`, {
    shade: 10,
    ink: 2.6,
  }),
  form(
    rock,
    '0,0! 720,0! 720,420! 690,330 676,220 640,120! 560,104 420,96 300,104 160,98 80,116! 50,220 30,330 0,430!',
    {
      shade: 0,
      ink: 2.6,
      on: line('#b8b0e0', '80,118! 50,222 32,332 2,432!/640,122! 674,222 688,332 718,422!', 7, 0.5),
    },
  ),
);

/** A flat rock in the water, to stand on. Its top is the ellipse round (0, 0). */
export const steppingStone: Part = all(
  patch('#0c1438', puddle(0, 26, 176), 0.5),
  form(stone, 'M-164 0C-160 44-90 52 0 52C90 52 160 44 164 0z', { shade: 18, ink: 2.6 }),
  form(stone, 'M-164 0a164 34 0 1 0 328 0a164 34 0 1 0-328 0z', { shade: 0, ink: 2.6 }),
  line('#f0f4ff', 'M-146-8C-100-34 100-34 146-8', 4, 0.6),
);
