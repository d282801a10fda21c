/*
 * Builds the picture of an archer in a feather cloak, as data: a timed idle movement, ten limbs
 * with a joint and a drawing each, and a scene with hills, a rat and a lamp. The cloak is
 * computed, with one helper setting feathers along an arc and the back limb stacking three such
 * arcs. The bowstring is a function of the pen, since its shape depends on the pen's isBold flag.
 * The idle starts and ends on the same empty pose, so repeating it shows no jump. The face
 * position repeats the origin of the head group, 312 by 214, and both must move together.
 */
import { faceAt, skins } from '../../ink/face';
import { fist } from '../../ink/hands';
import { all, at, cord, form, glow, line, type Part, patch } from '../../ink/marks';
import { boot, collar } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, type Shades, shades } from '../../theme';
import type { Hero } from '../Hero';

/**
 * Shared by the neck, both fists and the face, which keeps the hands and head in one tone.
 */
const skin = skins.fair;
/**
 * Clothes from shoulder to ankle. The skirt's lower edge is written twice, in the outline and in
 * hem, seven points from 214,630 to 430,620; edit both or the trim comes away from the cloth.
 */
const night = shades(0x7480b4, 0x363f70, 0x161b3c);
/**
 * Colours the middle arc of feathers, between two arcs in the darker set below. The alternation
 * keeps the overlapping rows apart to the eye.
 */
const plume = shades(0xe6dcd2, 0xa6968f, 0x5f5058);
/**
 * Colours the cloak's plain underlayer and the outer and inner arcs. The underlayer comes first in
 * the list, so it fills any gap between feathers.
 */
const plume2 = shades(0xcabcb6, 0x857680, 0x463c4c);
/**
 * The two tails are listed before the gold clasp and the face, and the fringe after them, so the
 * tails start behind the head.
 */
const hair = shades(0x8fb4dc, 0x3f64a0, 0x1a2c5a);
/**
 * Bow grip, belt, both bracers and both boots. The boots stand at y 868, the line on which the
 * hills end too.
 */
const leather = shades(0x8a7484, 0x524258, 0x281f32);
/**
 * The bow and the arrow's shaft. The bow's tips lie at 34, -230 and 34, 230, and the string is
 * tied at 224 on both sides, just inside them. Drawn, the string bends at 236, 10, which the
 * group's origin of 84, 296 and turn of -2 carry to about 320, 298. That is where the other limb
 * holds its fist, at 322, 303, so bow, string and fist must be moved together.
 */
const wood = shades(0xe0a878, 0x9a5c38, 0x56301e);
/**
 * Used for the arrowhead. It points left from x 38 to 3 and overlaps the shaft, which starts at
 * 34.
 */
const steel = shades(0xffffff, 0xcfdbe2, 0x7d93a3);
/**
 * The collar and the two halves of the fletching, which mirror each other across the shaft: y 286
 * to 300 above, 305 to 319 below.
 */
const white = shades(0xfffffa, 0xf3f1e8, 0xc4cfd0);
/**
 * Both hills reach down to y 868, where the feet stand.
 */
const hill = shades(0xb7c3d8, 0x76859f, 0x434e6c);
/**
 * The tail and the three rings rising beside the rat repeat the middle tone as the string #8f8490
 * and do not follow a change made here.
 */
const rat = shades(0xcfc6c8, 0x8f8490, 0x564c5c);
/**
 * Passed as the line option by the fringe and both tails; another lock without it would get a
 * different outline.
 */
const HAIR_LINE = '#10183a';

/** Feathers that lie like tiles, round the shoulder; at 90 degrees they hang down. */
const row = (color: Shades, reach: number, from: number, to: number, count: number): Part =>
  all(
    ...Array.from({ length: count }, (_, index) => {
      // Spreads the feathers evenly from one angle to the other, both ends included. From 100 to
      // 60 with 5 feathers this gives 100, 90, 80, 70 and 60. The count has to be 2 or more, since
      // 1 would divide 0 by 0 and make every number after it NaN.
      const turn = from + ((to - from) * index) / (count - 1);
      // Only the sine and cosine need radians; the turn stays in degrees for at.
      const angle = (turn * Math.PI) / 180;
      // The arc's centre is 340, 300, and because y grows downwards an angle of 90 lies below it.
      // At reach 318, an angle of 100 gives 285, 613. The reaches in use are 318, 238 and 160,
      // about 80 apart, while a feather is 112 long, so each row laps over the next one out by
      // some 32 units. That works only if the outermost row is listed first.
      const [x, y] = [340 + Math.cos(angle) * reach, 300 + Math.sin(angle) * reach].map(Math.round);
      // The feather is drawn hanging straight down from its root, so 90 is taken off: at 90 it is
      // not turned at all, at 60 it swings by -30 and points down and to the right, away from the
      // centre.
      return at(
        x,
        y,
        { turn: turn - 90 },
        form(color, '-24,0! -27,64 0,112! 27,64 24,0!', {
          ink: 2,
          shade: 0,
          on: patch('#fff6e2', '-30,50 0,66 30,50 30,66 0,84 -30,66', 0.6),
        }),
      );
    }),
  );

