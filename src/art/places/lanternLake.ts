/*
 * Paints a lake at night in two versions on one backdrop: the first adds seats on posts, with
 * boats and a cat, the second covers it with moonlight, a large moon and a new shore. Since the
 * moonlit one is laid over the finished backdrop, a change to the dark lake reaches both. Seats
 * are built from a few numbers and bring their own lantern; boats and cat are placed by hand
 * beside or on them. One seat with cat and boat also exists without the lake.
 */
import { fade, mist, puddle, ridge, shine } from '../grounds/parts';
import { all, at, cord, form, glow, line, type Part, patch } from '../ink/marks';
import { each } from '../shapes';
import { shades } from '../theme';

/**
 * The arm that holds the lantern repeats the middle tone as a string and has to be kept in step.
 */
const wood = shades(0xe0a878, 0x8a5a48, 0x3f2a3a);
const paper = shades(0xfff8d8, 0xffc860, 0xd86a34);
const silk = shades(0xe88a78, 0xa83c48, 0x561c38);
const fur = shades(0xf4f0f8, 0xb4a8c4, 0x5c5480);

/**
 * x and y name the middle of the paper body, and the coordinates go straight into the paths
 * without a placement. The string starts 34 above. A seat at 104,166 hangs its lantern at 154,148,
 * so the string begins at 114, just above the end of the arm at 116. Change the string's length
 * and the arm in the seat must follow. The glow precedes the paper, which therefore stays crisp on
 * top of it.
 */
export const lantern = (x: number, y: number): Part =>
  all(
    line('#2a1f26', `M${x} ${y - 34}V${y - 14}`, 3),
    glow(0xffb850, x, y, 58, 0.8),
    form(
      paper,
      `M${x - 9} ${y - 14}H${x + 9}C${x + 20} ${y - 6} ${x + 20} ${y + 8} ${x + 9} ${y + 15}H${x - 9}C${x - 20} ${y + 8} ${x - 20} ${y - 6} ${x - 9} ${y - 14}z`,
      {
        shade: 0,
      },
    ),
  );

/**
 * Drawn with its higher end to the right, and mirrored for -1. Zero lies within the hull, which
 * spans from -16 to 10, so y is roughly where it sits in the water. The dark stroke comes last
 * because it crosses hull and rim.
 */
const boat = (x: number, y: number, way: 1 | -1): Part =>
  at(
    x,
    y,
    { isMirrored: way < 0 },
    form(wood, '-56,-12! -40,8 30,10 60,-16! 34,-4 -20,-2', { shade: 0 }),
    line('#ffd08a', 'M-54-12C-20-2 34-4 58-15', 2.4),
    line('#2a1f26', 'M-14-14L22 4', 4),
  );

/** A seat on its post, marked with as many rings as there are better ones. Its boat waits below. */
const seat = (x: number, top: number, foot: number, rings: number, way: 1 | -1): Part =>
  all(
    patch('#ffb850', `M${x - 5} ${foot}h10l6 ${foot - top}h-22z`, 0.2),
    form(wood, `M${x - 7} ${top}H${x + 7}L${x + 9} ${foot}H${x - 9}z`, { shade: 6 }),
    line(
      '#f0d8b0',
      each(rings, index => `M${x - 7} ${top + 34 + index * 11}H${x + 7}`),
      4,
    ),
    line(
      '#2a1f26',
      each(Math.floor((foot - top) / 24), index => `M${x - 14} ${top + 26 + index * 24}H${x + 14}`),
      3,
      0.5,
    ),
    cord(
      '#8a5a48',
      `M${x + way * 24} ${top}C${x + way * 26} ${top - 44} ${x + way * 34} ${top - 56} ${x + way * 50} ${top - 50}`,
      4,
    ),
    form(
      wood,
      `M${x - way * 26} ${top - 46}h${way * 8}v40h${-way * 8}zM${x - 30} ${top - 8}H${x + 30}V${top + 3}H${x - 30}z`,
      { shade: 0 },
    ),
    form(
      silk,
      `M${x - 22} ${top - 18}H${x + 22}C${x + 28} ${top - 14} ${x + 28} ${top - 8} ${x + 22} ${top - 7}H${x - 22}C${x - 28} ${top - 8} ${x - 28} ${top - 14} ${x - 22} ${top - 18}z`,
      { shade: 0 },
    ),
    lantern(x + way * 50, top - 18),
  );

