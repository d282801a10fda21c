import { eye, fur } from '../ink/beast';
import { all, at, cord, form, line, patch } from '../ink/marks';
import { collar } from '../ink/wear';
import { oval } from '../shapes';
import { shades } from '../theme';
import type { Creature } from './Creature';
import { broad, lashed } from './moves';

const red = shades(0xffb27a, 0xdb5a33, 0x8a2722);
const white = shades(0xfffdf4, 0xf6e6d2, 0xc9a58c);
const silk = shades(0xf7f1fb, 0xcbb9dd, 0x7d6a9c);
const jade = shades(0xbfe3d0, 0x5fa893, 0x2c625c);
const black = shades(0x5a5470, 0x2b2639, 0x151220);
const HEM = '#5fa893';

const nearEye = eye(-22, -194, 10, {
  white: '#ffd96a',
  pupil: 0.36,
  look: [-0.3, 0.1],
  lid: red,
  drop: 0.45,
  slant: -14,
});

/** 赤尾狐 can look like anyone, but her tail will have none of it: she pushes it out of sight, in vain. */
export const chiweihu: Creature = {
  build: 'beast',
  face: [-42, -186],
  // Stands as still as a lady; the tail does not.
  idle: {
    moments: [
      [0, { flow: -9 }],
      [0.55, { flow: 7 }],
      [1.1, { flow: -6 }],
      [1.6, { flow: 9, nod: -2 }],
      [1.7, { flow: 9, nod: -2, lids: 1 }],
      [1.8, { flow: 9, nod: -2 }],
      [2.4, { flow: -9 }],
    ],
  },
  joints: {
    ...broad(0.5),
    'tail.angle': ({ flow, blade }) => lashed(blade, 0.7) - flow,
    'offArm.angle': ({ flow, offArm }) => offArm * 0.4 - flow * 0.8,
    'chest.scaleY': ({ breath }) => 1 + 0.025 * breath,
    'skirt.angle': ({ lean, stride }) => -lean * 0.4 + stride * 0.2,
    'head.angle': ({ nod }) => nod,
    'arm.angle': ({ arm, blade }) => -arm * 0.5 + blade * 0.1,
  },
  limbs: [
    {
      name: 'tail',
      joint: [6, -40],
      draw: form(
        red,
        fur('-14,-34,34 46,-22,62 90,-66,84 90,-142,90 62,-196,80 58,-236,56 66,-262,32 82,-286,0', 11, 20),
        {
          ink: 2.8,
          shade: 20,
          on: patch('#fff3de', '10,-196! 28,-216 42,-196! 60,-218 74,-194! 90,-210 110,-284! 20,-284!'),
          folds: '60,-60 82,-90 84,-120 / 40,-40 60,-46 72,-60 / 70,-150 62,-176 52,-188',
        },
      ),
    },
    {
      name: 'skirt',
      joint: [-30, -112],
      draw: all(
        form(black, `${oval(-66, -5, 16, 8)}${oval(-26, -4, 16, 8)}`, { ink: 2.2, shade: 0 }),
        form(silk, '-62,-116! -80,-60 -96,-12! -66,-4 -30,-2 14,-14! 24,-26! 6,-70 0,-116!', {
          hem: '-96,-12! -66,-4 -30,-2 14,-14! 24,-26!',
          hemColor: HEM,
          shade: 18,
          folds: '-54,-96 -64,-50 -74,-22 / -36,-96 -38,-50 -44,-14 / -14,-96 -6,-56 -4,-18',
        }),
      ),
    },
    {
      name: 'offArm',
      joint: [-8, -142],
      draw: all(
        form(black, '34,-92 56,-98 68,-84 58,-72 36,-74', { ink: 2.2, shade: 0 }),
        form(silk, '-24,-152 8,-142 46,-104! 40,-82 26,-64! 0,-84 -22,-110', {
          hem: '46,-104! 40,-82 26,-64!',
          hemColor: HEM,
          folds: '-4,-130 16,-108 26,-92',
        }),
      ),
    },
    {
      name: 'chest',
      joint: [-30, -112],
      draw: all(
        form(silk, '-68,-148 -52,-166 -12,-166 4,-148 2,-104! -64,-104!', { shade: 10 }),
        at(-32, -162, { scale: 0.46 }, collar(white, HEM, 110)),
        form(jade, '-68,-118! 4,-118! 4,-98! -67,-98!', { ink: 2.2, shade: 5 }),
      ),
    },
    {
      name: 'head',
      joint: [-28, -158],
      draw: all(
        form(red, '-72,-208! -84,-256! -44,-228!', { on: patch('#2b2639', '-72,-234! -84,-262! -60,-242!') }),
        form(red, '-22,-226! 12,-262! 10,-208!', { on: patch('#2b2639', '-4,-242! 12,-268! 14,-238!') }),
        form(black, oval(-34, -240, 18, 14), { shade: 6, folds: '-44,-240 -34,-232 -22,-238' }),
        form(
          red,
          '-34,-230 -4,-222 12,-198 28,-184! 14,-178 20,-166! -4,-158 -28,-156 -54,-160 -76,-168 -98,-170! -84,-186 -74,-206 -60,-222',
          {
            shade: 8,
            on: patch('#fff3de', '-100,-166! -72,-180 -48,-172 -20,-180 6,-176 30,-190! 20,-150! -80,-150!'),
          },
        ),
        form(black, '-72,-204 -62,-228 -34,-236 -4,-228 8,-202! -10,-216 -34,-222 -56,-216', { ink: 2.2, shade: 0 }),
        cord('#e9bf5e', '-58,-252 -10,-232', 3),
        patch('#2a1f26', oval(-96, -172, 5, 4)),
        line('#2a1f26', '-92,-164 -74,-160 -60,-166', 2.2),
        line('#2a1f26', '-70,-194 -62,-200 -54,-194', 2.8),
        nearEye,
      ),
    },
    { name: 'lids', parent: 'head', joint: [-28, -158], draw: nearEye },
    {
      name: 'arm',
      joint: [-56, -144],
      draw: form(silk, '-42,-152 -66,-150 -96,-112! -102,-90 -96,-70! -72,-84 -46,-110', {
        hem: '-96,-112! -102,-90 -96,-70!',
        hemColor: HEM,
        folds: '-60,-132 -76,-110 -82,-98',
      }),
    },
    {
      name: 'mask',
      parent: 'arm',
      joint: [-106, -90],
      hurt: 'goes',
      draw: all(
        cord('#8a5a34', '-108,-76 -114,-110', 4),
        form(white, '-146,-146 -140,-172 -118,-182 -96,-172 -90,-146 -98,-118 -118,-106 -138,-118', {
          shade: 6,
          on: patch('#2b2639', '-150,-150! -134,-164 -118,-168 -102,-164 -86,-150! -90,-190! -146,-190!'),
        }),
        patch('#ee8f80', `${oval(-134, -134, 6, 5)}${oval(-102, -134, 6, 5)}`, 0.7),
        line('#2a1f26', 'M-136-146q7-6 14 0M-114-146q7-6 14 0', 2.2),
        patch('#c23f2f', '-124,-122 -118,-125 -112,-122 -118,-115'),
      ),
    },
    {
      name: 'paw',
      parent: 'arm',
      joint: [-106, -84],
      draw: form(black, '-98,-100 -116,-100 -122,-86 -114,-74 -98,-76', {
        ink: 2.2,
        shade: 0,
        folds: '-120,-90 -108,-90 / -118,-82 -108,-82',
      }),
    },
  ],
};
