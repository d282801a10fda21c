/*
 * Composes a roadside scene 720 wide and 1386 high from parts painted back to front: sky, land,
 * hills, roads, lamplight, inn, board, goose, rain, footprints, puddles. The inn and the board are
 * written in scene coordinates and share their foot at y 258, where the road begins. The goose is
 * drawn round its own origin and then placed at 494,262, in front of the board. Everything is
 * built once, while the module loads.
 */
import { fade, falling, puddle, ridge, shine } from '../grounds/parts';
import { all, at, cord, form, glow, line, type Part, patch } from '../ink/marks';
import { each } from '../shapes';
import { gold, shades } from '../theme';

const wood = shades(0xe8a874, 0xa0643e, 0x543228);
const tiles = shades(0x9ab4bc, 0x4a6a7a, 0x243a4a);
const wall = shades(0xffe4b0, 0xd8a870, 0x8a6050);
const paper = shades(0xffffff, 0xf8eed0, 0xc9b48c);
const down = shades(0xffffff, 0xf4f4f0, 0xb8c0cc);
const beak = shades(0xffc870, 0xf08a34, 0xa84c1c);
const silk = shades(0xf08070, 0xb83a3c, 0x641c2c);

/**
 * The lantern is spread over several calls that must move together: the cord ends at 530,166, the
 * glow sits at 530,186, and the silk is an ellipse round that same point, 20 high, so its top
 * meets the cord. The glow comes before the silk, so the lantern covers its middle.
 */
const inn: Part = all(
  form(wall, 'M556 156H730V258H556z', { shade: 10 }),
  patch('#ffd88a', 'M584 176H620V212H584zM644 170H700V258H644z'),
  line('#7a4a34', 'M602 176V212M584 194H620M672 170V258M644 196H700', 4),
  form(wood, 'M548 150H562V260H548zM630 150H642V260H630z', { shade: 3, ink: 2 }),
  form(tiles, '516,154! 548,144 574,116 588,96! 740,96! 740,164! 640,156 560,160', {
    shade: 10,
    folds: 'M604 98L584 148M640 98L628 148M676 98L672 150M710 98L712 152',
  }),
  cord('#543228', 'M530 152V166', 2),
  glow(0xffa050, 530, 186, 50, 0.8),
  form(silk, 'M512 186a18 20 0 1 0 36 0a18 20 0 1 0-36 0z', {
    shade: 5,
    ink: 2,
    hem: 'M514 176H546M514 197H546',
    hemWidth: 4,
  }),
);

/**
 * The sheets, their writing and the two red pins are separate paths matched by coordinates, so a
 * moved sheet needs its lines and pin moved too. The pins' arcs end .1 beside their start, because
 * an SVG arc that ends exactly where it starts draws nothing.
 */
const board: Part = all(
  form(wood, 'M404 122H414V258H404zM500 122H510V258H500z', { shade: 3, ink: 2 }),
  form(wood, 'M398 136H516V216H398z', { shade: 6, folds: 'M400 162H514M400 190H514' }),
  form(tiles, '382,136! 404,126 420,106! 494,106! 510,126 532,136! 456,130', { shade: 4, ink: 2 }),
  form(
    paper,
    'M406 144L432 142L434 176L408 178zM440 150L466 146L470 186L444 188zM478 142L506 146L504 174L476 172zM410 184L434 182L436 208L412 210z',
    { shade: 0, ink: 1.8 },
  ),
  line(
    '#938874',
    'M412 152L428 151M412 160L428 159M447 158L462 156M448 166L463 164M449 174L460 172M483 150L500 152M483 158L498 159M416 192L430 191',
    2.4,
  ),
  patch('#c0443c', 'M492 164a5 5 0 1 0 .1 0zM424 166a4 4 0 1 0 .1 0z'),
);

/** It has been on duty since the board was put up, and nobody remembers who asked it to. */
const goose: Part = at(
  494,
  262,
  { scale: 0.98 },
  patch('#1c2038', puddle(0, 0, 44), 0.5),
  form(beak, 'M-12-14H-4V-2L4 2H-18L-12-4zM10-14H18V-2L26 2H4L10-4z', { shade: 0, ink: 2 }),
  form(down, '-30,-26 -22,-48 10,-54 40,-62! 36,-40 26,-18 -6,-10', { shade: 8, folds: 'M4-40C16-30 28-34 36-48' }),
  form(down, '-14,-34,22 -30,-62,15 -28,-88,14 -36,-102,18!', { shade: 3 }),
  form(down, '-50,-98 -46,-114 -30,-116 -22,-102 -32,-90', { shade: 0 }),
  form(beak, '-48,-108! -76,-108! -60,-102! -74,-94! -46,-94!', { shade: 0, ink: 2 }),
  patch('#2a1f26', 'M-40-108a3 3 0 1 0 .1 0z'),
  line('#2a1f26', 'M-46-114L-34-111', 3),
  form(silk, '-32,-66! -14,-60! 20,-22! 4,-14!', { shade: 0, ink: 2 }),
  form(gold, 'M-6-38a7 7 0 1 0 14 0a7 7 0 1 0-14 0z', { shade: 0, ink: 1.8 }),
);

/** An inn at a crossroads, early on a wet evening. */
export const crossroadsInn: Part = all(
  fade('sky', [0x1e2846, 0x3c4266, 0x7c6280, 0xc88a80], 'M0 0H720V270H0z'),
  fade('land', [0x5c5468, 0x3c4a58, 0x24384a, 0x1b2c3e, 0x18283a], 'M0 240H720V1386H0z'),
  ridge(0x2c3454, '-20,176! 60,150 150,168 240,140 330,170 420,196 560,190 740,200!', 1, 262),
  ridge(0x222c48, '-20,214! 80,196 200,214 330,206 420,230 740,236!', 1, 262),
  patch('#a08478', 'M400 258H620L560 300C460 420 300 700 250 1386H-40C160 800 330 420 400 258z', 0.22),
  patch('#a08478', 'M460 290C560 320 660 340 760 350V420C620 390 500 350 430 320z', 0.22),
  shine('lamplight', 0xffc070, 600, 268, 200, 40, 0.8),
  inn,
  board,
  goose,
  line('#c8d8e4', falling(7, 80, [0, 70, 740, 900], [-5, 26]), 1.8, 0.42),
  // It patrols.
  line(
    '#c0a89c',
    each(16, step => {
      // The square bends the trail further left with every step, and odd steps stand 26 to the
      // right for the other foot: step 0 gives 470,300, step 1 gives 479,356, step 2 gives
      // 434,412.
      const [x, y] = [Math.round(470 - step * 17 - step ** 2 * 0.5 + (step % 2) * 26), 300 + step * 56];
      // Three toes fan out from one heel. The start is repeated before each toe because a relative
      // stroke leaves the pen at its own end.
      return `M${x} ${y}l-7 12M${x} ${y}l1 15M${x} ${y}l9 11`;
    }),
    3,
    0.5,
  ),
  patch(
    '#8aa0b0',
    each(6, index => puddle(70 + ((index * 233) % 600), 360 + index * 120, 40)),
    0.12,
  ),
);
