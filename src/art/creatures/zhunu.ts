import { eye } from '../ink/beast';
import { fist, pointing } from '../ink/hands';
import { all, at, cord, form, glow, line } from '../ink/marks';
import { fire } from '../ink/wear';
import { gold, shades } from '../theme';
import type { Creature } from './Creature';
import { broad, fallen, lashed } from './moves';

const wax = shades(0xffb094, 0xd64b39, 0x7e2030);
const molten = shades(0xffe2cf, 0xf49b7d, 0xb5503f);
const flame = shades(0xffe08a, 0xffa63c, 0xdc5a2a);

/** One of them has run down with the wax. */
const eyes = all(
  eye(-18, -184, 10, { lid: wax, drop: 0.35, slant: 8, look: [-0.3, -0.2] }),
  eye(16, -166, 12, { lid: wax, drop: 0.5, slant: -10, look: [-0.3, -0.2] }),
);

/** 烛奴 has a candle for a head. It burns down while he speaks, so he is brief, and asks the same of others. */
export const zhunu: Creature = {
  build: 'spirit',
  face: [0, -176],
  // Sinks into himself, and rises.
  idle: {
    moments: [
      [0, {}],
      [1.4, { breath: 1, flow: 4 }],
      [1.5, { breath: 1, flow: 2, lids: 1 }],
      [1.65, { breath: 1, flow: -2 }],
      [2, { breath: 0.5, flow: -5 }],
      [2.6, { flow: 3 }],
      [3, {}],
    ],
  },
  joints: {
    ...broad(0.25),
    'hip.angle': ({ lean }) => lean * 0.25 * (1 - fallen(lean)),
    'heap.scaleX': ({ breath, y, lean }) => 1 + 0.05 * breath - Math.max(y, 0) / 300 + 0.15 * fallen(lean),
    'heap.scaleY': ({ breath, y, lean }) => 1 - 0.07 * breath + Math.max(y, 0) / 200 - 0.55 * fallen(lean),
    'head.y': ({ breath, lean }) => -8 * breath - 52 * fallen(lean),
    'head.angle': ({ nod, lean }) => nod + lean * 0.3,
    'flame.angle': ({ flow, lean }) => -flow * 2 - lean,
    'flame.opacity': ({ lean }) => 1 - fallen(lean),
    'flame.scaleY': ({ flow, aura }) => 1 + flow * 0.02 + aura * 0.4,
    'arm.angle': ({ blade }) => lashed(blade, 0.9),
    'arm.x': ({ arm }) => -Math.min(arm, 60) * 0.5,
    'offArm.angle': ({ offArm, breath }) => offArm * 0.3 + breath * 3,
    'offArm.y': ({ breath, lean }) => -8 * breath - 48 * fallen(lean),
    'arm.y': ({ breath, lean }) => -7 * breath - 48 * fallen(lean),
  },
  limbs: [
    {
      name: 'heap',
      joint: [0, 0],
      draw: all(
        form(
          wax,
          '-46,-128! -62,-84 -78,-34 -104,-22 -118,-6 -96,4 -60,-2 -24,6 20,2 56,6 96,2 118,-8 102,-24 80,-34 64,-84 46,-128!',
          {
            ink: 2.8,
            shade: '30,-130 44,-70 30,-20 60,10 124,10 124,-40 70,-130',
            shine: '-60,-70 -72,-34 -84,-22 -66,-28',
            folds: '-40,-60 -48,-30 -44,-16 / 30,-50 38,-26 36,-12',
          },
        ),
        form(
          molten,
          'M-60-124H60C62-104 54-92 50-98C46-110 40-104 38-84C36-62 26-62 26-84C24-104 14-104 12-92C10-78 2-80 0-94C-4-106-12-104-14-80C-16-44-28-44-28-78C-30-100-38-106-42-94C-48-84-60-100-60-124z',
          { ink: 2.2, shade: 5 },
        ),
      ),
    },
    {
      name: 'head',
      joint: [0, -122],
      draw: all(
        form(gold, '-78,-136! 78,-136! 60,-118 0,-108 -60,-118', { shade: 7, shine: '-64,-130 -40,-126 -46,-120' }),
        form(wax, 'M-42-130L-40-208C-36-218 36-218 40-206L44-130C20-122-20-122-42-130z', { ink: 2.8, shade: 12 }),
        form(
          molten,
          'M-45-198C-47-218-24-228-8-222C8-230 36-226 45-206C49-188 41-178 37-186C33-194 29-192 27-182C25-172 17-174 15-186C13-196 5-196 1-202C-5-208-11-202-13-196C-17-190-25-194-27-200C-31-206-35-200-35-170C-36-156-45-158-45-172z',
          { ink: 2.2, shade: 5 },
        ),
        line('#2a1f26', 'M0-224C2-232-2-238 1-242', 4),
        line('#2a1f26', '-20,-146 -8,-150 4,-146', 3.2),
        eyes,
      ),
    },
    { name: 'lids', parent: 'head', joint: [0, -122], draw: eyes },
    {
      name: 'flame',
      parent: 'head',
      joint: [0, -232],
      hurt: 'goes',
      draw: all(glow(0xffd873, 0, -254, 42, 0.6), at(0, -228, { scale: 0.5 }, fire(flame))),
    },
    {
      name: 'smoke',
      parent: 'head',
      joint: [0, -238],
      hurt: 'appears',
      draw: line('#8d8590', '1,-242 -8,-254 6,-266 -4,-284', 5, 0.7),
    },
    {
      name: 'offArm',
      joint: [54, -108],
      draw: all(
        at(-8, -112, { scale: 0.82, turn: 4, isMirrored: true }, pointing(wax)),
        form(wax, '44,-120 64,-112 84,-90 74,-68 50,-74! 46,-62 36,-76! 14,-84 0,-102! 26,-120!', {
          ink: 2.6,
          shade: 7,
        }),
      ),
    },
    {
      name: 'arm',
      joint: [-54, -108],
      draw: all(
        cord('#dfa944', '-96,-40 -104,-130 -112,-214 -100,-240 -82,-238', 6),
        form(gold, 'M-88-246L-104-204H-62L-80-246z', { ink: 2.4, shade: 6, shine: 'M-87-236L-96-210H-90z' }),
        at(-102, -112, { scale: 0.82, turn: -6 }, fist(wax)),
        form(wax, '-40,-120 -56,-122 -70,-116! -68,-88! -60,-76 -58,-58 -50,-76 -38,-84', { ink: 2.6, shade: 7 }),
      ),
    },
  ],
};
