/*
 * Builds the picture of a hero with a chest of drawers on her back, as data: an idle sway between
 * two poses and ten limbs, each with a joint and a drawing. The colour sets are computed once and
 * shared by the limbs, and one helper draws a single drawer, which the back limb repeats over a
 * grid. Groups made with at or round have their own origin, so their numbers are small and often
 * negative, while loose shapes use picture coordinates. The face position repeats the origin of
 * the head group, 220 by 322, and the two must stay equal.
 */
import { swinging } from '../../figures/poses';
import { faceAt, skins } from '../../ink/face';
import { fist, palm } from '../../ink/hands';
import { all, at, cord, fine, form, line, type Part } from '../../ink/marks';
import { gourd } from '../../ink/stuffs';
import { collar, round, shoe } from '../../ink/wear';
import { oval } from '../../shapes';
import { shades } from '../../theme';
import type { Hero } from '../Hero';

/**
 * A ready-made set from the face module, handed to the face, the fist and the palm as well as to
 * the neck and forearms, so no seam shows in colour where they meet.
 */
const skin = skins.fair;
/**
 * The middle tone is written out again as the string #c2473e for the red cords and the apron's
 * hem, so a new robe colour has to be changed there too. The skirt's lower edge also appears
 * twice, in the outline and in hem; the six points from 172,786 to 398,796 must agree or the trim
 * leaves the cloth.
 */
const robe = shades(0xf4a08c, 0xc2473e, 0x74202a);
/**
 * Among other things this colours the cloth that hangs out of the open drawer. It begins at
 * 96,-26, close to that drawer's lower edge at y -30, and nothing ties the two together: move the
 * drawer and the cloth must be moved by hand.
 */
const linen = shades(0xfffef8, 0xf4ecdc, 0xcbbda6);
/**
 * The third numbers along the braid alternate between thick and thin, 18, 25, 19, 25, 19, 22, 14,
 * which gives it its plaited bulges. The loose tuft below starts at y 126, where the braid ends,
 * and a cord covers the join.
 */
const hair = shades(0xb98a68, 0x6e4832, 0x382219);
/**
 * Colours the wooden box, its lid and its base in the limb named back. The limb named chest is her
 * upper body and does not use this set.
 */
const chest = shades(0xd69a68, 0x96603a, 0x56341f);
/**
 * Fronts are 62 wide and 52 high. Columns lie 74 apart and rows 62 apart, so 12 units of wood show
 * between columns and 10 between rows. The rows are flattened with flatMap because the group takes
 * its parts as separate arguments, 18 drawers in all.
 */
const drawer = shades(0xecba88, 0xb57c4e, 0x774a2a);
/**
 * Used for the long needle alone. It reaches from its point at y 84 up to about -132, with the eye
 * between -124 and -106. Needle and fist are two groups that share the origin 66, 392 but turn by
 * 4 and 20 degrees, so moving one means moving the other.
 */
const steel = shades(0xffffff, 0xdbe4ea, 0x8b9dac);
/**
 * Two leaves stick out of the top of the box in this green, and the gourd's stopper uses it as
 * well. The leaves are listed before the box, with their roots at y -230 inside the lid's span of
 * -252 to -214, which hides where they end.
 */
const herb = shades(0xc9e39a, 0x6fa85a, 0x2f6238);
/**
 * Both shoes stand at y 868; keep that number equal, or one foot leaves the ground.
 */
const slipper = shades(0x7a6f88, 0x453c55, 0x231c30);
/**
 * All four hair shapes take this as their line option, so the braid, tuft, bun and fringe read as
 * one head of hair.
 */
const HAIR_LINE = '#1f120e';

/**
 * The front is centred on x, y. A value for out slides front and handle together without resizing
 * them: positive goes left and down, negative right and up. The one open drawer has its centre at
 * 74, -44 and out at -12, so its front covers x 55 to 117 instead of 43 to 105, still inside the
 * box edge at 124. The handle is the same circle stroked twice, dark at width 5 and then gold at
 * 2.4, which leaves a dark rim of 1.3 on either side; in the other order the gold would be
 * covered.
 */
const drawerAt = (x: number, y: number, out = 0): Part =>
  all(
    form(drawer, `M${x - 31 - out} ${y - 26 + out}H${x + 31 - out}V${y + 26 + out}H${x - 31 - out}z`, {
      ink: 2,
      shade: 0,
    }),
    line('#2a1f26', oval(x - out, y + 6 + out, 8), 5),
    line('#dfa944', oval(x - out, y + 6 + out, 8), 2.4),
  );

