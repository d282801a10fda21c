/*
 * Describes a turtle boss with a stack of books on its back and a lens before one eye, as a data
 * object built at load. Two helpers draw what repeats, the books and the legs, and the limb list
 * runs from the books at the back to the lens in front. The joint formulas read breath, nod and
 * flow from the idle track. The neck carries the head and the lens as separate children, so a nod
 * turns them by different amounts, while eyes, lids and brows go with the head.
 */
import { claw, eye } from '../../ink/beast';
import { crack } from '../../ink/giants';
import { all, at, cord, form, line, type Part, patch } from '../../ink/marks';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Creature } from '../Creature';
import { heavy } from '../heavy';

/**
 * Covers the legs, neck, head, lids and the hand with the lens. That forearm and its fingers
 * belong to the lens limb, not to the trunk, so they move with what they hold.
 */
const skin = shades(0xdbe6a8, 0x8fa35c, 0x45583a);
/**
 * For the underside of the trunk. It is listed before the shell, and its straight top edge at
 * about -150 to -140 lies behind the shell's rim, which hides the seam.
 */
const belly = shades(0xfff4cf, 0xe8d59a, 0xb0935a);
/**
 * The rim is written twice in the trunk: as the last points of the shell's outline and again as
 * its hem, from 290,-136 to -124,-140. Move one alone and the band leaves the edge.
 */
const shell = shades(0xc9a878, 0x7e5c42, 0x3d2a2c);
/**
 * Paper of the closed volumes and of the open book on top. The open book is two shapes, the cover
 * first and the pages after it and a little higher: near x 60 their lower edges are at -674 and
 * -686, so the cover shows as a rim.
 */
const page = shades(0xfffef4, 0xf2e6c8, 0xc0a87c);
/**
 * Shared by the beard and the brows. The beard is part of the head, but the brows are a limb of
 * their own after the lids, so they stay in front when the eyes close.
 */
const beard = shades(0xffffff, 0xe9edf0, 0xa2aebd);
/**
 * Book colours taken in turn: volume picks one with index % 3, so the five closed books get 0, 1,
 * 2, 0, 1. The 3 is fixed there: a fourth colour would go unused, and with fewer than three some
 * books would get undefined. The open book takes entry 1 directly.
 */
const covers = [
  shades(0x86a2d4, 0x3f5a98, 0x1f2f60),
  shades(0xd98a6c, 0x9c4234, 0x561c24),
  shades(0x8fc0a4, 0x42805f, 0x1d4a40),
];

/**
 * The second eye is four times the first, 68 against 17, and shows as if magnified. The glass and
 * rim of the lens are centred on the same -86, -486, so they have to be moved by hand with it.
 * With nod at 6 the head turns 4.8 and the lens 1.2, so the eye slides a little inside the rim.
 * The eyes and lids limbs share this part, their parent and their joint, which keeps them aligned.
 */
const eyes = all(
  eye(-206, -488, 17, { pupil: 0.5, look: [0.3, 0.2], lid: skin, drop: 0.35 }),
  eye(-86, -486, 68, { white: '#fffdf0', iris: '#7d9a3c', pupil: 0.24, look: [0.12, 0.1], lid: skin, drop: 0.3 }),
);

/**
 * Draws one book around the middle of its bottom edge. With wide 240 and high 66 the cover runs
 * from -120 to 120 and up to -66. The pages run from -124 to 98 and from -9 to -57, so they stick
 * out on the left and leave 22 of cover on the right. Keep high above 18, or the pages turn inside
 * out. In the stack a book starts 2 to 4 units below the top of the one under it, which closes the
 * gaps: the first ends at -416 and the next starts at -414.
 */
const volume = (x: number, y: number, wide: number, high: number, turn: number, index: number): Part =>
  at(
    x,
    y,
    { turn },
    form(covers[index % 3], `M${-wide / 2} 0V${-high}H${wide / 2}V0z`, { ink: 3, shade: 8 }),
    form(page, `M${-wide / 2 - 4}-9V${-high + 9}H${wide / 2 - 22}V-9z`, {
      ink: 2.2,
      shade: 0,
      folds: `M${-wide / 2} ${-high / 2}H${wide / 2 - 26}M${-wide / 2} ${-high / 2 + 9}H${wide / 2 - 26}M${-wide / 2} ${-high / 2 - 9}H${wide / 2 - 26}`,
    }),
  );

