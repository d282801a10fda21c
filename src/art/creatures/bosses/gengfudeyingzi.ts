/*
 * Builds the record of a shadow that rises from a pair of sandals. Everything but the sandals
 * descends from the trunk, whose pivot lies between them, so stretching, swaying and falling carry
 * hat, eyes, arms and gong along while the sandals stay behind. Turns add up down the chain: at
 * `flow` 8, with the other values zero, the trunk turns 3.2, the arm 4 more and the gong another
 * 8, about 15 in all. If `fallen` gives 1 at breath 0, the trunk keeps 0.3 of its height and
 * widens to 1.3, a shadow flat on the ground.
 */
import { crack } from '../../ink/giants';
import { all, cord, form, glow, line, type Part, patch } from '../../ink/marks';
import { sign } from '../../ink/signs';
import { oval } from '../../shapes';
import { shades } from '../../theme';
import type { Creature } from '../Creature';
import { heavy } from '../heavy';
import { fallen } from '../moves';

/**
 * Its middle tone is written out again as `#2c2858` in the closed eyes and in the bar that blots
 * out one eye when it is hurt. Those are patches and lines that take a plain colour, so they have
 * to be changed by hand.
 */
const shadow = shades(0x5a5290, 0x2c2858, 0x15122e);
const deep = shades(0x3f3a70, 0x1e1a42, 0x100d24);
/**
 * Tones of the sandals. Both come from one template shifted by `x`, which reaches from `x` - 50 to
 * `x` + 44: the first covers -30 to 64 and the second 60 to 154, so they overlap by 4.
 */
const straw = shades(0xf6dfa0, 0xcda457, 0x86602c);
/**
 * The gong's disc and its boss, which has half the radius, 62 to 124, round the same centre. The
 * hurt crack begins about 121 from that centre, just within the rim, and is a child of the gong on
 * the same pivot, so it swings with the metal.
 */
const bronze = shades(0xffe9a4, 0xdc9f3c, 0x7c4a1c);
const wood = shades(0xc99a6c, 0x84583a, 0x48291f);
/**
 * Light of the eyes and of the jagged grin. The grin is drawn in the `hat` limb, not with the
 * eyes, so whatever moves the hat moves it as well.
 */
const MOON = '#fff3b4';
/** A shadow has no line of its own; on dark ground it is seen by its edge. */
const edge = { line: '#8a80c8', ink: 2.2, shade: 0 };

/**
 * Gives the open eyes, or the closed ones that go over them. The closed drawing first lays two
 * dark ovals, 46 by 30, and then the thin slits. The first oval spans x -116 to -24 and so hides
 * the open crescent from -106 to -38; make the open eyes larger and the ovals must grow, or light
 * shows round the lids. The wider glow still reaches past them. The `lids` limb has its own
 * opacity formula here, which passes the pose's `lids` straight through: 1 at 2.3 in the idle is a
 * full blink.
 */
const slits = (isOpen: boolean): Part =>
  isOpen
    ? all(
        glow(0xffe9a0, -70, -590, 56, 0.6),
        glow(0xffe9a0, 26, -592, 60, 0.6),
        patch(
          MOON,
          'M-106-606C-92-574-52-572-38-596C-52-586-88-584-106-606zM-4-598C10-570 52-568 66-602C50-582 14-580-4-598z',
        ),
        patch(MOON, `${oval(-70, -588, 15, 13)}${oval(30, -588, 17, 14)}`),
        patch('#1e1a42', `${oval(-74, -587, 5, 9)}${oval(26, -587, 5, 10)}`),
      )
    : all(
        patch('#2c2858', `${oval(-70, -592, 46, 30)}${oval(30, -592, 46, 30)}`),
        line(MOON, '-104,-590 -70,-580 -40,-590 / -2,-590 30,-580 64,-592', 7),
      );

