/*
 * Paints a roofed bridge over a gorge, with a burning incense stick as tall as a tower behind it.
 * The scene is assembled from finished groups in order of distance: river, cliffs, mist, incense,
 * bridge, then nearer mist and the ledge. Bridge and cliffs are separate drawings that meet just
 * by their coordinates, the deck's ends resting on the cliff tops and the arch's ends on their
 * flanks. One helper makes both roofs.
 */
import { billow, fade, falling, mist, ridge, shine } from '../grounds/parts';
import { all, at, cord, form, glow, line, type Part, patch } from '../ink/marks';
import { each } from '../shapes';
import { shades } from '../theme';

const timber = shades(0xe09a7a, 0x9a4a40, 0x4a2230);
/**
 * Also covers the little boat on the river.
 */
const tiles = shades(0x8fbcc0, 0x426c7a, 0x1f3848);
const rock = shades(0xb8aed4, 0x6c66a0, 0x343260);

/** Its eaves lie at y and turn up at both ends. */
const roof = (x: number, y: number, half: number, high: number): Part => {
  // Four points from the eave's tip up to the ridge, for the left with -1 and the right with 1.
  // With half 204 and high 54 the right side gives 204,-18 then 155,-16 then 118,-37 then 94,-54.
  // The exclamation mark makes tip and ridge end sharp corners. Number() is there because the rows
  // mix numbers with strings.
  const side = (way: number) =>
    [
      [1, -18, '!'],
      [0.76, -0.3 * high, ''],
      [0.58, -0.68 * high, ''],
      [0.46, -high, '!'],
    ].map(([share, top, corner]) => `${Math.round(way * half * Number(share))},${Math.round(Number(top))}${corner}`);
  // Nine lines that fan out from the ridge, the fifth upright. They are spaced twice as wide below
  // as above: for half 204 the outermost goes from 82,-51 to 163,-10.
  const ribs = each(
    9,
    index => `M${Math.round((index - 4) * half * 0.1)} ${3 - high}L${Math.round((index - 4) * half * 0.2)} -10`,
  );
  // The right side is reversed so that the outline runs from the left tip over the ridge to the
  // right tip and returns underneath; unreversed it would cross itself.
  return at(
    x,
    y,
    {},
    form(
      tiles,
      [...side(-1), ...side(1).reverse(), `${Math.round(0.8 * half)},4 0,-4 ${Math.round(-0.8 * half)},4`].join(' '),
      {
        shade: 10,
        folds: ribs,
      },
    ),
  );
};

const supports = each(7, index => {
  const x = 180 + index * 60;
  // Each post ends on the arch, whose curve this parabola imitates. At x = 180 it gives 548, where
  // the arch passes at about 547.9, and 502 in the middle against 503. A new arch needs new
  // numbers here.
  return `M${x} 440V${Math.round(502 + 98 * ((x - 360) / 264) ** 2)}`;
});

/**
 * Posts come before arch and deck, which cover their ends. The lower roof precedes the upper
 * storey, whose foot at 294 overlaps the ridge at 288, and the upper roof then hides that storey's
 * top edge.
 */
const bridge: Part = all(
  cord('#7a3a3c', supports, 8),
  cord('#9a4a40', 'M90 604Q360 402 630 604', 16),
  patch('#3a2140', 'M200 330H520V424H200z'),
  shine('lamps', 0xffc070, 360, 390, 180, 60, 0.8),
  form(
    timber,
    each(8, index => `M${200 + index * 44} 334h9v90h-9z`),
    { shade: 0, ink: 1.8 },
  ),
  line(
    '#e8a07a',
    `M62 400H658M62 412H658${each(3, index => `M${66 + index * 44} 398V422M${654 - index * 44} 398V422`)}`,
    4,
  ),
  form(timber, 'M54 422H666V442H54z', { shade: 4, ink: 2.6 }),
  roof(360, 342, 204, 54),
  form(timber, 'M296 238H424V294H296z', { shade: 8 }),
  patch(
    '#ffd08a',
    each(4, index => `M${307 + index * 29} 248h20v36h-20z`),
    0.9,
  ),
  roof(360, 250, 122, 56),
);

