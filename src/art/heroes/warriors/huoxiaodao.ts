/*
 * Builds the Hero record for 霍小刀: a cook with a chopper in one hand and a block of bean curd on a
 * board in the other. The limbs are listed from back to front, and the hand with the chopper and
 * its arm come first, so they lie behind legs and body, while the other hand and arm come after
 * the chest. Two helpers serve repeated pieces: wrapped for the shins, slice for the thin sheets
 * that fly in an arc through the scene. The head is drawn around (0, 0) and put at the face point
 * (256, 300), so the two must agree.
 */
import { swinging } from '../../figures/poses';
import { faceAt, skins } from '../../ink/face';
import { fist, palm } from '../../ink/hands';
import { all, at, cord, fine, form, line, type Part, patch } from '../../ink/marks';
import { red } from '../../ink/stuffs';
import { collar, shoe } from '../../ink/wear';
import { oval } from '../../shapes';
import { shades } from '../../theme';
import type { Hero } from '../Hero';

/**
 * Covers the forearms too, since the sleeves end at the elbow. In both arms the bare skin comes
 * first, then the red band at the wrist, then the linen, so that the sleeve lies over the upper
 * end of the forearm and no gap shows when the two are drawn apart.
 */
const skin = skins.rosy;
/**
 * Shirt, sleeves, headband and its loose ends, the cloth under the apron, the wrapped shins and
 * the second colour of the shoes. It is warmer and darker than tofu, which keeps the bean curd the
 * whitest thing in the picture.
 */
const linen = shades(0xfffef8, 0xf2ead8, 0xc6b79c);
/**
 * Trousers, shoes, apron and collar. Do not confuse it with the option of the same name: in { ink:
 * 2.2 } the word is a key that holds a number and has nothing to do with this set. The hem under
 * the apron repeats the middle tone as '#3d4a72'. On the apron four ovals and a palm leave a pale
 * handprint; each oval is drawn around (0, 0) and then placed, so that it turns about its own
 * middle.
 */
const ink = shades(0x7c8bb4, 0x3d4a72, 0x1b2244);
/**
 * Five forms on the head use it: three tufts that stand up behind the face, then the cap of hair
 * and the fringe in front. Each names its outline '#12111c' for itself, so a new hair colour may
 * need that text changed in five places.
 */
const hair = shades(0x6d6f8a, 0x33344a, 0x171724);
/**
 * The blade of the chopper. Its handle is listed after it and overlaps its edge, so the joint is
 * hidden. Blade, hole and handle share the origin (84, 446) with the fist, which has a turn of 18
 * against their 6; move both groups together or the hand lets go.
 */
const steel = shades(0xffffff, 0xcfdbe2, 0x7d93a3);
/**
 * Handle of the chopper and the board under the bean curd. The board's upper edge is y 306,
 * exactly where the block ends, so the block rests on it without a gap. The name also exists in
 * the stuffs module, from which only red is imported here; importing that wood as well would clash
 * with this one.
 */
const wood = shades(0xe0b07a, 0xa06b3a, 0x5f3a1e);
/**
 * The block is three faces that share their edges. The front spans (442, 242) to (520, 306), and
 * the top and side come from shifting its corners by 20 to the right and 20 up: (520, 242) goes to
 * (540, 222), (520, 306) to (540, 286). The cuts follow the same rule, so the one at x 454 runs on
 * over the top to (474, 222). A new size means new numbers in all three. The side has a shade of
 * 30 where the others have 0, which gives the depth. The white end of the spring onion uses this
 * set too.
 */
const tofu = shades(0xffffff, 0xfdf8ea, 0xdccfb2);
/**
 * The two green leaves of the spring onion at his mouth. They start at (48, 8) and (60, -8), close
 * to the white end at (52, 2), and are listed after it, so they cover the place where the colours
 * change.
 */
const onion = shades(0xc4e59a, 0x63a64a, 0x2b6238);
/**
 * The open book on the ground. A slice lies on its right-hand page and is placed within the book's
 * own coordinates, so it moves with the book, and its turn of 10 adds to the book's -4 to make 6.
 * The lines of writing stay visible because the fill of a slice has an opacity of 0.72. Its edge
 * is a separate line over the same points, with the first repeated at the end to close it.
 */
const paper = shades(0xfffef6, 0xf3e6c8, 0xcbb486);

/** So thin that one can read through it. */
const slice = (x: number, y: number, turn: number, scale = 1): Part =>
  at(
    x,
    y,
    { turn, scale },
    patch('#fffdf4', '-34,-24! 4,-28 34,-24! 38,4 33,24! 0,21 -33,26! -37,0', 0.72),
    line('#8a7f6c', '-34,-24! 4,-28 34,-24! 38,4 33,24! 0,21 -33,26! -37,0 -34,-24!', 1.8),
  );

