/*
 * Builds the record of a broken sword with a face, standing in a pool, with a sleeve on each side
 * of the guard. Eyes, lids, lashes and the hurt marks hang on the blade and repeat its pivot, so
 * the face turns with the steel; tassel, arms and tears have no parent and answer to the pose
 * through formulas of their own. The sob is a run of quick swings of `nod` between 1.2 and 1.6. At
 * 1.3 the blade turns by 2.1 and the tassel by 7 * 1.2 - 3 = 5.4, so the silk swings wider than
 * the steel.
 */
import { eye } from '../../ink/beast';
import { crack, drop, wince } from '../../ink/giants';
import { all, at, cord, form, glow, line } from '../../ink/marks';
import { sign } from '../../ink/signs';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Creature } from '../Creature';
import { heavy } from '../heavy';

/**
 * Shared by the blade, the eyelids, the wince and the little sword point on the notice in her
 * hand. Lids and wince need the blade's own tones, or a closed eye would stand out as a patch.
 */
const steel = shades(0xffffff, 0xc3d0e6, 0x6a7aa6);
const groove = shades(0xa9b8d6, 0x8496bd, 0x56658f);
/**
 * Red of tassel, sleeves, inlays and the hanging cloth, where two 喜 set 17 to either side of the
 * middle read together as the wedding sign 囍. The tassel's cord cannot take a set of tones and
 * repeats the middle one as `#d23c3c`; change both together.
 */
const silk = shades(0xff9c8c, 0xd23c3c, 0x86182c);
const grip = shades(0x8fb0d8, 0x44689c, 0x22365f);
const paper = shades(0xfffdf2, 0xf6ead0, 0xcdb184);
/**
 * Used for the pool and for the three tears. The tears rise by 8 at breath 1 and sink back as the
 * breath runs out. They are not tied to the blade, so its shaking leaves them hanging straight.
 */
const water = shades(0xf0fbff, 0xb4ddf2, 0x6fa6cc);
/**
 * Outline from the guard down to the break. The lower edge is the broken one: two outer teeth
 * reach y 0, a middle one stops at -54, and the notches between them climb to -104 and -120. The
 * flat top at -480 lies behind the guard, which spans roughly -570 to -452. The groove ends at
 * -190, above the notches, and the hurt crack starts at 108, -240, just outside the right edge, so
 * it seems to run in from there.
 */
const BLADE = '-112,-480! -108,-150! -78,0! -44,-104! -8,-54! 26,-120! 64,0! 102,-170! 112,-480!';

/**
 * Serves both the `eyes` and the `lids` limb. The lashes are drawn elsewhere with fixed points
 * close around these circles, and the wince is set on the first centre, -58, -350, with 36 against
 * 33; all of them have to follow when an eye moves. The option `drop` is a setting of the eye and
 * unrelated to the imported `drop` that draws the tears.
 */
const eyes = all(
  eye(-58, -350, 33, { iris: '#4f7fc0', pupil: 0.3, look: [-0.15, 0.05], lid: steel, drop: 0.08, slant: -10 }),
  eye(44, -350, 39, { iris: '#4f7fc0', pupil: 0.28, look: [-0.15, 0.05], lid: steel, drop: 0.08, slant: 10 }),
);