/**
 * Draws a leg with three claws, standing on the ground line at 0. For x = 216 the claws are at
 * 168, 192 and 216, towards the side the head is on. The sole starts and ends at -4 with its curve
 * handles at 8, so it dips to about 5. The top is a straight cut at -110, covered by the belly
 * because the trunk is listed after the legs. In the path a minus sign also separates two numbers,
 * so a positive value needs a space before it.
 */
const stump = (x: number): Part =>
  all(
    form(
      skin,
      `M${x - 46}-110C${x - 56}-50 ${x - 64}-20 ${x - 62}-4C${x - 30} 8 ${x + 30} 8 ${x + 50}-4C${x + 54}-40 ${x + 50}-80 ${x + 50}-110z`,
      {
        ink: 3,
        shade: 20,
        folds: `M${x - 30}-60q20 8 40-2M${x - 34}-44q20 8 40-2`,
      },
    ),
    ...[-48, -24, 0].map(left => claw(x + left, 0, -70, 0.8)),
  );

/** 校书老鼋 has carried a book and mended its mistakes for eight hundred years. After the last he found one on page one. */
export const jiaoshulaoyuan: Creature = {
  build: 'beast',
  scale: 0.306,
  face: [-130, -470],
  near: 1.15,
  // Draws his head in, and comes out again: there is another one.
  idle: {
    moments: [
      [0, {}],
      [1.6, { breath: 1, nod: -3 }],
      [1.75, { breath: 1, nod: -3, lids: 1 }],
      [1.9, { breath: 1, nod: -3 }],
      [2.8, { nod: 6, flow: 3 }],
      [4, {}],
    ],
  },
  joints: {
    ...heavy(0.22),
    'trunk.scaleY': ({ breath }) => 1 + 0.015 * breath,
    'books.angle': ({ flow, lean }) => flow * 0.7 - lean * 0.3,
    'neck.x': ({ breath }) => 5 * breath,
    'neck.angle': ({ x, nod, breath }) => nod * 0.6 - breath * 3 - x * 0.25,
    'head.angle': ({ nod }) => nod * 0.8,
    'lens.angle': ({ nod }) => nod * 0.2,
  },
  limbs: [
    {
      name: 'books',
      joint: [110, -350],
      hurt: -8,
      draw: all(
        volume(112, -350, 240, 66, -2, 0),
        volume(100, -414, 226, 58, 3, 1),
        volume(118, -468, 232, 70, -3, 2),
        volume(96, -536, 210, 56, 2, 0),
        volume(112, -590, 216, 62, -5, 1),
        cord('#e2b458', '60,-340 66,-480 58,-656', 8),
        cord('#e2b458', '168,-340 160,-480 166,-650', 8),
        form(
          covers[1],
          '-10,-660! 60,-690 110,-668! 160,-700 230,-676! 232,-664! 160,-684 112,-650! 60,-674 -10,-646!',
          { ink: 2.8, shade: 0 },
        ),
        form(page, '-4,-668! 58,-706 110,-676! 158,-714 224,-684! 160,-696 112,-660! 60,-686', { ink: 2.4, shade: 0 }),
      ),
    },
    { name: 'legs', joint: [0, 0], draw: all(stump(216), stump(-30)) },
    {
      name: 'trunk',
      joint: [80, -40],
      draw: all(
        form(belly, '-100,-150! -90,-80 0,-46 120,-40 250,-66 280,-140!', {
          ink: 3,
          shade: 16,
          folds: '-40,-110 -36,-70 / 60,-100 62,-50 / 170,-100 168,-54',
        }),
        form(shell, '-124,-140! -118,-240 -40,-340 90,-384 210,-346 280,-240 290,-136! 180,-108 80,-100 -30,-108', {
          ink: 3.4,
          shade: 36,
          shine: '-90,-220 -60,-280 0,-330 -40,-270',
          hem: '290,-136! 180,-108 80,-100 -30,-108 -124,-140!',
          hemWidth: 28,
          folds:
            '-30,-330 10,-270! 100,-270! 140,-350 / 10,-270! -30,-200! 20,-130 / 100,-270! 150,-200! 110,-130 / -30,-200! -116,-210 / 150,-200! 230,-220! 270,-240 / 230,-220! 210,-330',
        }),
        line(
          '#c8382c',
          `${oval(56, -214, 34, 26)}M90-230L150-250M-70-170L-30-150L-62-146M180-170C200-190 214-160 230-180`,
          6,
        ),
      ),
    },
    {
      name: 'neck',
      joint: [-60, -180],
      draw: form(skin, '-40,-170,120 -110,-230,118 -134,-330,112 -120,-420,120', {
        ink: 3.2,
        shade: 20,
        folds: '-150,-260 -110,-250 -70,-270 / -180,-310 -130,-296 -90,-310 / -180,-350 -130,-338 -86,-350',
      }),
    },
    {
      name: 'head',
      parent: 'neck',
      joint: [-110, -400],
      draw: all(
        form(
          skin,
          '-292,-446 -270,-486 -240,-530 -190,-584 -110,-600 -30,-576 12,-510 6,-430 -40,-380 -120,-360 -210,-372 -270,-400',
          {
            ink: 3.4,
            shade: 30,
            folds: '-150,-580 -110,-588 -70,-580 / -160,-566 -110,-574 -60,-564',
          },
        ),
        patch('#3f4c30', `${oval(-276, -452, 6, 5)}${oval(-256, -458, 6, 5)}`),
        line('#2a1f26', '-284,-420 -230,-404 -180,-402 -140,-388', 6),
        form(beard, '-230,-400! -200,-390 -150,-390! -160,-330 -200,-280 -214,-220! -236,-290 -250,-340', {
          ink: 2.8,
          shade: 10,
          folds: '-200,-380 -206,-320 -212,-270 / -220,-380 -226,-330',
        }),
        cord('#c8382c', '-10,-560 60,-620', 8),
        form(gold, 'M50-606L66-622L88-634L76-612L62-598z', { shade: 3 }),
      ),
    },
    { name: 'eyes', parent: 'head', joint: [-110, -400], draw: eyes },
    { name: 'lids', parent: 'head', joint: [-110, -400], draw: eyes },
    {
      name: 'brows',
      parent: 'head',
      joint: [-110, -400],
      draw: form(beard, '-250,-520! -226,-546 -190,-540! -176,-500 -186,-470! -204,-514!', { ink: 2.6, shade: 5 }),
    },
    {
      name: 'lens',
      parent: 'neck',
      joint: [10, -200],
      draw: all(
        form(gold, 'M-44-416L-26-424L22-300L2-292z', { ink: 2.8, shade: 6 }),
        patch('#d8f4ff', oval(-86, -486, 84), 0.16),
        line('#2a1f26', oval(-86, -486, 88), 20),
        line('#dfa944', oval(-86, -486, 88), 14),
        line('#fff0b8', 'M-160-532C-146-558-120-572-96-574', 5),
        line('#fffef8', 'M-140-500C-136-524-120-540-104-544', 8, 0.8),
        form(skin, '40,-150,90 44,-230,74 20,-300,56', { ink: 3.2, shade: 14 }),
        form(skin, '-16,-330 0,-350 30,-346 48,-320 40,-290 10,-284 -12,-300', {
          ink: 3,
          shade: 8,
          folds: '-8,-326 16,-330 / -8,-310 16,-314',
        }),
      ),
    },
    {
      name: 'splinters',
      parent: 'lens',
      joint: [10, -200],
      hurt: 'appears',
      draw: crack(
        '-150,-540! -104,-506! -120,-476! -70,-450! -60,-410! / -104,-506! -50,-530! -20,-520! / -70,-450! -20,-466!',
        6,
      ),
    },
  ],
};
