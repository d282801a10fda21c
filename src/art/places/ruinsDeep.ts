/*
 * Paints a sea bed under a whirlpool, with a hill of shoes, a crab living in one, an anchor and a
 * flatfish. Light falls from the rings at the top through a fading shaft to a pool on the sand.
 * The sunken ruins go in before the sand, the creatures after it, and the drifting grains last,
 * over everything. One shoe outline serves the hill, the crab and the flatfish.
 */
import { fade, falling, many, puddle, ridge, scattered, shine } from '../grounds/parts';
import { all, at, flat, form, line, type Part, patch } from '../ink/marks';
import { each } from '../shapes';
import { shades } from '../theme';

const crab = shades(0xffb48a, 0xe0603c, 0x8a2a2c);

const ring = (index: number): string => {
  // Rings shrink by 44 and 11 from 330 by 84; the seventh is 66 by 18. The sizes stay above zero
  // up to index 7, which limits how many rings can be asked for.
  const [wide, high] = [330 - index * 44, 84 - index * 11];
  // Smaller rings sit 5 higher, so the funnel seems to lead up and away.
  const y = 196 - index * 5;
  // Two arcs of about 120 degrees, one over the top from the left end and one under the bottom
  // from the right end. The gaps between them make the ring look like turning water. For index 0
  // the first arc moves 495 right and 72 up.
  return `M${360 - wide} ${y}a${wide} ${high} 0 0 1 ${wide * 1.5} ${-Math.round(high * 0.86)}M${360 + wide} ${y}a${wide} ${high} 0 0 1 ${-wide * 1.5} ${Math.round(high * 0.86)}`;
};

/**
 * The opening lies at y -34 between x -36 and -8, and the toe points right. The dark patch in shoe
 * and the crab's body are placed by these numbers.
 */
const SOLE = 'M-38 14C-42-2-40-24-36-34H-8C-8-22 2-14 16-10C34-6 42 4 40 14z';
const COLORS = [0xc8503c, 0xe0a83c, 0x4f9ab0, 0x9a6ab4, 0x6fae5c, 0xe8d8b8] as const;

/**
 * The mirroring turns the toe to the left. The crab's shoe uses the same outline without it and so
 * faces the other way.
 */
const shoe = (x: number, y: number, turn: number, color: number, size = 1): Part =>
  at(
    x,
    y,
    { turn, scale: size, isMirrored: true },
    form(flat(color), SOLE, { shade: 0, ink: 2.4 }),
    patch('#2a1f26', 'M-34-34H-10C-12-26-32-26-34-34z'),
  );

/** Left shoes, all of them. Where the right ones go is not known. */
export const hillOfShoes: Part = all(
  patch('#2a5a58', '-30,690 30,600 90,500 150,448 210,490 270,590 340,670 300,706 140,712'),
  many(28, index => {
    // Finds the row in a triangle whose rows hold 1, 2, 3 and more shoes, as row r starts at index
    // r(r+1)/2. Index 4 gives (5.74 - 1) / 2, rounded down to row 2. The 28 shoes fill seven rows
    // exactly.
    const row = Math.floor((Math.sqrt(8 * index + 1) - 1) / 2);
    // Index 4 is place 1 in row 2, the middle one, and lands at x 156, y 530.
    const place = index - (row * (row + 1)) / 2;
    // The tilt runs from -25 to 24 degrees without an obvious pattern. Stepping by 5 through six
    // colours visits each before one repeats; the 6 must match the length of COLORS.
    return shoe(156 + (place - row / 2) * 50, 466 + row * 32, ((index * 47) % 50) - 25, COLORS[(index * 5) % 6]);
  }),
);

/** Has looked for a right one since spring. */
const tenant: Part = at(
  524,
  700,
  { scale: 1.5 },
  patch('#123640', puddle(4, 16, 56), 0.5),
  line('#e0603c', 'M-28-44L-31-60M-17-44L-15-60', 4),
  patch('#fffbe6', 'M-31-71a7 7 0 1 0 .1 0zM-15-71a7 7 0 1 0 .1 0z'),
  patch('#2a1f26', 'M-29-67a3 3 0 1 0 .1 0zM-13-67a3 3 0 1 0 .1 0z'),
  form(crab, 'M-42-34a20 16 0 1 1 40 0z', { shade: 4, ink: 2 }),
  form(flat(0xe0a83c), SOLE, { shade: 8, ink: 2.4 }),
  form(crab, '-36,-34,7 -52,-40,7 -58,-50,7!', { shade: 0, ink: 2 }),
  form(crab, '-68,-48 -70,-66 -56,-74! -56,-62 -46,-64! -46,-50 -56,-44', { shade: 3, ink: 2 }),
  form(crab, '-8,-34,7 8,-38,7 14,-46,7!', { shade: 0, ink: 2 }),
  form(crab, '4,-42 4,-60 16,-68! 16,-56 26,-58! 24,-44 14,-38', { shade: 3, ink: 2 }),
);

