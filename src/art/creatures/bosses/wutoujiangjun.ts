/*
 * Draws a suit of armour with a dark opening at the neck and a painted portrait on a pole in place
 * of the head, as one Creature object. In the idle cycle flow goes straight into 'scroll.angle',
 * from -6 to 5, while the chest stretches by at most 0.008. The first and last moments both have
 * flow -6, so the cycle ends in the pose it began with. smile and fright are children of scroll
 * and swing with it; on hurt the first goes and the second appears. The gate slides along x with
 * offArm instead of turning.
 */
import { type FaceLook, face, skins } from '../../ink/face';
import { fist } from '../../ink/hands';
import { all, at, cord, flat, form, line, type Part, patch } from '../../ink/marks';
import { boot, scales } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Creature } from '../Creature';
import { heavy } from '../heavy';

/**
 * Armour plates, shoulders, the right hand's fingers and the left fist. The fingers are one path
 * of four bars, 23 high and 26 apart, which leaves gaps of 3 between them.
 */
const iron = shades(0xcdd6e8, 0x66749a, 0x2a3052);
/**
 * Boots, and the ragged patch at the edge of the frightened portrait, which reads as a tear
 * because it is as dark as what lies behind the paper.
 */
const dark = shades(0x7f8bb0, 0x3f4a72, 0x1c2140);
/**
 * The blade. Its shade is given as a path, not a number, so the dark half follows the line of the
 * blade.
 */
const steel = shades(0xffffff, 0xc9d4e2, 0x76839f);
/**
 * Skirt, both sleeves and the tassel below the blade. The skirt comes first in chest, so the
 * plates lie over its upper edge.
 */
const cloth = shades(0xe57a5c, 0xa8322c, 0x5c1622);
/**
 * Gate board and belt, and also the collar in the portrait, so the painted head wears the colour
 * of the real armour.
 */
const lacquer = shades(0xd9654a, 0x9a2c28, 0x541422);
/**
 * The sheet behind the portrait. It belongs to scroll and not to portrait, so it stays when the
 * faces are swapped.
 */
const paper = shades(0xfffcf0, 0xf3e6c6, 0xcdb07c);
/**
 * The pole, the two rollers and the shaft of the weapon. The pole is a limb of its own and stays
 * upright while the scroll swings about 20,-748, a point on it.
 */
const wood = shades(0xc99a6c, 0x84583a, 0x48291f);
/**
 * The hat in the portrait. Its side flaps come before the face and its crown after it, so the face
 * lies between them.
 */
const cap = shades(0x5a5f80, 0x2c2f4a, 0x171829);
/**
 * Lies on both shoulders and also colours the small feather shape at the end of the cord on the
 * gate.
 */
const snow = shades(0xffffff, 0xeef5fc, 0xb9cce2);
/**
 * The centre of both portraits, so the head stays put when one replaces the other. as const keeps
 * this a pair; a plain number[] could not be spread into the separate x and y arguments of at.
 * There is little room: at scale 1.42 the hat reaches up to about -745 and the collar down to
 * about -490, while the rollers end at -754 and begin at -482. A move of more than 8 either way
 * makes the drawing touch a roller.
 */
const PLACE = [12, -606] as const;

/** The head lives well. */
const portrait = (look: Pick<FaceLook, 'eyes' | 'brows' | 'mouth'>): Part =>
  at(
    ...PLACE,
    { scale: 1.42 },
    form(lacquer, '-62,82! -50,62 -14,52 20,54 56,64 66,82!', {
      shade: 4,
      ink: 1.8,
      on: line('#e9bf5e', '-14,50 0,70 16,50', 4),
    }),
    form(cap, oval(-70, -50, 26, 9) + oval(74, -50, 26, 9), { ink: 1.8, shade: 3 }),
    face({ shape: 'heavy', skin: skins.rosy, nose: 'soft', beard: 'moustache', blush: 1.6, ...look }),
    form(cap, '-54,-28! -50,-62 -30,-70 -24,-92 4,-98 30,-90 34,-68 52,-60 56,-28! 0,-44', { ink: 2, shade: 6 }),
    form(gold, oval(-4, -58, 7), { ink: 1.6, shade: 0 }),
  );

