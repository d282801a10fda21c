/*
 * Builds one hero's picture and idle motion as a single data object. The palettes and two local
 * helpers come first, because the `liaochen` literal reads them while the module loads. A Part is
 * a function that takes a pen: `sutra` asks the pen how many pages to draw, while `plate` is
 * called with sizes and hands back a Part. Limbs are listed from the cloak at the back to the
 * head, each hand before its arm, with joints and outlines in the coordinates of the whole
 * picture. Pieces placed through `at` are instead drawn around their own (0, 0). The cat belongs
 * to the scene, so it is kept apart from the limbs and their joints.
 */
import { swinging } from '../../figures/poses';
import { faceAt, skins } from '../../ink/face';
import { fist } from '../../ink/hands';
import { all, at, cord, fine, flat, form, glow, line, type Part, patch } from '../../ink/marks';
import { collar, shoe } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Hero } from '../Hero';

/**
 * The neck opening, both fists and the face share this tone although they sit in different limbs,
 * so change it here and not in one limb, or the hands stop matching the head. The entry comes from
 * the shared `skins` table, and an edit there also reaches other users of `fair`, such as the
 * small novice beside wugouzunzhe.
 */
const skin = skins.fair;
/**
 * Cloth of the skirt, the chest robe, both sleeves and the cap behind the crown plates. The three
 * values run from light to dark, as in the other palettes here, and `shades` takes them by
 * position, so a new colour should keep that order.
 */
const moon = shades(0xfff2c4, 0xefc263, 0xb27a2c);
/**
 * Used for the cloak, the shoes, the crown plates and the cloth behind the head. The middle value
 * is written again as the string #565a94 in the hems of skirt and sleeves, the collar trim and the
 * belt, so a new tone here has to be copied there by hand.
 */
const dusk = shades(0x9c9cd0, 0x565a94, 0x2b2c58);
/**
 * Goes only to the shoes and the collar, as the second tone beside dusk.
 */
const white = shades(0xffffff, 0xf6f1e2, 0xcfc5b4);
/**
 * Odd pages of the sutra, and also the open sheet lying over the cat in the scene, so both change
 * together.
 */
const paper = shades(0xfffef4, 0xf8eed4, 0xdcc79c);
/**
 * Even pages of the sutra. It has to stay visibly darker than `paper`, because the change of tone
 * is what makes the folds readable.
 */
const paperDark = shades(0xf2e4c2, 0xe6d3a8, 0xc2a878);
/**
 * Shared by the body and the head of the cat, which are two separate shapes and would show a seam
 * if their tones differed.
 */
const cat = shades(0xf4f0ee, 0xb5adb4, 0x6f6874);
/**
 * Only for the bird on top of the cap. Its beak and eye have their own fixed colours.
 */
const bird = shades(0xcfe2ee, 0x7fa8c4, 0x446a8a);

/** A folded book that falls open from (0, 0). */
const sutra: Part = pen => {
  // Left end of fold number `index`. Folds lie 54 apart and swing between x -8 and x 14, which
  // gives the zigzag: fold 0 is at (-8, -28), fold 1 at (14, 26), fold 2 at (-8, 80).
  const edge = (index: number) => [index % 2 ? 14 : -8, index * 54 - 28];
  // Draws the sheet between fold `index` and the next one. Neighbours ask `edge` for the same
  // fold, so they meet without a gap whatever spacing is chosen there.
  const page = (index: number): Part => {
    // The right side is the left side moved by 70 across and 6 up. Page 0 therefore has the
    // corners (-8, -28), (62, -34), (84, 20) and (14, 26).
    const [[x, y], [nextX, nextY]] = [edge(index), edge(index + 1)];
    // Four strokes that lean with the page, starting 10 below the upper fold and ending 12 above
    // the lower one so that they stay on the paper. On page 0 the first runs from (6, -18) to (28,
    // 14). The slash used to join them below keeps them separate strokes of one line.
    const written = [14, 28, 42, 56].map(across => `${x + across},${y + 10} ${nextX + across},${nextY - 12}`);
    return form(
      index % 2 ? paper : paperDark,
      `${x},${y}! ${x + 70},${y - 6}! ${nextX + 70},${nextY - 6}! ${nextX},${nextY}!`,
      {
        ink: 2,
        shade: 0,
        on: line('#8a7250', written.join(' / '), 2.6),
      },
    );
  };
  // A bold pen gets five pages and other pens eight, so the book ends at y 242 or y 404 from its
  // own origin. The count depends on the pen, which is why `sutra` is written as a function and
  // applies the combined Part to that pen itself.
  return all(...Array.from({ length: pen.isBold ? 5 : 8 }, (_, index) => page(index)))(pen);
};

