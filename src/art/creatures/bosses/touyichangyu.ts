/*
 * Builds one boss as plain data: a list of named limbs with their drawings, and joints that turn
 * pose values such as breath, flow and nod into movement. The idle cycle supplies the pose, and
 * each joint key picks a limb by name and then a channel, so 'hair.x' stops matching if the limb
 * is renamed. Child limbs follow their parent in the list and write their points in the same
 * whole-figure coordinates, where up is negative y. The constants ahead of the export are read
 * while the record is being built, so they have to be declared before it.
 */
import { blinking } from '../../figures/poses';
import { eye } from '../../ink/beast';
import { crack, wince } from '../../ink/giants';
import { all, at, cord, flat, form, glow, line, patch } from '../../ink/marks';
import { fluffy } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Creature } from '../Creature';
import { heavy } from '../heavy';

/**
 * Three tones ordered from lightest to darkest, an order the other palettes here keep too. This
 * one fills the large mass of hair.
 */
const cloud = shades(0xb9c4e6, 0x5f6ea8, 0x272f60);
/**
 * Lighter than the hair colour at each of its three steps, so the smaller puff laid over the hair
 * stands out from it.
 */
const pale = shades(0xe6ecfa, 0x98a6d2, 0x4f5c94);
/**
 * Shared by the gown, the stream, the surface inside the jar's mouth and the flood, so a change
 * here recolours all four together. They don't move alike: at breath 1 the stream widens by 12
 * percent and the gown by only 2.
 */
const water = shades(0xe8fbff, 0x8fcbe8, 0x3a7cb4);
/**
 * Used for the head, both arms and hands, and also passed as the lid colour of the eyes and to the
 * wince, so that a closed eye matches the face around it.
 */
const skin = shades(0xf2fdff, 0xbfe6f4, 0x7fb4d4);
/**
 * Colours the jar and the hull of the boat. The jar is drawn upright around its own origin and
 * then turned by 152, which tips its mouth, at local y -112, down towards the stream that starts
 * at y -330.
 */
const jar = shades(0xffd8a8, 0xc07a4c, 0x6a3430);
/**
 * The darkest tone is written out again as '#6b4a34' for the pits in the cork, so change both
 * together.
 */
const cork = shades(0xf0d8a8, 0xb98e5c, 0x6b4a34);
/**
 * Serves both the passenger's body and the lids of its two eyes, which sit on the body's upper
 * edge.
 */
const frog = shades(0xd6f08a, 0x7fb43c, 0x3a6a30);
const leaf = shades(0xb6e0a0, 0x4f9a68, 0x1f5048);
/**
 * Blue outline for the watery parts and the skin, in place of the default line. It is spread first
 * in each options object, so a later key wins: the head spreads it and then sets ink to 3.4,
 * keeping the colour but not the width of 3.
 */
const soft = { line: '#2f5f98', ink: 3 } as const;

/**
 * One drawing used twice, in the head and in the lids limb, whose parent is the head, so the two
 * stay aligned when the head nods. The wince repeats the first eye's centre, -90, -480, with a
 * slightly larger size of 45 against 42. Move that eye and the wince has to move with it.
 */
const eyes = all(
  eye(-90, -480, 42, { iris: '#3f7fd0', pupil: 0.3, look: [-0.1, 0.1], lid: skin, drop: 0 }),
  eye(34, -482, 47, { iris: '#3f7fd0', pupil: 0.28, look: [-0.2, 0.1], lid: skin, drop: 0 }),
);

/**
 * Each x gives a long stroke, a gap and a short stroke. The distance from index 5, the middle of
 * eleven, lowers the outer ones, and the two remainders break up the regularity. Index 0 starts at
 * -330 + 110 + 0 = -220, runs 90 down to -130, skips 26 and ends at -70; index 5 starts at -298
 * and runs 106. Adding or removing an x moves the middle, so the 5 must change too. Every piece
 * opens with an absolute M, which is why joining without a separator works.
 */
const streaks = [-210, -170, -128, -84, -40, 6, 52, 96, 140, 184, 222]
  .map(
    (x, index) => `M${x} ${-330 + Math.abs(index - 5) * 22 + (index % 3) * 16}l-8 ${90 + (index % 4) * 16}m-4 26l-3 34`,
  )
  .join('');

