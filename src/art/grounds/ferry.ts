/*
 * Lays out a river scene as a Ground, with the tree and the bridge fixed in back and the lamp, the
 * duck and the nearest branches moving in life. Things that hang or float are tied to the still
 * drawing by coordinates alone: the lamp's cord begins at its joint, 360, 376, beside the thin end
 * of the willow's trunk. The same function draws the branches on the tree and the ones that hang
 * in from the top of the picture, with other colours and lengths. In front, eaves gives a list
 * that is spread in before the two lower corners.
 */
import { all, at, cord, form, glow, line, type Part, patch } from '../ink/marks';
import { each } from '../shapes';
import { css } from '../svg';
import { shades } from '../theme';
import type { Ground } from './Ground';
import { eaves, fade, floor, lane, lying, mist, puddle, ridge, scattered, shine } from './parts';

/**
 * Serves the willow and also the posts of the bridge.
 */
const bark = shades(0x9b8a72, 0x645645, 0x342c2a);
/**
 * Serves the bridge's deck and the duck's tub.
 */
const plank = shades(0xd6c09a, 0xa38a66, 0x6b5742);
/**
 * The reeds in front are painted in dusk, while reed colours the puddles strewn over the floor.
 * The strokes on the sign in the lower left corner repeat reed as the text '#5d8f86'.
 */
const [dusk, reed] = [0x1f3f48, 0x5d8f86];

/** Long thin branches that hang from a place. */
const branches = (color: number, x: number, y: number, length: number, count: number): Part =>
  line(
    css(color),
    each(count, index => {
      // The sine makes neighbours differ without chance, so the tree looks the same each time. The
      // factor stays between 0.32 and 1, which means length is the longest a branch can get. With
      // length 170, the first three are about 112, 151 and 55 long.
      const [left, long] = [x + index * 17, length * (0.66 + 0.34 * Math.sin(index * 2.4))];
      // The branch bows 16 to the left at half its length and ends 6 to the left. Rounding keeps
      // the long decimals of the sine out of the path. For x 274, y 384 and length 170, index 1
      // gives M291 384Q275 460 285 535.
      return `M${Math.round(left)} ${y}Q${Math.round(left - 16)} ${Math.round(y + long * 0.5)} ${Math.round(left - 6)} ${Math.round(y + long)}`;
    }),
    6,
  );

/** The old tree leans over the river, and over what is left of the bridge. */
const willow: Part = all(
  form(bark, '556,706,74! 548,620,54 508,520,42 440,430,32 372,380,18 330,372,6', {
    shade: 10,
    ink: 2,
    folds: 'M560 690C556 620 520 530 470 460M536 690C530 630 506 560 470 500',
  }),
  form(bark, '520,530,26 566,450,18 618,400,7', { shade: 6, ink: 2 }),
  patch('#7fa893', '250,372 300,312 400,286 500,300 600,330 668,392 640,424 560,392 470,374 380,376 300,402', 0.95),
  patch('#a9c9a4', '292,352 360,308 460,300 540,322 480,334 380,338', 0.8),
  branches(0x7fa893, 274, 384, 170, 11),
  branches(0x7fa893, 478, 372, 120, 10),
  branches(0x94b99c, 590, 396, 190, 5),
);

/**
 * The deck stops at x 266, and that is the broken end. The first two posts go down to 692 and 680,
 * into the river, but the third breaks off in a jagged point at 620. The posts come after the
 * deck, so their upper ends lie over the planks.
 */
const bridge: Part = all(
  form(plank, '60,640! 130,596 212,574 262,572! 266,592! 214,596 136,620 66,664!', {
    shade: 6,
    ink: 1.8,
    folds: 'M100 616l6 22M134 598l6 22M168 586l5 21M202 578l4 20M236 574l3 19',
  }),
  form(bark, 'M96 618h12v74h-12zM176 588h12v92h-12zM250 570h12v40l-7 10-5-8z', { shade: 3, ink: 1.6 }),
);

/**
 * The cord starts at the joint used in life, so the whole lamp swings from that point; move one
 * and the other has to move too. The glow lies behind the paper, and the two caps come last
 * because they cover its upper and lower edges at 436 and 506.
 */
