/*
 * Draws a monk on a stone step who holds up a round mirror with somebody else's face in it. The
 * pieces are nested: `attacker` is painted inside `mirror`, and `mirror` goes into the hand limb
 * together with the fist that grips it, so the reflection moves wherever that limb moves. These
 * constants are built while the module loads, hence each must stay above the one that uses it. The
 * `ground` value of 794 is repeated as the height of both shoes and as the top of the upper step,
 * so moving the floor means changing all of them together.
 */
import { swinging } from '../../figures/poses';
import { faceAt, skins } from '../../ink/face';
import { fist, laid } from '../../ink/hands';
import { all, at, cord, form, line, type Part, patch } from '../../ink/marks';
import { wood } from '../../ink/stuffs';
import { beads, collar, scalp, shoe } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Hero } from '../Hero';

/**
 * Shared by the neck, both hands, both forearms, the face and the shaved scalp. The scalp is laid
 * over the face as a separate piece, so two different tones would show a line across the forehead.
 */
const skin = skins.tan;
/**
 * Main cloth: the skirt, the chest robe and the two short sleeves. The forearms below the sleeves
 * are bare and take `skin`.
 */
const brown = shades(0xc39a78, 0x81573c, 0x482c22);
/**
 * Trousers and shoes. In each leg the shoe is drawn first and the trouser leg after it, so the
 * cloth falls over the top of the shoe.
 */
const dark = shades(0x8f857e, 0x554a4a, 0x2c2427);
/**
 * Used for everything light on him, from the shoes, collar, cuffs and headband with its knot to
 * the polishing cloth hanging over the tub in the scene.
 */
const linen = shades(0xffffff, 0xf2efe6, 0xc2c2c4);
/**
 * The mirror glass and the surface in the wooden tub share this tone, so a change made for the
 * mirror also alters the tub.
 */
const silver = shades(0xffffff, 0xcfe0ea, 0x86a2ba);
/**
 * The two steps of the scene. The upper one spans y 794 to 828 and the lower one starts exactly at
 * 828, so they touch without a gap.
 */
const stone = shades(0xf2f2ee, 0xb9bcc0, 0x777c88);
/**
 * Outline colour of the reflected figure: its arm, head, eyes and brows. It is a plain string and
 * not a palette because `line` takes one colour. It must be declared before `attacker`, which
 * reads it as soon as the module loads.
 */
const BLUE = '#3c5068';

/** Whoever comes to hit him, as he looks at that moment. */
const attacker: Part = all(
  patch('#5d7a98', '-90,120! -74,66 -30,46 30,46 74,66 90,120!'),
  patch('#b98a5e', '58,80,14 70,0,20 80,-62,34'),
  line(BLUE, '51,80! 60,0 63,-62 80,-80 97,-60 80,2 65,80!', 3),
  patch('#e6d6cc', oval(-2, 6, 46, 50)),
  patch('#46566e', '-52,4! -56,-34 -28,-58 -2,-62 26,-58 50,-34 46,4! 36,-20 10,-30 -12,-30 -40,-20'),
  patch('#46566e', oval(-2, -70, 16, 14)),
  line(BLUE, oval(-2, 6, 46, 50), 3),
  patch('#ffffff', `${oval(-20, 2, 14, 17)}${oval(18, 2, 14, 17)}`),
  line(BLUE, `${oval(-20, 2, 14, 17)}${oval(18, 2, 14, 17)}`, 2.6),
  patch('#22303e', `${oval(-20, 3, 4)}${oval(18, 3, 4)}`),
  patch('#7c3434', oval(-2, 36, 11, 14)),
  line(BLUE, '-34,-26 -24,-32 -12,-28 / 10,-28 22,-32 32,-26', 4),
  patch('#8fd0ea', '48,-44! 40,-26 48,-18 56,-26'),
);

/**
 * Three discs around (0, 0): gold of radius 122, a thin ring at 112 and glass of radius 101, which
 * leaves a gold rim 21 wide. The reflection is passed through `on` of the glass because it is
 * larger than the glass: the shoulder corner at (-90, 120) lies 150 from the middle, and as a
 * neighbour of the glass it would spill over the rim. The pale streak comes after the attacker so
 * that it lies across the face. The fist is placed 112 to the right of the middle, right on the
 * ring.
 */
const mirror: Part = all(
  form(gold, oval(0, 0, 122), { shade: 16 }),
  line('#94601f', oval(0, 0, 112), 3),
  form(silver, oval(0, 0, 101), {
    shade: 0,
    on: all(attacker, patch('#ffffff', '-120,20! 10,-120! 50,-120! -120,70!', 0.4)),
  }),
);

