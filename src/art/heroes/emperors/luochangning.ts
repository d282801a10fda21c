/*
 * Builds one standing figure as a Hero record: limbs listed from back to front, an idle pose that
 * swings between two settings, and a separate scene beside the feet. The shades and the radish
 * helper are used while the module loads, so they must be declared above the record or loading
 * throws. Limb outlines use whole-picture coordinates, while the head and the radishes are drawn
 * around their own zero and put in place by at. The head's at and the face field both say (266,
 * 206), so move them together.
 */
import { swinging } from '../../figures/poses';
import { faceAt, skins } from '../../ink/face';
import { fist, palm } from '../../ink/hands';
import { all, at, cord, form, line, type Part, patch } from '../../ink/marks';
import { collar, cuff, shoe } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Hero } from '../Hero';

/**
 * Neck, face, forearms and hands sit in different limbs but take this one value, so no colour seam
 * shows where they meet.
 */
const skin = skins.fair;
/**
 * The values run light, middle, dark. The middle one is written again as '#c2352f' for the
 * banner's hem and the cord round the jar, which don't follow a change here. The skirt's hem
 * likewise repeats the seven lower points of its outline, from 172,822 to 426,822, so an edit to
 * that edge has to be made in both strings.
 */
const red = shades(0xf58c74, 0xc2352f, 0x6c1a26);
/**
 * Serves the apron, its waistband and the cloth over the jar. The waistband belongs to the chest
 * limb, which comes after the skirt, and spans about y 424 to 462, so it covers the join where the
 * apron starts at 444. Both limbs turn on the same joint, (284, 440), which keeps that join
 * covered.
 */
const apron = shades(0xeaf6fa, 0x9cc4d2, 0x4a7c90);
/**
 * Slightly warm in its middle value. The sleeve cords and the apron's hem use a plain '#ffffff'
 * instead, so tinting this changes the collar, shoes and radish roots but not those.
 */
const white = shades(0xffffff, 0xf8f2ea, 0xd0c4bc);
/**
 * Used on both sides of the face: the topknot is drawn before faceAt, the front hair after it so
 * that it lies over the forehead. The crown's spikes come before the topknot, whose top at about
 * -116 hides their base at -100.
 */
const hair = shades(0x7a7488, 0x312c3a, 0x151219);
/**
 * The stripe on the jar repeats the light value as '#d69a68'. Its ends at x 330 and 500 lie
 * outside the body, which spans 344 to 484, so keep it longer than the jar if the jar is widened.
 * The palm is drawn last and so lies over the glaze.
 */
const glaze = shades(0xd69a68, 0x844c30, 0x42241a);
/**
 * Colours the seal, the cuffs and the knobs of the rod. The seal's two pieces meet at y 332 and
 * must move together. The lower rod runs from y 330 to 466 and its knobs, of radius 11, are
 * centred on 326 and 470, so they cover both cut ends.
 */
const jade = shades(0xe0f8e2, 0x8ccba8, 0x3f8468);
/**
 * The banner's cloth passes hem: true rather than a list of points, so its edge has no second copy
 * to maintain. The red tag, the rods and the fist follow it in the list and lie over it.
 */
const silk = shades(0xfff8cc, 0xf6d468, 0xbc8a2c);
/**
 * Besides the shoes, this makes the banner's crossbar and handle. The handle is 14 wide, from x 92
 * to 106, and the fist at (100, 398) is drawn after it so the fingers close over the wood.
 */
const ink = shades(0x7a7488, 0x3a3444, 0x191620);
/**
 * The basket's weave repeats the dark value as '#7f5828' and its rim the middle one as '#cc9a50'.
 * The rim also retraces the outline's three top points. The basket must stay after the radishes in
 * the scene, since it is what hides their lower ends.
 */
const straw = shades(0xf6d894, 0xcc9a50, 0x7f5828);
/**
 * In a radish the leaves come first and end at -14, while the root starts at -20, so the root
 * covers the stalk. Before its slight tilt, the one at (96, 776) has its crown at 756 and its tip
 * at 836, between the basket's rim at about 812 and its bottom at 868.
 */
const leaf = shades(0xd2ec9c, 0x84b850, 0x3c7434);
/**
 * A plain string, because the line option takes one colour. It isn't derived from hair, so
 * recolour both; it is darker than hair's darkest value, which keeps the locks outlined within
 * their own shadow.
 */
const HAIR_LINE = '#100d14';

const radish = (x: number, y: number, turn: number): Part =>
  at(
    x,
    y,
    { turn },
    form(leaf, '0,-14! -22,-34 -26,-62! -8,-48 2,-72! 10,-48 28,-60! 22,-32', { ink: 2.2, shade: 4 }),
    form(white, '-18,-6 0,-20 18,-6 14,30 0,60 -14,30', { ink: 2.2, shade: 6 }),
  );

