/*
 * Sets up one hero as data: a face point, an idle motion, limbs with joints and drawings, and a
 * scene of two stones. The face point 278,214 is also where the head is placed, so both must move
 * together. Skirt and chest share the joint 290,540 and are tilted about it by -2 and 2, so they
 * lean apart without parting at the waist. The idle swells the breath, then flips the nod between
 * 2 and -2 every 0.1 from 1.5 to 1.8; the lid shakes with it because it is drawn in the head limb.
 */
import { faceAt, skins } from '../../ink/face';
import { fist, palm } from '../../ink/hands';
import { all, at, form, line, patch, tilted } from '../../ink/marks';
import { boot, cuff, round } from '../../ink/wear';
import { oval } from '../../shapes';
import { shades } from '../../theme';
import type { Hero } from '../Hero';

/**
 * Besides hands and face, this colours the forearms and the open chest through form, so one change
 * here keeps all the skin alike.
 */
const skin = skins.brown;
/**
 * Skirt, chest and sleeves are separate forms that pass for one garment because they share these
 * tones. The skirt starts at y 530 and the chest reaches down to 550, an overlap that keeps the
 * waist closed when the two turn.
 */
const robe = shades(0xa4b4cc, 0x566a90, 0x28344e);
const linen = shades(0xfffaee, 0xeae2d2, 0xb4aa98);
const leather = shades(0xc08a60, 0x7c4c30, 0x40241a);
/**
 * Shaft and tip of the great brush. Brush and fist are both placed at 80,376, so turning one by -3
 * and the other by 18 keeps the grip on the shaft. From that point the shaft reaches 150 up and
 * 250 down, and the tip goes on up to -326.
 */
const iron = shades(0xb4b8c4, 0x565a6a, 0x22242e);
/**
 * Shared by the slab on his back and the stones of the scene, which end at y 868, the height at
 * which the boots are placed. The slab's drawing is moved by -446,-274 and round gets 446,274, so
 * change that pair in both places.
 */
const stone = shades(0xf0ece2, 0xbdb8ae, 0x78746e);
/**
 * The light tone comes back as '#8e98a4' in the hem along the ridge, so a new tile colour has to
 * be copied there.
 */
const tile = shades(0x8e98a4, 0x515c6a, 0x29303a);
/**
 * faceAt takes it for the full beard and the hair on top uses it too, so the two match. The brows
 * have their own '#3c261c' and don't follow a change here.
 */
const hair = shades(0xb08866, 0x5c3d2c, 0x2e1c16);
/**
 * Belt, buckle plate and lid. The middle tone is repeated as '#34303e' in the skirt hem, which
 * ties it to the belt.
 */
const ink = shades(0x6c6878, 0x34303e, 0x17151d);
/**
 * These tones are all close to white, so the clouds get their edge from '#8c9cac', which each of
 * the three steam forms passes as its line.
 */
const steam = shades(0xffffff, 0xf6f8fa, 0xccd6de);
/**
 * Being declared here, it rules out importing the theme's gold under the same name. The buckle is
 * a gold plate of 54 by 48 with an ink plate of 30 by 24 in it, which leaves a rim of 12 on each
 * side. The knob has radius 10 around y -64, so it ends at -54 and overlaps the lid's top, at -58,
 * by 4.
 */
const gold = shades(0xfff0b8, 0xdfa944, 0x94601f);
/**
 * Darker than the darkest hair tone, 0x2e1c16, so the outline still shows along the shaded side.
 */
const HAIR_LINE = '#20120e';

