/*
 * Builds the record of a faceless sack on six legs that holds a tea tray in one of its wings.
 * Breathing squashes the sack: at breath 1 it is 1.03 wide and 0.965 high, so its bulk hardly
 * changes, while a positive `y` stretches it and a negative one is ignored. The plasters and holes
 * are children of the sack and deform with it; legs, wings, chisel and tray are not. When it is
 * hurt, the plasters over one eye and the mouth go and the glowing holes appear in the same
 * places, so the two sets must stay aligned.
 */
import { all, at, flat, form, glow, line, type Part, patch } from '../../ink/marks';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Creature } from '../Creature';
import { heavy } from '../heavy';

/**
 * Shared by sack and legs, so they read as one body. The dark tone is repeated as `#8a2632` in the
 * three faint pits and in the strokes beside the chisel.
 */
const skin = shades(0xffd08a, 0xe0683c, 0x8a2632);
const wing = shades(0xfff4d0, 0xf0b45c, 0xa85c34);
const plaster = shades(0xfff6e4, 0xf0d4ac, 0xbd9468);
const wood = shades(0xc99a6c, 0x84583a, 0x48291f);
const steel = shades(0xf2f6fa, 0x9fabbd, 0x4f5a74);
const china = shades(0xffffff, 0xdfeaf6, 0x8fa6c8);
const mat = shades(0xa9d0a0, 0x58906c, 0x28504c);

/**
 * A sticking plaster round its own middle, about 122 long and 34 high before scaling. The pad in
 * the centre is 36 high, a little more than the strip, so it fills the full height. The folds are
 * strokes of length 1, which show as dots. The outline is not corrected for `scale`, so it grows
 * and shrinks with the plaster: the mouth's strip at 1.8 is about 220 long.
 */
const strip = (x: number, y: number, turn: number, scale = 1): Part =>
  at(
    x,
    y,
    { turn, scale },
    form(plaster, 'M-52-17H52C64-17 64 17 52 17H-52C-64 17-64-17-52-17z', {
      ink: 2.8,
      shade: 5,
      on: patch('#e3bd92', 'M-19-18H19V18H-19z'),
      folds: 'M-42-5h1M-34 5h1M34-5h1M42 5h1',
    }),
  );
/**
 * Two strips over one centre, 84 apart and not a right angle, so the cross looks stuck on by hand.
 * Their pads fall on top of each other and hide the pit below.
 */
const cross = (x: number, y: number, scale: number): Part => all(strip(x, y, 40, scale), strip(x, y, -44, scale));

/**
 * A wing with its root at the origin and its feathers pointing left; `isMirrored` makes one for
 * the right side. `ink` is divided by `scale` so that wings of different sizes keep the same
 * outline: at 0.6 it is set to 5 and shrinks back to 3. The one that holds the tray lies inside
 * another `at`, which moves its root from -76, -286 to -90, -226.
 */
const feathered = (turn: number, x: number, y: number, scale: number, isMirrored = false): Part =>
  at(
    x,
    y,
    { turn, scale, isMirrored },
    form(wing, '0,0! -40,-50 -110,-80 -170,-70! -150,-50 -176,-40! -140,-22 -160,-6! -110,4 -120,20! -60,20 0,30!', {
      ink: 3 / scale,
      shade: 12,
      folds: '-30,-20 -90,-50 -140,-56 / -30,-4 -90,-24 -136,-32 / -30,10 -80,0 -116,0',
    }),
  );

/**
 * A stumpy leg whose sole stands at `x`, `y` and whose top is 70 higher. The points are worked out
 * in place, with no `at` around them. The blanks between the numbers matter: at `x` -30 and `y` 2
 * the sole begins at "-70 2", which without the blank would read as -702. The three far legs stand
 * about 22 higher than the near ones and in the spaces between them, which gives depth.
 */
const leg = (x: number, y: number): Part =>
  form(
    skin,
    `M${x - 32} ${y - 70}C${x - 40} ${y - 30} ${x - 44} ${y - 10} ${x - 40} ${y}C${x - 20} ${y + 8} ${x + 20} ${y + 8} ${x + 34} ${y}C${x + 36} ${y - 20} ${x + 34} ${y - 40} ${x + 32} ${y - 70}z`,
    {
      ink: 3,
      shade: 12,
      folds: `M${x - 18} ${y + 2}v-14M${x + 4} ${y + 3}v-14`,
    },
  );