/** 罗长宁 gave three orders as empress: lower the taxes, lower them again, and no more empress. Her people brought the seal after her. It presses pickles. */
export const luochangning: Hero = {
  face: [266, 206],
  idle: swinging(3, { arm: -2, blade: -2 }, { arm: 4, blade: 4, breath: 1, offArm: 2, nod: 2, flow: 3 }),
  limbs: [
    { name: 'hindLeg', joint: [330, 640], draw: at(346, 868, {}, shoe(ink, white, 60)) },
    { name: 'frontLeg', joint: [250, 640], draw: at(228, 868, {}, shoe(ink, white, 60)) },
    {
      name: 'skirt',
      joint: [284, 440],
      draw: all(
        form(
          red,
          '236,434! 222,540 194,690 172,822! 208,840 246,824 286,844 328,826 370,846 426,822! 422,700 384,560 330,434!',
          {
            hem: '172,822! 208,840 246,824 286,844 328,826 370,846 426,822!',
            hemWidth: 26,
            shade: '320,440 370,580 380,860 450,850 440,700 350,440',
            folds: '214,640 200,740 194,810 / 350,560 378,680 388,810 / 330,620 346,720 348,810',
          },
        ),
        form(apron, '240,444! 228,540 210,690! 244,708 290,700 340,712! 344,560 322,444!', {
          hem: '210,690! 244,708 290,700 340,712!',
          hemColor: '#ffffff',
          hemWidth: 9,
          shade: '300,450 318,570 312,720 360,720 350,450',
          folds: '252,480 240,580 232,680 / 280,500 276,600 272,690 / 306,480 322,590 322,690',
        }),
      ),
    },
    {
      name: 'chest',
      joint: [284, 440],
      draw: all(
        form(skin, '250,240 254,280 236,296 276,350! 316,296 300,280 298,240', {
          ink: 2,
          shade: 'M244 238H306V272C288 292 266 290 244 264z',
          shadeOpacity: 0.34,
        }),
        form(red, '240,296 214,316 222,372 240,410 236,446! 332,446! 330,408 346,366 346,316 314,294 276,342!', {
          shade: '310,300 322,380 304,450 360,450 360,310',
          folds: '230,376 248,406 254,430 / 340,370 320,400 316,426',
        }),
        at(276, 318, { scale: 0.92 }, collar(white, '#dfa944', 134)),
        form(apron, '232,424 262,434 306,434 334,422 338,450 308,462 262,462 234,452', {
          shade: 7,
          folds: '240,440 270,448 306,448 330,438',
        }),
      ),
    },
    {
      name: 'offArm',
      joint: [332, 326],
      draw: all(
        form(skin, '416,360,46 486,398,46 506,450,42 488,514,34!', { shade: 8 }),
        form(red, '318,298 356,302 404,326 446,352! 440,378 420,398! 372,396 336,372', {
          hem: '446,352! 440,378 420,398!',
          hemWidth: 12,
          shade: 12,
          folds: '346,326 384,350 414,358 / 350,350 380,368 404,374',
        }),
        cord('#ffffff', '334,300 350,336 346,372', 8),
      ),
    },
    {
      name: 'offHand',
      joint: [490, 510],
      draw: all(
        form(glaze, '366,386 350,420 344,470 362,520 398,542 440,540 472,514 484,466 476,418 458,386', {
          shade: 16,
          shine: '360,430 356,470 368,504 372,460',
          on: line('#d69a68', '330,424 380,434 440,434 500,420', 5),
        }),
        form(apron, '356,378! 352,400 372,394 386,408 404,396 424,408 440,394 462,402 470,378! 412,364', {
          ink: 2.2,
          shade: 5,
        }),
        cord('#c2352f', '362,382 412,392 464,382', 5),
        form(jade, '378,332! 444,332! 448,372! 374,372!', { ink: 2.2, shade: 8 }),
        form(jade, '386,332 388,314 398,300 412,304 426,296 438,310 436,332', {
          ink: 2.2,
          shade: 5,
          folds: '398,316 404,322 410,316',
        }),
        at(434, 530, { turn: -30, scale: 1.06 }, palm(skin), cuff(jade)),
      ),
    },
    {
      name: 'arm',
      joint: [230, 326],
      draw: all(
        form(skin, '190,400,42 150,410,32!', { shade: 6 }),
        form(red, '250,298 214,304 186,340 166,372! 176,400 202,424! 240,400 254,352', {
          hem: '166,372! 176,400 202,424!',
          hemWidth: 12,
          shade: 12,
          folds: '228,330 204,366 192,382 / 238,352 220,384 208,396',
        }),
        cord('#ffffff', '244,302 226,336 236,372', 8),
      ),
    },
    {
      name: 'hand',
      joint: [152, 410],
      draw: all(
        form(silk, '98,392,84! 80,390,84 48,350,78 50,282,70 94,222,68 128,152,62 88,84,56!', {
          shade: 9,
          hem: true,
          hemColor: '#c2352f',
          hemWidth: 9,
          on: line(
            '#6a4a24',
            '58,330! 30,318! / 60,312! 34,298! / 66,296! 44,280! / 96,244! 76,222! / 108,230! 90,208! / 120,214! 102,190!',
            4,
          ),
        }),
        form(red, '92,116! 118,108! 126,134! 100,142!', { ink: 1.8, shade: 0 }),
        form(ink, '52,92! 120,66! 124,76! 56,102!', { ink: 2, shade: 0 }),
        form(jade, `${oval(52, 97, 9)}${oval(124, 70, 9)}`, { ink: 2, shade: 0 }),
        form(ink, '92,330! 106,330! 106,466! 92,466!', { ink: 2.2, shade: 3 }),
        form(jade, `${oval(99, 326, 11)}${oval(99, 470, 11)}`, { ink: 2, shade: 3 }),
        at(100, 398, { scale: 1.04 }, fist(skin), cuff(jade)),
      ),
    },
    {
      name: 'head',
      joint: [276, 264],
      draw: at(
        266,
        206,
        { turn: 4 },
        form(gold, '6,-100! -16,-130 -14,-166! 2,-146 10,-178! 22,-146 38,-170! 38,-134 24,-100!', {
          shade: 6,
          folds: '8,-106 -4,-140 / 12,-106 12,-150 / 18,-106 28,-140',
        }),
        form(hair, '-32,-66 -42,-92 -22,-114 22,-116 44,-94 36,-64', {
          line: HAIR_LINE,
          shade: 9,
          folds: '-24,-72 -26,-94 -8,-108 / 20,-72 24,-94 8,-110',
        }),
        faceAt(0, 0, {
          shape: 'long',
          skin,
          eyes: 'stern',
          iris: ['#4a2c24', '#a86a4c'],
          brows: 'arched',
          browColor: '#2c2734',
          nose: 'bridge',
          mouth: 'lips',
          marks: ['flame'],
          age: 'tired',
          hasEar: true,
        }),
        form(
          hair,
          '-44,8! -54,-22 -44,-60 0,-78 46,-62 58,-24 52,16! 44,-2 40,-22! 24,-40 -2,-56! -20,-44 -36,-26! -40,-8',
          {
            line: HAIR_LINE,
            shade: '24,-82 42,-44 46,20 80,20 70,-80',
            shadeOpacity: 0.36,
            shine: '-46,-26 -36,-52 -6,-68 -26,-50 -36,-32',
            folds: '-30,-34 -22,-54 -6,-70 / 26,-42 22,-60 8,-72',
            on: patch('#c8c4cc', '2,-80 14,-50 40,-24 50,-20 30,-60'),
          },
        ),
        form(gold, '-4,-62! -30,-66 -62,-92 -92,-88! -76,-74 -84,-60! -62,-56 -40,-42 -14,-46', {
          ink: 2.2,
          shade: 5,
          folds: '-20,-56 -50,-66 -76,-80 / -20,-52 -50,-56 -70,-62',
        }),
        form(gold, '8,-62! 34,-66 66,-92 96,-88! 80,-74 88,-60! 66,-56 44,-42 18,-46', {
          ink: 2.2,
          shade: 5,
          folds: '24,-56 54,-66 80,-80 / 24,-52 54,-56 74,-62',
        }),
        form(gold, '-14,-50! -14,-76 -4,-98 10,-96 14,-84 24,-80! 16,-74 18,-50!', { ink: 2.2, shade: 4 }),
        patch('#2a1f26', oval(6, -88, 2.4)),
        form(red, oval(2, -58, 7), { ink: 1.8, shade: 0 }),
        line('#dfa944', 'M-84-58V-20M90-58V-16', 3),
        form(red, `${oval(-84, -14, 6)}${oval(90, -10, 6)}`, { ink: 1.8, shade: 0 }),
      ),
    },
  ],
  // The next jar.
  scene: all(
    radish(64, 782, -24),
    radish(96, 776, -4),
    radish(128, 784, 18),
    form(straw, '26,800! 96,812 166,800! 152,862 136,868 56,868 40,862', {
      shade: 10,
      on: line(
        '#7f5828',
        '20,826 96,838 172,826 / 30,850 96,860 162,850 / 60,800 66,870 / 96,806 96,870 / 132,800 126,870',
        3,
      ),
    }),
    cord('#cc9a50', '26,800 96,812 166,800', 8),
  ),
};
