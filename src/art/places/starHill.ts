/*
 * Draws a night of falling stars over a hill, with a jar of caught stars and a net in front. The
 * 44 small stars are scattered by remainders, so they look random yet come out the same each time:
 * index 5 lands at 201,115 with size 4.4. The sky ends at y 700, just below the lowest point of
 * the hill's edge, and that edge is written twice, for the hill and its bright line, so both must
 * change together.
 */
import { fade, ridge, shine, star } from '../grounds/parts';
import { all, at, cord, form, line, type Part, patch } from '../ink/marks';
import { each, oval } from '../shapes';
import { shades } from '../theme';

/**
 * Filled before the caught stars, so that they lie on top of it.
 */
const glass = shades(0xe8fcff, 0x94c4d8, 0x4c6c9c);
/**
 * Reaches two units below the jar's top, so no gap shows.
 */
const cork = shades(0xf4d0a0, 0xb07c54, 0x604040);
const net = shades(0xffffff, 0xd8d4ec, 0x8c84b8);

/** Caught this week. One gets a wish for each, or a little light. */
const catchOfStars: Part = at(
  104,
  712,
  {},
  patch('#140c28', oval(14, 4, 92, 12), 0.5),
  cord('#b07c54', 'M60 0L128-132', 6),
  form(net, '110,-138! 154,-112! 132,-70 112,-60 104,-84!', {
    shade: 0,
    folds: '116,-128 118,-84 / 130,-120 120,-74 / 112,-110 142,-98 / 110,-92 132,-82',
  }),
  line('#b07c54', oval(132, -126, 25, 13), 5),
  shine('caught', 0xffe890, 0, -50, 96, 92, 0.8),
  form(glass, '-34,-84! -46,-66 -46,-12 -34,0! 34,0! 46,-12 46,-66 34,-84!', { shade: 0, ink: 2.8 }),
  patch('#ffe070', star(-18, -22, 15) + star(16, -18, 17) + star(-4, -48, 15) + star(24, -54, 11) + star(-28, -54, 10)),
  line('#ffffff', 'M-36-64V-24', 5, 0.8),
  form(cork, 'M-30-98H30V-82H-30z', { shade: 0, ink: 2.4 }),
);

/** A hill for wishes, on a night when stars fall. */
export const starHill: Part = all(
  fade('night', [0x14103c, 0x34246c, 0x7c4484, 0xf0a08c], 'M0 0H720V700H0z'),
  patch(
    '#fff4d8',
    each(44, index => star(46 + ((index * 157) % 630), 100 + ((index * 83) % 400), 3 + (index % 4) * 1.4)),
    0.8,
  ),
  line('#ffe8b0', 'M250 330L150 396M620 190L540 242M130 200L70 240M640 430L580 470', 4, 0.8),
  patch('#ffffff', star(148, 398, 11) + star(538, 244, 10) + star(68, 242, 9) + star(578, 472, 9)),
  ridge(0x5c3474, '-20,600! 100,550 240,590 380,540 520,590 640,550 740,590!', 0.9, 700),
  fade(
    'hill',
    [0x6c5c8c, 0x3c3468, 0x241e4c, 0x18143a, 0x141030],
    'M0 690C140 620 280 600 380 604C500 608 620 640 720 680V1386H0z',
  ),
  line('#f0a08c', 'M0 690C140 620 280 600 380 604C500 608 620 640 720 680', 4, 0.7),
  catchOfStars,
);
