import { swinging } from '../../figures/poses';
import { faceAt, skins } from '../../ink/face';
import { fist } from '../../ink/hands';
import { all, at, cord, form, line, type Part, tilted } from '../../ink/marks';
import { boot, cuff } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Hero } from '../Hero';

const skin = skins.rosy;
const dress = shades(0xd6e8a4, 0x88ab56, 0x44642f);
const linen = shades(0xfffbec, 0xf0e4c8, 0xc0ab84);
const leaf = shades(0xc0e08c, 0x5c9a46, 0x28592f);
const petal = shades(0xffeef4, 0xf2a3b8, 0xb4506e);
const hair = shades(0x7d7280, 0x3a323e, 0x1b161e);
const leather = shades(0xb08a6a, 0x71503a, 0x3c281e);
const iron = shades(0xe4e8ea, 0x8f99a4, 0x4a525e);
const wood = shades(0xe0b078, 0xa8733f, 0x664020);
const HAIR_LINE = '#17131b';

const blossom = (x: number, y: number, scale = 1): Part =>
  at(
    x,
    y,
    { scale, turn: x },
    form(petal, [0, 72, 144, 216, 288].map(petalAt).join(''), { ink: 2 / scale ** 0.5, shade: scale < 1 ? 0 : 6 }),
    form(gold, oval(0, 0, 8), { ink: 1.8, shade: 0 }),
  );

function petalAt(turn: number): string {
  const [cos, sin] = [Math.cos((turn * Math.PI) / 180), Math.sin((turn * Math.PI) / 180)];
  const place = (x: number, y: number) => `${Math.round(x * cos - y * sin)} ${Math.round(x * sin + y * cos)}`;
  return `M0 0C${place(-12, -12)} ${place(-22, -36)} ${place(0, -30)}C${place(22, -36)} ${place(12, -12)} 0 0z`;
}

const leafAt = (x: number, y: number, turn: number, long = 44): Part =>
  at(
    x,
    y,
    { turn },
    form(leaf, `0,0! ${-long * 0.32},${-long * 0.45} 0,${-long}! ${long * 0.32},${-long * 0.45}`, {
      ink: 2,
      shade: long < 62 ? 0 : 6,
      folds: `0,-4 0,${-long * 0.8}`,
    }),
  );

