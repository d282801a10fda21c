/*
 * Puts together a lion-dance beast that holds up a strip of red paper, as one Creature record of
 * jointed limbs. Most of the face hangs from the head limb, while the paper is a limb of its own
 * and moves with the arm drawn in it. The jaw is kept apart from the muzzle, so the lower fangs
 * travel with it and the upper ones stay. Its offset uses the absolute value of flow, so a swing
 * either way moves it the same: flow 9 gives -8.1, and x below zero adds to that. The same flow
 * swings the crackers by twice its value and also the tail.
 */
import { claw, eye, fur } from '../../ink/beast';
import { fangs, puff, wince } from '../../ink/giants';
import { all, at, cord, flat, form, glow, line, type Part, patch } from '../../ink/marks';
import { sign } from '../../ink/signs';
import { scales } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Creature } from '../Creature';
import { heavy } from '../heavy';

/**
 * Body, feet and the arm that holds the paper. The arm is drawn in another limb than the body, so
 * the shared palette is what joins them visually.
 */
const hide = shades(0xff9c74, 0xcf3f30, 0x7a1826);
/**
 * All the hair: the fringe round the head, the brows and the tail, and the nose as well. That
 * keeps the golden parts distinct from the red skin.
 */
const mane = shades(0xffe59a, 0xf0a23a, 0xb4541f);
/**
 * A lighter red than the body, for ears, skull, muzzle and jaw. The lids and the wince take it
 * too, so that closed eyes match the skin. The eye drawing reads it at load time, so it can't be
 * moved below.
 */
const face = shades(0xffb48c, 0xdf5a3e, 0x8f2028);
/**
 * Paper red, shared by the held strip and the firecrackers. The characters on the strip are a pale
 * gold and depend on this staying dark enough to read against.
 */
const red = shades(0xf07a5c, 0xc62f2c, 0x7c1420);
/**
 * Used for the one bag form. The coins' gold and the red tie around the neck of the bag come from
 * elsewhere.
 */
const sack = shades(0xf0d8a8, 0xb98e5c, 0x6b4a34);

/**
 * Drawn as part of the muzzle and again by the 'lids' limb. Both hang from the head but at
 * different joints, (-10, -330) and (-10, -260), and line up because no joint function here moves
 * the muzzle or the lids by themselves; adding one would pull the two copies apart. The wince sits
 * on the first eye at (-106, -484), with size 40 over 37, while the soot patch lies beside the
 * second one, so moving either eye affects a hurt drawing too.
 */
const eyes = all(
  eye(-106, -484, 37, {
    white: '#fffbe0',
    iris: '#4f8f3c',
    pupil: 0.26,
    look: [-0.5, 0.15],
    lid: face,
    drop: 0.4,
    slant: 8,
  }),
  eye(38, -492, 46, { white: '#fffbe0', iris: '#4f8f3c', pupil: 0.24, look: [-0.5, 0.1], lid: face, drop: 0.1 }),
);

/**
 * One firecracker around its own centre, 22 wide and 48 high, then tilted and moved into place.
 * The gold bands at both ends start at -12, one unit outside the body's edge at -11, so no red
 * sliver is left beside them. Callers place three rows of two, tilted 28 and -28, with the right
 * one 6 lower. Rows are 38 apart, less than the height, so they overlap into a dense string.
 */
const cracker = (x: number, y: number, turn: number): Part =>
  at(
    x,
    y,
    { turn },
    form(red, 'M-11-24H11V24H-11z', {
      ink: 2.4,
      shade: 5,
      on: patch('#e9bf5e', 'M-12-24H12V-17H-12zM-12 17H12V24H-12z'),
    }),
  );

/**
 * A boat-shaped piece of gold, mirrored about its own x and 88 wide, with raised tips and a hump
 * that peaks near y -29. The options for at() are empty because it needs a shift but no turn. The
 * three in use are listed ahead of the bag in its limb. Two of them reach down to -172 and -168,
 * below the bag's top edge at -176, so they look sunk into it; raising them much would leave them
 * floating.
 */
const ingot = (x: number, y: number): Part =>
  at(
    x,
    y,
    {},
    form(gold, 'M-44-18C-30-10-24-10-20-14C-16-34 16-34 20-14C24-10 30-10 44-18C40 8 26 18 0 18C-26 18-40 8-44-18z', {
      ink: 2.6,
      shade: 8,
    }),
  );