/**
 * Draws a shin in linen and passes the bands as folds, so they are strokes upon the leg and not
 * forms of their own. In both legs it comes after the shoe and before the trousers, which cover
 * its upper end: the front shin starts at y 700, the trousers reach to 738, and the first band
 * begins at 742, just below them. Shorter trousers would bare a stretch without bands.
 */
const wrapped = (leg: string, bands: string): Part => form(linen, leg, { shade: 12, ink: 2.2, folds: bands });

/** 霍小刀 cut bean curd so thin that one could read through it, and nobody left his stall full. The spring onion is for the next one. */
export const huoxiaodao: Hero = {
  face: [256, 300],
  idle: swinging(0.9, { blade: -7, nod: -2 }, { blade: 9, y: 3, nod: 2, offArm: 3, breath: 1, flow: 4 }),
  limbs: [
    {
      name: 'hand',
      joint: [138, 474],
      draw: all(
        at(
          84,
          446,
          { turn: 6 },
          form(steel, 'M11-32H-62C-72-32-78-38-78-48L-74-138C-74-148-68-152-58-152L8-148z', {
            shade: 'M-8-160H20V-20H-40C-10-60-6-100-8-160z',
            shine: 'M-70-52L-66-140L-56-140L-62-44z',
          }),
          patch('#4a5a68', oval(-6, -134, 6)),
          form(wood, 'M-8-34H9L10 42C4 48-4 48-9 42z', { ink: 2.2, shade: 4 }),
        ),
        at(84, 446, { turn: 18, scale: 1.16 }, fist(skin)),
      ),
    },
    {
      name: 'arm',
      joint: [236, 414],
      draw: all(
        form(skin, '214,496,56 176,492,54 132,474,44!', { shade: 10 }),
        form(red, '148,480,50! 130,472,46!', { ink: 2, shade: 4 }),
        form(linen, '250,412,80 222,446,82 194,486,74!', {
          shade: 14,
          folds: '236,440 214,450 200,470 / 244,466 224,476',
        }),
        form(linen, '208,480,84! 190,490,78!', { ink: 2.2, shade: 6 }),
      ),
    },
    {
      name: 'hindLeg',
      joint: [336, 580],
      draw: all(
        at(482, 868, {}, shoe(ink, linen, 36)),
        wrapped(
          '428,706,74 456,776,56 484,836,42',
          '416,748 440,750 462,734 / 430,780 456,778 474,764 / 446,810 466,808 486,796',
        ),
        form(ink, '326,582,100 394,640,100 432,706,84 440,738,74', {
          shade: 18,
          folds: '350,610 390,646 410,690 / 372,600 412,640 440,690 / 404,720 424,716 446,700',
        }),
      ),
    },
    {
      name: 'frontLeg',
      joint: [276, 580],
      draw: all(
        at(186, 868, {}, shoe(ink, linen, 60)),
        wrapped(
          '182,700,74 182,776,56 186,838,42',
          '152,742 180,752 208,740 / 158,774 182,782 204,772 / 166,806 184,812 202,804',
        ),
        form(ink, '282,580,108 216,644,102 182,706,84 180,738,74', {
          shade: 18,
          shine: '216,604 176,650 156,694 192,650',
          folds: '254,600 216,636 190,680 / 270,630 240,660 214,700 / 150,712 178,724 210,716',
        }),
      ),
    },
    {
      name: 'skirt',
      joint: [302, 560],
      draw: all(
        form(linen, '246,552! 222,600 196,640! 240,650 300,640 350,652 396,636! 378,594 358,552!', {
          hem: '196,640! 240,650 300,640 350,652 396,636!',
          hemColor: '#3d4a72',
          hemWidth: 8,
          shade: 14,
          folds: '350,570 364,600 372,630',
        }),
        form(ink, '252,556! 232,630 212,716! 240,728 268,714 300,730 330,716 352,724! 350,640 340,556!', {
          hem: '212,716! 240,728 268,714 300,730 330,716 352,724!',
          shade: 16,
          folds: '262,580 250,630 236,690 / 326,580 334,640 332,700',
        }),
        fine(
          ...[
            [276, 640, -16],
            [290, 634, -4],
            [304, 636, 8],
            [315, 646, 20],
          ].map(([x, y, turn]) => at(x, y, { turn }, patch('#fff8e4', oval(0, 0, 5, 13), 0.7))),
          patch('#fff8e4', '274,660 286,652 306,654 312,668 302,684 282,682', 0.7),
        ),
      ),
    },
    {
      name: 'chest',
      joint: [302, 560],
      draw: all(
        form(skin, '254,350 252,384 246,396 278,440! 322,396 306,382 304,352', {
          ink: 2,
          shade: '246,346 310,346 312,370 284,392 250,372',
          shadeOpacity: 0.34,
        }),
        form(linen, '246,388 220,404 222,470 238,520 244,566! 358,566! 364,500 364,440 350,402 316,388 280,436!', {
          shade: '330,390 344,480 320,570 390,570 390,390',
          folds: '250,500 262,530 276,546 / 350,470 336,500 330,530 / 240,440 252,456 258,476',
        }),
        at(280, 410, { scale: 0.9 }, collar(ink, '#e2b458', 150)),
        cord('#c23a2b', '352,566 392,584 420,574 448,590', 9),
        cord('#c23a2b', '350,570 380,604 404,604 424,624', 9),
        form(red, '240,546 280,560 324,558 360,544 364,572 324,586 280,586 238,574', {
          shade: 8,
          folds: '246,558 284,572 324,570 358,558',
        }),
      ),
    },
    {
      name: 'offHand',
      joint: [424, 340],
      draw: all(
        form(wood, 'M424 306H552V322H424z', { ink: 2.2, shade: 4 }),
        form(tofu, 'M442 242H520V306H442z', { ink: 2.2, shade: 0, folds: 'M454 244V304M466 244V304M478 244V304' }),
        form(tofu, 'M442 242L462 222H540L520 242z', {
          ink: 2.2,
          shade: 0,
          folds: 'M454 242L474 222M466 242L486 222M478 242L498 222',
        }),
        form(tofu, 'M520 242L540 222V286L520 306z', { ink: 2.2, shade: 30 }),
        at(480, 330, { isMirrored: true, scale: 1.04 }, palm(skin)),
      ),
    },
    {
      name: 'offArm',
      joint: [346, 412],
      draw: all(
        form(skin, '412,462,60 420,400,52 424,338,42!', { shade: 10 }),
        form(red, '422,358,50! 426,329,50!', { ink: 2, shade: 4 }),
        form(linen, '322,392 356,394 384,410 400,428! 464,434! 462,472 434,494 386,494 344,474 318,436', {
          shade: 14,
          folds: '344,420 366,440 392,446 / 362,474 392,476 424,464',
        }),
        form(linen, '416,436,82! 419,416,78!', { ink: 2.2, shade: 6 }),
      ),
    },
    {
      name: 'head',
      joint: [276, 366],
      draw: at(
        256,
        300,
        { turn: -5, scale: 1.08 },
        form(linen, '50,-40,16 82,-56,24 116,-46,20 140,-62,0', { ink: 2.2, shade: 4 }),
        form(linen, '50,-36,14 78,-30,22 104,-14,18 124,-18,0', { ink: 2.2, shade: 4 }),
        form(hair, '-14,-66,30 -30,-98,30 -28,-130,0', { line: '#12111c' }),
        form(hair, '10,-66,30 34,-100,34 66,-114,0', { line: '#12111c' }),
        form(hair, '-4,-64,34 2,-104,42 20,-146,0', { line: '#12111c', folds: '-4,-80 0,-104 10,-124' }),
        faceAt(0, 0, {
          shape: 'heart',
          skin,
          eyes: 'kind',
          iris: ['#4a2f22', '#b07a44'],
          brows: 'straight',
          nose: 'small',
          mouth: 'grin',
          hasEar: true,
        }),
        form(hair, '-47,10! -56,-26 -42,-62 0,-80 42,-64 58,-28 52,10! 45,-4 42,-24! 20,-34 -8,-36 -34,-28! -40,-12', {
          line: '#12111c',
          shade: '20,-80 42,-50 42,-20 60,14 74,-80',
          shadeOpacity: 0.34,
          shine: '-40,-48 -24,-66 4,-72 -16,-60',
        }),
        form(hair, '-36,-34! -30,-12! -18,-26 -10,-6! 2,-28 16,-14! 24,-36!', { line: '#12111c', ink: 2, shade: 0 }),
        form(linen, '-54,-30 -30,-44 6,-48 36,-44 57,-32 55,-14 34,-26 4,-30 -30,-26 -52,-12', {
          ink: 2.2,
          shade: '20,-50 34,-30 40,0 70,0 70,-50',
        }),
        form(tofu, '40,16,10 52,2,10', { ink: 2, shade: 0 }),
        form(onion, '48,8,10 70,-22,10 92,-60,0', { ink: 2, shade: 2 }),
        form(onion, '60,-8,8 84,-30,9 116,-38,0', { ink: 2, shade: 2 }),
      ),
    },
  ],
  scene: all(
    slice(150, 236, -30, 0.9),
    slice(168, 150, -20),
    slice(236, 84, -2),
    slice(330, 86, 14),
    slice(416, 168, 34, 0.9),
    at(
      74,
      842,
      { turn: -4 },
      form(paper, '-58,-8! -28,-20 0,-8! 28,-22 60,-10! 62,20! 30,10 2,22! -28,10 -60,20!', {
        ink: 2.2,
        shade: 4,
        folds: '0,-8! 2,22! / -46,0 -28,-6 -12,0 / -46,8 -28,2 -12,8 / 14,-2 30,-8 48,-2 / 14,6 30,0 48,6',
      }),
      slice(30, -4, 10, 0.7),
    ),
  ),
};
