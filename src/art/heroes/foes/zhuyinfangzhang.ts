/*
 * Draws a seated monk holding a giant stick of incense and exports him as a Hero record. The
 * palettes feed two builders with a calm and a damaged form, incense and head, and the record
 * places the results among robes and sleeves that stay the same in both. The incense belongs to
 * the hand limb, so stick, bowl and upper fist are handled as one piece. The smoke is kept out of
 * the limbs and handed over as the scene.
 */
import { swinging } from '../../figures/poses';
import { faceAt } from '../../ink/face';
import { fist } from '../../ink/hands';
import { all, at, form, glow, line, type Part, patch } from '../../ink/marks';
import { beads, longEar, scalp, throat } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Hero } from '../Hero';

/**
 * Face, ears, scalp, throat and both fists take it. Its darkest value is typed again as '#a26e46'
 * for the three dots on the scalp, so change the two together.
 */
const skin = shades(0xf6d9b0, 0xd9a876, 0xa26e46);
const robe = shades(0xf2a05c, 0xc05a2a, 0x6e2618);
const kasaya = shades(0xe0705a, 0x9c2a28, 0x541018);
/**
 * The collar lies between robe and kasaya in the chest's list; placed any later, it would cover
 * the drape that crosses it.
 */
const linen = shades(0xfff8e6, 0xeee0c2, 0xc0a888);
/**
 * For the long brows laid over the face. The short ones drawn by faceAt repeat its middle value as
 * '#eae6e0', so that the two blend.
 */
const brow = shades(0xffffff, 0xeae6e0, 0xb4aeb0);
/**
 * The stick runs from y 796 up to 260, or to 420 when broken, and the lost piece then lies across
 * the bowl's foot. Shine from 440 and folds at 520 and 640 fit both lengths. The fists, at y 520
 * and 644, also stay below the break, centred at x 154 between edges 134 and 174.
 */
const stick = shades(0xb06a86, 0x74344c, 0x3c1628);
/**
 * Fills the bowl in both states. The long curl above the ember ends at y 244, two units below the
 * ember's top at 242, so no gap shows; once broken, it becomes a heap on the ground.
 */
const ash = shades(0xe8e6e6, 0xaeacb0, 0x74727c);
const wax = shades(0xfff6e0, 0xf2d8a8, 0xc09a64);

/** It is as old as the dark, and all but burned down. */
const incense = (isBroken: boolean): Part =>
  all(
    form(gold, '96,800! 212,800! 204,848 184,866 124,866 104,848', { shade: 10, hem: '96,802! 212,802!' }),
    form(ash, '106,800! 120,784 154,776 188,784 204,800!', { ink: 2.2, shade: 4 }),
    form(stick, `M134 ${isBroken ? 420 : 260}H174V796H134z`, {
      shade: 12,
      shine: 'M140 440H146V780H140z',
      folds: 'M134 520h40M134 640h40',
    }),
    isBroken
      ? all(
          form(stick, '60,842! 66,818! 250,846! 246,868!', { shade: 6 }),
          form(ash, '40,868 60,846 90,850 110,868!', { shade: 4 }),
        )
      : all(
          glow(0xff9a50, 154, 250, 80),
          form(shades(0xfff0a8, 0xff8a3c, 0xc03a20), 'M132 242H176V268H132z', { ink: 2.2, shade: 0 }),
          // Nobody has dared to breathe out.
          form(ash, '132,244! 130,190 120,140 92,98 54,82! 60,58 98,64 140,96 166,146 176,196 176,244!', {
            shade: 10,
            folds: '128,180 170,172 / 112,130 152,116 / 86,94 104,70',
          }),
        ),
  );

/**
 * Two strokes in one path, with coordinates below 100, unlike the limbs, which reach down to 868.
 * It has no hurt form.
 */
const smoke = line('#ffffff', 'M56 60C30 40 70 26 48 2M74 52C96 34 62 24 84 8', 6, 0.6);

/**
 * Ears go before the face, and scalp, dots, long brows and wax after it, since they lie on the
 * skin. The candle's top is at y -126, where the flame has its base; the wisp that replaces it on
 * a hit starts at -130. Whoever changes the candle's height has to shift both. The hit also opens
 * his closed eyes and turns the whistle into a shout.
 */
