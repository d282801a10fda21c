/*
 * Builds the cave with the split seal as one Ground record. The order in back carries the picture:
 * the vault first, then the warm light, the pale gap and the eyes in it, and after the floor the
 * two halves of the seal, which frame the gap from both sides. The slippers stand in front of
 * everything else there. In life a glow sinks to 0.4 of its opacity and returns every 4 seconds,
 * and a bell swings from the crown of the vault. The front pieces are still, dark rock that closes
 * in the corners.
 */
import { all, at, cord, flat, form, glow, line, type Part, patch } from '../ink/marks';
import { each } from '../shapes';
import { css } from '../svg';
import { shades } from '../theme';
import type { Ground } from './Ground';
import { fade, floor, lane, lying, mist, scattered, shine, slab } from './parts';

/**
 * Colours both the vault and the halves of the seal, so a change here shows in the two of them.
 * The bell in life begins at y 100, just under the vault's crown at y 92, and has to follow if
 * that shape is moved.
 */
const rock = shades(0xb0c0cc, 0x64788c, 0x2a3850);
/**
 * The snow is a larger shape drawn under the rock, and what shows is the rim that the rock leaves
 * free: at the middle the snow reaches down to 132 and the rock to 92, so 40 units remain. Drawn
 * the other way round, it would cover the vault.
 */
const snow = shades(0xffffff, 0xe8f0f8, 0xa8bcd4);
/**
 * Rock and icicles in front take the same flat tone, so that no seam shows where they overlap.
 */
const night = 0x121a2c;

/** The seal held for three hundred years. Then somebody leaned on it. */
const seal: Part = all(
  form(rock, '206,694! 190,520 206,380 262,300! 344,276! 356,360! 334,440! 352,540! 330,620! 344,694!', {
    shade: 18,
    ink: 2.2,
  }),
  form(rock, '514,700! 534,520 516,390 462,306! 396,280! 382,350! 402,440! 384,530! 406,620! 384,700!', {
    shade: 18,
    ink: 2.2,
  }),
  line('#ff9a5a', 'M290 360C240 400 236 500 290 560M430 366C484 404 486 500 432 560M256 460H330M392 460H470', 9, 0.85),
  line('#ffe0a8', 'M290 360C240 400 236 500 290 560M430 366C484 404 486 500 432 560M256 460H330M392 460H470', 3, 0.9),
  cord('#c8523f', 'M196 500Q280 540 350 516', 7),
  cord('#c8523f', 'M396 500Q460 540 528 500', 7),
);

/** A slipper as large as a boat. The two are neatly put side by side. */
const slipper = (x: number): Part =>
  at(
    x,
    738,
    {},
    form(shades(0xe88a8a, 0xb04a58, 0x5a2236), '-58,0! -56,-26 -30,-34 10,-34 50,-22 58,0!', { shade: 7, ink: 2 }),
    form(shades(0xfff4e0, 0xf0d8b8, 0xb8987c), '-52,-20! -30,-30 -4,-32! -6,-14 -30,-8 -50,-8!', {
      shade: 2,
      ink: 1.8,
    }),
    patch('#ffd98a', 'M26-30a8 8 0 1 0 .1 0z'),
  );

/**
 * Returns one path string of triangles, each 20 wide with a gap of 6 after it. The remainder makes
 * the lengths uneven, between 40 and 99, but the same on every run: five icicles are 40, 71, 42,
 * 73 and 44 long. With a count of 5 and a start at 90 the row ends at x 214. The tip lies 11 to
 * the right of the left corner, a little off the middle. A count of 0 gives an empty path.
 */
const icicles = (y: number, from: number, count: number): string =>
  each(count, index => `M${from + index * 26} ${y}h20l-9 ${40 + ((index * 31) % 60)}z`);

/** 镇山妖王: the hollow under the guild's hill, with the seal stone split. */
export const sealedCave: Ground = {
  back: all(
    fade('cave', [0x0f1830, 0x1f3050, 0x3c567c, 0x5f7ea4, 0x5f7ea4]),
    form(snow, '0,0! 0,420! 60,300 140,210 250,150 360,132 470,150 580,210 660,300 720,420! 720,0!', {
      shade: 0,
      ink: 0,
    }),
    form(rock, '0,0! 0,330! 70,230 160,150 260,104 360,92 460,104 560,150 650,230 720,330! 720,0!', {
      shade: 0,
      ink: 0,
    }),
    shine('within', 0xff9a50, 370, 480, 200, 280, 0.85),
    patch('#ffd9a0', 'M344 290L396 290L406 440L388 540L404 700H336L352 540L336 440z', 0.9),
    patch('#2a1420', 'M352 430a12 16 0 1 0 .1 0zM384 430a12 16 0 1 0 .1 0z'),
    patch('#ffe46a', 'M352 438a6 9 0 1 0 .1 0zM384 438a6 9 0 1 0 .1 0z'),
    mist(0xa8c0dc, 660, 60, 0.45),
    floor([0xd4e0ec, 0xa4bcd4, 0x6a86ac, 0x263a5c], '0,700! 120,684 240,698 360,690 480,700 600,684 720,700!'),
    scattered(0x4f6a90, 0.25, lying(14, 26, slab)),
    patch('#ffb070', '346,700! 394,700! 450,900 480,1130! 260,1130! 290,900', 0.28),
    lane(0xffd0a0, 0.4),
    seal,
    slipper(150),
    slipper(560),
  ),
  life: [
    { draw: glow(0xff8a3a, 370, 520, 150, 0.6), joint: [370, 520], seconds: 4, fade: 0.6 },
    {
      draw: all(
        line('#4a5a70', 'M360 100V150', 4),
        form(shades(0xf0d8a0, 0xb08a4c, 0x5a4028), '336,150! 384,150! 396,196 402,214! 318,214! 324,196', {
          shade: 6,
          ink: 2,
        }),
      ),
      joint: [360, 100],
      seconds: 6,
      turn: 6,
    },
  ],
  front: [
    all(
      form(flat(night), '0,0! 220,0! 150,44 90,80 70,190 20,250 0,300!', { shade: 0, ink: 0 }),
      patch(css(night), icicles(40, 90, 5)),
    ),
    all(
      form(flat(night), '720,0! 500,0! 570,44 630,80 650,190 700,250 720,300!', { shade: 0, ink: 0 }),
      patch(css(night), icicles(40, 520, 5)),
    ),
    form(flat(night), '0,1340! 0,1220! 50,1200 96,1240 130,1280 150,1340!', { shade: 0, ink: 0 }),
    form(flat(night), '720,1340! 720,1214! 672,1196 626,1240 594,1290 580,1340!', { shade: 0, ink: 0 }),
  ],
};
