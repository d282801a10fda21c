/*
 * Describes a boss with wings, glasses, a ruler and a long scroll, as a data object built at load.
 * The idle track holds a pose by repeating it and then reaches the next within 0.1, as from 1.5 to
 * 1.6, which gives the ticking. One nod drives several limbs: at 7 the head turns 7, the trunk 1.4
 * and the feelers -9.8 before flow is added. The arm limb has no drawing of its own. It is the
 * joint from which both ruler pieces and the claw hang, so it has to stay.
 */
import { claw, eye } from '../../ink/beast';
import { crack, wince } from '../../ink/giants';
import { all, cord, form, line, patch } from '../../ink/marks';
import { each, oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Creature } from '../Creature';
import { heavy } from '../heavy';

/**
 * The main body colour, from head and trunk to arms and wing cases. The lids and the wince are
 * given it too, so a closed eye matches the head around it. The eyes read it at load, so it must
 * stay above them.
 */
const shell = shades(0xd6f2a8, 0x7fb45a, 0x2f6444);
/**
 * For the marked bar across the compass legs. The bar belongs to the legs limb, so it stretches
 * with them when they widen. Its ticks stand 20 apart from -20 to 80 and are written out by hand,
 * so a longer bar needs more of them.
 */
const pale = shades(0xf6fbd2, 0xc9dc94, 0x7f9a5a);
/**
 * For the thin wing under the case. It is listed before the case and reaches further down, to -90
 * where the case ends at -160, so its tip stays in sight. Both are in one limb and swing together.
 */
const wing = shades(0xfdfff0, 0xcfe6c8, 0x7faa98);
/**
 * Shared by the collar and the small hat. The hat sits in the glasses limb, so it gets the same
 * hurt value of -8 as the frames. Its hem follows its lower edge, but the collar's hem cuts a V
 * across the front, from -50,-500 down to 10,-400 and up to 60,-500.
 */
const collar1 = shades(0x8fa2d8, 0x40549c, 0x1f2a60);
/**
 * For the scroll and the slips on the feelers. The writing comes from notes, which shifts a row by
 * 0, 5 or 10 and shortens it by 0, 11, 22 or 33, so the text looks uneven. In a block 56 wide, row
 * 2 starts 10 further right and is 34 long, and row 3 starts at the margin and is 23 long. With
 * wide at 33 or less, some rows would vanish or run backwards.
 */
const paper = shades(0xfffef6, 0xf6ead0, 0xcdb184);
/**
 * For the compass legs and both ruler pieces. The ruler is cut near -300 so the lower piece can
 * have its own joint and hurt value, and the pieces overlap from -306 to -300 to leave no gap. A
 * mark is 28 long where its index divides by 5, because the remainder 0 counts as false, and 14
 * elsewhere. The legs widen with the absolute stride, so 25 and -25 both give 1.1.
 */
const rule = shades(0xfff0b8, 0xe2b04a, 0x94601f);
/**
 * Colours the three spots on the head. The small mark above the mouth has the same value written
 * out as a literal, so a change here does not reach it.
 */
const SPECKLES = '#4d7a3c';

/**
 * Used in the head and again as the lids limb, so both coincide. The slants of 16 and -16 mirror
 * each other. The glasses are a limb of their own, fitted around these centres by hand: the
 * reversed widths put the dark line of 11 first and the gold one of 6 over it, which leaves 2.5 of
 * dark on each side. The wince sits on the first eye, at -148, -634, and the crack crosses the
 * second, so they have to move with the eyes.
 */
const eyes = all(
  eye(-148, -634, 52, {
    white: '#f6ffd8',
    iris: '#c8502c',
    pupil: 0.16,
    look: [-0.1, 0.25],
    lid: shell,
    drop: 0.3,
    slant: 16,
  }),
  eye(50, -636, 58, {
    white: '#f6ffd8',
    iris: '#c8502c',
    pupil: 0.15,
    look: [-0.25, 0.25],
    lid: shell,
    drop: 0.3,
    slant: -16,
  }),
);

/** One after the other they come out of her sleeve. */
const notes = (x: number, y: number, wide: number, rows: number): string =>
  each(rows, row => `M${x + (row % 3) * 5} ${y + row * 17}h${wide - (row % 4) * 11}`);