/** Wears what it was given. Only long phones reach down to it. */
const flatfish: Part = at(
  450,
  852,
  { turn: -4, scale: 0.94 },
  patch('#0e2c38', puddle(0, 20, 112), 0.45),
  form(
    shades(0xb4dcb0, 0x6a9c8c, 0x2c5c60),
    '-98,6! -60,-26 0,-34 56,-20 84,0! 118,-20 112,4 120,26! 84,10! 50,28 -10,34 -64,26',
    {
      shade: 8,
      ink: 2.6,
      folds: 'M-40-16Q10-28 60-6M-44 18Q10 26 60 8',
    },
  ),
  patch('#2f6a64', 'M-6-10a8 4 0 1 0 .1 0zM26 8a9 5 0 1 0 .1 0zM44-10a6 3 0 1 0 .1 0z', 0.7),
  patch('#fffbe6', 'M-70-12a8 8 0 1 0 .1 0zM-50-20a8 8 0 1 0 .1 0z'),
  patch('#2a1f26', 'M-72-7a3.500 3.500 0 1 0 .1 0zM-52-15a3.500 3.500 0 1 0 .1 0z'),
  line('#2a1f26', 'M-88 10q10 6 20 2', 2.6),
  shoe(-32, -34, 4, 0x9a6ab4, 0.8),
);

/**
 * The same path is stroked at 17 in dark and then at 11 in grey, which leaves an outline 3 wide on
 * both sides.
 */
const anchor: Part = at(
  176,
  884,
  { turn: -16, scale: 0.8 },
  patch('#0e2c38', puddle(0, 6, 74), 0.45),
  line('#2a1f26', 'M0-124V-6M-34-96H34', 17),
  line('#6c8c94', 'M0-124V-6M-34-96H34', 11),
  form(
    shades(0x9cb8b8, 0x5c7c88, 0x2c4454),
    'M-66-52L-74-12L-46-24C-34-6-14 4 0 6C14 4 34-6 46-24L74-12L66-52L56-36C44-16 20-10 0-10C-20-10-44-16-56-36z',
    { shade: 5, ink: 2.6 },
  ),
  line('#e8d8b8', 'M-4-128C-40-150 30-160 20-130C10-100-60-96-40-70C-20-50 40-70 30-40', 4, 0.9),
);

/**
 * The feet reach below the sand's upper edge, and the sand is painted afterwards, so the ruins
 * look half buried.
 */
const sunken: Part = all(
  at(
    574,
    500,
    { turn: 12 },
    patch('#2f7a70', 'M-70 0V-90H-56V0zM40 0V-90H54V0zM-100-92C-70-98-60-120-50-134H36C44-120 56-98 86-92L84-84H-98z'),
    patch('#2f7a70', 'M-70-70H54V-58H-70z'),
  ),
  patch('#2f7a70', 'M250 474L262 400L276 402L270 474zM296 478L300 430L312 432L314 478z', 0.8),
);

/** The sea bed below the whirlpool, in green half-light. Sand falls like snow. */
export const ruinsDeep: Part = all(
  fade('sea', [0x1f6a64, 0x3f9a80, 0x2f8478, 0x1c5a5e], 'M0 0H720V470H0z'),
  shine('eye', 0xf0ffd0, 360, 176, 300, 110, 1),
  line('#e8ffe0', each(7, ring), 5, 0.55),
  fade(
    'shaft',
    [
      [0xe8ffc8, 0.55],
      [0xe8ffc8, 0.2],
      [0xe8ffc8, 0],
    ],
    'M300 180H420L560 760H160z',
  ),
  ridge(0x2f7f76, '-20,420! 90,380 200,430 330,400 470,436 590,396 740,430!', 0.7, 520),
  sunken,
  fade(
    'sand',
    [0xb8cc94, 0x7fa884, 0x3f7470, 0x1a4850, 0x113440, 0x0e2c38],
    '0,470! 150,452 360,466 560,450 720,470! 720,1386! 0,1386!',
  ),
  scattered(0x2f6a64, 0.35, [each(12, index => puddle(60 + ((index * 197) % 620), 520 + index * 26, 22 + index * 5))]),
  shine('pool', 0xf0ffc8, 360, 620, 230, 60, 0.5),
  hillOfShoes,
  tenant,
  anchor,
  flatfish,
  line('#f4f8d0', falling(3, 90, [0, 100, 720, 900], [0, 0.1]), 5, 0.6),
  line('#f4f8d0', falling(6, 34, [60, 230, 660, 620], [2, 30]), 2, 0.3),
);
