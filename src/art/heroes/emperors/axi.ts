/*
 * Describes a boy emperor as a Hero: a stack of limbs from back to front, each with the joint it
 * turns on, and a scene for the illustration alone. Hands come before their sleeves in the list,
 * so that the cuffs cover the wrists. Within a hand the thing held is drawn before the fingers,
 * which then close over it. The head is built round 0,0 and set at the same point as face, so the
 * two have to move together. His soles are at 776 because he stands on the red stool in the scene,
 * whose top is at 778.
 */
import { swinging } from '../../figures/poses';
import { faceAt, skins } from '../../ink/face';
import { fist, palm } from '../../ink/hands';
import { all, at, form, line, type Part, patch } from '../../ink/marks';
import { red } from '../../ink/stuffs';
import { boardCrown, collar, shoe } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Hero } from '../Hero';

/**
 * Neck, face and both hands take this one set. They sit in different limbs, so a separate tone for
 * one of them would show wherever they appear together.
 */
const skin = skins.fair;
/**
 * Used for skirt, chest and both sleeves, and handed to the crown as well, so a new robe colour
 * changes the crown with it. The skirt and chest shapes share the waist points 224 to 226 and 332
 * to 334 near y 550, where the belt is laid over the join.
 */
const robe = shades(0x868cb4, 0x363b5e, 0x171a30);
/**
 * Goes to the shoe alone, as its second colour.
 */
const white = shades(0xffffff, 0xf6f1e6, 0xccc4c0);
/**
 * Colours the buckle and the big seal. The buckle belongs to the chest and the seal to the hand,
 * so the seal swings with the wrist while the buckle stays on the belt. The seal's grip is drawn
 * first, its block over that, and the fist last of the three.
 */
const jade = shades(0xe4fae6, 0x8fd0ac, 0x3f8a6c);
/**
 * The fringe is painted after the face, so its lower edge lies over the forehead, and the crown
 * then covers its top. The brows have a colour string of their own in faceAt and do not follow a
 * change here.
 */
const hair = shades(0xa07c66, 0x5a3c30, 0x2c1c18);
/**
 * The second colour handed to the crown. The crown is drawn inside the head's group, so its own
 * turn of 9 degrees is added to the head's -3 and it nods along.
 */
const pearl = shades(0xffffff, 0xf4ecd8, 0xc4b494);
/**
 * Shared by the walnuts, the half shell on the ground and the cap on the squirrel's head; darker
 * nuts mean a darker cap.
 */
const nut = shades(0xf0c890, 0xb98448, 0x6c4420);
/**
 * Tail, body and head of the squirrel, in that order, so that the body hides the root of the tail
 * and the head the neck. It is drawn with its feet at 0,0, which is why placing it at 496,868
 * stands it on the ground. The pole beside it is one line stroked twice, 7 dark and 3.4 light, for
 * a rim of 1.8.
 */
const fur = shades(0xf4a874, 0xc4683a, 0x73341c);

/**
 * The outline, the shade and the starts of the folds grow with size, while the small bends of 3, 4
 * and 5 units are fixed. For 478, 456 and 25 the oval is 25 by 23, the shade 7.5, and the middle
 * seam runs from 478,431 through 475,456 to 478,481. At a very small size the fixed bends would
 * weigh more and pull the side folds out of shape; the smallest here is 13.
 */
const walnut = (x: number, y: number, size: number): Part =>
  form(nut, oval(x, y, size, size * 0.92), {
    ink: 2,
    shade: size * 0.3,
    folds: `${x},${y - size} ${x - 3},${y} ${x},${y + size} / ${x - size * 0.6},${y - size * 0.4} ${x - size * 0.5},${y + 4} / ${x + size * 0.6},${y - size * 0.3} ${x + size * 0.5},${y + 5}`,
  });

