import { faceAt, skins } from '../../ink/face';
import { fist, palm } from '../../ink/hands';
import { all, at, cord, form, line, type Part, patch } from '../../ink/marks';
import { red } from '../../ink/stuffs';
import { cuff, foot } from '../../ink/wear';
import { oval } from '../../shapes';
import { shades } from '../../theme';
import type { Hero } from '../Hero';

const skin = skins.tan;
const tunic = shades(0xdcf0f8, 0x9fcbe0, 0x4f85a8);
const linen = shades(0xfffdf4, 0xf1ecdd, 0xc2bda8);
const jade = shades(0xaedcc4, 0x4f9a7c, 0x235748);
const orange = shades(0xffc08a, 0xe2733a, 0x933c1c);
const hair = shades(0xb08468, 0x62412f, 0x33201a);
const bamboo = shades(0xf4dca0, 0xcfa356, 0x86602a);
const straw = shades(0xf2dc9c, 0xc9a050, 0x80602c);
const HAIR_LINE = '#21130f';

/** A ring of hair; one sees through it. */
const ring = (x: number, y: number, size: number): string =>
  `${oval(x, y, size)}M${x - size / 2} ${y}a${size / 2} ${size / 2} 0 1 1 ${size} 0a${size / 2} ${size / 2} 0 1 1 ${-size} 0z`;

const wornOut = (x: number, y: number, turn: number): Part =>
  at(
    x,
    y,
    { turn },
    form(straw, '-13,-28 0,-36 13,-28 10,0 12,26 0,34 -12,26 -10,0', {
      ink: 2.2,
      shade: 5,
      folds: '-8,-16 8,-16 / -8,8 8,8',
    }),
    patch('#4a3218', oval(1, 20, 5, 7)),
    line('#7a4438', '-10,-6 0,-22 10,-6', 3),
  );

