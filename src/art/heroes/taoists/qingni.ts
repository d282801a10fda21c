/*
 * Builds the Hero record for 青霓 while the module loads: a face point, an idle motion swung between
 * two poses, a list of limbs and a scene around her. Each limb pairs a joint with a drawing in the
 * same picture coordinates, so a limb that is moved needs its joint moved too. The list runs from
 * back to front: the great feather comes first, each sleeve follows its hand and hides the wrist,
 * and the head comes last. The head is drawn around its own (0, 0) and put at (258, 206), which is
 * also the face point, so those two places must stay equal.
 */
import { swinging } from '../../figures/poses';
import { faceAt, skins } from '../../ink/face';
import { fist, wave } from '../../ink/hands';
import { all, at, cord, fine, form, line, type Part } from '../../ink/marks';
import { collar, feather, letter, shoe } from '../../ink/wear';
import { shades } from '../../theme';
import type { Hero } from '../Hero';

/**
 * Shared by the neck in 'chest', the waving off hand, the fist and the face. They sit in four
 * different limbs, so the tone is chosen once here to keep them from drifting apart.
 */
const skin = skins.fair;
/**
 * Three tones from light to dark, the order that the sets below keep as well. Skirt, bodice and
 * both sleeves take this one set, so four separate limbs read as a single dress. The cords at the
 * two ankles repeat the middle tone as '#67b99a' and do not follow a change made here.
 */
const jade = shades(0xd2f3e2, 0x67b99a, 0x23695a);
/**
 * For the great feather in 'back' alone, which is laid flat by a turn of -90. The small feather in
 * her hair takes white instead, so a change here leaves the head as it is.
 */
const plume = shades(0xf0fff6, 0x8fdcb6, 0x2c8a70);
/**
 * Serves the trousers, the underskirt, the sash, the collar, the second colour of the shoes and
 * the small feather in the hair. Being nearly neutral, it parts the jade pieces from one another
 * where they meet.
 */
const white = shades(0xfffffa, 0xf3f1e8, 0xc4cfd0);
/**
 * Read by braid as well as by the first form of 'tresses' and the hair on the head. The Hero below
 * calls braid while the module loads, so this set and HAIR_LINE must both have their values before
 * that point.
 */
const hair = shades(0x9fcfa6, 0x457a5c, 0x1d4030);
/**
 * First colour of both shoes, with white as the second. The two feet differ in their place and
 * turn alone: the hind one is tipped by -68, the front one stands level at y 814.
 */
const slipper = shades(0x6fa08e, 0x35695c, 0x1b3f38);
/**
 * Bag and flap in 'chest'. The two letters are listed before them, so the leather covers their
 * lower ends and they seem to stick out of the bag. The strap is a cord with the middle tone
 * written out as '#98613a', and has to be changed by hand along with this set.
 */
const leather = shades(0xdca476, 0x98613a, 0x573420);
/**
 * Colours all five letters: two in the bag, one in the raised hand and two in the air. Their
 * scales run from 0.62 to 1.08, the largest being the one she holds out.
 */
const paper = shades(0xfffef6, 0xf6efdc, 0xd9c9a6);
/**
 * Outline for each piece of hair, darker than the darkest hair tone so that the overlapping
 * strands stay apart. In braid a knot becomes two such pieces: [494, 166, -22, 0.82] gives one at
 * x 502 turned to -56 and one at x 494 turned to 12. The nine knots therefore make eighteen
 * pieces, and their scale grows from 0.82 at the tip to 1.3 near the head.
 */
const HAIR_LINE = '#12271e';

/** One strand over the other, from the end to the head. */
const braid = (...knots: readonly (readonly [x: number, y: number, turn: number, scale: number])[]): Part =>
  all(
    ...knots.flatMap(([x, y, turn, scale]) =>
      [-1, 1].map(way =>
        at(
          x + (way < 0 ? 8 : 0),
          y,
          { turn: turn + way * 34, scale },
          form(hair, `-17,${way * 8}! -4,${way * 8 - 11} 18,${way * 8 - 4} 20,${way * 8 + 4} -2,${way * 8 + 11}`, {
            line: HAIR_LINE,
            shade: 4,
            ink: 2,
          }),
        ),
      ),
    ),
  );

