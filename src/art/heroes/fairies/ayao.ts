/*
 * Draws a figure with a catapult and a basket of fruit on her head, along with a scene of two
 * large peaches and a small animal. Two helpers, peach and leaves, draw around their own zero and
 * are reused at many sizes, in the limbs as well as the scene. The animal is built once while the
 * module loads and itself calls peach, so the shades come first, then the helpers, then the
 * animal, then the record. The face field and the head's at share the point (276, 366) and have to
 * move together.
 */
import { swinging } from '../../figures/poses';
import { faceAt, skins } from '../../ink/face';
import { fist } from '../../ink/hands';
import { all, at, cord, fine, form, line, type Part, patch } from '../../ink/marks';
import { shoe } from '../../ink/wear';
import { oval } from '../../shapes';
import { type Shades, shades } from '../../theme';
import type { Hero } from '../Hero';

/**
 * Both hand limbs are listed before their arm limbs, so the sleeves are laid over the hands.
 * Swapping a pair would put the fist on top of its cuff.
 */
const skin = skins.rosy;
/**
 * The off arm is two pieces in this colour: the upper sleeve out to the elbow, then the forearm
 * folded back across it, which must come second. Cuff hems repeat the end points of the sleeve
 * outline, such as 376,446 and 376,490.
 */
const rose = shades(0xffd8cc, 0xf29a8c, 0xc0545c);
/**
 * The default colour of leaves, whose width stays at 17 either side whatever the length. At the
 * default 60 the widest points sit at 24 and the vein ends at 48; at 90 they move to 36 and 72,
 * giving a slimmer leaf. The belt repeats the middle value as '#84b850'.
 */
const leaf = shades(0xd2ec9c, 0x84b850, 0x3c7434);
/**
 * Passed to leaves to make the collar from seven petals. Each one's root shifts against its turn:
 * -80 starts at x 307.2 and 88 at about 250.1, so they spread along the neckline instead of
 * sprouting from one point.
 */
const white = shades(0xfffffa, 0xf8f2e8, 0xd4c4c0);
/**
 * The side buns are drawn before the face and the fringe after it, so the face overlaps the buns
 * and the fringe overlaps the brow.
 */
const hair = shades(0xd08466, 0x8c3c2c, 0x481a18);
/**
 * The head's basket follows its peaches and hides their lower parts. A front peach at y -106 with
 * scale 0.86 reaches down to about -73, above the basket's bottom at -48, so nothing shows
 * beneath. Weave and rim repeat the dark and middle values as strings.
 */
const wicker = shades(0xf6d894, 0xcc9a50, 0x7f5828);
/**
 * The fork's prongs end near (64, 373) and (128, 373) before its small tilt. The bands are drawn
 * in the off hand's limb with their own end points, (62, 378) and (130, 372), so moving the fork
 * means moving those too.
 */
const wood = shades(0xd6986a, 0x8a5230, 0x4e2c18);
/**
 * The default flesh of peach. Since turn comes after flesh in the parameters, a tilted unripe
 * peach has to name this shade explicitly, as the one in the off hand does.
 */
const unripe = shades(0xf4f8c0, 0xc4da74, 0x7a9c44);
/**
 * Chosen for two peaches in the basket and one on the ground. Whatever the flesh, peach divides
 * its ink by the square root of the scale: at 2.1 that gives about 1.52, which enlarges to 3.2
 * rather than 4.6. The scale must be above zero, or the division yields no usable width.
 */
const ripe = shades(0xffeedd, 0xf8bcae, 0xd4747a);
/**
 * The animal's tail repeats the middle value as '#94643f'. Its order matters: ears before the head
 * that covers their inner halves, then the peach, the pale bite over its edge, and last the paw
 * that holds it. Its base is at y 0, so at sets it directly on the ground line.
 */
const fur = shades(0xd0a27a, 0x94643f, 0x553420);
/**
 * Outlines both the buns and the fringe. It is separate from hair and has to be changed along with
 * it.
 */
const HAIR_LINE = '#2c0f0e';

