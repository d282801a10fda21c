/*
 * Describes one boss as data: a Creature object with an idle cycle, formulas that turn pose values
 * into limb movement, and a list of limbs with their drawings. The keys written in joints pair a
 * limb name with a property, so 'crown.angle' no longer fits if the limb is renamed. They stand
 * after the spread of heavy(0.35), so where both give the same key, the one here wins. Lids,
 * boasts, teeth and pricked have trunk as their parent, while crown has none and gets its share of
 * breath through 'crown.y'. The idle list begins and ends with the empty pose.
 */
import { eye } from '../../ink/beast';
import { fangs, puff, wince } from '../../ink/giants';
import { pointing } from '../../ink/hands';
import { all, at, flat, form, line, type Part } from '../../ink/marks';
import { sign } from '../../ink/signs';
import { boot } from '../../ink/wear';
import { oval } from '../../shapes';
import { gold, type Shades, shades } from '../../theme';
import type { Creature } from '../Creature';
import { heavy } from '../heavy';

/**
 * Listed light, middle, dark, like the other triples here. It colours the body, both arms, the
 * lids and the smallest boast, and wince gets it too, so the closed eye in pricked matches the
 * body around it.
 */
const skin = shades(0xf2b6e4, 0xb25aae, 0x5c2468);
/**
 * Nose and outermost boast. The boasts nest through the inside argument with scales 1.18, 0.52 and
 * 0.5, so against the body they measure 1.18, about 0.61 and about 0.31. The outline width is 2.8
 * divided by a boast's own scale, 5.6 for the smallest, which makes up for that scale but not for
 * those of the boasts around it. A scale of 0 would make the width infinite.
 */
const second = shades(0xffd0b4, 0xe8846c, 0x9c3c48);
/**
 * Boots and the middle boast. The boast inside that one gets all() without arguments as its
 * filling, and this empty part is what ends the nesting.
 */
const third = shades(0xfff0b0, 0xf0bc50, 0xb0702a);
/**
 * Lower part of the trunk, drawn with ink and shade both 0, so it has no outline of its own and
 * melts into the skin.
 */
const belly = shades(0xffe2f2, 0xe6a6d0, 0xa05c98);
/**
 * Shared by the cloak and the two round stones on the crown, so a new tint changes both.
 */
const cloak = shades(0xf07a5c, 0xb82f34, 0x661426);
/**
 * The belly mouth and the mouths of the boasts share this. The belly mouth is part of trunk, but
 * boasts is a limb of its own, so it can swell apart from the mouth. At flow 8 it is 1.064 wide
 * and 1.128 high; at -3 it still grows, to 1.024 and 1.048, because the formulas take the absolute
 * value.
 */
const THROAT = flat(0x4a1236);

/**
 * One part used twice, inside trunk and again as the lids limb, so an eye moved here moves in
 * both. The wince in pricked does not follow: it repeats the centre 44,-552 by hand, with radius
 * 52 against 48 here so that it covers the eye.
 */
const eyes = all(
  eye(-96, -546, 42, { white: '#fffbe6', iris: '#d8942c', pupil: 0.26, look: [-0.1, -0.3], lid: skin, drop: 0.3 }),
  eye(44, -552, 48, { white: '#fffbe6', iris: '#d8942c', pupil: 0.24, look: [-0.1, -0.3], lid: skin, drop: 0.3 }),
);

/** Something that he once said, only louder. The next one lives in its mouth. */
const boast = (x: number, y: number, scale: number, of: Shades, inside: Part): Part =>
  at(
    x,
    y,
    { scale },
    form(of, '-100,-20 -96,-80 -50,-116 10,-120 70,-104 100,-60 98,20 60,76 -10,90 -76,66', {
      ink: 2.8 / scale,
      shade: 14,
    }),
    eye(-40, -66, 20, { pupil: 0.36, lid: of, drop: 0.2, look: [-0.2, 0] }),
    eye(30, -70, 23, { pupil: 0.34, lid: of, drop: 0.2, look: [-0.2, 0] }),
    form(THROAT, '-74,-20! -30,-34 30,-34 76,-20! 66,40 0,66 -60,44', { ink: 2.8 / scale, shade: 0 }),
    fangs(-66, -24, 68, -24, 6, 14),
    inside,
  );

