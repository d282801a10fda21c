/*
 * Makes a Ground of a gorge, with the stele in the middle and leaves at every depth. The two leaf
 * functions return path text and not a Part, so many leaves can be joined into one patch of one
 * colour. The flatter one is handed to scattered for the floor and reused in the lower front
 * corners; the upright one serves the boughs and the falling leaves in life. On the stele the
 * signs shrink from row to row, each turned by quarter circles, and the last row is plain small
 * squares. The boughs and the dark lower corners make up the front, left before right.
 */
import { all, at, cord, flat, form, glow, line, type Part, patch } from '../ink/marks';
import { each } from '../shapes';
import { css } from '../svg';
import { shades } from '../theme';
import type { Ground } from './Ground';
import { fade, floor, lane, lying, mist, scattered, shine } from './parts';

/**
 * Shared by the two faces and the foot of the stele, so a change of tone shows in all three.
 */
const rock = shades(0xe4ede2, 0x9db8ae, 0x4f6f70);
/**
 * The upright slab of the stele. The signs are listed after it and would vanish behind it if the
 * order were turned round.
 */
const slate = shades(0xf4f0e0, 0xcfc6b0, 0x82796c);
/**
 * Stays a number because scattered takes it as it is, while patch needs css(maple).
 */
const maple = 0xc8402f;
const night = 0x1c3436;

/** A sign that opens to one of four sides. Only whoever tells to which is let in. */
const sign = (x: number, y: number, half: number, side: number): Part =>
  at(x, y, { turn: 90 * side, scale: half / 10 }, patch('#3a2a2c', 'M-10-10H10V-6H-6V-2H10V2H-6V6H10V10H-10z', 0.9));

/** The stone at the valley's mouth tests the eyes. Its last line has never been read by anybody. */
const stele: Part = at(
  360,
  690,
  {},
  form(rock, '-112,0! -100,-26! 100,-26! 112,0!', { shade: 8, ink: 2.2 }),
  form(slate, '-78,-26! -82,-250 -60,-290 0,-304 60,-290 82,-250 78,-26!', {
    shade: 12,
    hem: '-66,-36! -70,-246 -50,-280 0,-292 50,-280 70,-246 66,-36!',
    hemWidth: 3,
  }),
  sign(0, -236, 26, 0),
  ...[-28, 28].map((x, index) => sign(x, -176, 17, 1 + index * 2)),
  ...[-42, 0, 42].map((x, index) => sign(x, -132, 11, (index * 3 + 2) % 4)),
  ...[-48, -16, 16, 48].map((x, index) => sign(x, -98, 7, (index * 3) % 4)),
  patch(
    '#3a2a2c',
    each(9, index => `M${-50 + index * 12}-70h4v4h-4z`),
    0.8,
  ),
  cord('#a8703c', 'M118-4L70-190', 6),
);

/** Fallen, and seen aslant. */
const leaf = (x: number, y: number, half: number): string =>
  `M${x - half * 0.5} ${y}l${half * 0.3} ${-half * 0.1}l${half * 0.1} ${-half * 0.2}l${half * 0.2} ${half * 0.16}l${half * 0.4} ${-half * 0.02}l${-half * 0.3} ${half * 0.18}l${-half * 0.1} ${half * 0.14}l${-half * 0.2} ${-half * 0.1}z`;

/**
 * Starts at the upper point and goes round by relative steps, right side first; the closing z
 * draws the last edge, which mirrors the first. The leaf is 2.2 times size wide and twice size
 * high, with y at half its height: size 20 gives 44 by 40.
 */
const mapleLeaf = (x: number, y: number, size: number): string =>
  `M${x} ${y - size}l${size * 0.3} ${size * 0.6}l${size * 0.8} ${size * 0.1}l${-size * 0.5} ${size * 0.5}l${size * 0.3} ${size * 0.8}l${-size * 0.9} ${-size * 0.4}l${-size * 0.9} ${size * 0.4}l${size * 0.3} ${-size * 0.8}l${-size * 0.5} ${-size * 0.5}l${size * 0.8} ${-size * 0.1}z`;

