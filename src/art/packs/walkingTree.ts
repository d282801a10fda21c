/*
 * Paints a tree on the move, with hills and a pale road behind it. Luggage, tree and foliage share
 * one set of coordinates and are placed together with a shift of (34, 15) and scale 0.92, so they
 * keep their fit when the group moves. Their order matters: the carrying pole starts behind the
 * trunk, and the crown hides the trunk's upper end. Shadow, footprints, fallen apples and loose
 * leaves lie outside that group and have to be moved by hand.
 */
import { billow, shine } from '../grounds/parts';
import { all, at, form, line, type Part, patch } from '../ink/marks';
import { each, oval } from '../shapes';
import { shades } from '../theme';
import { leaf } from '../things/parts';
import type { Pack } from './Pack';

/**
 * The rear root is listed before the trunk, which covers the place where they join. The apple
 * stems repeat the dark shade as the string #4e3030.
 */
const bark = shades(0xd09a68, 0x8e5c3c, 0x4e3030);
/**
 * The curls in the foliage repeat the dark shade as the string #2c7050; keep the two alike.
 */
const crown = shades(0xd0f090, 0x6cb45c, 0x2c7050);
const fruit = shades(0xffd07a, 0xf0713a, 0xa82c2c);
/**
 * Cloth and knot of the luggage. Its dots form two rows of three: index 4 gives column 1 and row
 * 1, so it lies at (526, 76).
 */
const bundle = shades(0xf0806a, 0xc03c38, 0x741c2c);
const grass = shades(0x8cd078, 0x4a9a64, 0x205a50);

/**
 * Body, shading and highlight grow with size, but the stem keeps its length. It starts at y -
 * size, just above the fruit, whose height is slightly less than its width. For apple(392, 30, 10)
 * the highlight lies up to the left at (388, 26.4).
 */
const apple = (x: number, y: number, size = 9): Part =>
  all(
    line('#4e3030', `M${x} ${y - size}q1-5 4-7`, 2),
    form(fruit, oval(x, y, size, size * 0.94), { shade: size / 3, ink: 2 }),
    patch('#fff4d0', oval(x - size * 0.4, y - size * 0.36, size * 0.22, size * 0.3), 0.9),
  );

/** Two roots do for legs. It looks where it is going. */
const tree: Part = all(
  form(
    bark,
    'M448 122C460 136 474 146 490 150C500 150 506 156 504 162C494 166 480 164 470 160C452 152 438 142 430 130z',
    {
      shade: 5,
      folds: 'M462 142C468 148 474 152 482 154',
    },
  ),
  form(
    bark,
    'M402 62C408 84 404 104 396 120C386 138 378 150 366 160C356 162 346 166 346 174C358 180 378 178 388 172C404 158 416 146 424 134C434 138 448 134 456 124C448 104 446 84 452 62z',
    {
      shade: 'M434 58C430 84 432 110 440 140H470V58z',
      shadeOpacity: 0.3,
      folds: 'M408 118C404 128 398 138 390 146M444 82C442 92 443 100 446 108',
    },
  ),
  patch('#fffaf0', `${oval(411, 94, 6, 6.6)}${oval(431, 94, 6.6, 7)}`),
  patch('#2a1f26', `${oval(408.5, 95, 3.4, 4.4)}${oval(428.5, 95, 3.6, 4.6)}`),
  line('#2a1f26', 'M404 85L415 83M425 83L437 86M408 110C414 116 424 116 431 109', 2.6),
  patch('#f08a6a', `${oval(404, 104, 5, 3.4)}${oval(438, 104, 5, 3.4)}`, 0.6),
);

/** All that a tree needs on a journey. */
const luggage: Part = all(
  line('#2a1f26', 'M440 78C466 72 492 60 520 38', 9),
  line('#a8704a', 'M440 78C466 72 492 60 520 38', 5),
  form(bundle, 'M520 38C540 42 552 60 546 76C540 90 512 90 506 76C500 62 508 44 520 38z', {
    shade: 'M532 36C540 56 534 76 524 92H560V36z',
    shadeOpacity: 0.35,
    on: patch(
      '#ffd9a0',
      each(6, index => oval(512 + (index % 3) * 14, 60 + Math.floor(index / 3) * 16, 2.6)),
      0.8,
    ),
  }),
  form(bundle, 'M519 42C508 38 502 30 504 24C514 26 520 32 521 40C526 30 534 26 544 28C542 36 532 42 519 42z', {
    shade: 0,
    ink: 2,
  }),
);

/**
 * The apples come after the crown and its curls, or the leaves would cover them. They shrink with
 * the group: the usual size 9 shows as about 8.3, close to the 8 and 7 of the two on the ground.
 */
const foliage: Part = all(
  billow(crown, '368,46,30 398,24,34 436,18,36 470,36,30 424,50,30 390,58,20 456,56,20'),
  line('#2c7050', 'M380 44q8 8 18 4M416 20q10 8 20 2M446 44q8 6 16 1M404 52q6 4 12 1', 2.4, 0.7),
  apple(362, 56),
  apple(392, 30, 10),
  apple(428, 40, 10),
  apple(464, 26),
  apple(468, 58),
  apple(420, 4, 8),
);

/**
 * Three toes spread to the left from one point, the way the tree is looking; from (548, 186) they
 * end at (541, 183), (540, 187) and (542, 190). It returns path data and not a part, so both
 * prints fit into one line.
 */
const foot = (x: number, y: number): string => `M${x} ${y}l-7-3M${x} ${y}l-8 1M${x} ${y}l-6 4`;

/** Wherever the road goes, it bears fruit: it has set out, too. */
export const walkingTree: Pack = {
  sky: [0x1c4a52, 0x2c706c, 0xc4ecc8, 0xfff6cc],
  dusk: 0x10323a,
  place: all(
    shine('sun', 0xfffbe0, 450, 40, 200, 140, 0.9),
    patch('#a4dcc0', 'M-100 150C20 90 100 84 190 112C260 70 330 66 410 100C500 60 580 66 700 96V240H-100z', 0.8),
    patch('#74bc9c', 'M-100 168C80 128 180 132 280 146C380 122 520 116 700 132V240H-100z', 0.9),
    form(grass, 'M-100 174C100 164 240 168 360 162C460 158 580 158 700 152V400H-100z', { shade: 0, ink: 2 }),
    patch('#f8e8b8', 'M-100 214C160 196 360 184 700 160V186C420 206 200 220-100 250z', 0.85),
  ),
  thing: all(
    patch('#1c4a48', oval(424, 176, 92, 7), 0.35),
    at(34, 15, { scale: 0.92 }, luggage, tree, foliage),
    apple(530, 172, 8),
    apple(312, 186, 7),
    line('#b8905c', `${foot(548, 186)}${foot(510, 194)}`, 3, 0.8),
    form(leaf, 'M328 92c8-8 18-6 20 0c-6 6-14 6-20 0z', { shade: 0, ink: 1.8 }),
    form(leaf, 'M302 128c6-8 16-8 19-2c-5 6-12 7-19 2z', { shade: 0, ink: 1.8 }),
    line('#ffffff', 'M340 118h-20M346 132h-30M338 146h-16', 2.6, 0.7),
  ),
};
