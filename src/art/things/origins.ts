/*
 * Turns a quality number into the look of a piece of equipment. `makes` holds one entry per
 * quality, composed from the palettes, `signs` and `around` above it, so those constants have to
 * be initialised before it. `made` wraps a drawing function into a `Growing`: for a quality it
 * picks the entry, lays the surroundings down, then hands colours, sign and fineness to that
 * function as a `Finish`. The drawing function decides where the sign goes, and uses `since` to
 * add parts that appear from a certain fineness on.
 */
import { all, at, cord, line, type Part, patch } from '../ink/marks';
import { oval } from '../shapes';
import { css } from '../svg';
import { type Shades, shades } from '../theme';
import {
  cloud,
  disc,
  flame,
  type Growing,
  gold,
  grows,
  ivory,
  jade,
  paper,
  red,
  solid,
  spark,
  star,
  wood,
} from './parts';

// Equipment is named after the place where it was made, and shows it: by what it is made of, by a sign, and from the gate
// of heaven on by what is around it.

export interface Make {
  /**
   * Need not look like metal: the tenth entry puts jade here.
   */
  readonly metal: Shades;
  readonly cloth: Shades;
  /** Fittings and hems. */
  readonly trim: Shades;
  /** The place's own sign, some 20 wide, round (0, 0). */
  readonly sign: Part;
  /** Lies behind the thing. */
  readonly around?: Part;
}

/**
 * Hangs down from (x, y), where `blade` in the pantry rises from its foot. The control points lie
 * 5 to each side, but a quadratic curve reaches only half of that, so a leaf is 5 wide at any
 * length.
 */
const leaf = (x: number, y: number, turn: number, long: number, color: Shades): Part =>
  at(x, y, { turn }, solid(color, `M0 0Q-5 ${long / 2} 0 ${long}Q5 ${long / 2} 0 0z`, { ink: 1.8, shade: 0 }));

const willow = shades(0xe3efa4, 0x93b848, 0x4a6d22);
const bamboo = shades(0xcdf0a0, 0x62ac4e, 0x2a6434);
/**
 * Darker and lighter tones than these go by the same name in `./parts`, so importing `iron` or
 * `ice` from there would clash with this module's own.
 */
const iron = shades(0xc9d1d9, 0x76838f, 0x39424e);
const ice = shades(0xffffff, 0xb5e3f7, 0x4f93c4);
const ink = shades(0x7a7488, 0x2c2836, 0x100e18);

/**
 * Drawn about (0, 0) and not in tile coordinates, so a sign has to be moved into place by whoever
 * uses it. The four willow leaves pair each x with a length by index, 18 for -11 up to 16 for 10,
 * while their turn falls from 6 to -6 in steps of 4. A fifth x would need a fifth length.
 */
const signs = {
  patch: all(
    solid(shades(0xe08a68, 0xa8503a, 0x6a2c22), 'M-9-8L8-10L10 8L-8 10z', { ink: 1.8, shade: 0 }),
    line('#fff0c8', 'M-12-2L-5-2M5 1L12 1M-2-13L-2-6M1 6L1 13', 2),
  ),
  willow: all(
    cord('#8a6a3a', 'M-13-8Q0-15 13-7', 2.4),
    ...[-11, -4, 3, 10].map((x, index) => leaf(x, -9, 6 - index * 4, [18, 24, 21, 16][index], willow)),
  ),
  paperMan: all(
    solid(paper, `${oval(0, -10, 5)}M-4-6H4L13-3L12 3L5 1L7 14H2L0 7L-2 14H-7L-5 1L-12 3L-13-3z`, {
      ink: 1.8,
      shade: 0,
    }),
    patch('#c53a2c', 'M-2.500-3H2.500V3H-2.500z'),
  ),
  bamboo: all(leaf(0, -9, 52, 22, bamboo), leaf(0, -9, -52, 22, bamboo), leaf(0, -9, 0, 25, bamboo)),
  nut: all(
    solid(iron, 'M-11 0L-5.500-10H5.500L11 0L5.500 10H-5.500z', { ink: 2, shade: 3 }),
    patch('#2a1f26', oval(0, 0, 4)),
  ),
  snow: cord('#ffffff', 'M0-11V11M-9.500-5.500L9.500 5.500M-9.500 5.500L9.500-5.500', 3),
  candle: flame(0, -1, 11),
  book: all(
    solid(paper, 'M0-5C-4-9-9-9-13-7V7C-9 5-4 5 0 9C4 5 9 5 13 7V-7C9-9 4-9 0-5z', { ink: 2, shade: 0 }),
    line('#2a1f26', 'M0-4V8', 1.8),
  ),
  shell: all(
    solid(shades(0xfff0e6, 0xffb08e, 0xd2644e), 'M-4 10L-5 6C-13 4-14-4-10-8C-6-13 6-13 10-8C14-4 13 4 5 6L4 10z', {
      ink: 2,
      shade: 0,
    }),
    line('#a8442e', 'M-2 6L-7-6M0 5V-9M2 6L7-6', 1.7),
  ),
  cloudHead: all(
    solid(gold, 'M0 11C-3 7-5 5-9 5C-16 5-15-6-8-5C-9-14 9-14 8-5C15-6 16 5 9 5C5 5 3 7 0 11z', { ink: 2, shade: 0 }),
    line('#8a5516', 'M0 6V-1M-5-2Q0-8 5-2', 1.8),
  ),
  cloud: cloud(0, 10, 0.44),
  star: star(0, 0, 13),
  lights: all(
    ...Array.from({ length: 9 }, (_, index) =>
      at(
        0,
        0,
        { turn: index * 40 },
        solid(shades(0xffe27a, 0xff9a2e, 0xd8451e), 'M-4-6Q-3-11 0-14Q3-11 4-6z', { ink: 1.6, shade: 0 }),
      ),
    ),
    disc(shades(0xffffff, 0xfff0a0, 0xffc23c), 0, 0, 7, 7, { ink: 1.8, shade: 0 }),
  ),
  lamp: all(flame(0, -6, 9), solid(jade, 'M-12 3H12C11 10 5 12 0 12C-5 12-11 10-12 3z', { ink: 2, shade: 0 })),
  one: all(
    disc(ivory, 0, 0, 10.5, 10.5, { ink: 2, shade: 0 }),
    patch('#2a1f26', 'M0-10A10 10 0 0 1 0 10A5 5 0 0 1 0 0A5 5 0 0 0 0-10z'),
    patch('#2a1f26', oval(0, -5, 1.8)),
    patch('#ffffff', oval(0, 5, 1.8)),
  ),
};

