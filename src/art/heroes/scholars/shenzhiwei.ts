/*
 * Sets up one hero as data: a face point, an idle that swinging makes from two poses, limbs with
 * joints and drawings, and a scene of two game stones. The face point 268,200 is also where the
 * head is placed, so both must move together. The long tresses are a limb with a joint of their
 * own, while knot and fringe belong to the head. The board with its people is drawn in the offHand
 * limb and the fan in the hand limb, so each goes with its hand.
 */
import { swinging } from '../../figures/poses';
import { faceAt, skins } from '../../ink/face';
import { fist, palm } from '../../ink/hands';
import { all, at, cord, flat, form, line, type Part, patch } from '../../ink/marks';
import { collar, shoe } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, type Shades, shades } from '../../theme';
import type { Hero } from '../Hero';

/**
 * Both hands and the face take it, and so does the form for the neck, which has to meet the head
 * without a change of tone.
 */
const skin = skins.fair;
/**
 * plume is built while the module loads and reads this and jade, so both must be declared above
 * it. The fan sets seven plumes on one point, turned in steps of 24 from the outer pairs inward,
 * so the upright one comes last and both halves of the fan overlap alike.
 */
const white = shades(0xffffff, 0xf3f0e8, 0xc2c8d4);
/**
 * Each sleeve has a jade lining behind a white form. The lining reaches 14 farther out, 460
 * against 446 on one side and 108 against 122 on the other, so a strip shows past the hem; move a
 * cuff and its lining must follow. The pendant's patch repeats the middle tone as '#6cab94'.
 */
const jade = shades(0xc6e8d6, 0x6cab94, 0x2f6659);
/**
 * Tresses, knot and fringe are separate forms that match through this palette. The strands on the
 * knot are '#8d88ac', lighter than its light tone, so that they stand out.
 */
const hair = shades(0x77738f, 0x312e45, 0x161421);
/**
 * The pendant is a disc of radius 13 with a patch of radius 5, which leaves a ring 8 wide. The
 * hairpin ends are two oval strings joined into one, so a single form draws both. The pins
 * themselves are lined twice, 7 wide in a dark tone and then 3.4 in a bright one, which leaves a
 * dark edge of 1.8 on either side.
 */
const silver = shades(0xffffff, 0xdfe7ee, 0x95a6ba);
/**
 * The board and the heads of its people. Three of them come from pawn; the seated one is drawn
 * apart because its legs hang. With its origin at y 346 and a scale of 1.1 they reach 346 + 33 =
 * 379, past the board's lower edge at about 363.
 */
const wood = shades(0xf6d79c, 0xd0994f, 0x80552a);
/**
 * The middle tone is written again as '#c9392f' in the cords and in the patches on fan and crown,
 * so a new red has to be carried there by hand. The pawn in red passes no hat; the rest parameter
 * is then an empty list and adds nothing.
 */
const red = shades(0xf49070, 0xc9392f, 0x7c2024);
/**
 * Cloth of the second pawn. A hat is given in the pawn's own coordinates and scaled with it by
 * 1.15. The head has radius 10.5 around y -42, so its top is at -52.5, and the crown starts at -49
 * to sit on it instead of floating.
 */
const blue = shades(0x9cc0ea, 0x4a7fbe, 0x244a80);
/**
 * Cloth and hat of the third pawn. The hat has radius 5 around y -56, so it ends at -51 and
 * overlaps the head by 1.5.
 */
const violet = shades(0xbba0dc, 0x7d58ab, 0x46306a);
/**
 * Darker than the darkest hair tone, 0x161421. All three hair forms pass it as their line, so the
 * outline stays the same from head to tresses.
 */
const HAIR_LINE = '#12101c';

/** A wooden person, as large as a thumb. */
const pawn = (x: number, y: number, cloth: Shades, ...hat: readonly Part[]): Part =>
  at(
    x,
    y,
    { scale: 1.15 },
    form(cloth, '-13,0! -9,-22 -5,-34 5,-34 9,-22 13,0! 0,5', { ink: 1.5, shade: 5 }),
    form(wood, oval(0, -42, 10.5), { ink: 1.5, shade: 0 }),
    ...hat,
  );

/** One of the feathers of her fan. */
const plume = all(
  form(white, '0,0! -15,-50 -25,-92 -16,-124 0,-136! 16,-124 25,-92 15,-50', { ink: 2, shade: 0 }),
  form(jade, '-24,-100! -14,-106 0,-94 14,-106 24,-100! 16,-124 0,-136! -16,-124', { ink: 2, shade: 0 }),
  line('#8b93a6', '0,-20 0,-90', 1.6),
);