/** A bough that hangs into the picture from the left, or with -1 from the right. */
const bough = (way: 1 | -1): Part => {
  // The edge the bough grows from. Everything below is measured from here and multiplied by way,
  // so both sides share one set of numbers.
  const from = way === 1 ? 0 : 720;
  // A fixed scatter, from 10 to 179 away from the edge and from 20 to 169 down. Index 1 gives 57
  // and 91, so x is 57 on the left and 663 on the right. The as const keeps the result a pair for
  // the caller to take apart.
  const spot = (index: number) => [from + way * (10 + ((index * 47) % 170)), 20 + ((index * 71) % 150)] as const;
  // Both layers of leaves below ask here by index, so equal indexes land on the same spot. The
  // bright layer takes 1, 4, 7 and so on: the first seven lie on dark leaves that are a little
  // larger and show as a rim, and the rest get spots of their own.
  const hung = (index: number, size: number) => {
    const [x, y] = spot(index);
    // Lifts a leaf more the further it is from the edge, so the foliage hangs deep at the side and
    // thins out towards the middle. Index 1, at distance 57, goes from 91 up to about 71. The
    // distance has to stay below 260, or the height would turn negative.
    return mapleLeaf(x, y * (1 - Math.abs(x - from) / 260), size);
  };
  // Wood first, then dark leaves, then bright ones, so the twigs show in the gaps between the
  // leaves.
  return all(
    line(
      '#2a2028',
      `M${from} 40Q${from + way * 90} 30 ${from + way * 190} 64M${from} 110Q${from + way * 60} 90 ${from + way * 110} 130`,
      8,
    ),
    patch(
      '#6f1f2a',
      each(22, index => hung(index, 24)),
    ),
    patch(
      css(maple),
      each(16, index => hung(index * 3 + 1, 18)),
    ),
  );
};

/** 鬼谷: a gorge in the mist of autumn, and in front of its open mouth a stone that tests the eyes. */
export const ghostValley: Ground = {
  back: all(
    fade('sky', [0x6f9a98, 0xa9c8bc, 0xe6ecd8, 0xf4f2e0, 0xf4f2e0]),
    shine('light', 0xfffdf0, 360, 420, 240, 330),
    mist(0xf2f2e2, 480, 140, 0.6),
    // Two faces of stone, who have looked at each other for so long that they agree.
    form(rock, '-10,720! -10,210! 90,200 128,262 120,318 176,392 150,428 168,470 146,500 170,548 196,720!', {
      shade: 16,
      ink: 2,
      folds: 'M60 300Q84 290 104 304M30 420Q70 440 60 520M96 560Q120 600 112 680',
    }),
    form(rock, '730,720! 730,220! 636,206 592,268 602,326 544,398 570,434 552,476 574,506 550,552 524,720!', {
      shade: 16,
      ink: 2,
      folds: 'M664 304Q638 296 618 310M690 430Q652 446 662 524M626 566Q600 604 608 680',
    }),
    line('#33484c', 'M84 330Q104 318 122 332M638 336Q616 324 598 338', 6),
    mist(0xf0f2e4, 650, 70, 0.7),
    floor([0xdfe6cc, 0xb4c8b0, 0x7fa096, 0x34585a]),
    scattered(0x5f847c, 0.22, lying(31, 26, leaf, 1.1)),
    scattered(maple, 0.5, lying(17, 34, leaf, 1.3)),
    lane(0xfbf8e0),
    stele,
  ),
  life: [
    {
      draw: patch(
        css(maple),
        each(7, index => mapleLeaf(80 + index * 92, 250 + ((index * 131) % 260), 8 + (index % 3) * 2)),
        0.9,
      ),
      joint: [360, 380],
      seconds: 12,
      x: 60,
      y: -120,
      fade: 0.5,
    },
    {
      draw: all(...[150, 300, 450, 590].map((x, index) => glow(0xffffff, x, 646 + (index % 2) * 12, 84, 0.5))),
      joint: [360, 640],
      seconds: 12,
      x: 90,
      fade: 0.4,
    },
  ],
  front: [
    bough(1),
    bough(-1),
    all(
      form(flat(night), '0,1340! 0,1216! 40,1196 84,1220 104,1270 130,1340!', { shade: 0, ink: 0 }),
      patch(
        css(maple),
        each(5, index => leaf(24 + index * 20, 1226 + ((index * 37) % 50), 34)),
        0.8,
      ),
    ),
    all(
      form(flat(night), '720,1340! 720,1210! 684,1190 640,1218 616,1268 594,1340!', { shade: 0, ink: 0 }),
      patch(
        css(maple),
        each(5, index => leaf(626 + index * 20, 1224 + ((index * 31) % 50), 34)),
        0.8,
      ),
    ),
  ],
};
