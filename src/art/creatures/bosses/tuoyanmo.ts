/*
 * Builds one boss as a record whose joints play its parts against each other. When x goes to -7 in
 * the idle cycle the house shifts 3.5 the other way, and the two eye stalks turn in opposite
 * directions. Later in the cycle offArm rises to 14, which tips the tea by -7 and shifts it 11.2
 * along y. The eyes are children of their stalks and inherit that swing. Two joints clamp their
 * input: the house stops following x below -8, for a shift of 4 at most, and a negative offArm
 * tilts the tea without shifting it.
 */
import { claw, eye } from '../../ink/beast';
import { crack, wince } from '../../ink/giants';
import { all, flat, form, glow, line, type Part, patch } from '../../ink/marks';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Creature } from '../Creature';
import { heavy } from '../heavy';

/**
 * Shared by the trunk, stalks, head and both arms, and passed as the lid colour to the eyes and
 * the wince. The tones run from light to dark, as in each palette below.
 */
const skin = shades(0xfbe0b8, 0xd09a74, 0x7c4a48);
/**
 * Base of the house only. The spiral on top is not a filled shape but two strokes along the same
 * points, a dark one 30 wide and then a lighter one 23 wide, which leaves 3.5 of dark edge on
 * either side. Edit both point lists together and keep the dark stroke first.
 */
const shell = shades(0xc4dca4, 0x6f9a70, 0x2c5050);
/**
 * Fills the plated belly, which is drawn through the trunk's 'on' option as part of the trunk. The
 * middle tone appears again as '#e0c088' in the spiral of the house.
 */
const band = shades(0xfff2cc, 0xe0c088, 0x9c7850);
const wood = shades(0xc99a6c, 0x84583a, 0x48291f);
/**
 * For the bundle and its knot, the two soft pieces of the luggage.
 */
const cloth = shades(0x9db8e0, 0x4a6ca8, 0x24386c);
const red = shades(0xf28a68, 0xc23a30, 0x701a24);
/**
 * Sheet for the list, whose seven rows are 34 apart. JavaScript's remainder keeps the sign of a
 * negative y, so row lengths only shrink from 44: y -290 gives 44 - 8 = 36, -256 gives 40 and -222
 * gives 44. The first row carries the red tick, and the other six get an empty box. Each box
 * starts 7 above its row and is 14 high, so it is centred on the line; a new row has to go into
 * both arrays.
 */
const paper = shades(0xfffef6, 0xf6ead0, 0xcdb184);
const cup = shades(0xffffff, 0xdfeaf2, 0x94a8c4);

/**
 * Makes one eye with the colours, pupil size and lid skin that both share, leaving place, size,
 * gaze and lid drop to the caller. The limbs that use it put their joint on the same x and y, so
 * the eye turns about its own centre.
 */
const ball = (x: number, y: number, size: number, look: readonly [number, number], drop: number): Part =>
  eye(x, y, size, { white: '#fffbe6', iris: '#6a8a3c', pupil: 0.26, look, lid: skin, drop });
/**
 * Both eyes as a single drawing for the lids limb. The same arguments are written out again in the
 * eye and offEye limbs, which need them apart because each hangs from its own stalk, so a change
 * to any number belongs in both places. The horizontal looks of 0.2 and -0.3 turn the eyes towards
 * each other, and the unequal drops give the two lids different heights.
 */
const eyes = all(ball(-236, -610, 44, [0.2, 0.3], 0.5), ball(-100, -670, 50, [-0.3, 0.1], 0.36));

