import { faceAt, skins } from '../../ink/face';
import { fist } from '../../ink/hands';
import { all, at, cord, form, line, type Part, patch } from '../../ink/marks';
import { foot, readied, scalp } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Hero } from '../Hero';

const skin = skins.brown;
const white = shades(0xffffff, 0xf4efe2, 0xc9bfb0);
const ochre = shades(0xf8d48c, 0xd0913c, 0x87531f);
const wood = shades(0xd9a872, 0x9c6a3e, 0x5c3a22);
const red = shades(0xe87858, 0xb0342c, 0x641a20);
const tiles = shades(0x9cb0ba, 0x566c7c, 0x2a3a48);
const hair = shades(0x6a6474, 0x33303e, 0x17151f);

/** The bar of the gate, held at (0, 0) by its left end. In a fight its bearer is smaller, it ends sooner, and lies on one shoulder. */
const beam: Part = pen => {
  const end = pen.isBold ? 320 : 474;
  return all(
    form(wood, `-72,-23! 200,-20 ${end},-24! ${end + 7},0 ${end},24! 200,21 -72,23! -78,0`, {
      shade: 9,
      folds: '60,-8 120,-10 170,-6 / 250,8 320,6 350,10 / 40,9 80,9',
    }),
    form(red, 'M-58-26H-34V26H-58z', { ink: 2.2, shade: 5 }),
    form(red, `M${end - 32}-27H${end - 8}V27H${end - 32}z`, { ink: 2.2, shade: 5 }),
  )(pen);
};

/** The gate that he put upright. */
const gate: Part = all(
  form(red, 'M-46-112H-30V0H-46z', { ink: 2.2, shade: 4 }),
  form(red, 'M30-112H46V0H30z', { ink: 2.2, shade: 4 }),
  form(red, 'M-58-112H58V-92H-58z', { ink: 2.2, shade: 4 }),
  form(gold, 'M-20-110H20V-86H-20z', { ink: 2, shade: 0 }),
  form(tiles, '-84,-118! -50,-126 -40,-152! 40,-152! 50,-126 84,-118! 70,-108 -70,-108', {
    ink: 2.2,
    shade: 6,
    folds: '-26,-148 -34,-112 / -8,-148 -10,-112 / 10,-148 12,-112 / 28,-148 36,-112',
  }),
  form(tiles, 'M-48-160H48V-150H-48z', { ink: 2, shade: 0 }),
);