/** 较真魔 is, strictly speaking, no demon. She explains that in two hours, with footnotes. */
export const jiaozhenmo: Creature = {
  build: 'beast',
  scale: 0.309,
  face: [-50, -600],
  near: 1.15,
  // Ticks like a clock: a point, and another point.
  idle: {
    moments: [
      [0, {}],
      [0.7, {}],
      [0.8, { nod: 7, offArm: 12 }, 'quadOut'],
      [1.5, { nod: 7, offArm: 12 }],
      [1.6, { nod: -5, offArm: -4 }, 'quadOut'],
      [2.1, { nod: -5, offArm: -4, lids: 1 }],
      [2.2, { nod: -5, offArm: -4, breath: 1 }],
      [2.9, { nod: -5, breath: 1 }],
      [3, {}, 'quadOut'],
    ],
  },
  joints: {
    ...heavy(0.4),
    'wings.angle': ({ flow, lean }) => flow * 0.6 - lean * 0.2,
    'legs.scaleX': ({ stride }) => 1 + Math.abs(stride) * 0.004,
    'trunk.angle': ({ nod }) => nod * 0.2,
    'head.angle': ({ nod }) => nod,
    'feelers.angle': ({ nod, flow }) => -nod * 1.4 + flow,
    'arm.angle': ({ x }) => -x * 0.9,
    'offArm.angle': ({ offArm }) => offArm * 0.6,
    'scroll.angle': ({ flow, nod }) => flow * 0.4 - nod * 0.3,
  },
  limbs: [
    {
      name: 'wings',
      joint: [60, -420],
      draw: all(
        form(wing, '50,-440! 150,-380 240,-240 270,-90! 200,-130 120,-230 60,-340!', {
          ink: 3,
          shade: 12,
          folds: '80,-400 170,-280 240,-130 / 76,-370 140,-260 200,-160',
        }),
        form(shell, '40,-440! 130,-400 190,-290 200,-160! 130,-210 70,-300 30,-370!', {
          ink: 3,
          shade: 12,
          folds: '60,-410 120,-320 170,-210',
        }),
      ),
    },
    {
      name: 'legs',
      joint: [20, -250],
      draw: all(
        // A pair of compasses.
        form(rule, 'M30-262L56-262L170-14L176 6L150-8z', { ink: 3, shade: 6 }),
        form(rule, 'M-6-262L22-262L-78-10L-104 6L-98-16z', { ink: 3, shade: 6 }),
        form(shell, '60,-240,34 150,-210,24 210,-110,20 226,-8,14', { ink: 3, shade: 6 }),
        form(shell, 'M206-10L260 0V8H210z', { ink: 2.8, shade: 0 }),
        form(pale, 'M-46-96H112V-76H-38z', {
          ink: 2.8,
          shade: 5,
          folds: 'M-20-94v10M0-94v10M20-94v10M40-94v10M60-94v10M80-94v10',
        }),
        form(gold, oval(26, -262, 30), { ink: 3, shade: 8 }),
      ),
    },
    {
      name: 'trunk',
      joint: [20, -260],
      draw: all(
        form(shell, '-44,-470! 44,-470! 84,-380 74,-280 26,-236 -20,-280 -50,-380', {
          ink: 3.4,
          shade: 18,
          folds: '-44,-390 20,-376 78,-390 / -40,-340 20,-326 80,-340 / -24,-290 20,-280 70,-296',
        }),
        form(collar1, '-66,-500! 0,-516 60,-500! 74,-420! 20,-350! -50,-420!', {
          ink: 3,
          shade: 10,
          hem: '-50,-500! 10,-400! 60,-500!',
          hemWidth: 12,
        }),
      ),
    },
    {
      name: 'scroll',
      joint: [60, -400],
      draw: all(
        form(
          paper,
          '40,-400! 116,-410! 130,-300 110,-200 126,-100 200,-50 290,-60! 284,6! 180,16 70,-30 36,-120 50,-220 40,-310',
          { ink: 3, shade: 10 },
        ),
        line('#2a1f26', notes(56, -384, 56, 11), 4.6, 0.75),
        line('#2a1f26', notes(54, -190, 50, 6), 4.6, 0.75),
        line('#c23a2b', `${oval(80, -262, 30, 13)}M150-20L250-30M160-4L230-10`, 4),
      ),
    },
    {
      name: 'feelers',
      joint: [-40, -700],
      draw: all(
        cord('#4d8a4c', '-70,-700 -110,-760 -180,-786', 6),
        cord('#4d8a4c', '-20,-700 20,-766 90,-786', 6),
        form(paper, '-176,-800! -214,-800 -246,-770! -210,-762 -176,-774!', {
          ink: 2.8,
          shade: 0,
          on: patch('#c23a2b', 'M-260-810H-206V-750H-260z'),
        }),
        form(paper, '86,-800! 124,-800 156,-770! 120,-762 86,-774!', {
          ink: 2.8,
          shade: 0,
          on: patch('#c23a2b', 'M170-810H116V-750H170z'),
        }),
      ),
    },
    {
      name: 'head',
      joint: [-10, -510],
      draw: all(
        form(
          shell,
          '-206,-640 -190,-700 -120,-720 -40,-706 40,-722 106,-700 116,-640 70,-570 20,-510 -40,-480 -100,-510 -160,-570',
          { ink: 3.4, shade: 26 },
        ),
        patch(SPECKLES, `${oval(-54, -690, 7)}${oval(-34, -684, 5)}${oval(-72, -682, 5)}`, 0.7),
        line('#2a1f26', '-74,-520 -50,-530 -20,-522 / -74,-520 -80,-512', 7),
        line('#4d7a3c', '-60,-570 -50,-556 -40,-570', 6),
        eyes,
      ),
    },
    { name: 'lids', parent: 'head', joint: [-10, -510], draw: eyes },
    {
      name: 'glasses',
      parent: 'head',
      joint: [-10, -510],
      hurt: -8,
      draw: all(
        ...[6, 11]
          .reverse()
          .map(wide =>
            line(
              wide === 6 ? '#e9bf5e' : '#2a1f26',
              `M-196-628H-102V-588C-110-566-186-566-196-590zM-4-630H104V-588C92-562 8-562-4-590zM-102-616Q-54-640-4-616`,
              wide,
            ),
          ),
        form(collar1, '-90,-716! -84,-756 -40,-776 4,-756 14,-716! -40,-726', {
          ink: 3,
          shade: 8,
          hem: '-90,-716! -40,-726 14,-716!',
          hemWidth: 8,
        }),
      ),
    },
    {
      name: 'wince',
      parent: 'head',
      joint: [-10, -510],
      hurt: 'appears',
      draw: all(wince(-148, -634, 56, shell), crack('10,-620! 40,-600! 24,-580! 70,-570!', 5)),
    },
    {
      name: 'offArm',
      joint: [70, -440],
      draw: all(
        form(shell, '50,-450,44 150,-420,40 196,-470,34', { ink: 3, shade: 8 }),
        form(shell, '180,-450! 170,-520 190,-600 236,-670! 232,-590 226,-520 220,-450!', {
          ink: 3.2,
          shade: 12,
          folds: '190,-480 196,-540 214,-600',
        }),
        ...[-490, -524, -558].map(y => claw(222, y, 50, 0.6)),
        form(gold, oval(196, -452, 18), { ink: 2.8, shade: 5 }),
      ),
    },
    { name: 'arm', joint: [-40, -430] },
    {
      name: 'ruler',
      parent: 'arm',
      joint: [-200, -330],
      draw: form(rule, 'M-262-560H-214V-300H-262z', {
        ink: 3.2,
        shade: 8,
        folds: each(12, index => `M-262 ${-548 + index * 20}h${index % 5 ? 14 : 28}`),
      }),
    },
    {
      name: 'rulerEnd',
      parent: 'arm',
      joint: [-238, -300],
      hurt: 34,
      draw: form(rule, 'M-262-306H-214V-30H-262z', {
        ink: 3.2,
        shade: 8,
        folds: each(13, index => `M-262 ${-290 + index * 20}h${index % 5 ? 14 : 28}`),
      }),
    },
    {
      name: 'claw',
      parent: 'arm',
      joint: [-40, -430],
      draw: all(
        form(shell, '-20,-440,46 -120,-390,42 -160,-310,36', { ink: 3, shade: 8 }),
        form(shell, '-140,-330! -170,-290 -230,-280 -290,-310! -250,-330 -200,-340 -160,-360!', { ink: 3.2, shade: 8 }),
        ...[-180, -206, -232].map(x => claw(x, -330, -20, 0.6)),
        form(gold, oval(-152, -322, 18), { ink: 2.8, shade: 5 }),
      ),
    },
  ],
};