/** 拖延魔 was to come and do evil three hundred years ago. It is nearly ready: after this tea. */
export const tuoyanmo: Creature = {
  build: 'spirit',
  scale: 0.298,
  face: [-130, -540],
  near: 1.2,
  // Sets out, and thinks better of it.
  idle: {
    moments: [
      [0, {}],
      [1.6, { x: -7, breath: 1, nod: 3 }],
      [2.1, { x: -7, breath: 1, nod: 3, lids: 1 }],
      [2.4, { x: -6, breath: 0.7 }],
      [4.4, { offArm: 14 }],
      [5, { offArm: 14, nod: -4 }],
      [5.8, {}],
    ],
  },
  joints: {
    ...heavy(0.25),
    'house.x': ({ x }) => -Math.max(x, -8) * 0.5,
    'house.angle': ({ nod, lean }) => nod * 0.3 - lean * 0.1,
    'trunk.scaleY': ({ breath }) => 1 + 0.02 * breath,
    'head.angle': ({ x, nod }) => nod - x * 0.2,
    'stalk.angle': ({ nod, breath }) => nod * 1.5 + 5 * breath,
    'offStalk.angle': ({ nod, breath }) => -nod - 6 * breath,
    'list.angle': ({ x, nod, flow }) => flow * 0.4 + nod - x * 0.5,
    'tea.angle': ({ offArm }) => -offArm * 0.5,
    'tea.y': ({ offArm }) => Math.max(offArm, 0) * 0.8,
  },
  limbs: [
    {
      name: 'luggage',
      joint: [130, -450],
      hurt: -10,
      draw: all(
        form(cloth, '30,-440! 40,-520 90,-560 150,-556 200,-510 206,-440!', {
          ink: 3.2,
          shade: 16,
          folds: '110,-556 100,-500 / 140,-556 160,-500',
        }),
        form(cloth, '90,-556! 60,-600 90,-606 116,-570 150,-610 176,-596 146,-552!', { ink: 3, shade: 6 }),
        form(wood, 'M150-470L256-500L276-420L176-390z', {
          ink: 3.2,
          shade: 12,
          folds: 'M176-478L198-396M226-492L250-412',
        }),
        form(shades(0xd8dfe8, 0x8d98a8, 0x444c62), 'M196-480L280-690L300-650L226-470z', { ink: 3, shade: 8 }),
        form(wood, 'M190-450L214-500L234-490L212-440z', { ink: 2.8, shade: 4 }),
      ),
    },
    {
      name: 'house',
      joint: [110, -60],
      draw: all(
        form(shell, '-110,-240 -80,-380 20,-460 150,-460 256,-370 290,-230 250,-90 120,-20 -20,-50 -90,-130', {
          ink: 3.4,
          shade: 36,
        }),
        line(
          '#2a1f26',
          '290,-230 256,-370 150,-450 20,-430 -60,-330 -60,-210 10,-120 120,-100 200,-160 210,-260 150,-340 60,-330 10,-260 30,-190 100,-180 140,-220 120,-270 80,-262',
          30,
        ),
        line(
          '#e0c088',
          '290,-230 256,-370 150,-450 20,-430 -60,-330 -60,-210 10,-120 120,-100 200,-160 210,-260 150,-340 60,-330 10,-260 30,-190 100,-180 140,-220 120,-270 80,-262',
          23,
        ),
        form(red, '214,-40! 210,-130 236,-160 262,-130 264,-60!', { ink: 3, shade: 6, hem: true, hemWidth: 6 }),
        form(gold, oval(226, -92, 6), { ink: 2, shade: 0 }),
      ),
    },
    {
      name: 'split',
      parent: 'house',
      joint: [110, -60],
      hurt: 'appears',
      draw: crack('60,-470! 90,-410! 60,-370! 110,-320! 80,-280! / 110,-320! 150,-300!', 9),
    },
    {
      name: 'trunk',
      joint: [-60, 0],
      draw: all(
        form(
          skin,
          '-220,-40 -210,-150 -220,-280 -200,-400! -60,-400! -60,-280 -60,-170 0,-100 110,-70 230,-50 300,-10! 200,6 0,8 -160,6',
          {
            ink: 3.4,
            shade: 26,
            on: form(
              band,
              '-220,-400! -130,-400! -130,-250 -130,-100 -60,-30 100,-8 280,0! -200,20! -240,-100 -230,-280',
              {
                ink: 2.4,
                shade: 0,
                folds:
                  '-210,-330 -140,-320 / -214,-270 -136,-262 / -214,-210 -132,-202 / -210,-150 -126,-144 / -200,-90 -110,-90 / -180,-40 -80,-50',
              },
            ),
          },
        ),
      ),
    },
    {
      name: 'stalk',
      joint: [-180, -470],
      draw: form(skin, '-176,-450,52 -210,-530,46 -236,-600,60', { ink: 3.2, shade: 9 }),
    },
    {
      name: 'offStalk',
      joint: [-100, -470],
      hurt: 5,
      draw: form(skin, '-100,-450,52 -110,-560,46 -100,-660,66', { ink: 3.2, shade: 9 }),
    },
    { name: 'eye', parent: 'stalk', joint: [-236, -610], draw: ball(-236, -610, 44, [0.2, 0.3], 0.5) },
    { name: 'offEye', parent: 'offStalk', joint: [-100, -670], draw: ball(-100, -670, 50, [-0.3, 0.1], 0.36) },
    { name: 'wince', parent: 'offStalk', joint: [-100, -670], hurt: 'appears', draw: wince(-100, -670, 54, skin) },
    {
      name: 'head',
      joint: [-130, -340],
      draw: all(
        form(skin, '-266,-400 -256,-470 -190,-510 -90,-512 -20,-470 0,-400 -30,-330 -120,-300 -220,-320', {
          ink: 3.4,
          shade: 26,
        }),
        form(flat(0x4a2030), '-210,-400! -130,-388 -50,-404! -70,-350 -130,-336 -190,-354', {
          ink: 3,
          shade: 0,
          on: patch('#e8847a', '-160,-330 -130,-362 -90,-350 -80,-330'),
        }),
        claw(-206, -494, -22, 2),
        // The other horn is still somewhere in the luggage.
        line('#8a5a4c', '-84,-500 -66,-492 -50,-498', 6),
        glow(0xff8a70, -226, -410, 30, 0.6),
        glow(0xff8a70, -30, -410, 30, 0.6),
        line(
          '#c9c4cc',
          '-20,-440 60,-420 / -16,-410 60,-400 / 0,-470 50,-440 / 14,-450 16,-412 / 36,-444 38,-406',
          2.6,
          0.9,
        ),
      ),
    },
    { name: 'lids', joint: [-140, -470], draw: eyes },
    {
      name: 'tea',
      joint: [-70, -270],
      draw: all(
        form(skin, '-70,-280,54 0,-250,50 20,-290,44', { ink: 3.2, shade: 8 }),
        form(cup, '-26,-356! 70,-356! 60,-300 40,-286 4,-286 -16,-300', {
          ink: 3,
          shade: 8,
          folds: '-20,-330 62,-330',
        }),
        form(skin, '-6,-318 16,-330 44,-320 42,-290 16,-282', { ink: 2.8, shade: 5 }),
        line('#ffffff', '4,-370 -4,-390 8,-410 0,-430 / 36,-370 28,-392 40,-412', 6, 0.85),
      ),
    },
    {
      name: 'list',
      joint: [-200, -290],
      draw: all(
        form(paper, '-292,-330! -196,-336! -190,-200 -200,-60! -240,-20 -290,-30! -300,-60! -270,-60 -286,-200', {
          ink: 3,
          shade: 10,
        }),
        line(
          '#2a1f26',
          [-290, -256, -222, -188, -154, -120, -86].map(y => `M-252 ${y}h${44 + (y % 3) * 4}`).join(''),
          6,
          0.8,
        ),
        line('#c23a2b', 'M-276-294l7 9 13-20', 6),
        line('#8a7a70', [-256, -222, -188, -154, -120, -86].map(y => `M-276 ${y - 7}h14v14h-14z`).join(''), 3),
        form(skin, '-160,-270,54 -190,-320,48 -210,-340,46', { ink: 3.2, shade: 8 }),
      ),
    },
  ],
};
