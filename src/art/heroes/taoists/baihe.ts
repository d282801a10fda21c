import { swinging } from '../../figures/poses';
import { faceAt, skins } from '../../ink/face';
import { fist, palm } from '../../ink/hands';
import { all, at, cord, form, line, type Part, patch } from '../../ink/marks';
import { feather, shoe } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Hero } from '../Hero';

const skin = skins.fair;
const white = shades(0xffffff, 0xf4f3f1, 0xc2c8da);
const ink = shades(0x7b84a2, 0x343a54, 0x171a2c);
const silver = shades(0xffffff, 0xd4dde8, 0x8696b0);
const red = shades(0xf49070, 0xcf3d33, 0x7c2024);
const blue = shades(0x9cc0ea, 0x4a7fbe, 0x244a80);
const PALE_LINE = '#4c526c';

/** A feather of a wing hangs from a place; its tip is black. */
const quill = (x: number, y: number, turn: number, long: number, isTipped = true): Part =>
  at(
    x,
    y,
    { turn: turn + 180 },
    form(white, `0,6! -17,${-long * 0.4} -15,${-long * 0.84} 2,${-long}! 16,${-long * 0.8} 17,${-long * 0.36}`, {
      shade: 0,
      ink: 2.2,
      on: isTipped
        ? patch('#343a54', `M-30 ${-long / 2}Q0 ${Math.round(-long * 0.66)} 30 ${-long / 2}V${-long - 20}H-30z`)
        : undefined,
      folds: isTipped ? `0,-10 0,${-long * 0.84}` : undefined,
    }),
  );

const purse = (x: number, cloth: typeof red, long: number): Part =>
  all(
    cord('#e9bf5e', `${x},456 ${x},${462 + long}`, 3),
    form(
      cloth,
      `${x - 8},${460 + long} ${x - 20},${484 + long} ${x - 12},${504 + long} ${x + 12},${504 + long} ${x + 20},${484 + long} ${x + 8},${460 + long}`,
      {
        shade: 7,
        ink: 2.2,
        folds: `${x - 6},${466 + long} ${x - 8},${478 + long} / ${x + 6},${466 + long} ${x + 8},${478 + long}`,
      },
    ),
    line('#e9bf5e', `${x - 10},${466 + long} ${x + 10},${466 + long}`, 4),
  );