/**
 * Spreads parts along an arc about the tile's middle, (56, 56), with one at each end. It needs a
 * count of at least 2, since the step divides by `count - 1`.
 */
const round = (count: number, radius: number, from: number, to: number, one: (index: number) => Part): Part =>
  all(
    ...Array.from({ length: count }, (_, index) => {
      // Nine lights from -124 to 124 stand 31 degrees apart, the fifth at 0, which is the top. For
      // a full circle, 0 to 360 would put the last part onto the first.
      const turn = from + ((to - from) * index) / (count - 1);
      const angle = (turn * Math.PI) / 180;
      // Sine goes to x and cosine is subtracted from y, so that 0 points up and angles grow
      // clockwise: 90 with radius 45 lands on (101, 56). `turn` stays in degrees here; only the
      // sine and cosine need radians.
      return at(56 + Math.sin(angle) * radius, 56 - Math.cos(angle) * radius, { turn }, one(index));
    }),
  );

/**
 * Unlike the signs, these use the tile's own coordinates and are laid down unmoved. In `stars` the
 * corners of the line repeat the centres of the six sparks, so a spark and its corner have to move
 * together.
 */
const around = {
  /** The gate stands open. */
  light: all(patch('#ffe9a0', 'M42 10H70L98 102H14z', 0.9), patch('#fffbe6', 'M49 10H63L78 102H34z', 0.9)),
  clouds: all(cloud(20, 102, 0.7), cloud(90, 30, 0.5), cloud(92, 98, 0.55)),
  stars: all(
    line('#6a78d8', 'M12 34L24 12L52 8M92 100L104 76L98 52', 1.8),
    spark(12, 34, 6, '#e8a020'),
    spark(24, 12, 9, '#e8a020'),
    spark(52, 8, 5, '#e8a020'),
    spark(92, 100, 6, '#e8a020'),
    spark(104, 76, 8, '#e8a020'),
    spark(98, 52, 5, '#e8a020'),
  ),
  lights: round(9, 45, -124, 124, () =>
    all(patch('#ee6428', 'M0-10C2-5 6-3 6 2C6 8-6 8-6 2C-6-3-2-5 0-10z'), patch('#ffe88a', oval(0, 2, 2.6, 3.4))),
  ),
  halo: all(line('#f0b020', oval(56, 56, 46), 4.5), line('#fff6c0', oval(56, 56, 46), 1.8)),
  /** One stroke of a brush. */
  stroke: patch(
    '#3a3448',
    'M32 18C62 0 102 22 101 60C100 94 62 110 34 97C10 84 4 54 20 32C10 56 18 80 38 91C62 102 94 88 95 58C96 28 62 8 32 18z',
  ),
};

