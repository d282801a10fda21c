/*
 * Builds one static Creature record for a mountain-shaped boss: module-level palettes and a shared
 * eye drawing are made first, then placed in a list of jointed limbs. An idle timeline sets loose
 * channels such as nod, breath and flow, and the joint functions turn those numbers into angles,
 * shifts and scales for limbs addressed by name, so a renamed limb needs its joint keys renamed
 * too. The heavy() defaults are spread first, which lets the entries below them win on a shared
 * key. Drawing coordinates put the ground at y 0 and height in negative y.
 */
import { eye } from '../../ink/beast';
import { crack, paw, pine, temple, wince } from '../../ink/giants';
import { all, at, flat, form, line, patch } from '../../ink/marks';
import { fluffy } from '../../ink/wear';
import { gold, shades } from '../../theme';
import type { Creature } from '../Creature';
import { heavy } from '../heavy';

/**
 * Shared by the body, the central ridge of the face and the upper arm, so a change here keeps all
 * of the bare stone in one colour. The three values run from light to dark, as in the other
 * palettes.
 */
const rock = shades(0xb9d0cc, 0x5f858a, 0x24405a);
/**
 * Paler than the rock so that the features stand out from the body. It also colours the eyelids,
 * the wince, the paw and the loose boulders; the lids have to match the skin around them, or a
 * closed eye would show as a patch. It must stay declared above the eye drawing, which reads it
 * while the module loads.
 */
const face = shades(0xdbe4d8, 0x8fa8a2, 0x48646e);
/**
 * Used for the cap alone, whose lower edge is a zigzag of hard corners. The small cloud in the
 * same limb has its own palette, so the two whites stay apart.
 */
const snow = shades(0xffffff, 0xeaf2fb, 0xa9bcdc);
/**
 * Warm in the darker tones, where the snow is blue. It serves both the quilt across the foot of
 * the mountain and the little cloud beside the summit, which ties the two together.
 */
const cloud = shades(0xffffff, 0xf4ead8, 0xc9b49c);
/**
 * Only the drool uses this. That form also sets its own line colour, a mid blue. The limb is
 * jointed at (30, -320), inside the mouth, and its scaleY reaches 1.12 at breath 1, so the drip
 * lengthens with the breath.
 */
const water = shades(0xffffff, 0xb9e4f2, 0x6fb0d0);

/**
 * Drawn twice, by the limbs 'eyes' and 'lids', which share the parent and the joint; because both
 * hold this one value, the pair can't drift out of line. The drop of 0.82 against 0.3 makes one
 * eye much sleepier than the other. The hurt drawing repeats the second eye's centre, (12, -478),
 * with size 48 over 44, so moving or enlarging that eye means changing the wince by hand as well.
 */
const eyes = all(
  eye(-116, -470, 34, { white: '#fff0a8', iris: '#c8682c', pupil: 0.28, look: [0.1, 0.3], lid: face, drop: 0.82 }),
  eye(12, -478, 44, {
    white: '#fff0a8',
    iris: '#c8682c',
    pupil: 0.24,
    look: [0, 0.2],
    lid: face,
    drop: 0.3,
    slant: -8,
  }),
);

