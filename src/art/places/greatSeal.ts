/*
 * Draws a clerk signing a long paper strip beside a giant stamp and, as separate parts, a gate on
 * a floating rock and a sky of peaks and cloud banks for one of two hours. The stamp scene and the
 * gate are constants built when the module loads, while the sky is a function that looks up its
 * colors by hour. They share the cloud helper. List order is painting order, so the strip passes
 * behind clerk and stamp because it stands before them.
 */
import { fade, puddle, shine } from '../grounds/parts';
import { all, at, cord, form, glow, line, type Part, patch } from '../ink/marks';
import { fluffy } from '../ink/wear';
import { oval } from '../shapes';
import { css } from '../svg';
import { gold, shades } from '../theme';

/**
 * Dusk brings its own warmer white, so a change here reaches the step under the stamp, the wisp at
 * the gate and the forenoon banks, but not the evening ones.
 */
const CLOUD = 0xf8f4ff;
const stone = shades(0xffe4e0, 0xd88c98, 0x84405c);
const wood = shades(0xf4c890, 0xb07450, 0x604038);
const paper = shades(0xfffef4, 0xf8ecc8, 0xd0b088);
const rock = shades(0xd4c4f4, 0x8c78c4, 0x4c3c88);
const moss = shades(0xd0f4dc, 0x7cc8ac, 0x3c8484);
const pillar = shades(0xf49480, 0xc84448, 0x7c2038);
const tiles = shades(0xa4e0dc, 0x4494a0, 0x245068);
const robe = shades(0xa8d4f0, 0x4c84b8, 0x244870);

/** Its upper edge is solid, and below it dissolves. */
const cloud = (id: string, color: number, ring: string, size = 44): Part =>
  fade(
    id,
    [
      [color, 1],
      [color, 0.85],
      [color, 0.3],
      [color, 0],
      [color, 0],
    ],
    fluffy(ring, size),
  );

/**
 * Drawn around its own 0,0, so x and y name the middle of the plate. The last one on the strip
 * sits inside a second placement, where the scales multiply: 0.8 by 0.92 leaves about 0.74.
 */
const seal = (x: number, y: number, turn: number): Part =>
  at(
    x,
    y,
    { turn, scale: 0.92 },
    patch('#d03c40', 'M-32-16L30-18L34 14L-34 16z'),
    line('#f8ecc8', 'M-22 9V-9H21V8H-12V0H11', 4),
  );

/** He signs for heaven, eight thousand times a day. */
const clerk: Part = at(
  414,
  508,
  {},
  form(robe, '-26,0! -20,-34 -6,-50 12,-46 16,-24 8,0!', { shade: 5 }),
  form(shades(0xffe8cc, 0xf4c8a0, 0xc08a68), oval(10, -58, 11), { shade: 0 }),
  patch('#2a1f26', 'M-2-62V-76H20V-62zM-14-66H-2V-62H-14z'),
  line('#2a1f26', 'M14-56h3M12-50l6-1', 2.4),
  line('#2a1f26', 'M4-36L36-40', 9),
  line('#4c84b8', 'M4-36L36-40', 5),
);

/**
 * The red face comes before the stone and its curve sags a little deeper, so just a thin red rim
 * stays uncovered. The cord's free end lands at 566 - 128 * 0.88, about 453,453, right above the
 * end of the clerk's sleeve at 450,468. Move one of the two figures and the other has to follow.
 */
const stamp: Part = at(
  566,
  508,
  { scale: 0.88 },
  patch('#4c3c80', puddle(0, 10, 90), 0.4),
  form(shades(0xf88c7c, 0xd03840, 0x7c1830), 'M-82-6C-82 26 82 26 82-6z', { shade: 0, ink: 3 }),
  form(stone, 'M-82-84V-4C-82 22 82 22 82-4V-84z', { shade: 22, ink: 3, folds: 'M-50-62V8M0-58V14M50-62V8' }),
  form(stone, oval(0, -84, 82, 22), { shade: 0, ink: 3 }),
  cord('#b07450', 'M44-98L-128-62', 11),
  form(wood, 'M-17-88V-122H17V-88C10-82-10-82-17-88z', { shade: 6, ink: 2.8 }),
  form(gold, '-24,-120! -30,-134 -14,-146 0,-140 14,-146 30,-134 24,-120!', { shade: 5, ink: 2.8 }),
);

/** All that he has signed today, in one piece. Nobody has seen its other end. */
const strip: Part = all(
  form(
    paper,
    'M560 448C500 440 440 462 380 456C310 449 250 438 196 446C136 454 100 480 94 532L150 534C152 514 168 502 200 499C250 494 310 506 380 511C440 516 500 498 560 502z',
    { shade: 0, ink: 2.6, hem: true, hemColor: '#e4b48c', hemWidth: 9 },
  ),
  seal(344, 480, 4),
  seal(268, 474, 2),
  seal(194, 473, -8),
  at(130, 505, { turn: -52, scale: 0.8 }, seal(0, 0, 0)),
);

/** 852 wide, and 160 high: it stands on whatever a window has below its scene, in front of the registry's ground. */
export const sealMill: Part = all(
  cloud('step', CLOUD, '-66,492 40,474 150,488 260,468 380,486 500,468 620,484 720,466 786,488 786,508 -66,508', 50),
  strip,
  clerk,
  stamp,
);

/**
 * Checked with satisfies rather than a type annotation, so the table keeps its literal keys and
 * registrySky accepts just those hours.
 */
