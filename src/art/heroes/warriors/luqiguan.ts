/*
 * Describes an old standard-bearer as data: a face point, a resting cycle, limbs with their
 * joints, and strokes of wind as scene. The hand with the flag is the first limb, so pole and
 * cloth lie behind the rest of him. Here the cycle is written out as timed poses, 0.9 apart, in
 * which flow swings between -3 and 3; the last pose, at 3.6, equals the first, so a repeat shows
 * no jump. The head is placed at the face point, 298, 376, and the two must move together.
 */
import { faceAt } from '../../ink/face';
import { fist, pointing } from '../../ink/hands';
import { all, at, cord, fine, form, line, patch } from '../../ink/marks';
import { boot, scales, shaft } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Hero } from '../Hero';

/**
 * Shared by the face, the fist on the pole and the raised pointing hand. The drop of water is
 * placed by its own coordinates above the finger, so it has to be moved when that hand moves.
 */
const skin = shades(0xfbe0c6, 0xe6b48e, 0xb5805c);
/**
 * Lies beneath the armour on chest and skirt and shows at its edges. The collar is a separate
 * piece listed after the breastplate, because it has to lie on top of the iron.
 */
const robe = shades(0xf4d08a, 0xc8933f, 0x7c501f);
/**
 * Each plate carries scales over a box larger than itself: the breastplate has corners from 248 to
 * 350 across and 450 to 600 down, its box runs from 240 to 360 and from 440 to 610. A plate that
 * outgrows its box would have a bare strip without scales.
 */
const iron = shades(0x9aa0a8, 0x555b68, 0x262b36);
/**
 * The hem of the cloth repeats its outline without the closing stroke, so the edge along the pole
 * stays plain; reshape both paths together. The flame on the pale disc and the edge of the hat
 * brim repeat the middle value as literals. The plume and the small strip near the top of the pole
 * use the triple itself.
 */
const flag = shades(0xff8a66, 0xcb3a2a, 0x84201f);
/**
 * Hat and third flag patch share it. In the head the order is plume, crown, gold knob, brim: the
 * crown hides the root of the plume, and the brim covers the lower edge of the crown.
 */
const felt = shades(0xfffaf0, 0xe6dccb, 0xaca08c);
/**
 * The pole's lower end is given as 348 in a drawing placed at y 520, which makes 868, the ground
 * line of the boots. Move the hand up or down and this length has to change too. The gold tip ends
 * at -482 and the pole begins at -486, so they overlap by 4.
 */
const wood = shades(0xc98a5a, 0x7f4a2c, 0x472719);
/**
 * The face receives it for the goatee, while the brows take the middle value as a literal and need
 * the same change by hand. The lock behind the head is listed before the face, which covers its
 * inner edge.
 */
const hair = shades(0xa6a6b0, 0x5d5c6a, 0x2e2d3a);
/**
 * Boots, belt and wrist cuffs. The cuffs are part of the arms; the one on the raised arm is
 * painted after its hand and hides where the wrist ends.
 */
const leather = shades(0x8a8390, 0x4a4450, 0x221e28);
/**
 * First of three mends on the flag, from x 196 to 240 and clear of the pale disc, which ends at
 * 150. The stitches of all three mends are one path in the same coordinates, so a mend that is
 * moved leaves its stitches behind.
 */
const blue = shades(0x9ac0e0, 0x4f82b4, 0x274a74);
/**
 * Second mend, lower on the cloth, between y -360 and -324. It is painted after the flag and
 * before the stitches, which must stay on top to be seen.
 */
const green = shades(0xb4dcae, 0x66a070, 0x2c5c40);

