/*
 * Builds the drawing of a merchant with a laden stall on his back and a pair of scales in one
 * hand, as a Hero made of limbs. The functions wares, scales and head turn a flag into a finished
 * Part, and the hero calls them with false for draw and true for hurt while the module loads, so
 * they have to stay above it. Coordinates are mostly those of the whole picture, with y growing
 * downwards. Later shapes lie over earlier ones, so the order of a list decides what covers what.
 */
import { swinging } from '../../figures/poses';
import { faceAt, skins } from '../../ink/face';
import { fist, palm } from '../../ink/hands';
import { all, at, cord, form, glow, line, type Part, patch } from '../../ink/marks';
import { jade, leather, linen, red } from '../../ink/stuffs';
import { boot, collar, fluffy, shoe, throat } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Hero } from '../Hero';

const skin = skins.rosy;
/**
 * Light, middle and dark tone, in that order. The light one is typed again as '#f4cf8a' for the
 * rings on the chest, so recolouring the robe means changing both.
 */
const robe = shades(0xf4cf8a, 0xc58a34, 0x74481a);
/**
 * The middle tone comes back as the literal '#6e4484' in the skirt hem and the collar; change them
 * together, or cap and sash no longer match the trim.
 */
const plum = shades(0xb48ac0, 0x6e4484, 0x371e4a);
const hair = shades(0x8a7268, 0x46342e, 0x221814);
const wood = shades(0xd09a68, 0x8c5a34, 0x4c2e1c);
/**
 * Shared by the vases and the single shoe on the second shelf.
 */
const blue = shades(0xa4c4e4, 0x4a7cae, 0x234a74);

/**
 * The y given is the top of the board, the height on which goods stand: shelf(190) fills y 190 to
 * 206, and the vases and the lamp end at 190. From x 232 to 548 it reaches a little past the
 * posts, which stand at 236 to 252 and 530 to 546. It is passed straight to map, so a second
 * parameter added here would silently receive the array index.
 */
const shelf = (y: number): Part => form(wood, `M232 ${y}H548V${y + 16}H232z`, { ink: 2.2, shade: 4 });
/**
 * Here x is the middle and y the foot, so a vase stands on a shelf when given that shelf's y. It
 * is 84 high and 64 across at the belly, where the white band runs: vase(292, 190) spans x 260 to
 * 324 with its mouth at y 106, and just meets the one at 356, which starts at 324. The awning's
 * scallops come down to 82, which leaves 24 free above the mouths.
 */
const vase = (x: number, y: number): Part =>
  form(
    blue,
    `${x - 20},${y}! ${x - 32},${y - 34} ${x - 12},${y - 66} ${x - 18},${y - 84}! ${x + 18},${y - 84}! ${x + 12},${y - 66} ${x + 32},${y - 34} ${x + 20},${y}!`,
    { shade: 8, hem: `${x - 30},${y - 34} ${x + 30},${y - 34}`, hemColor: '#fffef8', hemWidth: 6 },
  );

