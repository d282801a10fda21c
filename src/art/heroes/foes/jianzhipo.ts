/*
 * Draws an old woman who holds a large pair of scissors with both hands, with three paper figures
 * standing behind her. The flag given to family chars the three together, and the one given to
 * head changes her expression; the hero uses false for draw and true for hurt. The scissors belong
 * to the limb of one hand, while the second fist is a limb of its own, placed by number to meet
 * the other handle. The paper figures come first in the limb list and the head last, so she stands
 * in front of them.
 */
import { swinging } from '../../figures/poses';
import { faceAt, skins } from '../../ink/face';
import { fist } from '../../ink/hands';
import { all, at, cord, form, line, type Part, patch } from '../../ink/marks';
import { linen } from '../../ink/stuffs';
import { collar, shoe, throat } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Hero } from '../Hero';

const skin = skins.pale;
/**
 * The middle tone is typed again as '#b83a30' for the features of the paper people, the dog's eye
 * and the holes in the apron, among others, so she and her paper share one red only while these
 * are kept equal.
 */
const robe = shades(0xf08a70, 0xb83a30, 0x6a1a20);
const hair = shades(0xffffff, 0xe2e2e6, 0xa4a6b4);
/**
 * The middle tone returns as '#c9d4de' in the bright stroke of the hairpin, which makes it look
 * like the same metal as the scissors.
 */
const steel = shades(0xffffff, 0xc9d4de, 0x74869a);
const paper = shades(0xffffff, 0xf8f1e2, 0xd6c8ae);
const slipper = shades(0x6d5a62, 0x3c2c36, 0x1c1218);

/**
 * One half of the scissors, blade and handle together, with the pivot at the origin. Turning it
 * sends the two ends to opposite sides: at 15 the tip, 352 above, moves about 91 to the right
 * while the handle moves to the left. The opening in the handle is not a hole but an oval in a
 * pale paint, so what lies behind the scissors does not show through it.
 */
const blade = (turn: number): Part =>
  at(
    0,
    0,
    { turn },
    form(steel, '-16,30! -20,-60 -14,-200 0,-352! 20,-200 20,-60 16,30!', {
      shade: 9,
      shine: '-12,-60 -8,-190 0,-300 -14,-190',
    }),
    form(steel, 'M-9 20C-12 70-24 84-30 110C-40 150 30 150 20 110C14 84 12 70 9 20z', { shade: 0 }),
    patch('#efe6d2', oval(-5, 116, 14, 17)),
    line('#2a1f26', oval(-5, 116, 14, 17), 3),
  );

/**
 * The halves cross at 30 degrees, which puts the tips about 182 apart, and the gold rivet comes
 * last to cover the crossing. The hero places the pair at 156, 470 with a turn of -4, which brings
 * the handle openings to about 129, 583 and 189, 581; the fists at 130, 592 and 196, 590 are set
 * close to these. Another angle here would leave the hands beside the handles.
 */
const scissors = all(blade(15), blade(-15), form(gold, oval(0, 0, 13), { ink: 2.2, shade: 4 }));

/** Cut out in one go: the fold runs through the middle. */
const cutOut = (x: number, high: number, isBurnt: boolean): Part =>
  at(
    x,
    866,
    { scale: high / 200 },
    form(
      paper,
      '0,-200 -26,-192 -34,-166 -22,-144! -58,-132 -74,-96! -52,-92! -34,-104! -32,-60! -44,0! -12,0! 0,-44! 12,0! 44,0! 32,-60! 34,-104! 52,-92! 74,-96! 58,-132 22,-144! 34,-166 26,-192',
      { hem: true, hemColor: '#c8402f', hemWidth: 7, shade: '4,-210 80,-210 80,0 4,0', shadeOpacity: 0.14 },
    ),
    line('#b83a30', 'M-16-172v5M14-172v5M-10-154q9 8 18 0M0-120V-60', 4),
    patch('#e2786a', `${oval(-18, -158, 5)}${oval(18, -158, 5)}`, 0.7),
    isBurnt ? patch('#3a2a28', '-80,-90! -40,-110 -20,-84 10,-104 30,-80 80,-104! 80,10! -80,10!', 0.92) : all(),
  );

/**
 * In cutOut the burn is added over a finished figure; here the last patch is either the eye or the
 * burn. Colour and outline are picked by the same flag and must switch together, and a burnt dog
 * has no eye. The dog is drawn at its final size, while cutOut draws at 200 high and scales: 330
 * gives 1.65 and 190 gives 0.95, and since the burn lies inside that group it takes the same share
 * of both people.
 */
const dog = (isBurnt: boolean): Part =>
  at(
    462,
    868,
    {},
    form(
      paper,
      '-58,0! -56,-44 -78,-56! -70,-84! -54,-76 -40,-92! -30,-66 30,-62 44,-92 58,-88! 46,-50 40,0! 22,0! 16,-26! -26,-26! -34,0!',
      {
        hem: true,
        hemColor: '#c8402f',
        hemWidth: 6,
        shade: 6,
      },
    ),
    patch(
      isBurnt ? '#3a2a28' : '#b83a30',
      isBurnt ? '-70,0! -60,-34 0,-40 60,-30! 60,10! -70,10!' : oval(-56, -66, 3.5),
    ),
  );

/** Husband, son and dog. */
const family = (isBurnt: boolean): Part => all(cutOut(444, 330, isBurnt), cutOut(520, 190, isBurnt), dog(isBurnt));

