/*
 * Assembles a Ground in which a flat sea breaks off at about y 516 and falls behind the shore. The
 * still falls belong to back, and life lays a second set of white streaks with other spacing over
 * the same place, so the water seems to run while the drawing below stays as it is. The sea band
 * reaches 4 below the upper edge of the fall, which leaves no seam between them. The wreck follows
 * the falls in the list, and mist and floor come after both, covering the place where the water
 * ends. The hill of shoes is nearest and comes last in back.
 */
import { all, at, flat, form, line, type Part, patch } from '../ink/marks';
import { each } from '../shapes';
import { css } from '../svg';
import { shades } from '../theme';
import type { Ground } from './Ground';
import { fade, floor, lane, lying, many, mist, puddle, scattered, shine } from './parts';

/**
 * The mast and its yard are a line and repeat the darkest tone as '#2c3c42'; keep the two alike.
 */
const hull = shades(0xb8c4a8, 0x6a7a6c, 0x2c3c42);
/**
 * A plain number: patch and line take it through css(), and form through flat().
 */
const night = 0x10262e;

/** The sea runs over the edge of the world. It has been doing so for a long time, and is not getting less. */
const falls: Part = all(
  fade('sea', [0x5fa89c, 0x8fd0b8, 0xe4f8e0], '0,420! 720,420! 720,520! 0,520!'),
  fade(
    'fall',
    [
      [0xe4f8e0, 0.95],
      [0x9adcc4, 0.9],
      [0x4f9a9a, 0.75],
      [0x4f9a9a, 0],
    ],
    '0,516! 720,516! 720,700! 0,700!',
  ),
  line(
    '#ffffff',
    each(30, index => `M${12 + index * 24} ${518 + (index % 3) * 6}v${90 + ((index * 37) % 70)}`),
    4,
    0.35,
  ),
  line('#ffffff', 'M0 516H720', 6, 0.8),
);

/**
 * The origin is the point the ship tilts about, and at y 520 it lies almost on the edge of the sea
 * at 516. All parts are inside the same at, so mast and sail lean with the hull. The mast starts
 * at -36, just above the deck at -34, and the sail comes last, with its upper edge along the yard.
 */
const wreck: Part = at(
  560,
  520,
  { turn: 13 },
  form(hull, '-120,-40! -60,-34 40,-34 110,-60! 96,-10 60,20! -80,20! -112,-10', {
    shade: 14,
    ink: 2,
    folds: 'M-110-22C-40-12 40-12 102-30M-102-4C-40 6 40 6 84-6M-30-34V18M30-34V18',
  }),
  line('#2c3c42', 'M-10-36L6-170M-34-130L46-122', 7),
  form(shades(0xf0ecd0, 0xb8b49a, 0x6a6c60), '-30,-128! 42,-120! 34,-84 12,-60! 2,-78 -14,-58 -22,-84', {
    shade: 8,
    ink: 1.8,
  }),
);

/** All left shoes of the world are washed up here. */
const shoe = (x: number, y: number, turn: number, colour: number): Part =>
  at(
    x,
    y,
    { turn, scale: 0.9 },
    form(shades(0xfff0d0, colour, 0x2c2a34), '-22,-16! -10,-18 -4,-6 16,-4 24,6 20,10! -22,10!', {
      shade: 3,
      ink: 1.6,
    }),
  );

/**
 * The mound comes first and the shoes lie on it, later ones over earlier ones. Multiplying and
 * taking the remainder scatters them but gives the same heap every time. The last term of y
 * follows the slope: nothing is added at x 168, and up to 35 towards the sides. For index 1 the
 * remainder is 43, so x is 141, y is 700 - 29 + 13.5 = 684.5, and the turn is 71 - 45 = 26. The 5
 * after the colours is the length of that list, and a larger number would pick a colour that does
 * not exist.
 */
const hill: Part = all(
  patch('#3f6a68', '70,712! 96,660 140,628 190,640 230,676 262,712!'),
  many(13, index =>
    shoe(
      98 + ((index * 43) % 140),
      700 - ((index * 29) % 58) + Math.abs(((index * 43) % 140) - 70) * 0.5,
      ((index * 71) % 90) - 45,
      [0xb8503f, 0xd9a84a, 0x5f8f9a, 0x8a6a9c, 0x6f9a5c][index % 5],
    ),
  ),
);

/** 归墟之地: the shore where the sea runs over the edge. */
export const edgeShore: Ground = {
  back: all(
    fade('sky', [0x173c48, 0x2f6a70, 0x6aa894, 0xcfe4b8, 0xcfe4b8]),
    shine('moon', 0xf4ffe0, 250, 260, 200, 200, 0.8),
    patch('#f9ffe4', 'M250 196a64 64 0 1 0 .1 0z', 0.9),
    line('#d8f0d0', 'M120 436H260M300 452H420M70 470H170M460 440H610M500 474H680', 4, 0.5),
    falls,
    wreck,
    mist(0xe4f8e0, 660, 70, 0.75),
    floor([0xc9d8b0, 0x94b49c, 0x55807c, 0x1c4048], '0,700! 110,684 230,706 360,692 490,708 610,686 720,702!'),
    scattered(0x3f6f70, 0.3, lying(8, 24, puddle)),
    scattered(0xf4ffe4, 0.3, lying(19, 14, puddle)),
    lane(0xe9f8d4, 0.5),
    hill,
  ),
  life: [
    {
      draw: line(
        '#ffffff',
        each(20, index => `M${24 + index * 36} ${540 + (index % 4) * 10}v${60 + ((index * 53) % 60)}`),
        5,
        0.5,
      ),
      joint: [360, 520],
      seconds: 2,
      y: -30,
      fade: 0.7,
    },
    {
      draw: patch('#eafcf0', '0,640 120,624 260,640 400,622 560,640 720,626 720,690! 0,690!', 0.45),
      joint: [360, 660],
      seconds: 8,
      x: 30,
      y: -12,
      fade: 0.4,
    },
  ],
  front: [
    patch(css(night), '0,0! 170,0! 130,36 84,30 60,80 30,90 26,180 0,230!'),
    patch(css(night), '720,0! 560,0! 596,34 640,28 660,84 694,96 696,190 720,240!'),
    all(
      form(
        flat(night),
        'M6 1340L30 1170L46 1172L34 1340zM52 1340L80 1196L94 1200L78 1340zM96 1340L120 1234L132 1240L120 1340z',
        { shade: 0, ink: 0 },
      ),
      line('#2f6068', 'M22 1260L116 1282', 6),
    ),
    all(
      patch(css(night), '590,1340! 600,1290 650,1262 700,1270 720,1300! 720,1340!'),
      line(css(night), 'M668 1276L640 1170M620 1194L668 1182', 9),
    ),
  ],
};
