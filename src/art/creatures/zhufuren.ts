import { faceAt } from '../ink/face';
import { all, at, cord, form, line } from '../ink/marks';
import { each, oval } from '../shapes';
import { gold, shades } from '../theme';
import type { Creature } from './Creature';
import { broad, lashed } from './moves';

const bamboo = shades(0xe4eeb4, 0xa9c274, 0x5f8244);
const dark = shades(0x6f8a4c, 0x455f36, 0x273a24);
const pale = shades(0xfbfade, 0xe3e3a8, 0xa3ab66);
const leaf = shades(0xb9d884, 0x6a9a4c, 0x2f5a35);
const red = shades(0xf58a70, 0xc8382f, 0x7a1a22);

/** A thin stalk with its knots. */
const stalk = (d: string) => all(cord('#b7cc7e', d, 8), line('#5f8244', d, 1.6, 0.5));
const slipper = (x: number, y: number, turn: number) =>
  at(x, y, { turn }, form(red, '-26,0! -24,-10 -8,-12 8,-6! 10,0!', { ink: 2.2, shade: 3 }));
/** Strips across her body, one way and the other. */
const weave = (way: 1 | -1) => each(11, index => `M${index * 18 - 28} ${way * -42}l36 ${way * 84}`);

/** 竹夫人 is what one hugs in bed on summer nights. She asks to be called by her full name: it is on the card. */
export const zhufuren: Creature = {
  build: 'spirit',
  face: [-76, -150],
  // Rolls to and fro; one slipper dangles.
  idle: {
    moments: [
      [0, { nod: -2, flow: -8 }],
      [0.8, { nod: 1, flow: 8 }],
      [1.6, { nod: 3, flow: -8, breath: 1 }],
      [1.7, { nod: 3, flow: -7, breath: 1, lids: 1 }],
      [1.95, { nod: 3, flow: -4, breath: 1 }],
      [2.4, { flow: 8 }],
      [3.2, { nod: -2, flow: -8 }],
    ],
  },
  joints: {
    ...broad(),
    'hip.angle': ({ lean, nod }) => lean * 0.3 + nod,
    'leg.angle': ({ flow, stride }) => flow * 0.5 + stride * 0.5,
    'head.angle': ({ nod }) => nod,
    'arm.x': ({ arm }) => -arm * 0.4,
    'arm.angle': ({ blade, breath }) => lashed(blade, 0.5) + breath * 6,
  },
  limbs: [
    {
      name: 'leg',
      joint: [92, -56],
      draw: all(stalk('M90-40L140-12'), slipper(146, -2, 0), stalk('M90-62L74-122L126-96'), slipper(134, -82, 40)),
    },
    {
      name: 'trunk',
      joint: [20, -62],
      draw: all(
        form(dark, 'M-36-126L101-78C122-66 114-10 75-4L-60-54C-80-68-64-128-36-126z', {
          ink: 2.8,
          shade: 14,
          on: at(
            -48,
            -92,
            { turn: 20 },
            ...([1, -1] as const).flatMap(way => [line('#2a3a22', weave(way), 9), line('#dbe3a0', weave(way), 5.5)]),
          ),
        }),
        at(
          -48,
          -92,
          { turn: 20 },
          form(
            pale,
            'M-2-37C-14-20-14 20-2 38L10 39C-2 20-2-20 10-37zM66-38C54-20 54 20 66 39L78 39C66 20 66-20 78-38zM134-36C124-20 124 20 134 37L146 34C136 20 136-20 146-34z',
            { ink: 2.2, shade: 4 },
          ),
        ),
      ),
    },
    {
      name: 'prop',
      joint: [-50, -80],
      draw: all(
        stalk('M-48-82L-116-8L-100-98'),
        form(bamboo, '-112,-104 -108,-116 -94,-116 -88,-104 -100,-94', { ink: 2.2, shade: 0 }),
      ),
    },
    {
      name: 'head',
      joint: [-66, -112],
      draw: all(
        form(leaf, '-44,-178! -10,-206 28,-202! 4,-184 -36,-164!', { ink: 2.2, shade: 4, folds: 'M-40-172L22-200' }),
        form(leaf, '-56,-186! -50,-224 -22,-242! -24,-212 -40,-180!', {
          ink: 2.2,
          shade: 4,
          folds: 'M-48-184L-26-234',
        }),
        form(leaf, '-64,-186! -92,-220 -86,-246! -62,-222 -50,-188!', {
          ink: 2.2,
          shade: 4,
          folds: 'M-58-188L-84-238',
        }),
        faceAt(
          -76,
          -150,
          {
            shape: 'heart',
            skin: pale,
            eyes: 'drowsy',
            iris: ['#3f6a34', '#a9cf6a'],
            brows: 'proud',
            browColor: '#3c5a34',
            nose: 'small',
            mouth: 'pout',
            marks: ['mole'],
          },
          -8,
          0.74,
        ),
        form(bamboo, '-114,-168 -100,-192 -72,-202 -46,-192 -36,-166! -52,-180 -76,-186 -98,-180', {
          ink: 2.4,
          shade: 0,
          folds: 'M-104-184l10 10M-88-194l8 12M-68-196l4 12M-50-188l-2 10',
        }),
        cord('#e9bf5e', 'M-100-208L-34-184', 3.4),
        form(gold, oval(-102, -209, 6), { ink: 2, shade: 0 }),
      ),
    },
    {
      name: 'arm',
      joint: [-14, -106],
      draw: all(
        stalk('M-14-106L26-148L12-184'),
        form(bamboo, '2,-190 10,-200 22,-196 22,-182 10,-178', { ink: 2.2, shade: 0 }),
      ),
    },
    {
      name: 'card',
      parent: 'arm',
      joint: [12, -192],
      hurt: 'goes',
      draw: at(
        22,
        -220,
        { turn: 8 },
        form(red, 'M-20-32H20V32H-20z', { ink: 2.4, hem: true, hemWidth: 7, shade: 4 }),
        line('#ffe9b0', 'M-7-20H7M0-24V-12M-8-8H8M-6-2L6 6M6-2L-6 6M-8 14H8M0 10V22', 2.4),
      ),
    },
  ],
};
