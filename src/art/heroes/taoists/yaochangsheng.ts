/*
 * Builds the Hero record for 药长生: an old man with a spoon, a packet and a great gourd on his back,
 * and the dog at his feet. His limbs are listed from back to front, with each hand before its arm,
 * so that the cuff made by sleeve falls over the wrist. The dog belongs to the scene and not to
 * the limbs, so it has no joint. The idle motion swings mainly the blade, from -9 to 7, while the
 * head nods against it. The head is drawn around (0, 0), enlarged by 1.14 and put at the face
 * point (258, 346), so both places must change together.
 */
import { swinging } from '../../figures/poses';
import { faceAt, skins } from '../../ink/face';
import { fist, grip } from '../../ink/hands';
import { all, at, cord, fine, form, glow, line, patch } from '../../ink/marks';
import { gourd, red, straw, wood } from '../../ink/stuffs';
import { fluffy, round, shoe } from '../../ink/wear';
import { oval } from '../../shapes';
import { shades } from '../../theme';
import type { Hero } from '../Hero';

/**
 * For both hands and the face; the open robe shows a white undershirt, so no neck is drawn. The
 * spoon and the fist around it are two drawings with the same place (162, 582) and the same turn
 * of -74. Change one without the other and the handle slips out of the hand.
 */
const skin = skins.rosy;
/**
 * Skirt and body take it directly, the two arms through sleeve. The skirt's hem has a colour of
 * its own, '#f6f2e4', which neither this set nor white governs.
 */
const robe = shades(0xa9d8d0, 0x4c9190, 0x1f4f57);
/**
 * Cuffs, undershirt, sash, the second colour of the shoes and the two crossed strips on the great
 * gourd. The sash is listed before the two little gourds, whose cords start at y 630 within it, so
 * they hang in front. For x 222 the cord runs from (222, 630) to (220, 650), and its gourd reaches
 * down to y 690.
 */
const white = shades(0xfffff8, 0xf1eee4, 0xc5c5c4);
/**
 * Used for more than the old man's head: faceAt receives it for the beard, and the dog's muzzle
 * and brow are drawn with it too, which makes the two look equally old. A change of hair colour
 * therefore changes the dog. The man's eyebrows do not follow, as they have their own '#fbfaf6'.
 */
const hair = shades(0xffffff, 0xf0efee, 0xb9bcc8);
/**
 * The packet in the off hand. It hangs from one cord listed before it and is tied by another
 * listed after it, so the first seems to go in at the top and the second runs across the leaf. The
 * hand comes last and closes over the upper cord.
 */
const leaf = shades(0xb9d79a, 0x6e9c5a, 0x35573a);
/**
 * Body, head and ear of the dog. The tail is a cord with the middle tone written as '#cb9556'; it
 * is listed before the body, which covers its root. The parts of the head share one turn of -16
 * around (82, 668), but the collar and its little gourd are placed in the picture itself, so they
 * stay put when the head is turned.
 */
const dog = shades(0xf6d8a4, 0xcb9556, 0x7f5430);
/**
 * For the dog's tongue, which is listed after the white muzzle because it has to hang over it.
 * Both are inside the turned head and follow it.
 */
const tongue = shades(0xffc2b4, 0xe8806e, 0xb04a40);
/**
 * Outline for all the white hair, his and the dog's, which would hardly stand out from its
 * surroundings without it. The two sticks through the topknot get their edge in another way: the
 * same path is drawn dark at width 8 and then red at width 4, which leaves a rim of 2 on either
 * side. They come before the hair, so the knot hides their middle.
 */
const HAIR_LINE = '#6b6670';

/**
 * Draws one arm as two forms, the white cuff after the robe so that it covers the open end. The
 * cuff has to reach across that end: the off arm stops at y 600 and its cuff goes from 584 to 614.
 * A limb that is lengthened needs a new cuff too, as nothing here derives one from the other. The
 * folds belong to the cloth alone.
 */
const sleeve = (limb: string, cuff: string, folds: string) =>
  all(form(robe, limb, { shade: 14, folds }), form(white, cuff, { shade: 6, ink: 2.2 }));

