import { all, flat, form, line, patch } from '../ink/marks';
import { scales } from '../ink/wear';
import { oval } from '../shapes';
import { shades } from '../theme';
import type { Creature } from './Creature';
import { lashed } from './moves';

const paper = shades(0xfffef6, 0xf1e8d2, 0xc9b896);
const shaded = shades(0xd8c9ac, 0xb7a482, 0x94815f);
const blue = shades(0xa9cbe2, 0x5b8db5, 0x2f5480);
const red = shades(0xf58a70, 0xcf4433, 0x8a1f22);
const oiled = shades(0xffe1a0, 0xe9a64a, 0x9c5c22);
const MARGIN = '#fffef6';

/** Strips folded to and fro: they give, and spring back. Every other fold lies in its own shadow. */
const folds = (x: number, isFar: boolean) =>
  [0, 1, 2, 3, 4, 5, 6]
    .filter(fold => fold % 2 === Number(isFar))
    .map(fold => {
      const [top, slant] = [fold * 9 - 80, isFar ? -6 : 6];
      return `M${x - 13 + slant} ${top}L${x + 13 + slant} ${top}L${x + 13 - slant} ${top + 9}L${x - 13 - slant} ${top + 9}z`;
    })
    .join('');
const shoe = (x: number) =>
  form(flat(0x3a3350), `M${x - 32}-3C${x - 32}-13 ${x - 16}-14 ${x - 8}-20L${x + 12}-18L${x + 14} 0H${x - 31}z`, {
    ink: 2.2,
    shade: 0,
  });

/** 纸兵 is loyal, and afraid of water, fire and folding. Against water he has an umbrella, of paper. */
export const zhibing: Creature = {
  build: 'spirit',
  face: [-8, -206],
  idle: {
    moments: [
      [0, { y: -5 }],
      [0.45, { y: 6, nod: -3, flow: 3 }],
      [0.9, { y: -3 }],
      [1.3, { y: 3, nod: 2 }],
      [1.7, { y: -5 }],
    ],
  },
  joints: {
    'legs.scaleY': ({ y }) => Math.max(1 + y / 62, 0.35),
    'legs.angle': ({ lean }) => -lean * 0.7,
    'sheet.angle': ({ nod }) => -nod,
    'sheet.scaleX': ({ breath }) => 1 - 0.05 * breath,
    'head.angle': ({ nod }) => nod * 1.5,
    'arm.angle': ({ blade }) => lashed(blade, 0.3),
    'offArm.x': ({ arm }) => -Math.min(arm, 60) * 0.2,
    'offArm.angle': ({ offArm, flow }) => -offArm * 0.25 + flow,
  },
  limbs: [
    {
      name: 'legs',
      joint: [0, -78],
      draw: all(
        form(shaded, folds(-26, true) + folds(24, true), { ink: 2, shade: 0 }),
        form(paper, folds(-26, false) + folds(24, false), { ink: 2, shade: 0 }),
        shoe(-26),
        shoe(24),
      ),
    },
    {
      name: 'sheet',
      joint: [0, -78],
      draw: all(
        form(blue, 'M-56-168L44-176L52-94L28-66L-54-68z', {
          ink: 2.6,
          hem: true,
          hemColor: MARGIN,
          hemWidth: 12,
          shade: 'M10-180L16-60H60V-180z',
          shadeOpacity: 0.18,
          on: all(
            scales(-56, -152, 54, -104),
            patch('#cf4433', 'M-60-104L56-110V-92L-60-86z'),
            patch('#cf4433', 'M-30-172L-8-138L16-176L28-178L-6-120L-42-172z'),
          ),
          folds: 'M-4-172L-10-68M-56-118L50-128',
        }),
        form(paper, 'M52-94L28-66L22-98z', { ink: 2.2, shade: 3 }),
      ),
    },
    {
      name: 'offArm',
      joint: [-48, -148],
      draw: all(
        form(paper, 'M-42-158L-92-138L-88-122L-42-140z', { ink: 2.2, shade: 4 }),
        line('#2a1f26', 'M-78-130H-140', 6),
      ),
    },
    {
      name: 'umbrella',
      parent: 'offArm',
      joint: [-92, -130],
      hurt: 'goes',
      draw: all(
        form(oiled, '-84,-232! -126,-204 -148,-130 -126,-56 -84,-28! -98,-62 -88,-96! -104,-130 -88,-164! -98,-198', {
          ink: 2.6,
          hem: '-84,-232! -98,-198 -88,-164! -104,-130 -88,-96! -98,-62 -84,-28!',
          hemColor: '#b8342c',
          hemWidth: 12,
          shade: 'M-160-90C-130-100-110-100-80-96V-20H-160z',
        }),
        line(
          '#7a4a20',
          '-148,-130 -118,-156 -88,-164 / -148,-130 -118,-110 -88,-96 / -148,-130 -128,-184 -84,-232 / -148,-130 -128,-76 -84,-28',
          2,
          0.8,
        ),
        form(red, oval(-149, -130, 6, 7), { ink: 2, shade: 0 }),
      ),
    },
    {
      name: 'head',
      joint: [-6, -170],
      draw: all(
        form(
          shades(0xfff3e6, 0xfbe0cc, 0xe2b79c),
          '-8,-248 26,-238 38,-206 24,-176 -8,-166 -40,-176 -54,-206 -42,-238',
          {
            ink: 2.6,
            hem: true,
            hemColor: MARGIN,
            hemWidth: 10,
            shade: 6,
            shadeOpacity: 0.16,
          },
        ),
        patch('#e8604e', `${oval(-33, -194, 9, 8)}${oval(15, -194, 9, 8)}`, 0.85),
        patch('#2a1f26', `${oval(-24, -210, 4, 6)}${oval(6, -210, 4.5, 6.5)}`),
        line('#2a1f26', 'M-36-226L-18-220M-2-220L18-228', 4),
        patch('#c23a2b', '-16,-188 -9,-192 -2,-188 -9,-180'),
        form(red, 'M-70-222L-10-284L52-230L-8-240z', {
          ink: 2.6,
          shade: 'M-10-290L-8-236L60-226z',
          folds: 'M-10-284L-8-240',
        }),
      ),
    },
    {
      name: 'arm',
      joint: [42, -152],
      draw: all(
        form(paper, 'M80-132L94-132L108-236L90-240z', {
          ink: 2.4,
          shade: 'M98-240L86-130H110V-240z',
          shadeOpacity: 0.18,
        }),
        form(paper, 'M90-240L108-236L132-216L114-208z', { ink: 2.2, shade: 3 }),
        form(red, 'M70-142L104-138L102-128L68-132z', { ink: 2, shade: 0 }),
        form(paper, 'M38-162L88-130L80-112L36-142z', { ink: 2.2, shade: 5 }),
      ),
    },
  ],
};
