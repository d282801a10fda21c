/*
 * Paints a flooded library as a Ground of three layers: a still back, three slow movers and four
 * dark pieces in front. Its parts are built once, at load, and shelves, desk and pages are drawn
 * round a local origin and then set in place with at. In the back, the order of the arguments is
 * the depth: water and light first, then tall shelves, short shelves, floor and desk. Books, net
 * and bubbles vary by arithmetic on the index, so they come out the same on each load.
 */
import { all, at, flat, form, line, type Part, patch } from '../ink/marks';
import { each } from '../shapes';
import { css } from '../svg';
import { type Shades, shades } from '../theme';
import type { Ground } from './Ground';
import { fade, floor, lane, lying, many, mist, puddle, scattered, shine } from './parts';

const wood = shades(0x8fae9a, 0x4c7268, 0x22403f);
/**
 * A shelf picks from these with an index modulo 4, so the length of the list and that 4 have to
 * change together. With three covers some books would get undefined.
 */
const covers: readonly Shades[] = [
  shades(0xd99a8a, 0x9a5a5a, 0x4f3040),
  shades(0xd8d2a0, 0x9a9a6c, 0x4c5648),
  shades(0x9ac4d0, 0x547f96, 0x284560),
  shades(0xc4a8c8, 0x7a6690, 0x3a3458),
];
/**
 * Kept as a number because flat takes one; patch wants a colour string, so it goes through css
 * there.
 */
const deep = 0x0e2c38;

/** A shelf that has begun to lean, with gaps where a fish has borrowed something. */
const shelf = (x: number, foot: number, lean: number, boards: number): Part =>
  at(
    x,
    foot,
    { turn: lean },
    form(wood, `M-70 ${-boards * 74}H70V0H-70z`, { shade: 14, ink: 2 }),
    patch(
      '#1f4348',
      each(boards, board => `M-60 ${-board * 74 - 66}H60v56H-60z`),
    ),
    many(boards * 7, index => {
      // Seven places to a board. Index 9 on a shelf of five is board 1, place 2: left edge -24,
      // height 43, foot at -84, which is the lower edge of that board's opening. Heights run from
      // 34 to 51, so a book stays under the 56 of the opening, and the last place ends at 58,
      // inside its edge at 60.
      const [board, place] = [Math.floor(index / 7), index % 7];
      if ((index * 5 + boards) % 11 === 0) return all();
      const [left, high] = [-58 + place * 17, 34 + ((index * 13) % 18)];
      const base = -board * 74 - 10;
      return form(covers[(index * 3 + boards) % 4], `M${left} ${base}v${-high}h14v${high}z`, { shade: 0, ink: 1 });
    }),
  );

/** The keeper's desk, and his lending book. It is open at today. */
const desk: Part = at(
  360,
  690,
  {},
  form(wood, 'M-96-58H96L104-44H-104zM-84-44H-70V2H-84zM70-44H84V2H70z', { shade: 4, ink: 2 }),
  form(
    shades(0xfffef0, 0xe8ecd4, 0xa9bfb0),
    '0,-62! -24,-80 -58,-74! -64,-58! -28,-62 0,-54! 28,-62 64,-58! 58,-74! 24,-80',
    { shade: 4, ink: 1.8, folds: 'M0-62V-54M-46-70L-14-72M46-70L14-72' },
  ),
  form(shades(0xffe9b0, 0xd9a85a, 0x7a5a3a), 'M-8-64L-4-118H4L8-64z', { shade: 3, ink: 1.8 }),
  patch('#dff6ee', 'M0-118a20 24 0 1 0 .1 0z', 0.35),
  patch('#fff0b8', 'M0-148C12-132 10-118 0-116C-10-118-12-132 0-148z'),
);

/**
 * Drawn round its own middle, so that the turn tilts the sheet where it lies.
 */
