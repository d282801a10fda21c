import { fist, laid } from '../ink/hands';
import { all, at, flat, form, line, patch } from '../ink/marks';
import { scales } from '../ink/wear';
import { oval } from '../shapes';
import { gold, shades } from '../theme';
import type { Creature } from './Creature';
import { fallen, lashed } from './moves';

const metal = shades(0xd3dbe6, 0x7484a0, 0x323c56);
const cloth = shades(0xe57a62, 0xa8352e, 0x641a24);
const hollow = flat(0x1f1a2b);
const wood = shades(0xc9a070, 0x8a603c, 0x4c3122);
const leaf = shades(0xcbe28a, 0x78a84c, 0x3c6a38);
const straw = shades(0xf6dfa0, 0xcda457, 0x86602c);
const beak = shades(0xffb25a, 0xf08a2c, 0xb5581c);
const chick = shades(0xfff3b0, 0xf7cf5a, 0xc98f2a);
const RIVET = '#e8eef6';

const sprout = (x: number, y: number, isMirrored = false) =>
  at(
    x,
    y,
    { isMirrored },
    form(leaf, 'M0 0C2-14 12-22 28-22C26-8 14 2 0 0C-8-10-4-22 8-30C14-18 10-6 0 0z', { ink: 2, shade: 0 }),
  );
const greave = (x: number) =>
  at(
    x,
    0,
    {},
    form(metal, '-13,-64! 15,-64! 13,-40 14,-18 16,0! -34,0! -37,-9 -26,-17 -14,-24 -12,-40', {
      shade: 5,
      hem: '-14,-50! 15,-50!',
      hemWidth: 6,
    }),
    form(hollow, oval(1, -64, 14, 4), { ink: 2.4, shade: 0 }),
  );
const nestling = (x: number, y: number) =>
  all(
    form(chick, oval(x, y, 14, 15), { ink: 2.2, shade: 4 }),
    form(beak, `M${x - 8} ${y - 4}L${x - 23} ${y - 3}L${x - 8} ${y + 4}z`, { ink: 1.8, shade: 0 }),
    patch('#2a1f26', oval(x, y - 5, 3.6)),
    patch('#fffef8', oval(x - 1, y - 6, 1.3)),
  );

