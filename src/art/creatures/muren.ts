/*
 * Draws a wooden practice dummy on a fixed base and maps the pose values to its joints. The hip
 * ignores lean and lets no negative y through, so a blow shows in the post, which carries trunk,
 * arms, leg and bowl. The bowl turns back most of what the post turns: with lean -20 and nod 10
 * the post gets -14 + 3 = -11 and the bowl 12 - 3 = 9, which leaves -2. Nod cancels out fully and
 * lean down to a tenth, so change the factors of the two together.
 */
import { all, at, cord, form, line, patch } from '../ink/marks';
import { beads, shoe } from '../ink/wear';
import { oval } from '../shapes';
import { shades } from '../theme';
import type { Creature } from './Creature';

/**
 * Base, trunk, both arms and the leg share these tones, given from light to dark, so a change here
 * recolours them together.
 */
const wood = shades(0xf6d9a8, 0xcc975e, 0x7d4f30);
/**
 * Paler than the wood, for the cut faces: the arm ends at x 100 and -100, and the top of the trunk
 * with two ovals inside it as rings.
 */
const grain = shades(0xffefcf, 0xecc890, 0xb98a56);
/**
 * For the band around the trunk. It reaches x 41 on either side where the trunk ends before 38, so
 * it looks wound around and not painted on.
 */
const rope = shades(0xf7e6ba, 0xd0ac6a, 0x8a6636);
const straw = shades(0xf3dc9e, 0xc9a35a, 0x86622f);
/**
 * The outside of the bowl. The water has tones of its own at the limb, and its oval matches the
 * rim, 30 to each side at y -262, so resize both together.
 */
const celadon = shades(0xe9f7ee, 0xa9cfc0, 0x628f86);
/**
 * Goes to the shoe along with the straw, and to the two crossed strips on the trunk.
 */
const cloth = shades(0xfffdf4, 0xefe6d6, 0xc3b298);

/** 陪练木人 is hit all day, which is practice, too: the bowl on his head has not spilled yet. */
export const muren: Creature = {
  build: 'spirit',
  face: [0, -186],
  // Does not move. That is the practice.
  idle: {
    moments: [
      [0, {}],
      [3, { breath: 1 }],
      [6, {}],
    ],
  },
  joints: {
    'hip.angle': () => 0,
    'hip.y': ({ y }) => Math.max(y, 0),
    'post.angle': ({ lean, nod }) => lean * 0.7 + nod * 0.3,
    'bowl.angle': ({ lean, nod }) => -lean * 0.6 - nod * 0.3,
    'arm.angle': ({ arm, flow }) => -arm * 0.5 - flow * 0.5,
    'offArm.angle': ({ offArm, flow }) => offArm * 0.4 - flow * 0.5,
    'leg.angle': ({ stride, lean }) => -stride - lean * 0.4,
    'beads.angle': ({ flow, lean }) => -flow - lean,
  },
  limbs: [
    {
      name: 'base',
      joint: [0, 0],
      draw: form(wood, 'M-62-18H62L74 2H-74z', { ink: 2.6, shade: 7, folds: 'M-50-8H-20M10-6H50' }),
    },
    { name: 'post', joint: [0, -12] },
    {
      name: 'offArm',
      parent: 'post',
      joint: [26, -140],
      draw: all(
        form(wood, '20,-136,24! 100,-154,17!', { ink: 2.6, shade: 6, folds: '40,-142 80,-150' }),
        form(grain, oval(100, -154, 5, 9), { ink: 2.2, shade: 0 }),
      ),
    },
    {
      name: 'beads',
      parent: 'offArm',
      joint: [78, -150],
      draw: all(beads('#8c3a2e', 78, -126, 13, 26, 5, 0, 328), cord('#c23a2b', 'M78-98v14', 3)),
    },
    {
      name: 'trunk',
      parent: 'post',
      joint: [0, -12],
      draw: all(
        form(wood, 'M-36-232L-38-14C-20-8 20-8 38-14L36-232z', {
          ink: 2.8,
          shade: 'M16-240V0H44V-240z',
          folds:
            'M-24-220C-20-210-26-150-20-120M22-140C16-120 22-110 20-104M-22-66C-16-50-22-30-20-18M8-70C4-54 10-40 6-20M28-226C24-216 28-206 26-200',
        }),
        form(grain, oval(0, -232, 36, 11), {
          ink: 2.6,
          shade: 0,
          folds: `${oval(0, -232, 24, 7)}${oval(0, -232, 11, 3)}`,
        }),
        form(rope, 'M-41-112C-20-106 20-106 41-112V-78C20-72-20-72-41-78z', {
          ink: 2.6,
          shade: 8,
          folds: 'M-40-100C-20-94 20-94 40-100M-40-89C-20-83 20-83 40-89',
        }),
        patch('#8a6aa8', oval(17, -190, 16, 14), 0.45),
        line('#2a1f26', 'M-26-190Q-17-180-8-190M8-190Q17-180 26-190', 4),
        line('#2a1f26', 'M-30-206L-8-202M8-202L28-208', 4),
        line('#2a1f26', 'M-12-164Q0-154 14-165', 3.6),
        patch('#c23a2b', oval(0, -212, 4.5)),
        form(cloth, 'M-34-176L-18-164L-22-158L-38-170zM-24-178L-18-173L-32-156L-38-161z', { ink: 1.8, shade: 0 }),
      ),
    },
    {
      name: 'bowl',
      parent: 'post',
      joint: [0, -234],
      hurt: 'goes',
      draw: all(
        form(celadon, '-30,-262! 30,-262! 22,-242 12,-236! -12,-236! -22,-242', { ink: 2.4, shade: 7 }),
        form(shades(0xd8f0f6, 0x8ec6d8, 0x4f8aa6), oval(0, -262, 30, 7), { ink: 2.2, shade: 0 }),
      ),
    },
    {
      name: 'leg',
      parent: 'post',
      joint: [-8, -64],
      draw: all(
        form(wood, '-4,-62,24! -50,-56,20 -56,-22,17!', { ink: 2.6, shade: 6, folds: '-20,-60 -44,-54 -50,-40' }),
        at(-56, 0, { scale: 0.5 }, shoe(straw, cloth, 52)),
      ),
    },
    {
      name: 'arm',
      parent: 'post',
      joint: [-22, -136],
      draw: all(
        form(wood, '-18,-132,24! -100,-152,17!', { ink: 2.6, shade: 6, folds: '-40,-140 -80,-148' }),
        form(grain, oval(-100, -152, 5, 9), { ink: 2.2, shade: 0 }),
      ),
    },
  ],
};