/** The last of the guard. */
const squirrel: Part = all(
  form(fur, '14,0! 44,-10 60,-40 52,-78 30,-96 14,-84 26,-74 30,-52 16,-30!', {
    shade: 8,
    folds: '30,-14 46,-40 42,-70',
  }),
  form(fur, '-24,0! -28,-30 -14,-52 12,-50 24,-28 22,0!', { shade: 7, on: patch('#fff0d8', oval(-8, -18, 13, 20)) }),
  form(fur, '-34,-62 -28,-80 -6,-88 14,-80 18,-62 6,-48 -18,-46', { shade: 5 }),
  patch('#2a1f26', `${oval(-20, -66, 4)}${oval(0, -66, 4)}`),
  line('#2a1f26', '-16,-54 -11,-57 -6,-54 / -28,-76! -16,-72! / 8,-76! -4,-72!', 2.6),
  form(nut, '-36,-76! -28,-98 -8,-106 12,-98 20,-76! -8,-84', {
    ink: 2.2,
    shade: 5,
    folds: '-8,-104 -10,-88 / -22,-98 -22,-84 / 6,-100 6,-86',
  }),
  line('#2a1f26', '-40,0! -36,-112!', 7),
  line('#d9a469', '-40,0! -36,-112!', 3.4),
  form(red, '-36,-112! -66,-104! -36,-92!', { ink: 2, shade: 0 }),
);

