/*
 * Sets up a Ground with volcanoes far off, bones and roots in the middle distance, and the
 * tortoise with its plough in front of them. Back is listed in that order, and the furrows are
 * laid on the floor before anything stands on it. The steam and the birds are in life; the steam
 * has to meet the larger volcano by its coordinates, since nothing links the two. The tortoise and
 * the fern are exported, so their origin, size and parameters matter beyond this scene. Ferns fill
 * three of the front corners, mirrored for the right side.
 */
import { all, at, flat, form, line, type Part, patch } from '../ink/marks';
import { each } from '../shapes';
import { css } from '../svg';
import { shades } from '../theme';
import type { Ground } from './Ground';
import { fade, floor, lane, lying, mist, puddle, ridge, scattered, shine } from './parts';

const root = shades(0xd9a86a, 0x8f6238, 0x4a3020);
/**
 * Shared by the four ribs, whose points move closer together towards the top: the feet are 62
 * apart and the tips 34, so the ribs lean in on each other.
 */
const bone = shades(0xffffff, 0xf0e6cc, 0xb8a684);
const shell = shades(0xb8d48a, 0x6f9a54, 0x35583a);
/**
 * The ferns take this number as it is and call css() themselves; the patches beside them need
 * css(night).
 */
const night = 0x1f2a1c;

/**
 * The third number of each point is the breadth. The two great roots begin outside the picture, at
 * x -20 and 740, so their cut ends do not show, and they taper from 90 and 96 to about 30 at the
 * ground. The third is 40 broad at both ends and 24 in the middle, and comes last, so it lies
 * across the other two. The folds are drawn separately and do not follow if the points are moved.
 */
const roots: Part = all(
  form(root, '-20,330,90! 90,360,76 170,440,60 206,560,48 190,716,30!', {
    shade: 16,
    ink: 2,
    folds: 'M0 320C90 340 170 420 200 560M0 350C80 370 150 440 186 600',
  }),
  form(root, '740,290,96! 620,330,78 540,420,60 516,560,46 540,716,28!', {
    shade: 16,
    ink: 2,
    folds: 'M720 284C620 310 546 400 520 560M720 316C640 340 566 420 536 590',
  }),
  form(root, '206,470,40! 280,410,30 360,396,24 440,412,28 520,470,40!', { shade: 10, ink: 2 }),
);

/** Ribs of something that did not get up in time. */
const ribs: Part = all(
  ...[0, 1, 2, 3].map(index =>
    form(
      bone,
      `${250 + index * 62},704,16! ${232 + index * 66},620,14 ${262 + index * 58},556,11 ${310 + index * 34},530,5`,
      { shade: 4, ink: 1.8 },
    ),
  ),
);

/** The first plough, and who draws it. They are on the fourth furrow since the world began. */
export const tortoise: Part = at(
  360,
  690,
  {},
  form(shell, '-74,-10! -70,-58 -30,-88 20,-88 62,-58 70,-10!', {
    shade: 12,
    ink: 2,
    folds: 'M-40-80L-30-40L-58-14M14-86L10-42L-30-40M10-42L36-14M52-64L10-42',
  }),
  form(shades(0xe8e0a0, 0xa8a45c, 0x5f6438), '-70,-24! -96,-44 -116,-40 -118,-22 -98,-12 -72,-8!', {
    shade: 5,
    ink: 1.8,
  }),
  patch('#2a1f26', 'M-106-33a3 3 0 1 0 .1 0z'),
  form(shades(0xe8e0a0, 0xa8a45c, 0x5f6438), 'M-58-12H-36V2H-62zM34-12H56L62 2H36z', { shade: 3, ink: 1.8 }),
  line('#6b4630', 'M68-30L142-44L156-4', 6),
  form(shades(0xe8ecf0, 0x9aa4ac, 0x4f5862), 'M142-12L176-8L160 8z', { shade: 2, ink: 1.8 }),
);

/**
 * The origin is the middle of the base, and the rim is 190 above it, from -40 to 40. The lava
 * starts with the same two rim points, so the two outlines must be changed together. With y 500
 * and size 1 the rim comes to 310, and the smaller one at 520 and 0.7 has it at 387.
 */