/** It has the best seat, and sees its boat leave. */
export const cat: Part = all(
  form(fur, '-16,0! -20,-22 -8,-34 8,-34 16,-18 16,0! 34,2 38,-12 44,-10 42,8 20,10', { shade: 4, ink: 2.2 }),
  form(fur, '-22,-36! -22,-60! -10,-52 6,-52 18,-60! 18,-36! 8,-26 -12,-26', { shade: 3, ink: 2.2 }),
  patch('#2a1f26', 'M-14-44a3 3.600 0 1 0 6 0a3 3.600 0 1 0-6 0zM2-44a3 3.600 0 1 0 6 0a3 3.600 0 1 0-6 0z'),
);

/** One of the seats by itself. */
export const catsSeat: Part = all(
  patch('#6a78b4', puddle(0, 6, 130), 0.35),
  line('#9aa8d8', 'M-118 0H-70M52 10H112M-60 18H-20', 2, 0.6),
  seat(0, -130, 4, 2, 1),
  at(-6, -142, {}, cat),
  boat(-62, 12, 1),
);

/**
 * Scattered by remainders instead of chance, so the sky is the same at each drawing. The first
 * stars fall at 50,96 then 207,155 then 364,214 then 521,123. The ranges keep x between 50 and 669
 * and y between 96 and 245, above the shore, and 157 shares no factor with 620, so no two of the
 * 34 stand at the same x.
 */
const stars = each(34, index => `M${50 + ((index * 157) % 620)} ${96 + ((index * 59) % 150)}h3v3h-3z`);

/** Its shore lies at y = 326. */
export const nightLake: Part = all(
  fade('night', [0x0b1030, 0x182254, 0x3c4a86, 0x6a6ea4], 'M0 0H720V330H0z'),
  patch('#e4e8ff', stars, 0.7),
  ridge(0x34407a, '-20,290! 80,262 170,280 260,250 360,284 470,256 580,282 740,258!', 1, 336),
  ridge(0x1c2858, '-20,312! 120,300 260,314 420,304 580,314 740,300!', 1, 336),
  mist(0x98a4dc, 296, 110, 0.5),
  fade('lake', [0x55649c, 0x25346c, 0x141e48, 0x0c1330, 0x0a0f28], 'M0 326H720V1386H0z'),
  shine('calm', 0xffa858, 300, 430, 380, 60, 0.3),
  line('#9aa8d8', 'M60 346H150M210 356H240M300 342H390M520 350H590M90 420H170M310 430H410M560 424H650', 2, 0.5),
);

/** The same lake an hour later. The first three of a season stand in front of its moon. */
export const moonLake: Part = all(
  nightLake,
  fade(
    'moonlight',
    [
      [0x8c94d8, 0],
      [0xa8a4e0, 0.5],
      [0xf0dce8, 0.75],
    ],
    'M0 92H720V328H0z',
  ),
  shine('halo', 0xfff4d8, 360, 236, 300, 190, 0.8),
  patch('#fff6dc', 'M360 112a116 116 0 1 0 .1 0z'),
  patch('#ecdcc4', 'M300 196a22 22 0 1 0 .1 0zM410 180a14 14 0 1 0 .1 0zM396 262a26 26 0 1 0 .1 0z', 0.6),
  ridge(0x5c64a0, '-20,300! 90,270 180,292 280,262 380,296 480,266 590,294 740,268!', 0.9, 336),
  fade('shore', [0xb4b0e0, 0x6c74b4, 0x34407c, 0x1c2450, 0x10163a, 0x0c1130], 'M0 328H720V1386H0z'),
  shine('way', 0xfff0d0, 360, 440, 150, 150, 0.75),
  line(
    '#fff4e0',
    'M250 352H330M390 362H480M280 392H370M400 416H450M60 372H130M590 384H660M100 440H180M560 452H640',
    3,
    0.5,
  ),
);

/** Posts in a dark lake, at ten on a calm night. */
export const lanternLake: Part = all(
  nightLake,
  seat(104, 166, 352, 1, 1),
  boat(92, 360, 1),
  seat(634, 182, 348, 4, -1),
  boat(640, 356, -1),
  seat(262, 262, 392, 3, 1),
  boat(240, 402, 1),
  seat(458, 204, 382, 2, -1),
  at(458, 192, {}, cat),
  boat(362, 366, -1),
  line('#f0d8b0', 'M450 380C440 386 430 382 424 388', 2.4),
  patch('#0a0f28', `${puddle(150, 560, 190)}${puddle(590, 700, 220)}`, 0.3),
);
