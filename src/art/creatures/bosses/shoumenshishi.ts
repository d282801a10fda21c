/*
 * Assembles a stone lion on two pedestals as a Creature record, using small helper functions for
 * the shapes that repeat. The helpers are called while the module loads, so the palettes and
 * functions must stand above their first use. In the idle timeline breath does the sagging: at
 * breath 1 the legs scale to 1.015 wide and 0.96 high while trunk and head shift by -7 and -8, and
 * at -0.3 all of these swing slightly the other way. Trunk, legs and head are separate limbs
 * without a parent, so these amounts have to be tuned together or gaps open between them.
 */
import { claw, eye } from '../../ink/beast';
import { crack, fangs, wince } from '../../ink/giants';
import { all, at, flat, form, line, type Part, patch } from '../../ink/marks';
import { sign } from '../../ink/signs';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Creature } from '../Creature';
import { heavy } from '../heavy';

/**
 * The main material: legs, paws, trunk, head, the base of the tail and the pedestal shafts. The
 * eyelids and the wince take it too, so that a closed eye blends into the face.
 */
const stone = shades(0xf6ead4, 0xbcaa92, 0x6c5a58);
/**
 * A lighter stone for whatever is carved in relief: curls, brows, nose, tail tuft, the ball in the
 * mouth, and the top and bottom slabs of the pedestals.
 */
const pale = shades(0xfffaec, 0xd9c9ae, 0x94806e);
/**
 * A single patch on one flank uses this. It is drawn in the trunk limb, so it moves with the body.
 */
const moss = shades(0xc3d86f, 0x7ba043, 0x3f6632);
/**
 * For the collar band, which shares a limb with the gold bell and therefore swings with it.
 */
const silk = shades(0xf08a6a, 0xc23a2e, 0x741a22);

/**
 * Draws one lock of the mane as a disc with a spiral groove, centred on (x, y). Each point of the
 * groove is a fraction of size, so the spiral fits a disc of whatever size is asked for: at size
 * 46 it starts 23 right of and 13.8 below the centre, and it ends 4.6 left of the centre. The
 * stroke width of 3.4 does not scale, which keeps the carving equally deep on large and small
 * locks.
 */
const curl = (x: number, y: number, size: number): Part =>
  all(
    form(pale, oval(x, y, size), { ink: 2.8, shade: size * 0.28 }),
    line(
      '#5f4a48',
      `M${x + size * 0.5} ${y + size * 0.3}C${x + size * 0.1} ${y + size * 0.8} ${x - size * 0.6} ${y + size * 0.4} ${x - size * 0.5} ${y - size * 0.1}C${x - size * 0.4} ${y - size * 0.6} ${x + size * 0.3} ${y - size * 0.5} ${x + size * 0.2} ${y}C${x + size * 0.1} ${y + size * 0.2} ${x - size * 0.1} ${y + size * 0.2} ${x - size * 0.1} ${y}`,
      3.4,
    ),
  );

/**
 * Thirteen locks in a ring around the head, made once and spread into the head limb ahead of the
 * face. Being part of that limb, they need no joint of their own.
 */
const mane = Array.from({ length: 13 }, (_, index) => {
  // The angle in radians. Each step is π / 6.1, about 29.5 degrees, so twelve steps cover about
  // 354 degrees and the last lock lands almost on the first: index 0 sits at (-192, -527) and
  // index 12 at (-192, -510). A change to the count needs a new divisor, or the ring will gap or
  // overlap.
  const turn = (Math.PI * (index - 0.5)) / 6.1 + 0.3;
  // The minus before the cosine starts the ring at the left, and the one before the sine sends it
  // over the top first, since up is negative y: index 3 comes out at (-13, -680). The radii, 176
  // across and 160 up, make it a little wider than tall. Even locks are 54 and odd ones 46, which
  // breaks up the regularity.
  return curl(Math.round(-16 - 176 * Math.cos(turn)), Math.round(-520 - 160 * Math.sin(turn)), index % 2 ? 46 : 54);
});

/**
 * One pedestal, 150 high, standing on y 0 and symmetrical about x. The slabs overhang the shaft,
 * whose half width is 74 against 86 to 98 for them. At x 190 the base spans 92 to 288. The note
 * and the crack are placed in absolute numbers against the right pedestal, so they don't follow if
 * this x changes.
 */