interface Light {
  /**
   * From the top of the sky down. The number of stops is free: five in the forenoon, four at dusk.
   */
  readonly air: readonly number[];
  /** Behind the paper that the window shows. */
  readonly moon: readonly [color: number, x: number, y: number, radius: number];
  /** From far to near. */
  readonly ridges: readonly [number, number];
  readonly cloud: number;
  /** Below it, from above to below. */
  readonly depth: readonly number[];
}

/** In the forenoon names are entered, at dusk contracts are signed. */
const hours = {
  forenoon: {
    air: [0x443890, 0x7c6cc4, 0xc0a8e8, 0xffdce4, 0xfff0e4],
    moon: [0xfffaf0, 360, 190, 82],
    ridges: [0xa890dc, 0x7c68bc],
    cloud: CLOUD,
    depth: [0xdcd0f6, 0xb8a8e4, 0x8878c4, 0x6050a4, 0x443880, 0x342c64],
  },
  dusk: {
    air: [0x381c58, 0x7c3878, 0xdc7c94, 0xffcca8],
    moon: [0xffe0b8, 212, 296, 136],
    ridges: [0xc0688c, 0x84406c],
    cloud: 0xffece8,
    depth: [0xe8b8d0, 0xc890b4, 0x985c90, 0x643470, 0x44245c, 0x341c4c],
  },
} satisfies Record<string, Light>;

/** Steep peaks in a row, which mist hides from the knees down. */
const peaks = (id: string, color: number, foot: number, places: readonly (readonly [x: number, high: number])[]) => {
  // Turns one peak into five points, lopsided around x, whose shares say how much of its height is
  // reached there. With a foot of 410, the peak [40, 90] starts -22,410 then 10,374 then 29,327.
  // Peaks must be listed from left to right and stand at least 94 apart (62 + 32), or the edge
  // doubles back on itself.
  const edge = places.flatMap(([x, high]) =>
    [
      [-62, 0],
      [-30, 0.4],
      [-11, 0.92],
      [9, 0.95],
      [32, 0.36],
    ].map(([across, share]) => `${x + across},${Math.round(foot - high * share)}`),
  );
  // The shape goes on for 70 below the foot, which gives the color room to thin out to nothing
  // instead of ending in a hard line.
  return fade(
    id,
    [
      [color, 0.9],
      [color, 0],
    ],
    `-40,${foot}! ${edge.join(' ')} 760,${foot}! 760,${foot + 70}! -40,${foot + 70}!`,
  );
};

/** Whoever is in the register may go through. */
export const immortalsGate: Part = at(
  124,
  296,
  {},
  line('#ffffff', 'M54 6C58 40 54 84 56 132', 6, 0.7),
  form(rock, '-74,0! 74,0! 62,24! 42,36 32,68! 16,84 2,126! -14,94 -26,82! -38,46 -60,30!', {
    shade: 14,
    ink: 2,
    folds: 'M-30 14L-18 60M24 16L12 66',
  }),
  form(moss, oval(0, 0, 75, 9), { shade: 0, ink: 2 }),
  glow(0xffe8a0, 0, -34, 46, 0.9),
  form(pillar, 'M-44 2V-76H-34V2zM34 2V-76H44V2z', { shade: 3, ink: 2 }),
  form(pillar, 'M-54-66H54V-56H-54z', { shade: 0, ink: 2 }),
  form(tiles, '-68,-84! -44,-88 -30,-106! 30,-106! 44,-88 68,-84! 50,-72 -50,-72', { shade: 5, ink: 2 }),
  form(gold, 'M-15-76H15V-52H-15z', { shade: 0, ink: 2 }),
  cloud('wisp', CLOUD, '-94,128 -34,108 36,112 98,128 76,150 -74,150', 34),
);

/** The air above the registry of immortals, next door to heaven's counter. */
export const registrySky = (hour: keyof typeof hours): Part => {
  // The hour's cloud color is renamed because the helper cloud is called further down; under its
  // own name the number would hide the function.
  const {
    air,
    moon: [color, x, y, radius],
    ridges,
    cloud: white,
    depth,
  } = hours[hour];
  // Back to front. The haze grows from clear at 410 to the first depth color at 490, and the depth
  // begins at 489 with that same color, so the overlap of one unit leaves no seam and the feet of
  // the peaks vanish. The banks come last to lie across that joint.
  return all(
    fade('air', air, 'M0 0H720V500H0z'),
    shine('halo', color, x, y, radius + 140, radius + 120, 0.7),
    patch(css(color), oval(x, y, radius)),
    peaks('far', ridges[0], 410, [
      [40, 90],
      [178, 120],
      [306, 70],
      [436, 96],
      [556, 150],
      [684, 110],
    ]),
    peaks('near', ridges[1], 440, [
      [84, 60],
      [236, 84],
      [366, 50],
      [500, 76],
      [634, 130],
    ]),
    cloud('drift', white, '540,176 596,160 660,166 740,150 740,196 560,196', 36),
    fade(
      'haze',
      [
        [depth[0], 0],
        [depth[0], 1],
      ],
      'M0 410H720V490H0z',
    ),
    fade('depth', depth, 'M0 489H720V1386H0z'),
    cloud('bank1', white, '-20,456 70,438 160,462 270,446 380,470 470,448 580,462 660,434 740,444 740,520 -20,520', 52),
    cloud('bank2', white, '-20,520 60,532 170,508 280,530 390,512 500,534 610,506 740,524 740,600 -20,600', 64),
  );
};