/** 沈知微 won her family's life with three moves, and has set out people instead of stones ever since. One of them would rather sit. */
export const shenzhiwei: Hero = {
  face: [268, 200],
  idle: swinging(2.6, { arm: -2, blade: 7 }, { arm: 5, blade: -9, breath: 1, nod: -2, flow: 4, offArm: 2 }),
  limbs: [
    {
      name: 'tresses',
      joint: [282, 150],
      draw: form(
        hair,
        '236,150 226,230 222,300 236,340! 300,350 344,390 358,456! 376,432 392,446! 392,370 366,300 346,230 330,150',
        {
          line: HAIR_LINE,
          shade: '300,150 330,270 380,360 376,460 430,460 400,280 350,150',
          folds: '330,230 350,300 372,360 376,410 / 310,250 330,320 356,380',
        },
      ),
    },
    { name: 'hindLeg', joint: [310, 620], draw: at(316, 868, {}, shoe(jade, white, 60)) },
    { name: 'frontLeg', joint: [262, 620], draw: at(246, 868, {}, shoe(jade, white, 60)) },
    {
      name: 'skirt',
      joint: [284, 440],
      draw: all(
        form(
          jade,
          '246,440! 236,560 214,700 204,832! 232,846 260,834 290,848 318,836 350,846! 346,700 334,560 318,440!',
          {
            shade: '296,440 316,600 320,860 370,860 350,600 330,440',
            folds:
              '262,500 252,620 232,820 / 278,520 276,660 268,826 / 296,500 304,640 304,836 / 310,520 326,660 334,830',
          },
        ),
        form(
          white,
          '286,436! 316,560 336,700 348,838! 394,858 436,844 486,862 540,842! 476,800 416,690 368,550 330,436!',
          {
            hem: '286,436! 316,560 336,700 348,838! 394,858 436,844 486,862 540,842!',
            hemWidth: 11,
            shade: '316,436 370,600 440,760 540,860 560,820 380,520 336,430',
            folds: '322,480 356,620 396,740 440,830 / 318,500 344,640 366,760 384,838 / 334,500 384,650 450,770',
          },
        ),
        form(white, '240,436! 222,540 188,680 160,808! 184,822 204,812 224,824! 240,700 262,560 276,440!', {
          hem: '160,808! 184,822 204,812 224,824! 240,700 262,560 276,440!',
          hemWidth: 11,
          shade: '262,436 244,580 214,840 240,840 290,440',
          folds: '244,480 226,600 196,730 / 254,500 238,620 214,760',
        }),
      ),
    },
    {
      name: 'chest',
      joint: [284, 440],
      draw: all(
        form(skin, '250,236 254,274 238,290 276,346! 314,290 298,272 296,236', {
          ink: 2,
          shade: 'M246 232H306V266C288 286 266 284 246 260z',
          shadeOpacity: 0.34,
        }),
        form(white, '240,288 216,310 224,366 242,404 240,442! 322,442! 320,404 334,362 338,312 310,290 276,338!', {
          shade: '306,300 316,380 300,450 350,450 350,300',
          folds: '234,372 250,402 256,424 / 328,372 312,400 308,424',
        }),
        at(276, 312, { scale: 0.9 }, collar(jade, '#e9bf5e', 136)),
        form(jade, '238,424 264,434 298,434 324,422 328,458 300,470 262,470 236,458', {
          hem: '238,428 264,438 298,438 324,426 / 236,454 262,466 300,466 328,454',
          hemWidth: 4,
          shade: 8,
        }),
        cord('#c9392f', '262,464 256,500 260,530', 3.4),
        form(silver, oval(260, 532, 13), { ink: 2, shade: 4 }),
        patch('#6cab94', oval(260, 532, 5)),
        form(red, '254,544! 266,544! 272,596 262,602 250,596', {
          ink: 2,
          shade: 4,
          folds: '258,552 257,590 / 263,552 266,590',
        }),
      ),
    },
    {
      name: 'offHand',
      joint: [424, 382],
      draw: all(
        form(wood, '392,334! 424,352! 556,340! 556,360! 424,374! 392,354!', { ink: 2.2, shade: 5 }),
        form(wood, '392,334! 516,322! 556,340! 424,353!', {
          ink: 2.2,
          shade: 0,
          folds: '402,339! 526,327! / 413,346! 541,334! / 430,331! 464,349! / 470,327! 506,345!',
        }),
        pawn(424, 340, red),
        pawn(464, 338, blue, form(gold, '-9,-49! -8,-60! 0,-54 8,-60! 9,-49!', { ink: 1.5, shade: 0 })),
        pawn(506, 331, violet, form(violet, oval(0, -56, 5), { ink: 1.5, shade: 0 })),
        at(470, 376, { scale: 1.08, isMirrored: true }, palm(skin)),
        // This one has been placed, and is tired of it.
        at(
          530,
          346,
          { scale: 1.1 },
          cord('#b98540', '-5,2 -8,16 -6,30 / 5,2 6,16 2,28', 4),
          form(gold, '-12,4! -9,-16 -4,-26 6,-26 10,-14 12,4!', { ink: 1.5, shade: 4 }),
          form(wood, oval(-1, -34, 10.5), { ink: 1.5, shade: 0 }),
        ),
      ),
    },
    {
      name: 'offArm',
      joint: [326, 320],
      draw: all(
        form(jade, '430,362! 458,420 460,500 430,574! 400,500 410,420', { shade: 8 }),
        form(
          white,
          '306,296 336,302 364,336 392,372 432,358! 444,420 446,500 430,576! 390,560 356,490 330,420 312,360',
          {
            hem: '432,358! 444,420 446,500 430,576!',
            hemWidth: 14,
            shade: '320,330 370,420 420,460 450,580 380,580 320,440',
            shine: '324,304 350,330 372,360 350,346',
            folds: '344,346 374,388 410,392 / 362,420 384,470 410,500 / 372,400 404,430 424,470',
          },
        ),
      ),
    },
    {
      name: 'hand',
      joint: [156, 368],
      draw: all(
        at(
          116,
          352,
          { turn: -8, scale: 0.8 },
          ...[-72, 72, -48, 48, -24, 24, 0].map(turn => at(0, -34, { turn }, plume)),
          form(jade, '-30,-46 -18,-78 0,-88 18,-78 30,-46 12,-26 -12,-26', { hem: true, hemWidth: 8, shade: 5 }),
          patch('#c9392f', oval(0, -56, 8)),
          form(gold, 'M-6-30H6V60H-6z', { ink: 2, shade: 3 }),
          cord('#c9392f', '0,60 -6,76 2,92', 3.4),
          form(red, '-4,90! 7,90! 12,130 0,134 -10,128', { ink: 2, shade: 3 }),
        ),
        at(116, 352, { turn: -4, scale: 1.06 }, fist(skin)),
      ),
    },
    {
      name: 'arm',
      joint: [232, 320],
      draw: all(
        form(jade, '136,340! 110,400 108,480 136,552! 170,480 160,400', { shade: 8 }),
        form(
          white,
          '256,296 224,302 198,326 172,342 138,328! 124,400 122,480 136,554! 180,536 218,470 244,400 262,350',
          {
            hem: '138,328! 124,400 122,480 136,554!',
            hemWidth: 14,
            shade: '250,380 210,440 160,470 130,560 200,560 270,420',
            shine: '230,306 208,326 190,344 214,338',
            folds: '222,344 196,376 164,384 / 222,410 196,450 168,476 / 216,384 180,412 150,430',
          },
        ),
      ),
    },
    {
      name: 'head',
      joint: [276, 266],
      draw: at(
        268,
        200,
        { turn: -4 },
        form(
          hair,
          '-20,-60 -54,-62 -74,-82 -62,-106 -36,-108! -34,-132 2,-146 38,-134 44,-112! 70,-114 88,-92 76,-68 40,-60',
          { line: HAIR_LINE, shade: 9, shine: '-64,-84 -56,-100 -40,-102 -52,-88' },
        ),
        line(
          '#8d88ac',
          '-36,-106 -24,-90 -22,-72 / 44,-110 32,-92 30,-72 / -14,-116 2,-130 20,-118 / 54,-100 68,-98 72,-86',
          3,
        ),
        line('#2a1f26', '-48,-120! -30,-74! / 58,-124! 40,-74!', 7),
        line('#e9bf5e', '-48,-120! -30,-74! / 58,-124! 40,-74!', 3.4),
        form(silver, `${oval(-49, -124, 7)}${oval(59, -128, 7)}`, { ink: 2, shade: 0 }),
        faceAt(0, 0, {
          shape: 'heart',
          skin,
          eyes: 'lashed',
          iris: ['#2f5a52', '#7fc0a8'],
          brows: 'arched',
          browColor: '#2c2a3c',
          nose: 'small',
          mouth: 'smirk',
          marks: ['flower'],
        }),
        form(
          hair,
          '-44,62! -56,30 -58,-24 -44,-62 0,-80 46,-62 62,-24 62,40 52,84! 44,50 46,10 40,-18! 26,-38 -8,-58! -30,-40 -40,-14! -42,20',
          {
            line: HAIR_LINE,
            shade: '24,-82 44,-40 44,90 80,90 70,-80',
            shadeOpacity: 0.4,
            shine: '-48,-26 -38,-52 -4,-70 -26,-50 -38,-30',
            folds: '-46,-6 -40,-36 -16,-58 / 50,6 46,-24 24,-50 -2,-66 / 54,30 54,0',
          },
        ),
        form(gold, '-24,-66! -14,-84 -6,-76 2,-94 10,-76 20,-84 28,-64! 2,-58', { ink: 2, shade: 3 }),
        patch('#c9392f', oval(2, -72, 5)),
        cord('#e9bf5e', '44,-66 74,-78', 4),
        line('#e9bf5e', '72,-76 74,-52', 2.4),
        form(red, oval(74, -46, 6), { ink: 1.8, shade: 2 }),
      ),
    },
  ],
  scene: all(
    form(flat(0x2b2838), oval(118, 852, 17, 8), { ink: 2, shade: 0, shine: oval(112, 849, 6, 2) }),
    form(white, oval(80, 860, 17, 8), { ink: 2, shade: 0 }),
  ),
};