/** 陆旗官 has carried the flag for three generals; all three were promoted. A wet finger tells him which way it ought to fly. */
export const luqiguan: Hero = {
  face: [298, 376],
  idle: {
    moments: [
      [0, { flow: -3 }],
      [0.9, { flow: 3, breath: 1, blade: 2, offArm: 2 }],
      [1.8, { flow: -3, nod: 3 }],
      [2.7, { flow: 3, breath: 1, blade: 2, nod: 3, offArm: -4 }],
      [3.6, { flow: -3 }],
    ],
  },
  limbs: [
    {
      name: 'hand',
      joint: [190, 536],
      draw: all(
        at(
          136,
          520,
          {},
          form(
            flag,
            'M4-478C60-500 120-456 190-474C260-492 320-470 408-486L352-438L412-396L350-366L404-306C330-290 270-322 200-304C130-286 70-318 4-298z',
            {
              hem: 'M4-478C60-500 120-456 190-474C260-492 320-470 408-486L352-438L412-396L350-366L404-306C330-290 270-322 200-304C130-286 70-318 4-298',
              hemWidth: 16,
              shade:
                'M130-500C110-420 120-360 130-280H190C170-360 176-420 200-500zM290-500C270-430 280-360 296-280H360C340-360 340-420 352-500z',
              shadeOpacity: 0.22,
              on: all(
                patch('#ffe2a0', oval(104, -392, 46)),
                patch(
                  '#cb3a2a',
                  'M104-424C124-410 134-388 118-368C104-352 78-364 82-386C86-400 98-398 96-386C104-394 108-408 104-424z',
                ),
              ),
            },
          ),
          form(blue, '196,-434! 236,-440! 240,-400! 200,-394!', { ink: 1.8, shade: 4 }),
          form(green, '236,-360! 270,-356! 266,-324! 232,-328!', { ink: 1.8, shade: 4 }),
          form(felt, '290,-424! 322,-430! 326,-396! 294,-390!', { ink: 1.8, shade: 4 }),
          fine(
            line(
              '#2a1f26',
              'M200-430l-6-4M214-432v-6M230-434l6-6M236-420h7M238-406l6 4M222-399v6M206-396l-5 6M196-414h-6M240-354l-5-4M256-354v-6M266-350l6-3M264-330l6 4M248-328v6M294-420l-6-3M308-424v-7M322-412h7M310-396v6',
              2,
            ),
          ),
          shaft(wood, -486, 348, 13),
          form(gold, 'M0-514C15-502 15-494 7-482H-7C-15-494-15-502 0-514z', { ink: 2.2, shade: 4 }),
          cord('#e9bf5e', '-4,-482 -18,-462 -14,-440', 4),
          form(flag, '-22,-442! -6,-442! -4,-404! -24,-404!', { ink: 2, shade: 3 }),
        ),
        at(136, 520, { turn: 6, scale: 1.06 }, fist(skin)),
      ),
    },
    { name: 'hindLeg', joint: [316, 700], draw: at(336, 868, {}, boot(leather)) },
    { name: 'frontLeg', joint: [274, 700], draw: at(266, 868, {}, boot(leather)) },
    {
      name: 'arm',
      joint: [252, 470],
      draw: all(
        form(robe, '262,468,70 220,520,70 186,536,56!', { shade: 14, folds: '244,490 222,516 204,522' }),
        form(leather, '202,532,60! 182,536,52!', { ink: 2.2, shade: 4, hem: true, hemWidth: 5 }),
      ),
    },
    {
      name: 'skirt',
      joint: [296, 606],
      draw: all(
        form(robe, '246,600! 234,690 218,772! 254,786 294,774 336,788 380,770! 366,690 348,600!', {
          hem: '218,772! 254,786 294,774 336,788 380,770!',
          shade: '316,600 332,690 330,800 400,800 380,600',
          folds: '262,640 254,700 244,760 / 300,640 300,710 296,760 / 336,640 350,700 356,760',
        }),
        form(iron, '244,600! 232,650 224,696! 258,706 288,700! 292,650 292,600!', {
          hem: '224,696! 258,706 288,700!',
          hemWidth: 8,
          on: scales(214, 590, 300, 712),
        }),
        form(iron, '350,600! 364,650 374,694! 338,706 306,700! 302,650 302,600!', {
          hem: '306,700! 338,706 374,694!',
          hemWidth: 8,
          on: scales(294, 590, 384, 712),
        }),
      ),
    },
    {
      name: 'chest',
      joint: [296, 606],
      draw: all(
        form(robe, '266,446 240,470 240,540 246,610! 350,610! 356,540 352,466 324,444', { shade: 14 }),
        form(iron, '264,450 252,486 250,540 248,600! 348,600! 350,540 344,486 328,450 296,470', {
          hem: '264,450 296,470 328,450',
          hemWidth: 9,
          shade: '318,440 330,520 320,610 370,610 370,450',
          on: scales(240, 440, 360, 610),
        }),
        form(robe, '256,434 296,452 338,432 340,452 298,474 254,454', { shade: 5, folds: '264,450 298,462 330,448' }),
        form(leather, '244,586 280,598 320,598 354,584 356,608 320,622 280,622 244,610', { shade: 6 }),
        // Pendants that three generals left him.
        ...[
          [266, '#dfa944'],
          [296, '#57b3a4'],
          [326, '#c9d6de'],
        ].map(([x, color]) =>
          all(
            cord('#7a4438', `${x},614 ${x},634`, 3),
            patch(`${color}`, oval(Number(x), 646, 11)),
            line('#2a1f26', oval(Number(x), 646, 11), 2),
          ),
        ),
      ),
    },
    {
      name: 'offHand',
      joint: [424, 424],
      draw: all(
        at(426, 410, { turn: 4, scale: 1.06 }, pointing(skin)),
        fine(patch('#7fc3dc', '440,316! 434,328 440,334 447,328', 0.95)),
      ),
    },
    {
      name: 'offArm',
      joint: [342, 474],
      draw: all(
        form(robe, '330,446 362,448 388,470 400,490! 396,440! 452,440! 454,500 434,546 392,560 350,540 326,496', {
          shade: 16,
          folds: '344,480 366,506 392,514 / 400,492 410,510 408,526 / 440,470 436,500 424,520',
        }),
        form(leather, '424,450,60! 427,416,50!', { ink: 2.2, shade: 4, hem: true, hemWidth: 5 }),
      ),
    },
    {
      name: 'head',
      joint: [304, 440],
      draw: at(
        298,
        376,
        { turn: 3, scale: 0.98 },
        form(hair, '40,-30 56,-20 58,20 48,34 40,10', { shade: 4 }),
        faceAt(0, 0, {
          shape: 'slender',
          skin,
          eyes: 'drowsy',
          iris: ['#3c3a3a', '#8a8478'],
          brows: 'round',
          browColor: '#5d5c6a',
          nose: 'soft',
          mouth: 'smile',
          age: 'old',
          beard: 'goatee',
          hair,
          hasEar: true,
        }),
        form(flag, '0,-92,12 22,-104,22 54,-96,30 76,-72,0', { ink: 2.2, shade: 5, folds: '14,-98 40,-96 60,-84' }),
        form(felt, '-44,-40 -38,-76 -2,-92 38,-78 48,-40', { shade: 10, shine: '-32,-50 -24,-70 -4,-80 -18,-62' }),
        form(gold, oval(0, -92, 8), { ink: 2, shade: 0 }),
        form(felt, '-94,-34! -60,-46 -4,-52 60,-46 98,-30! 64,-18 0,-22 -60,-20', {
          hem: '-94,-34! -60,-20 0,-22 64,-18 98,-30!',
          hemColor: '#cb3a2a',
          hemWidth: 6,
          shade: 5,
        }),
        cord('#7a4438', '44,-22 40,20 12,62', 3),
      ),
    },
  ],
  scene: fine(line('#9db2c4', '456,330 490,322 520,334 / 462,362 500,358 / 60,420 90,412 110,420', 4.5, 0.8)),
};
