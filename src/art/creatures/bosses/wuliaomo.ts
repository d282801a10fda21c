/*
 * Defines a boss that sits behind a rock under a speech bubble, as one Creature object. breath
 * drives several limbs together: at 1 the trunk is 1.05 high and the bubble 1.1 wide, and at -0.6,
 * during the sigh, they are 0.97 and 0.94. silence and surprise are children of sigh, so they go
 * along with the bubble; on hurt one goes and the other appears, which swaps three dots for an
 * exclamation mark. heavy also receives the name 'rock', which has to stay the same as the limb's
 * name, as do the names before the dots in joints.
 */
import { eye, fur, locks } from '../../ink/beast';
import { drop, paw, wince } from '../../ink/giants';
import { all, at, form, line, type Part, patch } from '../../ink/marks';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Creature } from '../Creature';
import { heavy } from '../heavy';

/**
 * Trunk and both arms. The head has the darker set below, which keeps it apart from the trunk
 * where the two meet.
 */
const hair = shades(0xc4c8d8, 0x7d84a2, 0x3c4262);
/**
 * The fur round the face and the nose share this set, so the nose stands out on the light face.
 */
const dark = shades(0x9298b4, 0x555c80, 0x2a2e4c);
/**
 * Its outline stays within that of the head fur, -190 to 92 against -226 to 120 across, and this
 * margin is what leaves a ring of fur visible.
 */
const face = shades(0xf2e6dc, 0xcbb4ac, 0x86706e);
/**
 * Bare skin: the areas round the eyes, the paws, the lids and the closed eye in wince. The areas
 * measure 54 by 48 and 58 by 50 around eyes of 38 and 42, so a lid that closes blends into its
 * surroundings.
 */
const skin = shades(0xd8c4bc, 0xa48a88, 0x5f4c56);
/**
 * The rock carries the tally from days. A group is four strokes 9 apart, 30 high, and a slash from
 * x-7 to x+35. Groups start 58 apart, so 16 stay free between one slash and the next; a step of 42
 * or less would make them touch. The four calls give 4 + 4 + 4 + 3 = 15 groups, or 75 days. With 0
 * groups the path is an empty string.
 */
const rock = shades(0xd2c6a8, 0x8d8270, 0x4a4348);
/**
 * Stones, and also the stalks of the mushrooms. The row on the ground comes from five x positions,
 * and the index picks the half width: 20 at even places, 17 at odd ones. That row goes on hurt,
 * while the pile in pebbles has no hurt entry and stays. Both are children of rock.
 */
const pebble = shades(0xf6f0e2, 0xc4b8a2, 0x7f7468);
/**
 * For mushroom caps; the red of the exclamation mark is a separate literal and does not follow a
 * change here.
 */
const cap = shades(0xff9c80, 0xd8503c, 0x8a2428);

/**
 * Used in head and again in lids, so both copies keep the same place. The wince limb repeats the
 * centre 10,-404 by hand with radius 46, slightly more than the 42 here, and has to be moved along
 * with it. The idle cycle shuts the lids at 3.9 and passes 0.4 at 4.8, so they open slowly.
 */
const eyes = all(
  eye(-122, -404, 38, { white: '#fbf6e6', iris: '#8a7a5c', pupil: 0.3, look: [0.05, 0.55], lid: skin, drop: 0.72 }),
  eye(10, -404, 42, { white: '#fbf6e6', iris: '#8a7a5c', pupil: 0.28, look: [-0.15, 0.55], lid: skin, drop: 0.72 }),
);

/**
 * The origin is the foot of the stalk, so x and y say where it grows and turn tilts it from there.
 * The stalk reaches up to -34 while the underside of the cap is at -22 in the middle, and this
 * overlap of 12 hides the joint; the cap therefore has to come second. At size 1.1 the top of the
 * cap, 56.5 up, stands about 62 above the foot.
 */
const mushroom = (x: number, y: number, size: number, turn: number): Part =>
  at(
    x,
    y,
    { turn, scale: size },
    form(pebble, 'M-9 0L-7-34H7L9 0z', { ink: 2.6, shade: 4 }),
    form(cap, 'M-38-28C-34-66 34-66 38-28C20-20-20-20-38-28z', {
      ink: 2.8,
      shade: 7,
      on: patch('#fff6e0', `${oval(-14, -44, 6)}${oval(12, -50, 5)}${oval(20, -34, 5)}`),
    }),
  );

/** Five days a group; he did not keep count of the groups. */
const days = (x: number, y: number, groups: number): string =>
  Array.from({ length: groups }, (_, group) => `M${x + group * 58} ${y}v30m9-30v30m9-30v30m9-30v30m-34-6l42-18`).join(
    '',
  );

