/*
 * Shows a stone tablet on a base, with a face, two arms and a brush, as one Creature object. Face,
 * arms, brush and crack are children of slab, so one angle tilts them together, while base, drafts
 * and steam stand apart from it. The arm takes back part of the tilt: at nod 3 the slab turns by 3
 * and the arm by -0.9 against it, which leaves 2.1. heavy receives the names 'base' and 'drafts',
 * which have to stay equal to the names of those two limbs.
 */
import { eye } from '../../ink/beast';
import { crack, puff, wince } from '../../ink/giants';
import { fist } from '../../ink/hands';
import { all, at, form, glow, line, type Part, patch } from '../../ink/marks';
import { oval } from '../../shapes';
import { gold, shades } from '../../theme';
import type { Creature } from '../Creature';
import { heavy } from '../heavy';

/**
 * Slab, arms, fists and lids, and the petals on the base. The petals are one path over six centres
 * 68 apart; each is twice 34 wide at the top, so neighbours just touch. In arm the fist stands
 * between the two stretches of the arm, so the forearm lies over it.
 */
const stone = shades(0xc4bfd6, 0x6f6a8c, 0x2e2946);
/**
 * The lighter stone: base, top of the slab, empty panel, nose and brows. The panel is in the
 * slab's on. The brows are a limb listed after eyes, lids and wince, so they lie over all three.
 */
const pale = shades(0xe6e1ee, 0xa39cba, 0x5d5678);
/**
 * For the crumpled drafts. The folds in draft start from corners of its outline, so a corner moved
 * in one path has to move in the other. Four calls with sizes from 0.6 to 1.1 and turns from -20
 * to 60 keep the same shape from looking repeated.
 */
const paper = shades(0xffffff, 0xf2ead8, 0xc3b28f);
/**
 * The shaft of the brush. The brush hand comes last in that limb, so the fist closes over the
 * shaft.
 */
const lacquer = shades(0xe87a5c, 0xb53a30, 0x671a24);
/**
 * The tip of the brush. Its ink is a patch in on that reaches beyond the hair, up to y -760 where
 * the tip ends at -740, so it has to stay there to follow the outline. The brush hangs on the
 * offArm value and leans with flow: at flow 8 it turns by -2.4.
 */
const hair = shades(0xfffaf0, 0xe6dac4, 0x9f8f80);

/**
 * The slants 16 and -16 mirror each other and give the angry look; changing one sign makes the
 * eyes tilt the same way. Their middle, x -16, is also the x of face. The part is used as the
 * limbs eyes and lids, with the same parent and joint so that they coincide. The wince repeats the
 * centre 34,-532 by hand, with radius 38 against 36.
 */
const eyes = all(
  eye(-66, -530, 31, {
    white: '#fff4cc',
    iris: '#b8402c',
    pupil: 0.26,
    look: [-0.2, 0.5],
    lid: stone,
    drop: 0.3,
    slant: 16,
  }),
  eye(34, -532, 36, {
    white: '#fff4cc',
    iris: '#b8402c',
    pupil: 0.24,
    look: [-0.3, 0.5],
    lid: stone,
    drop: 0.3,
    slant: -16,
  }),
);

/** Another beginning that was thrown away. */
const draft = (x: number, y: number, size: number, turn: number): Part =>
  at(
    x,
    y,
    { scale: size, turn },
    form(paper, 'M-30-8L-22-30L2-34L24-26L34-4L24 18L2 26L-22 20z', {
      shade: 9,
      folds: 'M-22-30L-4-10L24-26M-4-10L-8 10L24 18M-8 10L-30-8',
    }),
  );

