/*
 * Describes a swordsman with a stack of logs on his back, as data: a face point, a resting sway
 * between two poses, limbs with their joints, and a small mountain as scene. Limbs are painted in
 * list order, so the load, cloak and long hair lie behind the body, and the head goes on last.
 * Skirt and chest share the joint 290, 440, which is also the point the chest is tilted about, so
 * the waist holds together. The face point and the place of the head are both 284, 172 and must
 * change together.
 */
import { swinging } from '../../figures/poses';
import { faceAt } from '../../ink/face';
import { fist } from '../../ink/hands';
import { all, at, cord, fine, form, line, type Part, patch, tilted } from '../../ink/marks';
import { boot, readied } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Hero } from '../Hero';

/**
 * Used for the face, both fists and the wedge of bare chest. That wedge is painted first in the
 * chest, and the crimson and coal cloth laid over it leave its opening.
 */
const skin = shades(0xf6dcc4, 0xdcae88, 0xa97455);
/**
 * The main cloth: trousers, sleeves and the outer panels of skirt and chest. The skirt panels come
 * after the crimson strip between them and overlap its edges, so no gap opens at the waist.
 */
const coal = shades(0x7c7f8e, 0x3a3c48, 0x15161e);
/**
 * Cloak, inner cloth and sword grip take it. The cord on the pommel repeats the middle value as a
 * literal and has to be changed by hand. That cord is turned by 176 inside a sword turned by 184,
 * which makes 360, so it hangs down although the sword points down too.
 */
const crimson = shades(0xe0664c, 0xa52d28, 0x4f1218);
/**
 * Passed to the face as well, so that the goatee matches the hair. The long tresses are a limb of
 * their own near the start of the list, because they must fall behind the shoulders while the
 * topknot and fringe move with the head.
 */
const hair = shades(0x74727e, 0x302f3a, 0x131219);
/**
 * The patch inside the gold buckle repeats the middle value as a literal, so that it looks like
 * the belt showing through. Change both together. The forearm pieces are painted before the
 * sleeves, whose ragged ends then hang over them.
 */
const leather = shades(0x8a8390, 0x4a4450, 0x221e28);
/**
 * The blade is drawn pointing up, from y -44 to a tip at -362, and the turn of 184 points it down.
 * The guard follows it and covers its lower end.
 */
const steel = shades(0xffffff, 0xcdd8e2, 0x74899c);
/**
 * Shared by the logs and the stick through the topknot, so the hairpin looks cut from the same
 * wood.
 */
const bark = shades(0xb98d62, 0x7a5438, 0x452c1e);
/**
 * Colours the cut ends of the logs and the flat top of the mountain, which is thereby drawn as a
 * stump. The growth rings on both repeat the dark value as a literal.
 */
const split = shades(0xffeec4, 0xe4bd80, 0xa67a44);
/**
 * The sheet is listed before the fist, so the fingers close over it. The fine strokes in the red
 * seal repeat the middle value, as if the paper showed through.
 */
const paper = shades(0xfffef6, 0xf6efdc, 0xd9c9a6);
/**
 * Its foot is at 868, the ground line of the boots. The snow starts at y 760, just above the
 * highest point of the rock at 762, so no bare edge is left along the top.
 */
const rock = shades(0xd5dbe0, 0x8f9aa4, 0x525c68);
/**
 * Each tree is a triangle built from the middle of its foot, 18 wide and 30 high: 22, 852 gives
 * corners at 13, 852, then 22, 822, then 31, 852.
 */
const pine = shades(0x8fb79a, 0x4a7a62, 0x234538);
/**
 * Begins at 60, -104, beside the end of the hairpin at 62, -104. Move one and the other has to
 * follow.
 */
const leaf = shades(0xc4e59a, 0x63a64a, 0x2b6238);
/**
 * Outline for the tresses, topknot and fringe. They sit in two limbs, so a shared value keeps the
 * drawing even between them.
 */
const HAIR_LINE = '#0e0d13';

/**
 * Draws a log 36 wide, centred on x, from top down to a fixed 170. For x 57 and top -206 the trunk
 * runs from 39 to 75. The oval end is centred on the trunk's upper edge and has to come after it
 * to hide the straight cut. The four logs behind stand 37 apart; the three in front are centred
 * near the gaps and have lower tops, so the ends behind still show. The bottoms are cut flat
 * because the cloak is painted over them.
 */
const log = (x: number, top: number): Part =>
  all(
    form(bark, `M${x - 18} ${top}V170H${x + 18}V${top}z`, { shade: 8, ink: 2.2 }),
    form(split, oval(x, top, 18, 11), { shade: 0, ink: 2.2 }),
    fine(line('#a67a44', oval(x, top, 9, 5), 1.8)),
  );