/** 半截剑 broke in two, and her other half has married. She asks everybody whether they have seen her point. */
export const banjiejian: Creature = {
  build: 'spirit',
  scale: 0.298,
  face: [-8, -340],
  // Quivers as a blade does that was struck, and sobs.
  idle: {
    moments: [
      [0, {}],
      [1.2, { breath: 1, nod: -3 }],
      [1.3, { nod: 3, flow: 7, lids: 1 }, 'quadOut'],
      [1.4, { nod: -3, flow: -5, lids: 1 }],
      [1.5, { nod: 2, flow: 4 }],
      [1.6, { nod: -1 }],
      [2.6, { breath: 0.6 }],
      [3.2, {}],
    ],
  },
  joints: {
    ...heavy(0.5, 'pool'),
    'blade.angle': ({ nod }) => nod * 0.7,
    'tassel.angle': ({ flow, nod }) => flow * 1.2 - nod,
    'arm.angle': ({ x, nod, flow }) => nod * 0.5 + flow * 0.6 - x * 0.3,
    'offArm.angle': ({ offArm, flow }) => flow + offArm * 0.2,
    'tears.y': ({ breath }) => -8 * breath,
  },
  limbs: [
    {
      name: 'pool',
      joint: [0, 0],
      draw: form(water, '-190,2 -120,-16 0,-20 130,-16 200,0 120,16 -20,20 -140,16', {
        ink: 2.2,
        shade: 0,
        line: '#5f8fb4',
      }),
    },
    {
      name: 'tassel',
      joint: [20, -720],
      draw: all(
        cord('#d23c3c', '10,-724 70,-770 130,-730', 9),
        form(
          silk,
          '112,-744! 150,-752 190,-700 210,-620 240,-560 290,-520! 240,-514 250,-470! 200,-500 190,-450! 160,-520 150,-480! 130,-580 120,-660',
          {
            ink: 3,
            shade: 18,
            folds: '140,-720 170,-640 210,-550 / 130,-700 150,-620 180,-520',
          },
        ),
        form(gold, oval(130, -736, 22), { ink: 2.8, shade: 6 }),
      ),
    },
    {
      name: 'blade',
      joint: [0, -20],
      draw: all(
        form(grip, '-36,-530! -30,-690! 30,-690! 36,-530!', {
          ink: 3,
          shade: 12,
          on: line(
            '#1d2c52',
            'M-40-530L40-580M-40-570L40-620M-40-610L40-660M-40-650L40-700M40-530L-40-580M40-570L-40-620M40-610L-40-660M40-650L-40-700',
            5,
            0.8,
          ),
        }),
        form(gold, `${oval(0, -722, 50, 42)}`, { ink: 3.2, shade: 10 }),
        form(silk, oval(0, -722, 22, 19), { ink: 2.6, shade: 6 }),
        form(steel, BLADE, {
          ink: 3.4,
          shade: 'M60-490L56-160L30 10H130V-490z',
          shadeOpacity: 0.22,
          shine: 'M-96-470L-92-170L-80-80L-76-470z',
          on: form(groove, '-18,-490! -14,-240! 0,-190 14,-240! 18,-490!', { ink: 0, shade: 0 }),
        }),
        glow(0xff8f9a, -84, -290, 34, 0.7),
        glow(0xff8f9a, 80, -290, 36, 0.7),
        line('#2a1f26', '-32,-258 -18,-270 -6,-258 8,-270 24,-256', 7),
        form(
          gold,
          '-236,-520! -250,-560 -210,-570 -180,-530 -90,-520 0,-548 90,-520 180,-530 210,-570 250,-560 236,-520! 190,-480 90,-474 0,-452 -90,-474 -190,-480',
          {
            ink: 3.4,
            shade: 14,
            folds: '-180,-510 -100,-500 -40,-506 / 180,-510 100,-500 40,-506',
          },
        ),
        form(silk, oval(0, -500, 26, 22), { ink: 2.8, shade: 7, shine: oval(-8, -508, 7, 5) }),
      ),
    },
    { name: 'eyes', parent: 'blade', joint: [0, -20], draw: eyes },
    { name: 'lids', parent: 'blade', joint: [0, -20], draw: eyes },
    {
      name: 'lashes',
      parent: 'blade',
      joint: [0, -20],
      draw: all(
        line('#2a1f26', '-92,-372! -106,-386! / -82,-384! -92,-400! / 84,-374! 100,-388! / 72,-386! 84,-404!', 6),
        line('#3a4a78', '-96,-420 -66,-432 -30,-440 / 20,-440 54,-432 84,-418', 9),
      ),
    },
    {
      name: 'split',
      parent: 'blade',
      joint: [0, -20],
      hurt: 'appears',
      draw: all(wince(-58, -350, 36, steel), crack('108,-240! 70,-220! 50,-180! 10,-190! -10,-150!', 8)),
    },
    {
      name: 'tears',
      joint: [0, -300],
      draw: all(drop(-84, -290, 6, 1.1, water), drop(-96, -222, 6, 0.7, water), drop(86, -280, -6, 1.3, water)),
    },
    {
      name: 'offArm',
      joint: [220, -500],
      draw: all(
        form(silk, '220,-510,36 262,-440,30 236,-370,26 212,-330,22', { ink: 2.8, shade: 8 }),
        at(
          206,
          -250,
          { turn: 9 },
          form(silk, 'M-56-80H56V80H-56z', { ink: 3, shade: 10, hem: true, hemWidth: 10 }),
          sign('喜', -17, 4, 1.1, '#ffe08a'),
          sign('喜', 17, 4, 1.1, '#ffe08a'),
        ),
        form(silk, '190,-344 214,-354 236,-340 230,-318 204,-312', { ink: 2.6, shade: 5 }),
      ),
    },
    {
      name: 'arm',
      joint: [-220, -500],
      draw: all(
        form(silk, '-220,-510,36 -276,-450,30 -266,-380,26 -222,-350,22', { ink: 2.8, shade: 8 }),
        at(
          -204,
          -208,
          { turn: -5 },
          form(paper, '-92,-140! 92,-146! 88,0 94,136! 0,142 -94,138! -88,0', { ink: 3, shade: 10 }),
          form(steel, '-30,20! -34,-70! 0,-118! 34,-70! 30,20! 10,8! -4,26! -18,10!', { ink: 3, shade: 14 }),
          line('#c23a2b', '52,-104 70,-110 74,-88 58,-74 58,-60 / 58,-44 59,-43', 7),
          line('#2a1f26', 'M-64 52V116M-40 52V104M-16 52V118M8 52V96', 7, 0.75),
          form(silk, 'M36 70H74V110H36z', { ink: 2.2, shade: 0 }),
        ),
        form(silk, '-240,-366 -212,-376 -190,-356 -200,-332 -230,-334', { ink: 2.6, shade: 5 }),
      ),
    },
  ],
};