const head = (isHurt: boolean): Part =>
  at(
    330,
    316,
    { scale: 1.32, turn: isHurt ? -4 : -8 },
    longEar(skin),
    faceAt(0, 0, {
      shape: 'gaunt',
      skin,
      eyes: isHurt ? 'wide' : 'closed',
      brows: 'arched',
      browColor: '#eae6e0',
      nose: 'long',
      mouth: isHurt ? 'shout' : 'whistle',
      age: 'old',
      marks: ['flame'],
      blush: 0.4,
    }),
    scalp(skin, 44, 84, 0.1),
    ...[-20, -4, 14].map(x => patch('#a26e46', oval(x, -64, 3.4))),
    // Brows that have grown as long as he has waited.
    form(brow, '4,-12! 24,-22 42,-10 54,20 50,70 58,120! 36,90 36,40 28,8 4,-4!', {
      line: '#8c8688',
      ink: 2,
      shade: 4,
      folds: '34,-4 44,30 44,80',
    }),
    form(brow, '-14,-12! -30,-22 -44,-10 -56,20 -60,64 -74,104! -46,80 -40,36 -32,6 -14,-4!', {
      line: '#8c8688',
      ink: 2,
      shade: 4,
      folds: '-36,-4 -48,30 -52,70',
    }),
    form(wax, '-30,-66! -34,-84 0,-94 34,-84 34,-64! 28,-44 22,-66! 12,-60 8,-40 2,-64! -8,-66 -14,-50 -20,-68!', {
      ink: 2,
      shade: 5,
    }),
    form(wax, 'M-12-88H14V-126H-12z', { ink: 2.2, shade: 6 }),
    isHurt
      ? line('#8c8688', 'M0-130q-10-16 2-28q10-12 0-26', 4, 0.7)
      : all(
          glow(0xffc060, 1, -146, 30),
          form(shades(0xfff4b8, 0xffb040, 0xe0641e), '1,-126 -10,-138 0,-172! 12,-140', {
            ink: 2,
            line: '#8f2c1c',
            shade: 0,
          }),
        ),
  );

/** 烛阴方丈 guards a stick of incense that must not go out. Nobody told him why; he has held his breath since. */
export const zhuyinfangzhang: Hero = {
  face: [330, 318],
  idle: swinging(4, { nod: 0 }, { nod: 5, breath: 1, lean: -1 }),
  limbs: [
    {
      name: 'skirt',
      joint: [350, 700],
      draw: all(
        form(kasaya, '150,868! 140,840 170,816 330,806 520,816 552,842 546,868!', {
          hem: true,
          shade: 10,
          folds: '190,846 230,836 / 460,838 510,846',
        }),
        form(robe, '252,640! 200,720 178,780 190,828! 270,842 350,826 430,842 520,826! 530,780 500,710 450,640!', {
          hem: '190,828! 270,842 350,826 430,842 520,826!',
          shade: '420,640 460,740 450,850 560,850 520,680',
          folds: '260,700 230,750 220,800 / 350,740 350,780 346,812 / 440,700 470,750 480,800',
        }),
      ),
    },
    {
      name: 'chest',
      joint: [350, 690],
      draw: all(
        throat(skin, 340, 436, 1.2),
        form(robe, '290,414 246,440 232,520 236,700! 468,700! 478,520 460,440 400,410 346,490!', {
          shade: '410,420 440,540 420,710 500,710 490,450',
          folds: '244,600 262,640 284,654',
        }),
        form(linen, '292,412 306,470 346,536! 388,470 396,410 380,412 346,486! 308,414', { ink: 2.2, shade: 5 }),
        form(kasaya, '404,412 460,440 480,520 472,704! 232,704! 232,650 300,590 366,500', {
          hem: '404,412 366,500 300,590 232,650',
          shade: '430,430 460,560 430,710 510,710 500,460',
          on: line('#f0b45a', '350,560 300,640 270,710 / 430,470 410,600 380,710 / 270,620 380,660 480,660', 5),
        }),
        beads('#5b2f1c', 346, 450, 74, 120, 11, 10, 170),
      ),
    },
    {
      name: 'hand',
      joint: [212, 532],
      draw: all(incense(false), at(154, 520, { scale: 1.3 }, fist(skin))),
      hurt: all(incense(true), at(154, 520, { scale: 1.3 }, fist(skin))),
    },
    {
      name: 'arm',
      joint: [276, 460],
      draw: form(robe, '296,418 248,434 222,480 202,506! 186,560 196,620 226,660! 268,640 296,580 306,490', {
        hem: '202,506! 186,560 196,620 226,660!',
        shade: 16,
        folds: '258,470 236,520 216,544 / 276,540 254,590 230,604',
      }),
    },
    { name: 'offHand', joint: [214, 656], draw: at(154, 644, { scale: 1.3 }, fist(skin)) },
    {
      name: 'offArm',
      joint: [430, 460],
      draw: form(
        robe,
        '406,416 464,436 498,520 490,610 430,690 320,738 236,756! 200,720 196,664 212,626! 300,640 370,610 404,540',
        {
          hem: '236,756! 200,720 196,664 212,626!',
          shade: 22,
          folds: '456,500 444,590 390,650 / 420,560 390,630 320,670 / 470,600 420,680 330,712',
        },
      ),
    },
    { name: 'head', joint: [342, 404], draw: head(false), hurt: head(true) },
  ],
  scene: smoke,
};