/** 阿玺 was emperor for eleven days, and nobody had the heart to send him away while he was losing his teeth. The seal is good for walnuts. */
export const axi: Hero = {
  face: [270, 350],
  ground: 776,
  idle: swinging(1.3, { arm: -4, blade: -4, nod: -2 }, { arm: 6, blade: 8, nod: 4, breath: 1, offArm: 3 }),
  limbs: [
    {
      name: 'back',
      joint: [300, 560],
      draw: form(red, '300,540 360,600 410,690 460,750 540,776! 500,800 450,790 400,810 340,790 290,700', {
        hem: '540,776! 500,800 450,790 400,810 340,790',
        hemWidth: 12,
        shade: 14,
        folds: '350,640 400,720 460,770 / 330,660 360,730 400,790',
      }),
    },
    { name: 'frontLeg', joint: [244, 640], draw: at(216, 778, {}, shoe(red, white, 50)) },
    {
      name: 'skirt',
      joint: [278, 550],
      draw: all(
        form(
          robe,
          '226,544! 196,630 158,716 136,762! 170,778 204,760 238,778 276,762 314,780 352,764 390,782 424,760! 396,690 360,620 332,544!',
          {
            hem: '136,762! 170,778 204,760 238,778 276,762 314,780 352,764 390,782 424,760!',
            hemWidth: 22,
            shade: '300,550 350,650 350,800 440,800 420,700 340,550',
            folds: '232,580 206,660 180,740 / 262,620 252,700 246,750 / 330,590 364,670 390,740',
          },
        ),
        form(red, '256,556! 300,556! 306,640 312,700! 280,722! 246,700! 252,640', {
          hem: '300,556! 306,640 312,700! 280,722! 246,700! 252,640 256,556!',
          hemWidth: 8,
          shade: 7,
          on: line('#dfa944', '262,640 270,630 280,640 290,630 298,640 / 260,662 270,652 280,662 290,652 300,662', 3.4),
        }),
      ),
    },
    {
      name: 'chest',
      joint: [278, 550],
      draw: all(
        form(robe, '232,430 206,448 210,506 224,556! 334,556! 346,506 346,448 320,430', {
          shade: '306,436 326,500 304,560 360,560 360,440',
          folds: '220,500 234,530 242,540 / 340,500 326,524 320,538',
        }),
        form(skin, '250,404 250,432 276,470! 304,432 304,404', {
          ink: 2,
          shade: '246,410 310,410 306,440 250,440',
          shadeOpacity: 0.3,
        }),
        at(276, 438, { scale: 0.82 }, collar(red, '#dfa944', 122)),
        form(gold, '220,536 250,546 306,546 336,534 340,560 306,572 250,572 218,560', { shade: 7 }),
        form(jade, oval(278, 558, 14, 13), { ink: 2.2, shade: 4 }),
      ),
    },
    {
      name: 'hand',
      joint: [146, 366],
      guard: -34,
      draw: all(
        at(
          92,
          354,
          { turn: -8 },
          form(jade, '-14,-46! -16,20 -10,34 10,34 16,20 14,-46!', { ink: 2.2, shade: 5 }),
          form(jade, '-56,-132! 56,-132! 60,-44! 40,-36 -40,-36 -60,-44!', {
            shade: 15,
            shine: '-48,-122! -20,-122! -40,-60! -50,-60!',
            hem: '-60,-62 0,-56 60,-62',
            hemWidth: 7,
          }),
          form(red, '-56,-132! -42,-152! 66,-152! 56,-132!', { ink: 2.2, shade: 0 }),
          patch('#dfa944', '-22,-138! -16,-146! 36,-146! 32,-138!'),
        ),
        at(92, 354, { turn: -4, scale: 1.1 }, fist(skin)),
      ),
    },
    {
      name: 'arm',
      joint: [226, 466],
      guard: 42,
      draw: all(
        form(red, '146,362! 112,420 92,500 98,556! 150,500 160,440', { shade: 5 }),
        form(
          robe,
          '246,432 206,430 172,398 148,346! 148,380 140,400! 124,450 104,510 98,560! 160,556 212,520 246,480',
          {
            hem: '148,346! 148,380 140,400! 124,450 104,510 98,560!',
            hemWidth: 16,
            shade: '250,460 200,510 130,540 98,570 200,580',
            shine: '206,438 178,414 162,386 184,410',
            folds: '224,446 192,440 172,426 / 228,470 190,484 156,480 / 200,500 160,524 130,536',
          },
        ),
      ),
    },
    {
      name: 'offHand',
      joint: [424, 490],
      draw: all(walnut(478, 456, 25), at(478, 490, { isMirrored: true, scale: 1.02 }, palm(skin))),
    },
    {
      name: 'offArm',
      joint: [332, 466],
      draw: all(
        form(red, '430,470! 466,540 480,620 462,664! 420,590 408,520', { shade: 5 }),
        form(
          robe,
          '312,432 352,440 390,466 432,468! 426,500 436,514! 456,560 472,620 462,668! 400,640 344,570 318,500',
          {
            hem: '432,468! 426,500 436,514! 456,560 472,620 462,668!',
            hemWidth: 16,
            shade: 15,
            folds: '342,470 376,492 404,496 / 344,500 384,540 416,556 / 380,560 414,600 446,624',
          },
        ),
      ),
    },
    {
      name: 'head',
      joint: [276, 418],
      draw: at(
        270,
        350,
        { turn: -3, scale: 1.1 },
        faceAt(0, 0, {
          shape: 'round',
          skin,
          eyes: 'round',
          iris: ['#2f5a48', '#7fc0a0'],
          brows: 'straight',
          browColor: '#4a3026',
          nose: 'button',
          mouth: 'laugh',
          blush: 1.3,
          hasEar: true,
        }),
        // One has come out.
        patch('#8c3029', '-8,40! 1,40! 0,46! -7,46!'),
        form(
          hair,
          '-48,6! -57,-24 -46,-62 0,-76 46,-62 60,-22 54,8! 46,-6 42,-22! 26,-30 14,-26! 0,-34 -14,-26! -28,-32 -42,-16!',
          {
            shade: '22,-80 42,-44 40,-10 60,20 80,-80',
            shadeOpacity: 0.36,
            folds: '-16,-28 -14,-50 -4,-66 / 14,-28 14,-50 4,-66',
          },
        ),
        // The crown was made for somebody larger.
        at(0, 6, { turn: 9, scale: 1.06 }, boardCrown(robe, pearl)),
      ),
    },
  ],
  scene: all(
    form(red, '160,778! 410,778! 424,868! 146,868!', {
      shade: 20,
      hem: '160,784! 410,784! / 146,862! 424,862!',
      hemWidth: 10,
      on: line(
        '#dfa944',
        '200,824 214,808 236,812 240,830 224,838 / 370,824 356,808 334,812 330,830 346,838 / 262,824 286,806 308,824 286,842 262,824',
        5,
      ),
    }),
    walnut(64, 852, 17),
    walnut(104, 856, 13),
    form(nut, '20,868! 14,852 28,848 42,856 38,868!', { ink: 2, shade: 4 }),
    at(496, 868, {}, squirrel),
  ),
};
