import { swinging } from '../../figures/poses';
import { faceAt, skins } from '../../ink/face';
import { fist } from '../../ink/hands';
import { all, at, cord, fine, flat, form, line, type Part, patch } from '../../ink/marks';
import { collar, shoe } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Hero } from '../Hero';

const skin = skins.pale;
const robe = shades(0x8194cc, 0x3d4a86, 0x1a2048);
const white = shades(0xfffffb, 0xf0ece2, 0xbfc0cc);
const ribbon = shades(0xdcd2f8, 0x9d8ad4, 0x5a4890);
const hair = shades(0xb58a6a, 0x5e4030, 0x2c1c18);
const lacquer = shades(0x74687c, 0x352c3c, 0x16121c);
const HAIR_LINE = '#1e1412';

const coin = (x: number, y: number): Part =>
  all(form(gold, oval(x, y, 15), { ink: 2, shade: 4 }), patch('#5a3a1a', `M${x - 4.5} ${y - 4.5}h9v9h-9z`));

/** 顾青词 writes funeral speeches. Wherever he shows up, people hurry to pay him what they owe. */
export const guqingci: Hero = {
  face: [312, 198],
  idle: swinging(
    2.4,
    { blade: -4, offArm: -3, lean: -1 },
    { blade: 6, arm: 4, offArm: 6, breath: 1, nod: -3, flow: 6 },
  ),
  limbs: [
    {
      name: 'tresses',
      joint: [336, 140],
      draw: all(
        form(ribbon, '336,138! 390,108 430,116 470,90 520,96! 500,120 460,126 430,150 380,144', {
          shade: 5,
          folds: '360,124 400,116 440,122',
        }),
        form(
          hair,
          '330,130 376,140 412,176 432,222 468,258 500,262! 480,290 448,296 460,318! 416,308 386,260 366,210 334,180',
          {
            line: HAIR_LINE,
            shade: '340,170 384,230 420,300 470,330 500,250 440,240',
            folds: '350,140 390,176 410,230 444,270 / 346,156 376,196 396,250 424,288',
          },
        ),
      ),
    },
    {
      name: 'hindLeg',
      joint: [310, 520],
      draw: all(
        at(344, 868, {}, shoe(lacquer, white, 90)),
        form(white, '296,520,58 326,640,62 342,800,44', {
          shade: 12,
          folds: '330,640 340,660 336,690 / 330,760 342,776',
        }),
      ),
    },
    {
      name: 'frontLeg',
      joint: [264, 520],
      draw: all(
        at(204, 862, { turn: 8 }, shoe(lacquer, white, 90)),
        form(white, '270,520,58 236,640,62 206,796,44', {
          shade: 12,
          folds: '222,640 236,662 232,690 / 200,750 212,770',
        }),
      ),
    },
    {
      name: 'skirt',
      joint: [282, 440],
      draw: all(
        form(
          robe,
          '300,440! 344,520 400,612 470,684! 456,708 432,708 414,734 388,730 370,752! 330,660 296,540 270,440!',
          {
            hem: '470,684! 456,708 432,708 414,734 388,730 370,752!',
            hemColor: '#f0ece2',
            hemWidth: 12,
            shade: '290,440 330,560 390,700 360,760 320,680 270,500',
            folds: '312,470 360,580 420,680 / 300,490 340,610 386,710',
          },
        ),
        form(robe, '246,436! 226,510 196,600 158,690! 178,708 200,700 216,720 240,712! 266,640 292,540 312,440!', {
          hem: '158,690! 178,708 200,700 216,720 240,712!',
          hemColor: '#f0ece2',
          hemWidth: 12,
          shade: '286,440 270,560 220,740 280,720 330,440',
          folds: '250,470 228,560 190,670 / 272,480 256,580 224,690',
        }),
        form(white, '262,452! 244,530 222,590 214,668! 232,674 246,664! 256,590 276,530 284,452!', {
          ink: 2.2,
          shade: 7,
          folds: '264,480 248,550 232,620',
        }),
      ),
    },
    {
      name: 'chest',
      joint: [282, 440],
      draw: all(
        form(skin, '290,236 292,272 278,288 312,346! 350,288 336,270 334,234', {
          ink: 2,
          shade: 'M284 232H342V262C324 282 302 280 284 258z',
          shadeOpacity: 0.34,
        }),
        form(robe, '278,290 250,310 250,370 246,410 242,444! 322,444! 332,400 356,350 368,306 348,286 312,336!', {
          shade: '344,300 336,370 304,450 350,450 380,300',
          folds: '258,370 262,400 262,426 / 356,360 336,394 326,424',
        }),
        at(312, 308, { scale: 0.94, turn: 5 }, collar(white, '#8f86c4', 134)),
        form(white, '240,424 264,436 302,438 328,428 328,458 302,470 264,468 236,454', {
          shade: 8,
          folds: '244,440 270,452 300,452 326,444',
        }),
      ),
    },
    {
      name: 'offHand',
      joint: [424, 366],
      draw: all(
        cord('#c23a2b', '462,330 470,420 462,560 466,606', 3),
        ...[366, 392, 418, 444, 470, 496, 522, 548].map((y, index) => coin(466 + Math.sin(index * 1.1) * 5, y)),
        form(flat(0xc23a2b), '460,566! 472,566! 478,606 466,612 454,604', { ink: 2, shade: 0 }),
        at(464, 332, { turn: -24, scale: 1.08, isMirrored: true }, fist(skin)),
      ),
    },
    {
      name: 'offArm',
      joint: [356, 314],
      draw: all(
        form(white, '430,338! 458,400 456,470 424,532! 400,470 404,400', { shade: 8 }),
        form(robe, '338,292 368,300 392,338 430,336! 442,400 440,470 422,534! 384,510 354,450 338,390 334,340', {
          hem: '430,336! 442,400 440,470 422,534!',
          hemColor: '#f0ece2',
          hemWidth: 12,
          shade: 18,
          folds: '366,334 392,374 414,378 / 372,390 392,436 414,460 / 360,420 376,470 400,500',
        }),
      ),
    },
    {
      name: 'hand',
      joint: [158, 330],
      draw: all(
        at(
          108,
          316,
          { turn: -20 },
          form(lacquer, 'M-6-130H6L5 190H-5z', { ink: 2.2, shade: 4, shine: 'M-3-120H-1V180H-3z' }),
          form(gold, 'M-11-150H11L8-124H-8z', { ink: 2, shade: 4 }),
          form(white, '-11,-148! -24,-176 -18,-206 0,-250! 14,-208 24,-176 11,-148!', {
            shade: 7,
            on: patch('#32265a', '-40,-184! -18,-176 -6,-188 8,-176 20,-186 40,-180! 40,-270! -40,-270!'),
          }),
          cord('#c23a2b', '0,190 -8,202 4,212', 3),
        ),
        at(108, 316, { turn: -8, scale: 1.08 }, fist(skin)),
      ),
    },
    {
      name: 'arm',
      joint: [262, 316],
      draw: all(
        form(white, '152,298! 128,360 128,430 158,492! 190,430 180,360', { shade: 8 }),
        form(robe, '284,290 252,300 222,332 192,326 152,294! 142,364 142,430 158,494! 204,478 244,420 274,366', {
          hem: '152,294! 142,364 142,430 158,494!',
          hemColor: '#f0ece2',
          hemWidth: 12,
          shade: '276,350 236,410 186,430 150,500 210,500 280,410',
          shine: '256,304 230,328 212,338 240,334',
          folds: '250,334 222,366 188,372 / 240,380 214,420 180,440 / 176,340 180,380 168,420',
        }),
      ),
    },
    {
      name: 'head',
      joint: [312, 264],
      draw: at(
        312,
        198,
        { turn: 4 },
        faceAt(0, 0, {
          shape: 'gaunt',
          skin,
          eyes: 'drowsy',
          iris: ['#4a3c78', '#8f7fc4'],
          brows: 'straight',
          browColor: '#4a3226',
          nose: 'soft',
          mouth: 'wry',
          marks: ['mole'],
          blush: 0,
          hasEar: true,
        }),
        form(
          hair,
          '-45,6! -53,-26 -43,-62 0,-80 42,-64 57,-26 55,18 48,34! 46,6 42,-18! 26,-36 2,-32 -10,-46! -22,-32 -38,-26! -42,-8',
          {
            line: HAIR_LINE,
            shade: '20,-84 40,-44 44,40 80,40 70,-84',
            shadeOpacity: 0.36,
            shine: '-46,-34 -36,-56 -6,-68 -28,-50 -36,-38',
            folds: '-10,-46 -14,-60 -6,-72 / 26,-36 24,-54 10,-70',
          },
        ),
        cord('#5e4030', '-12,-46 -30,-30 -40,2 -46,26', 3),
        fine(line('#a5573f', '-33,26 -27,40 / 30,24 24,38', 1.6)),
        form(ribbon, '-52,-40 -20,-56 22,-56 60,-38 59,-24 22,-42 -20,-42 -52,-25', { ink: 2.2, shade: 4 }),
      ),
    },
  ],
  scene: all(
    patch('#32265a', '34,70 70,40 120,34 170,50 196,84 188,120! 180,90 154,64 116,54 74,60 44,82', 0.9),
    line('#32265a', '196,104 190,136 / 204,96 206,126', 3, 0.6),
    at(430, 864, { scale: 1.1 }, coin(0, -8)),
    at(478, 862, { scale: 1.1 }, coin(0, -8)),
  ),
};