/** The lamp of the ninth hill stands on it, for sale like everything else. */
const wares = (isFallen: boolean): Part =>
  all(
    form(wood, 'M236 60H252V640H236z', { ink: 2.2, shade: 4 }),
    form(wood, 'M530 60H546V640H530z', { ink: 2.2, shade: 4 }),
    form(red, '208,66! 240,22 390,6 540,22 572,66! 540,82 500,66 460,82 420,66 380,82 340,66 300,82 260,66 234,82', {
      shade: 10,
      folds: '300,60 310,24 / 380,64 386,16 / 460,60 464,24',
    }),
    ...[190, 320, 450].map(shelf),
    isFallen
      ? all(vase(300, 190), at(470, 190, { turn: 80 }, form(gold, 'M-12-70H12V0H-12z', { ink: 2.2 })))
      : all(
          // Somebody's purse, somebody's shoe, somebody's tooth.
          glow(0xffd070, 480, 130, 56),
          form(
            gold,
            '456,190! 464,172 472,170 472,150! 446,140 440,122! 520,122! 514,140 490,150! 490,170 498,172 506,190!',
            { ink: 2.2, shade: 5 },
          ),
          form(shades(0xfff4b8, 0xffb040, 0xe0641e), '480,122 468,108 480,82! 494,108', { ink: 2, shade: 0 }),
          vase(292, 190),
          vase(356, 190),
        ),
    form(jade, `${oval(286, 288, 30, 32)}`, { shade: 8 }),
    form(red, '340,320! 336,284 360,262 356,250! 388,250! 384,262 408,284 404,320!', { shade: 7 }),
    cord('#dfa944', '352,260 392,260', 4),
    at(474, 320, { scale: 0.8 }, shoe(blue, linen, 34)),
    form(plum, '266,450! 262,396! 330,392! 334,450!', { shade: 6 }),
    form(linen, '270,400! 322,398! 322,388! 270,388!', { ink: 2, shade: 0 }),
    form(gold, fluffy('366,450 356,420 386,398 420,404 436,430 428,450', 20), { shade: 5 }),
    cord('#93602f', '470,450 476,404 500,384 524,400', 7),
  );

/**
 * The origin is the point of suspension, and beam, strings and pans turn around it as one, so the
 * pans lean with the beam instead of hanging plumb. The beam is itself drawn with a slope, 16 down
 * over 158 across or about 6 degrees: a turn of -6 cancels this and leaves it level, while 24 adds
 * to it and gives about 30. The caller draws the red cord outside this group, from 0 to 42, and
 * hangs the scales at 46, so the cord stays upright in both states.
 */
const scales = (isTilted: boolean): Part =>
  at(
    0,
    0,
    { turn: isTilted ? 24 : -6, scale: 0.86 },
    cord('#94601f', '-78,-8 80,8', 7),
    ...[-76, 78].map(x =>
      all(
        line('#5a3a1a', `M${x} 0L${x - 30} 92M${x} 0L${x + 30} 92`, 2.6),
        form(gold, `M${x - 38} 92H${x + 38}C${x + 30} 116 ${x - 30} 116 ${x - 38} 92z`, { ink: 2.2, shade: 4 }),
      ),
    ),
  );

/**
 * Shapes go from back to front: side hair, face, cap, then the jade and gold on the cap. The flag
 * changes eyes, brows and mouth and nothing else, so both drawings share place, scale and turn,
 * and the head does not jump when one replaces the other. The hero's face point, 236 and 302,
 * repeats the position given here, two lower, as a plain literal, so moving the head means moving
 * that too.
 */
const head = (isHurt: boolean): Part =>
  at(
    236,
    300,
    { scale: 1.26, turn: -5 },
    form(hair, '40,-30 60,-14 62,24 46,30 42,0', { ink: 2.2, shade: 4 }),
    faceAt(0, 0, {
      shape: 'round',
      skin,
      eyes: isHurt ? 'wide' : 'laughing',
      brows: isHurt ? 'worried' : 'round',
      nose: 'flat',
      mouth: isHurt ? 'gritted' : 'grin',
      beard: 'drooping',
      hair,
      marks: ['mole'],
      blush: 1.6,
      hasEar: true,
    }),
    form(plum, '-54,-26! -56,-58 -24,-86 20,-88 56,-64 62,-18! 32,-42 -16,-48', {
      shade: 10,
      hem: '-54,-26! -16,-48 32,-42 62,-18!',
      hemWidth: 12,
      folds: '-30,-54 -20,-76 / 30,-48 24,-76',
    }),
    form(jade, oval(-8, -56, 9, 11), { ink: 2, shade: 3 }),
    form(gold, oval(2, -90, 10, 8), { ink: 2, shade: 3 }),
  );