/** 青霓 delivers with the wind, on a feather of her own. One letter bears no address; she asks everybody. */
export const qingni: Hero = {
  face: [258, 206],
  idle: swinging(1.9, { lean: -2, flow: -2 }, { y: 9, lean: 3, offArm: 9, arm: 5, flow: 12, breath: 1 }),
  limbs: [
    {
      name: 'back',
      joint: [280, 800],
      draw: at(520, 812, { turn: -90 }, feather(plume, 490, 44, 70)),
    },
    {
      name: 'tresses',
      joint: [290, 150],
      draw: all(
        form(hair, '508,150! 530,130 556,128! 548,148 560,164! 536,168 520,180!', { line: HAIR_LINE, shade: 5 }),
        braid(
          [494, 166, -22, 0.82],
          [472, 176, -6, 0.9],
          [446, 179, 10, 0.98],
          [420, 173, 24, 1.04],
          [394, 159, 32, 1.1],
          [368, 143, 32, 1.16],
          [340, 130, 20, 1.22],
          [312, 126, 6, 1.28],
          [286, 134, -6, 1.3],
        ),
        cord('#f0f5ea', '508,146 504,164 508,180', 6),
      ),
    },
    {
      name: 'hindLeg',
      joint: [306, 510],
      draw: all(
        at(524, 656, { turn: -68 }, shoe(slipper, white)),
        form(white, '292,496,104 356,570,94 420,616,72 466,636,46', {
          shade: 18,
          folds: '336,530 372,566 404,588 / 440,606 446,622 442,642 / 330,560 362,596 400,620',
        }),
        cord('#67b99a', '470,612 462,636 454,658', 6),
      ),
    },
    {
      name: 'frontLeg',
      joint: [256, 510],
      draw: all(
        at(240, 814, {}, shoe(slipper, white)),
        form(white, '282,494,108 232,584,100 214,668,86 238,760,48', {
          shade: 20,
          shine: '216,560 190,620 184,664 206,616',
          folds: '252,548 226,596 214,640 / 214,712 236,720 254,712 / 244,640 236,664 212,684',
        }),
        cord('#67b99a', '214,758 238,766 262,758', 6),
      ),
    },
    {
      name: 'skirt',
      joint: [280, 440],
      draw: all(
        form(white, '318,436! 380,450 440,434 500,446 552,424! 540,450 520,466! 470,478 410,472 330,470!', {
          shade: 8,
          folds: '340,452 400,462 460,452 510,456',
        }),
        form(
          jade,
          '234,430! 214,486 184,548! 214,564 246,556 274,574 310,562 344,578 384,560 430,566 478,530! 420,510 370,476 328,430!',
          {
            hem: '184,548! 214,564 246,556 274,574 310,562 344,578 384,560 430,566 478,530!',
            shade: '280,440 300,520 290,600 500,600 490,520 340,430',
            shine: '228,460 212,504 198,536 222,504',
            folds:
              '244,450 232,500 212,546 / 270,450 272,500 266,552 / 300,450 324,500 334,552 / 320,450 360,500 410,546',
          },
        ),
      ),
    },
    {
      name: 'chest',
      joint: [280, 440],
      draw: all(
        form(skin, '248,252 250,276 238,294 272,330! 310,294 296,276 294,250', {
          ink: 2,
          shade: 'M240 246H304V274C286 292 262 294 240 270z',
          shadeOpacity: 0.34,
        }),
        form(jade, '240,290 216,312 226,366 238,400 234,440! 328,440! 324,400 338,362 344,314 314,290 272,330!', {
          shade: '306,296 312,380 296,450 350,450 350,300',
          folds: '230,350 242,372 248,396 / 328,360 318,382 314,404',
        }),
        at(272, 312, { scale: 0.84 }, collar(white, '#e2b458', 140)),
        form(white, '232,420 260,432 302,432 330,420 334,448 302,460 258,460 230,448', {
          shade: 7,
          folds: '238,434 262,444 302,444 326,434',
        }),
        cord('#98613a', '232,302 270,370 340,450', 8),
        at(372, 462, { turn: -14, scale: 0.7 }, letter(paper)),
        at(398, 474, { turn: 16, scale: 0.7 }, letter(paper)),
        form(leather, '334,462 374,470 420,464! 428,510 416,540 374,546 338,536 328,506!', { shade: 12 }),
        form(leather, '332,460 374,470 422,462! 418,492 376,512 336,490', { shade: 5, ink: 2 }),
        line('#e2b458', '340,486 376,504 414,488', 2.6),
      ),
    },
    {
      name: 'offHand',
      joint: [446, 340],
      draw: at(480, 326, { turn: 72 }, wave(skin)),
    },
    {
      name: 'offArm',
      joint: [326, 320],
      draw: form(
        jade,
        '314,294 352,306 398,334 442,316! 440,340 452,362! 480,392 506,408 540,404! 520,440 470,452 420,432 372,398 328,372 310,340',
        {
          hem: '442,316! 440,340 452,362! 480,392 506,408 540,404!',
          shade: 14,
          folds: '340,324 376,350 410,356 / 350,350 400,386 450,412 / 430,360 450,392 480,418',
        },
      ),
    },
    {
      name: 'hand',
      joint: [124, 312],
      draw: all(at(52, 254, { turn: -16, scale: 1.08 }, letter(paper)), at(66, 300, { scale: 1.04 }, fist(skin))),
    },
    {
      name: 'arm',
      joint: [238, 318],
      draw: form(
        jade,
        '256,294 206,306 160,312 126,288! 128,312 120,336! 140,376 186,408 250,424! 238,396 246,372 262,350',
        {
          hem: '126,288! 128,312 120,336! 140,376 186,408 250,424!',
          shade: '250,330 190,350 140,344 180,420 260,430 270,340',
          shine: '238,304 200,314 160,320 200,322',
          folds: '236,322 196,332 160,330 / 236,344 200,356 160,350 / 226,366 200,376 180,380',
        },
      ),
    },
    {
      name: 'head',
      joint: [272, 264],
      draw: at(
        258,
        206,
        { turn: -6 },
        faceAt(0, 0, {
          shape: 'soft',
          skin,
          eyes: 'kind',
          iris: ['#2c6a50', '#8fd0a6'],
          brows: 'arched',
          browColor: '#2c4f3c',
          nose: 'button',
          mouth: 'smile',
          marks: ['freckles'],
          hasEar: true,
        }),
        form(
          hair,
          '-45,18! -58,-14 -46,-56 -6,-77 38,-70 60,-38 64,-8 88,10! 66,12 58,34! 48,8 44,-14! 18,-20 -2,-34 -16,-50! -22,-30 -36,-18 -42,2!',
          {
            line: HAIR_LINE,
            shade: '20,-80 42,-44 44,-10 60,40 90,20 70,-80',
            shadeOpacity: 0.32,
            shine: '-44,-30 -34,-56 0,-68 -22,-54 -36,-32',
            folds: '-16,-50 -10,-62 4,-70 / 6,-32 14,-50 16,-66 / 34,-20 38,-40 30,-62',
          },
        ),
        at(-30, -52, { turn: -38 }, feather(white, 74, 11)),
        fine(line('#c23f2f', '-36,-46 -26,-56', 5)),
      ),
    },
  ],
  scene: all(
    line('#9fd2c2', '400,64 450,50 500,60 506,82 484,88 / 20,420 60,408 96,418 / 20,700 70,690 110,704', 4.5, 0.8),
    at(474, 258, { turn: 24, scale: 0.8 }, letter(paper)),
    at(420, 722, { turn: -20, scale: 0.62 }, letter(paper)),
  ),
};