/** 药长生 fed his only pill of immortality to the neighbour's dog. It is 217 years old now, and still comes for its spoonful. */
export const yaochangsheng: Hero = {
  face: [258, 346],
  isPale: true,
  idle: swinging(1.7, { blade: -9, nod: 2 }, { blade: 7, nod: -2, breath: 1, offArm: 3 }),
  limbs: [
    {
      name: 'back',
      joint: [390, 560],
      draw: round(
        416,
        560,
        at(
          0,
          -74,
          { turn: 15 },
          glow(0xffe08a, 0, -240, 70),
          form(red, '-16,-214 -26,-244 -8,-262 10,-260 26,-242 16,-214', { ink: 2.2, shade: 8 }),
          form(
            gourd,
            '0,100 -70,76 -100,6 -76,-62 -40,-92 -56,-130 -52,-174 -26,-202 -14,-222! 14,-222! 26,-202 52,-174 56,-130 40,-92 76,-62 100,6 70,76',
            {
              shade: 24,
              shine: '-78,-6 -62,-50 -34,-74 -54,-40 -64,4',
              folds: '-30,-96 0,-88 30,-96 / -36,-190 -40,-170 -38,-150',
            },
          ),
          cord('#c23a2b', '-42,-92 -14,-84 14,-84 42,-92', 7),
          form(white, 'M28-52L62-20L50-8L16-40z', { ink: 2, shade: 0 }),
          form(white, 'M56-50L66-38L24-6L14-18z', { ink: 2, shade: 0 }),
        ),
      ),
    },
    {
      name: 'hindLeg',
      joint: [350, 640],
      draw: at(364, 868, { turn: 0 }, shoe(straw, white, 112)),
    },
    { name: 'frontLeg', joint: [240, 640], draw: at(236, 868, {}, shoe(straw, white, 112)) },
    {
      name: 'skirt',
      joint: [290, 610],
      draw: form(robe, '198,596 182,680 168,772! 204,790 242,778 282,794 330,780 370,792 416,768! 404,690 386,596', {
        hem: '168,772! 204,790 242,778 282,794 330,780 370,792 416,768!',
        hemColor: '#f6f2e4',
        hemWidth: 16,
        shade: '320,600 350,700 340,800 430,800 410,600',
        shine: '200,640 190,700 184,750 204,690',
        folds: '216,640 206,700 194,760 / 250,640 250,700 242,764 / 300,640 314,700 318,766 / 350,640 372,700 384,756',
      }),
    },
    {
      name: 'chest',
      joint: [290, 610],
      draw: all(
        form(robe, '262,418 222,446 198,510 190,570 200,624! 386,624! 394,560 386,490 366,444 322,418', {
          shade: '340,430 366,520 340,630 410,630 410,440',
          folds: '214,560 220,590 236,606 / 370,540 364,580 344,604',
        }),
        form(white, '252,424 262,470 290,520! 330,470 332,422', { ink: 2, shade: 0 }),
        cord('#c39a54', '232,440 226,500 212,560', 9),
        cord('#c39a54', '352,440 366,490 374,550', 9),
        form(white, '196,594 240,612 340,612 390,592 392,622 340,640 240,640 198,622', {
          shade: '320,590 330,650 410,650 400,580',
          folds: '204,608 250,624 330,624 386,608',
        }),
        ...[222, 248].map((x, index) =>
          all(
            cord('#c23a2b', `${x},630 ${x - 2},650`, 3),
            form(
              gourd,
              `${x - 2},690 ${x - 15},674 ${x - 7},660 ${x - 8},650 ${x - 2},644 ${x + 5},650 ${x + 4},660 ${x + 12},674`,
              {
                ink: 2,
                shade: 5 + index,
              },
            ),
          ),
        ),
      ),
    },
    {
      name: 'offHand',
      joint: [406, 606],
      guard: -22,
      draw: all(
        cord('#c23a2b', '374,640 372,676 372,700', 4),
        form(leaf, '372,694! 338,712 334,748 356,768 392,768 414,748 408,712!', {
          shade: 14,
          folds: '372,700 350,726 344,750 / 372,700 374,730 374,764 / 372,700 396,726 402,750',
        }),
        cord('#c23a2b', '336,734 372,744 412,734', 4),
        at(374, 650, { isMirrored: true, scale: 1.06 }, grip(skin)),
      ),
    },
    {
      name: 'offArm',
      joint: [362, 462],
      guard: 22,
      draw: sleeve(
        '346,450,76 396,508,92 414,560,86 410,600,72',
        '414,584,76! 406,614,74!',
        '376,470 400,500 412,540 / 380,540 404,552 436,546',
      ),
    },
    {
      name: 'hand',
      joint: [190, 534],
      draw: all(
        glow(0xffe08a, 62, 548, 66),
        at(
          162,
          582,
          { turn: -74 },
          form(wood, 'M-6-70H6L5 66H-5z', { ink: 2.2, shade: 4 }),
          form(wood, '0,-64 -30,-78 -32,-112 0,-130 32,-112 30,-78', { shade: 10 }),
          patch('#57361c', '0,-74 -20,-84 -22,-108 0,-120 22,-108 20,-84'),
          form(gourd, oval(4, -98, 15), { ink: 2, shade: 5, shine: oval(-1, -104, 4) }),
        ),
        at(162, 582, { turn: -74, scale: 1.14 }, fist(skin)),
        line('#fffdf2', '56,520 46,504 62,492 54,474 / 80,514 72,500 84,490', 5, 0.8),
      ),
    },
    {
      name: 'arm',
      joint: [236, 462],
      draw: sleeve(
        '256,450,74 222,486,90 200,520,76',
        '214,506,76! 190,536,72!',
        '240,464 216,484 196,496 / 244,496 224,510 210,514',
      ),
    },
    {
      name: 'head',
      joint: [276, 414],
      draw: at(
        258,
        346,
        { turn: -9, scale: 1.14 },
        line('#2a1f26', '-28,-110 52,-78 / -20,-120 50,-68', 8),
        line('#c23a2b', '-28,-110 52,-78 / -20,-120 50,-68', 4),
        form(hair, '-14,-70 -26,-92 -10,-112 14,-112 30,-94 20,-70', {
          line: HAIR_LINE,
          shade: 8,
          folds: '-10,-80 -8,-98 4,-104',
        }),
        form(hair, fluffy('-40,20 -58,26 -72,6 -70,-20 -58,-40 -40,-44', 19), { line: HAIR_LINE, shade: 5 }),
        form(hair, fluffy('44,-46 62,-40 76,-16 76,12 62,30 44,22', 19), { line: HAIR_LINE, shade: 8 }),
        faceAt(0, 0, {
          shape: 'soft',
          skin,
          eyes: 'laughing',
          brows: 'bushy',
          browColor: '#fbfaf6',
          nose: 'flat',
          mouth: 'laugh',
          age: 'old',
          beard: 'full',
          hair,
          blush: 1.3,
          hasEar: true,
        }),
        form(hair, '-46,-24! -52,-52 -26,-72 4,-78 38,-70 56,-48 52,-18! 44,-40 22,-58 -4,-60 -30,-50!', {
          line: HAIR_LINE,
          shade: 0,
          folds: '-26,-54 -18,-66 -6,-72 / 24,-58 22,-66 12,-74',
        }),
      ),
    },
  ],
  scene: all(
    cord('#cb9556', '26,844 12,820 14,792 30,782', 10),
    form(dog, '20,868! 10,806 30,738 62,704 104,716 120,770 118,820 134,846 138,868!', {
      shade: 16,
      folds: '86,770 94,820 92,864 / 112,790 116,830 116,864 / 36,790 62,806 70,840 64,862',
    }),
    at(
      82,
      668,
      { turn: -16 },
      form(dog, '-50,4 -44,-36 -12,-50 22,-40 40,-16 70,-10 78,8 66,24 34,30 4,44 -34,36', { shade: 12 }),
      form(dog, '-34,-38 -60,-30 -76,4 -66,36 -48,30 -38,2', { shade: 8 }),
      form(hair, fluffy('30,18 70,18 60,44 40,62 22,46', 15), { line: HAIR_LINE, ink: 2, shade: 5 }),
      patch('#2a1f26', oval(76, -4, 9, 8)),
      form(tongue, '48,16! 68,16! 72,40 64,54 54,46', { ink: 2, shade: 0, folds: '59,18 62,40' }),
      line('#2a1f26', '6,-8 16,-18 28,-10', 4),
      form(hair, fluffy('-4,-32 14,-46 36,-32 18,-28', 12), { line: HAIR_LINE, ink: 1.8, shade: 0 }),
    ),
    cord('#c23a2b', '50,716 76,730 108,718', 8),
    form(gourd, oval(84, 738, 9), { ink: 2, shade: 3 }),
    fine(line('#6a4a2c', '100,866 104,858 / 112,866 116,858 / 30,866 34,858', 2)),
  ),
};
