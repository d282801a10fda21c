/*
 * Draws a sleeper wrapped in a patchwork quilt, holding a cock, as one Creature record. On the
 * idle timeline breath swells the trunk and scales the nose bubble from 0.5 at rest to 1.2 at
 * breath 1, while flow flips between 7, -7 and 6 to jerk the cock by about two degrees. The 'arm'
 * limb has no drawing: it is a pivot that carries both cock and hand, so they turn as one, and its
 * clamp lets only positive x move them. The mask is marked to go when hurt and the 'awake' limb to
 * appear, with real eyes where the painted ones were.
 */
import { claw, eye } from '../../ink/beast';
import { wince } from '../../ink/giants';
import { fist } from '../../ink/hands';
import { all, at, cord, flat, form, glow, line, type Part, patch } from '../../ink/marks';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Creature } from '../Creature';
import { heavy } from '../heavy';

/**
 * For the big outer wrap of the trunk, on which the coloured squares are laid. The sock's stripes
 * repeat its middle tone as a literal colour, so they don't follow a change here.
 */
const quilt = shades(0xf6b8c8, 0xc8627e, 0x6e2848);
/**
 * The turned-back inside of the quilt around the head, and also the ground colour of the sock.
 */
const lining = shades(0xfffaf0, 0xf4e2cc, 0xc8a68c);
/**
 * Cloth colours for the squares, picked by index % 4. The 4 is written out where it is used: a
 * fifth colour would not be reached until that number changes, and with three colours every fourth
 * square would get undefined.
 */
const patches = ['#7fa8d8', '#f2c25c', '#8fc3ab', '#b08ad0'];
/**
 * Face, hand and the toe poking out of the sock. In the hurt state it also colours the wince and
 * the lid of the open eye, which lie directly on the face and have to match it.
 */
const skin = shades(0xd8d4f6, 0x9d94d2, 0x564a8c);
/**
 * Two forms in the head limb, the loose hair behind the face and the bun on top. The gold cord
 * between them is a plain colour and not part of this palette.
 */
const hair = shades(0x8a7ab8, 0x4c3f78, 0x241c44);
/**
 * The sleeping mask, and in the 'awake' limb the same mask pushed up on the forehead. Using one
 * palette for both is what makes it read as a single object that has moved, from around y -576 to
 * -490 up to around -656 to -590.
 */
const silk = shades(0x9db4e8, 0x4f68b0, 0x26326c);
/**
 * The cock's body and head, and the lid of its eye, which has to blend with the head around it.
 */
const feathers = shades(0xffd9a0, 0xe8843c, 0x9c3c24);
/**
 * Shared by the crest above the cock's head and the wattle under its beak.
 */
const comb = shades(0xff8a70, 0xd8322c, 0x8a1424);
/**
 * A single hard-cornered triangle. The feet are cords in a literal colour with the same value as
 * the middle tone, so recolour both together.
 */
const beak = shades(0xffe9a0, 0xeab03a, 0xa86c1c);
/**
 * The cool contrast to the orange body, used for the tail plumes and the ragged collar across the
 * chest.
 */
const green = shades(0x7fd0a8, 0x2c7a68, 0x123c44);

/**
 * One patch of the quilt, drawn around its own centre: a cloth square of 68, a seam inset by 4,
 * and a five-petal flower. Colour cycles by 4 and tilt by 3, through -10, -1 and 8 degrees, so the
 * twelve squares in use each get a different pairing; index 5 is the second colour at 8 degrees.
 * Dividing by 57.3 turns degrees into radians, so the petal at 72 lies near (3.4, 10.5). Petals of
 * radius 7 sit 11 from the centre: neighbours touch and overlap, while the middle stays open and
 * shows the cloth.
 */
const square = (x: number, y: number, index: number): Part =>
  at(
    x,
    y,
    { turn: (index % 3) * 9 - 10 },
    patch(patches[index % 4], 'M-34-34H34V34H-34z'),
    line('#fff6e6', 'M-30-30H30V30H-30z', 2.6, 0.9),
    patch(
      '#fff6e6',
      [0, 72, 144, 216, 288].map(turn => oval(11 * Math.cos(turn / 57.3), 11 * Math.sin(turn / 57.3), 7)).join(''),
    ),
  );