/** 明台 has polished his mirror for twenty years. It no longer shows himself, only whoever comes to hit him. That startles them, and a moment is enough. */
export const mingtai: Hero = {
  face: [376, 244],
  ground: 794,
  idle: swinging(2.4, { blade: -3 }, { blade: 4, breath: 1.2, y: -3, nod: 2 }),
  limbs: [
    {
      name: 'hindLeg',
      joint: [420, 566],
      draw: all(
        at(480, 794, { isMirrored: true }, shoe(dark, linen, 86)),
        form(dark, '404,556,120 462,602,122 482,662,92 480,726,58!', {
          shade: 20,
          folds: '440,576 466,602 482,632 / 456,706 480,716 500,708',
        }),
      ),
    },
    {
      name: 'frontLeg',
      joint: [330, 566],
      draw: all(
        at(246, 794, {}, shoe(dark, linen, 86)),
        form(dark, '342,556,120 276,602,124 248,662,92 246,726,58!', {
          shade: 20,
          folds: '308,576 272,602 252,636 / 222,706 246,716 268,708',
        }),
      ),
    },
    {
      name: 'skirt',
      joint: [378, 526],
      draw: form(
        brown,
        '298,516! 268,576 246,632! 286,638 320,668 354,640 390,672 424,640 460,662 502,632! 484,576 454,516!',
        {
          hem: '246,632! 286,638 320,668 354,640 390,672 424,640 460,662 502,632!',
          hemWidth: 13,
          shade: '400,516 430,586 420,676 520,676 490,516',
          folds: '322,546 306,596 290,626 / 360,546 358,606 354,632 / 410,546 426,596 430,632',
        },
      ),
    },
    {
      name: 'chest',
      joint: [378, 526],
      draw: all(
        form(skin, '346,298 346,318 330,330 380,396! 430,330 412,318 408,298', { ink: 2, shade: 0 }),
        form(brown, '338,314 302,330 288,378 296,456 298,532! 456,532! 464,456 470,378 456,330 422,314 380,396!', {
          shade: '430,316 446,406 420,536 490,536 480,346',
          folds: '302,426 316,456 332,474 / 456,426 444,456 428,476',
          hem: '338,314 380,396 422,314',
          hemWidth: 12,
        }),
        at(380, 322, { scale: 0.94 }, collar(linen, '#dfa944', 150)),
        beads('#5b2f1c', 378, 334, 58, 76, 8, 6, 174),
        form(gold, '294,510 336,522 420,522 460,510 462,536 420,548 336,548 294,536', { shade: 7, ink: 2.2 }),
      ),
    },
    {
      name: 'offHand',
      joint: [492, 556],
      draw: at(482, 590, { scale: 1.26, turn: 6 }, laid(skin)),
    },
    {
      name: 'offArm',
      joint: [444, 354],
      draw: all(
        form(skin, '484,396,56 506,442,64 510,492,58 486,568,42', { shade: 14, folds: '496,456 508,466 520,462' }),
        form(brown, '404,324 446,318 494,352 548,412! 476,468! 446,426 418,390 402,356', {
          shade: 15,
          folds: '438,336 466,366 486,396 / 440,386 462,410 476,422',
        }),
        form(linen, '468,450! 544,392! 558,416! 480,476!', { ink: 2.2, shade: 5 }),
      ),
    },
    {
      name: 'hand',
      joint: [306, 462],
      draw: all(at(124, 442, {}, mirror), at(236, 446, { scale: 1.36 }, fist(skin))),
    },
    {
      name: 'arm',
      joint: [314, 350],
      draw: all(
        form(skin, '348,396! 352,466 336,494 304,496 290,476! 292,440!', { shade: 10 }),
        form(brown, '338,328 302,338 286,374 290,432! 356,438! 370,390 364,344', {
          shade: 14,
          folds: '340,356 326,386 326,410',
        }),
        form(linen, '284,420! 360,426! 360,448! 286,444!', { ink: 2.2, shade: 5 }),
      ),
    },
    {
      name: 'head',
      joint: [380, 306],
      draw: at(
        376,
        244,
        { turn: 5, scale: 1.06 },
        form(linen, '48,-34! 82,-54! 80,-36 92,-22! 70,-20 52,-18!', { ink: 2.2, shade: 5 }),
        faceAt(0, 0, {
          shape: 'square',
          skin,
          eyes: 'stern',
          brows: 'heavy',
          nose: 'bridge',
          mouth: 'wry',
          age: 'tired',
          marks: ['drop'],
          hasEar: true,
        }),
        scalp(skin, 46, 82, 0.36),
        form(linen, '-50,-24 -52,-42 -20,-58 20,-58 54,-42 58,-20 48,-16 20,-38 -20,-38 -44,-18', {
          ink: 2.2,
          shade: 6,
          on: line('#4f9cc4', '-40,-56 -28,-32 / -14,-64 -4,-36 / 14,-64 22,-36 / 38,-56 44,-26', 5),
        }),
      ),
    },
  ],
  scene: all(
    form(stone, '146,794! 552,794! 556,828! 140,828!', { shade: 8, shine: '160,798 300,798 280,806 162,806' }),
    form(stone, '108,828! 558,828! 560,870! 100,870!', {
      shade: 10,
      folds: '200,842 236,842 / 330,852 372,852 / 470,842 500,842',
    }),
    form(wood, '320,746! 406,746! 398,794! 328,794!', {
      shade: 10,
      folds: '344,754 348,788 / 364,754 364,788 / 382,754 380,788',
    }),
    form(silver, oval(363, 746, 43, 10), { ink: 2.2, shade: 0 }),
    cord('#dfa944', '323,770 363,776 402,770', 4),
    form(linen, '386,740 414,738 426,766! 410,772 400,762 392,772!', { ink: 2, shade: 4 }),
  ),
};