/** 空甲's master went home to his fields, and nobody told the armour. It stands guard; by now its spear has leaves. */
export const kongjia: Creature = {
  build: 'spirit',
  face: [-4, -240],
  // At attention, but for the birds. Then all of it rattles.
  idle: {
    moments: [
      [0, {}],
      [1.2, { breath: 1 }],
      [2.4, {}],
      [2.5, { nod: 5, flow: 4 }],
      [2.6, { nod: -4, flow: -4 }],
      [2.7, { nod: 3, flow: 2 }],
      [2.85, {}],
    ],
  },
  joints: {
    // Nobody is in it who could fall: it comes apart.
    'hip.angle': ({ lean }) => lean * 0.5 * (1 - fallen(lean)),
    'hip.y': ({ y }) => Math.max(y, 0),
    'boots.angle': ({ lean, stride }) => stride * 0.2 - lean * 0.4 * (1 - fallen(lean)),
    'skirt.y': ({ flow, lean }) => flow * 0.4 - 34 * fallen(lean),
    'skirt.angle': ({ flow }) => -flow * 0.4,
    'chest.angle': ({ flow, lean }) => flow * 0.5 - 16 * fallen(lean),
    'chest.y': ({ y, lean }) => Math.max(y, 0) * 0.12 - 72 * fallen(lean),
    'helmet.x': ({ lean }) => -22 * fallen(lean),
    'helmet.y': ({ y, lean }) => Math.max(y, 0) * 0.3 - 92 * fallen(lean),
    'helmet.angle': ({ nod, lean }) => nod + 26 * fallen(lean),
    'nestlings.y': ({ breath }) => 5 * breath,
    'arm.x': ({ arm }) => -Math.min(arm, 60) * 0.6,
    'arm.y': ({ lean }) => -70 * fallen(lean),
    'arm.angle': ({ blade, lean }) => lashed(blade, 0.9) + 34 * fallen(lean),
    'offArm.y': ({ lean }) => -50 * fallen(lean),
    'offArm.angle': ({ offArm, flow }) => offArm * 0.6 + flow,
  },
  limbs: [
    {
      name: 'boots',
      joint: [0, -60],
      draw: all(greave(36), greave(-24)),
    },
    {
      name: 'offArm',
      joint: [74, -184],
      draw: at(
        84,
        -112,
        { scale: 0.78 },
        laid(metal),
        form(metal, 'M-20-58L22-58L18-22L-17-22z', { ink: 2.6, shade: 8, on: line('#e9bf5e', 'M-20-26H20', 6) }),
        form(hollow, oval(1, -58, 21, 7), { ink: 2.6, shade: 0 }),
      ),
    },
    {
      name: 'skirt',
      joint: [0, -120],
      draw: all(
        form(cloth, '-14,-114! 12,-114! 14,-78 0,-72 -15,-78', { ink: 2.2, shade: 4 }),
        form(metal, '-46,-120! -4,-120! -8,-90! -34,-82 -60,-90!', {
          shade: 7,
          on: scales(-60, -120, -4, -94),
          hem: '-60,-90! -34,-82 -8,-90!',
        }),
        form(metal, '3,-120! 44,-120! 58,-92! 34,-83 7,-90!', {
          shade: 7,
          on: scales(3, -120, 58, -94),
          hem: '58,-92! 34,-83 7,-90!',
        }),
        form(hollow, oval(-1, -120, 45, 6), { ink: 2.4, shade: 0 }),
      ),
    },
    {
      name: 'chest',
      joint: [0, -160],
      draw: all(
        form(metal, '-46,-202! -20,-210 16,-210 42,-202! 46,-174 38,-148! -2,-142 -42,-148! -52,-174', {
          ink: 2.8,
          shade: 13,
          shine: '-40,-194 -44,-174 -38,-156 -32,-174',
          hem: '38,-148! -2,-142 -42,-148!',
        }),
        patch(RIVET, [-34, -20, 18, 31].map(x => oval(x, -157, 2.6)).join('')),
        form(gold, oval(-6, -178, 15), { ink: 2.4, shade: 5, shine: oval(-11, -183, 4) }),
        form(hollow, oval(-2, -209, 24, 6), { ink: 2.4, shade: 0 }),
        form(metal, '-60,-212! -80,-208 -96,-188 -98,-166! -78,-162 -62,-170!', {
          shade: 6,
          hem: '-98,-166! -78,-162 -62,-170!',
        }),
        form(metal, '55,-212! 75,-208 91,-188 93,-166! 73,-162 57,-170!', {
          shade: 8,
          hem: '93,-166! 73,-162 57,-170!',
        }),
      ),
    },
    {
      name: 'helmet',
      joint: [-4, -226],
      draw: all(
        form(cloth, '0,-282! 8,-298 32,-296 48,-278! 30,-282 14,-274!', { ink: 2.2, shade: 3 }),
        form(metal, '-54,-228! -50,-260 -30,-280 -4,-286 24,-280 44,-260 50,-226! 32,-222! -40,-222!', {
          ink: 2.8,
          shade: 10,
          shine: '-42,-256 -30,-272 -14,-278 -28,-260',
        }),
        form(hollow, '-40,-224! -38,-250 -4,-262 28,-250 32,-224!', { ink: 2.4, shade: 0 }),
        form(gold, '-52,-252! -28,-264 -4,-268 22,-264 46,-252! 46,-262! 22,-274 -4,-277 -30,-274 -51,-262!', {
          ink: 2,
          shade: 3,
        }),
      ),
    },
    {
      name: 'nestlings',
      parent: 'helmet',
      joint: [-4, -230],
      hurt: 'goes',
      draw: all(nestling(16, -238), nestling(-16, -240)),
    },
    {
      name: 'nest',
      parent: 'helmet',
      joint: [-4, -226],
      draw: form(
        straw,
        'M-46-230L-36-226L-30-232L-20-227L-10-232L-2-227L10-232L16-227L26-232L32-227L40-230L36-218L22-215L12-218L2-214L-10-218L-22-214L-30-218L-42-216z',
        {
          ink: 2.2,
          shade: 3,
        },
      ),
    },
    {
      name: 'arm',
      joint: [-78, -180],
      draw: all(
        form(wood, '-100,2,11! -101,-110,11 -100,-238,10!', { shade: 4, folds: 'M-100-30v18M-101-80v14M-100-210v16' }),
        form(metal, '-100,-286! -90,-262 -92,-240! -108,-240! -110,-262', { shade: 5 }),
        form(cloth, '-106,-240! -92,-240! -84,-216 -98,-222 -112,-214', { ink: 2.2, shade: 3 }),
        sprout(-96, -186),
        sprout(-104, -66, true),
        at(
          -100,
          -132,
          { scale: 0.86 },
          fist(metal),
          form(metal, '40,-16! 66,-18! 70,38! 42,34!', { ink: 2.4, shade: 5 }),
          form(hollow, oval(68, 10, 7, 27), { ink: 2.4, shade: 0 }),
        ),
      ),
    },
  ],
};
