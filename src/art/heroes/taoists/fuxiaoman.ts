import { swinging } from '../../figures/poses';
import { faceAt, skins } from '../../ink/face';
import { fist, spell } from '../../ink/hands';
import { all, at, cord, flat, form, glow, line, type Part, patch } from '../../ink/marks';
import { collar, shoe } from '../../ink/wear';
import { oval } from '../../shapes';
import { shades } from '../../theme';
import type { Hero } from '../Hero';

const skin = skins.fair;
const sky = shades(0xe2f7ff, 0x86c6de, 0x3b7797);
const white = shades(0xfffffa, 0xf4f1e8, 0xc8cad4);
const ink = shades(0x7c83a4, 0x343950, 0x171a2c);
const hair = shades(0x7d82a2, 0x33364e, 0x16182a);
const yellow = shades(0xfff7c0, 0xf4cf57, 0xba8a24);
const red = shades(0xf49070, 0xcf3d33, 0x7c2024);
const HAIR_LINE = '#12131f';

/** A charm on yellow paper; its upper edge hangs at (0, 0). */
const charm: Part = all(
  form(yellow, '-19,0! 0,-2 19,0! 21,40 18,88! 0,84 -18,89! -21,44', { ink: 2.2, shade: 6 }),
  line('#c23a2b', 'M-9 10H9M0 10V22M-10 24C-2 18 8 28 0 34C-10 40 10 44 2 52C-6 58 4 62 0 74M-8 66L8 60', 3),
);

/** A loop of hair round a place. */
const loop = (x: number, y: number, radius: number): Part => {
  const ring = oval(x, y, radius);
  return all(
    line(HAIR_LINE, ring, 27),
    line('#3a3d58', ring, 22),
    line('#8f94b6', `M${x - radius} ${y + 6}A${radius} ${radius} 0 0 1 ${x - 4} ${y - radius}`, 4, 0.8),
  );
};

