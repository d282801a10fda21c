/*
 * Builds the ledge under the leaning mountain as one Ground record. Stars are placed by
 * multiplying the index and taking a remainder, which looks scattered but gives the same sky on
 * every run; index 1 lands at 175, 97. The mountain is drawn after them and hides those behind it.
 * In life nine larger stars fade to 0.3 and back every 3 seconds, while a shooting star takes the
 * full 24-second round to cross and return. Its y is negative because cutOut turns the sheet's y
 * round, so it sinks as it goes.
 */
import { all, at, flat, form, glow, line, type Part, patch } from '../ink/marks';
import { each } from '../shapes';
import { css } from '../svg';
import { shades } from '../theme';
import type { Ground } from './Ground';
import { fade, floor, lane, lying, mist, ridge, scattered, shine, slab, star } from './parts';

/**
 * Used for the mountain alone. The rocks in the front corners are flat night, so this can change
 * without touching them.
 */
const rock = shades(0xb9b4d4, 0x6f6a98, 0x35315c);
/**
 * The prop and its crosspiece. Both are drawn after the mountain so that they lie on its flank
 * instead of behind it.
 */
const wood = shades(0xe6b98a, 0xa87048, 0x5f3a2c);
/**
 * Rocks and posts in front share this tone, which lets the foot of a post disappear in the rock it
 * stands on.
 */
const night = 0x171634;

/** The mountain leans, and a wooden prop holds it. Somebody has left a note on the prop. */
const mountain: Part = all(
  form(rock, '118,720! 190,590 210,470 290,360 330,210! 410,150! 470,260 452,390 520,480 530,600 560,720!', {
    shade: 34,
    ink: 2,
    folds: 'M330 214L350 300L320 400M410 154L420 260L400 350M290 364L300 450L260 540M452 394L440 480L480 580',
  }),
  patch('#e9e6fa', '330,210! 410,150! 446,216! 424,250 404,222 380,262 356,232 336,258!', 0.9),
  form(wood, '640,724! 500,392! 520,384! 664,718!', { shade: 6, ink: 2.2 }),
  form(wood, 'M486 380L534 360L540 374L492 394z', { shade: 2, ink: 2 }),
  at(
    584,
    560,
    { turn: 24 },
    form(shades(0xffffff, 0xf6edd0, 0xc9b48c), 'M-18-14H18V16H-18z', {
      shade: 3,
      ink: 1.6,
      folds: 'M-11-5H11M-11 3H6',
    }),
  ),
);

/**
 * A path for a post that narrows from 24 at the foot to 12 at the top; x is the left corner of the
 * foot and high counts upwards. post(30, 1230, 90) stands on 30 to 54 and ends at y 1140 between
 * 36 and 48. The foot has to lie a little below the rock's outline, or a gap would show. The ropes
 * in front start at fixed points inside the posts, at 46, 1160 and 664, 1150, and must be moved
 * along with them.
 */
const post = (x: number, foot: number, high: number): string => `M${x} ${foot}L${x + 6} ${foot - high}h12l6 ${high}z`;

/** 不周群山: a broken ledge below a mountain that leans on its prop, and more stars than below. */
export const starLedge: Ground = {
  back: all(
    fade('sky', [0x12123a, 0x2c2a68, 0x6a5a9c, 0xd0a4b8, 0xd0a4b8]),
    shine('way', 0xc9b8f4, 500, 170, 330, 130, 0.4),
    patch(
      '#fff8e0',
      each(46, index => star(18 + ((index * 157) % 690), 14 + ((index * 83) % 400), 3 + (index % 5) * 1.3)),
      0.85,
    ),
    ridge(0x8a78ac, '-20,600! 60,520! 130,580 200,540! 280,620 460,620 560,560! 640,600 690,530! 740,590!', 0.8),
    mist(0xe0bcd0, 620, 80, 0.6),
    mountain,
    floor(
      [0xb4a4c8, 0x8a7cac, 0x5c5488, 0x272650],
      '0,712! 70,690 160,706 250,694 360,704 470,692 560,708 650,692 720,710!',
    ),
    scattered(0x4a4478, 0.3, lying(23, 30, slab)),
    lane(0xe0d0f4, 0.5),
    shine('drop', 0x100f2c, 360, 1560, 520, 240, 0.7),
  ),
  life: [
    {
      draw: patch(
        '#ffffff',
        each(9, index => star(60 + ((index * 241) % 620), 40 + ((index * 67) % 230), 8 + (index % 3) * 3)),
        0.9,
      ),
      joint: [360, 200],
      seconds: 3,
      fade: 0.7,
    },
    {
      draw: all(line('#fff8e0', 'M120 70L216 122', 4, 0.9), glow(0xffffff, 216, 122, 22, 0.9)),
      joint: [216, 122],
      seconds: 24,
      x: 520,
      y: -150,
      fade: 0.9,
    },
  ],
  front: [
    patch(css(night), 'M0 0H140L110 50L80 40L66 130L30 150L24 260L0 290z'),
    patch(css(night), 'M720 0H590L612 60L650 50L656 150L690 170L700 280L720 300z'),
    all(
      form(flat(night), 'M0 1340V1230L40 1212L92 1236L124 1290L140 1340z', { shade: 0, ink: 0 }),
      patch(css(night), post(30, 1230, 90)),
      line('#4a4478', 'M46 1160Q90 1210 130 1180', 5),
    ),
    all(
      form(flat(night), 'M720 1340V1220L672 1206L628 1244L600 1340z', { shade: 0, ink: 0 }),
      patch(css(night), post(656, 1220, 84)),
      line('#4a4478', 'M664 1150Q620 1200 590 1186', 5),
    ),
  ],
};
