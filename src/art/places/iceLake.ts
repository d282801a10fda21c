/*
 * Paints a frozen lake with two flights of ice steps, a carpet down their middle and a hen on the
 * broad landing between them. The steps are computed: two tables of equal length give the front
 * edge, the reach and the back edge of each, and treads, fronts, carpet folds and white edges are
 * all derived from them around the axis x = 360. Trees, cracks and snow patches are path texts
 * that are stroked or filled in bulk.
 */
import { fade, puddle, ridge, shine } from '../grounds/parts';
import { all, at, form, line, type Part, patch } from '../ink/marks';
import { each } from '../shapes';
import { shades } from '../theme';

const down = shades(0xffffff, 0xfff0d4, 0xc8a484);
const comb = shades(0xf88a70, 0xd8403c, 0x8a1c2c);
/**
 * Serves the hen's beak as well as her nest.
 */
const straw = shades(0xfff0b0, 0xe0b860, 0x9a6c34);
const wool = shades(0x8ad0c0, 0x2f8a84, 0x1c4c5c);

/** Nobody asked for the seventh seat. She keeps it warm all the same. */
const hen: Part = at(
  360,
  612,
  { scale: 0.84 },
  patch('#1f5484', puddle(0, 8, 74), 0.4),
  form(straw, '-58,-10! -50,-24 50,-24 58,-10! 54,8 -54,8', {
    shade: 6,
    folds: 'M-40-20L-44 4M-20-22L-22 6M0-22V6M20-22L22 6M40-20L44 4',
  }),
  form(down, '-44,-20! -58,-46 -62,-74! -44,-68 -30,-56 -8,-58 8,-76 20,-92 38,-90 42,-72 44,-48 36,-20!', {
    shade: 9,
    folds: 'M-26-44C-14-30 8-30 16-46M-52-66L-40-50',
  }),
  form(comb, '18,-92! 14,-106 24,-102 28,-114 36,-104 46,-106 38,-90!', { shade: 0 }),
  form(wool, '8,-68! 26,-60 44,-66! 46,-54 28,-48 6,-54!', { shade: 0 }),
  form(wool, '10,-56! -2,-30! 12,-26! 22,-52!', { shade: 0 }),
  form(straw, 'M42-84L58-78L42-74z', { shade: 0, ink: 2 }),
  line('#2a1f26', 'M26-80Q31-75 36-80', 2.8),
  line('#ffffff', 'M-30-78C-38-90-22-96-30-110M-10-86C-18-98-2-104-10-118', 3.4, 0.9),
);

/**
 * A trunk of 60 times the size, three branches, and a twig that starts partway along the first
 * one. tree(86, 226, 1) rises from 226 to 166, with its lowest branch leaving at 200. Size changes
 * lengths but not the stroke, since the trees share one line call.
 */
const tree = (x: number, foot: number, size: number): string =>
  `M${x} ${foot}V${foot - 60 * size}M${x} ${foot - 26 * size}l${-18 * size} ${-20 * size}M${x} ${foot - 34 * size}l${16 * size} ${-20 * size}M${x} ${foot - 46 * size}l${-10 * size} ${-14 * size}M${x - 10 * size} ${foot - 37 * size}v${-12 * size}`;

/**
 * Stroked twice from the same text, first white and wide, then blue at half the width, which
 * leaves a pale rim along the blue.
 */
const cracks =
  'M60 330L160 350L210 330L300 372L352 360L420 396L520 372L670 410M210 330L190 290M420 396L400 470L430 520L400 600M300 372L250 450L270 520L200 560M60 700L150 690L260 740L350 720L470 770L560 740L670 780M350 720L340 830L380 900M470 770L500 850';

/** Three ranks of seats: the front edge of each step from the first seat down, and how far it reaches to both sides. */
const STEPS = [
  [450, 176],
  [478, 186],
  [508, 196],
  [702, 310],
  [734, 322],
  [768, 334],
] as const;
/**
 * Where each tread begins at the back, in the order of STEPS; a step added there without an entry
 * here would put undefined and NaN into the path. The first and fourth are the broad landings, 134
 * and 232 deep, the others 18 to 38.
 */
const BACKS = [316, 460, 490, 470, 700, 730];

