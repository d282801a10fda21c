/*
 * Draws a skeletal horse with a rider's gear as limbs for `bodyOf`, which shrinks drawings, pivots
 * and face by 0.298: ears at -810 end up about 241 units high. The joint formulas are not shrunk,
 * so the 8 units by which the letters drift equal about 27 in the drawing. Limbs stand from back
 * to front, and those that hang on the head share its pivot to stay in place as it turns. The idle
 * motion ends in the pose it began with, so it can repeat without a jump.
 */
import { eye } from '../../ink/beast';
import { crack, fangs, wince } from '../../ink/giants';
import { all, at, cord, flat, form, line, type Part, patch } from '../../ink/marks';
import { sign } from '../../ink/signs';
import { letter } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Creature } from '../Creature';
import { heavy } from '../heavy';

/**
 * Each of these palettes runs from light to dark. This one colours the skeleton and also the
 * eyelids, so that a shut eye matches the skull.
 */
const bone = shades(0xfffdf0, 0xe6dcc0, 0x9c8c84);
/**
 * For tail, mane and the body behind the ribs. It is drawn before the bones of the same limb,
 * which therefore stay visible on top.
 */
const ghost = shades(0xd8fff0, 0x5fc9ac, 0x1f6a74);
/**
 * For the flagpole, the saddle and the knob at the end of the roll.
 */
const leather = shades(0xe07a54, 0x9c3428, 0x521420);
/**
 * For the flag and the roll on the saddle.
 */
const yellow = shades(0xfff0a4, 0xf0b93a, 0xb0701f);
/**
 * Shared by the loose letters and the one at the mouth, which is a limb of its own because it goes
 * away when the creature is hurt.
 */
const paper = shades(0xfffdf2, 0xf3e6c8, 0xc6aa78);
/**
 * One flat tone for sockets, hooves and the hole in the hip. The wince takes it too, so that it
 * blends with the socket it lies on.
 */
const HOLLOW = flat(0x2a1f38);

/** From joint to joint. */
function shank(x: number, y: number, toX: number, toY: number, wide: number): Part {
  // Gives a point as x, y and width, at a share of the way between the joints. From (110, -250) to
  // (20, -170) with a width of 30, `place(0.1, 1.7)` gives 101,-242,51.
  const place = (part: number, size: number) => `${x + (toX - x) * part},${y + (toY - y) * part},${wide * size}`;
  // Two wide points at either end make the knobs, two narrow ones the shaft. A leg's second bone
  // starts where its first one ends, so the knobs overlap and hide the seam; moving a joint means
  // changing both calls.
  return form(
    bone,
    [place(0, 1.5), place(0.1, 1.7), place(0.26, 0.84), place(0.74, 0.8), place(0.9, 1.5), place(1, 1.3)].join(' '),
    {
      ink: 2.8,
      shade: 7,
    },
  );
}
/**
 * Drawn round its own middle with the sole at y = 18, so a hoof placed at y = -18 stands on the
 * ground, as the hind ones do. The forelegs hold theirs far higher, for the gallop.
 */
const hoof = (x: number, y: number, turn: number): Part =>
  at(x, y, { turn }, form(HOLLOW, 'M-18-14H18L30 18H-30z', { ink: 2.8, shade: 0 }), line('#e9bf5e', 'M-27 14H27', 6));

/**
 * Used twice: the head draws these eyes open, and the limb `lids` draws the same part with a pen
 * that is asleep, which shuts them. Sharing one part keeps both at the same spot while the lids
 * fade in and out. The sockets repeat these centres, and the wince repeats that of the first eye,
 * so a moved eye needs those numbers changed as well. The wince stands after the lids and thus
 * covers that eye whether open or shut.
 */
const eyes = all(
  eye(-196, -650, 25, { white: '#3affc4', pupil: 0.3, look: [-0.3, 0.1], lid: bone, drop: 0.15, slant: 16 }),
  eye(-108, -652, 32, { white: '#3affc4', pupil: 0.26, look: [-0.3, 0.1], lid: bone, drop: 0.15, slant: -16 }),
);