/** It rises behind the roofs, has to be lit with a ladder, and will still burn when the one who lit it has grandchildren. */
const incense: Part = all(
  patch('#fff0ea', '362,106,7! 382,96,14 414,100,18 450,88,20 484,94,10', 0.5),
  form(shades(0xffb09a, 0xc24a44, 0x6a2030), 'M348 416L352 132H370L374 416z', { shade: 6, ink: 2.6 }),
  patch('#8a7c8c', 'M352 134C348 120 352 110 364 102C368 112 372 122 370 134z'),
  glow(0xffa050, 361, 134, 54, 0.95),
  patch('#ffe08a', 'M351 130H371V140H351z'),
  line(
    '#5a3028',
    `M428 260L390 152M446 260L404 150${each(6, index => `M${394 + index * 6} ${166 + index * 17}h15`)}`,
    4,
  ),
  at(
    0,
    -44,
    {},
    form(shades(0xffcf8a, 0xe88f3a, 0x9a4a1c), '400,232! 414,236 422,262 420,282! 396,282! 394,256', {
      shade: 4,
      ink: 2,
    }),
    form(shades(0xffe4cc, 0xf3bf98, 0xc88a62), 'M396 224a11 11 0 1 0 22 0a11 11 0 1 0-22 0z', { shade: 3, ink: 2 }),
    cord('#e88f3a', 'M400 240L384 214', 5),
    cord('#8a5a3a', 'M384 214L376 190', 2),
  ),
);

/**
 * The pale fall is drawn first, so the right cliff swallows it from about 440 down. Both cliffs
 * run 30 past the picture's sides.
 */
const cliffs: Part = all(
  line('#fff4f0', 'M622 250C618 340 606 420 600 600', 7, 0.6),
  form(rock, '-30,420! 70,424 118,444! 124,520 160,600 150,690 206,800! -30,800!', {
    shade: 26,
    ink: 2.6,
    folds: 'M60 450L74 540L50 620M104 470L96 560L130 660L120 740',
  }),
  form(rock, '750,420! 650,424 602,444! 598,520 560,600 574,690 516,800! 750,800!', {
    shade: 22,
    ink: 2.6,
    folds: 'M660 450L646 540L670 620M620 470L624 560L594 660L604 740',
  }),
);

/** The day comes up the river, under the bridge. */
const river: Part = all(
  patch('#ffffff', 'M360 512a60 60 0 1 0 .1 0z', 0.9),
  patch('#8a86b4', '-20,150! 70,176 96,250! 130,300 150,420 196,560 214,760! -20,760!', 0.8),
  patch('#8a86b4', '740,120! 640,160 620,236! 590,300 584,420 530,570 510,760! 740,760!', 0.8),
  ridge(0xc890a8, '150,640! 220,590 270,622 330,600 400,626 460,586 520,616 580,640!', 0.9, 660),
  ridge(0x94709c, '150,660! 230,634 300,650 420,636 500,650 580,660!', 0.9, 680),
  fade('river', [0xffe4c4, 0xc894a8, 0x6c5c90], 'M100 656H620V820H100z'),
  line('#fff8e4', 'M326 668H394M310 684H410M334 700H386M300 720H420M330 742H390M350 764H440', 4, 0.8),
  at(
    450,
    682,
    { scale: 0.6 },
    form(timber, '-50,-8! -36,8 30,8 54,-12! 30,-3 -24,-2', { shade: 0, ink: 2 }),
    form(tiles, '-20,-4! -16,-26 14,-26 18,-4!', { shade: 4, ink: 2 }),
    glow(0xffb060, 34, -20, 30, 0.9),
    patch('#ffe08a', 'M30-26H38V-14H30z'),
  ),
);

/** A covered bridge over a gorge, before sunrise. */
export const incenseBridge: Part = all(
  fade('sky', [0x3a4478, 0x75709e, 0xd892a0, 0xffc9a0, 0xffe4bc], 'M0 0H720V620H0z'),
  shine('dawn', 0xfff0c8, 360, 470, 300, 190, 0.9),
  fade('gorge', [0xffe2c4, 0xa888a8, 0x4c4474, 0x2a2650, 0x1e1c3c, 0x16142e], 'M0 600H720V1386H0z'),
  river,
  cliffs,
  mist(0xffe0dc, 590, 70, 0.8),
  incense,
  bridge,
  mist(0xc9a8c8, 720, 60, 0.6),
  line('#ffffff', falling(9, 26, [90, 446, 640, 470], [0, 6]), 3, 0.7),
  billow(shades(0xd8b8d0, 0x9a84b4, 0x5c5088), '40,760,40 96,780,30 680,770,44 620,790,30', 0),
  fade('ledge', [0x4a3c64, 0x241f40, 0x16142e], '0,800! 160,786 360,792 560,784 720,800! 720,1386! 0,1386!'),
);
