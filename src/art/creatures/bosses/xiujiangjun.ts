import { eye } from '../../ink/beast';
import { crack, fangs, wince } from '../../ink/giants';
import { all, at, cord, flat, form, line, type Part, patch } from '../../ink/marks';
import { scales } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, type Shades, shades } from '../../theme';
import type { Creature } from '../Creature';
import { heavy } from '../heavy';

const rust = shades(0xf0b27c, 0xa8623c, 0x54281f);
const steel = shades(0xe4e9ee, 0x8d98a8, 0x444c62);
const bronze = shades(0xcfe6c4, 0x7fa287, 0x3d5c56);
const wood = shades(0xc99a6c, 0x84583a, 0x48291f);
const rag = shades(0xf4d9c0, 0xd08e7c, 0x8a4a50);
const flag = shades(0xd9654a, 0x96302c, 0x4c1622);
const SOCKET = flat(0x1f1626);

/** A sword that was left on the field, its point upwards from (0, 0). */
const sword = (x: number, y: number, turn: number, long: number, metal: Shades): Part =>
  at(
    x,
    y,
    { turn },
    form(
      metal,
      `M-15 0V${-long}L-2 ${-long - 34}L15 ${-long + 8}V${-long / 2}L8 ${-long / 2 - 8}L15 ${-long / 2 - 20}V0z`,
      {
        ink: 2.8,
        shade: `M0 0V${-long - 40}H20V0z`,
      },
    ),
    patch('#c2683a', `M-14 ${-long * 0.7}l14-12 6 22-12 14zM-4 ${-long * 0.35}l12-8 4 26-14 4z`, 0.7),
  );
const axe = (x: number, y: number, turn: number, long: number): Part =>
  at(
    x,
    y,
    { turn },
    form(wood, `M-8 0V${-long}H8V0z`, { shade: 4 }),
    form(
      rust,
      `M-8 ${-long + 10}C-50 ${-long + 40}-76 ${-long + 4}-70 ${-long - 50}C-50 ${-long - 30}-30 ${-long - 36}-8 ${-long - 40}H16V${-long + 10}z`,
      {
        ink: 2.8,
        shade: 10,
      },
    ),
  );

const foot1 = (x: number): Part =>
  at(
    x,
    0,
    {},
    form(rag, '-78,-10 -84,-50 -50,-84 10,-88 54,-64 60,-20 40,2 -50,4', {
      ink: 3,
      shade: 14,
      folds: '-60,-60 -30,-50 0,-64 / 20,-60 34,-40 50,-36',
    }),
    cord('#8a5a34', '-80,-34 -20,-24 58,-40 / -30,-86 -20,-40 -26,2', 5),
  );

const eyes = all(
  eye(-66, -470, 25, {
    white: '#ffe9a0',
    iris: '#e0682c',
    pupil: 0.28,
    look: [-0.1, 0.2],
    lid: bronze,
    drop: 0.2,
    slant: 14,
  }),
  eye(30, -474, 19, {
    white: '#ffe9a0',
    iris: '#e0682c',
    pupil: 0.34,
    look: [-0.1, 0.2],
    lid: bronze,
    drop: 0.2,
    slant: -14,
  }),
);