/** 苏红药 has sewn more wounds than a tailor has sewn coats. Her chest weighs more than she does; her fee is never to see you again. */
export const suhongyao: Hero = {
  face: [220, 322],
  idle: swinging(1.9, { y: -2, lean: 2, nod: 2 }, { y: 2, breath: 1, nod: -3, offArm: -6, arm: 4, blade: -3 }),
  limbs: [
    {
      name: 'back',
      joint: [330, 560],
      draw: at(
        386,
        392,
        { turn: 4 },
        form(herb, '-60,-230,10 -84,-280,26 -92,-330,0', { ink: 2.2, shade: 4, folds: '-66,-244 -84,-290' }),
        form(herb, '-50,-230,10 -44,-290,26 -34,-336,0', { ink: 2.2, shade: 4, folds: '-50,-244 -44,-296' }),
        form(linen, '20,-268,34 110,-262,34', { shade: 6, folds: '30,-270 36,-264 30,-258' }),
        form(linen, oval(112, -261, 10, 17), { ink: 2.2, shade: 0 }),
        cord('#c2473e', '40,-284 44,-264 40,-248', 5),
        cord('#c2473e', '84,-280 88,-262 84,-246', 5),
        form(chest, 'M-124-222H124V226H-124z', { shade: 14 }),
        form(chest, '-146,-214! -120,-246 -60,-252 60,-252 120,-246 146,-214! 60,-222 -60,-222', { shade: 6 }),
        ...[-176, -114, -52, 10, 72, 134].flatMap((y, row) =>
          [-74, 0, 74].map((x, column) => drawerAt(x, y + 8, row === 2 && column === 2 ? -12 : 0)),
        ),
        form(linen, '96,-26,26 124,6,28 118,50,26 146,90,30 138,128,26!', {
          shade: 5,
          folds: '110,-6 122,10 126,30 / 124,66 138,90',
        }),
        form(chest, 'M-130 196H130V230H-130z', { shade: 8 }),
      ),
    },
    {
      name: 'offHand',
      joint: [116, 420],
      draw: all(
        cord('#c2473e', '74,264 36,300 22,360 44,430 30,500 50,560', 3),
        at(
          66,
          392,
          { turn: 4 },
          form(steel, 'M-5 60L-6-120C-6-136 6-136 6-120L3 60L0 84z', { ink: 2, shade: 3 }),
          line('#2a1f26', 'M0-124V-106', 3.4),
        ),
        at(66, 392, { turn: 20, scale: 0.98 }, fist(skin)),
      ),
    },
    {
      name: 'offArm',
      joint: [206, 436],
      draw: all(
        form(skin, '160,448,46 110,416,38!', { shade: 8 }),
        cord('#c2473e', '102,428 112,418 118,402', 5),
        form(robe, '224,426,72 186,438,76 152,444,68!', {
          shade: 14,
          folds: '206,428 186,438 170,432 / 200,456 180,460',
        }),
      ),
    },
    { name: 'hindLeg', joint: [312, 640], draw: at(336, 868, {}, shoe(slipper, linen, 110)) },
    { name: 'frontLeg', joint: [236, 640], draw: at(222, 868, {}, shoe(slipper, linen, 110)) },
    {
      name: 'skirt',
      joint: [280, 556],
      draw: all(
        form(robe, '238,548! 208,660 172,786! 216,802 258,786 304,804 350,786 398,796! 384,670 332,548!', {
          hem: '172,786! 216,802 258,786 304,804 350,786 398,796!',
          shade: '310,550 350,670 350,810 420,810 400,600',
          folds: '330,590 360,680 374,760',
        }),
        form(linen, '236,552! 204,640 186,742! 226,756 270,744 308,758! 316,640 312,552!', {
          hem: '186,742! 226,756 270,744 308,758!',
          hemColor: '#c2473e',
          hemWidth: 7,
          shade: 14,
          folds: '254,570 234,640 222,720 / 290,570 288,650 280,720',
        }),
        fine(
          line(
            '#c2473e',
            '226,650 262,656! 256,700! 222,692! 226,650 / 230,662 238,652 / 244,666 250,654 / 232,698 238,688 / 248,700 252,690',
            2.4,
          ),
        ),
      ),
    },
    {
      name: 'chest',
      joint: [280, 556],
      draw: all(
        form(skin, '216,372 218,398 210,410 244,448! 280,404 264,390 262,366', {
          ink: 2,
          shade: '210,372 270,366 272,396 246,410 214,396',
          shadeOpacity: 0.3,
        }),
        form(robe, '214,400 190,420 196,480 222,530 234,560! 334,560! 330,500 318,440 296,408 274,400 244,444!', {
          shade: '290,410 310,500 300,570 350,570 340,420',
          folds: '226,500 240,524 256,536 / 314,490 304,520 296,534',
        }),
        at(244, 420, { scale: 0.84 }, collar(linen, '#e2b458', 150)),
        cord('#6a4a34', '206,408 214,460 240,520 262,548', 12),
        cord('#6a4a34', '292,406 316,450 328,500', 12),
        form(linen, '228,536 264,548 306,546 336,532 338,560 306,574 264,574 230,562', {
          shade: 7,
          folds: '234,546 266,560 306,558 332,546',
        }),
      ),
    },
    {
      name: 'hand',
      joint: [224, 628],
      draw: all(
        round(
          142,
          604,
          form(
            gourd,
            '0,0 -38,-8 -52,-38 -36,-66 -18,-76 -28,-96 -22,-122 0,-132 22,-122 28,-96 18,-76 36,-66 52,-38 38,-8',
            {
              shade: 14,
              shine: '-38,-36 -28,-58 -14,-66 -24,-48',
            },
          ),
          form(herb, 'M-9-130L-7-148H8L9-130z', { ink: 2.2, shade: 3 }),
          cord('#c2473e', '-20,-76 0,-70 20,-76', 6),
          cord('#c2473e', '18,-74 34,-60 30,-40', 4),
        ),
        at(164, 618, {}, palm(skin)),
      ),
    },
    {
      name: 'arm',
      joint: [288, 436],
      draw: all(
        form(skin, '286,572,50 222,627,40!', { shade: 8 }),
        cord('#c2473e', '208,610 216,630 234,648', 5),
        form(robe, '284,430,74 312,490,80 308,550,76 278,582,70!', {
          shade: 16,
          folds: '296,450 314,490 310,524 / 280,514 298,536 322,540',
        }),
        form(linen, '292,570,80! 272,588,74!', { ink: 2.2, shade: 4 }),
      ),
    },
    {
      name: 'head',
      joint: [242, 384],
      draw: at(
        220,
        322,
        { turn: -3, scale: 1.06 },
        form(hair, '44,0,18 58,22,25 52,44,19 62,66,25 54,88,19 62,108,22 56,126,14!', {
          line: HAIR_LINE,
          shade: 5,
          folds: '46,12 58,20 68,14 / 44,50 56,42 64,34 / 50,56 62,64 74,58 / 46,94 56,86 66,80 / 52,100 62,106 72,100',
        }),
        form(hair, '50,126! 44,150 56,160! 66,148 64,124!', { line: HAIR_LINE, ink: 2, shade: 3 }),
        cord('#c2473e', '48,126 66,124', 5),
        form(hair, '6,-70 2,-96 24,-112 48,-100 48,-76 34,-62', {
          line: HAIR_LINE,
          shade: 8,
          folds: '14,-76 16,-94 30,-100',
        }),
        cord('#c2473e', '2,-76 22,-66 46,-72', 6),
        faceAt(0, 0, {
          shape: 'soft',
          skin,
          eyes: 'lashed',
          iris: ['#5a3422', '#b97a4c'],
          brows: 'straight',
          browColor: '#4f3324',
          nose: 'small',
          mouth: 'pout',
          marks: ['mole'],
          hasEar: true,
        }),
        form(
          hair,
          '-46,20! -58,-14 -46,-58 0,-78 42,-64 60,-26 54,16! 46,-4 42,-22 26,-40 -6,-50! -20,-26 -36,-16 -42,0!',
          {
            line: HAIR_LINE,
            shade: '20,-80 42,-48 42,-16 60,24 76,-80',
            shadeOpacity: 0.32,
            shine: '-44,-32 -34,-56 0,-68 -22,-54 -36,-32',
            folds: '-6,-52 0,-66 8,-74 / 20,-46 24,-60 18,-70 / 42,-26 42,-46 32,-62',
          },
        ),
        form(linen, '-54,-26! -46,-62 0,-86 44,-70 64,-34! 40,-54 0,-62 -34,-48', {
          ink: 2.2,
          shade: 6,
          folds: '40,-64 48,-52',
        }),
      ),
    },
  ],
};
