/*
 * Draws a one-legged beast that swings a whole tree, and maps the pose values to its joints. A
 * blow is split up through lashed: with blade 50 the arm turns by 5 and shifts by -17.5, while the
 * tree turns by 65 in the hand. As the body goes down, fallen takes the tree's swing away: half is
 * left at lean -62 and none from -84 on. A negative y lowers the hip, to -12 at most, and shortens
 * the leg too, so y -9 scales it to 1 - 9 / 80, about 0.89.
 */
import { claw, eye, fur, locks } from '../ink/beast';
import { fist } from '../ink/hands';
import { all, at, cord, form, line, patch } from '../ink/marks';
import { closed } from '../ink/outline';
import { fluffy, foot } from '../ink/wear';
import { oval } from '../shapes';
import { shades } from '../theme';
import type { Creature } from './Creature';
import { fallen, lashed } from './moves';

/**
 * Leg, trunk, head, sleeve and the other arm are separate limbs that overlap. As they share these
 * tones, no change of colour shows where one turns against the next.
 */
const hair = shades(0xa3b8a6, 0x546f69, 0x22363d);
/**
 * The bare parts: foot, hands, ears and brow, and the lids of the eyes. The fist is put at (92,
 * -126), which is also the tree's joint, so the tree turns inside the grip. Move one and the other
 * has to follow.
 */
const skin = shades(0xc79878, 0x87594a, 0x4c2e2d);
/**
 * The stripe between the eyes, from the brow down to the nostrils. It is painted after the eyes
 * and before the nostrils, which lie on its lower end.
 */
const red = shades(0xff9f7e, 0xd8402f, 0x8a1d22);
/**
 * Lies over the fur and the beard and under brow, eyes and nose, because the head is painted in
 * that order.
 */
const blue = shades(0xc6e6f6, 0x6b9fd4, 0x304f92);
const beard = shades(0xffedb4, 0xe2ad4a, 0x96602a);
/**
 * Trunk and roots of the tree, and also the plug in the ear, which comes last in the head so that
 * it lies on top of the ear.
 */
const bark = shades(0xcaa27c, 0x8a6244, 0x4a3126);
/**
 * Used in two places: for the crown of the tree, which hangs low, between about y -82 and -26, and
 * for the bit of green in the cage.
 */
const needles = shades(0xc5dc82, 0x6f9c4c, 0x35603a);
/**
 * For the floor and the top ring of the cage. Its bars and handle have a colour of their own,
 * written at the limb, and do not follow a change here.
 */
const bamboo = shades(0xf6e3a0, 0xd0a650, 0x8a6226);

/**
 * Four roots joined into one outline, so they are inked and shaded as a single form. The third
 * number of a point is the width there: 18, 11, 0 runs out to a tip. They begin between y -230 and
 * -244, where the thick end of the trunk, painted later and reaching up to -250, covers their
 * beginnings. Larger y lies lower, so roots at the top mean that the tree is held upside down.
 */
const roots = [
  '104,-240,18 78,-250,11 60,-274,0',
  '106,-244,15 98,-268,10 104,-288,0',
  '112,-240,16 134,-262,10 130,-286,0',
  '112,-230,14 140,-234,9 156,-254,0',
]
  .map(closed)
  .join('');

/**
 * Serves both the head and the limb named lids, so the two stay on the same spots. Portraits at
 * rest leave lids out, which is why the head needs the eyes as well. The middle between -42 and -2
 * is -22, the x of the face, and the opposite slants mirror each other.
 */
const eyes = all(
  eye(-42, -194, 8.5, { iris: '#f0a02c', lid: skin, drop: 0.4, slant: 16 }),
  eye(-2, -194, 9.5, { iris: '#f0a02c', lid: skin, drop: 0.4, slant: -16 }),
);