/** The tip is above, the stalk below. */
const peach = (x: number, y: number, scale: number, flesh: Shades = unripe, turn = 0): Part =>
  at(
    x,
    y,
    { turn, scale },
    form(flesh, '2,-40! 14,-26 38,-12 40,14 22,34 0,38 -22,34 -40,14 -36,-12 -14,-26', {
      ink: 2.2 / scale ** 0.5,
      shade: 9,
      on: patch('#e8677a', '2,-60 -50,-30 -30,-10 -8,-20 8,-4 34,-14 54,-30', 0.6),
      folds: '2,-38 -8,-10 -4,20',
    }),
  );

const leaves = (x: number, y: number, turn: number, long = 60, color = leaf): Part =>
  at(
    x,
    y,
    { turn },
    form(color, `0,0! -17,${long * 0.4} 0,${long}! 17,${long * 0.4}`, {
      ink: 2.2,
      shade: 5,
      folds: `0,6 0,${long * 0.8}`,
    }),
  );

/** He has tasted one. */
const thief: Part = all(
  cord('#94643f', '26,-18 52,-26 60,-56 44,-70 34,-56', 8),
  form(fur, '-28,0! -32,-34 -18,-56 16,-56 30,-34 28,0!', { shade: 8 }),
  form(fur, `${oval(-38, -86, 12)}${oval(38, -86, 12)}`, { ink: 2.2, shade: 0 }),
  form(fur, oval(0, -88, 38, 36), { shade: 8 }),
  patch('#f6d4b4', '-28,-88 -16,-104 0,-96 16,-104 28,-88 20,-64 0,-58 -20,-64'),
  line('#2a1f26', '-22,-96! -10,-90! -22,-84! / 22,-96! 10,-90! 22,-84! / -8,-70 -3,-76 3,-70 8,-76', 3.2),
  peach(-34, -30, 0.56),
  patch('#fffbe0', oval(-46, -40, 9)),
  form(fur, oval(-20, -24, 10, 9), { ink: 2, shade: 0 }),
);