/** 更夫的影子 stayed when the watchman went home to bed. There are five watches in a night; it strikes the sixth. */
export const gengfudeyingzi: Creature = {
  build: 'spirit',
  scale: 0.318,
  face: [-20, -580],
  near: 1.15,
  // Grows and shrinks, as if somebody walked by with a lantern.
  idle: {
    moments: [
      [0, {}],
      [1.5, { breath: 1, flow: 8 }],
      [2.2, { breath: 0.7, flow: 3 }],
      [2.3, { breath: 0.7, flow: 3, lids: 1 }],
      [2.5, { breath: 0.6 }],
      [3.4, { breath: -0.3, flow: -7 }],
      [4.4, {}],
    ],
  },
  joints: {
    ...heavy(0.3, 'sandals'),
    'trunk.scaleY': ({ breath, lean }) => 1 + 0.07 * breath - 0.7 * fallen(lean),
    'trunk.scaleX': ({ breath, lean }) => 1 - 0.04 * breath + 0.3 * fallen(lean),
    'trunk.angle': ({ flow, lean }) => flow * 0.4 + lean * 0.2,
    'lids.opacity': ({ lids }) => lids,
    'gong.angle': ({ flow, nod }) => flow + nod,
    'arm.angle': ({ x, flow }) => flow * 0.5 - x * 0.2,
    'offArm.angle': ({ x, offArm, breath }) => -offArm * 0.2 - breath * 4 - x,
  },
  limbs: [
    {
      name: 'sandals',
      joint: [0, 0],
      draw: all(
        ...[20, 110].map(x =>
          all(
            form(
              straw,
              `${x - 50},-10 ${x - 30},-24 ${x + 20},-22 ${x + 44},-12 ${x + 40},4 ${x - 20},10 ${x - 48},4`,
              {
                ink: 2.8,
                shade: 5,
                folds: `${x - 40},-2 ${x},-6 ${x + 38},-4`,
              },
            ),
            cord('#c23a2b', `${x - 34},-14 ${x - 6},-34 ${x + 22},-14`, 5),
          ),
        ),
      ),
    },
    {
      name: 'trunk',
      joint: [70, -10],
      draw: all(
        form(shadow, '66,-6,70 96,-110,74 80,-230,130 20,-350,200 -20,-460,250 -24,-530,210', edge),
        form(deep, '-150,-520! -134,-640 -60,-690 40,-690 110,-640 122,-520! 60,-480 -20,-470 -100,-484', edge),
        patch('#0f0c22', '-134,-640! -20,-600 112,-640! 100,-610 -20,-574 -126,-610', 0.7),
      ),
    },
    { name: 'eyes', parent: 'trunk', joint: [70, -10], draw: slits(true) },
    { name: 'lids', parent: 'trunk', joint: [70, -10], draw: slits(false) },
    {
      name: 'hat',
      parent: 'trunk',
      joint: [-10, -640],
      draw: all(
        patch(MOON, '-70,-530! -40,-516! -30,-528! -10,-512! 4,-526! 24,-514! 50,-532! 20,-496 -40,-494'),
        form(shadow, '-236,-610! -130,-700 -12,-792! 110,-700 214,-616! 100,-640 -20,-650 -140,-636', edge),
        line('#8a80c8', '-12,-788 -110,-646 / -12,-788 -14,-652 / -12,-788 84,-648', 2.4, 0.7),
      ),
    },
    {
      name: 'hole',
      parent: 'trunk',
      joint: [70, -10],
      hurt: 'appears',
      draw: all(
        patch('#f6dfa0', '20,-420! 60,-400! 50,-360! 90,-330! 40,-300! 20,-330! -20,-320! 0,-370!'),
        patch('#fffdf0', 'M30-380L35-366L49-361L35-356L30-342L25-356L11-361L25-366z'),
        line('#2c2858', '0,-590! 60,-588!', 26),
        line(MOON, '50,-606! 14,-590! 50,-574!', 7),
      ),
    },
    {
      name: 'arm',
      parent: 'trunk',
      joint: [-110, -470],
      draw: all(
        form(shadow, '-80,-480,76 -190,-490,56 -240,-540,40', edge),
        form(shadow, '-262,-540 -250,-580 -226,-576 -216,-548 -226,-520 -250,-518', edge),
        line('#8a80c8', '-256,-556 -232,-552 / -256,-540 -230,-538', 2.4),
      ),
    },
    {
      name: 'gong',
      parent: 'arm',
      joint: [-238, -530],
      draw: all(
        cord('#c23a2b', '-238,-530 -250,-460 -220,-420 / -238,-530 -180,-470 -160,-420', 6),
        form(bronze, oval(-176, -310, 124), {
          ink: 3.4,
          shade: 22,
          hem: true,
          hemColor: '#a8662c',
          hemWidth: 26,
          shine: '-270,-330 -250,-390 -200,-416 -230,-360',
        }),
        form(bronze, oval(-176, -310, 62), { ink: 2.6, shade: 12 }),
        sign('六', -176, -308, 1.2, '#5a2a14'),
      ),
    },
    {
      name: 'gongCrack',
      parent: 'gong',
      joint: [-238, -530],
      hurt: 'appears',
      draw: crack('-110,-412! -130,-370! -100,-340! -140,-300! -116,-260! -150,-230!', 9),
    },
    {
      name: 'offArm',
      parent: 'trunk',
      joint: [90, -460],
      draw: all(
        form(shadow, '60,-450,80 170,-420,60 220,-500,46 214,-560,38', edge),
        form(wood, 'M206-480L196-690H214L226-482z', { shade: 5 }),
        form(wood, oval(204, -704, 30, 36), { ink: 3, shade: 10, on: patch('#c23a2b', 'M170-716H240V-700H170z') }),
        form(shadow, '184,-540 194,-582 226,-588 244,-560 238,-528 206,-518', edge),
        line('#8a80c8', '196,-560 236,-564 / 196,-544 236,-548', 2.4),
      ),
    },
  ],
};
