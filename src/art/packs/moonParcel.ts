/*
 * Draws a pigeon pushing a ribboned full moon along a tiled roof, and exports a silver and a
 * golden version. Both go through delivery, which fixes the layout and takes colours, the pigeon's
 * stoutness and one additional part. The sky pieces go into place; roof, parcel, pigeon and the
 * additional part follow in that order, so the moon rests on the ridge and the bird stands before
 * both. The moon's centre, 368, 92, is written out in the halo, the glow and the parcel, and the
 * ribbon is drawn to fit its disc, so these move together or not at all.
 */
import { shine } from '../grounds/parts';
import { all, at, flat, form, line, type Part, patch } from '../ink/marks';
import { each, oval } from '../shapes';
import { type Shades, shades } from '../theme';
import { littleFace, red, star } from '../things/parts';
import type { Pack } from './Pack';

const tiles = shades(0x5f7f98, 0x38516f, 0x1d2748);
const ridge = shades(0x8fb0c0, 0x4d6c8a, 0x26345a);
const silver = shades(0xfffef6, 0xf4f4ea, 0x8e9cc0);
const ribbon = shades(0xff8468, 0xd8392c, 0x8a1e2a);
const tail = shades(0x7f90b6, 0x5f6d97, 0x3f4a78);
const feathers = shades(0xdfe8f2, 0x9fb0cc, 0x5a6694);
/**
 * For the wing folded at the pigeon's back. The one that pushes the parcel is drawn in feathers.
 */
const wing = shades(0xb9c6dc, 0x7384ac, 0x414c7c);
const beak = shades(0xffb87a, 0xef945a, 0xe0703a);
const peak = shades(0x5a4a6a, 0x423655, 0x2b2240);
const golden = shades(0xfffdf0, 0xf6dc9a, 0xc9a262);
const starlight = shades(0xfff8c0, 0xffd850, 0xf0a02c);

/** Rows of tiles, each with its gleam, under the ridge that the parcel is pushed along. */
const roof: Part = all(
  form(tiles, 'M246 146C262 164 300 168 340 166C420 162 500 164 700 154V400H190C226 320 262 220 246 146z', {
    shade: 0,
  }),
  patch('#16203f', 'M252 176C320 182 440 180 700 168V186H250z', 0.45),
  ...Array.from({ length: 6 }, (_, row) => {
    // Odd rows start 12 further left, half of the step of 24 between tiles, so that joints do not
    // line up: row 0 starts at 262, 178, row 1 at 250, 195 and row 2 at 262, 212.
    const [left, top] = [262 - (row % 2) * 12, 178 + row * 17];
    // One path for the whole row. A tile is 22 wide in a step of 24, which leaves a gap of 2. The
    // 0.35 lifts each tile a little above its left neighbour, 3.5 by index 10, to follow the roof
    // as it rises to the right. The gleams repeat the same step and slope, and would slide off the
    // tiles if only one of them changed.
    const places = each(16, index => `M${left + index * 24} ${top - index * 0.35}c0 14 22 14 22 0z`);
    return all(
      form(tiles, places, { shade: 0, ink: 1.8 }),
      line(
        '#cfe0f0',
        each(16, index => `M${left + 5 + index * 24} ${top + 4 - index * 0.35}c1 3 3 4 5 4`),
        1.6,
        0.7,
      ),
    );
  }),
  form(
    ridge,
    'M240 140C252 160 300 166 340 164C420 160 500 162 570 156V170C500 176 420 174 340 178C290 180 250 172 240 140z',
    {
      shade: 0,
      on: patch(
        '#f2f6e8',
        'M240 140C252 160 300 166 340 164C420 160 500 162 570 156V160C500 166 420 164 340 168C290 170 250 160 240 140z',
        0.7,
      ),
      folds: 'M300 166V176M420 164V174M500 163V173',
      ink: 2.4,
    },
  ),
);

/**
 * A rabbit with a bowl and an upright stick, as three outlines in one path. It takes the colour of
 * the moon's spots at 0.85 where they have 0.6, so it reads as a darker marking on the same
 * surface.
 */
const rabbit = (spots: string): Part =>
  at(
    394,
    62,
    {},
    patch(
      spots,
      'M-12 20C-18 10 -14 -2 -4 -6C-8 -16 -10 -28 -4 -30C0 -28 1 -18 1 -11C5 -20 10 -27 14 -25C16 -20 9 -10 6 -6C13 -4 14 4 7 7C10 10 14 8 18 5L20 8C16 13 10 15 6 14C7 17 9 20 9 22H-12zM14 12H32C32 20 28 22 27 24H19C18 22 14 20 14 12zM21 -8H25V12H21z',
      0.85,
    ),
  );

/**
 * Fits a disc of radius 72 round 368, 92: the cross band starts at 296 and ends at 440, just where
 * the disc does. The knot comes last because it hides the point near 346, 110 where loops and
 * tails meet.
 */