const treads = each(STEPS.length, index => {
  const [front, half] = STEPS[index];
  // Treads narrow towards the back by 0.22 for each unit of depth on either side. The first is 134
  // deep, so its half width shrinks from 176 to about 146.5.
  const [back, far] = [BACKS[index], half - (front - BACKS[index]) * 0.22];
  return `M${360 - far} ${back}H${360 + far}L${360 + half} ${front}H${360 - half}z`;
});

/**
 * The upright face below each front edge, 18 high. The next tread always starts above the foot of
 * this face (460 against 468 after the first step), so no ice shows through between them.
 */
const fronts = each(STEPS.length, index => {
  const [front, half] = STEPS[index];
  return `M${360 - half} ${front}H${360 + half}v18H${360 - half}z`;
});

/** Half of what was laid out for the holder of the first seat. */
const carpetAt = (y: number): number => Math.round(30 + (y - 316) * 0.085);

/**
 * The carpet is laid flat across treads and faces first, down to 786, which is the foot of the
 * last face. Its dark pieces then go over the faces, and the white edges come last so that they
 * cross the carpet too.
 */
const stairs: Part = all(
  fade('treads', [0xf6fcff, 0xc8e8f4, 0x94cbe4, 0x6cb0d4], treads),
  patch('#2f78ac', fronts, 0.65),
  patch(
    '#c8504c',
    `M${360 - carpetAt(360)} 360H${360 + carpetAt(360)}L${360 + carpetAt(786)} 786H${360 - carpetAt(786)}z`,
  ),
  patch(
    '#842838',
    each(STEPS.length, index => {
      const [front] = STEPS[index];
      // Takes the carpet's width at this edge, 41 to each side at 450, and the same drop of 18 as
      // the ice face, so the fold covers neither more nor less than that face.
      return `M${360 - carpetAt(front)} ${front}H${360 + carpetAt(front)}v18H${360 - carpetAt(front)}z`;
    }),
  ),
  line(
    '#ffffff',
    each(STEPS.length, index => `M${360 - STEPS[index][1]} ${STEPS[index][0]}h${2 * STEPS[index][1]}`),
    4,
    0.6,
  ),
);

const swept = (x: number, y: number, half: number): string => puddle(x, y, half);

/** Steps of ice on a frozen lake, on a blue winter noon. */
export const iceLake: Part = all(
  fade('sky', [0x4a9ad4, 0x9cd0ec, 0xe8f6f8], 'M0 0H720V240H0z'),
  shine('sun', 0xffffff, 540, 130, 170, 120, 0.9),
  ridge(0xc8e2f0, '-20,200! 60,160 140,190 230,140! 300,184 380,170 460,196 560,150! 640,190 740,164!', 1, 240),
  line(
    '#6f9cc0',
    `${tree(86, 226, 1)}${tree(134, 224, 0.7)}${tree(624, 226, 1.1)}${tree(580, 222, 0.6)}${tree(250, 220, 0.5)}`,
    3,
  ),
  patch('#ffffff', '0,214! 90,204 200,216 330,208 460,218 600,206 720,214! 720,244! 0,244!'),
  fade('ice', [0xdff2f8, 0x90c8e2, 0x3f82b0, 0x235c8c, 0x1a4470, 0x16375c], 'M0 236H720V1386H0z'),
  fade(
    'gleam',
    [
      [0xffffff, 0.5],
      [0xffffff, 0],
    ],
    'M120 240H250L70 820H0V560zM330 240H372L230 820H130z',
  ),
  line('#ffffff', cracks, 2.4, 0.6),
  line('#2f6a9c', cracks, 1.2, 0.5),
  patch(
    '#f4fbff',
    each(4, index => swept([110, 610, 80, 640][index], [452, 300, 800, 690][index], [74, 66, 90, 80][index])),
    0.4,
  ),
  line('#f4fbff', 'M530 290C570 316 650 316 650 344C650 372 570 364 570 340C570 314 620 300 690 314', 2.4, 0.8),
  stairs,
  hen,
  patch('#123454', 'M0 996C60 976 110 1012 200 1008C330 1000 420 1024 540 1010C620 1002 680 1014 720 1006V1386H0z'),
  line('#a4d8ec', 'M0 996C60 976 110 1012 200 1008C330 1000 420 1024 540 1010C620 1002 680 1014 720 1006', 4, 0.7),
  line(
    '#123454',
    'M60 1000L52 940M74 1000L80 920M88 1004L102 956M650 1012L642 942M664 1012L674 930M678 1012L690 964',
    5,
  ),
);
