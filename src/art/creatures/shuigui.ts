/*
 * Draws a drowned bookkeeper who floats above a puddle with an abacus and a long bill, and maps
 * the pose values to his joints. He does not fall but sinks: fallen goes from 0 at lean -40 to 1
 * at -84, and with it the float shrinks to 0.15 of its height and widens to 1.3. The tilt fades by
 * the same share, so at lean -62 it is -62 * 0.8 * 0.5 = -24.8, and at -84 it is 0. What hangs
 * from the float, directly or through the arm, sinks with it; the puddle does not.
 */
import { all, form, line, patch, tilted } from '../ink/marks';
import { oval } from '../shapes';
import { shades } from '../theme';
import type { Creature } from './Creature';
import { fallen } from './moves';

/**
 * Shared by the body and both sleeves, which are three limbs, so the sleeves can swing without a
 * change of colour at the shoulder.
 */
const robe = shades(0xa9d9d4, 0x4c8f98, 0x1f4a62);
/**
 * Head and both hands. The hand at the abacus is a limb of its own, listed after arm and beads, so
 * that its fingers lie over the frame.
 */
const skin = shades(0xeafbe8, 0xb4dccb, 0x6fa39f);
const hat = shades(0x5a6a86, 0x333e5c, 0x1a2038);
/**
 * The frame of the abacus. Its crossbar repeats the middle tone as a string, #94552e, and has to
 * be changed along with it.
 */
const wood = shades(0xd08a52, 0x94552e, 0x542a1c);
/**
 * For the bill, which swings twice as far as the hair: flow 8 turns the hair by -8 and the bill by
 * -16, before the arm adds its share.
 */
const paper = shades(0xfffef2, 0xf3ead0, 0xcdb98c);
/**
 * Puddle and drops. A positive y lifts the hip and gives the puddle the same amount back, 10 and
 * -10, so it stays on the ground. With a breath of 1 the drops move by -22 while the float they
 * hang from moves by 8, so they sink by 14 in total, and they fade to an opacity of 0.2.
 */
const water = shades(0xd4f3f4, 0x7cc3d0, 0x3a7f9c);
/**
 * In two places: the long strand is a limb listed before the robe, so it hangs behind it, while
 * the side lock belongs to the head and turns with every nod.
 */
const hair = shades(0x4c5a68, 0x2a3644, 0x141c28);
/**
 * For the beads. The stamp on the bill repeats the middle tone as a string, #b8342c.
 */
const cinnabar = shades(0xe0604a, 0xb8342c, 0x7a1d22);

/**
 * A drop with its tip at (x, y) and its round end 15 below. After the first move the path is
 * relative, and the second curve leads back to the tip, so the shape is the same wherever it is
 * put.
 */
const drop = (x: number, y: number) => `M${x} ${y}c5 8 6 14 0 15c-6-1-5-7 0-15z`;
/**
 * The x of the abacus rods, 14 apart. The arm draws the rods from it and the beads are threaded on
 * the same numbers, so a change moves both. With beads 6 to each side, the outer ones end at -126
 * and -72, inside the window from -129 to -69.
 */
const COLUMNS = [-120, -106, -92, -78];
/**
 * Sixteen beads, four on each rod. The remainders shift the upper two rows a little from rod to
 * rod: the top row is at -191, -188, -191, -188, the second at -172, -171, -170, -172. The
 * crossbar at y -182 is 4 thick, and the lowest top bead ends at -188 + 3.8 = -184.2, just above
 * it. The beads are a limb apart from the arm, so they get the same tilt of -9 around (-98, -172)
 * to stay on the rods.
 */
const beads = COLUMNS.flatMap((x, index) =>
  [-191 + (index % 2) * 3, -172 + (index % 3), -163, -148].map(y => oval(x, y, 6, 3.8)),
);