/** 伏山力士 straightened the temple gate. It now leans the other way. In a year or two he will straighten it again. */
export const fushanlishi: Hero = {
  face: [288, 196],
  // Leans as the gate does, notices, and stands straight.
  idle: {
    moments: [
      [0, {}],
      [2.4, { lean: -6, nod: -4, breath: 1 }],
      [2.9, { lean: -6, nod: 6 }],
      [3.2, { lean: 2, nod: 0 }, 'quadOut'],
      [4.2, {}],
    ],
  },
  limbs: [
    {
      name: 'hindLeg',
      joint: [346, 590],
      draw: all(
        at(400, 868, { scale: 1.2 }, foot(skin)),
        form(white, '334,590,150 382,690,150 398,790,82!', {
          shade: 24,
          folds: '350,640 384,690 396,740 / 370,772 398,782 424,770',
        }),
        cord('#d0913c', '362,790 398,798 434,786', 9),
      ),
    },
    {
      name: 'frontLeg',
      joint: [252, 590],
      draw: all(
        at(204, 868, { scale: 1.2 }, foot(skin)),
        form(white, '262,590,150 214,690,150 202,790,82!', {
          shade: 24,
          shine: '160,650 142,700 150,750 170,700',
          folds: '240,640 210,690 200,740 / 176,772 202,782 230,770',
        }),
        cord('#d0913c', '166,786 202,798 238,790', 9),
      ),
    },
    {
      name: 'skirt',
      joint: [298, 560],
      draw: all(
        form(white, '216,546! 196,620 182,676! 220,680 246,706 282,680 316,708 350,682 400,678! 392,620 374,546!', {
          hem: '182,676! 220,680 246,706 282,680 316,708 350,682 400,678!',
          hemColor: '#d0913c',
          hemWidth: 14,
          shade: '320,550 340,620 330,710 420,710 400,550',
          folds: '236,590 226,640 214,668 / 290,590 290,640 282,668 / 340,590 354,640 360,666',
        }),
      ),
    },
    {
      name: 'hand',
      joint: [78, 330],
      draw: at(78, 296, { turn: -5 }, readied(-58, beam), at(0, 0, { turn: 78, scale: 1.7 }, fist(skin))),
    },
    {
      name: 'offHand',
      joint: [508, 310],
      draw: at(508, 255, { turn: -82, scale: 1.7, isMirrored: true }, fist(skin)),
    },
    {
      name: 'chest',
      joint: [298, 560],
      draw: all(
        form(
          skin,
          '256,206! 250,262 196,280 150,316 146,380 182,460 212,560! 380,560! 408,460 440,380 434,312 384,278 332,260 322,206!',
          {
            shade: '350,260 390,360 350,570 440,570 470,320',
            folds:
              '170,380 216,408 284,386 / 304,386 360,408 414,374 / 294,320 296,380 296,540 / 236,440 262,446 286,440 / 306,440 330,446 354,440 / 240,490 264,496 286,490 / 306,490 328,496 350,490',
            shine: '190,300 166,330 168,366 192,330',
          },
        ),
        cord('#c23a2b', '250,268 262,320 290,352 322,320 334,264', 5),
        form(gold, oval(290, 362, 17), { ink: 2.2, shade: 4 }),
        form(ochre, '204,524 250,544 340,554 388,542 392,580 340,592 250,582 204,562', {
          shade: 9,
          folds: '208,542 260,562 340,572 388,562',
        }),
        form(ochre, '236,574,34 220,630,32 228,690,38!', { shade: 7, ink: 2.2, folds: '232,600 224,640 228,670' }),
        form(ochre, '252,574,34 262,620,32 254,664,36!', { shade: 7, ink: 2.2 }),
      ),
    },
    {
      name: 'offArm',
      joint: [414, 330],
      guard: -32,
      draw: all(
        form(skin, '376,280 430,286 464,348! 480,300! 540,300! 552,362 522,424 468,440 408,420 370,352', {
          shade: 20,
          shine: '404,296 436,306 454,336 424,324',
          folds: '464,356 474,376 492,384 / 392,400 420,384 430,360',
        }),
        form(white, '476,292! 542,290! 552,338! 478,342!', {
          ink: 2.2,
          shade: 8,
          folds: '478,308 544,306 / 478,324 548,322',
        }),
      ),
    },
    {
      name: 'arm',
      joint: [176, 334],
      draw: all(
        form(skin, '210,292 158,306 122,376! 108,346! 46,346! 36,404 66,460 122,472 180,438 218,364', {
          shade: 20,
          shine: '180,300 150,312 132,344 166,326',
          folds: '122,366 112,388 94,394 / 196,404 168,388 158,364',
        }),
        form(white, '110,338! 44,338! 36,384! 108,386!', {
          ink: 2.2,
          shade: 8,
          folds: '42,354 110,354 / 38,370 108,370',
        }),
      ),
    },
    {
      name: 'head',
      joint: [292, 252],
      draw: at(
        288,
        196,
        { turn: 6, scale: 0.98 },
        faceAt(0, 0, {
          shape: 'square',
          skin,
          eyes: 'laughing',
          brows: 'heavy',
          browColor: '#262230',
          nose: 'flat',
          mouth: 'grin',
          marks: ['scar'],
          hasEar: true,
        }),
        form(hair, '-18,60! -10,68 -2,60! 2,76 -8,96! -18,78', { ink: 2, shade: 0 }),
        scalp(skin, 46, 78, 0.3),
      ),
    },
  ],
  scene: all(
    cord('#9c6a3e', '528,868 502,800', 8),
    at(464, 866, { turn: 12, scale: 0.8 }, gate),
    line('#8a7a68', '430,866 438,858 / 514,868 522,860', 3),
    patch('#8fb36c', '420,868! 424,854! 430,868! 436,850! 442,868!'),
  ),
};