/** 山魈 found people too loud. Now they are gone it is too quiet: one ear is still plugged, a cricket sings at the other. */
export const shanxiao: Creature = {
  build: 'beast',
  face: [-22, -178],
  // Hops on his one leg, and waits.
  idle: {
    moments: [
      [0, {}],
      [0.3, { y: -9, breath: 1, flow: -3 }, 'quadOut'],
      [0.5, { y: 14, flow: 5 }, 'quadOut'],
      [0.68, { y: -6, nod: 4 }, 'quadIn'],
      [0.9, {}],
      [1.7, { breath: 1, nod: -4 }],
      [1.8, { breath: 1, nod: -4, lids: 1 }],
      [1.9, { breath: 1, nod: -4 }],
      [2.8, {}],
    ],
  },
  joints: {
    'hip.y': ({ y }) => Math.max(y, -12),
    'leg.scaleY': ({ y }) => 1 + Math.max(Math.min(y, 0), -24) / 80,
    'leg.angle': ({ stride, lean }) => stride * 0.5 - lean * 0.5,
    'trunk.scaleY': ({ breath }) => 1 + 0.03 * breath,
    'head.angle': ({ nod }) => nod,
    'arm.angle': ({ blade, flow }) => lashed(blade, 0.1) + flow * 0.5,
    'arm.x': ({ blade }) => -lashed(blade, 0.35),
    'tree.angle': ({ blade, lean }) => lashed(blade, 1.3) * (1 - fallen(lean)),
    'offArm.angle': ({ offArm, flow }) => -offArm * 0.3 + flow,
  },
  limbs: [
    {
      name: 'leg',
      joint: [4, -100],
      draw: all(
        at(10, 0, { scale: 1.1 }, foot(skin, undefined, 50)),
        form(hair, fur('-30,-126 42,-126 46,-76 32,-34 -14,-34 -34,-74', 8), { on: locks('6,-66') }),
      ),
    },
    {
      name: 'offArm',
      joint: [-66, -180],
      draw: all(
        form(skin, '-138,-196 -134,-218 -118,-224 -102,-216 -100,-196', { ink: 2.2, shade: 4 }),
        form(hair, fur('-52,-208 -86,-186 -102,-204 -136,-204 -148,-164 -136,-130 -104,-122 -70,-134 -48,-160', 7), {
          on: locks('-106,-156'),
        }),
      ),
    },
    {
      name: 'cage',
      parent: 'offArm',
      joint: [-118, -214],
      hurt: 'goes',
      draw: all(
        form(shades(0x6b5a3a, 0x4a3c2a, 0x2c241c), oval(-116, -236, 21, 23), { shade: 0 }),
        form(needles, oval(-118, -230, 10, 5), { ink: 1.8, shade: 0 }),
        line('#8fb45a', 'M-126-232C-132-246-124-250-120-252M-110-230L-102-240L-102-226', 2),
        line('#e9c56c', 'M-116-259V-213M-127-255C-136-242-136-230-127-217M-105-255C-96-242-96-230-105-217', 3),
        form(bamboo, 'M-134-220H-98V-212H-134zM-130-260H-102V-253H-130z', { ink: 2, shade: 0 }),
        cord('#e9c56c', 'M-122-260C-122-272-110-272-110-260', 2.4),
      ),
    },
    {
      name: 'trunk',
      joint: [0, -100],
      draw: form(
        hair,
        fur('-92,-192 -56,-222 0,-230 58,-222 94,-190 84,-150 54,-114 18,-84 -14,-84 -52,-112 -84,-150', 13),
        {
          ink: 2.8,
          shade: 20,
          on: locks('-18,-104 16,-118 48,-146'),
        },
      ),
    },
    {
      name: 'head',
      joint: [-10, -180],
      draw: all(
        form(skin, '-64,-206 -88,-226 -98,-206 -86,-184 -66,-182', {
          ink: 2.2,
          shade: 4,
          folds: '-72,-204 -86,-212 -84,-194',
        }),
        form(skin, '24,-208 46,-214 56,-198 46,-180 26,-180', { ink: 2.2, shade: 4 }),
        form(hair, fur('-66,-214 -40,-246 -2,-248 30,-218 36,-180 24,-140 -20,-128 -62,-144 -74,-180', 9)),
        form(beard, fur('-64,-158 -70,-130 -48,-104 -22,-86 0,-104 20,-130 18,-158 -22,-146', 9, 14)),
        form(blue, '-52,-214 -68,-184 -64,-150 -44,-128 -6,-128 16,-148 22,-182 8,-212 -22,-218', {
          shade: 8,
          on: line(
            '#2c4f8f',
            '-64,-180 -50,-168 -42,-148 / -62,-162 -52,-154 -46,-136 / 20,-180 6,-168 -4,-148 / 18,-162 8,-154 0,-136',
            3,
            0.7,
          ),
        }),
        form(skin, '-66,-190 -56,-216 -22,-224 12,-216 22,-190 4,-180 -22,-188 -46,-180', { ink: 2.2, shade: 0 }),
        eyes,
        form(red, '-30,-214 -34,-186 -44,-160 -50,-146 -38,-134 -22,-138 -6,-134 6,-146 0,-160 -12,-186 -16,-214', {
          ink: 2.2,
          shade: 6,
        }),
        patch('#5a1518', `${oval(-34, -144, 4.5, 3)}${oval(-10, -144, 4.5, 3)}`),
        line('#2a1f26', '-46,-122 -30,-114 -10,-114 4,-122', 2.6),
        claw(-38, -116, -10, 0.55),
        claw(-6, -115, -10, 0.55),
        form(bark, '32,-226! 50,-252 68,-250 72,-234 50,-210!', {
          ink: 2.2,
          shade: 5,
          folds: 'M44-236q10 2 16 16M52-246q10 4 14 14',
        }),
      ),
    },
    { name: 'lids', parent: 'head', joint: [-10, -180], draw: eyes },
    { name: 'arm', joint: [76, -186] },
    {
      name: 'tree',
      parent: 'arm',
      joint: [92, -126],
      draw: all(
        form(bark, roots, { shade: 4 }),
        form(needles, fluffy('62,-62 82,-80 108,-68 114,-40 90,-26 64,-36', 15), { shade: 8 }),
        form(bark, '88,-58,18 92,-130,22 106,-214,28 110,-250,38', {
          folds: '88,-90 90,-120 / 100,-170 104,-200 / 112,-214 116,-236',
        }),
      ),
    },
    {
      name: 'sleeve',
      parent: 'arm',
      joint: [76, -186],
      draw: all(
        at(92, -126, { scale: 0.95 }, fist(skin)),
        form(hair, fur('58,-206 98,-202 134,-170 150,-128 140,-100 118,-106 116,-130 98,-146 72,-152 54,-172', 8), {
          ink: 2.8,
          on: locks('112,-160'),
        }),
      ),
    },
  ],
};