/** 头一场雨 is the first rain that ever fell, and hasn't learned to stop. She has been given a cork; it is too small. */
export const touyichangyu: Creature = {
  build: 'spirit',
  scale: 0.305,
  face: [-30, -460],
  // Falls.
  idle: blinking(1.6, { flow: -4 }, { breath: 1, flow: 4, nod: 3 }),
  joints: {
    ...heavy(0.3, 'sea'),
    'streaks.y': ({ breath }) => -9 * breath,
    'gown.scaleX': ({ breath }) => 1 + 0.02 * breath,
    'stream.scaleX': ({ breath }) => 1 + 0.12 * breath,
    'hair.x': ({ flow }) => flow * 0.5,
    'hair.scaleY': ({ breath }) => 1 + 0.02 * breath,
    'head.angle': ({ nod }) => nod,
    'boat.y': ({ breath }) => 4 * breath,
    'boat.angle': ({ flow }) => flow,
    'jar.angle': ({ flow, offArm }) => flow * 0.3 + offArm * 0.1,
    'arm.angle': ({ x, nod }) => nod - x * 0.6,
  },
  limbs: [
    {
      name: 'rainbow',
      joint: [0, -500],
      hurt: 'appears',
      draw: all(
        ...['#e8604c', '#f6c24a', '#7fc46a', '#5a9ae0'].map((color, index) =>
          line(
            color,
            `M${-284 + index * 17}-300C${-270 + index * 14}-${970 - index * 22} ${270 - index * 14}-${970 - index * 22} ${284 - index * 17}-300`,
            18,
          ),
        ),
      ),
    },
    {
      name: 'gown',
      joint: [0, 0],
      draw: all(
        form(
          water,
          '-80,-400! 80,-400! 170,-300 226,-160 244,-20! 190,-50 150,-10! 100,-50 50,-6! 0,-50 -50,-6! -104,-50 -150,-10! -194,-50 -244,-20! -226,-170 -166,-310',
          {
            ...soft,
            shade: 40,
            shine: '-190,-150 -150,-270 -110,-330 -150,-200',
          },
        ),
      ),
    },
    { name: 'streaks', joint: [0, -200], draw: line('#ffffff', streaks, 8, 0.8) },
    {
      name: 'stream',
      joint: [230, -260],
      draw: form(water, '206,-330! 262,-330! 276,-200 272,-100 284,0! 190,4! 210,-100 214,-220', {
        ...soft,
        shade: 10,
        folds: '232,-300 240,-200 236,-100 / 254,-280 258,-180',
      }),
    },
    {
      name: 'jar',
      joint: [150, -420],
      draw: all(
        form(skin, '70,-380,60 140,-340,56 170,-400,50', { ...soft, shade: 10 }),
        at(
          206,
          -450,
          { turn: 152 },
          form(jar, '-40,-110! 40,-110! 36,-84 84,-40 88,30 50,96 -50,96 -88,30 -84,-40 -36,-84', {
            ink: 3.4,
            shade: 24,
            shine: '-66,20 -70,-30 -40,-60 -50,-10',
            on: line('#e9bf5e', 'M-100-20C-40 0 40 0 100-20M-100 44C-40 64 40 64 100 44', 12),
          }),
          form(jar, oval(0, -112, 50, 15), { ink: 3, shade: 0 }),
          form(water, oval(0, -114, 38, 9), { ink: 2.4, shade: 0 }),
          form(
            gold,
            'M-86-10C-120-20-120 40-84 40L-82 26C-100 22-100-2-84 2zM86-10C120-20 120 40 84 40L82 26C100 22 100-2 84 2z',
            { ink: 2.6, shade: 4 },
          ),
        ),
        form(skin, '150,-430 166,-456 196,-452 200,-424 176,-408', { ...soft, shade: 5 }),
      ),
    },
    {
      name: 'jarCrack',
      parent: 'jar',
      joint: [150, -420],
      hurt: 'appears',
      draw: crack('170,-530! 200,-490! 176,-450! 220,-410! 200,-370!', 9),
    },
    {
      name: 'head',
      joint: [-10, -370],
      draw: all(
        form(skin, '-168,-460 -150,-550 -80,-600 30,-600 110,-550 132,-460 100,-380 20,-336 -60,-336 -136,-384', {
          ...soft,
          ink: 3.4,
          shade: 26,
        }),
        glow(0xff8fae, -128, -410, 32, 0.7),
        glow(0xff8fae, 86, -410, 34, 0.7),
        form(flat(0x2f4f8c), oval(-26, -392, 19, 24), {
          ink: 3,
          shade: 0,
          on: patch('#ff9aa8', oval(-26, -372, 16, 10)),
        }),
        line('#2f4f8c', '-130,-536 -100,-552 -70,-550 / 10,-552 44,-556 76,-540', 9),
        eyes,
      ),
    },
    { name: 'lids', parent: 'head', joint: [-10, -370], draw: eyes },
    { name: 'wince', parent: 'head', joint: [-10, -370], hurt: 'appears', draw: wince(-90, -480, 45, skin) },
    {
      name: 'hair',
      parent: 'head',
      joint: [-10, -560],
      draw: all(
        form(
          cloud,
          fluffy(
            '-240,-540 -220,-640 -140,-700 -20,-730 100,-700 180,-630 190,-540 130,-560 60,-600 -20,-590 -100,-600 -170,-560 -190,-500',
            78,
          ),
          { ink: 3.4, shade: 26 },
        ),
        form(pale, fluffy('-120,-680 -80,-740 0,-756 70,-730 90,-680 0,-660', 56), { ink: 3, shade: 14 }),
        form(gold, 'M20-700L-30-636H-2L-26-584L44-656H12L46-700z', { ink: 3, shade: 5 }),
      ),
    },
    {
      name: 'arm',
      joint: [-120, -370],
      draw: all(
        form(skin, '-90,-380,60 -170,-320,56 -226,-360,50', { ...soft, shade: 10 }),
        form(cork, 'M-268-440H-214L-222-384H-260z', {
          ink: 3,
          shade: 7,
          on: patch('#6b4a34', `${oval(-250, -420, 4)}${oval(-232, -404, 4)}${oval(-240, -428, 3)}`),
        }),
        form(skin, '-256,-384 -270,-360 -250,-338 -220,-340 -204,-366 -220,-388', {
          ...soft,
          shade: 5,
          folds: '-250,-366 -236,-360 -222,-368',
        }),
      ),
    },
    { name: 'sea', joint: [0, 0] },
    {
      name: 'boat',
      parent: 'sea',
      joint: [-140, 0],
      draw: all(
        form(frog, '-190,-56 -186,-90 -160,-100 -130,-96 -110,-70 -116,-40 -180,-36', { ink: 3, shade: 8 }),
        eye(-174, -100, 13, { pupil: 0.44, lid: frog, drop: 0.3 }),
        eye(-142, -102, 13, { pupil: 0.44, lid: frog, drop: 0.3 }),
        line('#2a1f26', '-180,-74 -158,-66 -134,-76', 5),
        cord('#4f8a4c', '-112,-60 -100,-120 -118,-160', 6),
        form(leaf, '-200,-140! -170,-180 -110,-190 -60,-170 -40,-130! -80,-144 -120,-134 -160,-150!', {
          ink: 3,
          shade: 8,
          folds: '-118,-186 -120,-140 / -118,-186 -170,-150 / -118,-186 -70,-146',
        }),
        form(jar, '-236,-50! -60,-50! -80,-6 -140,4 -210,-4!', {
          ink: 3,
          shade: 9,
          hem: '-236,-50! -60,-50!',
          hemWidth: 10,
        }),
      ),
    },
    {
      name: 'flood',
      parent: 'sea',
      joint: [0, 0],
      draw: form(
        water,
        '-280,-14! -230,-30 -190,-10 -140,-26 -90,-8 -30,-26 20,-8 80,-26 130,-8 190,-26 240,-8 290,-20! 270,14 0,24 -260,14',
        { ...soft, shade: 0 },
      ),
    },
  ],
};
