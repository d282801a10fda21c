/*
 * Builds the record of a serpent coiled round a lamp: limbs with drawings and pivots in one shared
 * coordinate space, where up is negative, and formulas that turn pose values into motion of the
 * limb named before the dot. The neck carries the head, which carries lids, wince and horn. The
 * head takes back most of the neck's turn: a lean of -40 is held at -16, which gives the neck -6.4
 * and the head +4.8 while the other values are zero. The formulas from `heavy` are spread first,
 * so a key written after them wins.
 */
import { blinking } from '../../figures/poses';
import { claw, eye } from '../../ink/beast';
import { crack, fangs, wince } from '../../ink/giants';
import { all, at, cord, form, glow, line, type Part, patch } from '../../ink/marks';
import { scales } from '../../ink/wear';
import { oval } from '../../shapes';
import { shades } from '../../theme';
import type { Creature } from '../Creature';
import { heavy } from '../heavy';

/**
 * Light, middle and dark tone of the hide, shared by coils, neck, tail, claw, skull, eyelids and
 * wince. The lids and the wince take the same tones so that a closed eye blends into the skin
 * around it.
 */
const scale = shades(0xffffff, 0xdbe9f4, 0x7f9cc6);
/**
 * Colours the lower jaw alone. The pale band along coils and neck is a line in the literal
 * `#fbeedd`, so a new tone here has to be carried over there by hand.
 */
const belly = shades(0xfffaf0, 0xf0e2d2, 0xbfa9a4);
const ice = shades(0xf0fbff, 0x9fd3ee, 0x4d83b8);
const mane = shades(0xc8e6f8, 0x6a9fd0, 0x2f4f90);
const snow = shades(0xffffff, 0xf4f9ff, 0xbcd0e6);
/**
 * Frame of the lamp: a cap, and three bars in one path. The outer bars follow the slanting sides
 * of the body. On the left the body runs from x -120 at the top to -134 at the foot, and its bar
 * spans -126 to -110 above and -142 to -124 below. If the body changes, these numbers must follow.
 */
const bronze = shades(0xffe9a4, 0xd69a3c, 0x7c4a1c);
/**
 * Body of the lamp. The halo is the separate `glow` limb with its own `0xffd27a`, so a new tint
 * needs both places. Without aura the halo's opacity goes from 0.55 at breath 0 to 1 at breath 1.
 */
const light = shades(0xfffbe0, 0xffd56a, 0xe88a34);

/**
 * One Part used twice, in the head's drawing and as the `lids` limb on the same pivot, so the two
 * agree in place and size. The wince repeats the first eye's centre, -104, -632, by hand, with 25
 * against 23 here to reach a little past it. Move that eye and the wince has to move too.
 */
const eyes = all(
  eye(-104, -632, 23, {
    white: '#fff6d8',
    iris: '#3f8fd0',
    pupil: 0.3,
    look: [-0.2, 0.3],
    lid: scale,
    drop: 0.62,
    slant: 8,
  }),
  eye(-12, -634, 29, {
    white: '#fff6d8',
    iris: '#3f8fd0',
    pupil: 0.28,
    look: [-0.2, 0.3],
    lid: scale,
    drop: 0.56,
    slant: -8,
  }),
);

/**
 * Draws a side branch and the stem around an origin at the root, so `x`, `y` place the root and
 * `size` counts from there: the stem's tip, 156 up, comes to about 109 at 0.7, before the turn.
 * The small mirrored horn is part of the head's drawing. The other is a limb of its own, since
 * `hurt: 'goes'` is set per limb and must not take the head along.
 */
const horn = (x: number, y: number, turn: number, size: number, isMirrored = false): Part =>
  at(
    x,
    y,
    { turn, scale: size, isMirrored },
    form(ice, '10,-66,16 44,-88,12 66,-120,0', { shade: 3 }),
    form(ice, '0,10,26 4,-50,22 22,-100,17 20,-156,0', { shade: 6, folds: '-6,-20 6,-22 / -2,-44 12,-46' }),
  );