/** In the order of their quality. */
const makes: readonly Make[] = [
  {
    metal: shades(0xe0dcd2, 0xa39a8c, 0x625a50),
    cloth: shades(0xeed3a0, 0xbd935c, 0x77542f),
    trim: wood,
    sign: signs.patch,
  },
  {
    metal: shades(0xf0eee2, 0xb4b2a2, 0x6c6a5e),
    cloth: willow,
    trim: shades(0xd8a878, 0x96683c, 0x5a3a20),
    sign: signs.willow,
  },
  { metal: shades(0xffffff, 0xcfd6dc, 0x7e8a98), cloth: paper, trim: red, sign: signs.paperMan },
  {
    metal: shades(0xffffff, 0xc2d4cc, 0x64806e),
    cloth: bamboo,
    trim: shades(0xfbeeb0, 0xd6bb5a, 0x8a6f2a),
    sign: signs.bamboo,
  },
  {
    metal: iron,
    cloth: shades(0xe79a70, 0xb04e2e, 0x692417),
    trim: shades(0xe8c08a, 0xa8713c, 0x5f3a1e),
    sign: signs.nut,
  },
  {
    metal: ice,
    cloth: shades(0xe8f6ff, 0x86b8e4, 0x3a6aa8),
    trim: shades(0xffffff, 0xdcebf6, 0x88a8c8),
    sign: signs.snow,
  },
  {
    metal: shades(0xe8d4e0, 0x94708c, 0x4a2c48),
    cloth: shades(0xc8607c, 0x862645, 0x48102c),
    trim: shades(0xfffdf0, 0xf8eac4, 0xcba66a),
    sign: signs.candle,
  },
  {
    metal: shades(0xe2fbe8, 0x74c0a6, 0x2a6f66),
    cloth: shades(0xa8ece0, 0x2f948e, 0x0f4c52),
    trim: shades(0xf8e2a0, 0xc39a4a, 0x705020),
    sign: signs.book,
  },
  {
    metal: shades(0xffffff, 0xd2e2ee, 0x7c90b8),
    cloth: shades(0xb4e0ff, 0x3a7cc4, 0x183e7c),
    trim: shades(0xf2dcbc, 0xc09a6c, 0x6c4c30),
    sign: signs.shell,
  },
  { metal: jade, cloth: shades(0xff9c78, 0xd8402c, 0x86181c), trim: gold, sign: signs.cloudHead, around: around.light },
  {
    metal: shades(0xe6f8ff, 0x6cbcec, 0x2468b0),
    cloth: shades(0xb4e8ff, 0x3a9ce0, 0x154f9c),
    trim: gold,
    sign: signs.cloud,
    around: around.clouds,
  },
  {
    metal: shades(0xb4c0ff, 0x5664c8, 0x1f2668),
    cloth: shades(0x7484dc, 0x2e3c90, 0x141a4c),
    trim: gold,
    sign: signs.star,
    around: around.stars,
  },
  {
    metal: shades(0xfff0a8, 0xf48a34, 0xae2c20),
    cloth: shades(0xff86a0, 0xac1c52, 0x560a34),
    trim: gold,
    sign: signs.lights,
    around: around.lights,
  },
  {
    metal: shades(0xfffbd6, 0xf2c23c, 0x9c6010),
    cloth: shades(0xfff2a0, 0xeeb232, 0x985610),
    trim: shades(0xb8ffd4, 0x2fae78, 0x0c5a42),
    sign: signs.lamp,
    around: around.halo,
  },
  { metal: shades(0xffffff, 0xb8b4c8, 0x17141f), cloth: ink, trim: ivory, sign: signs.one, around: around.stroke },
];

/** What a piece has of its quality, and how fine it is made: from 0, plain, to 3. */
export interface Finish extends Make {
  /**
   * Worked out from the quality in `made`, not stored in the table.
   */
  readonly fine: number;
}

/**
 * Goes up one step per three qualities: 7 to 9 give 1, 10 to 12 give 2, 13 to 15 give 3. Without
 * the first branch, qualities 1 to 3 would come out as -1.
 */
const fineness = (quality: number): number => (quality < 7 ? 0 : Math.floor((quality - 4) / 3));

/** A piece of equipment, from the plainest quality to the highest that there is of it. */
export const made = (draw: (finish: Finish) => Part, highest = makes.length): Growing =>
  grows(highest, quality => {
    // Qualities count from 1 and the table from 0, so quality 15 reads index 14. `highest` must
    // therefore not exceed the length of the table.
    const make = makes[quality - 1];
    // The surroundings come first so that they lie behind the piece; an empty `all()` stands in
    // for the entries without any. The spread makes a new object, which leaves the shared table
    // entry as it was.
    return all(make.around ?? all(), draw({ ...make, fine: fineness(quality) }));
  });

/** Only on a piece that is fine enough. */
export const since = (fine: number, finish: Finish, ...parts: readonly Part[]): Part =>
  finish.fine >= fine ? all(...parts) : all();

/**
 * For `line`, `cord` and `patch`, which take a colour as a string where `solid` takes the whole
 * set of shades.
 */
export const tint = (color: Shades): string => css(color.base);