const bow: Part = all(
  form(ribbon, 'M360 21C338 62 338 126 360 163L373 164C352 126 352 62 373 20z', { shade: 0, ink: 2 }),
  form(ribbon, 'M296 88C328 108 404 108 440 86L439 100C404 122 328 122 298 102z', {
    shade: 'M392 82H448V132H378z',
    shadeOpacity: 0.35,
    ink: 2,
  }),
  form(ribbon, 'M346 110C338 84 304 80 302 98C302 114 330 116 346 110z', {
    shade: 0,
    folds: 'M340 107C330 100 322 98 314 98',
    ink: 2.4,
  }),
  form(ribbon, 'M346 110C352 82 386 76 390 94C392 110 362 114 346 110z', {
    shade: 0,
    folds: 'M352 106C362 98 370 95 378 95',
    ink: 2.4,
  }),
  form(ribbon, 'M344 112C336 124 326 134 316 142L332 144L336 152C344 140 348 126 350 112z', { shade: 0, ink: 2 }),
  form(ribbon, 'M346 112C354 124 362 132 374 136L362 142L360 152C350 142 344 128 342 112z', { shade: 0, ink: 2 }),
  form(ribbon, 'M338 104H354V117H338z', { shade: 0, ink: 2 }),
);

/**
 * The disc reaches down to 92 + 72 = 164, the height of the ridge beneath it. The rabbit lies on
 * the moon and the bow on top of both, so the ribbon passes over the markings.
 */
const parcel = (moon: Shades, spots: string): Part =>
  all(
    patch('#141c3c', oval(374, 166, 60, 5), 0.5),
    form(moon, oval(368, 92, 72), {
      shade: 'M404 12C440 62 428 136 368 166L458 176V12z',
      shadeOpacity: 0.35,
      on: patch(
        spots,
        oval(334, 70, 15, 12) + oval(328, 118, 10, 8) + oval(398, 128, 17, 13) + oval(356, 142, 7, 5),
        0.6,
      ),
    }),
    rabbit(spots),
    bow,
  );

/** He taps on windows in the morning. Once a month there is a large one. */
const pigeon: Part = at(
  -14,
  0,
  {},
  form(tail, 'M530 130C548 136 562 150 572 168L548 166C538 160 530 150 526 142z', { shade: 0, ink: 2.2 }),
  line(
    '#d8663a',
    'M488 150V163M488 163L478 166M488 163L490 168M488 163L498 165M510 150V163M510 163L500 166M510 163L512 168M510 163L520 165',
    4.4,
  ),
  form(
    feathers,
    'M474 66C462 78 450 92 452 114C454 138 474 154 500 154C526 154 544 140 544 118C544 92 524 82 512 66z',
    {
      shade: 'M520 70C536 100 526 134 490 158H560V70z',
      shadeOpacity: 0.32,
      on: all(
        patch('#5fae98', 'M460 70H526C528 80 520 90 506 92C490 94 470 90 462 84z', 0.85),
        patch('#7a4a9a', 'M500 70H530C528 82 520 90 506 92z', 0.7),
        patch(
          '#fff3c4',
          'M474 62C458 80 446 94 448 116C450 140 470 156 496 158C474 148 460 134 459 114C458 96 468 80 480 68z',
          0.75,
        ),
      ),
      folds: 'M466 110C470 119 480 121 487 116C495 121 505 119 510 110M487 116V128M480 134H494',
      ink: 2.4,
    },
  ),
  form(
    feathers,
    'M470 104C456 100 446 92 436 84C430 80 426 86 430 92C426 92 424 98 430 102C428 106 432 110 438 112C446 122 462 126 474 122z',
    { shade: 0, folds: 'M430 92L442 98M430 102L444 107', ink: 2.2 },
  ),
  form(
    wing,
    'M512 98C530 92 550 102 552 116C552 128 534 136 518 136C524 130 526 126 524 122C530 120 532 116 530 112C524 114 516 112 512 108z',
    { shade: 0, folds: 'M530 112C536 112 540 116 540 122', ink: 2.2 },
  ),
  form(feathers, 'M470 68C466 48 476 32 494 32C512 32 522 46 518 66C512 78 478 80 470 68z', {
    shade: 'M506 30C514 46 510 64 498 80H530V30z',
    shadeOpacity: 0.3,
    on: patch('#fff3c4', 'M466 60C468 70 474 76 484 80L470 82z', 0.75),
    ink: 2.4,
  }),
  form(beak, 'M474 54C464 52 456 56 452 62C460 64 468 66 476 64z', { shade: 0, ink: 2 }),
  line('#2a1f26', 'M456 61L472 59', 1.6),
  form(flat(0xfff8ee), 'M466 56C467 51 474 50 477 54C477 58 470 59 466 56z', { shade: 0, ink: 1.5 }),
  form(flat(0xfff8ee), oval(493, 53, 7, 7.6), { shade: 0, ink: 2 }),
  patch('#2a1f26', oval(490.5, 54, 3.8, 4.6)),
  patch('#ffffff', oval(489, 52, 1.4, 1.6)),
  line('#2a1f26', 'M484 45L501 47', 3.4),
  form(red, 'M472 38C470 22 484 14 498 16C514 18 522 28 518 42C504 34 488 34 472 38z', {
    shade: 'M504 12C512 24 510 34 506 42H526V12z',
    shadeOpacity: 0.35,
    ink: 2.4,
  }),
  form(peak, 'M464 41C474 33 494 32 508 37C500 42 478 44 464 41z', { shade: 0, ink: 2 }),
  form(flat(0xffd76a), oval(490, 26, 5), { shade: 0, ink: 1.8 }),
  patch(
    '#d8f0ff',
    'M530 40C526 46 526 51 530 52C534 51 534 46 530 40zM538 54C535 59 535 62 538 63C541 62 541 59 538 54z',
  ),
);