/** 阿夭 guards the peach garden. A year before the peaches were ripe the lamp went out, so she brings them as they are: sour, but they work. */
export const ayao: Hero = {
  face: [276, 366],
  ground: 716,
  idle: swinging(1.1, { nod: -4, y: 0 }, { nod: 4, breath: 1, arm: 4, offArm: -3, flow: 3 }),
  limbs: [
    {
      name: 'hindLeg',
      joint: [316, 576],
      draw: all(
        at(392, 722, {}, shoe(leaf, white, 40)),
        form(white, '310,570,84 356,624,84 388,684,44!', { shade: 12, folds: '340,610 364,640 380,664' }),
      ),
    },
    {
      name: 'frontLeg',
      joint: [252, 576],
      draw: all(
        at(192, 722, {}, shoe(leaf, white, 40)),
        form(white, '258,570,84 212,620,84 190,684,44!', { shade: 12, folds: '232,610 208,640 194,664' }),
      ),
    },
    {
      name: 'skirt',
      joint: [284, 540],
      draw: form(
        rose,
        '230,534! 202,584 184,618! 204,634 226,620! 250,646 280,624! 308,646 336,622! 360,634 380,616! 364,580 336,534!',
        {
          hem: '184,618! 204,634 226,620! 250,646 280,624! 308,646 336,622! 360,634 380,616!',
          hemColor: '#fffaf0',
          hemWidth: 8,
          shade: '300,540 330,590 330,660 400,650 380,580 340,534',
          folds: '244,556 226,590 220,614 / 276,560 274,610 / 316,556 332,590 336,612',
        },
      ),
    },
    {
      name: 'chest',
      joint: [284, 540],
      draw: all(
        form(rose, '240,440 214,456 216,506 230,548! 334,548! 344,506 344,456 318,440', {
          shade: '308,446 322,500 306,550 360,550 360,450',
          folds: '226,500 238,524 246,530 / 338,500 326,520 320,530',
        }),
        cord('#84b850', '228,540 258,550 306,550 336,538', 12),
        leaves(262, 548, 10, 50),
        ...[-80, -50, -22, 6, 34, 62, 88].map(turn => leaves(280 - turn * 0.34, 440, turn, 60, white)),
      ),
    },
    {
      name: 'hand',
      joint: [148, 488],
      draw: all(
        at(
          96,
          476,
          { turn: -4 },
          form(
            wood,
            '-8,64! -7,-40 -22,-60 -38,-100! -26,-106! -10,-76 0,-60 12,-76 26,-106! 38,-100! 22,-60 8,-40 9,64!',
            {
              ink: 2.2,
              shade: 4,
            },
          ),
        ),
        at(96, 476, { turn: 2, scale: 1.04 }, fist(skin)),
      ),
    },
    {
      name: 'arm',
      joint: [236, 470],
      draw: form(rose, '250,444 206,456 158,464! 160,514! 210,516 248,504', {
        hem: '158,464! 160,514!',
        hemColor: '#fffaf0',
        hemWidth: 16,
        shade: 10,
        folds: '230,466 204,478 184,480',
      }),
    },
    {
      name: 'offHand',
      joint: [362, 470],
      guard: 40,
      draw: all(
        fine(cord('#c9503f', '62,378! 300,470!', 4), cord('#c9503f', '130,372! 300,464!', 4)),
        peach(290, 466, 0.84, unripe, -70),
        at(322, 466, { turn: -2 }, fist(skin)),
      ),
    },
    {
      name: 'offArm',
      joint: [338, 470],
      guard: -40,
      draw: all(
        form(rose, '318,446 360,456 410,470 450,462 462,488 446,516 396,524 336,508', {
          shade: 12,
          folds: '350,476 384,492 410,494',
        }),
        form(rose, '456,494 464,466 450,444 416,440 376,446! 376,490! 412,500 440,504', {
          shade: 8,
          hem: '376,446! 376,490!',
          hemColor: '#fffaf0',
          hemWidth: 16,
          folds: '446,460 434,474 420,478',
        }),
      ),
    },
    {
      name: 'head',
      joint: [282, 430],
      draw: at(
        276,
        366,
        { turn: 5, scale: 1.06 },
        form(hair, `${oval(-58, -22, 24)}${oval(62, -18, 25)}`, { line: HAIR_LINE, shade: 7 }),
        leaves(-50, -2, 30, 34),
        leaves(56, 4, -30, 34),
        faceAt(0, 0, {
          shape: 'round',
          skin,
          eyes: 'round',
          iris: ['#5c3a1c', '#d09a4c'],
          brows: 'arched',
          browColor: '#6e2c20',
          nose: 'button',
          mouth: 'smile',
          marks: ['drop', 'freckles'],
          blush: 1.4,
        }),
        form(
          hair,
          '-49,8! -57,-24 -46,-60 0,-74 46,-60 59,-22 53,8! 44,-10 34,-30! 20,-22 4,-34! -12,-22 -30,-32! -40,-16 -44,-2!',
          {
            line: HAIR_LINE,
            shade: '24,-80 42,-44 40,-10 60,20 80,-80',
            shadeOpacity: 0.36,
            folds: '-28,-32 -22,-50 -6,-68 / 6,-36 6,-52 2,-68 / 34,-30 28,-52 10,-70',
          },
        ),
        leaves(-52, -112, 118, 52),
        leaves(56, -116, -112, 56),
        peach(-24, -142, 0.82, ripe, -8),
        peach(28, -144, 0.82, unripe, 10),
        peach(-52, -106, 0.86, unripe, -16),
        peach(2, -112, 0.9, unripe, 2),
        peach(54, -106, 0.86, ripe, 14),
        form(wicker, '-90,-94! 0,-84 92,-94! 76,-62 50,-48 -48,-48 -74,-62', {
          shade: 10,
          on: line(
            '#7f5828',
            '-84,-76 0,-68 86,-76 / -70,-60 0,-54 70,-60 / -60,-92 -52,-50 / -30,-90 -26,-48 / 0,-88 0,-48 / 30,-90 28,-48 / 60,-92 52,-50',
            3,
          ),
        }),
        cord('#cc9a50', '-92,-94 0,-83 94,-94', 9),
      ),
    },
  ],
  scene: all(
    leaves(286, 868, 150, 90),
    peach(180, 790, 2.1, unripe, -24),
    peach(392, 790, 2.1, ripe, 26),
    at(494, 868, { turn: 3 }, thief),
  ),
};
