/*
 * Draws a Ground lit by fire: a dark hall, two rows of candles, and the incense in the middle,
 * listed last in back so that it stands before everything else there. Pillars and candles come
 * from functions that take the foot of the shape, and y grows downwards, so heights are subtracted
 * from it. Smoke and the pulsing light are kept out of back and given to life, which leaves wax
 * and wood still while the light changes. The light in life has its own positions and is not
 * computed from the candles.
 */
import { all, at, flat, form, glow, line, type Part, patch } from '../ink/marks';
import { css } from '../svg';
import { shades } from '../theme';
import type { Ground } from './Ground';
import { fade, floor, lane, lying, many, mist, scattered, shine, slab } from './parts';

const wood = shades(0xb8644a, 0x74352f, 0x3a1a20);
/**
 * Used for the standing candles in back; those in the front corners are flat shapes in night.
 */
const wax = shades(0xfff4d8, 0xe8c890, 0xa8764a);
/**
 * Each front corner at the bottom has a glow over its tallest candle, set by hand 8 above the top
 * and at the middle: the left one spans x 14 to 62 with its top at 1216, so the glow is at 38,
 * 1208.
 */
const night = 0x22121c;

/**
 * The shaft comes down from y 0, and the stone is drawn after it to cover its lower end. All
 * widths follow from wide: with x 70 and wide 56 the shaft spans 42 to 98, and the stone spreads
 * from 0.7 to 0.8 of wide on each side. The stone reaches 8 below foot, so the pillar touches the
 * floor at 724 when foot is 716.
 */
const pillar = (x: number, wide: number, foot: number): Part =>
  all(
    form(wood, `M${x - wide / 2} 0H${x + wide / 2}V${foot}H${x - wide / 2}z`, { shade: wide * 0.3, ink: 2 }),
    form(
      shades(0xd9c2a0, 0x9a7c64, 0x54403c),
      `M${x - wide * 0.7} ${foot - 22}H${x + wide * 0.7}L${x + wide * 0.8} ${foot + 8}H${x - wide * 0.8}z`,
      { shade: 8, ink: 2 },
    ),
    line(
      '#e2b458',
      `M${x - wide / 2} ${foot - 70}H${x + wide / 2}M${x - wide / 2} ${foot - 82}H${x + wide / 2}`,
      3,
      0.8,
    ),
  );

/** One stick of incense for the whole temple. It has burned for longer than anybody remembers lighting it. */
const incense: Part = all(
  form(shades(0xd99a6a, 0x9a4a38, 0x5a2226), '348,640! 340,250! 380,250! 372,640!', { shade: 9, ink: 2 }),
  patch('#6a5a58', 'M340 250L346 196L356 214L364 188L374 210L380 250z'),
  glow(0xff8a3a, 360, 250, 90, 0.9),
  patch('#ffb050', 'M340 246H380V258H340z'),
  form(shades(0xe6c47a, 0xa87a3a, 0x5f3f22), '262,612! 458,612! 446,668 402,690 318,690 274,668', {
    shade: 16,
    ink: 2.2,
    hem: 'M262 618H458',
    folds: 'M300 640Q360 660 420 640',
  }),
  form(shades(0xe6c47a, 0xa87a3a, 0x5f3f22), 'M290 684L278 716H300L312 690zM430 684L442 716H420L408 690z', {
    shade: 3,
    ink: 2,
  }),
);

/**
 * The third number of a point is its breadth, so the smoke leaves the ash narrow, at 8, and widens
 * to 52 before it goes out at the top. Its first point is also the joint in life, which keeps the
 * lower end in place while the rest sways.
 */
const smoke: Part = patch('#f3dcc8', '360,190,8! 376,150,24 352,104,40 378,54,52 356,0,40', 0.38);

/**
 * Only the wax has the height high; the flame adds another 30 above it, and size scales both. The
 * glow goes first so that it stays behind the wax, and the drips go over the wax to break its
 * straight upper edge.
 */
