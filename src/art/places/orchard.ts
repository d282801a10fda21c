/*
 * Paints an evening orchard around a stone basin from which leaves rise back to the branches.
 * Palettes and path helpers come first, then the parts, and orchard stacks them from the far sky
 * to the broom in front. The helpers return plain path strings, so dozens of leaves share one
 * patch and one colour. Order matters in the stack: the dark shade goes over the twig leaves to
 * dim the treetops, and one glow lies behind the basin while another lies in front of it.
 */
import { chances } from '../chance';
import { fade, mist, puddle, ridge, shine } from '../grounds/parts';
import { all, cord, form, line, type Part, patch } from '../ink/marks';
import { each } from '../shapes';
import { shades } from '../theme';

const bark = shades(0xb88a78, 0x6a4650, 0x33222e);
const stone = shades(0xd8e4d0, 0x8fa89c, 0x46605e);

/**
 * Two curves, out to the tip and back, make a leaf twice as long as size. With x and y 100, size
 * 10 and turn 0 the path is M100 100q5 9 20 0q-7 -11 -20 0z.
 */
const leaf = (x: number, y: number, size: number, turn: number): string => {
  // The turn is in radians, and size is already multiplied in here, so the offsets below are given
  // in units of size.
  const [cos, sin] = [Math.cos(turn) * size, Math.sin(turn) * size];
  // These offsets are relative, as the lowercase q needs: the second curve is measured from the
  // tip, not from x and y.
  const at = (along: number, across: number) =>
    `${Math.round(along * cos - across * sin)} ${Math.round(along * sin + across * cos)}`;
  // Rounding can leave the way back a unit short of the start, so the closing z is needed.
  return `M${Math.round(x)} ${Math.round(y)}q${at(0.5, 0.9)} ${at(2, 0)}q${at(-0.7, -1.1)} ${at(-2, 0)}z`;
};

/** Every leaf goes back to the twig that it came from. */
function homeward(seed: number, count: number): readonly [leaves: string, trails: string] {
  // Leaves and trails draw from one sequence, four numbers per leaf and then one per trail. An
  // extra draw among the places shifts everything that follows.
  const chance = chances(seed);
  const places = Array.from({ length: count }, () => {
    // Drawn first because it sets both the height and the spread. At 0 a leaf sits at y 340 within
    // x 235 to 365, at 1 it sits at y 140 within 25 to 575, so the swarm opens like a funnel above
    // the basin.
    const height = chance();
    return [
      300 + (chance() - 0.5) * (130 + 420 * height),
      340 - 200 * height,
      11 + 6 * chance(),
      chance() * 6.3,
    ] as const;
  });
  // The tuple is spread into leaf, so its order must stay x, y, size, turn. A trail starts 14
  // below its leaf and runs 14 to 30 further down, which makes the leaf seem to rise.
  return [
    places.map(place => leaf(...place)).join(''),
    places
      .map(([x, y]) => `M${Math.round(x)} ${Math.round(y + 14)}q-5 10 0 ${Math.round(14 + chance() * 16)}`)
      .join(''),
  ];
}

const onTwigs = (seed: number, count: number, twigs: readonly (readonly [x: number, y: number])[]): string => {
  const chance = chances(seed);
  return each(count, index => {
    // Going round the list spreads the leaves evenly: 60 over 15 twigs gives four apiece, while 34
    // gives the first four twigs three and the others two. The list must not be empty, or there is
    // nothing to unpack here.
    const [x, y] = twigs[index % twigs.length];
    return leaf(x + (chance() - 0.5) * 54, y + (chance() - 0.5) * 40, 12 + chance() * 7, chance() * 6.3);
  });
};

// biome-ignore format: places read better in a row
const TWIGS = [[60, 120], [110, 150], [160, 116], [214, 140], [262, 118], [310, 150], [40, 190], [96, 216], [580, 120], [540, 150], [620, 170], [490, 118], [440, 138], [660, 220], [392, 116]] as const;

/**
 * Roots come before the trunks and branches after them, so the later shapes cover the joints. The
 * thin cord starts on the branches and ends near places in TWIGS; if a branch moves, both have to
 * follow.
 */