/**
 * The flag picks eyes, brows and mouth; place and turn stay, and the hero's face point repeats 296
 * and 432. The hairpin is one stroke drawn twice, 7 wide in dark and then 3 wide in light, which
 * leaves a dark edge of 2 on either side; in the other order the light stroke would vanish. The
 * flower is a single petal turned in six steps of 60 degrees about -40, -70, which closes the
 * circle, and it comes after the front hair so that it sits on top.
 */
const head = (isHurt: boolean): Part =>
  at(
    296,
    432,
    { scale: 1.22, turn: -6 },
    form(hair, '-20,-62 -50,-84 -44,-116 -12,-128 8,-112 34,-130 62,-110 58,-78 30,-60', {
      line: '#6b6670',
      shade: 10,
      folds: '-30,-80 -26,-104 -8,-112 / 38,-76 44,-98 30,-112',
    }),
    faceAt(0, 0, {
      shape: 'soft',
      skin,
      eyes: isHurt ? 'wide' : 'kind',
      iris: ['#5a2420', '#b85a4c'],
      brows: isHurt ? 'worried' : 'arched',
      browColor: '#a4a6b4',
      nose: 'hooked',
      mouth: isHurt ? 'frown' : 'smile',
      age: 'old',
      hasEar: true,
    }),
    form(hair, '-46,-4! -58,-26 -46,-62 0,-78 42,-70 62,-36 56,8! 47,-16 26,-40 -4,-50 -30,-36!', {
      line: '#6b6670',
      shade: 8,
      folds: '-4,-52 -10,-64 -2,-74 / 28,-42 24,-58 10,-70',
    }),
    line('#2a1f26', '-2,-96 78,-120', 7),
    line('#c9d4de', '-2,-96 78,-120', 3),
    ...[0, 60, 120, 180, 240, 300].map(turn =>
      at(-40, -70, { turn }, form(robe, '0,0! -9,-10 -5,-22! 0,-16! 5,-22! 9,-10', { ink: 1.8, shade: 0 })),
    ),
    cord('#b83a30', '56,14 66,36 60,56', 3),
  );

/** 剪纸婆 cut her husband, her son and the dog out of paper, when those before them were gone. Whoever lights a lamp here had better not sneeze. */
export const jianzhipo: Hero = {
  face: [296, 432],
  idle: swinging(1.5, { blade: -4, arm: -2 }, { blade: 5, arm: 4, nod: 3, breath: 1, flow: 4 }),
  limbs: [
    { name: 'back', joint: [470, 866], draw: family(false), hurt: family(true) },
    { name: 'hindLeg', joint: [350, 760], draw: at(358, 868, {}, shoe(slipper, linen, 70)) },
    { name: 'frontLeg', joint: [270, 760], draw: at(262, 868, {}, shoe(slipper, linen, 70)) },
    {
      name: 'skirt',
      joint: [316, 680],
      draw: all(
        form(robe, '246,670! 222,740 202,816! 244,834 286,814 330,836 372,814 420,830! 406,740 388,670!', {
          hem: '202,816! 244,834 286,814 330,836 372,814 420,830!',
          shade: '356,670 380,750 370,850 440,850 420,700',
          folds: '250,720 240,770 232,806 / 380,720 390,770 392,806',
        }),
        form(linen, '262,676! 246,740 244,790! 286,804 330,792! 332,740 324,676!', {
          shade: 9,
          hem: '244,790! 286,804 330,792!',
          hemColor: '#c8402f',
          hemWidth: 6,
        }),
        // Holes in the folded sheet, the same on either side.
        patch(
          '#b83a30',
          'M288 710l14 16l-14 16l-14-16zM262 730l8 10l-8 10l-8-10zM314 730l8 10l-8 10l-8-10zM288 756l8 10l-8 10l-8-10z',
        ),
      ),
    },
    {
      name: 'chest',
      joint: [316, 680],
      draw: all(
        throat(skin, 306, 538, 0.9),
        form(robe, '276,522 244,546 236,610 244,684! 392,684! 404,610 392,540 352,508 312,578!', {
          shade: '356,520 376,600 360,690 420,690 420,560',
          folds: '250,630 268,650 290,658 / 386,630 372,652 354,660',
        }),
        at(306, 536, { scale: 0.9 }, collar(linen, '#dfa944', 150)),
        form(linen, '238,662 316,680 396,662 398,690 316,708 238,690', { shade: 6 }),
      ),
    },
    {
      name: 'hand',
      joint: [186, 606],
      draw: all(at(156, 470, { turn: -4 }, scissors), at(130, 592, { scale: 1.02 }, fist(skin))),
    },
    {
      name: 'arm',
      joint: [262, 560],
      draw: form(robe, '280,524 246,536 222,572 196,580 172,574! 160,610 170,650 194,676! 232,660 256,620 276,580', {
        hem: '172,574! 160,610 170,650 194,676!',
        shade: 14,
        folds: '244,560 226,590 204,604',
      }),
    },
    { name: 'offHand', joint: [246, 604], draw: at(196, 590, { scale: 1.02 }, fist(skin)) },
    {
      name: 'offArm',
      joint: [368, 560],
      draw: form(
        robe,
        '352,514 388,528 404,580 392,636 340,672 270,680! 246,650 238,610 246,576! 300,590 334,574 344,550',
        {
          hem: '270,680! 246,650 238,610 246,576!',
          shade: 16,
          folds: '376,570 362,610 330,630 / 350,560 340,590 300,610',
        },
      ),
    },
    { name: 'head', joint: [302, 506], draw: head(false), hurt: head(true) },
  ],
};