const candle = (x: number, foot: number, high: number, size = 1): Part =>
  at(
    x,
    foot,
    { scale: size },
    glow(0xffb04a, 0, -high - 14, 46, 0.7),
    form(wax, `M-11 ${-high}H11L14 0H-14z`, { shade: 5, ink: 1.6 }),
    patch('#fff8e4', `M-12 ${-high}H12L10 ${-high + 18}L4 ${-high + 8}L-2 ${-high + 26}L-8 ${-high + 10}z`),
    patch(
      '#ffcf5a',
      `M0 ${-high - 30}C10 ${-high - 14} 8 ${-high - 2} 0 ${-high}C-8 ${-high - 2}-10 ${-high - 14} 0 ${-high - 30}z`,
    ),
  );

/**
 * With way 1 the row grows to the right of x, with -1 to the left, so 128 and 592 give mirrored
 * rows. Every second candle stands 12 nearer. The heights come out as 20 and 43 in turn, because
 * 46 is twice 23; another divisor would give more variety.
 */
const candles = (x: number, way: 1 | -1): Part =>
  many(5, index => candle(x + way * index * 24, 694 + (index % 2) * 12, 20 + ((index * 23) % 46), 0.9));

/**
 * Two groups of four. From index 4 on the count starts again for the right side: index 5 gives 540
 * + 24 = 564. All lie at y 640, the height of their joint in life.
 */
const flames: Part = many(8, index =>
  glow(0xffc05a, index < 4 ? 84 + index * 24 : 540 + (index - 4) * 24, 640, 34, 0.5),
);

/** 烛阴寺: a hall without a door, and one huge stick of incense. */
export const candleTemple: Ground = {
  back: all(
    fade('hall', [0x2a1420, 0x54242c, 0x8a3f36, 0xb8643f, 0xb8643f]),
    shine('fire', 0xffc070, 360, 420, 300, 400, 0.75),
    // The far wall has pictures of doors, and no door.
    patch('#7a3830', 'M150 330H250V690H150zM470 330H570V690H470z', 0.7),
    line('#d99a5a', 'M160 340H240V690M200 340V690M480 340H560V690M520 340V690M160 340V690M480 340V690', 3, 0.55),
    patch(
      '#d99a5a',
      'M194 520a5 5 0 1 0 .1 0zM206 520a5 5 0 1 0 .1 0zM514 520a5 5 0 1 0 .1 0zM526 520a5 5 0 1 0 .1 0z',
      0.7,
    ),
    mist(0xe09a5a, 640, 80, 0.4),
    floor([0xf2bc84, 0xd69468, 0x9c5c54, 0x452234], '0,688! 360,688! 720,688!'),
    scattered(0x5a242c, 0.3, lying(17, 34, slab)),
    lane(0xffc880, 0.55),
    pillar(70, 56, 716),
    pillar(650, 56, 716),
    candles(128, 1),
    candles(592, -1),
    incense,
  ),
  life: [
    { draw: smoke, joint: [360, 190], seconds: 8, turn: 4, fade: 0.3 },
    { draw: flames, joint: [360, 640], seconds: 2, fade: 0.5 },
  ],
  front: [
    patch(css(night), 'M0 0H210L196 40H150L138 74H60V320L0 340z'),
    patch(css(night), 'M720 0H510L524 40H570L582 74H660V320L720 340z'),
    all(
      form(flat(night), 'M14 1340V1216H62V1340zM70 1340V1262H106V1340zM112 1340V1292H136V1340z', { shade: 0, ink: 0 }),
      glow(0xff9a4a, 38, 1208, 40, 0.5),
    ),
    all(
      form(flat(night), 'M658 1340V1232H704V1340zM612 1340V1272H648V1340zM584 1340V1298H604V1340z', {
        shade: 0,
        ink: 0,
      }),
      glow(0xff9a4a, 681, 1224, 40, 0.5),
    ),
  ],
};
