/*
 * Describes a striding emperor with a sword in one hand and a cabbage in the other, as a Hero
 * whose limbs are listed from back to front. Cloak and legs come first, so the skirt hides the
 * tops of the legs; each hand precedes its sleeve, so the cuff hides the wrist. What he holds is
 * part of the hand's own drawing and turns with it. The head is built round 0,0 and placed at the
 * point given as face, so both must change together. The small gate between his feet is scene, and
 * appears in the illustration alone.
 */
import { swinging } from '../../figures/poses';
import { faceAt, skins } from '../../ink/face';
import { fist, palm } from '../../ink/hands';
import { all, at, cord, flat, form, line, patch } from '../../ink/marks';
import { boardCrown, boot, collar, fluffy } from '../../ink/wear';
import { oval } from '../../shapes';
import { shades } from '../../theme';
import type { Hero } from '../Hero';

/**
 * Neck, face and both hands share it, though they lie in three different kinds of limb; keep them
 * on one set so that the joins match.
 */
const skin = skins.tan;
/**
 * Made here and separate from the gold that the theme exports, so a change there does not reach
 * him. It covers skirt, chest, sleeves, sword guard and pommel. The collar trim and the pattern on
 * the sash repeat its middle tone as the string '#ecb840', which has to be edited by hand if this
 * changes.
 */
const gold = shades(0xfff0ae, 0xecb840, 0xa0641c);
/**
 * For the cloak, both legs, the sash, the round badge and parts of the gate. Each leg is drawn
 * after its boot, so the trouser falls over the top of it. The insides of the sleeves are not
 * included: they have a flat, darker red of their own, painted before the gold so that it shows at
 * the opening.
 */
const red = shades(0xf08a66, 0xbe3428, 0x6c1a1c);
/**
 * Boots, collar, belt, sword grip, crown and the roof of the gate. In the options of form, ink is
 * a number for the outline, so the shorthand { ink } would hand over these shades in its place.
 * The hems of skirt and sleeves repeat the middle tone as '#30303f' and do not follow a change
 * here.
 */
const ink = shades(0x74748c, 0x30303f, 0x14141e);
const _white = shades(0xffffff, 0xf6f1e4, 0xc8c0b4);
/**
 * One long shape from the guard at -40 to the point at -322, seen from the grip at 0,0. Its shade
 * is a box over the right half, from about x 0 to 40, which makes two facets; the ridge line
 * between them repeats the darkest tone here as a string. Guard and grip are drawn over the foot
 * of the blade, then the fist over the grip.
 */
const blade = shades(0xffffe8, 0xf6d880, 0xb98a34);
/**
 * Four pieces, and their place in the list matters: the lock at the back comes before the face,
 * then beard, moustache and the hair above the brow come after it, and the crown last. The
 * moustache lies over the root of the beard. The brows carry their own colour string.
 */
const hair = shades(0x77788c, 0x2f303f, 0x14141d);
/**
 * Three leaves of the cabbage: a tall one behind, then one at the left and one at the right that
 * cross in front of it. They share a group with the heart, so the tilt of 6 degrees turns the
 * whole head of cabbage and not its leaves one by one.
 */
const leaf = shades(0xd8f09c, 0x86bc54, 0x3c7836);
/**
 * The pale heart goes over the leaves, and the palm is drawn after the group, so that the cabbage
 * seems to rest in the hand. Its lowest point is 14 under the origin of the group at 460,350,
 * close above the palm at 462,376.
 */
const stalk = shades(0xffffff, 0xeef4d4, 0xb4c892);
/**
 * The same three tones stand in the drawing of the other boarded crown, as a copy; a change here
 * stays with this hero.
 */
const pearl = shades(0xffffff, 0xf4ecd8, 0xc4b494);
/**
 * The wall of the gate, 64 high from 868 up to 804. Its top edge drops by 12 to 816 in four
 * notches, each 14 wide, which leaves five teeth. The wall is painted first, then the door, the
 * storey and the roof over it, and the storey's foot at 804 rests on the teeth.
 */
const brick = shades(0xd4ccc4, 0x9a9088, 0x5c544e);
/**
 * A colour string for the line option, a touch darker than the darkest hair tone, so that the edge
 * still shows where the hair is in shade. The four hair shapes pass it; one left out would be
 * outlined differently from its neighbours.
 */
const HAIR_LINE = '#12121a';

