import { eye } from '../../ink/beast';
import { crack, paw, pine, temple, wince } from '../../ink/giants';
import { all, at, form, line, type Part } from '../../ink/marks';
import { sign } from '../../ink/signs';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Creature } from '../Creature';
import { heavy } from '../heavy';

const stone = shades(0xfbe6dc, 0xc79c94, 0x71484f);
const pale = shades(0xfff6ee, 0xe3c6ba, 0xa07a78);
const tile = shades(0x8fc8b0, 0x3f8a7a, 0x1b4850);
const earth = shades(0xa9c98a, 0x5b8a5c, 0x244a48);

const eyes = all(
  eye(-70, -536, 33, { white: '#fffaf0', iris: '#6a8a5a', pupil: 0.28, look: [-0.1, 0.5], lid: stone, drop: 0.55 }),
  eye(38, -536, 38, { white: '#fffaf0', iris: '#6a8a5a', pupil: 0.26, look: [0.1, 0.5], lid: stone, drop: 0.55 }),
);

/** A chain of gold, link by link. */
const chain = (places: string): Part =>
  all(
    line('#2a1f26', places, 15),
    line('#e0aa48', places, 10),
    pen => `<g stroke-dasharray="3 15">${line('#7a4a1c', places, 9)(pen)}</g>`,
  );

/** 镇山碑 was put here to hold the mountain down. By now that sleeps soundly, and he plays cat's cradle with the chain. */
export const zhenshanbei: Creature = {
  build: 'spirit',
  scale: 0.314,
  face: [-14, -500],
  // Swings his legs.
  idle: {
    moments: [
      [0, { stride: -10 }],
      [1, { stride: 10, breath: 0.5 }],
      [2, { stride: -10, breath: 1, arm: 4 }],
      [2.1, { stride: -8, breath: 1, lids: 1 }],
      [2.4, { stride: -2, breath: 0.8 }],
      [3, { stride: 10, breath: 0.5, offArm: 6 }],
      [4, { stride: -10 }],
    ],
  },
  joints: {
    ...heavy(0.25, 'hill'),
    'block.angle': ({ nod, lean }) => nod * 0.5 + lean * 0.2,
    'leg.angle': ({ stride }) => stride * 1.4,
    'offLeg.angle': ({ stride }) => -stride * 1.4,
    'hands.y': ({ breath }) => 4 * breath,
    'hands.angle': ({ x, nod, offArm }) => nod + offArm * 0.15 - x * 0.25,
    'roof.y': ({ breath }) => 2 * breath,
  },
  limbs: [
    {
      name: 'hill',
      joint: [0, 0],
      draw: all(
        form(earth, '-250,0! -210,-70 -130,-140 -70,-230 0,-256 80,-230 140,-140 220,-70 260,0!', {
          ink: 3.2,
          shade: 40,
        }),
        pine(-196, -40, 0.7),
        pine(200, -34, 0.8),
        pine(150, -20, 0.6),
        temple(-140, -20, 0, 0.5),
        line('#1f3a3c', '-46,-50 -26,-40 -6,-50 / 26,-50 46,-40 66,-50 / -4,-22 10,-16 24,-22', 7),
      ),
    },
    {
      name: 'offLeg',
      joint: [70, -230],
      draw: all(
        form(stone, '60,-240,84 96,-170,74 92,-100,66', { ink: 3.2, shade: 16 }),
        form(pale, '44,-110! 130,-110! 136,-62! 30,-62!', { ink: 3, shade: 9 }),
      ),
    },
    {
      name: 'leg',
      joint: [-60, -230],
      draw: all(
        form(stone, '-56,-240,84 -96,-180,76 -104,-110,66', { ink: 3.2, shade: 16 }),
        form(pale, '-150,-120! -66,-120! -62,-72! -170,-72!', { ink: 3, shade: 9 }),
      ),
    },
    {
      name: 'block',
      joint: [0, -240],
      draw: all(
        form(stone, '-142,-670! 142,-670! 156,-236! -156,-236!', {
          ink: 3.4,
          shade: 34,
          shine: '-130,-640! -116,-640! -126,-300! -142,-300!',
          hem: true,
          hemWidth: 18,
          folds: '100,-640 110,-600 96,-560 / 120,-330 110,-290',
        }),
        form(pale, '-34,-520! -46,-470 -20,-450 10,-454 16,-480 4,-520!', { ink: 2.8, shade: 8 }),
        line('#2a1f26', '-70,-420 -20,-414 36,-424', 8),
        line('#8f5a5c', '-100,-492 -70,-484 -44,-494 / 10,-492 40,-482 72,-494', 5),
        sign('山', -10, -626, 0.9, '#b8402c'),
      ),
    },
    { name: 'eyes', parent: 'block', joint: [0, -240], draw: eyes },
    { name: 'lids', parent: 'block', joint: [0, -240], draw: eyes },
    {
      name: 'split',
      parent: 'block',
      joint: [0, -240],
      hurt: 'appears',
      draw: all(wince(38, -536, 41, stone), crack('-140,-600! -110,-560! -130,-500! -104,-450! -124,-400!', 9)),
    },
    {
      name: 'roof',
      parent: 'block',
      joint: [0, -670],
      hurt: -7,
      draw: all(
        form(
          tile,
          '-262,-690! -250,-650! -130,-664 0,-668 130,-664 250,-650! 262,-690! 180,-700 120,-740 90,-790! -90,-790! -120,-740 -180,-700',
          {
            ink: 3.4,
            shade: 16,
            folds:
              'M-70-786L-120-670M-36-786L-60-668M0-786V-668M36-786L60-668M70-786L120-670M-96-770L-190-664M96-770L190-664',
          },
        ),
        form(gold, '-110,-812! -90,-790! 90,-790! 110,-812! 60,-800 0,-806 -60,-800', { ink: 3, shade: 5 }),
        form(gold, oval(-256, -640, 12, 15) + oval(256, -640, 12, 15), { ink: 2.6, shade: 4 }),
      ),
    },
    {
      name: 'hands',
      joint: [0, -400],
      draw: all(
        form(stone, '-160,-440,70 -230,-400,70 -250,-330,64 -226,-300,60', { ink: 3.2, shade: 14 }),
        form(stone, '160,-440,70 230,-400,70 250,-330,64 226,-300,60', { ink: 3.2, shade: 14 }),
      ),
    },
    {
      name: 'cradle',
      parent: 'hands',
      joint: [0, -330],
      hurt: 'goes',
      draw: all(
        chain('-180,-366! 180,-276! / -180,-276! 180,-366!'),
        chain('-180,-372! 0,-350! 180,-372! / -180,-270! 0,-294! 180,-270!'),
      ),
    },
    {
      name: 'snapped',
      parent: 'hands',
      joint: [0, -330],
      hurt: 'appears',
      draw: chain('-180,-330 -160,-260 -176,-180 -150,-120 / 180,-330 160,-250 180,-190'),
    },
    {
      name: 'fingers',
      parent: 'hands',
      joint: [0, -330],
      draw: all(
        at(-196, -318, { scale: 0.86, turn: 28 }, paw(pale, 0.6)),
        at(196, -318, { scale: 0.86, turn: -28, isMirrored: true }, paw(pale, 0.6)),
      ),
    },
  ],
};