/** 水鬼 kept the books of a ferry, and drowned before he was paid. He still holds out the bill. */
export const shuigui: Creature = {
  build: 'spirit',
  face: [0, -180],
  idle: {
    moments: [
      [0, { lean: -3, flow: -4 }],
      [1.4, { lean: 4, flow: -2, breath: 1 }],
      [1.9, { lean: 3, flow: 8, breath: 0.7 }],
      [2.8, { lean: -3, flow: 4 }],
      [3.2, { lean: -3, flow: -4 }],
    ],
  },
  joints: {
    // Goes back to where he came from.
    'hip.angle': () => 0,
    'hip.y': ({ y }) => Math.max(y, 0),
    'float.scaleY': ({ lean }) => 1 - 0.85 * fallen(lean),
    'float.scaleX': ({ lean }) => 1 + 0.3 * fallen(lean),
    'puddle.y': ({ y }) => -Math.max(y, 0),
    'float.angle': ({ lean }) => lean * 0.8 * (1 - fallen(lean)),
    'float.y': ({ breath }) => 8 * breath,
    'hair.angle': ({ flow }) => -flow,
    'bill.angle': ({ flow, offArm }) => offArm * 0.3 - flow * 2,
    'offArm.angle': ({ offArm }) => offArm * 0.3,
    'arm.angle': ({ arm, lean }) => -arm * 0.6 - lean * 0.4,
    'head.angle': ({ nod }) => nod,
    'drops.y': ({ breath }) => -22 * breath,
    'drops.opacity': ({ breath }) => 1 - 0.8 * breath,
  },
  limbs: [
    {
      name: 'puddle',
      joint: [0, 0],
      draw: all(form(water, oval(0, -2, 74, 11), { ink: 0, shade: 0 }), line('#fffef8', oval(0, -3, 46, 6), 1.6)),
    },
    { name: 'float', joint: [0, -30] },
    {
      name: 'hair',
      parent: 'float',
      joint: [22, -190],
      draw: form(
        hair,
        'M26-202C46-186 40-150 48-126C54-108 46-96 42-108C40-96 32-100 32-112C26-106 22-116 24-128L16-186z',
        { ink: 2.2 },
      ),
    },
    {
      name: 'robe',
      parent: 'float',
      joint: [2, -150],
      draw: form(
        robe,
        'M-22-154C-8-162 16-162 28-152C38-126 30-96 34-70C38-42 26-32 30-14C24 0 18-18 12-10C8 4 0 4-3-10C-10-2-16-10-14-24C-26-50-20-76-22-96C-26-118-30-140-22-154z',
        {
          ink: 2.6,
          shade: 'M14-166C18-116 10-56 0 4H40V-166z',
          on: all(
            patch('#f3efe6', 'M-10-162L6-130L22-162L28-156L8-116L-16-154z'),
            patch('#1f3350', 'M-30-104C-10-96 16-96 38-106V-94C16-84-10-84-30-92z'),
          ),
          folds: 'M-10-82C-6-56-10-36-4-20M16-82C20-60 14-46 18-24',
        },
      ),
    },
    {
      name: 'bill',
      parent: 'float',
      joint: [80, -150],
      draw: form(
        paper,
        'M64-148L96-154C100-116 88-96 92-70C92-42 112-34 132-38L134-10C100-2 64-20 62-56C58-86 72-116 64-148z',
        {
          shade: 'M72-66C86-32 108-30 140-36V0H50V-66z',
          on: patch('#b8342c', 'M96-30l16 4-2 12-16-4z'),
          folds:
            'M68-134l18-2M68-124l18-2M67-114l19-2M66-104l18-1M66-94l16 0M65-84l18 0M65-74l14 0M66-62l16-2M72-48l12-6',
        },
      ),
    },
    {
      name: 'offArm',
      parent: 'float',
      joint: [26, -140],
      draw: all(
        form(
          robe,
          'M18-150C36-154 54-156 72-164L82-140C84-120 72-118 72-104C66-94 62-108 56-110C54-98 46-100 46-114C34-118 22-122 18-128z',
          { ink: 2.6 },
        ),
        form(skin, 'M66-162C78-172 90-168 96-158C100-148 90-142 80-142C72-142 68-148 66-162z', {
          ink: 2,
          shade: 0,
          folds: 'M84-162l8 12M78-156l6 12',
        }),
      ),
    },
    {
      name: 'arm',
      parent: 'float',
      joint: [-18, -140],
      draw: all(
        form(
          robe,
          'M-10-154C-32-158-54-154-76-162L-90-142C-90-124-80-118-82-100C-78-86-70-96-68-108C-62-100-56-104-56-116C-38-118-20-120-12-128z',
          { ink: 2.6 },
        ),
        tilted(
          -9,
          -98,
          -172,
          form(wood, 'M-136-206H-62V-134H-136z', { ink: 2.6, on: patch('#f0dcae', 'M-129-199H-69V-141H-129z') }),
          line('#2a1f26', `${COLUMNS.map(x => `M${x}-199V-141`).join('')}M-129-199H-69V-141H-129z`, 1.8),
          line('#94552e', 'M-130-182H-68', 4),
        ),
      ),
    },
    {
      name: 'beads',
      parent: 'arm',
      joint: [-98, -172],
      hurt: 'goes',
      draw: tilted(-9, -98, -172, form(cinnabar, beads.join(''), { ink: 1.4, shade: 0 })),
    },
    {
      name: 'hand',
      parent: 'arm',
      joint: [-70, -150],
      draw: form(skin, 'M-84-150C-88-160-78-168-68-164L-60-154C-60-142-70-136-80-140z', {
        ink: 2,
        shade: 0,
        folds: 'M-82-154l12 4M-82-148l10 4',
      }),
    },
    {
      name: 'head',
      parent: 'float',
      joint: [2, -150],
      draw: all(
        form(skin, 'M-28-200C-30-216 34-218 32-198C36-176 24-148 2-146C-18-148-32-176-28-200z', { ink: 2.6, shade: 9 }),
        form(
          hair,
          'M-32-200C-38-184-30-162-38-142C-42-128-34-124-30-136C-26-130-22-138-24-150C-18-166-26-184-20-198z',
          { ink: 2.2, shade: 0 },
        ),
        form(shades(0x2a4a5c, 0x173042, 0x0e1f2c), `${oval(-12, -184, 8, 9)}${oval(12, -184, 10, 9)}`, {
          ink: 1.8,
          shade: 0,
        }),
        patch('#fff3a0', `${oval(-13, -183, 3)}${oval(11, -183, 3)}`),
        line('#2a1f26', 'M-20-196l14 3M6-193l16-5M-12-160q10-7 22 0', 2.6),
        line('#2a1f26', 'M-2-178l-3 8 5 1M-20-172q4 4 10 2M8-170q8 2 12-2', 1.6, 0.6),
        form(
          hat,
          'M-32-202C-32-212-22-214-20-218C-22-236-10-240 2-240C16-240 26-234 24-218C28-214 36-212 36-202C16-208-10-208-32-202z',
          {
            ink: 2.6,
            folds: 'M-20-218C-6-222 10-222 24-218',
          },
        ),
        form(
          hat,
          'M34-212C54-220 70-214 76-196C78-186 72-184 68-192C62-204 50-206 36-204zM-30-212C-46-222-62-216-66-202C-68-192-62-190-58-198C-52-206-42-206-32-204z',
          { ink: 2.2, shade: 0 },
        ),
      ),
    },
    {
      name: 'drops',
      parent: 'float',
      joint: [0, -80],
      draw: form(water, [drop(-78, -80), drop(-60, -94), drop(64, -86), drop(46, -90)].join(''), {
        ink: 1.5,
        shade: 0,
      }),
    },
  ],
};