/** 锈将军 is made of the arms that nobody took home. He rattles, so he tried cushions on his feet; the bell he forgot. */
export const xiujiangjun: Creature = {
  build: 'spirit',
  scale: 0.292,
  face: [-16, -460],
  near: 1.4,
  // On tiptoe, and everything jingles.
  idle: {
    moments: [
      [0, {}],
      [0.9, { y: 7, stride: 7, nod: 2 }],
      [1.1, { y: 7, stride: 7, flow: 6 }],
      [1.2, { y: 0, flow: -6 }],
      [1.35, { flow: 4 }],
      [2.3, { y: 7, stride: -7, nod: -2 }],
      [2.5, { flow: 5 }],
      [2.65, { flow: -3 }],
      [2.9, {}],
    ],
  },
  joints: {
    ...heavy(0.35),
    'spikes.angle': ({ flow, lean }) => flow * 0.5 - lean * 0.2,
    'foot.y': ({ stride }) => Math.max(stride, 0),
    'farFoot.y': ({ stride }) => Math.max(-stride, 0),
    'head.angle': ({ nod, flow }) => nod + flow * 0.4,
    'bell.angle': ({ flow, lean }) => flow * 4 - lean,
    'arm.angle': ({ x, flow }) => flow - x * 0.8,
    'offArm.angle': ({ x, flow }) => -flow - x * 0.9,
  },
  limbs: [
    {
      name: 'spikes',
      joint: [0, -330],
      draw: all(
        sword(-70, -420, -48, 230, steel),
        sword(-40, -430, -26, 290, rust),
        axe(20, -430, 4, 300),
        sword(60, -430, 24, 270, steel),
        sword(80, -420, 46, 240, rust),
        form(flag, '110,-500! 200,-470 250,-400 276,-290! 250,-310 240,-250! 214,-290 190,-220! 150,-300', {
          ink: 2.8,
          shade: 16,
          folds: '150,-470 190,-410 200,-330 / 190,-460 230,-390',
        }),
      ),
    },
    {
      name: 'farFoot',
      joint: [90, -80],
      draw: all(form(steel, '84,-190,74 92,-110,66 96,-60,58', { ink: 3, shade: 14 }), foot1(102)),
    },
    {
      name: 'foot',
      joint: [-80, -80],
      draw: all(form(rust, '-74,-190,80 -84,-110,70 -84,-60,60', { ink: 3, shade: 14 }), foot1(-80)),
    },
    {
      name: 'trunk',
      joint: [0, -180],
      draw: all(
        form(rust, '-150,-400! 0,-430 150,-400! 166,-260 120,-150! 0,-130 -120,-150! -166,-260', {
          ink: 3.2,
          shade: 34,
          on: scales(-170, -410, 170, -130),
        }),
        form(bronze, oval(84, -220, 74), { ink: 3, shade: 16, hem: true, hemColor: '#a8623c', hemWidth: 18 }),
        form(rust, oval(84, -220, 20), { shade: 5 }),
        form(steel, 'M-160-300L-120-340L-40-180L-60-150L-92-160z', { ink: 2.8, shade: 8 }),
        form(wood, 'M-150-176L150-196L152-168L-148-148z', { shade: 6, folds: 'M-120-166L60-178' }),
      ),
    },
    {
      name: 'offArm',
      joint: [150, -370],
      draw: all(
        form(steel, oval(176, -380, 62, 56), { ink: 3, shade: 14, hem: true, hemWidth: 14 }),
        form(wood, 'M190-340L214-346L246-190L222-184z', { shade: 6 }),
        form(rust, oval(240, -160, 46), { ink: 3, shade: 12 }),
        ...[0, 60, 120, 180, 240, 300].map(turn =>
          at(240, -160, { turn }, form(steel, 'M-11-42L0-76L11-42z', { shade: 0 })),
        ),
      ),
    },
    {
      name: 'head',
      joint: [-10, -390],
      draw: all(
        form(bronze, '-146,-440 -140,-520 -80,-580 0,-592 80,-572 124,-510 126,-430 80,-366 -10,-346 -100,-372', {
          ink: 3.4,
          shade: 26,
          hem: true,
          hemColor: '#b0713f',
          hemWidth: 22,
          shine: '-116,-470 -104,-520 -70,-550 -92,-500',
        }),
        patch('#a8623c', '20,-560 60,-540 50,-520 26,-530', 0.5),
        form(SOCKET, `${oval(-66, -470, 34, 32)}${oval(30, -474, 28, 27)}`, { ink: 0, shade: 0 }),
        form(SOCKET, '-96,-412! -20,-426 64,-414! 50,-376 -20,-362 -84,-378', { ink: 3, shade: 0 }),
        fangs(-92, -412, 60, -414, 6, 26),
        fangs(-78, -380, 48, -378, 5, -18),
        form(steel, '-152,-520! -130,-600 -60,-650 0,-656 70,-640 130,-580 138,-510! 60,-540 -20,-548 -100,-532', {
          ink: 3.2,
          shade: 18,
          hem: '138,-510! 60,-540 -20,-548 -100,-532 -152,-520!',
          hemWidth: 18,
          on: patch('#c2683a', '60,-640 110,-600 130,-540 100,-550 84,-590', 0.6),
        }),
      ),
    },
    { name: 'eyes', parent: 'head', joint: [-10, -390], draw: eyes },
    { name: 'lids', parent: 'head', joint: [-10, -390], draw: eyes },
    {
      name: 'dent',
      parent: 'head',
      joint: [-10, -390],
      hurt: 'appears',
      draw: all(
        wince(30, -474, 24, SOCKET),
        line('#ffcf7a', '40,-484! 22,-474! 40,-464!', 5),
        crack('-20,-590! -4,-550! -24,-520! 0,-490!', 7),
      ),
    },
    {
      name: 'bell',
      joint: [-14, -350],
      draw: all(
        cord('#c23a2b', '-90,-360 -14,-336 70,-362', 8),
        form(gold, 'M-14-340C18-340 34-316 32-284L40-264H-68L-60-284C-62-316-46-340-14-340z', {
          ink: 3,
          shade: 10,
          shine: 'M-44-310L-50-276L-38-276z',
        }),
        form(gold, oval(-14, -256, 13), { shade: 4 }),
      ),
    },
    {
      name: 'arm',
      joint: [-160, -370],
      draw: all(
        sword(-238, -210, -32, 60, steel),
        sword(-226, -200, -154, 96, rust),
        sword(-240, -190, -104, 26, steel),
        sword(-236, -190, -128, 60, steel),
        form(wood, 'M-204-340L-180-334L-210-190L-238-196z', { shade: 6 }),
        form(steel, oval(-228, -196, 32), { ink: 3, shade: 10 }),
        form(rust, oval(-184, -376, 64, 58), { ink: 3, shade: 16, hem: true, hemWidth: 14 }),
      ),
    },
  ],
};
