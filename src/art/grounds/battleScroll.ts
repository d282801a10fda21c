import { all, at, form, line, type Part, patch } from '../ink/marks';
import { each } from '../shapes';
import { css } from '../svg';
import { gold, shades } from '../theme';
import type { Ground } from './Ground';
import { fade, floor, lane, lying, mist, puddle, ridge, scattered, shine } from './parts';

const brocade = 0x2f2a3c;
const [ink, cinnabar] = [0x2c2a30, 0xc23a2c];
const bamboo = shades(0xf0d49a, 0xb88a4c, 0x6a4428);

/** Lances and flags of one army, each a stroke or two. */
const army = (x: number, way: 1 | -1): Part =>
  all(
    line(
      css(ink),
      each(9, index => `M${x + way * index * 17} ${660 - (index % 3) * 5}l${way * 7}-${52 + ((index * 29) % 34)}`),
      2.6,
      0.75,
    ),
    patch(
      css(ink),
      each(9, index => `M${x + way * index * 17 - 7} ${668 - (index % 3) * 5}a7 9 0 1 1 14 0l4 22h-22z`),
      0.8,
    ),
    patch(
      way === 1 ? css(cinnabar) : css(ink),
      each(3, index => {
        const pole = x + way * (20 + index * 52);
        return `M${pole + way * 6} ${560 - index * 6}l${way * 44} 8l${way * -10} 12l${way * 10} 16l${way * -42}-6z`;
      }),
      0.85,
    ),
  );

/** It has not stopped painting, so the battle has not stopped either. */
const brush: Part = all(
  line('#2a1f26', 'M356 446C352 470 344 480 330 486', 5, 0.7),
  form(shades(0x77727c, ink, 0x0c0b10), '338,330! 352,446! 372,452 386,402 386,340!', { shade: 7, ink: 2.2 }),
  form(gold, '334,322! 388,332! 386,348! 334,338!', { shade: 3, ink: 2 }),
  form(bamboo, '340,320! 392,40! 420,46! 384,330!', { shade: 8, folds: 'M356 240L398 248M372 150L412 158' }),
  line('#c23a2c', 'M408 42C430 20 446 40 430 62', 4),
);

/** From the edge of the sheet to just within that of a phone. */
const border = (edge: number, way: 1 | -1): Part =>
  all(
    patch(css(brocade), `M${edge} 0h${way * 62}V1560h${way * -62}z`),
    line(
      '#d9a94c',
      each(26, index => `M${edge + way * 51} ${16 + index * 60}l7 14l-7 14l-7-14z`),
      2,
      0.75,
    ),
  );

const roller = (x: number, way: 1 | -1): Part =>
  all(
    patch(css(brocade), `M${x} 0h${way * 190}V34h${way * -190}z`),
    form(gold, `${x + way * 186},4! ${x + way * 214},0 ${x + way * 220},18 ${x + way * 214},36 ${x + way * 186},30!`, {
      shade: 4,
      ink: 2,
    }),
  );

/** 时空残卷: within an old painting of a battle. Somebody has put a cup on it. */
export const battleScroll: Ground = {
  back: all(
    fade('paper', [0xe2cfa4, 0xf0e2c0, 0xf8eed4, 0xf6eacc]),
    shine('bare', 0xfffaea, 360, 420, 320, 300, 0.7),
    ridge(0xb9b4ac, '-20,520! 60,440 120,380! 180,470 250,540 330,600 470,590 560,470 620,400! 690,480 740,520!', 0.55),
    ridge(0x77747a, '-20,640! 90,570 180,610 250,500 330,452! 372,470 430,560 520,620 620,560 740,640!', 0.5),
    // The ridge that is being drawn is still wet.
    patch(css(ink), '196,560! 250,500 292,466 334,448! 344,462 300,480 258,514', 0.7),
    mist(0xf8eed4, 660, 80, 0.75),
    army(70, 1),
    army(650, -1),
    // Below the title and the powers of a line-up, and above its figures.
    at(
      620,
      500,
      { turn: -5, scale: 0.8 },
      patch(css(cinnabar), 'M-40-40H40V40H-40z', 0.9),
      line('#f8eed4', 'M-22-24H22M0-24V24M-18 0H18M-24 24H24', 6),
    ),
    floor([0xf2e4c2, 0xdfcca4, 0xb8a284, 0x6a5a54]),
    scattered(0x6f6a70, 0.16, lying(41, 22, puddle, 1.1)),
    lane(0xfffaea, 0.7),
    line('#9a6a3c', 'M260 1010a100 34 0 1 0 200 0a100 34 0 1 0 -200 0M268 1014a92 28 0 1 0 184 0', 5, 0.35),
  ),
  life: [
    { draw: brush, joint: [404, 40], seconds: 6, turn: 3, x: -16 },
    // The borders do not move, but have to stand behind the fighters. In `back` they would also narrow the line-up.
    { draw: border(0, 1), joint: [0, 780], seconds: 24 },
    { draw: border(720, -1), joint: [720, 780], seconds: 24 },
  ],
  front: [
    roller(0, 1),
    roller(720, -1),
    patch('#4a3a38', 'M40 1340V1236L66 1220L60 1252L92 1246L84 1290L120 1340z', 0.9),
    patch('#4a3a38', 'M680 1340V1226L650 1214L660 1250L626 1248L636 1292L600 1340z', 0.9),
  ],
};
