/*
 * Draws a stone vault by night, with a round barred window, a ray of moonlight, a golden toad on a
 * shelf and heaps of coins. The parts are listed from back to front. The ray comes before the
 * shelf and the toad, so it doesn't wash over them. The wall and its joints run past 590, and the
 * floor, which starts there, has to follow them to cut them off.
 */
import { fade, shine } from '../grounds/parts';
import { eye } from '../ink/beast';
import { all, at, form, line, type Part, patch } from '../ink/marks';
import { each, oval } from '../shapes';
import { gold, shades } from '../theme';

/**
 * The shelf's top is at y 240, and the toad is placed at that same height with its feet at its own
 * y 0. If one moves, the other has to follow.
 */
const shelf = shades(0x8cac84, 0x3c6458, 0x1c3438);
const silk = shades(0xf8a498, 0xc84858, 0x701c40);
/**
 * Handed to eye for both eyes. They differ in drop, 1 for the first and 0.55 for the second, and
 * only the second is given a look.
 */
const lid = shades(0xffe89c, 0xe0a83c, 0x98641c);

/** It guards the treasury, with its eyes shut, so that thieves feel safe. */
const toad: Part = at(
  560,
  240,
  {},
  form(gold, '-76,0! -82,-16 -60,-26 -40,-14! 40,-14! 60,-26 82,-16 76,0!', { shade: 0, ink: 2.8 }),
  form(gold, '-56,0! -66,-34 -54,-62 -40,-82 -20,-82 -10,-72 10,-72 20,-82 40,-82 54,-62 66,-34 56,0!', {
    shade: 12,
    ink: 3,
  }),
  eye(-28, -70, 12, { lid, drop: 1 }),
  eye(28, -70, 12, { lid, drop: 0.55, look: [0.4, 0.3] }),
  line('#2a1f26', 'M-44-40Q0-24 44-40', 3.4),
  form(shades(0xc8f0d8, 0x5cb094, 0x246458), oval(0, -24, 16), { shade: 0, ink: 2.4 }),
  patch('#1c3438', 'M-5-29h10v10h-10z'),
  line('#94601f', `${oval(-48, -20, 5)}${oval(-34, -10, 4)}${oval(46, -18, 5)}${oval(32, -8, 3)}`, 2.4),
  form(silk, '-34,-84! -22,-112 8,-122 44,-116 70,-88! 40,-94 24,-82!', {
    shade: 7,
    ink: 2.8,
    folds: '-10,-110 -8,-88 / 14,-112 14,-88',
  }),
  form(shades(0xffffff, 0xf4ecdc, 0xc8b4a4), `M-38-88L26-86L24-74L-38-76z${oval(74, -84, 9)}`, { shade: 0, ink: 2.4 }),
);

/**
 * Ten coins in one path, in rows of four, four and two that go up by 13. The remainder scatters
 * them sideways: index 5 gives 185 % 96 - 48 = 41, so that coin is at (x + 41, y - 13). With a
 * half width of 17 the heap reaches from x - 65 to x + 58, so an x of 84 keeps it inside the left
 * edge.
 */
const coins = (x: number, y: number): Part =>
  form(
    gold,
    each(10, index => oval(x + ((index * 37) % 96) - 48, y - Math.floor(index / 4) * 13, 17, 8)),
    { shade: 0, ink: 2 },
  );

/** A treasury by moonlight. */
export const toadVault: Part = all(
  fade('wall', [0x0c2024, 0x1c443c, 0x2c5c4c, 0x183838], 'M0 0H720V610H0z'),
  line(
    '#0c2024',
    each(7, index => `M0 ${60 + index * 80}H720`) +
      each(28, index => `M${(index % 2) * 60 + Math.floor(index / 4) * 120} ${60 + (index % 4) * 160}v80`),
    3,
    0.5,
  ),
  fade('moon', [0xd8f4ff, 0x9ccce0], oval(220, 166, 62)),
  patch('#ffffff', oval(236, 160, 30), 0.95),
  line('#0c2024', 'M220 104V228M190 112V220M250 112V220M158 166H282', 7),
  line('#8cac84', oval(220, 166, 64), 9),
  fade(
    'ray',
    [
      [0xc8f0ff, 0.4],
      [0xc8f0ff, 0],
    ],
    'M166 190L272 134L640 590H250z',
  ),
  form(shelf, 'M440 240H730V256H440z', { shade: 0, ink: 2.8 }),
  form(shelf, 'M470 256H486V284L470 296zM650 256H666V284L650 296z', { shade: 0, ink: 2.4 }),
  toad,
  fade('floor', [0x5c9480, 0x2c5850, 0x183c3e, 0x102a30, 0x0e2228], 'M0 590H720V1386H0z'),
  shine('pool', 0xc8f0ff, 430, 600, 230, 36, 0.4),
  coins(84, 600),
  coins(650, 604),
  coins(628, 586),
);
