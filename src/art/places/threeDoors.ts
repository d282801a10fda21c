/*
 * Draws a hall with three lit doors, two plinths between them and light that falls across the
 * floor. The doors' centres are kept in one list, which also places the rays and the haze. The
 * rays come before the plinths and the haze after them, so the light seems to pass both behind and
 * in front. The pair of plinths is exported by itself as well, built from the same two parts.
 */
import { fade, puddle, shine } from '../grounds/parts';
import { all, at, form, line, type Part, patch } from '../ink/marks';
import { each } from '../shapes';
import { gold, shades } from '../theme';

const lacquer = shades(0xd87a4c, 0x8c3428, 0x431820);
const marble = shades(0xfffaf0, 0xe8d4b8, 0xa07c6c);
/**
 * Centres of the doors, from left to right. Their tops (176, 132, 176) are not kept here: the
 * scene gives them once to door and again to haze, and the two must agree. The centres must also
 * differ, because door makes the name of its fade from x.
 */
const DOORS = [169, 359, 557];

/** Each door leads to glory. Nobody knows which ones lead on to lunch. */
const door = (x: number, top: number): Part =>
  all(
    form(lacquer, `M${x - 80} 420V${top - 20}H${x + 80}V420z`, { shade: 0, ink: 3, hem: true, hemWidth: 8 }),
    fade(
      `door${x}`,
      [0xfff8d8, 0xffe08a, 0xf8a840],
      `M${x - 60} 420V${top + 34}C${x - 60} ${top + 6} ${x - 20} ${top + 16} ${x} ${top}C${x + 20} ${top + 16} ${x + 60} ${top + 6} ${x + 60} ${top + 34}V420z`,
    ),
  );

/**
 * Light on the floor, from 120 wide at the door's foot to 220 wide at 860. Its middle drifts 100
 * to the left on the way. For the door at 169 the far edge ends at -41, outside the picture.
 */
const ray = (x: number): string => `M${x - 60} 414H${x + 60}L${x + 10} 860H${x - 210}z`;
/**
 * Light in the air, leaning the same way as the ray. It starts 30 below the door's top, which is
 * why it needs top and can't be mapped over the list like ray. For 169 and 176 it goes from 113 to
 * 225 at y 206, down to -21 to 159 at y 560.
 */
const haze = (x: number, top: number): string => `M${x - 56} ${top + 30}H${x + 56}L${x - 10} 560H${x - 190}z`;

/** Light that thins out on its way. */
const beam = (strength: number) =>
  [
    [0xffeeb0, strength],
    [0xffeeb0, 0],
  ] as const;

/**
 * Stands on its origin, with a curved top between y -84 and -96. Whatever is put on it has to land
 * in that range: the statue's feet are at -88, the small footprints at -90 and -91.
 */
const plinth: Part = all(
  form(marble, 'M-42-84H42V-70H34V-8H46V6H-46V-8H-34V-70H-42z', { shade: 16, ink: 2.4 }),
  form(marble, 'M-42-84C-30-100 30-100 42-84z', { shade: 0, ink: 2.4 }),
);

/** A sole with its toes. */
const print = (x: number, y: number, turn: number, size: number): Part =>
  at(
    x,
    y,
    { turn, scale: size },
    patch(
      '#5a2a24',
      'M-7 16C-10 6-4 0-8-10C-10-22 8-22 8-10C6 0 8 8 5 16C2 22-4 22-7 16zM-9-26a3.500 3.500 0 1 0 7 0a3.500 3.500 0 1 0-7 0zM0-28a3 3 0 1 0 6 0a3 3 0 1 0-6 0zM7-23a2.500 2.500 0 1 0 5 0a2.500 2.500 0 1 0-5 0z',
      0.85,
    ),
  );

/** The second best hero still stands for his statue. */
const statue: Part = form(
  gold,
  'M-16 0L-12-46L-24-40L-30-56L-10-74C-14-96 12-96 8-74L22-66L38-112L44-110L32-54L16-50L18 0H4L0-30L-4 0z',
  { shade: 7, ink: 2.2 },
);

/** The best one has gone for lunch. */
const leftPlinth: Part = all(
  plinth,
  print(-12, -90, -12, 0.5),
  print(12, -91, 10, 0.5),
  print(-10, -44, 170, 0.8),
  print(12, -20, 184, 0.8),
);

/**
 * The statue's own feet are at y 0, so the shift alone sets it on the plinth.
 */
const rightPlinth: Part = all(plinth, at(0, -88, {}, statue));

/** Both plinths by themselves. */
export const plinths: Part = all(
  patch('#1c0a12', puddle(0, 6, 150), 0.4),
  at(-80, 0, { scale: 1.2 }, leftPlinth),
  at(80, 0, { scale: 1.2 }, rightPlinth),
);

/**
 * Runs the full height and is listed last, as the nearest thing in the hall. At x 40 it covers 6
 * to 74, and the one at 680 mirrors it.
 */
const column = (x: number): Part =>
  all(
    form(lacquer, `M${x - 34} 0H${x + 34}V1386H${x - 34}z`, { shade: 26, ink: 3 }),
    line('#f0a070', `M${x - 20} 0V1386`, 7, 0.35),
    form(gold, `M${x - 36} 470Q${x} 484 ${x + 36} 470V496Q${x} 510 ${x - 36} 496z`, { shade: 0, ink: 2.4 }),
  );

/**
 * Forty-six specks, each 4 wide, scattered by remainders so that they stay in the same places.
 * Index 5 gives x 70 + 655 % 560 = 165 and y 130 + 415 % 300 = 245. They keep within x 70 to 629
 * and y 130 to 429 at their corners.
 */
const dust = each(46, index => `M${70 + ((index * 131) % 560)} ${130 + ((index * 83) % 300)}h4v4h-4z`);

/** A long hall with three doors, in the golden hour. */
export const threeDoors: Part = all(
  fade('wall', [0x3a1420, 0x7c2f2a, 0xa8502c], 'M0 0H720V424H0z'),
  line(
    '#3a1420',
    each(4, index => `M0 ${116 + index * 74}H720`),
    3,
    0.45,
  ),
  fade('floor', [0xe8944a, 0x9c4a34, 0x5a2430, 0x34141f, 0x260e18], 'M0 416H720V1386H0z'),
  shine('glow', 0xffd070, 359, 330, 420, 220, 0.55),
  door(DOORS[0], 176),
  door(DOORS[1], 132),
  door(DOORS[2], 176),
  fade('rays', beam(0.5), DOORS.map(ray).join('')),
  at(264, 394, { scale: 0.92 }, leftPlinth),
  print(244, 430, 200, 1),
  at(450, 394, { scale: 0.92 }, rightPlinth),
  fade('haze', beam(0.3), [haze(DOORS[0], 176), haze(DOORS[1], 132), haze(DOORS[2], 176)].join('')),
  patch('#fff8dc', dust, 0.8),
  column(40),
  column(680),
);