/** A length of her body, its plates turned to us. */
const coil = (way: string, inner: string): Part =>
  form(scale, way, {
    ink: 3.2,
    shade: 20,
    on: all(scales(-290, -270, 290, 10), line('#fbeedd', inner, 40), line('#8f7f8e', inner, 2, 0.5)),
  });

/** 白螭 has slept round a lamp for three hundred years, because there the last bit of warmth is left. Somebody woke her. */
export const baichi: Creature = {
  build: 'serpent',
  scale: 0.3,
  face: [-66, -600],
  near: 1.25,
  // She swells and sinks; so does the light.
  idle: blinking(3.6, { flow: -2 }, { breath: 1, nod: 3, flow: 3 }),
  joints: {
    ...heavy(0.25),
    'rear.scaleY': ({ breath }) => 1 + 0.03 * breath,
    'front.scaleY': ({ breath }) => 1 + 0.06 * breath,
    'front.scaleX': ({ breath }) => 1 + 0.015 * breath,
    'glow.opacity': ({ breath, aura }) => 0.55 + 0.45 * breath + aura,
    'neck.angle': ({ x, lean, breath }) => breath * 1.5 + Math.max(lean, -16) * 0.4 - x * 0.4,
    'head.angle': ({ x, lean, nod }) => nod - Math.max(lean, -16) * 0.3 + x * 0.3,
    'claw.angle': ({ breath, offArm }) => breath * 2 - offArm * 0.2,
    'tail.angle': ({ flow, stride }) => flow * 1.5 + stride * 0.2,
  },
  limbs: [
    { name: 'glow', joint: [-30, -330], draw: glow(0xffd27a, -30, -330, 270, 0.85) },
    {
      name: 'rear',
      joint: [0, -80],
      draw: coil(
        '-220,-110,110 -150,-190,104 0,-216,104 140,-190,108 222,-110,112',
        '-210,-130 -140,-206 0,-232 140,-206 210,-130',
      ),
    },
    {
      name: 'neck',
      joint: [200, -150],
      draw: all(
        form(
          mane,
          'M250-150L292-180L262-214L300-250L266-280L300-330L258-352L278-408L230-420L236-476L186-474L178-530L130-516L110-572L60-540L120-440L190-330z',
          { ink: 2.6, shade: 12 },
        ),
        form(scale, '180,-110,120 216,-240,116 200,-360,112 130,-470,108 40,-550,110 -10,-590,100', {
          ink: 3.2,
          shade: 24,
          on: all(
            scales(-80, -660, 290, -60),
            line('#fbeedd', '150,-110 176,-240 160,-344 96,-440 10,-510', 34),
            line(
              '#8f7f8e',
              '132,-240 186,-250 / 132,-300 184,-318 / 118,-350 162,-380 / 84,-396 124,-432 / 48,-434 80,-476',
              3,
              0.6,
            ),
          ),
        }),
      ),
    },
    {
      name: 'lamp',
      joint: [-40, -100],
      draw: all(
        form(light, '-120,-400! 50,-400! 64,-90! -134,-90!', {
          ink: 3,
          shade: 0,
          on: all(patch('#fff8d0', '-36,-150 -80,-200 -70,-270 -36,-350! 0,-270 10,-200', 0.95)),
        }),
        form(bronze, 'M-126-404H-110L-124-90H-142zM40-404H56L72-90H54zM-44-404H-28V-90H-44z', {
          ink: 2.2,
          shade: 3,
        }),
        form(bronze, '-156,-396! -110,-420 -70,-456 0,-456 40,-420 86,-396! 64,-384 -134,-384', { ink: 3, shade: 12 }),
      ),
    },
    {
      name: 'pane',
      parent: 'lamp',
      joint: [-40, -100],
      hurt: 'appears',
      draw: crack('-20,-380! 8,-330! -14,-290! 30,-250! 10,-200! / 8,-330! 44,-310!', 6),
    },
    {
      name: 'tail',
      joint: [-220, -90],
      draw: all(
        form(mane, '-262,-330! -300,-372 -284,-424! -268,-396 -246,-420! -244,-388 -216,-392! -226,-350 -242,-322!', {
          shade: 8,
        }),
        form(scale, '-190,-70,104 -256,-150,74 -266,-240,46 -250,-338,18', {
          ink: 3,
          shade: 14,
          on: scales(-300, -350, -150, -40),
        }),
      ),
    },
    {
      name: 'front',
      joint: [0, 0],
      draw: all(
        coil(
          '-226,-100,110 -170,-62,118 -10,-56,116 150,-62,120 232,-120,116',
          '-220,-80 -160,-38 -10,-30 150,-36 226,-92',
        ),
        form(
          snow,
          '40,-112! 90,-128 150,-122 204,-156 262,-160 286,-120! 268,-104 250,-120 228,-92 206,-112 170,-88 140,-106 104,-84 80,-104!',
          {
            shade: 8,
          },
        ),
      ),
    },
    {
      name: 'claw',
      joint: [120, -300],
      draw: all(
        form(scale, '150,-290,74 96,-330,60 30,-346,50', { ink: 3, shade: 10, on: scales(0, -380, 190, -250) }),
        ...[-366, -340, -314].map((y, index) =>
          all(
            form(scale, `34,${y + 6},26 -4,${y},24 ${-28 + index * 4},${y + 12},20`, { shade: 4 }),
            claw(-30 + index * 4, y + 12, -110, 1.1),
          ),
        ),
      ),
    },
    {
      name: 'head',
      parent: 'neck',
      joint: [10, -570],
      hurt: 7,
      draw: all(
        form(
          mane,
          '-30,-700! 40,-740! 50,-706 110,-722! 104,-680 160,-676! 138,-640 178,-610! 130,-596 150,-550! 96,-552 90,-506! 40,-530 0,-500! -60,-600',
          { ink: 2.8, shade: 14, folds: '40,-690 70,-660 / 90,-640 120,-630 / 70,-580 100,-570' },
        ),
        form(belly, '-238,-548! -220,-510 -150,-490 -60,-494 10,-520 40,-560!', { ink: 2.8, shade: 8 }),
        fangs(-206, -536, -90, -528, 5, 22),
        form(
          scale,
          '54,-600 50,-660 0,-704 -70,-706 -120,-680 -150,-640 -200,-624 -250,-610 -268,-574 -246,-546 -190,-544 -130,-536 -60,-528 10,-536',
          {
            ink: 3.2,
            shade: 'M10-720C50-640 0-570-120-556L-240-540L-200-500H80V-720z',
            shadeOpacity: 0.18,
            folds: '-180,-622 -170,-606 -182,-592 / -156,-630 -142,-610 -156,-592',
          },
        ),
        patch('#3b4a78', `${oval(-246, -588, 8, 6)}${oval(-214, -596, 7, 5)}`),
        cord('#e9bf5e', '-244,-566 -290,-540 -282,-470 -296,-430', 4),
        cord('#e9bf5e', '-180,-556 -206,-500 -180,-450 -190,-410', 4),
        eyes,
        form(ice, '-128,-672! -100,-690 -78,-672! -78,-652 -100,-664 -128,-648!', { ink: 2.4, shade: 0 }),
        form(ice, '-50,-676! -10,-700 40,-680! 30,-660 -10,-672 -48,-654!', { ink: 2.4, shade: 0 }),
        horn(-76, -700, -18, 0.56, true),
        form(snow, '-90,-700! -50,-730 10,-726 30,-696! 10,-690 -4,-704 -24,-688 -44,-704 -64,-690!', {
          ink: 2.4,
          shade: 5,
        }),
      ),
    },
    { name: 'lids', parent: 'head', joint: [10, -570], draw: eyes },
    { name: 'wince', parent: 'head', joint: [10, -570], hurt: 'appears', draw: wince(-104, -632, 25, scale) },
    { name: 'horn', parent: 'head', joint: [10, -570], hurt: 'goes', draw: horn(26, -690, 24, 0.7) },
  ],
};