/** 槎上掌柜 sells everything, and first of all what you have just lost. */
export const chashangzhanggui: Hero = {
  face: [236, 302],
  idle: swinging(1.8, { blade: -6, offArm: -5, lean: -1 }, { blade: 7, offArm: 6, lean: 2, nod: 5, breath: 1 }),
  limbs: [
    { name: 'back', joint: [380, 640], draw: wares(false), hurt: wares(true) },
    { name: 'hindLeg', joint: [340, 760], draw: at(346, 868, {}, boot(leather)) },
    { name: 'frontLeg', joint: [210, 760], draw: at(204, 868, {}, boot(leather)) },
    {
      name: 'skirt',
      joint: [270, 640],
      draw: all(
        form(robe, '138,630! 128,710 116,790! 168,808 220,790 274,810 330,790 384,808 428,788! 420,710 406,630!', {
          hem: '116,790! 168,808 220,790 274,810 330,790 384,808 428,788!',
          hemColor: '#6e4484',
          hemWidth: 24,
          shade: '350,630 380,720 370,820 460,820 440,660',
          folds: '180,680 168,730 164,766 / 360,680 378,730 382,766',
        }),
        form(plum, '244,640! 236,700 238,756! 270,768 304,756! 306,700 300,640!', { ink: 2.2, shade: 6 }),
      ),
    },
    {
      name: 'hand',
      joint: [152, 470],
      draw: all(
        at(94, 448, {}, cord('#c23a2b', '0,0 0,42', 5), at(0, 46, {}, scales(false))),
        at(94, 456, { scale: 1.14 }, fist(skin)),
      ),
      hurt: all(
        at(94, 448, {}, cord('#c23a2b', '0,0 0,42', 5), at(0, 46, {}, scales(true))),
        at(94, 456, { scale: 1.14 }, fist(skin)),
      ),
    },
    {
      name: 'chest',
      joint: [270, 640],
      draw: all(
        form(robe, '196,392 148,430 122,520 132,650! 414,650! 424,520 398,430 336,388 256,440!', {
          shade: '350,400 392,520 370,660 450,660 440,440',
          folds: '136,580 156,614 180,626 / 414,570 396,606 376,620',
          on: line(
            '#f4cf8a',
            `${oval(190, 520, 26)}${oval(340, 500, 26)}${oval(270, 580, 26)}${oval(180, 520, 8)}`,
            5,
            0.8,
          ),
        }),
        throat(skin, 252, 420, 1.2),
        at(250, 420, { scale: 1.1 }, collar(linen, '#6e4484', 150)),
        cord('#4f4040', '196,400 176,470 190,560 / 346,396 372,470 370,560', 13),
        form(plum, '122,614 270,646 424,612 426,646 270,682 122,648', {
          shade: 8,
          folds: '140,632 260,662 / 410,630 300,660',
        }),
        form(gold, '244,644! 296,642! 300,682! 242,684!', { ink: 2.2, shade: 5 }),
      ),
    },
    {
      name: 'arm',
      joint: [176, 440],
      draw: all(
        form(robe, '184,440,92 148,500,92 142,472,76!', { shade: 14, folds: '170,460 152,490 150,510' }),
        form(linen, '148,452,78! 134,470,74!', { ink: 2.2, shade: 4 }),
      ),
    },
    { name: 'offHand', joint: [438, 560], draw: at(490, 548, { scale: 1.14, isMirrored: true }, palm(skin)) },
    {
      name: 'offArm',
      joint: [366, 440],
      draw: all(
        form(robe, '362,440,92 410,510,94 436,558,80!', {
          shade: 16,
          folds: '386,450 414,500 424,530 / 380,500 406,530',
        }),
        form(linen, '430,544,84! 444,568,78!', { ink: 2.2, shade: 4 }),
      ),
    },
    { name: 'head', joint: [244, 382], draw: head(false), hurt: head(true) },
  ],
  scene: patch('#fffdf2', `${oval(120, 872, 90, 14)}${oval(440, 874, 100, 14)}`, 0.7),
};