const pedestal = (x: number): Part =>
  all(
    form(pale, `M${x - 86}-150H${x + 86}L${x + 92}-122H${x - 92}z`, { ink: 3, shade: 8 }),
    form(stone, `M${x - 74}-122H${x + 74}V-28H${x - 74}z`, {
      ink: 3,
      shade: 20,
      folds: `M${x - 50}-100H${x + 50}V-50H${x - 50}z`,
    }),
    form(pale, `M${x - 92}-28H${x + 92}L${x + 98} 0H${x - 98}z`, { ink: 3, shade: 8 }),
  );

/**
 * Shapes are given around a local origin with the sole at y 0, and the shift to -150 sets that
 * sole on the pedestal's upper face. The outline is lopsided, from -74 to 62, so the right paw is
 * mirrored to make a matching pair: at -196 it covers -270 to -134, at 196 mirrored 134 to 270.
 * The claws sit inside the same placement and are flipped with it. A different pedestal height
 * needs a different shift here.
 */
const paw1 = (x: number, isMirrored = false): Part =>
  at(
    x,
    -150,
    { isMirrored },
    form(stone, '-66,0! -74,-40 -40,-66 0,-70 46,-60 62,-20 56,0!', {
      ink: 3,
      shade: 16,
      folds: '-44,-6 -46,-30 / -14,-4 -16,-32 / 16,-4 16,-30',
    }),
    ...[-56, -28, 2].map(left => claw(left, 6, -64, 0.9)),
  );

/**
 * Drawn inside the head limb and again by 'lids', which hangs from the head at the same joint;
 * sharing the value keeps both copies aligned. The slants, 14 and -14, oppose each other for the
 * scowl. The wince uses the second eye's centre, (34, -562), at size 46 over 42, so the two need
 * to be moved together.
 */
const eyes = all(
  eye(-92, -560, 36, {
    white: '#fff8dc',
    iris: '#9a5a2a',
    pupil: 0.26,
    look: [-0.2, 0.2],
    lid: stone,
    drop: 0.12,
    slant: 14,
  }),
  eye(34, -562, 42, {
    white: '#fff8dc',
    iris: '#9a5a2a',
    pupil: 0.24,
    look: [-0.2, 0.2],
    lid: stone,
    drop: 0.12,
    slant: -14,
  }),
);

