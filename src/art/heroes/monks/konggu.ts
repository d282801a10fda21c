import { faceAt, skins } from '../../ink/face';
import { fist, wave } from '../../ink/hands';
import { all, at, cord, fine, flat, form, line, type Part, patch } from '../../ink/marks';
import { foot, longEar, round, scalp, shaft } from '../../ink/wear';
import { oval } from '../../shapes';
import { shades } from '../../theme';
import type { Hero } from '../Hero';

const skin = skins.rosy;
const hemp = shades(0xdccfa8, 0xa8946a, 0x665638);
const moss = shades(0xb8c890, 0x75905a, 0x3c5638);
const straw = shades(0xf7e2a6, 0xd0a95c, 0x876330);
const hair = shades(0xffffff, 0xf0eeea, 0xbcbac2);
const wood = shades(0xb98a5c, 0x7a5234, 0x463020);
const gourd = shades(0xffe3a0, 0xdd9e42, 0x8f5a20);
const snail = shades(0xf2c9a4, 0xc98556, 0x854c34);
const HAIR_LINE = '#6b6670';

const snailOnTop: Part = all(
  form(hair, '-34,4! -26,-8 -8,-10 20,-8 34,-22! 42,-14 36,4 20,8 -20,8', { ink: 2, shade: 3 }),
  line('#2a1f26', '34,-20 32,-36 / 40,-18 46,-32', 2.6),
  form(snail, oval(-2, -20, 22, 20), { ink: 2.2, shade: 5 }),
  line('#854c34', '-2,-20 4,-26 -4,-32 -14,-24 -10,-10 6,-8 14,-22', 3),
);