/** 妄言魔 has a home for every boast: his belly. There each grows larger than it was said. */
export const wangyanmo: Creature = {
  build: 'spirit',
  scale: 0.3,
  face: [-20, -480],
  // Puffs himself up until he has to let it out.
  idle: {
    moments: [
      [0, {}],
      [1.8, { breath: 1, arm: 12 }],
      [2.1, { breath: 1.1, arm: 12, lids: 1 }],
      [2.3, { breath: 0.5, flow: 8 }, 'quadOut'],
      [2.7, { breath: 0.1, flow: -3 }],
      [3.2, {}],
    ],
  },
  joints: {
    ...heavy(0.35),
    'trunk.scaleX': ({ x, breath }) => 1 + 0.045 * breath + Math.abs(x) * 0.002,
    'trunk.scaleY': ({ breath }) => 1 + 0.03 * breath,
    'boasts.scaleX': ({ flow }) => 1 + Math.abs(flow) * 0.008,
    'boasts.scaleY': ({ flow }) => 1 + Math.abs(flow) * 0.016,
    'crown.angle': ({ flow, nod, lean }) => flow * 0.6 + nod - lean * 0.3,
    'crown.y': ({ breath }) => 6 * breath,
    'arm.angle': ({ x, arm }) => -arm * 0.15 - x * 0.6,
    'offArm.angle': ({ offArm, breath }) => offArm * 0.2 + 3 * breath,
  },
  limbs: [
    {
      name: 'cloak',
      joint: [0, -420],
      draw: form(
        cloak,
        '-170,-520! 170,-520! 250,-380 286,-200 290,-40! 230,-70 200,-30! 130,-70 60,-40! 0,-80 -60,-40! -130,-70 -200,-30! -240,-70 -290,-40! -280,-220 -240,-390',
        {
          ink: 3.2,
          shade: 30,
          hem: true,
          hemWidth: 16,
        },
      ),
    },
    {
      name: 'boots',
      joint: [0, 0],
      draw: all(at(70, 0, { scale: 0.92 }, boot(third)), at(-60, 0, { scale: 0.96 }, boot(third))),
    },
    {
      name: 'offArm',
      joint: [210, -380],
      draw: all(
        form(skin, '200,-400,74 262,-340,64 250,-250,58 206,-230,54', { ink: 3.2, shade: 14 }),
        form(gold, 'M218-306L286-300L284-262L222-268z', { ink: 2.8, shade: 6 }),
      ),
    },
    {
      name: 'trunk',
      joint: [0, -90],
      draw: all(
        form(
          skin,
          '-232,-330 -226,-480 -170,-600 -60,-650 70,-646 180,-580 232,-460 236,-310 180,-160 60,-86 -80,-86 -190,-170',
          {
            ink: 3.4,
            shade: 40,
            shine: '-200,-420 -180,-530 -120,-600 -150,-500',
          },
        ),
        form(belly, '-150,-190 0,-150 150,-190 100,-110 0,-94 -100,-110', { ink: 0, shade: 0 }),
        line('#7c3a80', '-130,-170 0,-140 130,-170 / -100,-136 0,-112 100,-136', 4, 0.6),
        eyes,
        form(second, '-40,-520! -50,-490 -26,-476 4,-480 8,-520!', { ink: 2.8, shade: 5 }),
        form(THROAT, '-204,-430! -120,-466 0,-472 130,-466 208,-430! 196,-280 110,-196 0,-180 -120,-200 -196,-290', {
          ink: 3.4,
          shade: 0,
        }),
      ),
    },
    { name: 'lids', parent: 'trunk', joint: [0, -90], draw: eyes },
    {
      name: 'boasts',
      parent: 'trunk',
      joint: [0, -230],
      draw: boast(0, -296, 1.18, second, boast(0, 16, 0.52, third, boast(0, 16, 0.5, skin, all()))),
    },
    {
      name: 'teeth',
      parent: 'trunk',
      joint: [0, -90],
      draw: all(fangs(-186, -440, 190, -440, 8, 40), fangs(-130, -212, 130, -212, 6, -26)),
    },
    {
      name: 'pricked',
      parent: 'trunk',
      joint: [0, -90],
      hurt: 'appears',
      draw: all(
        wince(44, -552, 52, skin),
        at(
          160,
          -540,
          { turn: 24 },
          form(shades(0xfff0d8, 0xe8c49a, 0xb08a60), 'M-44-14H44V14H-44z', { ink: 2.8, shade: 5 }),
          form(shades(0xfff0d8, 0xe8c49a, 0xb08a60), 'M-14-44H14V44H-14z', { ink: 2.8, shade: 5 }),
        ),
        puff(0xf6e6f4, 250, -560, 34),
      ),
    },
    {
      name: 'crown',
      joint: [10, -630],
      hurt: -16,
      draw: all(
        form(
          gold,
          '-150,-620! -176,-760! -100,-700! -60,-790! 0,-712! 60,-796! 104,-704! 184,-764! 160,-616! 80,-596 -70,-598',
          { ink: 3.4, shade: 18 },
        ),
        form(cloak, oval(-60, -654, 15) + oval(70, -654, 15), { ink: 2.6, shade: 4 }),
        sign('大', 4, -654, 1, '#8c2a20'),
      ),
    },
    {
      name: 'arm',
      joint: [-200, -380],
      draw: all(
        form(skin, '-196,-350,80 -256,-360,70 -262,-430,62', { ink: 3.2, shade: 14 }),
        at(-250, -470, { scale: 1.9, turn: -6 }, pointing(skin)),
        form(gold, 'M-300-440L-222-436L-224-402L-298-408z', { ink: 2.8, shade: 6 }),
      ),
    },
  ],
};
