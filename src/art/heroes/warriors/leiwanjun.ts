/*
 * Describes one warrior as plain data: where his face is, how he moves at rest, a list of limbs
 * that pair a joint with a drawing, and a scene beside him. Limbs are painted in list order, so
 * the legs and the raised arm come before the chest with its drum, and the head comes last.
 * Colours and the mallet stand above the hero because several limbs share them. The face point
 * repeats the 266, 262 at which the head is placed, so both have to move together. Boots and scene
 * stand on the same ground line, 868.
 */
import { swinging } from '../../figures/poses';
import { faceAt } from '../../ink/face';
import { fist } from '../../ink/hands';
import { all, at, cord, fine, flat, form, line, type Part, patch } from '../../ink/marks';
import { red, wood } from '../../ink/stuffs';
import { boot, fluffy, round } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Hero } from '../Hero';

/**
 * Runs from light to dark, as the other triples here do. Face, fists, arms and bare chest all take
 * it, so they stay matched when it changes.
 */
const skin = shades(0xf4c79e, 0xd4966a, 0x9a5f40);
/**
 * The mane and the lower tufts are painted before the face, which hides their inner edges; the
 * fringe comes after it and falls over the brow. The swirl on the drum repeats the middle value as
 * a literal, so it does not follow a change made here.
 */
const hair = shades(0xb79ae0, 0x6d4a9c, 0x34205c);
/**
 * The drumhead is a circle of radius 112 laid over a red one of 138, which leaves a rim 26 wide
 * for the studs. In the other order the red would cover it.
 */
const hide = shades(0xfffbec, 0xf3e2bd, 0xcdb083);
/**
 * The stripes over it are a fixed dark brown, so a much darker middle value here would swallow
 * them.
 */
const tiger = shades(0xffd79a, 0xe69a45, 0x9c5a22);
/**
 * Each leg lists its boot first, so the cloth falls over the top of the boot.
 */
const trousers = shades(0x9a7f78, 0x604a4c, 0x33242c);
/**
 * Besides the boots this colours the wrist cuffs, which belong to the arms and not to the hands:
 * they are painted after the fists and cover the wrists.
 */
const leather = shades(0x9c7058, 0x60402f, 0x33201a);
/**
 * Ties the mallet heads to the headband. The band is the last mark of the head, so it hides the
 * place where its two loose ends begin.
 */
const linen = shades(0xfffef8, 0xf2ead8, 0xc6b79c);
/**
 * The bird's legs end at y 0 of its own drawing, which the scene puts at 868, level with the
 * boots.
 */
const hen = shades(0xffffff, 0xf4ead6, 0xcdb89a);
/**
 * Outlines the three masses of hair; the face is not given it.
 */
const HAIR_LINE = '#1d1233';

/**
 * Drawn upright around the grip at 0, 0, so that each hand can turn it about the fist: one by -42,
 * the other by 62. The fist follows it in both hands and closes over the handle. The head spans y
 * -146 to -86 and the handle starts at -96, so they overlap by 10 and show no gap.
 */
const mallet = all(
  form(wood, 'M-7-96H7L6 44H-6z', { ink: 2.2, shade: 4 }),
  form(linen, oval(0, -116, 34, 30), { shade: 10, shine: oval(-12, -126, 9, 6) }),
  line('#c23a2b', 'M-16-94Q0-84 16-94', 7),
);

/**
 * Sets gold discs of radius 7 evenly on a circle around 0, 0, the centre of the drum. With radius
 * 126 they reach from 119 to 133, inside the rim between 112 and 138. A count of 0 gives no discs.
 */
const studs = (radius: number, count: number): Part =>
  all(
    ...Array.from({ length: count }, (_, index) => {
      // The index stops at count - 1, so the last stud never lands on the first. With 22 studs the
      // step is about 16.4 degrees: index 0 sits at 126, 0 and index 11 opposite, at -126, 0. As y
      // grows downwards, they run clockwise.
      const angle = (index / count) * 2 * Math.PI;
      return form(gold, oval(Math.cos(angle) * radius, Math.sin(angle) * radius, 7), { ink: 1.8, shade: 0 });
    }),
  );