/** 空谷 lives where nothing echoes. He answers after three days, and is right: the spider has finished its web, and the snail is nearly up. */
export const konggu: Hero = {
  face: [206, 342],
  // Nothing for a long while; then he nods.
  idle: {
    moments: [
      [0, {}],
      [2.5, { breath: 1 }],
      [5, { nod: 1 }],
      [6, { nod: 9, breath: 1, lids: 1 }],
      [7, { nod: 9, lids: 1 }],
      [8, {}],
    ],
  },
  limbs: [
    { name: 'hindLeg', joint: [392, 680], draw: at(404, 868, {}, foot(skin, straw, 80)) },
    { name: 'frontLeg', joint: [272, 680], draw: at(272, 868, {}, foot(skin, straw, 80)) },
    {
      name: 'skirt',
      joint: [340, 640],
      draw: form(hemp, '240,610! 228,720 206,806! 246,824 288,808 330,828 372,810 414,826 462,806! 456,720 456,610!', {
        hem: '206,806! 246,824 288,808 330,828 372,810 414,826 462,806!',
        hemColor: '#75905a',
        hemWidth: 20,
        shade: '360,620 380,720 370,840 480,840 470,620',
        folds: '262,650 252,730 238,790 / 300,660 300,740 288,790 / 350,660 362,740 366,792 / 410,660 424,740 430,790',
        on: form(moss, '380,700! 420,694! 426,738! 386,744!', { ink: 1.8, shade: 0 }),
      }),
    },
    {
      name: 'chest',
      joint: [340, 640],
      draw: all(
        form(hemp, '250,410 228,480 228,560 236,630! 460,630! 468,540 446,450 392,392 316,376', {
          shade: '380,390 420,500 400,640 490,640 480,430',
          folds: '244,540 258,580 280,600',
        }),
        form(moss, '232,606 280,622 400,622 462,604 464,630 400,646 280,646 234,632', { shade: 7, ink: 2.2 }),
        round(
          402,
          500,
          at(
            0,
            0,
            { turn: 12 },
            form(straw, oval(0, 0, 124, 160), {
              shade: 26,
              hem: true,
              hemColor: '#87632f',
              hemWidth: 12,
              on: all(
                line('#87632f', `${oval(6, -4, 88, 116)}${oval(12, -8, 48, 66)}`, 4),
                line(
                  '#87632f',
                  'M14-72V-124M14 58V112M58-40L94-66M58 24L94 52M-32-40L-66-70M-32 24L-66 56M-40-118L-60-148M60-110L80-136M-82-8H-130M94-6H130M-40 108L-58 140M62 104L80 130',
                  4,
                ),
              ),
              shine: '-96,-50 -70,-110 -30,-140 -56,-96 -78,-40',
            }),
            form(straw, oval(16, -10, 20, 26), { ink: 2.2, shade: 6 }),
          ),
        ),
        cord('#75905a', '258,420 290,500 330,580', 8),
      ),
    },
    {
      name: 'offHand',
      joint: [318, 386],
      guard: 0,
      draw: all(
        form(skin, '312,366,38 322,420,46', { shade: 7 }),
        at(294, 340, { scale: 1.12, turn: -14 }, wave(skin)),
      ),
    },
    {
      name: 'offArm',
      joint: [330, 470],
      guard: -16,
      draw: all(
        form(flat(0x5c4a30), '290,400! 318,412 344,394! 340,430 304,434', { shade: 0 }),
        form(hemp, '288,400! 316,418 346,394! 384,440 404,510 386,574 336,580 300,530 284,460', {
          hem: '288,400! 316,418 346,394!',
          hemColor: '#75905a',
          hemWidth: 16,
          shade: 16,
          folds: '350,430 364,480 356,530 / 322,440 326,490 336,530',
        }),
      ),
    },
    {
      name: 'hand',
      joint: [118, 578],
      guard: 8,
      draw: all(
        at(
          50,
          566,
          {},
          shaft(wood, -250, 302, 15),
          cord('#75905a', '36,-290 38,-258', 3),
          form(gourd, '38,-190 18,-200 16,-220 30,-234 26,-248 38,-260 50,-248 46,-234 60,-220 58,-200', {
            ink: 2.2,
            shade: 6,
          }),
          patch('#6fb4d4', '38,-182! 32,-168 38,-160 44,-168'),
          form(wood, '-8,-240! -16,-280 -2,-322 28,-330 46,-308 40,-284! 28,-284 30,-302 16,-308 6,-290 10,-240!', {
            shade: 6,
          }),
          at(10, -334, { turn: -6 }, snailOnTop),
        ),
        at(50, 566, { scale: 1.2 }, fist(skin)),
      ),
    },
    {
      name: 'arm',
      joint: [262, 460],
      draw: all(
        form(flat(0x5c4a30), '118,562 100,620 106,684 130,714! 160,650 152,590', { shade: 0 }),
        form(hemp, '286,420 240,436 190,504 118,558! 146,594 152,644 130,716! 204,712 258,646 288,540 296,460', {
          hem: '118,558! 146,594 152,644 130,716!',
          hemColor: '#75905a',
          hemWidth: 17,
          shade: 18,
          folds: '256,466 220,516 180,552 / 268,520 234,580 194,616 / 250,600 214,656 174,694',
        }),
      ),
    },
    {
      name: 'head',
      joint: [244, 404],
      draw: at(
        206,
        342,
        { turn: -8, scale: 1.18 },
        form(hair, '36,-20 56,-8 62,28 74,62! 50,60 42,30', { line: HAIR_LINE, shade: 6, folds: '48,10 52,30 58,46' }),
        longEar(skin),
        faceAt(0, 0, {
          shape: 'gaunt',
          skin,
          eyes: 'drowsy',
          brows: 'bushy',
          browColor: '#ffffff',
          nose: 'long',
          mouth: 'thin',
          age: 'old',
          beard: 'long',
          hair,
          blush: 0.9,
        }),
        scalp(skin, 42.5, 94, 0.04),
        fine(line('#b5714f', '-20,-52 0,-58 22,-52 / -14,-64 2,-70 18,-64', 1.6)),
      ),
    },
  ],
  scene: all(
    fine(
      line(
        '#9d968e',
        '56,330 156,330 / 56,400 158,376 / 56,450 162,420 / 58,270 160,300 / 80,286 88,330 80,388 88,436 / 106,290 114,330 106,382 114,428 / 132,294 138,330 132,378 140,424',
        1.8,
      ),
    ),
    form(moss, '90,868! 88,846 92,832! 94,846 98,868!', { ink: 1.8, shade: 0 }),
    form(moss, '92,838! 72,836 64,820! 82,818', { ink: 1.8, shade: 0 }),
    form(moss, '94,836! 110,832 118,814! 100,818', { ink: 1.8, shade: 0 }),
    form(skin, '478,862 462,852 448,820 430,810 428,792 446,784 464,796 476,824 490,840', { ink: 2.2, shade: 4 }),
    patch('#2a1f26', oval(443, 796, 3)),
    line('#2a1f26', '430,806 438,808 446,804', 2.2),
    form(skin, '480,868! 478,848! 500,848! 500,868!', { ink: 2.2, shade: 0 }),
    form(skin, '526,868! 526,848! 546,848! 548,868!', { ink: 2.2, shade: 0 }),
    form(moss, '464,850! 474,814 512,798 546,816 556,850!', {
      shade: 9,
      folds: '494,804 492,846 / 524,802 528,846 / 470,828 552,828',
    }),
  ),
};