/** 姬无疆 inspects the borders of his country each morning, and is back for breakfast. The cabbage is his neighbour's thanks for half a mile. */
export const jiwujiang: Hero = {
  face: [282, 190],
  idle: swinging(1.6, { lean: -1, flow: -3 }, { lean: 1, y: 3, breath: 1.3, arm: 4, offArm: 4, nod: -2, flow: 8 }),
  limbs: [
    {
      name: 'back',
      joint: [320, 310],
      draw: form(
        red,
        '270,296 370,300 430,400 480,540 548,660! 520,690 486,678 470,716 430,700 404,740! 350,600 300,420',
        {
          hem: '548,660! 520,690 486,678 470,716 430,700 404,740!',
          hemWidth: 12,
          shade: 18,
          folds: '390,380 440,520 500,650 / 370,420 410,560 450,690',
        },
      ),
    },
    {
      name: 'hindLeg',
      joint: [350, 600],
      draw: all(
        at(488, 846, { turn: -26 }, boot(ink)),
        form(red, '336,590,120 400,690,100 442,752,76!', { shade: 18, folds: '380,650 410,690 424,724' }),
      ),
    },
    {
      name: 'frontLeg',
      joint: [240, 600],
      draw: all(
        at(150, 862, { turn: 9 }, boot(ink)),
        form(red, '256,590,120 196,680,100 166,752,76!', { shade: 18, folds: '230,650 204,690 190,724' }),
      ),
    },
    {
      name: 'skirt',
      joint: [294, 480],
      draw: all(
        form(
          gold,
          '204,470! 172,560 128,648! 160,670 196,652 230,684! 274,620 296,560! 326,630 366,700! 400,680 432,694 468,660! 436,560 388,470!',
          {
            hem: '128,648! 160,670 196,652 230,684! 274,620 296,560! 326,630 366,700! 400,680 432,694 468,660!',
            hemColor: '#30303f',
            hemWidth: 16,
            shade: '320,480 370,580 390,710 490,690 450,560 390,470',
            folds:
              '226,510 200,580 172,640 / 262,510 244,580 222,640 / 340,510 376,590 396,670 / 370,500 410,580 436,650',
          },
        ),
        form(red, '264,490! 328,490! 334,580 340,640! 296,668! 254,640! 262,580', {
          hem: '334,580 340,640! 296,668! 254,640! 262,580',
          shade: 9,
          on: line('#ecb840', '276,600 288,588 300,600 312,588 322,600 / 276,622 288,610 300,622 312,610 322,622', 4),
        }),
      ),
    },
    {
      name: 'chest',
      joint: [294, 480],
      draw: all(
        form(skin, '256,230 258,290 290,330! 332,290 330,230', { ink: 2, shade: 0 }),
        form(gold, '246,288 196,310 188,380 202,440 204,486! 390,486! 394,440 406,376 396,310 344,286 292,334!', {
          shade: '350,290 374,380 344,490 420,490 420,310',
          folds: '204,420 222,450 236,460 / 392,420 376,446 362,458',
        }),
        form(red, oval(292, 420, 40, 38), { hem: true, hemWidth: 10, shade: 8 }),
        cord('#ffe28a', '268,432 272,408 296,400 314,412 308,432 290,436 284,424', 7),
        form(gold, '302,408! 298,392 312,384 328,392 334,402 320,412', { ink: 2, shade: 0 }),
        patch('#2a1f26', oval(316, 397, 3)),
        at(290, 306, { scale: 1.04 }, collar(ink, '#ecb840', 62)),
        form(ink, '198,470 240,486 350,486 396,468 400,502 352,518 240,518 196,504', {
          hem: '198,474 240,490 350,490 396,472 / 196,500 240,514 352,514 400,498',
          hemWidth: 4,
          shade: 8,
        }),
        form(shades(0xd8f2dc, 0x86c3a4, 0x3c7c62), '276,484! 316,484! 320,520! 272,520!', { ink: 2.2, shade: 6 }),
      ),
    },
    {
      name: 'offHand',
      joint: [408, 376],
      draw: all(
        at(
          460,
          350,
          { turn: 6 },
          form(leaf, fluffy('-44,-70 -60,-110 -40,-160 0,-178 40,-160 60,-110 44,-70', 20), { ink: 2.2, shade: 9 }),
          form(leaf, fluffy('-52,-50 -56,-90 -30,-130 6,-120 16,-60', 18), {
            ink: 2.2,
            shade: 6,
            folds: '-20,-40 -26,-80 -24,-110',
          }),
          form(leaf, fluffy('54,-50 58,-90 36,-126 4,-112 -4,-60', 18), {
            ink: 2.2,
            shade: 6,
            folds: '24,-40 30,-80 28,-106',
          }),
          form(stalk, '-34,6 -48,-30 -46,-70! -30,-60 -14,-84! 0,-64 14,-84! 30,-60 46,-72! 48,-30 34,6 0,14', {
            shade: 9,
            folds: '-18,6 -24,-30 -20,-64 / 4,10 2,-30 2,-58 / 22,4 28,-30 24,-62',
          }),
        ),
        at(462, 376, { isMirrored: true, scale: 1.18 }, palm(skin)),
      ),
    },
    {
      name: 'offArm',
      joint: [378, 328],
      draw: all(
        form(flat(0x7c1f20), '410,380! 446,440 446,520 424,566! 404,490 404,430', { shade: 0 }),
        form(
          gold,
          '346,292 390,300 400,340 416,350! 406,388 418,396! 432,450 434,520 420,568! 384,520 362,440 350,370',
          {
            hem: '418,396! 432,450 434,520 420,568!',
            hemColor: '#30303f',
            hemWidth: 20,
            shade: 16,
            folds: '372,340 396,370 416,376 / 374,390 404,430 426,450 / 390,460 414,500 430,530',
          },
        ),
      ),
    },
    {
      name: 'hand',
      joint: [146, 390],
      draw: all(
        at(
          84,
          376,
          { turn: -5 },
          form(blade, '-17,-40! -19,-250 2,-322! 19,-250 17,-40!', {
            ink: 2.4,
            shade: '2,-330! 0,-30! 40,-30! 40,-330!',
            shadeOpacity: 0.32,
          }),
          line('#b98a34', '0,-60 1,-270', 3),
          form(gold, '-44,-44! -30,-26 -12,-22 12,-22 30,-26 44,-44! 34,-52 0,-42 -34,-52', { ink: 2.2, shade: 4 }),
          form(ink, '-8,-24! 8,-24! 7,48! -7,48!', { ink: 2.2, shade: 3 }),
          form(gold, oval(0, 56, 13), { ink: 2.2, shade: 4 }),
        ),
        at(84, 376, { turn: 4, scale: 1.18 }, fist(skin)),
      ),
    },
    {
      name: 'arm',
      joint: [208, 330],
      guard: 16,
      draw: all(
        form(flat(0x7c1f20), '142,410! 112,470 110,540 130,580! 160,510 166,450', { shade: 0 }),
        form(
          gold,
          '250,290 202,304 180,346 140,362! 148,390 142,412! 126,470 124,540 128,582! 190,540 226,450 252,380',
          {
            hem: '142,412! 126,470 124,540 128,582!',
            hemColor: '#30303f',
            hemWidth: 20,
            shade: '254,370 210,460 150,540 130,590 220,560 270,400',
            shine: '206,312 186,346 164,360 196,344',
            folds: '218,340 190,376 166,386 / 228,380 196,430 164,456 / 212,450 180,500 146,540',
          },
        ),
      ),
    },
    {
      name: 'head',
      joint: [294, 252],
      draw: at(
        282,
        190,
        { turn: -5, scale: 1.06 },
        form(hair, '36,-46! 58,-40 58,10 46,30 36,10', { line: HAIR_LINE, shade: 0 }),
        faceAt(0, 0, {
          shape: 'square',
          skin,
          eyes: 'fierce',
          brows: 'angry',
          browColor: '#262732',
          nose: 'hooked',
          mouth: 'smirk',
          blush: 0.7,
          hasEar: true,
        }),
        // He marches faster than his beard.
        form(
          hair,
          '-48,12! -50,40 -36,64 -8,78 30,82 60,98 98,92 128,108! 114,82 126,62! 96,60 72,36 48,2! 44,28 24,44 6,50 -8,53 -24,48 -40,34',
          {
            line: HAIR_LINE,
            shade: '-30,70 20,70 70,84 160,90 160,130 -30,120',
            folds: '-32,50 0,66 40,66 / 10,60 50,62 90,78 / 34,50 64,60 104,74',
          },
        ),
        form(hair, '-8,34 -24,31 -40,40 -54,36! -46,54 -26,52 -8,42 10,52 34,54 52,38! 32,40 10,31', {
          line: HAIR_LINE,
          ink: 2,
          shade: 0,
        }),
        form(hair, '-48,-6! -56,-40 -40,-66 0,-74 44,-66 60,-38 54,2! 44,-22 24,-40 -4,-46 -34,-36! -44,-20', {
          line: HAIR_LINE,
          shade: 0,
        }),
        boardCrown(ink, pearl),
      ),
    },
  ],
  scene: all(
    form(
      brick,
      '236,868! 236,804! 250,804! 250,816! 264,816! 264,804! 284,804! 284,816! 298,816! 298,804! 318,804! 318,816! 332,816! 332,804! 352,804! 352,816! 366,816! 366,804! 384,804! 384,868!',
      {
        shade: 8,
        folds:
          '236,830! 384,830! / 236,848! 384,848! / 256,830! 256,848! / 346,830! 346,848! / 366,848! 366,868! / 252,848! 252,868!',
      },
    ),
    form(red, '288,868! 288,842 310,828 332,842 332,868!', { ink: 2.2, shade: 4 }),
    line('#ffe28a', 'M310 842V868', 3),
    form(red, '282,804! 284,784! 336,784! 338,804!', { ink: 2.2, shade: 5 }),
    form(ink, '260,786! 284,776 292,758! 328,758! 336,776 360,786!', {
      ink: 2.2,
      shade: 5,
      hem: '260,786! 360,786!',
      hemWidth: 6,
    }),
  ),
};