/**
 * One pointed leaf of the crown, standing on y -24 with `x` as its middle, `wide` as half the
 * width of its foot and `high` as its height. It bulges to 1.2 times `wide` at 56% of the height,
 * and the red disc sits at 42%. For plate(2, 16, 74) the foot runs from -14 to 18, the tip is at
 * -98 and the disc is at about -55 with radius 4.8. The calls go from the low outer leaves to the
 * tall middle one, and the gold band follows them to cover their feet, so keep that order.
 */
const plate = (x: number, wide: number, high: number): Part =>
  all(
    form(
      dusk,
      `${x - wide},-24! ${x - wide * 1.2},${-24 - high * 0.56} ${x},${-24 - high}! ${x + wide * 1.2},${-24 - high * 0.56} ${x + wide},-24!`,
      {
        hem: true,
        hemWidth: 7,
        ink: 2.2,
        shade: 0,
      },
    ),
    patch('#e05a44', oval(x, -24 - high * 0.42, wide * 0.3)),
  );

/** 了尘 chants so well that everybody falls asleep. He thinks that they are tired, and softly begins again. */
export const liaochen: Hero = {
  face: [286, 222],
  idle: swinging(3.2, { blade: -9, nod: -2 }, { blade: 9, nod: 3, breath: 1.2, offArm: 2 }),
  limbs: [
    {
      name: 'back',
      joint: [288, 330],
      draw: form(
        dusk,
        '252,304 214,330 196,420 180,560 162,700 146,806! 190,824 230,812! 370,812! 410,826 448,806! 424,700 400,560 384,420 364,330 328,304',
        {
          hem: '146,806! 190,824 230,812! 370,812! 410,826 448,806!',
          hemWidth: 14,
          shade: 24,
          folds: '200,440 186,600 168,760 / 384,460 404,620 424,760',
        },
      ),
    },
    { name: 'hindLeg', joint: [324, 640], draw: at(342, 868, {}, shoe(dusk, white, 90)) },
    { name: 'frontLeg', joint: [252, 640], draw: at(256, 868, {}, shoe(dusk, white, 90)) },
    {
      name: 'skirt',
      joint: [290, 510],
      draw: all(
        form(
          moon,
          '238,500 228,600 212,720 202,816! 240,832 276,816 314,834 350,816 384,826! 372,720 354,600 342,500',
          {
            hem: '202,816! 240,832 276,816 314,834 350,816 384,826!',
            hemColor: '#565a94',
            hemWidth: 17,
            shade: '306,510 322,640 320,840 410,840 380,520',
            shine: '240,600 226,700 218,780 236,690',
            folds: '252,560 244,680 230,790 / 276,580 278,700 266,800 / 322,560 336,690 344,790',
          },
        ),
        cord('#fff0b8', '284,520 278,600 282,660', 5),
        cord('#fff0b8', '292,520 300,590 296,630', 5),
        form(gold, '274,660! 290,660! 294,700! 270,700!', { ink: 2, shade: 3 }),
        form(gold, '288,630! 304,630! 308,668! 284,668!', { ink: 2, shade: 3 }),
      ),
    },
    {
      name: 'chest',
      joint: [290, 510],
      draw: all(
        form(skin, '268,240! 266,290 248,306 290,360! 334,306 316,290 312,240!', {
          ink: 2,
          shade: '264,272 284,296 316,274 318,300 276,314',
          shadeOpacity: 0.34,
        }),
        form(moon, '256,298 224,318 220,380 236,450 238,514! 344,514! 346,450 362,380 358,318 324,298 290,352!', {
          shade: '326,300 344,400 322,520 380,520 380,320',
          folds: '238,430 250,460 262,480 / 350,420 338,450 326,474',
        }),
        at(290, 306, {}, collar(white, '#565a94', 140)),
        cord('#565a94', '238,498 270,508 312,508 344,498', 11),
        cord('#dfa944', '222,352 262,370 318,370 360,352', 6),
        cord('#dfa944', oval(290, 372, 14), 6),
      ),
    },
    {
      name: 'offHand',
      joint: [396, 412],
      draw: all(at(426, 404, {}, sutra), at(448, 400, { isMirrored: true, scale: 1.14 }, fist(skin))),
    },
    {
      name: 'offArm',
      joint: [346, 336],
      draw: all(
        form(flat(0x8a5a28), '404,394 428,440 438,540 426,600! 402,520 398,430', { shade: 0 }),
        form(moon, '328,310 370,322 396,356 408,392! 400,440 406,520 428,602! 384,604 352,540 338,450 330,380', {
          hem: '408,392! 400,440 406,520 428,602!',
          hemColor: '#565a94',
          hemWidth: 15,
          shade: 14,
          folds: '356,350 376,384 384,410 / 350,400 370,450 378,500 / 362,480 382,540 398,580',
        }),
      ),
    },
    {
      name: 'hand',
      joint: [152, 404],
      draw: all(
        glow(0xc9c4f4, 90, 480, 110, 0.9),
        line('#7a78b8', '28,450 10,486 22,526 / 156,450 172,486 160,526', 5, 0.8),
        at(
          92,
          394,
          {},
          form(gold, 'M-7-40H7V36H-7z', { ink: 2.2, shade: 3 }),
          form(gold, '-7,-38! -18,-52 -8,-66 0,-78! 8,-66 18,-52 7,-38!', { ink: 2.2, shade: 3 }),
          form(gold, oval(0, 132, 11), { ink: 2.2, shade: 3 }),
          form(gold, '-14,32! -30,48 -36,84 -54,124! 0,132 54,124! 36,84 30,48 14,32!', {
            shade: 16,
            shine: '-24,50 -28,84 -40,114 -16,84',
            on: line('#94601f', '-44,64 0,72 44,64 / -60,104 0,114 60,104', 3.6),
          }),
        ),
        at(92, 394, { scale: 1.14 }, fist(skin)),
      ),
    },
    {
      name: 'arm',
      joint: [236, 336],
      draw: all(
        form(flat(0x8a5a28), '154,390 132,450 126,540 146,600! 172,530 178,430', { shade: 0 }),
        form(moon, '254,310 212,326 182,362 154,388! 172,430 174,510 146,602! 200,606 238,540 254,450 260,370', {
          hem: '154,388! 172,430 174,510 146,602!',
          hemColor: '#565a94',
          hemWidth: 15,
          shade: 16,
          shine: '214,334 186,366 172,388 206,362',
          folds: '230,360 208,390 190,410 / 240,400 216,450 200,490 / 230,490 204,540 178,580',
        }),
      ),
    },
    {
      name: 'head',
      joint: [290, 274],
      draw: at(
        286,
        222,
        { turn: 3, scale: 1.04 },
        form(dusk, '40,-20,20 62,30,20 54,80,24 74,130,0', { shade: 4, hem: true, hemWidth: 5 }),
        faceAt(0, 0, {
          shape: 'slender',
          skin,
          eyes: 'closed',
          brows: 'round',
          nose: 'bridge',
          mouth: 'whistle',
          hasEar: true,
        }),
        at(
          0,
          -9,
          {},
          form(moon, '-42,-24 -48,-70 -26,-108 0,-118 28,-108 52,-70 52,-20', {
            shade: 10,
            folds: '0,-116 -10,-90 / 2,-116 16,-90',
          }),
          plate(-36, 10, 52),
          plate(44, 11, 54),
          plate(-20, 14, 62),
          plate(26, 15, 64),
          plate(2, 16, 74),
          form(gold, '-46,-26 -20,-36 20,-36 54,-22 54,-10 20,-24 -20,-24 -44,-14', { ink: 2.2, shade: 4 }),
          fine(
            form(bird, '-22,-116 -30,-132 -16,-150 6,-152 24,-138 44,-140! 28,-120 10,-112', { shade: 6, ink: 2.2 }),
            form(flat(0xf2b13c), '-26,-138! -42,-132! -26,-128!', { ink: 1.8, shade: 0 }),
            line('#2a1f26', '-16,-136 -11,-132 -6,-136', 2.4),
          ),
        ),
      ),
    },
  ],
  scene: all(
    form(cat, '446,868! 424,850 430,822 462,804 506,806 540,826 548,856 530,868!', {
      shade: 10,
      folds: '500,836 520,846 524,862',
    }),
    form(cat, '424,836! 416,806! 436,816 456,814 474,802! 478,836 466,856 444,860 428,852', { shade: 6 }),
    line('#2a1f26', '432,836 438,841 444,836 / 454,836 460,841 466,836 / 444,848 449,851 454,848', 2.6),
    form(paper, '474,800 500,792 534,806 548,836! 520,842 492,838 478,824!', {
      ink: 2,
      shade: 5,
      on: line('#8a7250', '486,800 496,832 / 500,798 510,836 / 514,800 524,836 / 528,806 536,834', 2.6),
    }),
    form(flat(0xd6ecf6), oval(412, 826, 14, 15), { ink: 1.8, shade: 0 }),
    patch('#ffffff', oval(407, 820, 4)),
  ),
};