/** 山 is the mountain itself. Everybody has made a noise on its back for years; today it would like to turn over. */
export const shan: Creature = {
  build: 'spirit',
  scale: 0.29,
  face: [-50, -440],
  near: 1.15,
  // Turns a little, and the temple slides.
  idle: {
    moments: [
      [0, {}],
      [2.4, { nod: 4, breath: 1, flow: 4 }],
      [2.8, { nod: 4, breath: 1, lids: 1, flow: 9 }],
      [3.2, { nod: 3, breath: 0.8, flow: -4 }],
      [5.4, {}],
    ],
  },
  joints: {
    ...heavy(0.2, 'quilt'),
    'trunk.angle': ({ nod }) => nod,
    'trunk.scaleY': ({ breath }) => 1 + 0.02 * breath,
    'temple.angle': ({ flow, nod }) => -flow - nod,
    'cap.angle': ({ nod, flow }) => nod * 0.5 - flow * 0.5,
    'drool.scaleY': ({ breath }) => 1 + 0.12 * breath,
    'quilt.x': ({ nod }) => -nod,
    'quilt.scaleY': ({ breath }) => 1 + 0.04 * breath,
    'arm.angle': ({ x, breath }) => breath * 2 - x * 0.6,
  },
  limbs: [
    {
      name: 'trunk',
      joint: [0, 0],
      draw: all(
        form(
          rock,
          '-276,0! -270,-150 -236,-290! -230,-400 -190,-500! -150,-590 -60,-650 40,-650 110,-590 140,-500! 220,-420 240,-300! 280,-170 290,0!',
          {
            ink: 3.4,
            shade: '60,-660 110,-500 130,-380 170,-200 150,10! 300,10! 300,-660!',
            folds: '170,-400 180,-350 170,-310 / 220,-240 214,-190 226,-150 / -240,-240 -220,-200',
          },
        ),
        form(
          face,
          '-200,-440! -180,-540 -110,-590 0,-596 80,-560 110,-470! 96,-380 60,-300 -20,-260 -110,-270 -180,-330!',
          {
            ink: 3,
            shade: 26,
            folds: '-60,-560 -52,-530 -64,-510 / 60,-540 66,-500',
          },
        ),
        form(rock, '-84,-470! -110,-400 -116,-376 -80,-360 -36,-366 -30,-390 -44,-470!', { ink: 3, shade: 12 }),
        form(flat(0x2a2740), '-130,-330! -80,-344 0,-344 50,-330! 20,-290 -50,-280 -104,-296', {
          ink: 3,
          shade: 0,
          on: patch('#c8746c', '-80,-280 -50,-310 10,-306 20,-270'),
        }),
        pine(-214, -300, 0.7),
        pine(-236, -220, 0.9),
        pine(250, -190, 0.8),
      ),
    },
    { name: 'eyes', parent: 'trunk', joint: [0, 0], draw: eyes },
    { name: 'lids', parent: 'trunk', joint: [0, 0], draw: eyes },
    {
      name: 'wince',
      parent: 'trunk',
      joint: [0, 0],
      hurt: 'appears',
      draw: all(wince(12, -478, 48, face), crack('90,-560! 120,-520! 96,-470! 130,-430! 110,-380!', 9)),
    },
    {
      name: 'brows',
      parent: 'trunk',
      joint: [0, 0],
      draw: all(
        ...[-150, -122, -94].map((x, index) => pine(x, -500 - index * 4, 0.46)),
        ...[-30, 2, 34, 64].map((x, index) => pine(x, -528 - index * 6, 0.52)),
      ),
    },
    {
      name: 'drool',
      parent: 'trunk',
      joint: [30, -320],
      draw: form(
        water,
        'M16-330H50C56-280 60-230 58-170C70-150 60-130 40-132C18-126 4-146 14-166C22-220 20-280 16-330z',
        {
          line: '#5f8fb4',
          ink: 2.6,
          shade: 6,
          folds: '30,-310 36,-240 32,-180 / 46,-280 48,-220',
        },
      ),
    },
    {
      name: 'temple',
      parent: 'trunk',
      joint: [200, -420],
      hurt: -26,
      draw: all(temple(196, -412, 9, 1.15), line('#f4ecd8', '150,-400 170,-370 150,-340 170,-300', 8)),
    },
    {
      name: 'cap',
      parent: 'trunk',
      joint: [-20, -620],
      draw: all(
        form(
          snow,
          '-186,-560! -160,-650 -80,-720 10,-780 110,-770 180,-700 210,-620! 150,-670 110,-660 118,-590! 90,-570 60,-600 20,-566 -20,-600 -60,-570 -100,-606 -140,-560!',
          {
            ink: 3.2,
            shade: 24,
            folds: '-60,-690 0,-720 70,-730 / 20,-690 70,-700 110,-680',
          },
        ),
        form(cloud, fluffy('180,-610 190,-650 230,-650 250,-610 226,-580 196,-580', 30), { ink: 2.8, shade: 8 }),
      ),
    },
    {
      name: 'boulders',
      joint: [200, 0],
      hurt: 'appears',
      draw: all(
        form(face, 'M230-330L262-340L284-310L270-282L236-286z', { ink: 3, shade: 9 }),
        form(face, 'M-270-420L-246-436L-226-414L-240-392L-264-396z', { ink: 3, shade: 7 }),
      ),
    },
    {
      name: 'quilt',
      joint: [0, 0],
      draw: all(
        form(
          cloud,
          fluffy(
            '-290,-60 -280,-150 -190,-200 -80,-190 20,-160 120,-150 220,-120 296,-60 270,-4 100,6 -80,6 -250,0',
            86,
          ),
          { ink: 3.2, shade: 26 },
        ),
        line(
          '#b79f88',
          '-200,-90 -150,-130 -100,-100 -130,-76 / 40,-60 90,-100 140,-70 110,-46 / -60,-50 -20,-36',
          5,
          0.8,
        ),
      ),
    },
    {
      name: 'arm',
      joint: [-250, -100],
      draw: all(
        form(rock, '-262,-60,90 -246,-130,84 -196,-176,70', { ink: 3.2, shade: 14 }),
        at(-160, -172, { turn: 98, scale: 0.95 }, paw(face, 0.56)),
        form(gold, '-236,-206! -206,-216! -176,-146! -208,-132!', { ink: 2.8, shade: 6 }),
      ),
    },
  ],
};