const trees: Part = all(
  patch('#142c34', `${puddle(84, 424, 96)}${puddle(644, 434, 96)}`, 0.4),
  form(bark, '34,424,16! 10,436,5!', { shade: 0 }),
  form(bark, '106,420,20! 142,436,5!', { shade: 0 }),
  form(bark, '624,432,18! 588,444,5!', { shade: 0 }),
  form(bark, '690,430,18! 716,446,5!', { shade: 0 }),
  form(bark, '70,430,62! 84,360,46 78,280,40 96,220,34 90,150,24 56,60,14 30,-20,8!', {
    shade: 12,
    folds: 'M62 400C72 340 62 290 80 240M92 390C96 340 86 300 98 250',
  }),
  form(bark, '90,238,24! 150,190,17 220,158,12 326,146,4!', { shade: 6 }),
  form(bark, '654,440,66! 640,360,48 650,280,42 628,210,34 650,90,20 690,-20,12!', {
    shade: 12,
    folds: 'M640 400C630 340 644 290 632 240M668 390C660 340 666 300 650 250',
  }),
  form(bark, '634,230,24! 580,180,16 510,146,11 396,130,4!', { shade: 6 }),
  cord(
    '#6a4650',
    'M150 190C150 160 168 140 164 116M222 158C232 140 256 132 264 116M510 146C500 130 492 124 490 110',
    4,
  ),
);

/**
 * The water's ellipse, 112 by 22, goes on after the rim's, 130 by 30, and leaves a ring of stone
 * showing. Both are made of two half arcs, since an SVG arc that ends where it starts draws
 * nothing.
 */
const basin: Part = all(
  patch('#10282c', puddle(300, 404, 130), 0.5),
  form(stone, 'M258 372L240 408H360L342 372z', { shade: 14 }),
  form(stone, 'M180 322C184 372 238 388 300 388C362 388 416 372 420 322z', {
    shade: 26,
    ink: 3,
    folds: 'M200 350C240 372 360 372 400 350',
  }),
  form(stone, 'M170 320a130 30 0 1 0 260 0a130 30 0 1 0-260 0z', { shade: 0, ink: 3 }),
  form(shades(0xf4ffd8, 0x8fdcc0, 0x2f7f80), 'M188 319a112 22 0 1 0 224 0a112 22 0 1 0-224 0z', {
    shade: 0,
    on: line('#ffffff', 'M232 320a68 12 0 1 0 136 0a68 12 0 1 0-136 0z', 2.4, 0.8),
  }),
  patch(
    '#5f8f54',
    'M176 330C184 350 196 352 204 366C196 366 182 352 176 330zM396 360C404 350 414 344 418 330C420 346 410 360 396 366z',
  ),
);

/** Nobody has needed it here for years. */
const broom: Part = all(
  cord('#c99a6a', 'M146 232L122 384', 5),
  form(shades(0xf6dc94, 0xc99c4a, 0x7a5426), 'M112 376L134 380L142 436L84 426z', {
    shade: 6,
    folds: 'M116 384L98 426M122 384L112 430M128 384L126 432',
  }),
);

const [leaves, trails] = homeward(4, 22);
/**
 * The trails of this second swarm are dropped, so these 14 paler leaves hang without a streak.
 */
const [others] = homeward(9, 14);

/** An orchard on a still autumn evening. */
export const orchard: Part = all(
  fade('sky', [0x1c4452, 0x3a7278, 0x9cb090, 0xf8d890], 'M0 0H720V380H0z'),
  shine('sunset', 0xffe6a0, 300, 340, 330, 150, 0.9),
  ridge(0x6f9a86, '-20,320! 80,290 200,310 330,284 470,312 600,286 740,316!', 0.9, 400),
  ridge(0x3f6e66, '-20,346! 100,330 220,350 350,334 500,352 620,330 740,348!', 1, 400),
  fade('grass', [0x7f9a5c, 0x48705a, 0x24484a, 0x142c34, 0x10242c], 'M0 360H720V1386H0z'),
  mist(0xf4e4a8, 366, 26, 0.5),
  shine('pool', 0xc8f4d0, 300, 420, 260, 60, 0.5),
  trees,
  patch('#b8382c', onTwigs(3, 60, TWIGS)),
  patch('#f08a34', onTwigs(8, 60, TWIGS)),
  patch('#ffc85a', onTwigs(14, 34, TWIGS)),
  fade(
    'shade',
    [
      [0x14303a, 0.8],
      [0x14303a, 0.7],
      [0x14303a, 0],
    ],
    'M0 0H720V190H0z',
  ),
  shine('remembering', 0xb8ffe4, 300, 296, 190, 130, 0.85),
  basin,
  shine('rising', 0xe8ffe8, 300, 312, 120, 60, 0.7),
  line('#fff0c0', trails, 2.4, 0.6),
  patch('#e8582c', leaves),
  patch('#ffb84a', others),
  broom,
);