/** 浑沌 had no face, and was the best of hosts. Then a guest meant well and drilled one for him. He still serves tea, but coolly. */
export const hundun: Creature = {
  build: 'beast',
  scale: 0.29,
  face: [-10, -430],
  // Wobbles like a full sack.
  idle: {
    moments: [
      [0, {}],
      [0.8, { breath: 1, nod: 3, flow: 6 }],
      [1.6, { flow: -4 }],
      [2.4, { breath: 1, nod: -3, flow: 6 }],
      [3.2, {}],
    ],
  },
  joints: {
    ...heavy(0.35, 'mat'),
    'sack.scaleX': ({ breath, y }) => 1 + 0.03 * breath - Math.max(y, 0) * 0.001,
    'sack.scaleY': ({ breath, y }) => 1 - 0.035 * breath + Math.max(y, 0) * 0.0015,
    'sack.angle': ({ nod }) => nod * 0.4,
    'wings.angle': ({ nod, flow }) => nod * 0.4 + flow * 0.3,
    'chisel.angle': ({ nod }) => nod * 0.7,
    'tray.angle': ({ x, nod }) => -nod * 0.6 - x * 0.4,
    'tray.y': ({ breath }) => -3 * breath,
  },
  limbs: [
    {
      name: 'mat',
      joint: [0, 0],
      draw: all(
        form(mat, 'M-230-26H236L286 10H-284z', { ink: 3, shade: 6, hem: true, hemWidth: 8 }),
        line('#f6e3a0', 'M-20-18C-18-10-30 0-50 4M-16-14C-4-6 20 2 44 4', 6),
      ),
    },
    {
      name: 'wings',
      joint: [0, -60],
      draw: all(
        feathered(26, -150, -560, 0.8),
        feathered(22, 150, -560, 0.8, true),
        feathered(-8, 200, -430, 0.6, true),
      ),
    },
    { name: 'farLegs', joint: [0, -60], draw: all(leg(-110, -22), leg(20, -24), leg(140, -22)) },
    {
      name: 'sack',
      joint: [0, -60],
      draw: all(
        form(
          skin,
          '-210,-220 -226,-380 -190,-520 -110,-620 10,-654 120,-624 200,-520 230,-380 214,-200 130,-90 0,-64 -130,-92',
          {
            ink: 3.4,
            shade: 44,
            shine: '-190,-400 -170,-510 -110,-580 -140,-480',
            on: patch('#f6b868', '-150,-220 -60,-280 80,-280 160,-210 120,-90 -110,-90', 0.55),
            folds: '-170,-180 -120,-130 -60,-110 / 180,-190 130,-130 70,-108 / -60,-600 -30,-570 20,-590',
          },
        ),
        ...[
          [-100, -470],
          [64, -476],
          [-30, -300],
        ].map(([x, y]) => patch('#8a2632', oval(x, y, 34, 30), 0.35)),
      ),
    },
    {
      name: 'holes',
      parent: 'sack',
      joint: [0, -60],
      hurt: 'appears',
      draw: all(
        glow(0xfff0a0, -100, -470, 90, 0.9),
        form(flat(0xfff6c8), oval(-100, -470, 30, 34), { ink: 3, shade: 0 }),
        glow(0xfff0a0, -20, -320, 110, 0.9),
        form(flat(0xfff6c8), '-90,-330! -40,-350 20,-344 60,-326! 20,-290 -50,-290', { ink: 3, shade: 0 }),
      ),
    },
    { name: 'eyePlaster', parent: 'sack', joint: [-100, -470], hurt: 'goes', draw: cross(-100, -470, 1.15) },
    { name: 'mouthPlaster', parent: 'sack', joint: [10, -324], hurt: 'goes', draw: strip(10, -324, -5, 1.8) },
    {
      name: 'plasters',
      parent: 'sack',
      joint: [0, -60],
      draw: all(
        cross(64, -476, 1.25),
        strip(-40, -392, 76, 0.55),
        strip(2, -392, 100, 0.55),
        strip(188, -430, 70, 0.8),
        strip(-200, -420, 100, 0.7),
      ),
    },
    { name: 'legs', joint: [0, -60], draw: all(leg(-160, 0), leg(-30, 2), leg(100, 2)) },
    {
      name: 'chisel',
      joint: [40, -640],
      draw: all(
        form(steel, 'M24-610L52-616L62-690L34-694z', { ink: 3, shade: 6 }),
        form(wood, 'M30-690L66-684L80-776L40-782z', { ink: 3, shade: 8 }),
        form(gold, 'M28-700L70-694L68-676L26-682zM36-788L84-780L82-764L34-772z', { ink: 2.6, shade: 4 }),
        line('#8a2632', '0,-640! -24,-664! / 80,-630! 112,-650!', 7),
      ),
    },
    {
      name: 'tray',
      joint: [-140, -280],
      draw: at(
        -14,
        60,
        {},
        form(wood, 'M-290-306H-96L-110-280H-276z', { ink: 3, shade: 5 }),
        form(china, '-240,-312! -262,-350 -250,-390 -200,-402 -156,-388 -146,-350 -164,-312!', {
          ink: 3,
          shade: 12,
          folds: '-236,-360 -216,-344 -200,-362 -180,-344',
        }),
        form(china, '-256,-370! -286,-390 -296,-410! -276,-410 -252,-390!', { ink: 3, shade: 0 }),
        form(china, oval(-200, -410, 12), { ink: 2.8, shade: 3 }),
        form(china, 'M-142-346H-104L-110-312H-136z', { ink: 3, shade: 4 }),
        line('#ffffff', '-130,-356 -138,-376 -124,-392 -134,-414 / -112,-356 -104,-374 -114,-390', 6, 0.85),
        feathered(-16, -76, -286, 0.9),
      ),
    },
  ],
};