/** 无聊魔 comes to everybody who sits in a cave for long. He has counted the stones. Now he counts them again. */
export const wuliaomo: Creature = {
  build: 'beast',
  scale: 0.29,
  face: [-56, -380],
  near: 1.3,
  // Sags, and sighs.
  idle: {
    moments: [
      [0, {}],
      [1.8, { breath: 1, nod: -3 }],
      [2.2, { breath: 1, nod: -3, arm: 6 }],
      [3.4, { breath: -0.6, nod: 4, arm: 6 }],
      [3.9, { breath: -0.6, nod: 4, lids: 1 }],
      [4.8, { breath: -0.4, nod: 4, lids: 0.4 }],
      [5.6, {}],
    ],
  },
  joints: {
    ...heavy(0.25, 'rock'),
    'trunk.scaleY': ({ breath }) => 1 + 0.05 * breath,
    'head.y': ({ breath }) => 3 * breath,
    'head.angle': ({ nod }) => nod,
    'arm.angle': ({ x, nod, arm }) => nod * 0.4 - arm * 0.2 - x * 0.5,
    'offArm.angle': ({ offArm, breath }) => breath * 1.5 + offArm * 0.15,
    'sigh.y': ({ breath }) => 8 * breath,
    'sigh.scaleX': ({ breath }) => 1 + 0.1 * breath,
  },
  limbs: [
    {
      name: 'sigh',
      joint: [-150, -640],
      draw: all(
        form(
          shades(0xffffff, 0xf6f2ea, 0xd0c6b8),
          '-276,-670 -260,-724 -190,-744 -100,-744 -40,-720 -30,-670 -60,-630 -110,-620! -100,-584! -150,-618 -220,-620',
          { ink: 3, shade: 8 },
        ),
      ),
    },
    {
      name: 'silence',
      parent: 'sigh',
      joint: [-150, -640],
      hurt: 'goes',
      draw: patch('#2a1f26', oval(-214, -682, 13) + oval(-154, -682, 13) + oval(-94, -682, 13)),
    },
    {
      name: 'surprise',
      parent: 'sigh',
      joint: [-150, -640],
      hurt: 'appears',
      draw: patch('#c23a2b', `M-168-732H-138L-146-672H-160z${oval(-153, -650, 9)}`),
    },
    {
      name: 'trunk',
      joint: [60, -240],
      draw: all(
        form(hair, fur('-120,-420 -60,-540 40,-600 150,-580 230,-480 262,-340 250,-220 100,-180 -80,-240', 26, 44), {
          ink: 3.4,
          shade: 36,
          on: locks('40,-540 110,-500 180,-420 90,-420'),
        }),
        mushroom(110, -572, 1.1, 8),
        mushroom(164, -548, 0.8, 20),
        mushroom(60, -588, 0.7, -8),
      ),
    },
    {
      name: 'rock',
      joint: [0, 0],
      draw: all(
        form(rock, '-196,0! -214,-120! -170,-240! -100,-300! 60,-310! 160,-270! 214,-150! 206,0!', {
          ink: 3.4,
          shade: '90,-330! 110,-200! 80,-100! 100,10! 240,10! 240,-330!',
          folds: '130,-260 120,-220 136,-200 / -190,-130 -160,-120 -150,-90',
        }),
        line(
          '#3a3038',
          `${days(-150, -216, 4)}${days(-166, -160, 4)}${days(-160, -104, 4)}${days(-150, -48, 3)}`,
          5.4,
          0.85,
        ),
      ),
    },
    {
      name: 'pebbles',
      parent: 'rock',
      joint: [-200, 0],
      draw: all(
        form(pebble, oval(-226, -14, 34, 16), { ink: 2.8, shade: 6 }),
        form(pebble, oval(-230, -42, 27, 14), { ink: 2.8, shade: 5 }),
        form(pebble, oval(-224, -66, 21, 12), { ink: 2.8, shade: 5 }),
      ),
    },
    {
      name: 'row',
      parent: 'rock',
      joint: [0, 0],
      hurt: 'goes',
      draw: form(pebble, [-150, -96, -44, 10, 62].map((x, index) => oval(x, -8, 20 - (index % 2) * 3, 12)).join(''), {
        ink: 2.8,
        shade: 4,
      }),
    },
    {
      name: 'offArm',
      joint: [200, -330],
      draw: all(
        form(hair, fur('130,-380 210,-390 268,-300 284,-180 276,-70 220,-60 200,-160 170,-270', 18, 36), {
          ink: 3.2,
          shade: 16,
          on: locks('220,-300 240,-180'),
        }),
        at(250, -54, { turn: 176, scale: 0.66 }, paw(skin, 0.7)),
        form(gold, 'M196-104L290-110L290-78L198-72z', { ink: 2.8, shade: 6 }),
      ),
    },
    {
      name: 'head',
      joint: [-40, -330],
      draw: all(
        form(
          dark,
          fur('-226,-400 -190,-510 -100,-556 20,-550 100,-490 120,-390 80,-300 -20,-264 -130,-268 -206,-316', 22, 40),
          { ink: 3.4, shade: 24 },
        ),
        form(
          face,
          '-190,-390 -170,-470 -100,-500 -50,-476 0,-504 70,-470 92,-390 60,-310 -20,-278 -110,-280 -170,-320',
          { ink: 3.2, shade: 24 },
        ),
        form(skin, `${oval(-122, -396, 54, 48)}${oval(10, -396, 58, 50)}`, { ink: 0, shade: 0 }),
        form(dark, '-86,-366! -60,-380 -30,-366! -38,-340 -58,-332 -78,-342', { ink: 2.8, shade: 4 }),
        line('#2a1f26', '-110,-300 -60,-312 0,-304', 8),
        line('#7a6468', '-150,-350 -120,-340 -94,-350 / -16,-348 14,-338 46,-350', 4),
        eyes,
      ),
    },
    { name: 'lids', parent: 'head', joint: [-40, -330], draw: eyes },
    {
      name: 'wince',
      parent: 'head',
      joint: [-40, -330],
      hurt: 'appears',
      draw: all(wince(10, -404, 46, skin), drop(84, -470, 20, 1.3)),
    },
    {
      name: 'arm',
      joint: [-190, -330],
      draw: all(
        form(hair, fur('-130,-350 -190,-390 -262,-330 -288,-240 -286,-160 -230,-150 -206,-220 -160,-290', 18, 36), {
          ink: 3.2,
          shade: 14,
          on: locks('-220,-310 -250,-220'),
        }),
        at(-254, -146, { turn: 170, scale: 0.62 }, paw(skin, 0.7)),
        form(gold, 'M-300-196L-216-190L-218-158L-300-164z', { ink: 2.8, shade: 6 }),
      ),
    },
  ],
};