/** A star that rides along on his cap, and pays no postage. */
const stowaway: Part = all(
  shine('star', 0xffe8a0, 494, -12, 62, 58, 0.45),
  at(494, -12, { turn: 8 }, star(0, 0, 28, starlight), littleFace(0, -1, 0.75)),
);

/**
 * Stretches a part by share across and by half the excess in height, round the fixed point 428,
 * 168. With 1.16 that is 1.16 by 1.08: a point at 500, 100 goes to about 511.5, 94.6, while
 * anything at height 168 keeps its height, so the feet stay on the roof. The pushing wing, near x
 * 414, shifts by only about 2 and keeps touching the parcel. A share of 1 changes nothing. The
 * part has to be drawn inside the callback for the stretch to apply.
 */
const wider =
  (share: number, part: Part): Part =>
  pen =>
    pen.within(
      { a: share, b: 0, c: 0, d: 1 + (share - 1) / 2, tx: 428 * (1 - share), ty: (168 * (1 - share)) / 2 },
      () => part(pen),
    );

/**
 * Pairs of x and y, joined into one path of dots. All of them lie outside the halo of radius 88
 * round the moon; the nearest, 270, 66, is about 101 from its centre.
 */
const stars = [
  [236, 34],
  [270, 66],
  [286, 22],
  [214, 92],
  [486, 22],
  [536, 60],
  [520, 16],
  [250, 118],
  [180, 40],
  [548, 34],
  [300, -30],
  [348, -64],
  [402, -96],
  [470, -36],
  [538, -74],
  [316, -108],
  [452, -120],
  [500, -90],
];

interface Delivery {
  readonly moon: Shades;
  /**
   * A string, as it goes to patch, for the blotches and the rabbit alike.
   */
  readonly spots: string;
  readonly sky: readonly number[];
  readonly dusk: number;
  readonly light: number;
  /**
   * Only the colour; the shapes of the clouds are the same in both deliveries.
   */
  readonly clouds: string;
  /**
   * The share given to wider, where 1 is the pigeon as drawn. It does not reach extra, so the
   * star's position suits the cap as stretched by 1.16 and needs a new look when that number
   * changes.
   */
  readonly stoutness: number;
  /** What comes with it. */
  readonly extra: Part;
}

/** The moon, delivered over the roofs by the postal pigeon. */
const delivery = ({ moon, spots, sky, dusk, light, clouds, stoutness, extra }: Delivery): Pack => ({
  sky,
  dusk,
  place: all(
    patch('#fff3c4', oval(368, 92, 88), 0.16),
    shine('moon', light, 368, 92, 190, 170, 0.85),
    line('#fff8dc', stars.map(([x, y]) => `M${x} ${y}h0.1`).join(''), 3.4, 0.85),
    patch(
      clouds,
      'M196 158C194 148 210 142 222 147C230 134 250 134 258 143C272 132 292 136 298 147C312 144 324 150 326 160C290 168 226 168 196 158zM500 132C514 122 530 124 540 130C550 124 562 126 570 130V160H490z',
      0.5,
    ),
  ),
  thing: all(roof, parcel(moon, spots), wider(stoutness, pigeon), extra),
});

/**
 * Nothing rides along here, but extra is required, so it gets an empty all().
 */
export const silverMoon = delivery({
  moon: silver,
  spots: '#98a5c2',
  sky: [0x131a38, 0x24386a, 0x5a7ab0, 0x2b3a70],
  dusk: 0x0f142e,
  light: 0xf6f6ea,
  clouds: '#9fb6dc',
  stoutness: 1,
  extra: all(),
});

/** It is heavier: that takes a stouter pigeon. */
export const goldenMoon = delivery({
  moon: golden,
  spots: '#c79a62',
  sky: [0x2a1a34, 0x5a3450, 0xc88460, 0x7a4858],
  dusk: 0x1c1026,
  light: 0xffe2a0,
  clouds: '#e8b08c',
  stoutness: 1.16,
  extra: stowaway,
});