/**
 * One shape serves both shoulders: it is drawn for the left, and isMirrored flips it about its own
 * origin. Its outer edge at -128 thus lands at -248 when placed at -120, and at 258 when placed at
 * 130. The hem repeats the last three points of the outline word for word, so the lower edge has
 * to be changed in both strings. The snow comes second and covers the upper edge of the iron.
 */
const pauldron = (x: number, isMirrored: boolean): Part =>
  at(
    x,
    -540,
    { isMirrored },
    form(iron, '0,-14! -50,-34 -104,0 -128,70 -126,120! -70,132 -6,110!', {
      ink: 3,
      shade: 16,
      hem: '-126,120! -70,132 -6,110!',
      hemWidth: 16,
      folds: '-118,60 -60,40 0,44 / -124,92 -66,84 -2,80',
    }),
    form(snow, '6,-12! -30,-40 -76,-30 -110,8! -92,14 -84,-4 -66,10 -48,-10 -28,4 -16,-8 6,8!', { ink: 2.2, shade: 5 }),
  );

/**
 * Fifteen studs as one path string, so a single form draws them with one outline setting. flatMap
 * runs through five rows 70 apart and puts three circles of radius 9 in each. The columns 176, 218
 * and 260 lie between the board lines at 196 and 240 and the edges at 148 and 290; if the boards
 * change, these numbers have to change too. The ring and its boss come later in the gate's list
 * and so cover the studs they touch.
 */
const studs = [-330, -260, -190, -120, -50].flatMap(y => [176, 218, 260].map(x => oval(x, y, 9))).join('');

