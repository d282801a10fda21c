/*
 * Paints a desert with a mirage and puts a map-reading camel in front of it. The landscape is
 * exported by itself as well, so a change to it shows with and without the camel. In the mirage a
 * palm starts at its foot and grows 44 downwards to its crown, over pale patches above the
 * horizon. The crest of the dunes is written twice, as the edge of the fade and as the light line
 * along it, and both must stay equal.
 */
import { fade, puddle, shine } from '../grounds/parts';
import { all, at, cord, form, line, type Part, patch } from '../ink/marks';
import { each, oval } from '../shapes';
import { shades } from '../theme';

/**
 * The legs and the tail are plain strokes, not forms, and repeat the middle and the dark tone as
 * strings. Change them together, or the limbs no longer match the body.
 */
const fur = shades(0xffe0a4, 0xd09454, 0x84503c);
/**
 * Fills the strip at the horizon. Its form reaches down to 420, but the dunes are painted later
 * and cover the lower part, so no gap opens between them.
 */
const sand = shades(0xfff0b8, 0xf4c468, 0xc07c44);
const paper = shades(0xffffff, 0xf8ecc8, 0xc8a478);
/**
 * The saddle cloth, whose hem repeats the two lower corners of its outline.
 */
const silk = shades(0x9ce0d0, 0x2c9c94, 0x185060);

/** A palm upside down, as the water shows it. */
const palm = (x: number, y: number): string =>
  `M${x} ${y}q6 22 2 44${['-14 12-28-2', '-8 18-22 14', '14 12 28-2', '8 18 22 14'].map(leaf => `M${x + 2} ${y + 44}q${leaf}`).join('')}`;

/** It has been here before. It does not say so. */
const camel: Part = at(
  450,
  258,
  { scale: 0.78 },
  patch('#a86444', oval(-10, 2, 92, 9), 0.5),
  cord('#d09454', 'M-34-36V-4M-18-34L-14-4M26-34L22-4M42-38V-4', 9),
  form(fur, '-48,-40 -46,-60 -34,-66 -26,-90 -12,-92 -4,-72 8,-72 16,-92 30,-90 36,-66 50,-58 54,-38 40,-26 -38,-26', {
    shade: 8,
    ink: 2.8,
  }),
  form(silk, '-8,-74! 10,-74! 16,-34! -14,-34!', { shade: 0, hem: '16,-34! -14,-34!', hemWidth: 8 }),
  line('#84503c', 'M52-52C64-44 60-30 64-22', 5),
  form(
    fur,
    '-34,-64! -52,-56 -62,-74 -62,-102! -78,-100 -98,-96 -102,-108 -90,-122 -66,-128 -50,-120 -46,-96 -34,-84!',
    { shade: 5, ink: 2.8 },
  ),
  form(fur, '-56,-124! -50,-138 -42,-130 -46,-118!', { shade: 0, ink: 2 }),
  line('#2a1f26', `${oval(-76, -114, 8)}M-68-114L-54-118`, 2.8),
  patch('#2a1f26', oval(-77, -111, 3)),
  form(paper, '-146,-100! -122,-92! -98,-100! -92,-52! -116,-44! -140,-52!', {
    shade: 0,
    ink: 2.4,
    folds: '-122,-92! -116,-44!',
  }),
  line('#d04840', 'M-134-86L-126-74M-118-70L-108-76M-104-62L-112-56', 3.4),
  form(fur, '-40,-50,12 -70,-34,11 -102,-52,9', { shade: 0, ink: 2.4 }),
);

/** A desert at noon. What stands on its head at the horizon is not there. */
export const desert: Part = all(
  fade('heat', [0x5cb8c8, 0xb8e4d4, 0xfff8d8, 0xffe8b0], 'M0 0H720V280H0z'),
  shine('noon', 0xffffff, 300, 110, 230, 110, 0.9),
  patch('#8cd0d0', `${puddle(622, 214, 76)}${puddle(168, 214, 96)}`, 0.7),
  line('#5ca89c', palm(600, 160) + palm(640, 170) + palm(150, 166) + palm(196, 160), 3.4, 0.55),
  form(sand, '-20,250! 90,216 200,228 320,258 460,250 600,222 740,240! 740,420! -20,420!', { shade: 0, ink: 0 }),
  line('#fff8d8', 'M0 244C110 204 200 224 320 256C460 256 560 224 720 236', 4, 0.9),
  fade(
    'dunes',
    [0xd4843c, 0x8c4a3c, 0x4c2c3c, 0x34223a, 0x2a1c34],
    'M0 330C120 280 260 300 380 340C500 300 620 300 720 340V1386H0z',
  ),
  line('#fff0b8', 'M0 330C120 280 260 300 380 340C500 300 620 300 720 340', 3.4, 0.7),
  patch(
    '#a86444',
    each(9, index => `${puddle(522 - (index % 2) * 12 + index * 19, 276 + index * 8, 5 + index * 0.6)}`),
    0.6,
  ),
);

/** The road leads through it, for those who can read a map. */
export const desertRoad: Part = all(desert, camel);
