import { all, at, cord, flat, form, line, patch } from '../ink/marks';
import { shoe } from '../ink/wear';
import { oval } from '../shapes';
import { gold, shades } from '../theme';
import type { Creature } from './Creature';
import { broad, fallen } from './moves';

const red = shades(0xf98f74, 0xcf3f33, 0x86202a);
const rose = shades(0xffd9cc, 0xee9c88, 0xb3564e);
const roof = shades(0x8b7bb0, 0x4b3d72, 0x271f42);
const white = shades(0xfffdf4, 0xf0e6d4, 0xc4b294);
const wood = shades(0xd9a06a, 0x985c36, 0x56301f);
const GOLD = '#e9bf5e';

const steps = (...places: readonly number[]) => all(...places.map(x => at(x, 0, { scale: 0.5 }, shoe(red, white, 96))));
const tassel = (x: number, y: number) =>
  all(line('#7a1d22', `M${x} ${y}v14`, 2), form(red, `M${x - 5} ${y + 12}h10l3 24h-16z`, { ink: 2, shade: 3 }));

/** 纸轿 carries no bride: an unlit lamp sits in it, below her veil. Of the bearers, only the shoes are left. */
export const zhijiao: Creature = {
  build: 'spirit',
  face: [0, -132],
  // As if it were carried.
  idle: {
    moments: [
      [0, { stride: -12, flow: -3 }],
      [0.5, { y: 5 }],
      [1, { stride: 12, flow: 3 }],
      [1.5, { y: 5 }],
      [2, { stride: -12, flow: -3 }],
    ],
  },
  joints: {
    ...broad(0.2),
    'hip.y': ({ y }) => Math.max(y, 0),
    // Comes down where it stands.
    'box.y': ({ lean }) => -28 * fallen(lean),
    'pole.y': ({ lean }) => -28 * fallen(lean),
    'shoes.x': ({ lean }) => -24 * fallen(lean),
    'farShoes.x': ({ lean }) => 24 * fallen(lean),
    'shoes.y': ({ stride }) => Math.max(stride, 0) * 0.6,
    'farShoes.y': ({ stride }) => Math.max(-stride, 0) * 0.6,
    'box.angle': ({ flow, arm }) => flow * 0.7 + arm * 0.1,
    'veil.angle': ({ flow }) => -flow,
    'tassels.x': ({ flow }) => -flow * 0.3,
    'pole.angle': ({ stride }) => stride * 0.12,
  },
  limbs: [
    { name: 'farShoes', joint: [0, -40], draw: steps(-30, 62) },
    { name: 'shoes', joint: [0, -40], draw: steps(-72, 20) },
    {
      name: 'box',
      joint: [0, -76],
      draw: all(
        form(red, 'M-72-188L72-188L68-38L-68-38z', {
          ink: 2.8,
          hem: true,
          hemWidth: 9,
          shade: 'M44-190V-36H80V-190z',
          folds: 'M-60-80L-52-48M58-170L62-120M-62-170L-58-150',
        }),
        form(flat(0x2c1a30), 'M-48-178H48V-84H-48z', {
          ink: 2.4,
          shade: 0,
          on: patch('#43284a', 'M-50-100H50V-80H-50z'),
        }),
        form(gold, '-16,-86! 16,-86! 8,-96 7,-108 26,-120! -26,-120! -7,-108 -8,-96', { ink: 2.2, shade: 5 }),
        line('#fff6dc', 'M0-120v-8', 4),
      ),
    },
    {
      name: 'veil',
      parent: 'box',
      joint: [0, -140],
      hurt: 'goes',
      draw: form(red, '-32,-102! -26,-134 0,-146 26,-134 32,-102! 22,-108 11,-101 0,-108 -11,-101 -22,-108', {
        ink: 2.2,
        shade: 8,
        hem: '-32,-102! -22,-108 -11,-101 0,-108 11,-101 22,-108 32,-102!',
        hemWidth: 8,
        folds: '-8,-136 -16,-120 -18,-108 / 10,-136 16,-122 16,-110',
      }),
    },
    {
      name: 'curtains',
      parent: 'box',
      joint: [0, -180],
      draw: all(
        form(rose, 'M-52-182H-8C-12-150-34-132-36-118C-36-104-32-94-30-80H-52z', {
          ink: 2.2,
          shade: 6,
          folds: 'M-26-176C-28-152-42-136-44-120M-40-178V-140M-44-112V-84',
        }),
        form(rose, 'M52-182H8C12-150 34-132 36-118C36-104 32-94 30-80H52z', {
          ink: 2.2,
          shade: 6,
          folds: 'M26-176C28-152 42-136 44-120M40-178V-140M44-112V-84',
        }),
        line(GOLD, 'M-52-118H-35M52-118H35', 5),
        form(
          gold,
          '-60,-194! 60,-194! 58,-170 46,-162 34,-172 23,-162 11,-172 0,-162 -11,-172 -23,-162 -34,-172 -46,-162 -58,-170',
          { ink: 2.2, shade: 5 },
        ),
      ),
    },
    {
      name: 'tassels',
      parent: 'box',
      joint: [0, -196],
      draw: all(tassel(-100, -200), tassel(100, -200)),
    },
    {
      name: 'roof',
      parent: 'box',
      joint: [0, -190],
      draw: all(
        form(
          roof,
          '-114,-212! -88,-206 -48,-222 -16,-250! 16,-250! 48,-222 88,-206 114,-212! 100,-190 80,-184! -80,-184! -100,-190',
          {
            ink: 2.8,
            hem: '-114,-212! -100,-190 -80,-184! 80,-184! 100,-190 114,-212!',
            shade: 'M20-256C40-220 60-200 120-190V-260z',
            folds: 'M-8-248C-16-224-30-206-44-192M8-248C16-224 30-206 44-192M0-250V-192',
          },
        ),
        form(gold, `${oval(0, -256, 12, 9)}${oval(0, -270, 8, 8)}`, { ink: 2.2, shade: 0 }),
      ),
    },
    {
      name: 'pole',
      joint: [0, -66],
      draw: all(
        form(wood, 'M-138-72H138V-60H-138z', {
          ink: 2.4,
          shade: 4,
          folds: 'M-110-72V-60M-88-72V-60M92-72V-60M114-72V-60',
        }),
        cord(GOLD, 'M-62-76V-56M62-76V-56', 4),
      ),
    },
  ],
};
