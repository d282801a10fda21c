/*
 * Builds one ground from Parts, which draw only when they are given a pen. The back is painted
 * from far to near, and clouds come again after the gate to cover the feet of its posts. The door
 * leaf and the lamp are drawn apart because each moves on its own joint, in sheet coordinates that
 * have to keep matching the gate's. Fills find their gradients by id, so each gradient in the
 * picture needs an id of its own.
 */
import { all, at, flat, form, glow, line, type Part, patch } from '../ink/marks';
import { css } from '../svg';
import { shades } from '../theme';
import type { Ground } from './Ground';
import { fade, floor, lane, many, mist, shine } from './parts';

const stone = shades(0xffffff, 0xe6ddf0, 0xa898c4);
/** It has weathered for as long as there has been weather. */
const wood = shades(0xf0dcd6, 0xc4a8b0, 0x80688c);
/**
 * A number, so that flat can take it for a form; patch wants text and gets it through css.
 */
const night = 0x3f3560;

/**
 * Drawn round 0, 0 and 284 wide before scaling, so size 0.5 gives a cloud 142 wide with x, y near
 * its middle.
 */
const puff = (x: number, y: number, size: number, tint = '#ffffff', opacity = 1): Part =>
  at(
    x,
    y,
    { scale: size },
    patch(
      tint,
      '-140,4 -116,-26 -84,-22 -66,-56 -16,-64 12,-34 52,-52 90,-28 96,-6 130,-4 144,16 112,30 76,24 44,40 2,28 -34,42 -74,28 -112,32',
      opacity,
    ),
  );

/** The way to heaven ends at a back yard: two stones, a wooden gate, a lamp that nobody has lit. */
const gate: Part = at(
  360,
  640,
  {},
  form(stone, 'M-150-210H-104V0H-150zM104-210H150V0H104z', {
    shade: 14,
    ink: 2,
    folds: 'M-150-140H-104M-150-70H-104M104-140H150M104-70H150',
  }),
  form(
    shades(0xb8d4dc, 0x6f8fb0, 0x3f4f80),
    '-196,-206! -160,-220 -130,-262! 130,-262! 160,-220 196,-206! 120,-196 0,-204 -120,-196',
    { shade: 12, ink: 2.2, folds: 'M-110-214L-92-256M-60-214L-50-258M0-214V-258M60-214L50-258M110-214L92-256' },
  ),
  form(wood, 'M-104-190H-6V0H-104z', { shade: 8, ink: 2, folds: 'M-72-190V0M-40-190V0M-104-96H-6' }),
  line('#e2b458', 'M-20-100a8 8 0 1 0 .1 0', 4),
  patch('#fff6d0', 'M0-190H104V0H0z', 0.95),
);

/**
 * The hinge side, x 464 from y 450 to 640, is the right edge of the gate's opening: 360 + 104, and
 * 640 - 190 down to 640. The joint lies halfway up that side, at 545.
 */
const ajar: Part = form(wood, 'M464 450L408 462V648L464 640z', {
  shade: 6,
  ink: 2,
  folds: 'M446 454V642M426 458V645M464 546L408 554',
});

/**
 * The cord starts at 372, 438, which is also the joint, so the lamp swings from its upper end.
 */
const lamp: Part = all(
  line('#6b3540', 'M372 438V462', 3),
  form(shades(0xd8d4e0, 0x9a92ac, 0x5a5274), '354,462! 390,462! 400,486 390,510! 354,510! 344,486', {
    shade: 6,
    ink: 2,
  }),
);

/** Steps of cloud. The third has drifted a little, and the lowest ones are wearing thin. */
const steps: Part = many(4, index => {
  // From far to near the size goes 0.5, 0.63, 0.76, 0.89 while the white fades from 1 to 0.46. The
  // shadow fades from 0.6 to 0.15 and would reach 0 at a fifth step.
  const [x, y, size] = [360 + (index === 2 ? 24 : 0), 652 + index * 22, 0.5 + index * 0.13];
  return all(puff(x, y + 7, size, '#b9a0d8', 0.6 - index * 0.15), puff(x, y, size, '#ffffff', 1 - index * 0.18));
});

/**
 * The upright strap is at x -30 for way 1 and at 30 for way -1. The small trunk ends at 1216 + 20
 * = 1236, a little below the top of the large one at 1230, so no gap shows between them.
 */
const trunk = (x: number, y: number, size: number, way: 1 | -1): Part =>
  at(
    x,
    y,
    { scale: size },
    patch(css(night), 'M-56-60H56V30H-56z'),
    line('#6a5c94', `M-56-24H56M${-way * 30}-60V30`, 6),
    patch(css(night), 'M-18-60V-74H18V-60H10V-68H-10V-60z'),
  );

/** 天门: steps of cloud to a back-yard gate that stands ajar. */
export const heavenGate: Ground = {
  back: all(
    fade('sky', [0x8a7ac8, 0xc0a8e0, 0xf6cfd8, 0xffeccc, 0xffeccc]),
    shine('light', 0xfffbe0, 360, 520, 380, 420),
    patch('#ffffff', 'M360 520L60 0H190zM360 520L290 0H430zM360 520L530 0H660z', 0.16),
    puff(120, 470, 0.9, '#ffffff', 0.6),
    puff(610, 430, 1, '#ffffff', 0.6),
    puff(60, 610, 1.4, '#fdf2fa', 0.9),
    puff(670, 610, 1.4, '#fdf2fa', 0.9),
    gate,
    puff(232, 626, 0.78, '#fdf2fa', 0.96),
    puff(492, 630, 0.74, '#fdf2fa', 0.96),
    mist(0xffffff, 650, 50, 0.8),
    floor(
      [0xfdf4fb, 0xe9d8f0, 0xc4aede, 0x7f6ab0],
      '0,694! 60,672 130,690 210,664 300,684 420,684 510,664 590,690 660,672 720,694!',
    ),
    // The ground is cloud, too: its folds get larger towards the player.
    many(9, index =>
      puff(60 + ((index * 211) % 620), 790 + index * 84, 0.7 + index * 0.16, index % 2 ? '#ffffff' : '#c9b4e4', 0.22),
    ),
    lane(0xfffbe8, 0.6),
    steps,
  ),
  life: [
    { draw: ajar, joint: [464, 545], seconds: 8, x: -6, turn: 0.8 },
    { draw: lamp, joint: [372, 438], seconds: 6, turn: 5 },
    { draw: puff(470, 330, 0.5, '#ffffff', 0.7), joint: [470, 340], seconds: 12, y: 40, fade: 0.8 },
  ],
  front: [
    puff(30, 60, 1.5, css(night), 0.92),
    puff(700, 40, 1.5, css(night), 0.92),
    all(trunk(62, 1290, 1, 1), trunk(54, 1216, 0.66, -1)),
    all(
      trunk(660, 1296, 0.9, -1),
      form(flat(night), 'M600 1330L608 1180H616L622 1330z', { shade: 0, ink: 0 }),
      patch(css(night), '560,1184! 612,1146 664,1184! 640,1178 612,1186 584,1178'),
      glow(0xffffff, 640, 1250, 20, 0.2),
    ),
  ],
};