/** Drawn in the illustration; in a fight the hand is not yet at the string. */
const string: Part = pen => line('#75655c', pen.isBold ? '34,-224! 34,224!' : '34,-224! 236,10! 34,224!', 2.6)(pen);

/** 萧夜行 sees better by night than by day. He shot the rat that stole lamp oil from two hills away: he waited until it belched. */
export const xiaoyexing: Hero = {
  face: [312, 214],
  idle: {
    moments: [
      [0, {}],
      [1.6, { breath: 1, offArm: 3, nod: 2, flow: 4 }],
      [1.9, { nod: -7, breath: 1, flow: 4 }],
      [2.6, { nod: -7, breath: 0.6, flow: 1 }],
      [3.4, {}],
    ],
  },
  limbs: [
    {
      name: 'back',
      joint: [330, 300],
      draw: all(
        form(plume2, '300,300 280,420 290,560 330,640! 420,640 480,560! 500,470 440,360 390,300', { shade: 0 }),
        row(plume2, 318, 100, 60, 5),
        row(plume, 238, 96, 52, 5),
        row(plume2, 160, 92, 40, 4),
      ),
    },
    {
      name: 'hand',
      joint: [140, 302],
      guard: -36,
      draw: all(
        at(
          84,
          296,
          { turn: -2 },
          string,
          form(wood, '34,-230,8 4,-196,13 -14,-110,17 -4,-30,18 -4,30,18 -14,110,17 4,196,13 34,230,8', {
            shade: 5,
            ink: 2.2,
          }),
          form(gold, oval(34, -228, 8), { ink: 2, shade: 0 }),
          form(gold, oval(34, 228, 8), { ink: 2, shade: 0 }),
          form(leather, 'M-16-34H10V36H-16z', { ink: 2, shade: 4 }),
        ),
        at(84, 296, { turn: 4, scale: 1.02 }, fist(skin)),
      ),
    },
    {
      name: 'arm',
      joint: [268, 334],
      guard: 42,
      draw: all(
        form(leather, '200,318,58! 134,306,46!', {
          shade: 8,
          hem: true,
          hemWidth: 6,
          folds: '180,290 176,342 / 158,288 154,334',
        }),
        form(night, '284,338,86 236,330,78 192,318,72!', {
          shade: 16,
          folds: '260,322 236,330 214,322 / 256,350 230,350',
        }),
      ),
    },
    {
      name: 'hindLeg',
      joint: [356, 560],
      draw: all(
        at(430, 868, {}, boot(leather)),
        form(night, '346,540,100 396,640,88 428,752,62!', { shade: 16, folds: '366,600 396,640 410,690' }),
      ),
    },
    {
      name: 'frontLeg',
      joint: [296, 560],
      draw: all(
        at(186, 868, {}, boot(leather)),
        form(night, '300,540,100 232,640,86 188,752,62!', { shade: 16, folds: '276,590 236,640 210,690' }),
      ),
    },
    {
      name: 'skirt',
      joint: [322, 472],
      draw: form(
        night,
        '268,466! 244,550 214,630! 252,646 288,630! 322,652 358,634! 394,650 430,620! 404,550 376,466!',
        {
          hem: '214,630! 252,646 288,630! 322,652 358,634! 394,650 430,620!',
          shade: '334,470 360,560 350,660 450,650 400,470',
          folds: '284,490 266,560 246,620 / 320,490 316,570 310,630 / 350,490 374,560 390,620',
        },
      ),
    },
    {
      name: 'chest',
      joint: [322, 472],
      draw: all(
        form(skin, '292,262 294,290 282,302 316,344! 352,302 338,288 336,262', {
          ink: 2,
          shade: '286,260 344,260 346,288 316,304 290,288',
          shadeOpacity: 0.3,
        }),
        form(night, '284,298 256,322 252,390 268,474! 376,474! 388,390 384,326 350,298 316,342!', {
          shade: '352,300 366,390 346,480 410,480 400,310',
          folds: '268,410 280,436 294,450 / 376,400 360,430 350,446',
        }),
        at(316, 316, { scale: 0.88 }, collar(white, '#e2b458', 140)),
        form(leather, '264,446 300,458 346,458 380,444 382,472 346,486 300,486 266,474', { shade: 7 }),
        form(gold, oval(322, 472, 15, 14), { ink: 2.2, shade: 4 }),
      ),
    },
    {
      name: 'offHand',
      joint: [376, 312],
      draw: all(
        form(wood, 'M34 299H330V306H34z', { ink: 2, shade: 2 }),
        form(steel, 'M3 302L38 289L32 302L38 316z', { ink: 2, shade: 4 }),
        form(white, 'M286 300L300 286H338L324 300z', { ink: 1.8, shade: 0 }),
        form(white, 'M286 305L300 319H338L324 305z', { ink: 1.8, shade: 0 }),
        at(322, 303, { scale: 0.98 }, fist(skin)),
      ),
    },
    {
      name: 'offArm',
      joint: [376, 336],
      guard: -85,
      draw: all(
        form(night, '344,300 384,304 436,320 490,318 508,348 492,380 440,394 382,388 336,366', {
          shade: 14,
          folds: '350,350 390,364 430,362 / 372,326 396,340 420,344',
        }),
        form(night, '500,348 506,312 490,284 460,276 424,282! 428,342! 462,350 484,356', {
          shade: 10,
          folds: '486,300 480,320 464,332',
        }),
        form(leather, '436,312,64! 370,310,46!', {
          shade: 8,
          hem: true,
          hemWidth: 6,
          folds: '416,284 412,340 / 394,286 390,334',
        }),
      ),
    },
    {
      name: 'head',
      joint: [322, 276],
      draw: at(
        312,
        214,
        { turn: -3, scale: 1.04 },
        form(hair, '44,-50,40 86,-30,48 128,-44,38 176,-16,0', {
          line: HAIR_LINE,
          shade: 8,
          folds: '56,-50 90,-34 130,-36',
        }),
        form(hair, '46,-30,36 84,10,44 120,22,34 158,56,0', {
          line: HAIR_LINE,
          shade: 8,
          folds: '56,-20 88,12 124,28',
        }),
        form(gold, '46,-70! 70,-64 74,-22! 52,-18', { ink: 2.2, shade: 3 }),
        faceAt(0, 0, {
          shape: 'slender',
          skin,
          eyes: 'round',
          iris: ['#b8741a', '#ffd25e'],
          brows: 'proud',
          browColor: '#26386a',
          nose: 'soft',
          mouth: 'thin',
          blush: 0.6,
          hasEar: true,
        }),
        form(
          hair,
          '-45,20! -58,-14 -56,-40! -84,-66! -66,-68 -88,-100! -54,-88 -16,-82 26,-86 70,-112! 62,-82 90,-84! 64,-52 60,-20 54,12! 46,-6 40,-26! 28,-16 22,-38! 8,-14 -4,-42! -16,-14 -26,-40! -34,-14 -41,-4!',
          {
            line: HAIR_LINE,
            shade: '24,-110 42,-60 44,-20 60,20 84,-110',
            shadeOpacity: 0.32,
            shine: '-44,-40 -36,-62 -6,-72 -24,-56',
            folds:
              '-76,-92 -54,-74 -30,-62 / -70,-62 -54,-56 -40,-44 / 60,-100 44,-78 24,-64 / 76,-78 58,-62 / -4,-44 -2,-62 4,-72',
          },
        ),
      ),
    },
  ],
  scene: all(
    form(hill, '-10,868! 10,800 44,748 66,726 96,770 128,868!', { shade: 12, folds: '60,750 52,790 / 80,780 90,812' }),
    form(hill, '70,868! 96,820 124,796 156,830 176,868!', { shade: 0 }),
    glow(0xffd070, 92, 690, 44),
    cord('#8f8490', '38,720 18,712 14,690 28,682', 3.4),
    form(rat, '30,726 28,696 46,674 62,680 74,700 72,726', { ink: 2.2, shade: 0 }),
    form(rat, '44,680 46,660 62,652 80,660 92,672! 78,686 58,690', { ink: 2.2, shade: 0 }),
    form(rat, oval(50, 654, 10), { ink: 2, shade: 0 }),
    patch('#2a1f26', `${oval(70, 666, 3)}${oval(92, 672, 3.4)}`),
    form(gold, '74,716! 112,716! 104,728 82,728', { ink: 2, shade: 0 }),
    form(shades(0xfff6c0, 0xffb03a, 0xe0641e), '92,714 84,704 92,686! 100,704', { ink: 1.6, shade: 0 }),
    line('#8f8490', 'M104 654a6 6 0 1 0 .1 0M120 636a9 9 0 1 0 .1 0M142 610a12 12 0 1 0 .1 0', 2.4),
  ),
};