const lamp: Part = all(
  line('#3a2a22', 'M360 376V432', 3),
  glow(0xffd98a, 360, 470, 130, 0.8),
  form(shades(0xfff6cc, 0xffcf6a, 0xd48436), '338,436! 382,436! 394,470 382,506! 338,506! 326,470', {
    shade: 8,
    ink: 2,
  }),
  form(shades(0x8a6a58, 0x5a4038, 0x33242a), 'M330 426H390V438H330zM330 504H390V515H330z', { shade: 0, ink: 1.8 }),
);

/** The duck has taken the washing tub, and means to keep it. */
const duck: Part = at(
  250,
  650,
  { scale: 0.7 },
  patch('#2f5a60', 'M-46 22a46 8 0 1 0 92 0a46 8 0 1 0-92 0z', 0.35),
  form(shades(0xffffff, 0xf0ead8, 0xbdb6a6), '-20,-8 -16,-26 -6,-34 4,-24 0,-12 18,-12 26,-20 24,0 -14,4', {
    shade: 5,
    ink: 1.8,
  }),
  patch('#e8913a', 'M-18-26l-13 4 13 5z'),
  patch('#2a1f26', 'M-8-28a2.200 2.200 0 1 0 .1 0z'),
  form(plank, 'M-36-4H36L29 22H-29z', { shade: 5, ink: 1.8, folds: 'M-32 8H32' }),
);

/**
 * Six stems, with heads on the first, third and fifth. Stems and heads use the same remainder for
 * their height, so a head stays 10 below the tip of its own stem; change it in both places. For x
 * 2 and way 1, index 2 has its tip at 58, 1190 and its head begins at 53, 1200. The factor way is
 * applied to the offsets and not to x, so -1 mirrors the clump about x.
 */
const reeds = (x: number, way: 1 | -1): Part =>
  all(
    line(
      css(dusk),
      [0, 1, 2, 3, 4, 5]
        .map(
          index =>
            `M${x + way * index * 17} 1300Q${x + way * (index * 17 + 6)} 1230 ${x + way * (index * 17 + 22)} ${1176 + ((index * 37) % 60)}`,
        )
        .join(''),
      7,
    ),
    patch(
      css(dusk),
      [0, 2, 4].map(index => `M${x + way * (index * 17 + 17)} ${1186 + ((index * 37) % 60)}a6 20 0 1 0 .1 0z`).join(''),
    ),
  );

/** 柳渡: an old willow holds the lamp over a broken bridge. */
export const ferry: Ground = {
  back: all(
    fade('sky', [0x4d7f8a, 0x8fb9ae, 0xd9e0b8, 0xf3dfae, 0xf3dfae]),
    shine('sun', 0xfff2cc, 210, 520, 300, 260),
    ridge(0xa9c6b4, '-20,520! 60,470 150,500 260,440 350,486 450,430 560,480 650,450 740,500!', 0.85),
    mist(0xf3e8c4, 540, 80, 0.7),
    fade('river', [0xdfe6c4, 0x9cc4b8, 0x6ea6a2], '0,590! 720,590! 720,720! 0,720!'),
    patch(
      '#fff6d8',
      'M140 606H300V610H140zM190 626H340V630H190zM120 650H250V655H120zM420 616H540V620H420zM470 642H640V646H470z',
      0.7,
    ),
    floor([0xc7d2a4, 0x9fb894, 0x6f9484, 0x3b6464]),
    scattered(reed, 0.3, lying(5, 22, puddle)),
    lane(0xf3eebf, 0.7),
    bridge,
    willow,
  ),
  life: [
    { draw: lamp, joint: [360, 376], seconds: 6, turn: 5 },
    { draw: duck, joint: [250, 664], seconds: 12, x: -70, turn: 2 },
    {
      draw: all(branches(0x3f6f6c, 590, 0, 430, 7), branches(0x3f6f6c, 44, 0, 340, 6)),
      joint: [360, 0],
      seconds: 8,
      x: 9,
    },
  ],
  front: [
    ...eaves(dusk, 0x2f5a5c),
    all(
      cord(css(dusk), 'M60 1330V1180', 14),
      patch(css(dusk), 'M8 1196L126 1176L132 1222L14 1242z'),
      line('#5d8f86', 'M28 1214l80-14M36 1228l50-8', 3),
      reeds(2, 1),
    ),
    reeds(716, -1),
  ],
};