/** 无字碑 was never written on: the mason forgot what. He has thought about it for a thousand years, with rising anger. */
export const wuzibei: Creature = {
  build: 'spirit',
  scale: 0.314,
  face: [-16, -500],
  // Leans on his fist and thinks; now and then he nearly has it.
  idle: {
    moments: [
      [0, {}],
      [1.8, { nod: 3, breath: 1 }],
      [2.2, { nod: -3, flow: 8, arm: 5 }, 'quadOut'],
      [2.7, { nod: -3, flow: 8, arm: 5 }],
      [2.8, { nod: -2, flow: 6, lids: 1 }],
      [3.4, { nod: 2 }],
      [4, {}],
    ],
  },
  joints: {
    ...heavy(0.25, 'base', 'drafts'),
    'slab.angle': ({ nod, lean }) => nod + lean * 0.08,
    'arm.angle': ({ nod }) => -nod * 0.3,
    'brush.angle': ({ x, offArm, flow }) => offArm * 0.1 - flow * 0.3 - x * 0.7,
    'steam.y': ({ breath, flow }) => 12 * breath + flow,
    'steam.opacity': ({ breath }) => 1 - 0.6 * breath,
  },
  limbs: [
    {
      name: 'steam',
      joint: [0, -700],
      draw: all(puff(0xfbf6ee, -150, -716, 30), puff(0xfbf6ee, 156, -722, 34), puff(0xfbf6ee, 190, -766, 20)),
    },
    {
      name: 'base',
      joint: [0, 0],
      draw: all(
        form(pale, 'M-196-84H196L226 0H-226z', { ink: 3.2, shade: 26 }),
        form(
          stone,
          [-170, -102, -34, 34, 102, 170]
            .map(x => `M${x - 34}-84C${x - 38}-46 ${x - 14}-34 ${x}-22C${x + 14}-34 ${x + 38}-46 ${x + 34}-84z`)
            .join(''),
          { shade: 6, hem: true, hemWidth: 5 },
        ),
      ),
    },
    {
      name: 'slab',
      joint: [0, -80],
      draw: all(
        form(stone, '-146,-80! -158,-620! -150,-700 -80,-764 0,-778 80,-764 150,-700 158,-620! 148,-80!', {
          ink: 3.4,
          shade: 34,
          shine: '-140,-600 -138,-400 -132,-200 -124,-400',
          on: all(
            form(pale, '-112,-340! 116,-340! 112,-100! -108,-100!', { shade: 0, hem: true, hemWidth: 9 }),
            patch('#2a1f26', oval(70, -312, 7)),
          ),
        }),
        form(
          pale,
          '-176,-640! -178,-720 -100,-784 0,-800 100,-784 178,-720 176,-640! 130,-660 110,-700! 60,-680 0,-700 -60,-680 -110,-700! -130,-660',
          {
            ink: 3.2,
            shade: 18,
            folds: '-150,-680 -130,-730 -90,-740 -96,-710 -116,-716 / 150,-680 130,-730 90,-740 96,-710 116,-716',
          },
        ),
        form(gold, oval(0, -742, 30), { ink: 2.8, shade: 9 }),
        glow(0xff6a3c, -16, -600, 60, 0.8),
        line('#7c1d1c', '-36,-626 -38,-600 -46,-574 / -16,-628 -16,-578 / 6,-626 8,-600 14,-574', 8),
        form(pale, '-20,-520! -30,-470 -46,-444 -20,-430 10,-440 0,-480!', { ink: 2.6, shade: 8 }),
        line('#2a1f26', '-70,-380 -40,-396 10,-396 50,-376', 8),
      ),
    },
    { name: 'eyes', parent: 'slab', joint: [0, -80], draw: eyes },
    { name: 'lids', parent: 'slab', joint: [0, -80], draw: eyes },
    { name: 'wince', parent: 'slab', joint: [0, -80], hurt: 'appears', draw: wince(34, -532, 38, stone) },
    {
      name: 'brows',
      parent: 'slab',
      joint: [0, -80],
      draw: form(
        pale,
        'M-128-590L-60-578L-22-548L-30-530L-70-552L-128-562zM104-592L36-580L-6-548L4-530L44-554L106-564z',
        { ink: 2.8, shade: 6 },
      ),
    },
    {
      name: 'split',
      parent: 'slab',
      joint: [0, -80],
      hurt: 'appears',
      draw: crack('120,-700! 90,-640! 124,-580! 96,-500! 130,-430! 90,-350! 110,-250! / 96,-500! 60,-470!', 9),
    },
    {
      name: 'arm',
      parent: 'slab',
      joint: [-150, -400],
      draw: all(
        form(stone, '-146,-410,66 -214,-300,70 -196,-190,74', { ink: 3.2, shade: 14 }),
        at(-56, -344, { scale: 1.9, turn: 122 }, fist(stone)),
        form(stone, '-196,-190,74 -150,-230,70 -100,-276,66', { ink: 3.2, shade: 12 }),
        form(gold, 'M-162-262L-130-278L-96-222L-128-206z', { shade: 5 }),
      ),
    },
    {
      name: 'brush',
      parent: 'slab',
      joint: [170, -330],
      draw: all(
        form(lacquer, 'M208-20L214-560H236L242-20z', { ink: 3, shade: 7 }),
        form(gold, 'M208-520H242V-480H208zM206-60H244V-30H206z', { shade: 5 }),
        form(hair, '200,-560! 190,-620 206,-680 236,-740! 252,-680 262,-620 248,-560!', {
          ink: 3,
          shade: 10,
          on: patch('#2a2236', '190,-640 220,-656 236,-640 266,-650 240,-760 200,-700'),
        }),
        form(stone, '140,-420,64 166,-350,60 180,-310,56', { ink: 3.2, shade: 10 }),
        at(224, -300, { scale: 1.7, isMirrored: true }, fist(stone)),
      ),
    },
    {
      name: 'drafts',
      joint: [0, 0],
      draw: all(
        draft(-206, -24, 1.1, 10),
        draft(-140, -18, 0.8, 60),
        draft(186, -22, 1, -20),
        draft(130, -14, 0.6, 30),
      ),
    },
  ],
};