/** 闻人清 keeps the herb garden, and her scars like notes. She lets them grow on: each has put out leaves. */
export const wenrenqing: Hero = {
  face: [262, 262],
  idle: swinging(2.8, { nod: 2, offArm: -1 }, { nod: -4, arm: 6, blade: -5, offArm: 2, breath: 1, flow: 3 }),
  limbs: [
    { name: 'hindLeg', joint: [308, 660], draw: at(326, 868, {}, boot(leather, '#f0e4c8')) },
    { name: 'frontLeg', joint: [230, 660], draw: at(222, 866, { turn: 4 }, boot(leather, '#f0e4c8')) },
    {
      name: 'skirt',
      joint: [276, 500],
      draw: tilted(
        -2,
        276,
        500,
        form(
          dress,
          '204,496! 184,600 166,700 158,784! 196,800 238,784 284,802 330,784 392,794! 380,690 364,590 350,496!',
          {
            hem: '158,784! 196,800 238,784 284,802 330,784 392,794!',
            hemColor: '#f0e4c8',
            hemWidth: 14,
            shade: '320,496 346,640 346,820 410,820 400,600 360,496',
            folds: '196,560 184,660 176,770 / 330,530 346,650 352,770 / 346,530 366,650 374,760',
          },
        ),
        form(linen, '222,496! 210,580 198,660 200,724! 232,740 268,736 304,742 328,724! 330,660 322,580 314,496!', {
          shade: '292,496 306,620 300,760 340,760 340,496',
          folds: '240,510 228,560 / 296,510 302,556',
        }),
        // The pocket: shears, a seedling.
        leafAt(240, 590, -24, 46),
        leafAt(246, 590, 14, 52),
        cord('#8f99a4', '282,596 276,570 288,562 292,574 286,596 / 294,596 304,570 314,578 302,596', 3.4),
        form(linen, '222,588! 268,596 314,588! 312,640 290,660 246,660 222,640', {
          hem: '222,592! 268,600 314,592!',
          hemColor: '#88ab56',
          hemWidth: 9,
          shade: 8,
        }),
      ),
    },
    {
      name: 'chest',
      joint: [276, 500],
      draw: tilted(
        2,
        276,
        500,
        form(skin, '244,310 246,342 232,356 268,404! 306,356 294,342 292,308', {
          ink: 2,
          shade: 'M238 304H300V336C282 352 258 350 238 328z',
          shadeOpacity: 0.34,
        }),
        form(dress, '234,354 206,374 200,430 208,470 202,504! 352,504! 346,470 354,430 342,372 306,354 270,396!', {
          shade: '322,360 336,430 316,510 370,510 370,370',
          folds: '214,440 228,462 232,484 / 340,440 326,462 322,484',
        }),
        form(linen, '234,356 240,384 262,414 272,400 254,378 246,352', { ink: 1.8, shade: 0 }),
        form(linen, '308,356 300,390 270,424 256,416 282,388 296,352', { ink: 1.8, shade: 4 }),
        form(linen, '236,424! 230,470 220,500! 318,500! 312,470 308,424!', {
          shade: 12,
          folds: '250,470 246,490 / 290,466 294,490',
        }),
        cord('#c23f2f', '206,492 240,500 300,500 346,490', 7),
        cord('#c23f2f', '216,376 238,424 / 336,374 308,424', 6),
      ),
    },
    {
      name: 'arm',
      joint: [224, 384],
      draw: all(
        form(skin, '146,424,32 176,438,46 212,454,56', { ink: 2.2, shade: 9 }),
        form(dress, '242,356 214,362 194,390 184,422! 190,452 206,478! 232,470 252,420', {
          shade: 14,
          hem: '184,422! 190,452 206,478!',
          hemColor: '#f0e4c8',
          hemWidth: 12,
          folds: '224,380 206,404 200,426 / 232,400 220,430 216,456',
        }),
        line('#b0523f', '156,428 172,438 188,440', 3.4),
        line('#b0523f', 'M162 438L168 428M174 444L178 432', 2.2),
        leafAt(166, 434, -12, 24),
        leafAt(180, 440, 196, 22),
        leafAt(184, 438, 24, 20),
      ),
    },
    {
      name: 'hand',
      joint: [144, 410],
      draw: all(
        at(
          96,
          398,
          { turn: -10 },
          cord('#6b4630', '0,30 -12,56 -8,78 / 0,30 4,62 18,80 / 0,30 18,50 32,58 / 0,30 -24,46 -32,62', 3),
          cord('#5c9a46', '2,40 -2,-40 4,-110', 7),
          leafAt(0, -34, -62, 64),
          leafAt(0, -44, 58, 60),
          leafAt(0, -74, -48, 50),
          leafAt(2, -82, 46, 46),
          blossom(4, -128, 1.35),
        ),
        at(96, 398, { turn: 18, scale: 1.08 }, fist(skin), cuff(linen)),
      ),
    },
    {
      name: 'offHand',
      joint: [436, 444],
      draw: all(
        at(
          398,
          404,
          { turn: 13 },
          form(wood, 'M-6-262H6L7 150H-7z', { ink: 2.2, shade: 4, folds: '1,-200 0,-120 / -1,40 0,110' }),
          form(iron, '-12,-276! 12,-280! 50,-286 88,-262 100,-222! 70,-244 40,-250 12,-248! -12,-246!', {
            ink: 2.2,
            shade: 7,
            shine: '30,-278 64,-268 86,-242 60,-258',
          }),
        ),
        cord('#7a4438', '452,188 440,262 / 452,188 508,262', 3),
        leafAt(448, 270, -30, 58),
        leafAt(470, 264, -4, 66),
        leafAt(496, 268, 28, 60),
        blossom(452, 244, 0.8),
        blossom(490, 238, 0.9),
        form(wood, '424,262! 432,300 448,326 502,326 518,300 526,262! 476,272', {
          shade: 12,
          hem: '424,262! 476,272 526,262!',
          hemColor: '#f0cd96',
          hemWidth: 16,
          folds: '434,290 476,298 518,290 / 440,308 476,314 512,308 / 456,276 462,322 / 494,276 490,322',
        }),
        at(398, 404, { turn: 36, scale: 1.08 }, fist(skin)),
      ),
    },
    {
      name: 'offArm',
      joint: [336, 384],
      draw: form(
        dress,
        '314,356 348,360 384,402 410,448! 448,418! 466,460 456,500 424,514 388,500 356,470 330,440 318,400',
        {
          shade: 14,
          hem: '410,448! 448,418!',
          hemColor: '#f0e4c8',
          hemWidth: 14,
          folds: '346,382 376,424 400,456 / 340,406 366,448 400,480 / 448,456 432,470 416,468',
        },
      ),
    },
    {
      name: 'head',
      joint: [268, 330],
      draw: at(
        262,
        262,
        { turn: -4 },
        faceAt(0, 0, {
          shape: 'soft',
          skin,
          eyes: 'kind',
          iris: ['#4a5a28', '#94a85c'],
          brows: 'round',
          browColor: '#3a323e',
          nose: 'soft',
          mouth: 'smile',
          age: 'tired',
          blush: 1.5,
        }),
        line('#b0523f', '20,22 30,30 36,42', 3),
        line('#b0523f', 'M20 30L28 24M27 39L36 33', 2),
        leafAt(36, 42, 100, 17),
        form(hair, '-46,8! -58,-24 -48,-64 0,-84 50,-66 64,-24 58,20! 48,8 44,-20! 22,-30 -14,-50! -30,-34 -42,-16!', {
          line: HAIR_LINE,
          shade: '22,-84 42,-44 44,30 80,30 70,-84',
          shadeOpacity: 0.36,
          shine: '-50,-26 -40,-56 -6,-74 -28,-54 -40,-34',
          folds: '-14,-50 -6,-66 8,-78 / 24,-30 22,-54 10,-74',
        }),
        form(linen, '-54,-22! -52,-64 0,-92 54,-68 68,-24! 34,-46 -4,-58 -36,-46', {
          hem: '-54,-22! -36,-46 -4,-58 34,-46 68,-24!',
          hemColor: '#c23f2f',
          hemWidth: 8,
          shade: 9,
          folds: '50,-50 30,-64 6,-70 / 56,-40 40,-50',
        }),
        form(linen, '60,-46! 88,-76 112,-72! 96,-52 114,-34! 90,-28 60,-32!', {
          ink: 2.2,
          shade: 5,
          folds: '68,-42 92,-54',
        }),
        ...[0, 1, 2, 3, 4].map(index =>
          form(
            hair,
            [
              '36,4 60,0 72,22 56,44 38,32',
              '40,30 66,28 74,52 54,70 38,56',
              '36,54 62,56 66,80 46,94 30,80',
              '28,78 54,84 54,106 34,116 22,100',
              '20,100 42,108 40,128 24,134 12,120',
            ][index],
            { line: HAIR_LINE, shade: 6, ink: 2.2 },
          ),
        ),
        cord('#c23f2f', '14,128 26,136 38,132', 6),
        form(hair, '14,132 34,136 32,160 18,176! 8,156', { line: HAIR_LINE, shade: 4, ink: 2.2 }),
        blossom(52, -28, 0.85),
        leafAt(60, -14, 130, 26),
      ),
    },
  ],
  scene: at(110, 868, {}, leafAt(0, 0, -30, 40), leafAt(0, 0, 10, 52), leafAt(2, 0, 44, 36)),
};