/** 守门石狮 is the left one. The right one went away last year; since then he has kept both sides, and a bad temper. */
export const shoumenshishi: Creature = {
  build: 'beast',
  scale: 0.301,
  face: [-24, -520],
  near: 1.2,
  // His legs slide apart, and he pulls himself up.
  idle: {
    moments: [
      [0, {}],
      [1.9, { breath: 1, nod: 3 }],
      [2, { breath: 1, nod: 3, lids: 1 }],
      [2.1, { breath: 1, nod: 3 }],
      [2.5, { breath: -0.3, nod: -4, flow: 4 }, 'quadOut'],
      [3.2, {}],
    ],
  },
  joints: {
    ...heavy(0.25, 'pedestals'),
    'trunk.y': ({ breath }) => -7 * breath,
    'legs.scaleX': ({ breath }) => 1 + 0.015 * breath,
    'legs.scaleY': ({ breath }) => 1 - 0.04 * breath,
    'head.y': ({ breath }) => -8 * breath,
    'head.angle': ({ x, nod }) => nod - x * 0.2,
    'tail.angle': ({ flow, nod }) => flow * 2 - nod * 2,
    'bell.angle': ({ flow, nod }) => nod * 2 + flow * 2,
    'note.angle': ({ flow }) => flow,
  },
  limbs: [
    {
      name: 'tail',
      joint: [90, -340],
      draw: all(
        form(stone, '90,-330,50 180,-370,44 230,-440,36', { ink: 3, shade: 10 }),
        form(pale, '200,-430! 180,-500 230,-560 226,-620! 270,-580 290,-520 300,-560! 306,-470 270,-410 226,-400', {
          ink: 3,
          shade: 14,
          folds: '236,-430 236,-490 250,-540 / 262,-430 276,-480',
        }),
      ),
    },
    { name: 'pedestals', joint: [0, 0], draw: all(pedestal(-190), pedestal(190)) },
    {
      name: 'note',
      parent: 'pedestals',
      joint: [190, -120],
      draw: all(
        at(
          196,
          -76,
          { turn: 6 },
          form(shades(0xfffdf2, 0xf6ead0, 0xcdb184), 'M-38-46H38V46H-38z', { ink: 2.6, shade: 6 }),
          sign('出', 0, 2, 0.9),
        ),
        patch('#c23a2b', oval(198, -122, 6)),
      ),
    },
    {
      name: 'split',
      parent: 'pedestals',
      joint: [190, 0],
      hurt: 'appears',
      draw: crack('130,-150! 150,-110! 128,-80! 160,-50! 146,-4! / 150,-110! 190,-96!', 9),
    },
    {
      name: 'legs',
      joint: [0, -150],
      draw: all(
        form(stone, '-20,-360,150 -130,-290,120 -186,-210,104 -192,-176,104', {
          ink: 3.2,
          shade: 24,
          folds: '-150,-300 -110,-270 / -180,-240 -150,-226',
        }),
        form(stone, '20,-360,150 130,-290,120 186,-210,104 192,-176,104', {
          ink: 3.2,
          shade: 24,
          folds: '110,-300 150,-270',
        }),
        paw1(-196),
        paw1(196, true),
      ),
    },
    {
      name: 'trunk',
      joint: [0, -340],
      draw: all(
        form(stone, '-130,-420 -60,-470 60,-470 130,-420 134,-320 90,-240 0,-206 -90,-240 -134,-320', {
          ink: 3.4,
          shade: 30,
          folds: '-60,-270 0,-250 60,-270 / -44,-240 0,-226 44,-240',
        }),
        form(moss, '70,-420 120,-420 136,-340 124,-280! 110,-300 100,-270! 90,-320 70,-340', { ink: 2.6, shade: 6 }),
      ),
    },
    {
      name: 'head',
      joint: [-10, -380],
      draw: all(
        ...mane,
        form(stone, '-170,-500 -160,-600 -90,-666 20,-670 110,-620 140,-520 110,-410 30,-360 -70,-360 -146,-410', {
          ink: 3.4,
          shade: 30,
        }),
        form(flat(0x4a2430), '-136,-450! -30,-470 106,-454! 90,-390 20,-366 -60,-366 -120,-396', {
          ink: 3,
          shade: 0,
          on: patch('#c8645c', '-60,-360 -40,-400 20,-400 50,-370 0,-340'),
        }),
        form(pale, oval(-12, -404, 26), { ink: 2.8, shade: 9 }),
        fangs(-130, -452, 102, -454, 6, 30),
        form(stone, '-150,-470 -110,-506 -40,-516 40,-516 100,-500 124,-466! 60,-450 0,-464 -40,-450 -100,-448!', {
          ink: 3,
          shade: 12,
        }),
        form(pale, '-74,-500 -70,-540 -30,-556 10,-540 16,-500 -30,-486', { ink: 3, shade: 10 }),
        patch('#4a3436', `${oval(-48, -504, 9, 7)}${oval(-10, -504, 9, 7)}`),
        eyes,
      ),
    },
    { name: 'lids', parent: 'head', joint: [-10, -380], draw: eyes },
    {
      name: 'wince',
      parent: 'head',
      joint: [-10, -380],
      hurt: 'appears',
      draw: all(wince(34, -562, 46, stone), crack('110,-640! 80,-610! 100,-590! 70,-560!', 8)),
    },
    {
      name: 'brows',
      parent: 'head',
      joint: [-10, -380],
      draw: all(
        form(pale, '-150,-620! -110,-640 -60,-616 -34,-576! -70,-590 -110,-596 -150,-588!', { ink: 3, shade: 6 }),
        form(pale, '-24,-576! 10,-620 60,-646 110,-624! 106,-592! 60,-600 10,-590!', { ink: 3, shade: 6 }),
      ),
    },
    {
      name: 'bell',
      joint: [-10, -370],
      draw: all(
        form(silk, '-116,-370! -60,-344 -10,-336 50,-344 104,-372! 108,-346! 50,-316 -10,-308 -70,-316 -122,-344!', {
          ink: 3,
          shade: 6,
        }),
        form(gold, oval(-10, -290, 36), { ink: 3, shade: 10, shine: oval(-22, -302, 8, 6) }),
        line('#5a3a14', 'M-40-286H20M-10-282V-260', 5),
      ),
    },
  ],
};