/** 砚秋 walks one step more each day. She has been half round the world, reads on the way, and will be tired tomorrow. */
export const yanqiu: Hero = {
  face: [246, 250],
  // Marks time.
  idle: {
    moments: [
      [0, { stride: 4, flow: 2 }],
      [0.55, { stride: -4, y: 5, breath: 0.6, nod: 2, flow: -3 }],
      [1.1, { stride: 4, flow: 2 }],
      [1.65, { stride: -4, y: 5, breath: 0.6, nod: 4, flow: -3 }],
      [2.2, { stride: 4, flow: 2 }],
    ],
  },
  limbs: [
    {
      name: 'back',
      joint: [310, 420],
      draw: all(
        at(
          398,
          420,
          { turn: -5 },
          cord('#86602a', '44,-150 62,-236 96,-262 116,-244', 6),
          line('#2a1f26', '116,-246 116,-232', 3),
          form(red, '98,-228 116,-234 134,-228 142,-204 134,-180 116,-174 98,-180 90,-204', {
            shade: 8,
            ink: 2.2,
            folds: '108,-230 102,-204 108,-178 / 124,-230 130,-204 124,-178',
          }),
          cord('#e9bf5e', '116,-172 116,-156', 4),
          form(bamboo, '-62,-176! -50,-176! -52,170! -66,170!', { ink: 2.2, shade: 3 }),
          form(bamboo, '50,-176! 62,-176! 70,170! 56,170!', { ink: 2.2, shade: 3 }),
          form(linen, '-50,-66! 50,-70! 52,-40! -52,-38!', {
            ink: 2.2,
            shade: 6,
            folds: '-44,-56! 46,-60! / -40,-48! 44,-50!',
          }),
          form(red, '-44,-92! 46,-94! 46,-70! -46,-66!', { ink: 2.2, shade: 6 }),
          form(linen, '-52,-118! 40,-122! 42,-94! -52,-92!', {
            ink: 2.2,
            shade: 6,
            folds: '-46,-108! 36,-112! / -40,-100! 34,-102!',
          }),
          form(jade, '-80,-146,44! 80,-152,44!', {
            shade: 12,
            hem: '-54,-170 -52,-122 / 50,-176 54,-128',
            hemWidth: 7,
          }),
          form(jade, oval(82, -152, 11, 22), { ink: 2.2, shade: 0, folds: '82,-164 88,-152 82,-142 78,-152 82,-156' }),
          form(bamboo, '-66,-38! 66,-42! 74,150! 60,162 -62,164 -74,152!', {
            shade: 18,
            hem: '-66,-32! 66,-36!',
            hemColor: '#86602a',
            hemWidth: 16,
            folds:
              '-64,10! 66,6! / -66,50! 68,46! / -68,90! 70,86! / -70,128! 72,124! / -30,-30! -34,160! / 4,-30! 4,160! / 38,-32! 42,158!',
          }),
          cord('#7a4438', '62,-30 84,10 88,90', 3),
          wornOut(88, 30, 12),
          wornOut(82, 78, -10),
          wornOut(94, 122, 8),
        ),
      ),
    },
    {
      name: 'hindLeg',
      joint: [306, 560],
      draw: all(
        at(436, 820, { turn: -38 }, foot(skin, straw, 66)),
        form(linen, '294,560,50 350,660,60 378,734,42', { shade: 11, folds: '340,650 356,666 372,666' }),
        form(tunic, '366,714,54! 396,776,38!', {
          ink: 2.2,
          shade: 7,
          folds: '352,728 390,722 / 362,746 398,738 / 374,764 408,754',
        }),
      ),
    },
    {
      name: 'frontLeg',
      joint: [258, 560],
      draw: all(
        at(134, 862, { turn: 14 }, foot(skin, straw, 66)),
        form(linen, '272,560,50 206,656,60 176,734,42', { shade: 11, folds: '214,640 204,660 182,664' }),
        form(tunic, '184,714,54! 152,800,38!', {
          ink: 2.2,
          shade: 7,
          folds: '158,734 202,742 / 152,756 192,764 / 144,778 182,786',
        }),
      ),
    },
    {
      name: 'skirt',
      joint: [286, 476],
      draw: all(
        form(tunic, '246,470! 222,540 194,606! 222,624 254,608 286,628 320,612 368,632! 354,550 328,470!', {
          hem: '194,606! 222,624 254,608 286,628 320,612 368,632!',
          hemColor: '#4f9a7c',
          hemWidth: 14,
          shade: '300,470 326,560 320,660 390,660 350,470',
          folds: '258,500 238,556 222,600 / 284,500 278,560 276,610 / 310,500 322,560 330,606',
        }),
      ),
    },
    {
      name: 'chest',
      joint: [286, 476],
      draw: all(
        form(skin, '230,282 236,318 224,332 262,380! 296,330 282,318 278,280', {
          ink: 2,
          shade: 'M226 278H288V310C270 326 246 324 226 302z',
          shadeOpacity: 0.34,
        }),
        form(tunic, '228,330 206,348 212,400 236,440 244,478! 330,478! 332,430 324,390 320,350 294,328 260,372!', {
          shade: '300,334 312,400 300,480 350,480 340,350',
          folds: '226,410 248,440 254,460 / 322,420 312,440 308,460',
        }),
        form(linen, '226,332 234,360 256,390 266,378 246,354 238,328', { ink: 1.8, shade: 0 }),
        form(linen, '296,330 290,366 254,410 240,398 270,364 284,328', { ink: 1.8, shade: 4 }),
        cord('#a0521c', '300,334 310,400 306,462', 9),
        form(orange, '238,462 264,474 306,474 334,462 336,488 306,500 264,500 240,488', {
          shade: 7,
          folds: '244,474 268,486 304,486 332,474',
        }),
        form(orange, '250,486! 228,520 226,552! 244,544 254,556! 266,520 266,490!', {
          ink: 2.2,
          shade: 5,
          folds: '256,494 244,530',
        }),
      ),
    },
    {
      name: 'offArm',
      joint: [306, 354],
      draw: form(tunic, '290,330 320,336 352,376 380,420 390,456 372,482 342,476 322,440 300,390', {
        shade: 13,
        folds: '312,352 342,392 356,420 / 372,440 350,452',
      }),
    },
    {
      name: 'offHand',
      joint: [350, 440],
      draw: at(312, 400, { turn: 38, scale: 1.04 }, fist(skin), cuff(linen)),
    },
    {
      name: 'hand',
      joint: [160, 436],
      draw: all(
        at(
          96,
          414,
          { turn: -5 },
          form(linen, '-60,-74! 0,-62 58,-78! 56,-60! 0,-44 -58,-58!', {
            ink: 2,
            shade: 0,
            folds: '-56,-68! 0,-56 54,-72!',
          }),
          form(jade, '-64,-66! -30,-64 0,-52! 30,-66 62,-70! 58,14! 30,20 0,32! -30,20 -60,18!', {
            shade: 10,
            folds: '0,-52! 0,32!',
            hem: '-64,-66! -30,-64 0,-52! 30,-66 62,-70! / -60,18! -30,20 0,32! 30,20 58,14!',
            hemWidth: 6,
          }),
          form(linen, '-50,-50! -34,-48! -34,-4! -49,-6!', { ink: 1.8, shade: 0, folds: '-42,-42! -42,-14!' }),
        ),
        at(106, 428, { scale: 1.04 }, palm(skin)),
      ),
    },
    {
      name: 'arm',
      joint: [224, 354],
      draw: form(tunic, '246,330 212,340 188,378 162,412! 156,462! 184,484 214,466 240,424 254,372', {
        hem: '162,412! 156,462!',
        hemColor: '#4f9a7c',
        hemWidth: 16,
        shade: '246,400 220,440 180,460 170,500 230,480 262,420',
        shine: '212,346 192,378 178,402 202,384',
        folds: '222,370 200,406 182,424 / 230,400 210,440 190,456',
      }),
    },
    {
      name: 'head',
      joint: [256, 316],
      draw: at(
        246,
        250,
        { turn: -6 },
        form(hair, ring(-42, -92, 29), { line: HAIR_LINE, shade: 5 }),
        form(hair, ring(44, -94, 31), { line: HAIR_LINE, shade: 6 }),
        form(hair, '40,0! 66,10 74,40 64,72! 54,60 44,66! 46,30', { line: HAIR_LINE, shade: 5 }),
        faceAt(0, 0, {
          shape: 'soft',
          skin,
          eyes: 'round',
          iris: ['#5c3a1e', '#b07c44'],
          brows: 'arched',
          browColor: '#4c3024',
          nose: 'button',
          mouth: 'laugh',
          marks: ['freckles', 'drop'],
          blush: 1.4,
          hasEar: true,
        }),
        form(
          hair,
          '-42,12! -54,-22 -44,-60 0,-78 44,-60 58,-24 52,24! 45,6 41,-16! 30,-30 26,-40! 10,-28 -2,-24 4,-42! -12,-28 -26,-22 -20,-38! -32,-26 -40,-8!',
          {
            line: HAIR_LINE,
            shade: '22,-80 42,-42 44,30 80,30 70,-84',
            shadeOpacity: 0.36,
            shine: '-46,-28 -36,-54 -6,-68 -26,-50 -36,-34',
            folds: '4,-42 4,-58 -2,-70 / 26,-40 22,-56 10,-70 / -20,-38 -18,-54 -10,-66',
          },
        ),
        cord('#e2733a', '-42,-64 -24,-72 / 22,-74 46,-62', 8),
      ),
    },
  ],
  scene: line('#a9927a', '470,846 506,842 / 486,860 530,857', 4, 0.6),
};