/** 白鹤 forgets what she has taken. Whoever misses a teapot, she points the way at once, and carries it along. */
export const baihe: Hero = {
  face: [258, 186],
  isPale: true,
  idle: swinging(
    2.5,
    { lean: -2, offArm: -7, arm: 5, nod: 3 },
    { lean: 2, offArm: 8, arm: -5, nod: -3, breath: 1, flow: 4 },
  ),
  limbs: [
    {
      name: 'tresses',
      joint: [272, 150],
      draw: form(
        white,
        '232,140 212,220 204,300 184,370 160,416! 192,412 200,440! 240,400 300,396 340,450! 354,420 388,428! 368,370 356,300 346,220 320,140',
        {
          line: PALE_LINE,
          shade: '300,140 310,280 340,460 410,460 400,140',
          folds: '222,230 216,310 200,380 / 334,220 342,310 358,390 / 322,280 330,360 340,420',
        },
      ),
    },
    {
      name: 'back',
      joint: [300, 470],
      draw: all(...[124, 140, 156].map((turn, index) => at(316, 484, { turn }, feather(ink, 196 + index * 28, 23)))),
    },
    {
      name: 'offHand',
      joint: [430, 226],
      draw: all(
        line('#2a1f26', '508,150 534,136 536,172 510,178', 10),
        line('#f4f3f1', '508,150 534,136 536,172 510,178', 5),
        form(white, '446,150! 424,140 418,126! 432,124 454,142!', { ink: 2.2, shade: 0 }),
        form(white, '448,142 438,166 448,190 476,198 504,190 514,166 504,142', {
          shade: 9,
          on: line('#4a7fbe', '440,168 456,158 470,170 484,158 500,168 514,160 / 444,184 476,190 508,184', 4),
        }),
        form(blue, '450,144 476,128 502,144', { ink: 2.2, shade: 4 }),
        form(gold, oval(476, 128, 6), { ink: 2, shade: 0 }),
        at(478, 216, { isMirrored: true }, palm(skin)),
        cord('#e9bf5e', '434,208 428,224 432,242', 6),
      ),
    },
    {
      name: 'offArm',
      joint: [316, 346],
      draw: all(
        ...[
          [430, 250, -30, 210],
          [420, 280, -24, 226],
          [406, 310, -18, 230],
          [388, 334, -12, 222],
          [366, 350, -6, 204],
          [344, 358, 0, 176],
        ].map(([x, y, turn, long]) => quill(x, y, turn, long)),
        ...[
          [426, 266, -30, 118],
          [404, 308, -18, 126],
          [374, 338, -7, 114],
        ].map(([x, y, turn, long]) => quill(x, y, turn, long, false)),
        form(white, '302,352,60 364,346,62 408,296,58 432,226,44', {
          shade: 10,
          hem: '408,220! 454,232!',
          folds: '330,336 366,334 392,308 / 400,270 414,256 424,250',
        }),
      ),
    },
    {
      name: 'hindLeg',
      joint: [280, 520],
      draw: all(
        at(276, 868, {}, shoe(red, ink)),
        form(ink, '284,510,66 280,620,46 274,700,40 276,820,28', {
          shade: 8,
          shine: '266,560 262,640 264,680 272,620',
        }),
      ),
    },
    {
      name: 'frontLeg',
      joint: [262, 520],
      draw: all(
        at(278, 734, { turn: -36 }, shoe(red, ink)),
        form(ink, '268,516,66 200,576,56 180,612,50 206,652,40 246,694,28', {
          shade: 9,
          shine: '226,536 190,572 174,600 204,574',
        }),
      ),
    },
    {
      name: 'skirt',
      joint: [274, 452],
      draw: all(
        ...[198, 236, 274, 312, 348].map((x, index) => quill(x, 540 + (index % 2) * 8, (274 - x) * 0.24, 82)),
        form(white, '240,446! 210,510 178,574! 206,588 232,576 262,594 292,576 324,590 368,566! 340,510 310,446!', {
          hem: '178,574! 206,588 232,576 262,594 292,576 324,590 368,566!',
          hemWidth: 7,
          shade: '284,450 306,520 296,610 390,610 330,450',
          folds: '246,466 228,520 204,566 / 268,470 264,520 258,576 / 292,466 312,520 328,572',
        }),
      ),
    },
    {
      name: 'chest',
      joint: [274, 452],
      draw: all(
        form(white, '246,316 220,334 226,384 240,424 238,458! 312,458! 310,424 322,384 328,334 300,316', {
          shade: '300,320 306,400 290,470 340,470 340,320',
          folds: '236,390 248,410 252,430 / 314,390 304,408 300,424',
        }),
        form(skin, '252,240 254,300 292,300 292,240', {
          ink: 2,
          shade: 'M240 230H304V262C286 280 266 280 244 262z',
          shadeOpacity: 0.34,
        }),
        form(ink, '250,270 250,304 234,326 256,350 272,376! 290,350 312,326 296,304 294,268 272,278', {
          hem: '250,272 272,282 294,270 / 234,326 256,350 272,376! 290,350 312,326',
          hemWidth: 6,
          shade: 7,
        }),
        form(red, '238,440 262,450 290,450 314,440 316,464 290,474 262,474 236,464', {
          hem: '238,443 262,453 290,453 314,443 / 236,461 262,471 290,471 316,461',
          hemWidth: 3,
          shade: 5,
        }),
        purse(262, blue, 12),
        purse(284, gold, 30),
        purse(306, shades(0xc6e6b4, 0x6f9f66, 0x37613f), 16),
      ),
    },
    {
      name: 'hand',
      joint: [156, 376],
      draw: all(
        at(98, 364, { turn: -34 }, at(0, 40, {}, feather(silver, 176, 19, 14))),
        at(98, 364, { turn: -8, scale: 1 }, fist(skin)),
      ),
    },
    {
      name: 'arm',
      joint: [232, 346],
      draw: all(
        ...[
          [164, 388, 14, 130],
          [184, 396, 8, 150],
          [206, 396, 2, 156],
          [226, 388, -4, 146],
        ].map(([x, y, turn, long]) => quill(x, y, turn, long)),
        form(white, '246,350,58 206,380,62 176,390,56 150,376,42', {
          shade: 10,
          hem: '146,348! 142,400!',
          folds: '232,340 206,364 184,372 / 176,400 166,390 162,380',
        }),
      ),
    },
    {
      name: 'head',
      joint: [270, 244],
      draw: at(
        258,
        186,
        { turn: -4 },
        faceAt(0, 0, {
          shape: 'heart',
          skin,
          eyes: 'wide',
          iris: ['#3c3a58', '#8f8cb8'],
          brows: 'worried',
          browColor: '#5a5f78',
          nose: 'small',
          mouth: 'whistle',
        }),
        form(
          white,
          '-44,84! -52,40 -56,-14 -44,-58 0,-76 44,-58 60,-14 58,40 54,96! 40,50 44,0 40,-18! 24,-22 2,-54! -8,-32 -24,-22! -28,-28 -30,-36! -38,-10 -36,40!',
          {
            line: PALE_LINE,
            shade: '24,-80 44,-40 46,100 80,100 70,-80',
            shadeOpacity: 0.2,
            on: patch('#cf3d33', '-34,-90 -26,-52 0,-62 26,-54 36,-90'),
            folds: '-44,-20 -36,-42 -20,-54 / 50,0 46,-30 28,-54 / -48,20 -46,50 -44,66 / 50,30 50,60 52,78',
          },
        ),
        ...[-34, -10, 16].map((turn, index) =>
          at(
            30 - index * 6,
            -58 - index * 3,
            { turn: 62 + turn },
            line('#2a1f26', 'M0 0V-54', 7),
            line('#e9bf5e', 'M0 0V-54', 3),
            form([red, blue, gold][index], oval(0, -58, 9), { ink: 2, shade: 3 }),
          ),
        ),
      ),
    },
  ],
  scene: line('#9fb4d0', '196,196 184,190 180,200 168,196 / 200,216 188,214 182,222', 4, 0.8),
};