/** 贪睡魔 wants another quarter of an hour. And another. She has caught the cock that was to wake her. */
export const tanshuimo: Creature = {
  build: 'spirit',
  scale: 0.3,
  face: [50, -520],
  near: 1.4,
  // Breathes deeply, while the cock struggles.
  idle: {
    moments: [
      [0, {}],
      [2, { breath: 1, nod: 4 }],
      [2.2, { breath: 1, nod: 4, flow: 7 }],
      [2.35, { breath: 0.9, nod: 4, flow: -7 }],
      [2.5, { breath: 0.8, nod: 3, flow: 6 }],
      [2.7, { breath: 0.7, nod: 3 }],
      [4.2, {}],
    ],
  },
  joints: {
    ...heavy(0.4),
    'trunk.scaleX': ({ breath }) => 1 + 0.03 * breath,
    'trunk.scaleY': ({ breath }) => 1 + 0.02 * breath,
    'head.angle': ({ nod }) => nod,
    'head.y': ({ breath }) => 4 * breath,
    'bubble.scaleX': ({ breath }) => 0.5 + 0.7 * breath,
    'bubble.scaleY': ({ breath }) => 0.5 + 0.7 * breath,
    'arm.angle': ({ x }) => -Math.max(x, 0),
    'cock.angle': ({ flow }) => flow * 0.3,
  },
  limbs: [
    {
      name: 'trunk',
      joint: [60, 0],
      draw: all(
        form(
          quilt,
          '-90,-500 -60,-620 40,-690 160,-670 240,-580 270,-420 290,-240 284,-80 240,-4 100,8 -50,4 -110,-60 -120,-220 -110,-380',
          {
            ink: 3.4,
            shade: 44,
            on: all(
              ...[
                [-70, -80],
                [20, -60],
                [110, -90],
                [210, -60],
                [-60, -180],
                [150, -190],
                [250, -180],
                [210, -290],
                [240, -400],
                [40, -160],
                [210, -520],
                [110, -290],
              ].map(([x, y], index) => square(x, y, index)),
            ),
            folds: '170,-560 200,-420 180,-280 / 120,-250 80,-140 90,-40 / -60,-260 -40,-130 -60,-30',
          },
        ),
        form(lining, '-112,-470! -96,-600 -10,-680 100,-676 180,-600 190,-480 130,-390 50,-350 -40,-360 -100,-410!', {
          ink: 3.2,
          shade: 16,
        }),
        form(flat(0x3a1f3c), '-84,-500 -60,-600 20,-650 110,-630 160,-550 150,-460 70,-400 -20,-410', {
          ink: 2.6,
          shade: 0,
        }),
      ),
    },
    {
      name: 'sock',
      joint: [180, 0],
      draw: at(
        196,
        -8,
        { turn: -8 },
        form(lining, '-70,-8 -84,-50 -50,-80 0,-76 40,-66 56,-30 40,4 -20,10', { ink: 3.2, shade: 12 }),
        line('#c8627e', 'M-30-78Q-44-40-34 6M-8-78Q-22-40-12 8M16-72Q4-36 12 8', 9),
        form(skin, oval(-74, -34, 20, 17), { ink: 2.8, shade: 4 }),
      ),
    },
    {
      name: 'head',
      joint: [60, -400],
      draw: all(
        form(hair, '-80,-480 -96,-580 -30,-660 70,-670 150,-600 164,-500 130,-420! 100,-440 -40,-440 -60,-410!', {
          ink: 3.2,
          shade: 16,
        }),
        form(hair, '30,-650 20,-710 60,-740 100,-716 96,-660 60,-640', { ink: 3, shade: 8 }),
        cord('#e9bf5e', '0,-700 124,-676', 6),
        form(skin, '-72,-500 -66,-570 -10,-620 60,-622 120,-580 134,-500 100,-430 30,-400 -40,-424', {
          ink: 3.2,
          shade: 20,
        }),
        glow(0xff7a9a, -34, -462, 30, 0.7),
        glow(0xff7a9a, 94, -462, 32, 0.7),
        form(flat(0x5a2448), '-2,-460! 20,-468 46,-460! 44,-430 20,-420 2,-434', { ink: 2.8, shade: 0 }),
        line('#b9e4f2', '30,-426 34,-400 28,-384', 6),
        claw(-2, -600, -24, 1.5),
        claw(94, -604, 16, 1.5),
      ),
    },
    {
      name: 'mask',
      parent: 'head',
      joint: [60, -540],
      hurt: 'goes',
      draw: all(
        form(
          silk,
          '-80,-540! -60,-576 0,-572 30,-556 60,-572 120,-576 142,-540! 124,-496 70,-490 34,-512 -4,-490 -60,-494',
          { ink: 3.2, shade: 10, hem: true, hemWidth: 7 },
        ),
        // Eyes that are painted on her sleeping mask: whoever looks, she is awake.
        ...[-22, 84].flatMap(x => [
          patch('#fffdf2', oval(x, -534, 26, 20)),
          patch('#2a1f26', oval(x - 5, -532, 11, 13)),
          patch('#fffdf2', oval(x - 9, -538, 4)),
          line('#fffdf2', `${x - 26},-560 ${x},-568 ${x + 26},-560`, 5),
        ]),
      ),
    },
    {
      name: 'awake',
      parent: 'head',
      joint: [60, -540],
      hurt: 'appears',
      draw: all(
        wince(-22, -534, 28, skin),
        eye(84, -534, 32, { white: '#ffe0d8', iris: '#c8324c', pupil: 0.2, lid: skin, drop: 0.3, slant: -14 }),
        form(silk, '-70,-620! -20,-650 60,-656 130,-626! 120,-596 60,-610 -10,-606 -66,-590!', { ink: 3, shade: 8 }),
      ),
    },
    {
      name: 'bubble',
      parent: 'head',
      joint: [18, -478],
      draw: form(shades(0xffffff, 0xc4ecf6, 0x86c0dc), oval(-14, -450, 36), {
        ink: 2.6,
        shade: 8,
        shine: oval(-26, -464, 9, 6),
      }),
    },
    { name: 'arm', joint: [20, -330] },
    {
      name: 'cock',
      parent: 'arm',
      joint: [-90, -316],
      draw: all(
        form(
          green,
          '-230,-180! -290,-230 -300,-310 -270,-340! -262,-280 -240,-260! -250,-320 -226,-340! -210,-260 -196,-200!',
          { ink: 3, shade: 10 },
        ),
        cord('#eab03a', '-210,-70 -214,-4 -250,2 / -214,-4 -180,2 / -170,-70 -164,-4 -200,4 / -164,-4 -134,4', 9),
        form(
          feathers,
          '-250,-200 -262,-130 -220,-70 -160,-66 -124,-120 -120,-200 -130,-290 -170,-310 -200,-280 -210,-220',
          {
            ink: 3.2,
            shade: 20,
            folds: '-180,-280 -170,-250 / -150,-270 -144,-240 / -170,-230 -160,-200',
          },
        ),
        form(green, '-240,-180 -200,-200 -160,-170 -170,-120! -190,-130 -200,-104! -220,-120 -236,-110!', {
          ink: 2.8,
          shade: 8,
        }),
        form(comb, '-196,-340! -214,-380 -180,-376 -176,-410 -150,-390 -130,-412 -118,-376 -100,-370! -120,-340', {
          ink: 3,
          shade: 5,
        }),
        form(feathers, '-200,-320 -186,-356 -140,-360 -110,-330 -116,-290 -160,-276 -196,-290', {
          ink: 3.2,
          shade: 10,
        }),
        eye(-150, -328, 16, { pupil: 0.3, lid: feathers, drop: 0.1 }),
        line('#2a1f26', '-172,-352! -132,-340!', 6),
        form(beak, '-116,-336! -60,-318! -116,-296!', { ink: 2.8, shade: 4 }),
        form(comb, '-122,-296 -106,-280 -112,-250 -130,-256', { ink: 2.8, shade: 4 }),
      ),
    },
    {
      name: 'hand',
      parent: 'arm',
      joint: [20, -330],
      draw: all(
        form(skin, '40,-330,70 -20,-290,62 -70,-314,52', { ink: 3.2, shade: 12 }),
        at(-72, -316, { scale: 1.6 }, fist(skin)),
        form(gold, 'M-16-338L14-352L26-292L-4-278z', { ink: 2.8, shade: 5 }),
      ),
    },
  ],
};