/** 八百里加急 was ridden to death, and runs on. The letter is out of date by now, and so is the court that it was for. */
export const babailijiaji: Creature = {
  build: 'beast',
  scale: 0.298,
  face: [-160, -620],
  near: 1.35,
  // Gallops on the spot.
  idle: {
    moments: [
      [0, { stride: 14, nod: 4 }],
      [0.32, { y: 6, nod: 0, flow: 8 }],
      [0.64, { stride: -14, nod: -5, breath: 1 }],
      [0.96, { y: 6, flow: -4, lids: 1 }],
      [1.28, { stride: 14, nod: 4 }],
    ],
  },
  joints: {
    ...heavy(0.45),
    'tail.angle': ({ flow, stride }) => flow - stride * 0.4,
    'hindLeg.angle': ({ stride }) => stride * 0.7,
    'farHindLeg.angle': ({ stride }) => -stride * 0.7,
    'foreleg.angle': ({ x, stride }) => stride * 1.4 - x * 0.4,
    'farForeleg.angle': ({ stride, offArm }) => -stride * 1.4 - offArm * 0.2,
    'neck.angle': ({ nod, lean }) => nod - lean * 0.2,
    'head.angle': ({ nod }) => -nod * 0.7,
    'post.angle': ({ flow, stride }) => flow * 0.5 + stride * 0.2,
    'letters.x': ({ breath }) => 8 * breath,
  },
  limbs: [
    {
      name: 'tail',
      joint: [170, -260],
      draw: form(
        ghost,
        '140,-290! 200,-340 250,-330 296,-270! 262,-276 290,-200! 256,-220 280,-130! 236,-170 236,-90! 200,-170 170,-220 130,-240!',
        { line: '#1f5a60', ink: 2.8, shade: 14 },
      ),
    },
    {
      name: 'letters',
      joint: [200, -420],
      draw: all(
        at(246, -420, { turn: 20, scale: 0.8 }, letter(paper)),
        at(266, -520, { turn: -24, scale: 0.62 }, letter(paper)),
        at(222, -30, { turn: -12, scale: 0.9 }, letter(paper)),
      ),
    },
    {
      name: 'farHindLeg',
      joint: [100, -250],
      draw: all(shank(110, -250, 20, -170, 30), shank(20, -170, 40, -40, 22), hoof(34, -18, 4)),
    },
    {
      name: 'farForeleg',
      joint: [-50, -400],
      draw: all(shank(-60, -390, -170, -330, 26), shank(-170, -330, -200, -230, 20), hoof(-206, -210, 20)),
    },
    {
      name: 'trunk',
      joint: [120, -260],
      draw: all(
        form(ghost, '-60,-470! 20,-480 130,-380 180,-290 150,-220 70,-240 -10,-310 -70,-390!', {
          line: '#1f5a60',
          ink: 2.4,
          shade: 20,
        }),
        ...[0, 1, 2, 3, 4].map(rib =>
          form(
            bone,
            `${-20 + rib * 32},${-460 + rib * 36},15 ${-56 + rib * 34},${-400 + rib * 36},17 ${-48 + rib * 34},${-340 + rib * 26},9`,
            {
              ink: 2.6,
              shade: 4,
            },
          ),
        ),
        form(bone, '-40,-486,34 40,-450,36 120,-360,38 170,-270,44', {
          ink: 3,
          shade: 10,
          folds: '-10,-490 -20,-460 / 26,-474 10,-444 / 62,-446 42,-420 / 96,-410 74,-388 / 130,-370 104,-352',
        }),
        form(bone, oval(140, -262, 48, 44), { ink: 3, shade: 14 }),
        form(HOLLOW, oval(136, -260, 15, 14), { ink: 2.4, shade: 0 }),
      ),
    },
    {
      name: 'post',
      joint: [70, -420],
      draw: all(
        form(leather, '176,-760,11 100,-470,13', { ink: 2.6, shade: 3 }),
        form(yellow, '176,-766! 226,-740 270,-752 300,-730! 262,-690 270,-640! 220,-630 150,-650!', {
          ink: 3,
          shade: 14,
          hem: true,
          hemColor: '#c23a2b',
          hemWidth: 12,
        }),
        sign('八', 204, -696, 0.62, '#7c1420', 12),
        sign('百', 240, -688, 0.58, '#7c1420', 12),
        form(leather, '20,-500! 70,-520 140,-440 170,-370! 130,-330 70,-340 30,-400!', {
          ink: 3,
          shade: 16,
          hem: '20,-500! 30,-400 70,-340 130,-330 170,-370!',
          hemWidth: 12,
        }),
        form(yellow, '30,-530,56 90,-480,60 150,-400,56', {
          ink: 3,
          shade: 14,
          folds: '30,-500 56,-540 / 130,-386 166,-420',
        }),
        form(leather, oval(24, -536, 20, 27), { ink: 2.8, shade: 5 }),
      ),
    },
    {
      name: 'hindLeg',
      joint: [150, -250],
      draw: all(shank(150, -250, 100, -150, 34), shank(100, -150, 156, -40, 24), hoof(160, -18, -4)),
    },
    {
      name: 'foreleg',
      joint: [-40, -420],
      draw: all(shank(-46, -420, -190, -430, 28), shank(-190, -430, -250, -340, 21), hoof(-262, -320, 30)),
    },
    {
      name: 'neck',
      joint: [-20, -470],
      draw: all(
        form(
          ghost,
          '0,-460! 60,-500 50,-540! 90,-570 70,-610! 96,-660 60,-680! 60,-740 10,-730! -20,-780 -60,-740! -110,-740 -90,-640 -50,-540!',
          { line: '#1f5a60', ink: 2.8, shade: 20 },
        ),
        form(bone, '-20,-460,52 0,-540,48 -30,-620,50 -70,-660,54', {
          ink: 3,
          shade: 12,
          folds: '-40,-500 20,-490 / -30,-540 28,-540 / -40,-576 14,-590',
        }),
      ),
    },
    {
      name: 'head',
      parent: 'neck',
      joint: [-70, -650],
      hurt: 9,
      draw: all(
        form(bone, '-100,-742! -110,-780 -80,-810! -64,-770 -60,-730!', { ink: 2.8, shade: 5 }),
        form(bone, '-90,-570! -150,-520 -230,-480 -276,-480! -270,-510 -200,-550!', { ink: 3, shade: 8 }),
        fangs(-262, -500, -170, -548, 5, -17),
        form(
          bone,
          '-52,-640 -60,-716 -120,-744 -190,-724 -222,-670 -246,-600 -286,-540 -292,-500 -262,-492 -210,-530 -150,-556 -90,-580',
          {
            ink: 3.4,
            shade: 26,
            folds: '-150,-600 -190,-560 -230,-530',
          },
        ),
        fangs(-274, -498, -176, -548, 6, 20),
        patch('#2a1f38', `${oval(-270, -532, 7, 11)}${oval(-248, -544, 7, 11)}`),
        form(HOLLOW, `${oval(-196, -650, 32, 30)}${oval(-108, -652, 40, 38)}`, { ink: 0, shade: 0 }),
        eyes,
        cord(
          '#b8432f',
          '-232,-600 -200,-580 -150,-566 / -150,-566 -80,-600 -56,-650 / -216,-700 -140,-712 -60,-700',
          9,
        ),
        form(gold, oval(-150, -566, 15) + oval(-140, -712, 17), { ink: 2.4, shade: 4 }),
      ),
    },
    { name: 'lids', parent: 'head', joint: [-70, -650], draw: eyes },
    {
      name: 'wince',
      parent: 'head',
      joint: [-70, -650],
      hurt: 'appears',
      draw: all(
        wince(-196, -650, 30, HOLLOW),
        line('#3affc4', '-186,-664! -206,-650! -186,-636!', 5),
        crack('-120,-740! -140,-710! -120,-690!', 7),
      ),
    },
    {
      name: 'urgent',
      parent: 'head',
      joint: [-230, -520],
      hurt: 'goes',
      draw: at(-236, -470, { turn: 14, scale: 1.35 }, letter(paper)),
    },
  ],
};