/**
 * Builds the outline in absolute coordinates, adding x to every point instead of using at(), so
 * the claws have to add x themselves. The foot is lopsided, reaching from x - 70 to x + 64 at the
 * base, and both feet face the same way since neither is mirrored. With x -100 and 60 the bases
 * run from -170 to -36 and from -10 to 124, which leaves a gap of 26. The lower curve dips to
 * about y 2, level with the claws. Both feet belong to the trunk limb and move with it.
 */
const foot1 = (x: number): Part =>
  all(
    form(
      hide,
      `M${x - 70}-10C${x - 80}-60 ${x - 40}-100 ${x}-100C${x + 44}-100 ${x + 70}-60 ${x + 64}-10C${x + 30} 6 ${x - 40} 6 ${x - 70}-10z`,
      {
        ink: 3,
        shade: 18,
      },
    ),
    ...[-56, -22, 12].map(left => claw(x + left, 2, -62, 1.1)),
  );

/** 讨债年兽 comes once, at New Year, for the interest. Red paper does not keep him away: he can read. */
export const taozhainianshou: Creature = {
  build: 'beast',
  scale: 0.298,
  face: [-30, -440],
  // Reads, and his jaw falls open and shut as in the dance.
  idle: {
    moments: [
      [0, {}],
      [0.9, { nod: 3, breath: 1 }],
      [1.1, { flow: 9 }, 'quadOut'],
      [1.3, {}],
      [1.5, { flow: 9 }, 'quadOut'],
      [1.7, { nod: -2 }],
      [2.3, { nod: -2, lids: 1 }],
      [2.4, { nod: -2 }],
      [3.2, {}],
    ],
  },
  joints: {
    ...heavy(0.4),
    'tail.angle': ({ flow, breath }) => flow + breath * 6,
    'head.angle': ({ nod, lean }) => nod - lean * 0.1,
    'head.y': ({ breath }) => 3 * breath,
    'jaw.y': ({ x, flow }) => -Math.abs(flow) * 0.9 + Math.min(x, 0) * 0.3,
    'paper.angle': ({ x, nod }) => nod * 0.3 - x * 0.2,
    'crackers.angle': ({ flow, lean }) => flow * 2 - lean,
  },
  limbs: [
    {
      name: 'tail',
      joint: [170, -130],
      draw: form(
        mane,
        '150,-90! 220,-110 250,-180 230,-250 262,-330! 286,-260 300,-290! 306,-190 290,-110 230,-50 160,-50!',
        {
          ink: 3,
          shade: 16,
          folds: '190,-80 250,-110 270,-180 / 260,-220 264,-270',
        },
      ),
    },
    {
      name: 'trunk',
      joint: [0, -40],
      draw: all(
        form(hide, '-150,-290 0,-320 160,-290 210,-170 190,-50 60,-20 -100,-24 -170,-70 -180,-180', {
          ink: 3.2,
          shade: 34,
          on: all(scales(-40, -300, 240, 0), patch('#ffd9a0', '-120,-260 20,-260 60,-140 20,-30 -90,-30 -140,-120')),
          folds: '-120,-150 -50,-140 40,-150 / -116,-110 -50,-98 36,-108 / -100,-70 -50,-60 20,-68',
        }),
        foot1(-100),
        foot1(60),
      ),
    },
    {
      name: 'sack',
      joint: [200, 0],
      draw: all(
        ingot(180, -190),
        ingot(226, -186),
        ingot(202, -212),
        form(sack, '130,-150! 170,-176 240,-176 276,-150! 300,-90 292,-20 250,4 150,4 116,-24 108,-90', {
          ink: 3.2,
          shade: 26,
          folds: '150,-150 140,-110 136,-80 / 250,-150 266,-110 268,-80 / 200,-160 202,-130',
        }),
        cord('#c23a2b', '134,-150 200,-138 274,-150', 8),
        form(gold, `${oval(204, -70, 36)}M192-82V-58H216V-82z`, { ink: 2.6, shade: 8 }),
      ),
    },
    {
      name: 'head',
      joint: [-10, -260],
      draw: all(
        form(
          mane,
          fur(
            '-236,-420 -226,-550 -130,-650 0,-680 130,-646 220,-550 236,-410 196,-270 90,-190 -50,-176 -180,-246',
            34,
            62,
          ),
          {
            ink: 3.2,
            shade: 30,
          },
        ),
        form(face, '-204,-560! -262,-620 -268,-680! -210,-676 -150,-610!', { ink: 3, shade: 8 }),
        form(face, '150,-600! 200,-676 262,-690! 260,-620 200,-550!', { ink: 3, shade: 10 }),
        form(gold, '-40,-610! -50,-690 -16,-750 50,-790! 36,-730 50,-680 50,-610!', {
          ink: 3.2,
          shade: 12,
          folds: '-42,-640 0,-628 46,-640 / -42,-670 0,-658 44,-670 / -30,-704 4,-696 38,-706',
        }),
        form(face, '-196,-420 -176,-550 -80,-620 50,-620 156,-556 186,-430 160,-330 90,-300 -90,-300 -176,-340', {
          ink: 3.2,
          shade: 30,
        }),
      ),
    },
    {
      name: 'jaw',
      parent: 'head',
      joint: [-10, -330],
      draw: all(
        form(face, '-180,-350! -160,-250 -80,-196 30,-196 120,-240 156,-350!', { ink: 3.2, shade: 20 }),
        form(flat(0x5a1420), '-156,-360! -136,-270 -70,-232 20,-232 100,-268 132,-360!', {
          ink: 3,
          shade: 0,
          on: patch('#e8746c', '-90,-230 -70,-280 0,-290 60,-270 70,-220'),
        }),
        fangs(-134, -274, 104, -270, 6, -36),
      ),
    },
    {
      name: 'muzzle',
      parent: 'head',
      joint: [-10, -330],
      draw: all(
        fangs(-164, -364, 140, -364, 7, 44),
        form(
          face,
          '-196,-400 -150,-430 -60,-440 60,-440 146,-420 170,-384! 100,-350 20,-368 -40,-350 -110,-366 -180,-346!',
          {
            ink: 3,
            shade: 12,
          },
        ),
        form(mane, '-110,-420 -96,-456 -50,-462 0,-462 20,-430 0,-404 -46,-396 -96,-400', { ink: 3, shade: 9 }),
        patch('#5a1420', `${oval(-78, -420, 12, 9)}${oval(-12, -422, 13, 9)}`),
        eyes,
      ),
    },
    { name: 'lids', parent: 'head', joint: [-10, -260], draw: eyes },
    { name: 'wince', parent: 'head', joint: [-10, -260], hurt: 'appears', draw: wince(-106, -484, 40, face) },
    {
      name: 'brows',
      parent: 'head',
      joint: [-10, -260],
      draw: all(
        form(mane, '-180,-540! -140,-550 -80,-530 -60,-500! -110,-516 -150,-516!', { ink: 3, shade: 6 }),
        form(mane, '-10,-550! 30,-590 90,-590 130,-560 160,-580! 150,-530 100,-550 40,-556 0,-524!', {
          ink: 3,
          shade: 6,
        }),
      ),
    },
    {
      name: 'crackers',
      parent: 'head',
      joint: [130, -350],
      draw: all(
        line('#e9bf5e', '120,-354 160,-330 176,-270 170,-190', 5),
        ...[-318, -280, -242].flatMap(y => [cracker(156, y, 28), cracker(190, y + 6, -28)]),
        glow(0xffd24a, 170, -180, 40, 0.95),
        patch('#fff8d0', 'M170-206L176-186L196-180L176-174L170-154L164-174L144-180L164-186z'),
      ),
    },
    {
      name: 'soot',
      parent: 'head',
      joint: [-10, -260],
      hurt: 'appears',
      draw: all(
        patch('#2a1f26', '70,-420 110,-450 160,-430 180,-380 150,-340 110,-350 96,-380', 0.75),
        puff(0xd8d2cc, 170, -300, 40),
      ),
    },
    {
      name: 'paper',
      joint: [-150, -200],
      draw: all(
        form(red, '-290,-660! -186,-668! -180,-460 -186,-270! -236,-262 -292,-268! -286,-460', {
          ink: 3,
          shade: 10,
          hem: true,
          hemWidth: 8,
        }),
        sign('出', -237, -606, 1.15, '#ffe08a'),
        sign('入', -236, -514, 1.15, '#ffe08a'),
        sign('平', -236, -424, 1.15, '#ffe08a'),
        sign('安', -236, -332, 1.1, '#ffe08a'),
        form(hide, '-120,-190,110 -200,-190,96 -236,-230,90', { ink: 3.2, shade: 16 }),
        ...[-268, -238, -208].map(x => claw(x, -262, -6, 1.2)),
      ),
    },
  ],
};
