import { faceAt, skins } from '../../ink/face';
import { fist } from '../../ink/hands';
import { all, at, fine, flat, form, line, patch } from '../../ink/marks';
import { red } from '../../ink/stuffs';
import { boot } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Hero } from '../Hero';

const skin = skins.pale;
const robe = shades(0xb4dcc4, 0x64a288, 0x2c6256);
const dark = shades(0x5c8a7c, 0x2b5148, 0x153029);
const linen = shades(0xfffdf4, 0xefe8d6, 0xc0b9a8);
const ink = shades(0x6e6a7c, 0x33303f, 0x17151e);
const wood = shades(0xd9a469, 0x9a6436, 0x5f3b1e);
const sky = shades(0xc8ecff, 0x5fb0e2, 0x2c6cae);
const hair = shades(0x77738a, 0x35323f, 0x17151f);

/** 方正言 once said that the sky would fall. Since then he looks up before he speaks; a piece of it lies on his hat. */
export const fangzhengyan: Hero = {
  face: [274, 232],
  // Glances up, and holds still.
  idle: {
    moments: [
      [0, {}],
      [0.9, { breath: 1 }],
      [1.5, { breath: 1, nod: -5, offArm: 3 }, 'quadOut'],
      [2.4, { nod: -5, offArm: 3 }],
      [2.8, {}, 'quadOut'],
      [3.6, {}],
    ],
  },
  limbs: [
    { name: 'hindLeg', joint: [308, 640], draw: at(316, 868, {}, boot(ink)) },
    { name: 'frontLeg', joint: [252, 640], draw: at(252, 868, {}, boot(ink)) },
    {
      name: 'skirt',
      joint: [282, 480],
      draw: all(
        form(robe, '230,474! 222,600 210,720 202,816! 240,828 282,818 324,828 362,816! 356,720 344,600 334,474!', {
          hem: '202,816! 240,828 282,818 324,828 362,816!',
          hemColor: '#2b5148',
          hemWidth: 52,
          shade: '304,474 318,640 322,840 380,840 360,600 340,474',
          folds: '248,500 242,620 234,780 / 272,520 270,660 266,786 / 316,500 328,640 336,780',
        }),
        form(ink, '272,496! 294,496! 296,640! 270,640!', { ink: 2.2, shade: 5 }),
        form(linen, '270,612! 296,612! 296,640! 270,640!', { ink: 2, shade: 4 }),
      ),
    },
    {
      name: 'chest',
      joint: [282, 480],
      draw: all(
        form(skin, '256,276 258,340 306,340 304,276', {
          ink: 2,
          shade: 'M250 270H312V306C294 324 270 322 250 300z',
          shadeOpacity: 0.34,
        }),
        form(robe, '252,322 230,334 222,400 230,482! 334,482! 340,400 342,338! 312,322 282,336', {
          shade: '314,330 322,400 308,490 360,490 350,330',
          folds: '236,400 246,436 248,462 / 328,400 320,436 316,462',
        }),
        form(linen, '250,314! 282,332 314,312! 318,328 282,350 246,330', { ink: 2.2, shade: 5 }),
        line('#2b5148', '282,350 306,372 318,410', 3),
        form(ink, '226,466! 282,474 338,466! 338,496! 282,504 226,496!', { ink: 2.2, shade: 7 }),
        ...[240, 270, 300].map(x =>
          form(gold, `${x},472! ${x + 22},472! ${x + 22},496! ${x},496!`, { ink: 2, shade: 4 }),
        ),
      ),
    },
    {
      name: 'offHand',
      joint: [414, 470],
      draw: all(
        at(
          462,
          474,
          { turn: 5 },
          form(gold, '-20,-46! -24,-64 -8,-74 -4,-90 14,-90 22,-76 14,-66 24,-58 22,-46!', { ink: 2, shade: 5 }),
          patch('#2a1f26', oval(10, -80, 2.4)),
          form(linen, '-24,-48! 24,-48! 26,70! -26,70!', {
            ink: 2.2,
            shade: 12,
            folds: '-16,-36! -16,54! / 8,34! 8,58!',
          }),
          form(red, '-26,66! 26,66! 25,84 14,80 2,86 -10,82 -24,88', { ink: 2, shade: 3 }),
        ),
        at(462, 474, { turn: -6, scale: 1.1, isMirrored: true }, fist(skin)),
        fine(patch('#c23a2b', '456,584 450,596 456,604 463,596')),
      ),
    },
    {
      name: 'offArm',
      joint: [326, 350],
      draw: all(
        form(dark, '432,436! 440,470 404,596! 380,560 400,470', { shade: 0 }),
        form(robe, '308,324 338,332 374,376 434,430! 420,500 394,596! 326,574! 318,500 312,420', {
          hem: '434,430! 420,500 394,596!',
          hemColor: '#2b5148',
          hemWidth: 26,
          shade: 18,
          folds: '342,366 370,410 396,430 / 344,440 356,500 354,550 / 366,440 380,490 376,540',
        }),
      ),
    },
    {
      name: 'hand',
      joint: [152, 410],
      draw: all(
        at(
          110,
          396,
          { turn: -4, scale: 1.08 },
          form(linen, '-6,-96! -28,-106 -54,-92 -80,-102! -76,-20 -82,72! -54,82 -28,70 -6,78!', {
            shade: 10,
            on: line('#4a4656', 'M-66-80V-10M-66 2V36M-50-74V20M-50 30V56M-34-84V-30M-34-20V50', 3.4, 0.6),
          }),
          form(red, '-74,46! -58,46! -58,64! -74,64!', { ink: 1.8, shade: 0 }),
          form(wood, 'M-5-120H5V106H-5z', { ink: 2, shade: 0 }),
          form(gold, `${oval(0, -120, 9)}${oval(0, 106, 9)}`, { ink: 2, shade: 3 }),
          form(dark, '-13,-104! 13,-104! 13,90! -13,90!', {
            shade: 8,
            hem: '-13,-98! 13,-98! / -13,84! 13,84!',
            hemWidth: 8,
          }),
          fist(skin),
        ),
      ),
    },
    {
      name: 'arm',
      joint: [240, 350],
      draw: all(
        form(dark, '140,382! 122,388! 120,528! 136,532!', { shade: 0 }),
        form(robe, '258,322 228,332 198,376 140,376! 134,450 134,536! 206,536! 238,490 252,420', {
          hem: '140,376! 134,450 134,536!',
          hemColor: '#2b5148',
          hemWidth: 26,
          shade: '250,410 222,460 170,480 140,560 220,560 260,450',
          folds: '228,366 206,398 170,404 / 222,430 200,460 170,470 / 232,440 216,490 190,516',
        }),
      ),
    },
    {
      name: 'head',
      joint: [280, 302],
      draw: at(
        274,
        232,
        { turn: 8 },
        form(hair, '38,-30 56,-24 58,14 50,34 42,10', { ink: 2, shade: 0 }),
        faceAt(0, 0, {
          shape: 'long',
          skin,
          eyes: 'wide',
          brows: 'worried',
          browColor: '#35323f',
          nose: 'long',
          mouth: 'thin',
          blush: 0.7,
          hasEar: true,
        }),
        form(hair, '-20,53! 3,53! 5,88! -17,90!', { ink: 2, shade: 5, folds: '-11,60! -10,84! / -3,60! -2,84!' }),
        form(hair, '-8,34! -22,35 -32,42! -20,41 -8,39 4,41 16,39! 8,34', { ink: 1.8, shade: 0 }),
        form(robe, '48,-50! 76,-20 70,24 80,58! 62,60 56,20 44,-30!', { ink: 2.2, shade: 5 }),
        form(ink, '-40,-40! -40,-104! 38,-108! 42,-40!', { shade: '10,-110! 16,-30! 60,-30! 60,-110!' }),
        form(ink, '-52,-24! -50,-82! -10,-60! 0,-40! 8,-60! 46,-84! 54,-24! 30,-36 0,-40 -30,-36', {
          hem: '-50,-82! -10,-60! 0,-40! 8,-60! 46,-84!',
          hemWidth: 7,
          shade: '20,-90 24,-20 70,-20 70,-90',
          shine: '-46,-34! -45,-68! -38,-64! -38,-38!',
        }),
        form(robe, '0,-48! -8,-38 0,-28 8,-38', { ink: 1.8, shade: 0 }),
        // The piece of the sky. It came down at last, and he carries it.
        at(
          0,
          -106,
          { turn: -6 },
          form(flat(0x2c5f9c), '-86,2! -100,-8! -70,-6! 0,-2! 70,-8! 108,-16! 92,4! 40,14! 26,6! -20,16! -52,8!', {
            ink: 2.2,
            shade: 0,
          }),
          form(
            sky,
            '-100,-8! -74,-34! -52,-28! -18,-46! 10,-34! 52,-44! 84,-30! 108,-16! 70,-4! 44,2! 22,-4! -18,4! -56,-4!',
            {
              shade: 7,
              on: all(
                patch('#fffdf6', '-66,-10 -62,-20 -50,-21 -42,-32 -26,-30 -20,-20 -6,-18 -8,-10'),
                patch('#fffdf6', '28,-14 34,-24 48,-30 60,-24 74,-22 72,-14'),
              ),
              folds: '-18,-46! -10,-36! -14,-28! / 52,-44! 44,-36!',
            },
          ),
        ),
      ),
    },
  ],
  scene: all(
    form(sky, '100,868! 92,850! 110,838! 132,844! 138,866!', { ink: 2.2, shade: 5 }),
    form(sky, '440,866! 446,852! 466,850! 474,866!', { ink: 2.2, shade: 4 }),
    form(flat(0xffe28a), '150,836! 155,850! 170,850! 158,858! 162,872! 150,864! 138,872! 142,858! 130,850! 145,850!', {
      ink: 2,
      shade: 0,
    }),
  ),
};