/** 符小满 once wrote a wrong stroke, and her master's brother could not speak for three days. She has practised that stroke ever since. */
export const fuxiaoman: Hero = {
  face: [232, 262],
  idle: swinging(0.9, { offArm: -5, nod: -2 }, { offArm: 9, nod: 2, breath: 1, flow: 2 }),
  limbs: [
    {
      name: 'hindLeg',
      joint: [318, 600],
      draw: all(
        at(414, 868, { turn: 0 }, shoe(red, white)),
        form(ink, '300,590,96 352,690,80 400,780,58 414,832,42', {
          shade: 14,
          folds: '340,660 364,712 386,760 / 396,800 410,806 424,800',
        }),
      ),
    },
    {
      name: 'frontLeg',
      joint: [240, 600],
      draw: all(
        at(150, 868, {}, shoe(red, white)),
        form(ink, '270,580,96 190,640,92 148,700,70 150,828,38', {
          shade: 16,
          folds: '214,650 180,680 160,712 / 132,800 150,806 168,800 / 170,720 160,750 156,780',
        }),
      ),
    },
    {
      name: 'skirt',
      joint: [278, 500],
      draw: all(
        form(
          white,
          '236,486! 196,560 132,640! 160,666 200,664 230,688 276,676 314,694 356,674 404,676! 376,580 324,486!',
          {
            hem: '132,640! 160,666 200,664 230,688 276,676 314,694 356,674 404,676!',
            hemColor: '#343950',
            hemWidth: 30,
            shade: '290,490 330,580 330,720 430,720 420,580 340,480',
            folds:
              '240,510 210,580 170,640 / 256,510 240,590 222,664 / 284,510 286,590 282,656 / 306,510 338,590 358,656',
          },
        ),
        form(
          sky,
          '232,480! 200,540 164,590! 200,604 236,590! 262,556 278,520! 300,560 330,594! 364,606 392,590! 362,540 328,480!',
          {
            hem: '164,590! 200,604 236,590! 262,556 278,520! 300,560 330,594! 364,606 392,590!',
            hemColor: '#fffdf2',
            hemWidth: 10,
            shade: 14,
            folds: '240,500 220,546 200,586 / 316,500 340,546 360,584',
          },
        ),
        at(206, 520, { turn: 14, scale: 0.8 }, charm),
        at(348, 524, { turn: -18, scale: 0.8 }, charm),
      ),
    },
    {
      name: 'chest',
      joint: [278, 500],
      draw: all(
        form(skin, '234,318 236,340 224,356 262,394! 298,356 284,340 282,318', {
          ink: 2,
          shade: 'M226 310H292V338C276 356 250 356 226 334z',
          shadeOpacity: 0.34,
        }),
        form(sky, '228,350 204,372 216,430 234,470 232,500! 330,500! 326,462 334,420 336,376 304,350 262,392!', {
          shade: '300,356 306,440 290,510 350,510 350,360',
          folds: '224,410 240,434 244,460 / 330,420 318,444 314,466',
        }),
        at(262, 370, { scale: 0.84 }, collar(white, '#cf3d33', 140)),
        form(red, '230,478 260,490 302,490 332,478 336,504 302,516 260,516 228,504', {
          shade: 7,
          folds: '236,492 262,502 302,502 328,492',
        }),
        form(red, '288,502 276,540 280,584! 292,576 300,588! 306,540 304,502', { shade: 6, ink: 2 }),
      ),
    },
    {
      name: 'offHand',
      joint: [384, 430],
      draw: all(
        cord('#cf3d33', '440,470 442,410 450,340 470,262 496,208 520,180', 4),
        at(448, 348, { turn: -26, scale: 0.84 }, charm),
        at(458, 302, { turn: -31, scale: 0.84 }, charm),
        at(472, 258, { turn: -36, scale: 0.84 }, charm),
        at(490, 218, { turn: -41, scale: 0.84 }, charm),
        at(442, 418, { isMirrored: true, turn: 8 }, fist(skin)),
      ),
    },
    {
      name: 'offArm',
      joint: [320, 384],
      draw: all(
        form(flat(0x234a62), '396,452 404,500 392,548! 376,500 380,450', { shade: 0 }),
        form(sky, '306,354 342,366 370,392 404,402! 392,430 390,456! 398,500 388,552! 350,540 322,490 306,430', {
          hem: '404,402! 392,430 390,456! 398,500 388,552!',
          hemColor: '#fffdf2',
          hemWidth: 13,
          shade: 14,
          folds: '328,384 354,404 378,412 / 326,410 350,446 372,470',
        }),
      ),
    },
    {
      name: 'hand',
      joint: [136, 398],
      draw: all(
        glow(0xffe27a, 56, 414, 92),
        at(58, 376, { turn: 4, scale: 1.5 }, charm),
        at(128, 398, { turn: -82, scale: 1.2 }, spell(skin)),
      ),
    },
    {
      name: 'arm',
      joint: [232, 384],
      draw: all(
        form(flat(0x234a62), '134,418 124,466 130,520 144,540! 152,480 146,420', { shade: 0 }),
        form(sky, '256,356 208,364 170,368 136,374! 140,400 138,422! 150,480 142,546! 184,540 226,490 254,420', {
          hem: '136,374! 140,400 138,422! 150,480 142,546!',
          hemColor: '#fffdf2',
          hemWidth: 13,
          shade: '250,390 200,440 164,456 150,550 220,540 266,430',
          shine: '236,364 200,372 156,378 196,382',
          folds: '230,388 196,398 166,400 / 232,406 206,440 178,470 / 164,420 172,460 164,500',
        }),
      ),
    },
    {
      name: 'head',
      joint: [252, 322],
      draw: at(
        232,
        262,
        { turn: -8, scale: 1.08 },
        loop(-58, -52, 32),
        loop(64, -46, 34),
        form(red, '-56,-24 -78,-8 -84,18! -74,14 -66,24! -56,0 -46,-14', { ink: 2, shade: 4 }),
        form(red, '58,-18 78,4 78,40! 90,34 98,46! 102,10 80,-18', { ink: 2, shade: 4 }),
        faceAt(0, 0, {
          shape: 'round',
          skin,
          eyes: 'lashed',
          iris: ['#6a4326', '#c98d52'],
          brows: 'round',
          browColor: '#33364e',
          nose: 'small',
          mouth: 'laugh',
          marks: ['flower'],
          hasEar: true,
        }),
        form(
          hair,
          '-49,10! -58,-22 -44,-62 0,-78 44,-62 60,-22 54,10! 46,0 44,-14! 32,-26 12,-30! 2,-28 -6,-34! -16,-26 -32,-22! -42,-14 -44,2!',
          {
            line: HAIR_LINE,
            shade: '24,-80 42,-44 40,-10 60,20 80,-80',
            shadeOpacity: 0.36,
            shine: '-46,-28 -36,-56 2,-68 -22,-54 -36,-32',
            folds: '-28,-24 -22,-48 -6,-68 / 12,-32 12,-52 2,-68 / 34,-28 30,-52 12,-70',
          },
        ),
        line('#2a1f26', '36,-60 78,-84', 9),
        line('#c98d52', '36,-60 78,-84', 5),
        form(white, '76,-92! 96,-104 110,-100! 102,-86 84,-76!', {
          ink: 2,
          shade: 0,
          on: patch('#33364e', '92,-110 94,-84 120,-84 120,-110'),
        }),
      ),
    },
  ],
  scene: all(
    line('#e4eef2', '470,690 456,674 468,660 454,646 / 540,690 554,674 542,660 556,646', 6, 0.9),
    form(ink, '446,868! 448,812 466,782 504,774 540,784 556,814 558,868!', {
      shade: 12,
      folds: '470,830 500,842 536,826 / 476,846 502,854 530,846',
    }),
    faceAt(
      504,
      736,
      {
        shape: 'gaunt',
        skin: skins.rosy,
        eyes: 'fierce',
        brows: 'angry',
        browColor: '#8f8b92',
        nose: 'hooked',
        mouth: 'frown',
        blush: 1.6,
        hasEar: true,
      },
      4,
      0.66,
    ),
    form(
      shades(0xe8e8ec, 0xa9a8b2, 0x66657a),
      '472,740! 466,714 476,692 490,686 488,670 502,660 518,668 518,684 534,694 540,716 534,738! 528,712 500,702 480,712',
      {
        ink: 2.2,
        shade: 5,
      },
    ),
    at(499, 752, { turn: 6, scale: 0.72 }, charm),
  ),
};