/** 雷万钧 was asked to choose: beat the drum, or be silent. For ten miles there has been no thief since, and no nap. */
export const leiwanjun: Hero = {
  face: [266, 262],
  idle: swinging(0.8, { arm: 6, nod: 3 }, { arm: -6, offArm: -8, y: 3, nod: -3, breath: 1 }),
  limbs: [
    {
      name: 'hindLeg',
      joint: [356, 680],
      draw: all(
        at(388, 868, {}, boot(leather)),
        form(trousers, '346,660,130 376,730,112 388,800,66!', { shade: 20, folds: '360,776 384,788 414,776' }),
      ),
    },
    {
      name: 'frontLeg',
      joint: [214, 680],
      draw: all(
        at(176, 868, {}, boot(leather)),
        form(trousers, '218,660,130 188,730,112 176,800,66!', { shade: 20, folds: '150,776 176,788 204,776' }),
      ),
    },
    {
      name: 'skirt',
      joint: [284, 660],
      draw: form(
        tiger,
        '146,640! 120,700 112,752! 146,736 170,770! 206,742 236,776! 280,744 320,778! 356,742 396,768! 420,736 452,746! 444,690 424,640!',
        {
          shade: 16,
          on: line(
            '#5a2f18',
            '150,660 140,690 146,716! / 190,650 176,700 184,740 / 232,660 226,710 234,748 / 300,660 306,710 296,748 / 350,650 366,700 358,744 / 400,650 418,690 412,730',
            10,
          ),
        },
      ),
    },
    {
      name: 'offHand',
      joint: [446, 296],
      draw: at(486, 240, { isMirrored: true, turn: -42 }, mallet, at(0, 0, { scale: 1.3 }, fist(skin))),
    },
    {
      name: 'offArm',
      joint: [392, 402],
      guard: -24,
      draw: all(
        form(skin, '372,410,110 424,384,100 442,330,84 452,290,62!', {
          shade: 18,
          folds: '398,396 414,374 414,350 / 440,360 452,340',
          shine: '384,376 412,360 422,336 408,350',
        }),
        form(leather, '442,334,92! 452,290,74!', { hem: true, hemWidth: 8, shade: 10 }),
      ),
    },
    {
      name: 'chest',
      joint: [284, 660],
      draw: all(
        form(skin, '196,344 140,376 124,440 128,560 146,660! 426,660! 440,560 434,440 410,372 350,342', {
          shade: '390,360 420,480 400,670 460,670 450,360',
          folds: '176,440 210,458 250,446 / 300,446 340,458 380,438 / 262,380 272,410 270,440',
        }),
        form(red, '176,354! 212,346! 300,470! 262,480!', { shade: 6 }),
        form(red, '372,348! 336,344! 250,474! 286,484!', { shade: 6 }),
        round(
          276,
          580,
          form(red, oval(22, 4, 140), { shade: 22 }),
          form(red, oval(0, 0, 138), { shade: 0 }),
          studs(126, 22),
          form(hide, oval(0, 0, 112), { shade: 18 }),
          line('#c23a2b', oval(0, 0, 94), 4),
          line('#6d4a9c', '-8,4 -2,-16 20,-14 28,8 10,30 -22,26 -42,0 -32,-38 6,-54 46,-40 62,0 48,40', 11),
        ),
      ),
    },
    {
      name: 'hand',
      joint: [98, 530],
      draw: at(126, 588, { isMirrored: true, turn: 62 }, mallet, at(0, 0, { scale: 1.3 }, fist(skin))),
    },
    {
      name: 'arm',
      joint: [168, 404],
      draw: all(
        form(skin, '176,410,112 116,440,104 82,486,88 98,540,62!', {
          shade: 18,
          folds: '150,402 130,420 124,444 / 84,452 100,470 108,492',
          shine: '150,380 110,402 86,436 114,420',
        }),
        form(leather, '80,488,96! 99,540,76!', { hem: true, hemWidth: 8, shade: 10 }),
      ),
    },
    {
      name: 'head',
      joint: [272, 336],
      draw: at(
        266,
        262,
        { scale: 1.16 },
        form(
          hair,
          '-46,20! -90,14! -64,-10 -110,-26! -70,-42 -100,-84! -50,-72 -52,-124! -16,-88 2,-142! 22,-88 60,-126! 56,-72 100,-86! 70,-42 112,-26! 66,-8 92,16! 50,20!',
          {
            line: HAIR_LINE,
            shade: 14,
            folds:
              '-60,-20 -80,-24 / -52,-56 -74,-70 / -30,-80 -38,-102 / 4,-92 4,-116 / 36,-80 46,-102 / 58,-50 80,-66',
          },
        ),
        form(
          hair,
          '-52,6! -84,34! -58,36 -86,66! -54,64 -66,100! -36,86 -32,122! -8,98 10,124! 24,92 52,106! 46,70 78,74! 56,42 80,34! 50,4!',
          {
            line: HAIR_LINE,
            shade: 14,
            folds: '-48,50 -64,58 / -36,72 -46,88 / -14,80 -18,100 / 8,80 10,104 / 28,72 38,90 / 44,50 60,60',
          },
        ),
        faceAt(0, 0, {
          shape: 'round',
          skin,
          eyes: 'fierce',
          iris: ['#4a2a6c', '#a06ad0'],
          brows: 'bushy',
          browColor: '#4a3170',
          nose: 'flat',
          mouth: 'thin',
          marks: ['flame'],
          blush: 1.3,
          hasEar: true,
        }),
        form(
          hair,
          '-48,-4! -52,-30 -36,-50! -26,-34 -14,-52! -4,-36 10,-54! 16,-36 32,-50! 36,-34 50,-30 50,-6! 62,-40 38,-72 0,-82 -40,-72 -62,-40',
          {
            line: HAIR_LINE,
            shade: 6,
            ink: 2,
          },
        ),
        form(linen, '48,26,18 78,14,18 104,24,0', { ink: 2.2, shade: 3 }),
        form(linen, '48,34,16 76,42,18 92,60,0', { ink: 2.2, shade: 3 }),
        form(linen, '-54,32 -30,33 0,34 54,20 56,46 20,60 -16,62 -50,54', {
          shade: 8,
          folds: '-44,42 -16,46 10,44 / 44,32 24,44 6,50 / -36,52 -14,54',
        }),
      ),
    },
  ],
  scene: at(
    494,
    868,
    {},
    form(hen, '-34,-12 -46,-50 -34,-92 0,-108 28,-90 34,-60 54,-76! 56,-40 34,-12', { shade: 10 }),
    form(flat(0xc23a2b), '-16,-102! -22,-122 -8,-118 -2,-128 8,-116 18,-118 14,-100!', { ink: 2, shade: 0 }),
    form(flat(0xe9a63c), '-36,-78! -56,-70! -36,-64!', { ink: 2, shade: 0 }),
    line('#2a1f26', '-30,-84 -20,-82 / -4,-82 6,-84', 3.4),
    fine(line('#8a6a9c', '-30,-76 -24,-72 -18,-76 / -4,-76 2,-72 8,-76', 2.4)),
    form(hen, fluffy('20,-92 36,-94 38,-78 22,-76', 10), { ink: 2, shade: 0 }),
    cord('#e9a63c', '-12,-12 -12,-2 -22,0', 3),
    cord('#e9a63c', '10,-12 10,-2 0,0', 3),
    patch('#c23a2b', '-30,-62 -24,-62 -26,-50 -32,-52'),
  ),
};