/** 厉寒锋 had to split wood for ten years; when it was done, half of the mountain was gone. He carries the bill: one mountain. */
export const lihanfeng: Hero = {
  face: [284, 172],
  idle: swinging(2.6, { flow: -3, nod: 2 }, { breath: 1, arm: 3, blade: -2, nod: -1, offArm: 4, flow: 5 }),
  limbs: [
    {
      name: 'back',
      joint: [300, 300],
      draw: all(
        at(
          398,
          306,
          { turn: 20 },
          ...[
            [-54, -186],
            [-17, -214],
            [20, -190],
            [57, -206],
            [-36, -150],
            [2, -168],
            [40, -142],
          ].map(([x, top]) => log(x, top)),
          cord('#d9b878', '-76,-86 -30,-74 30,-74 78,-88', 9),
          cord('#d9b878', '-76,-70 -30,-58 30,-58 78,-72', 9),
        ),
        form(
          crimson,
          '226,300 206,440 186,600 150,756! 190,746 206,788! 244,760 286,796! 330,764 380,800! 410,766 456,782! 476,748 540,742! 474,640 416,480 368,300',
          { shade: 0, folds: '290,560 284,660 290,760 / 330,560 344,660 376,760' },
        ),
      ),
    },
    {
      name: 'tresses',
      joint: [290, 150],
      draw: form(
        hair,
        '236,140 222,220 212,300 222,352! 240,330 250,362! 270,330 330,330 346,360! 360,328 376,344! 372,250 352,140',
        {
          line: HAIR_LINE,
          shade: 16,
        },
      ),
    },
    {
      name: 'hindLeg',
      joint: [328, 540],
      draw: all(
        at(356, 868, {}, boot(leather)),
        form(coal, '320,520,96 338,620,88 354,752,66!', {
          shade: 16,
          folds: '316,640 336,656 370,650 / 340,560 350,600 352,630',
        }),
      ),
    },
    {
      name: 'frontLeg',
      joint: [262, 540],
      draw: all(
        at(184, 868, {}, boot(leather)),
        form(coal, '266,520,96 216,620,90 184,752,66!', {
          shade: 16,
          folds: '196,640 220,656 254,640 / 256,560 240,600 236,630',
        }),
      ),
    },
    {
      name: 'skirt',
      joint: [290, 440],
      draw: all(
        form(crimson, '278,450! 262,540 254,640 262,700! 284,676 300,706! 310,620 308,540 306,450!', {
          shade: 12,
          folds: '284,480 276,560 274,640 / 296,480 296,560 292,650',
        }),
        form(coal, '222,436! 206,540 174,650 142,736! 170,730 178,762! 204,736 226,762! 246,650 266,540 276,436!', {
          hem: '276,436! 266,540 246,650 226,762!',
          shade: 18,
          shine: '218,480 196,570 170,660 206,560',
          folds: '238,470 220,570 190,680 / 256,480 244,560 224,660',
        }),
        form(coal, '306,436! 318,540 352,660 376,774! 400,744 430,770! 452,732 516,722! 448,620 394,520 364,436!', {
          hem: '306,436! 318,540 350,660 366,774!',
          shade: 18,
          folds: '330,470 352,570 392,700 / 350,480 388,580 442,690',
        }),
      ),
    },
    {
      name: 'hand',
      joint: [146, 430],
      draw: all(
        at(
          84,
          410,
          { turn: 184 },
          readied(
            172,
            form(steel, 'M-12-44L-10-330L0-362L10-330L12-44z', {
              shade: 'M0-380V-30H20V-380z',
              shadeOpacity: 0.4,
              ink: 2.2,
            }),
            line('#ffffff', 'M-5-60V-316', 2),
            form(gold, 'M-34-50C-16-42 16-42 34-50L26-28C10-34-10-34-26-28z', { ink: 2.2, shade: 0 }),
            form(crimson, 'M-7-32H7V40H-7z', { ink: 2.2, shade: 0 }),
            form(gold, oval(0, 46, 11), { ink: 2.2, shade: 0 }),
            at(0, 50, { turn: 176 }, readied(180, cord('#a52d28', '0,4 -16,30 -12,60 -20,92', 5))),
          ),
        ),
        at(84, 410, { turn: 8, scale: 1.14 }, fist(skin)),
      ),
    },
    {
      name: 'arm',
      joint: [232, 322],
      draw: all(
        form(leather, '202,440,62 136,427,48!', {
          shade: 12,
          hem: '142,400! 136,452!',
          folds: '176,410 170,434 174,460',
        }),
        form(
          coal,
          '250,300 214,306 196,340 180,376 148,400! 164,416 152,438! 176,446 174,470! 204,462 226,474! 250,420 262,350',
          {
            shade: 18,
            shine: '214,322 196,356 180,384 208,350',
            folds: '232,340 212,376 186,396 / 244,360 230,400 208,430',
          },
        ),
      ),
    },
    {
      name: 'chest',
      joint: [290, 440],
      draw: tilted(
        -2,
        290,
        440,
        form(skin, '258,232 260,276 244,296 288,396! 334,296 316,274 314,232', {
          ink: 2,
          shade: '250,226 320,226 322,274 290,292 254,272',
          shadeOpacity: 0.34,
          folds: '270,316 286,326 / 312,312 296,326 / 288,330 289,356',
        }),
        form(crimson, '244,288 262,350 292,420! 330,340 336,290! 350,330 330,450 244,450 232,330', {
          shade: 6,
          ink: 2,
        }),
        form(coal, '246,284 214,304 214,380 232,446! 276,446! 276,390 256,340', {
          hem: '276,446! 276,390 256,340 246,284',
          shade: 14,
          folds: '228,380 242,400 250,420',
        }),
        form(coal, '334,284 372,304 374,380 362,446! 302,446! 314,400 334,344', {
          hem: '302,446! 314,400 334,344 334,284',
          shade: 14,
          folds: '360,370 344,396 338,420',
        }),
        form(leather, '224,424 262,436 326,436 368,422 370,450 326,464 262,464 226,452', { shade: 8 }),
        form(gold, 'M268 428H314V472H268z', { ink: 2.2, shade: 5 }),
        patch('#4a4450', 'M279 439H303V461H279z'),
      ),
    },
    {
      name: 'offHand',
      joint: [428, 424],
      draw: all(
        at(
          492,
          408,
          { turn: 3 },
          form(paper, '-46,-16! 0,-12 46,-16! 42,60 46,136! 0,130 -46,138! -42,60', { ink: 2.2, shade: 8 }),
          line('#2a1f26', '-30,62! -14,34! -6,48! 8,22! 32,62!', 4.5),
          line('#2a1f26', '-26,84 28,82', 5),
          patch('#c23a2b', oval(22, 112, 10, 13)),
          fine(line('#f6efdc', 'M16 108Q22 102 28 108M16 114Q22 108 28 114M17 120Q22 115 27 120', 1.4)),
        ),
        at(492, 404, { isMirrored: true, scale: 1.14, turn: -6 }, fist(skin)),
      ),
    },
    {
      name: 'offArm',
      joint: [362, 322],
      draw: all(
        form(leather, '386,444,62 440,423,48!', { shade: 12, hem: '432,398! 442,448!' }),
        form(
          coal,
          '334,296 374,302 402,340 426,386 440,404! 424,416 436,438! 412,446 410,472! 386,462 364,474! 344,420 332,350',
          {
            shade: 18,
            folds: '360,330 384,366 408,400 / 350,360 366,400 384,436',
          },
        ),
      ),
    },
    {
      name: 'head',
      joint: [290, 236],
      draw: at(
        284,
        172,
        { turn: -3, scale: 1.05 },
        form(hair, '-18,-70 -28,-96 -8,-118 18,-116 32,-92 20,-68', {
          line: HAIR_LINE,
          shade: 9,
          folds: '-12,-80 -10,-98 4,-108',
        }),
        form(bark, '-58,-80,9 -10,-88,10 62,-104,7!', { ink: 2, shade: 0 }),
        form(leaf, '60,-104! 66,-122 84,-126! 82,-108 72,-100', { ink: 2, shade: 0 }),
        faceAt(0, 0, {
          shape: 'gaunt',
          skin,
          eyes: 'fierce',
          iris: ['#5a2a1c', '#c8702c'],
          brows: 'angry',
          browColor: '#26242e',
          nose: 'hooked',
          mouth: 'frown',
          beard: 'goatee',
          hair,
          marks: ['scar'],
          blush: 0,
          hasEar: true,
        }),
        form(
          hair,
          '-48,40! -60,-14 -46,-62 0,-82 44,-64 62,-16 60,60! 50,30 44,-14 24,-44 -2,-56! -6,-34 -20,-14 -36,-4! -36,-16 -32,-28! -42,-8',
          {
            line: HAIR_LINE,
            shade: '20,-84 40,-50 44,-10 60,70 80,-80',
            shadeOpacity: 0.34,
            shine: '-48,-34 -34,-60 0,-72 -22,-56 -38,-32',
            folds: '-2,-58 0,-68 4,-76 / 22,-48 22,-60 14,-72 / 46,-10 46,-34 34,-58 / -38,-20 -36,-40 -20,-62',
          },
        ),
      ),
    },
  ],
  scene: all(
    form(rock, '2,868! 14,836 24,820! 30,794 44,768! 60,776 80,762 100,772! 104,800 114,816! 118,844 130,868!', {
      shade: 14,
      folds: '52,790 44,816 46,836 / 74,800 66,822 / 94,790 104,826 106,846',
      on: patch('#f4f8fa', '36,760 110,760 104,796! 94,784 84,802! 74,786 62,806! 56,788 40,800!'),
    }),
    form(split, oval(72, 768, 30, 9), { ink: 2.2, shade: 0 }),
    fine(line('#a67a44', `${oval(72, 768, 19, 5)}${oval(72, 768, 8, 2)}`, 1.6)),
    ...[
      [22, 852],
      [40, 858],
      [104, 854],
      [116, 862],
    ].map(([x, y]) => form(pine, `${x - 9},${y}! ${x},${y - 30}! ${x + 9},${y}!`, { ink: 1.8, shade: 0 })),
  ),
};