/** 秦铁笔 never loses his temper, he saves it. He was to copy a page, and took the wall home, since no paper holds his strokes. */
export const qintiebi: Hero = {
  face: [278, 214],
  // The lid rattles.
  idle: {
    moments: [
      [0, {}],
      [1.2, { breath: 1.3, offArm: 2 }],
      [1.5, { breath: 1.5, nod: 2, offArm: 3 }],
      [1.6, { breath: 1.4, nod: -2 }],
      [1.7, { breath: 1.5, nod: 2 }],
      [1.8, { breath: 1.4, nod: -2 }],
      [2.8, {}],
    ],
  },
  limbs: [
    {
      name: 'back',
      joint: [400, 330],
      draw: round(
        446,
        274,
        at(
          -446,
          -274,
          {},
          // Strokes three thumbs deep.
          form(
            stone,
            '352,272! 360,224! 346,182! 356,134! 532,126! 540,170! 526,212! 544,262! 500,284! 462,274! 414,288!',
            {
              shade: 13,
              folds: '346,182! 368,190! 372,206! / 526,212! 510,206!',
              on: all(
                patch('#4a4642', '462,146! 478,150 470,182 440,220 396,248 372,252! 410,226 440,190 452,160'),
                patch('#4a4642', '440,196! 470,214 506,244 532,246! 512,262 488,260 456,230'),
                patch('#4a4642', '376,152! 400,154 418,172! 402,180 386,170'),
              ),
            },
          ),
          form(
            tile,
            '338,138! 346,110! 546,100! 552,130! 532,138 512,124! 500,142 478,126! 462,144 440,128! 424,146 402,130! 386,148 364,133! 352,148',
            {
              shade: 6,
              hem: '346,112! 546,102!',
              hemColor: '#8e98a4',
              hemWidth: 8,
              folds:
                '512,124! 508,106! / 478,126! 474,108! / 440,128! 438,110! / 402,130! 400,112! / 364,133! 364,114!',
            },
          ),
        ),
      ),
    },
    { name: 'hindLeg', joint: [350, 660], draw: at(378, 868, { scale: 1.22 }, boot(leather)) },
    { name: 'frontLeg', joint: [236, 660], draw: at(224, 868, { scale: 1.22 }, boot(leather)) },
    {
      name: 'skirt',
      joint: [290, 540],
      draw: tilted(
        -2,
        290,
        540,
        form(robe, '186,530! 170,620 152,728! 198,746 244,730 290,750 338,730 386,746 434,726! 414,620 396,530!', {
          hem: '152,728! 198,746 244,730 290,750 338,730 386,746 434,726!',
          hemColor: '#34303e',
          hemWidth: 18,
          shade: '350,530 374,640 370,770 460,770 440,600 410,530',
          folds: '206,570 196,650 186,716 / 290,620 290,680 288,726 / 370,570 384,650 396,712',
        }),
        form(leather, '250,540! 242,620 236,684! 290,702 346,684! 338,620 332,540!', {
          hem: '236,684! 290,702 346,684!',
          shade: '310,540 320,620 310,710 360,710 350,540',
          folds: '262,560 258,640 / 316,560 320,640',
        }),
      ),
    },
    {
      name: 'offHand',
      joint: [498, 344],
      guard: 8,
      draw: all(at(470, 290, { turn: 52, scale: 1.3 }, palm(skin))),
    },
    {
      name: 'offArm',
      joint: [392, 350],
      guard: -8,
      draw: all(
        form(skin, '498,420,60 502,350,52', { shade: 12, folds: '476,410 484,390 482,370' }),
        form(leather, '468,362 500,372 532,362 530,336 500,344 470,336', { ink: 2.2, shade: 6 }),
        form(robe, '370,300 410,304 446,340 470,378! 536,382! 548,432 520,482 470,486 408,436 376,380', {
          shade: 18,
          folds: '406,340 440,380 462,400 / 396,370 430,420 466,444',
        }),
        form(linen, '464,374! 542,380! 544,404! 468,398!', { ink: 2.2, shade: 6 }),
      ),
    },
    {
      name: 'chest',
      joint: [290, 540],
      draw: tilted(
        2,
        290,
        540,
        form(robe, '234,300 178,316 164,380 180,460 182,550! 400,550! 404,460 416,380 398,312 344,298 290,360!', {
          shade: '356,310 376,420 350,550 430,550 430,320',
          folds: '190,420 206,450 208,490 / 392,420 376,450 374,490',
        }),
        form(skin, '246,290 240,310 290,400! 338,310 332,290', { ink: 2.2, shade: 10, shadeOpacity: 0.34 }),
        form(linen, '232,300 250,350 292,420 306,400 268,344 250,294', { ink: 1.8, shade: 0 }),
        form(linen, '348,300 336,360 270,470 250,458 312,360 330,296', { ink: 1.8, shade: 6 }),
        form(ink, '176,520 230,540 352,540 406,518 408,556 352,574 230,574 176,558', {
          hem: '176,524 230,544 352,544 406,522 / 176,554 230,570 352,570 408,552',
          hemWidth: 4,
          shade: 9,
        }),
        form(gold, '264,532! 318,532! 318,580! 264,580!', { ink: 2.2, shade: 6 }),
        form(ink, '276,544! 306,544! 306,568! 276,568!', { ink: 2, shade: 0 }),
      ),
    },
    {
      name: 'arm',
      joint: [192, 350],
      draw: all(
        form(skin, '168,456,60 142,418,52', { shade: 12 }),
        form(robe, '226,302 178,306 148,344 146,380 166,392! 110,434! 122,482 160,514 206,496 228,430 232,360', {
          shade: 16,
          shine: '160,344 180,320 204,314 184,336',
          folds: '196,340 166,374 160,392 / 212,400 190,440 164,458 / 200,450 180,476 152,484',
        }),
        form(linen, '106,434! 162,392! 174,408! 118,452!', { ink: 2.2, shade: 6 }),
      ),
    },
    {
      name: 'hand',
      joint: [140, 412],
      draw: all(
        at(
          80,
          376,
          { turn: -3 },
          form(iron, 'M-11-150H11V250H-11z', { shade: 7, shine: 'M-7-140H-3V240H-7z' }),
          form(gold, 'M-18-166H18L14-136H-14zM-14 236H14V256H-14z', { ink: 2.2, shade: 5 }),
          form(iron, '-18,-164! -44,-204 -40,-252 -8,-326! 2,-300 30,-270 44,-206 18,-164!', {
            shade: 13,
            shine: '-32,-210 -30,-248 -12,-286 -20,-240',
            folds: '-10,-170 -18,-220 -8,-280 / 8,-170 14,-220 6,-280',
          }),
        ),
        at(80, 376, { turn: 18, scale: 1.36 }, fist(skin), cuff(leather)),
      ),
    },
    {
      name: 'head',
      joint: [284, 282],
      draw: at(
        278,
        214,
        { turn: -2 },
        faceAt(0, 0, {
          shape: 'heavy',
          skin,
          eyes: 'laughing',
          brows: 'bushy',
          browColor: '#3c261c',
          nose: 'bridge',
          mouth: 'gritted',
          beard: 'full',
          hair,
          blush: 2.4,
          hasEar: true,
        }),
        form(hair, '-48,4! -58,-30 -46,-60 0,-72 48,-60 62,-28 57,10! 48,0 45,-22! 28,-40 0,-46 -30,-38! -43,-18', {
          line: HAIR_LINE,
          shade: '22,-76 42,-40 46,20 80,20 70,-80',
          folds: '-30,-38 -24,-52 -10,-64 / 0,-46 2,-66 / 28,-40 24,-54 12,-66',
        }),
        line('#d8402f', '30,-30! 36,-22 32,-14! / 50,-34! 44,-24 50,-16! / 32,-8! 40,-14 48,-8!', 3.4),
        form(
          steam,
          '-30,-78 -52,-66 -70,-78 -90,-70 -112,-84 -112,-108 -92,-116 -78,-104 -58,-108 -34,-96 0,-100 36,-98 60,-110 80,-106 94,-120 116,-114 118,-88 98,-74 76,-82 56,-68 30,-76 0,-70',
          {
            ink: 2.2,
            line: '#8c9cac',
            shade: 7,
            folds: '-78,-104 -86,-94 -98,-94 / 80,-106 88,-94 100,-96 / -52,-66 -48,-78 -38,-80',
          },
        ),
        // A lid that boils over.
        at(
          4,
          -92,
          { turn: 10 },
          form(ink, '-56,0! -50,-32 -26,-54 0,-58 26,-54 50,-32 56,0! 28,11 0,14 -28,11', {
            hem: '-56,0! -28,11 0,14 28,11 56,0!',
            hemWidth: 15,
            shade: '14,-60 34,-20 30,20 70,20 70,-60',
            shine: '-44,-18 -36,-38 -16,-48 -30,-32',
            folds: '0,-58 -26,-34 -30,2! / 0,-58 26,-34 30,2!',
          }),
          form(gold, oval(0, -64, 10), { ink: 2.2, shade: 4 }),
        ),
        form(steam, '104,-134 112,-146 126,-144 130,-130 118,-122 106,-124', { ink: 2.2, line: '#8c9cac', shade: 3 }),
        form(steam, '-104,-130 -114,-142 -102,-154 -88,-146 -90,-132', { ink: 2.2, line: '#8c9cac', shade: 3 }),
      ),
    },
  ],
  scene: all(
    form(stone, '420,868! 414,850! 434,842! 452,852! 450,868!', { ink: 2.2, shade: 5 }),
    form(stone, '470,868! 472,856! 486,854! 492,868!', { ink: 2.2, shade: 4 }),
  ),
};