/** 无头将军 guards the pass without his head. That draws his pay in the capital, and has sent a portrait. */
export const wutoujiangjun: Creature = {
  build: 'spirit',
  scale: 0.287,
  face: [12, -630],
  near: 1.8,
  // Nothing of him moves; the picture does, in the wind.
  idle: {
    moments: [
      [0, { flow: -6 }],
      [1.7, { flow: 5, breath: 1 }],
      [2.4, { flow: 1 }],
      [3.4, { flow: -6 }],
    ],
  },
  joints: {
    ...heavy(0.3),
    'chest.scaleY': ({ breath }) => 1 + 0.008 * breath,
    'scroll.angle': ({ flow, nod, lean }) => flow + nod * 0.6 - lean * 0.5,
    'arm.angle': ({ x }) => -x * 0.7,
    'gate.x': ({ offArm }) => -offArm * 0.2,
  },
  limbs: [
    {
      name: 'pole',
      joint: [20, -400],
      draw: all(
        form(wood, '12,-330! 12,-786! 28,-786! 28,-330!', { shade: 5 }),
        form(gold, 'M20-816L34-784L20-772L6-784z', { shade: 5 }),
      ),
    },
    {
      name: 'boots',
      joint: [0, -100],
      draw: all(at(96, 0, { scale: 1.3 }, boot(dark)), at(-52, 0, { scale: 1.4 }, boot(dark))),
    },
    {
      name: 'chest',
      joint: [0, -130],
      draw: all(
        form(
          cloth,
          '-170,-330! 170,-330! 196,-120! 150,-96 110,-116 60,-92 10,-112 -40,-90 -90,-114 -140,-94 -196,-126!',
          {
            shade: 30,
            folds: '-60,-230 -74,-160 -80,-130 / 40,-220 44,-150 / 110,-220 124,-140',
          },
        ),
        form(iron, '-166,-340! -8,-340! -24,-180! -100,-150 -206,-176!', {
          ink: 3,
          shade: 18,
          on: scales(-210, -330, 0, -180),
          hem: '-206,-176! -100,-150 -24,-180!',
          hemWidth: 14,
        }),
        form(iron, '10,-340! 166,-340! 204,-180! 110,-152 28,-180!', {
          ink: 3,
          shade: 18,
          on: scales(10, -330, 206, -180),
          hem: '204,-180! 110,-152 28,-180!',
          hemWidth: 14,
        }),
        form(iron, '-150,-548! -60,-572 60,-572 156,-548! 176,-440 156,-320! 0,-300 -156,-320! -180,-440', {
          ink: 3,
          shade: 36,
          on: scales(-180, -460, 180, -310),
          shine: '-140,-530 -160,-440 -146,-350 -128,-440',
        }),
        form(lacquer, '-162,-352! 0,-330 162,-352! 164,-314! 0,-292 -166,-314!', { shade: 8, hem: true, hemWidth: 8 }),
        form(gold, oval(-4, -326, 36, 34), { ink: 2.8, shade: 8 }),
        patch('#5a3a14', `${oval(-16, -334, 5)}${oval(8, -334, 5)}M-24-318Q-4-300 16-318Q-4-312-24-318z`),
        form(flat(0x191628), oval(0, -560, 74, 22), { ink: 3.4, shade: 0 }),
      ),
    },
    {
      name: 'gate',
      joint: [220, -200],
      draw: all(
        form(cloth, '200,-470,100 216,-410,90 220,-350,80', { ink: 3, shade: 16 }),
        form(lacquer, '148,-404! 168,-430! 190,-398! 214,-440! 240,-410! 262,-450! 290,-420! 290,-8! 148,4!', {
          ink: 3.2,
          shade: 26,
          hem: '290,-8! 148,4! 148,-404!',
          hemWidth: 12,
          folds: '196,-380 196,-20 / 240,-380 240,-20',
        }),
        form(gold, studs, { ink: 1.8, shade: 0 }),
        form(gold, oval(200, -226, 25), { shade: 6 }),
        line('#2a1f26', oval(200, -200, 22), 9),
        line('#e9bf5e', oval(200, -200, 22), 5),
        cord('#8a5a34', '230,-300 296,-350', 5),
        form(snow, 'M286-352L318-386L312-358L324-346L300-342z', { ink: 2, shade: 0 }),
        form(iron, [-316, -290, -264, -238].map(y => `M130 ${y}h38c12 0 12 23 0 23h-38c-10 0-10-23 0-23z`).join(''), {
          ink: 2.6,
          shade: 5,
        }),
      ),
    },
    { name: 'shoulders', joint: [0, -500], draw: all(pauldron(-120, false), pauldron(130, true)) },
    {
      name: 'scroll',
      joint: [20, -748],
      hurt: -13,
      draw: all(
        cord('#c23a2b', '20,-786 -116,-764 / 20,-786 150,-764', 4),
        form(paper, '-136,-764! 160,-764! 154,-610 158,-470! -132,-470! -128,-610', {
          ink: 3,
          shade: 10,
          hem: true,
          hemColor: '#7fa3b8',
          hemWidth: 20,
        }),
        form(wood, 'M-150-776H174V-754H-150zM-146-482H170V-458H-146z', { shade: 5 }),
      ),
    },
    {
      name: 'smile',
      parent: 'scroll',
      joint: [20, -748],
      hurt: 'goes',
      draw: portrait({ eyes: 'sly', brows: 'arched', mouth: 'smirk' }),
    },
    {
      name: 'fright',
      parent: 'scroll',
      joint: [20, -748],
      hurt: 'appears',
      draw: all(
        portrait({ eyes: 'wide', brows: 'worried', mouth: 'shout' }),
        form(dark, '164,-720! 120,-690! 140,-660! 104,-620! 140,-616! 164,-570!', { ink: 2.4, shade: 0 }),
      ),
    },
    {
      name: 'arm',
      joint: [-180, -450],
      draw: all(
        form(wood, 'M-252 0V-610H-236V0z', { shade: 5 }),
        form(
          steel,
          '-250,-604! -290,-650 -304,-720 -286,-790! -262,-740 -222,-720! -238,-700! -210,-684! -232,-660 -234,-604!',
          {
            ink: 3,
            shade: 'M-286-790C-262-700-256-650-244-604H-200V-790z',
          },
        ),
        form(gold, 'M-262-618H-226V-594H-262z', { shade: 4 }),
        form(cloth, '-250,-594! -232,-594! -214,-540 -232,-520! -240,-544 -256,-516! -270,-546', { shade: 6 }),
        form(cloth, '-206,-450,92 -166,-372,92 -140,-330,80', { ink: 3, shade: 16 }),
        at(-244, -340, { scale: 1.9 }, fist(iron), form(gold, '42,-12! 62,-14! 66,36! 44,32!', { ink: 2, shade: 5 })),
      ),
    },
  ],
};
