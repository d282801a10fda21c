import { swinging } from '../../figures/poses';
import { faceAt, skins } from '../../ink/face';
import { fist, spell } from '../../ink/hands';
import { all, at, cord, form, line, patch, tilted } from '../../ink/marks';
import { red } from '../../ink/stuffs';
import { boot, collar, scales, shaft } from '../../ink/wear';
import { oval } from '../../shapes';
import { shades } from '../../theme';
import type { Hero } from '../Hero';

const skin = skins.tan;
const robe = shades(0x7680b4, 0x343c70, 0x161a3a);
const steel = shades(0xffffff, 0xb4c0d0, 0x5c6a82);
const hair = shades(0xe88a62, 0xa33a26, 0x561a16);
const linen = shades(0xfffdf4, 0xece8e0, 0xb8b6c0);
const wood = shades(0xb07c60, 0x6b3c2c, 0x3a1e18);
const tag = shades(0xf2d09a, 0xcb9854, 0x7f5628);
const leather = shades(0x74708a, 0x3c3850, 0x1b1828);
const HAIR_LINE = '#2c0f0e';

/** 孟执戟 once sentenced the wrong man, and wears his name. He asks three times before the halberd falls. */
export const mengzhiji: Hero = {
  face: [288, 196],
  idle: swinging(3, { offArm: -2 }, { offArm: 3, breath: 1, nod: 2, flow: 3 }),
  limbs: [
    { name: 'hindLeg', joint: [354, 600], draw: at(376, 868, { isMirrored: true }, boot(leather, '#b4c0d0')) },
    { name: 'frontLeg', joint: [226, 600], draw: at(212, 868, {}, boot(leather, '#b4c0d0')) },
    {
      name: 'skirt',
      joint: [290, 440],
      draw: tilted(
        2,
        290,
        440,
        form(
          robe,
          '236,436! 212,540 182,660 160,750! 204,766 246,750 290,768 336,750 384,768 434,748! 408,650 374,540 346,436!',
          {
            hem: '160,750! 204,766 246,750 290,768 336,750 384,768 434,748!',
            hemColor: '#b4c0d0',
            hemWidth: 14,
            shade: '320,436 360,580 370,780 450,780 420,600 360,436',
            folds: '214,620 196,690 186,736 / 290,640 288,700 286,744 / 380,620 396,690 408,734',
          },
        ),
        form(steel, '230,446! 212,540 192,622! 232,640 272,626! 280,540 278,446!', {
          hem: '192,622! 232,640 272,626!',
          hemWidth: 10,
          on: scales(186, 440, 284, 650),
          shade: 14,
        }),
        form(steel, '352,446! 372,540 396,620! 356,640 314,626! 304,540 304,446!', {
          hem: '396,620! 356,640 314,626!',
          hemWidth: 10,
          on: scales(298, 440, 400, 650),
          shade: 14,
        }),
      ),
    },
    {
      name: 'chest',
      joint: [290, 440],
      draw: tilted(
        -2,
        290,
        440,
        form(skin, '264,244 266,282 250,298 292,350! 334,298 318,282 314,244', {
          ink: 2,
          shade: 'M258 240H322V272C304 290 278 288 258 266z',
          shadeOpacity: 0.36,
        }),
        form(robe, '246,294 206,312 208,370 232,410 234,444! 348,444! 352,410 378,370 382,312 338,292 292,342!', {
          shade: '340,300 350,370 330,450 400,450 400,310',
          folds: '224,370 246,400 250,424 / 362,368 340,400 336,424',
        }),
        at(292, 318, { scale: 0.98 }, collar(linen, '#c23a2b', 126)),
        form(leather, '230,426 260,438 322,438 352,426 354,460 322,472 260,472 228,460', {
          hem: '230,430 260,442 322,442 352,430 / 228,456 260,468 322,468 354,456',
          hemColor: '#b4c0d0',
          hemWidth: 4,
          shade: 8,
        }),
        // The name.
        cord('#c23a2b', '262,300 278,354 296,376 316,354 330,300', 4),
        form(tag, '272,376! 284,366! 308,366! 320,376! 320,464! 272,464!', {
          shade: 9,
          on: line(
            '#6a2f14',
            '286,388! 306,388! 304,404! 288,404! 286,388! / 296,412! 296,454! / 286,424! 306,421! / 288,440! 304,437!',
            4,
          ),
        }),
        patch('#6a2f14', oval(296, 374, 3.4)),
      ),
    },
    {
      name: 'hand',
      joint: [166, 432],
      draw: all(
        at(
          104,
          418,
          {},
          shaft(wood, -300, 450, 13),
          form(steel, '-4,-296! -40,-286 -66,-262 -84,-222! -88,-270 -76,-318 -48,-352! -46,-324 -30,-308 -4,-306!', {
            shade: 7,
            shine: '-78,-250 -74,-290 -58,-322 -64,-290',
          }),
          form(steel, '-9,-296! -13,-330 0,-392! 13,-330 9,-296!', { shade: '0,-400! 0,-290! 30,-290! 30,-400!' }),
          form(tag, '-11,-304! 11,-304! 10,-276! -10,-276!', { ink: 2.2, shade: 4 }),
          form(red, '-10,-276! 10,-276! 26,-236 22,-206! 12,-220 2,-200! -8,-220 -20,-208! -24,-240', {
            shade: 7,
            folds: '-4,-268 -8,-232 / 5,-268 10,-234',
          }),
        ),
        at(104, 418, { turn: 2, scale: 1.14 }, fist(skin)),
      ),
    },
    {
      name: 'arm',
      joint: [212, 332],
      draw: all(
        form(robe, '218,324,76 198,390,76 196,446,70', { shade: 14, folds: '190,410 206,430 212,456' }),
        form(steel, '206,441,60 164,432,48!', { hem: true, hemWidth: 8, shade: 10 }),
        form(steel, '246,294 206,292 172,318 162,376! 198,388 238,372! 250,330', {
          hem: '162,376! 198,388 238,372!',
          hemWidth: 10,
          shade: 14,
          shine: '180,346 188,320 210,306 196,330',
          folds: '170,346 206,356 244,342',
        }),
      ),
    },
    {
      name: 'offHand',
      joint: [490, 330],
      guard: 26,
      draw: at(
        476,
        312,
        { turn: 5, scale: 1.16 },
        form(skin, 'M8-12C11-36 15-50 19-56C23-60 27-57 26-52C24-40 18-26 14-10z', { ink: 1.7, shade: 0 }),
        spell(skin),
      ),
    },
    {
      name: 'offArm',
      joint: [374, 332],
      guard: -34,
      draw: all(
        form(robe, '366,324,76 410,394,76 452,430,68', { shade: 14, folds: '396,380 420,402 428,424' }),
        form(steel, '462,418,58 475,311,44!', { hem: true, hemWidth: 8, shade: 10 }),
        form(steel, '340,292 380,290 416,316 430,372! 394,386 354,372! 340,330', {
          hem: '430,372! 394,386 354,372!',
          hemWidth: 10,
          shade: 14,
          folds: '346,342 384,356 422,342',
        }),
      ),
    },
    {
      name: 'head',
      joint: [292, 264],
      draw: at(
        288,
        196,
        {},
        form(hair, '4,-108 36,-130 68,-106 80,-50 76,6 90,52! 74,50 78,76 66,98! 50,64 50,20 54,-30 44,-74 20,-84', {
          line: HAIR_LINE,
          shade: '44,-120 64,-60 60,20 70,110 120,110 110,-100',
          shine: '30,-120 56,-110 68,-74 52,-98',
          folds: '28,-108 54,-88 66,-40 64,10 72,40 / 26,-98 46,-80 58,-40',
        }),
        faceAt(0, 0, {
          shape: 'square',
          skin,
          eyes: 'stern',
          iris: ['#3a2c26', '#8a6a4c'],
          brows: 'heavy',
          browColor: '#6e2218',
          nose: 'bridge',
          mouth: 'frown',
          age: 'tired',
          blush: 0.4,
          hasEar: true,
        }),
        form(hair, '-46,-6! -55,-34 -45,-66 0,-82 47,-66 60,-34 56,4! 47,-6 44,-20! 28,-36 -4,-47! -30,-36 -42,-16!', {
          line: HAIR_LINE,
          shade: '22,-84 42,-44 46,30 80,30 70,-84',
          shadeOpacity: 0.36,
          shine: '-47,-38 -38,-60 -8,-73 -28,-55 -38,-44',
          folds: '-30,-36 -24,-58 -10,-74 / -4,-47 -2,-64 2,-78 / 28,-36 22,-60 12,-74',
        }),
        form(hair, '-16,-74 -26,-98 -12,-122 6,-140! 12,-122 28,-104 18,-74', {
          line: HAIR_LINE,
          shade: 6,
          folds: '-6,-80 -8,-104 4,-126 / 8,-80 12,-102',
        }),
        form(steel, '-28,-70! -30,-96 -14,-88 0,-108 14,-88 30,-96 28,-70! 0,-64', { ink: 2.2, shade: 5 }),
        cord('#b4c0d0', '-50,-78 50,-86', 4),
        patch('#c23a2b', oval(0, -82, 5)),
      ),
    },
  ],
};
