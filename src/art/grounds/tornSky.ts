/*
 * Composes a burning sky with a rip in it above a broken wall, as a Ground of back, life and
 * front. The wall, the tear and the embers are finished parts by the time the ground is put
 * together, and the back stacks them between sky, ridge, mist and floor. The wall goes in last so
 * that it stands before the floor and the strip of light. A second glow, in life, lies almost on
 * the middle of the tear's own, so that the rip seems to pulse while its shapes hold still.
 */
import { all, flat, form, glow, line, type Part, patch } from '../ink/marks';
import { each } from '../shapes';
import { css } from '../svg';
import { shades } from '../theme';
import type { Ground } from './Ground';
import { fade, floor, lane, lying, mist, ridge, scattered, slab } from './parts';

/**
 * Both stumps of the wall take this, so the two sides of the breach stay one masonry.
 */
const brick = shades(0xd09a80, 0x8a5048, 0x451f2c);
/**
 * For the table top and its two legs; the legs are painted after the top and overlap its lower
 * edge.
 */
const wood = shades(0xf0c088, 0xb07a48, 0x6a4230);
/**
 * The silhouettes in front share it: css for patch and line, flat for form, with shade and ink at
 * 0 so that no modelling or outline shows.
 */
const night = 0x240c18;

/** The breach in the wall, closed with a kitchen table. It has held so far. */
const wall: Part = all(
  form(brick, '-20,700! -20,500! 40,500! 40,476! 90,476! 90,500! 170,500! 196,560! 186,610! 220,660! 226,700!', {
    shade: 8,
    ink: 2,
    folds: 'M0 540H170M0 580H180M0 620H190M0 660H216M50 500V540M120 540V580M60 580V620M140 620V660',
  }),
  form(brick, '740,700! 740,486! 690,486! 690,462! 636,462! 636,490! 556,490! 530,548! 540,600! 508,650! 500,700!', {
    shade: 8,
    ink: 2,
    folds: 'M550 530H720M536 572H720M528 614H720M510 656H720M660 490V530M600 530V572M680 572V614M590 614V656',
  }),
  form(wood, 'M236 566L486 548L490 580L240 598z', { shade: 4, ink: 2.2, folds: 'M260 578L460 564' }),
  form(wood, 'M256 598L244 700H268L280 596zM450 584L470 700H494L474 582z', { shade: 3, ink: 2 }),
  form(shades(0xffffff, 0xf0e8d8, 0xb8a890), '300,560! 296,530 304,520! 344,518! 352,528 350,556!', {
    shade: 4,
    ink: 1.8,
    folds: 'M304 534Q324 540 346 532',
  }),
  form(shades(0xe88a6a, 0xb04a3c, 0x5f2028), '386,554! 380,522 392,506 416,504 428,520 424,550!', {
    shade: 5,
    ink: 1.8,
  }),
);

/** The tear in the sky. Whatever comes, comes from there. */
const tear: Part = all(
  glow(0xff5a3a, 360, 250, 300, 0.7),
  patch('#ffb070', '120,196! 220,216 300,180! 380,222 470,186! 600,230! 480,262 400,300! 330,262 240,286! 200,248'),
  patch('#2a0a1c', '150,206! 230,226 304,196! 380,236 466,204! 560,232! 476,250 398,282! 330,248 248,270! 214,240'),
  patch('#ffe08a', 'M280 228L306 222L300 240zM330 236L352 226L350 246zM420 236L444 226L440 248z'),
);

/**
 * Multiplying by 173 and 97 before the remainder scatters the sparks without a visible row. Index
 * 5 gives x 235, y 445 and radius 3. The arc ends .1 beside its start because SVG drops an arc
 * whose ends coincide; the z closes the gap. They share one path, so the mover shifts the whole
 * swarm together.
 */
const embers: Part = patch(
  '#ffb86a',
  each(
    26,
    index =>
      `M${30 + ((index * 173) % 660)} ${320 + ((index * 97) % 360)}a${2 + (index % 4)} ${2 + (index % 4)} 0 1 0 .1 0z`,
  ),
  0.85,
);

/** 上古入侵: a torn red sky over a wall whose breach is closed with a kitchen table. */
export const tornSky: Ground = {
  back: all(
    fade('sky', [0x2a0c20, 0x6a1c2c, 0xb83f34, 0xf08a50, 0xf08a50]),
    tear,
    ridge(
      0x7a2a38,
      '-20,520! 30,430! 60,430! 60,470! 120,470! 130,400! 150,400! 160,480! 260,540 460,540 560,470! 570,390! 596,390! 606,460! 670,460! 670,420! 700,420! 740,520!',
      0.8,
    ),
    mist(0xf09a5a, 590, 90, 0.55),
    floor([0xd88a64, 0xa85a4c, 0x6f3440, 0x2f1424], '0,694! 180,684 360,696 540,684 720,694!'),
    scattered(0x541f2c, 0.3, lying(29, 36, slab)),
    lane(0xffb880, 0.45),
    wall,
  ),
  life: [
    { draw: embers, joint: [360, 500], seconds: 6, y: 60, x: 20, fade: 0.6 },
    { draw: glow(0xff7a4a, 360, 240, 240, 0.6), joint: [360, 240], seconds: 3, fade: 0.6 },
  ],
  front: [
    patch(css(night), '0,0! 180,0! 150,40! 120,30! 96,90! 60,84! 50,190! 20,210! 0,290!'),
    patch(css(night), '720,0! 540,0! 566,46! 604,30! 626,96! 662,86! 672,200! 702,216! 720,300!'),
    all(
      form(flat(night), '0,1340! 0,1230! 46,1216! 60,1250! 104,1244! 120,1340!', { shade: 0, ink: 0 }),
      line(css(night), 'M80 1250L60 1150M40 1172L78 1160', 9),
    ),
    form(flat(night), '720,1340! 720,1220! 676,1210! 664,1252! 618,1246! 600,1340!', { shade: 0, ink: 0 }),
  ],
};