const page = (x: number, y: number, turn: number): Part =>
  at(
    x,
    y,
    { turn },
    form(shades(0xffffff, 0xeaf0dc, 0xa9c4b8), 'M-17-22C-6-26 6-18 17-22V22C6 26-6 18-17 22z', {
      shade: 4,
      ink: 1.4,
      folds: 'M-10-10H10M-10 0H10M-10 10H4',
    }),
  );

/**
 * The factor way mirrors the clump: from x 10 the roots step right to 76, from 710 they step left
 * to 644. Tips sink by 22 a frond while the point before them rises by 6, so the last frond, 1192
 * to 1216, hangs over.
 */
const weed = (x: number, way: 1 | -1): Part =>
  many(4, index =>
    patch(
      css(index % 2 ? 0x1b4a4c : deep),
      `${x + way * index * 22},1340,22! ${x + way * (index * 22 + 14)},${1270 - index * 8},18 ${x + way * (index * 22 - 8)},${1210 - index * 6},14 ${x + way * (index * 22 + 12)},${1150 + index * 22},0`,
    ),
  );

/**
 * T mirrors the control point of Q, so moving that one point bends both halves of a strand.
 */
const net: Part = line(
  '#eafff4',
  each(9, index => `M${index * 84 - 20} 700Q${index * 84 + 20} 860 ${index * 84 - 40} 1010T${index * 84 - 10} 1320`),
  5,
  0.13,
);

/** 沉书阁: shelves lean under the water, and each day the loans are written up. */
export const sunkenLibrary: Ground = {
  back: all(
    fade('water', [0x9fe0d0, 0x5fb3ae, 0x2f7f88, 0x23616e, 0x23616e]),
    shine('surface', 0xf4fff0, 360, 0, 420, 420, 0.85),
    patch('#eafff4', 'M300 0H420L520 690H200zM120 0H180L150 640H20zM560 0H620L720 600H590z', 0.14),
    patch(
      '#2a6f78',
      'M0 430L60 300L130 380L180 250L250 420L300 690H0zM720 430L660 280L590 390L530 260L470 430L420 690H720z',
      0.5,
    ),
    mist(0x8fd0c4, 590, 90, 0.45),
    shelf(90, 704, -7, 5),
    shelf(632, 706, 8, 5),
    shelf(214, 692, 3, 3),
    shelf(510, 692, -11, 3),
    floor([0x8fcabc, 0x5fa09c, 0x357078, 0x163f50]),
    scattered(0x2a666c, 0.3, lying(4, 26, puddle)),
    lane(0xd4f4dc, 0.5),
    desk,
  ),
  life: [
    {
      draw: all(page(196, 330, -14), page(560, 250, 20), page(430, 400, 8)),
      joint: [360, 330],
      seconds: 12,
      turn: 3,
      y: 26,
    },
    { draw: net, joint: [360, 1000], seconds: 8, x: 26, fade: 0.4 },
    {
      draw: patch(
        '#eafff4',
        each(
          14,
          index =>
            `M${230 + ((index * 67) % 260)} ${640 - index * 42}a${3 + (index % 4) * 2} ${3 + (index % 4) * 2} 0 1 0 .1 0z`,
        ),
        0.5,
      ),
      joint: [360, 600],
      seconds: 6,
      y: 40,
      fade: 0.6,
    },
  ],
  front: [
    patch(css(deep), 'M0 0H96L80 120L60 60L44 220L22 120L0 260z'),
    patch(css(deep), 'M720 0H624L642 130L660 70L678 230L700 130L720 270z'),
    all(
      weed(10, 1),
      form(flat(deep), 'M30 1340V1312H132V1340zM40 1312V1288H120V1312zM24 1288V1266H104V1288z', { shade: 0, ink: 0 }),
    ),
    all(weed(710, -1), form(flat(deep), 'M600 1340V1310H700V1340zM612 1310V1284H690V1310z', { shade: 0, ink: 0 })),
  ],
};