const volcano = (x: number, y: number, size: number): Part =>
  at(
    x,
    y,
    { scale: size },
    patch('#8f8a6a', '-190,0! -90,-110 -40,-190! 40,-190! 90,-110 190,0!'),
    patch('#f08a4a', '-40,-190! 40,-190! 20,-150 30,-110 4,-130 -14,-90 -24,-146'),
  );

/**
 * Begins at 560, 300, just above the rim of the larger volcano, and uses that point as its joint
 * in life. The breadth grows from 16 to 76 on the way up, then falls to 60.
 */
const steam: Part = patch('#fffbe8', '560,300,16! 548,250,44 578,196,62 556,130,76 590,70,60', 0.5);

/**
 * The point x, y is the root, and the stalk rises 130 from there while leaning 120 to the side
 * given by way. This holds for the upper corners too: a root at y 190 has its tip at 60.
 */
export const fern = (x: number, y: number, way: 1 | -1, color: number): Part =>
  all(
    line(css(color), `M${x} ${y}Q${x + way * 50} ${y - 110} ${x + way * 120} ${y - 130}`, 6),
    patch(
      css(color),
      each(9, index => {
        // Where a pair of leaflets begins. Each step goes 12 out and 12 up, but after index 5 half
        // of the rise is taken back, so the row bends over at the end: index 8 lies 108 above y
        // and not 126.
        const [left, top] = [x + way * (14 + index * 12), y - 30 - index * 12 + (index > 5 ? (index - 5) * 6 : 0)];
        // Two narrow triangles from the same point, one hanging outwards and one standing up. The
        // factor way touches the sideways steps alone, which mirrors the leaflets without turning
        // them upside down. For a root at 0, 190 and way 1, index 0 starts at 14, 160, with tips
        // at 40, 182 and 12, 126.
        return `M${left} ${top}l${way * 26} 22l${-way * 10}-26zM${left} ${top}l${-way * 2}-34l${way * 16} 22z`;
      }),
    ),
  );

/** 开拓洪荒: giant roots and bones, and a plough on its fourth furrow. */
export const giantRoots: Ground = {
  back: all(
    fade('sky', [0x7aa88c, 0xc4d49a, 0xf8e4a4, 0xfde9b8, 0xfde9b8]),
    shine('sun', 0xfffbe0, 250, 440, 280, 280),
    volcano(560, 500, 1),
    volcano(150, 520, 0.7),
    ridge(0x8fa870, '-20,560! 80,520 200,550 320,520 460,546 600,512 740,560!'),
    mist(0xfdf0c0, 600, 80, 0.7),
    floor([0xd3cc88, 0xa6a868, 0x6f7e50, 0x2f4430], '0,698! 130,680 250,694 360,684 480,696 600,680 720,698!'),
    line(
      '#6b5a38',
      'M60 760C240 736 480 736 660 760M20 860C240 826 480 826 700 860M0 990C240 946 480 946 720 990',
      12,
      0.22,
    ),
    scattered(0x5a6a40, 0.3, lying(41, 20, puddle)),
    lane(0xfff4c0, 0.5),
    ribs,
    roots,
    tortoise,
  ),
  life: [
    { draw: steam, joint: [560, 300], seconds: 8, turn: 4, fade: 0.4 },
    {
      draw: all(line('#f4f0d8', 'M300 250q14-14 26 0q14-14 26 0M380 210q10-10 18 0q10-10 18 0', 5)),
      joint: [350, 230],
      seconds: 24,
      x: 160,
      y: 40,
    },
  ],
  front: [
    all(fern(0, 190, 1, night), patch(css(night), '0,0! 130,0! 90,50 40,60 20,130 0,170!')),
    all(fern(720, 200, -1, night), patch(css(night), '720,0! 600,0! 630,54 680,64 700,140 720,180!')),
    all(fern(-6, 1340, 1, night), fern(24, 1340, 1, 0x2f4430)),
    all(
      form(flat(night), '604,1340! 610,1290 640,1250 690,1240 730,1264! 730,1340!', { shade: 0, ink: 0 }),
      patch('#4a5c40', 'M650 1276a12 14 0 1 0 .1 0zM690 1272a12 14 0 1 0 .1 0z'),
      patch(css(night), 'M620 1320h90l-8 12h-74z'),
    ),
  ],
};
