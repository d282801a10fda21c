import { claw, eye } from '../ink/beast';
import { pointing } from '../ink/hands';
import { all, at, cord, form, line, patch } from '../ink/marks';
import { fluffy, scales } from '../ink/wear';
import { oval } from '../shapes';
import { shades } from '../theme';
import type { Creature } from './Creature';

const skin = shades(0xd2f1dc, 0x5eb09a, 0x1f5864);
const fin = shades(0xffd9b0, 0xe88c58, 0x9a4632);
const cloud = shades(0xdfe5f0, 0x8f9bb8, 0x4f5876);
const straw = shades(0xf9e3a8, 0xcfa458, 0x86602c);
const rain = '#7cb4d6';

const eyes = eye(-82, -200, 12, { white: '#fff6c4', pupil: 0.42, look: [-0.1, -0.45], lid: skin, drop: 0.12 });

/** 云蛟 tried three times to become a dragon, and each time it rained. Now he tells others the weather. */
export const yunjiao: Creature = {
  build: 'serpent',
  face: [-76, -192],
  idle: {
    moments: [
      [0, { flow: -5 }],
      [0.9, { breath: 0.6, flow: 3, nod: 2 }],
      [1.8, { breath: 1, flow: 6 }],
      [1.9, { breath: 1, flow: 5, lids: 1 }],
      [2.05, { breath: 0.9, flow: 4 }],
      [3.2, { flow: -5 }],
    ],
  },
  joints: {
    'hip.angle': ({ lean, flow }) => lean * 0.5 + flow * 0.3,
    'hip.y': ({ y, breath }) => Math.max(y, -20) + 8 + 12 * breath,
    'tail.angle': ({ flow, stride }) => flow * 0.8 + stride * 0.2,
    'neck.angle': ({ flow, lean }) => lean * 0.4 - flow * 0.4,
    'head.angle': ({ nod, flow }) => nod + flow * 0.8,
    'finger.angle': ({ arm, breath }) => -arm * 0.4 + breath * 5,
    'cloud.x': ({ flow }) => flow * 1.5,
    'rain.x': ({ flow }) => flow * 1.5,
    'rain.y': ({ breath }) => -10 * breath,
  },
  limbs: [
    {
      name: 'rain',
      joint: [30, -220],
      draw: line(rain, 'M0-232l-6 22M22-228l-8 32M44-232l-5 18M62-228l-8 30M10-196l-5 16M36-192l-5 18', 3.4, 0.8),
    },
    {
      name: 'cloud',
      joint: [30, -250],
      draw: form(cloud, fluffy('-16,-236 0,-262 34,-272 66,-262 84,-238 50,-228 14,-228', 26), { ink: 2.4, shade: 8 }),
    },
    {
      name: 'tail',
      joint: [10, -28],
      draw: all(
        form(fin, '100,-206! 86,-238 104,-262! 110,-240 134,-250! 126,-224 114,-202!', { ink: 2.2, shade: 5 }),
        form(fin, 'M-44-14L-62-8L-62-26L-82-28L-78-48L-98-58L-88-76L-102-94L-86-104L-90-124L-60-130L-40-60z', {
          ink: 2.2,
          shade: 0,
        }),
        form(skin, '30,-28,40 -28,-36,42 -64,-84,42 -40,-128,38 14,-154,32 66,-178,24 108,-214,9', {
          ink: 2.8,
          shade: 10,
          on: all(scales(-90, -190, 100, -8), line('#fdf0cc', '30,-40 -20,-48 -46,-84 -30,-116 2,-132', 11)),
        }),
      ),
    },
    {
      name: 'neck',
      joint: [14, -28],
      draw: all(
        form(
          fin,
          'M40-14L62-4L66-20L90-20L90-42L110-50L102-70L118-88L100-102L108-124L84-126L82-146L60-140L40-160L60-100z',
          { ink: 2.2, shade: 0 },
        ),
        form(skin, '0,-28,42 50,-38,44 80,-86,44 50,-130,42 -4,-150,40 -44,-180,38', {
          ink: 2.8,
          shade: 10,
          on: all(scales(-64, -200, 104, -8), line('#fdf0cc', '0,-40 42,-52 62,-86 40,-116 -10,-136 -56,-170', 12)),
        }),
        claw(-38, -6, -130, 0.6),
        claw(-30, -2, -150, 0.6),
        claw(-20, 0, -170, 0.6),
        form(skin, '-14,-46 14,-54 36,-40 34,-18 14,-8 -8,-8 -22,0 -40,-2 -42,-14 -26,-22', { ink: 2.6, shade: 6 }),
      ),
    },
    {
      name: 'finger',
      parent: 'neck',
      joint: [-20, -146],
      draw: all(
        form(skin, '-14,-146,26 -58,-118,22 -98,-118,17', { ink: 2.4, shade: 5 }),
        at(-110, -122, { scale: 0.8, turn: -8 }, pointing(skin)),
      ),
    },
    {
      name: 'head',
      parent: 'neck',
      joint: [-48, -184],
      draw: all(
        form(fin, '-56,-222! -26,-232! -32,-214 -10,-212! -26,-196 -14,-180! -40,-176 -60,-180!', {
          ink: 2.2,
          shade: 4,
        }),
        form(skin, '-128,-180! -122,-162 -92,-154 -56,-160 -44,-176!', {
          ink: 2.4,
          shade: 0,
          on: patch('#fdf0cc', '-126,-168 -90,-162 -50,-166 -60,-150 -110,-148'),
        }),
        form(
          skin,
          '-46,-214 -72,-222 -92,-214 -108,-202 -134,-204 -148,-194 -142,-178! -108,-176 -80,-170 -52,-168 -38,-184',
          { ink: 2.8, shade: 9 },
        ),
        patch('#1c3f48', oval(-138, -196, 3, 2.4)),
        line('#e9bf5e', '-136,-184 -150,-168 -146,-146 -152,-132 / -112,-176 -116,-154 -106,-138', 3.2),
        eyes,
        form(
          shades(0xfff1dc, 0xf3d0a8, 0xc99a70),
          'M-118-210L-98-194L-102-188L-122-204zM-104-212L-98-207L-114-188L-120-193z',
          { ink: 1.8, shade: 0 },
        ),
      ),
    },
    { name: 'lids', parent: 'head', joint: [-48, -184], draw: eyes },
    {
      name: 'hat',
      parent: 'head',
      joint: [-60, -220],
      hurt: 'goes',
      draw: all(
        form(straw, '-116,-214! -66,-264! -8,-226! -30,-212 -66,-208 -94,-208', {
          ink: 2.6,
          shade: 9,
          folds: 'M-66-262L-94-210M-66-262L-66-210M-66-262L-36-214M-90-238Q-66-230-42-242',
        }),
        patch('#3a2a26', '-52,-240 -44,-244 -38,-236 -44,-228 -52,-232'),
        cord('#c23a2b', '-40,-214 -44,-190 -58,-164', 2.4),
      ),
    },
  ],
};
