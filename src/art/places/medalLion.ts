/*
 * Draws a stone lion covered in medals, with a small cub far below, in a pavilion's forecourt in
 * autumn. `forecourt` paints the scenery, then the parts it is given in their order, and last the
 * fallen leaves, which therefore lie over anything passed in. Called with nothing, it yields the
 * empty court for lists. Lion and cub share one head.
 */
import { billow, fade, ridge, shine } from '../grounds/parts';
import { eye } from '../ink/beast';
import { all, at, form, line, type Part, patch } from '../ink/marks';
import { fluffy } from '../ink/wear';
import { each, oval } from '../shapes';
import { gold, type Shades, shades } from '../theme';

const stone = shades(0xe8f0e4, 0x9cb8b4, 0x4c7078);
const mane = shades(0xc8dcd4, 0x74989c, 0x345460);
/**
 * The middle tone appears again as '#e04c34' for the fallen leaves, so that they match the tree.
 */
const leaves = shades(0xffb070, 0xe04c34, 0x8c1c30);
/**
 * Chosen by index, 0 to 3. The chest goes 0, 1, 2, 3, 0, 1, so no neighbours have the same ribbon.
 */
const ribbons: readonly Shades[] = [
  shades(0xf8a090, 0xd04040, 0x801c30),
  shades(0xa0c8f4, 0x3c74b8, 0x1c3c70),
  shades(0xc8a8e8, 0x7c4ca4, 0x40245c),
  shades(0xa4e4b8, 0x3c9c70, 0x18543c),
];

/**
 * x and y mark the ribbon's lower end. The disc's middle is 10 below it with a radius of 15, so it
 * overlaps the ribbon by 5. `size` scales about that point: the whole medal reaches from 28 above
 * to 25 below, times `size`.
 */
const medal = (x: number, y: number, ribbon: number, size = 1): Part =>
  at(
    x,
    y,
    { scale: size },
    form(ribbons[ribbon], 'M-11-28H11L7 0H-7z', { shade: 0, ink: 2 }),
    form(gold, oval(0, 10, 15), { shade: 0, ink: 2.2 }),
    patch('#94601f', oval(0, 10, 7), 0.6),
  );

/**
 * Fourteen points on an ellipse round 0, -66, as the text of `x,y` pairs that `fluffy` turns into
 * the mane's outline.
 */
const ring = each(14, index => {
  // The quarter turn puts point 0 at the very top.
  const angle = (Math.PI * 2 * index) / 14 - Math.PI / 2;
  // Point 0 becomes 0,-150 and point 1 becomes 42,-142. The space at the end separates the pairs,
  // and `trim` drops the last one.
  return `${Math.round(Math.cos(angle) * 96)},${Math.round(Math.sin(angle) * 84 - 66)} `;
}).trim();

/**
 * The origin is just under the chin, which makes it easy to set on a body: the lion uses it
 * unmoved, the cub 92 higher. The mane comes first, as ears and face have to cover its middle.
 */
const head: Part = all(
  form(mane, fluffy(ring, 42), { shade: 16, ink: 3 }),
  form(stone, '-74,-112! -96,-138 -76,-148 -48,-128!', { shade: 0 }),
  form(stone, '74,-112! 96,-138 76,-148 48,-128!', { shade: 0 }),
  form(stone, '-66,-74 -54,-120 0,-134 54,-120 66,-74 50,-22 0,-8 -50,-22', { shade: 9, ink: 2.8 }),
  eye(-27, -82, 15, { look: [0.1, -0.2], lid: stone, drop: 0.35 }),
  eye(27, -82, 15, { look: [-0.1, -0.2], lid: stone, drop: 0.35 }),
  line('#345460', 'M-46-108Q-28-118-12-106M46-108Q28-118 12-106', 6),
  form(mane, '-16,-62! 0,-70 16,-62! 8,-48 -8,-48', { shade: 0 }),
  line('#2a1f26', 'M0-48V-38C-10-28-26-30-32-40M0-38C10-28 26-30 32-40', 3.4),
  patch('#fffdf2', 'M-22-32l5 12 7-11zM22-32l-5 12-7-11z'),
);

/** He only stood in the way when they were handed out. */
const lion: Part = at(
  330,
  270,
  {},
  form(stone, '-124,130! -136,60 -96,0 96,0 136,60 124,130!', { shade: 18, ink: 3 }),
  head,
  medal(-92, 34, 0),
  medal(-56, 42, 1),
  medal(-19, 46, 2),
  medal(19, 46, 3),
  medal(56, 42, 0),
  medal(92, 34, 1),
  medal(-84, -104, 3, 0.8),
  medal(86, -104, 2, 0.8),
);

/** He wants to stand in the way, too, when he is big. */
const cub: Part = at(
  592,
  1282,
  { scale: 0.44 },
  patch('#2c1420', oval(0, 4, 190, 24), 0.5),
  form(stone, '-96,0! -116,-50 -84,-104 84,-104 116,-50 96,0!', { shade: 14, ink: 4 }),
  at(0, -92, {}, head),
  medal(0, -56, 0, 1.8),
);

/**
 * Where each leaf's path starts. They keep to x below 180 or above 480, which leaves the lion's
 * body, from 194 to 466, free of them.
 */
const FALLEN = [
  [92, 176],
  [150, 248],
  [66, 300],
  [176, 330],
  [500, 210],
  [540, 262],
  [486, 318],
  [578, 330],
] as const;

/** A pavilion's forecourt, under a maple on a bright forenoon. */
const forecourt = (...things: readonly Part[]): Part =>
  all(
    fade('sky', [0xf8c890, 0xffe8c0, 0xfff8e0], 'M0 0H720V320H0z'),
    ridge(0xf0c8a0, '-20,240! 90,190 220,226 360,180 500,224 640,184 740,220!', 0.9, 340),
    shine('sun', 0xffffff, 200, 200, 260, 150, 0.7),
    fade('court', [0xf0b888, 0xb86c54, 0x7c3c40, 0x4c2430, 0x381a28], 'M0 300H720V1386H0z'),
    patch('#4c2430', oval(668, 404, 90, 14), 0.35),
    form(
      shades(0xb87c60, 0x6c3c40, 0x341c2c),
      'M616 410C640 398 644 380 644 360C642 300 648 250 610 190L622 184C650 220 652 190 668 150L680 156C668 210 688 300 692 366C696 390 704 400 726 408C700 404 690 400 680 412C664 398 648 402 616 410z',
      { shade: 8, ink: 2.8 },
    ),
    billow(leaves, '520,110,38 570,92,46 624,120,56 680,96,50 560,150,32 612,170,34 670,164,44 700,140,40', 2.6),
    billow(leaves, '20,96,44 70,88,38 44,130,32 108,104,22', 2.6),
    ...things,
    patch('#e04c34', FALLEN.map(([x, y]) => `M${x} ${y}l8-6 2 8 8 2-8 5-2 8-5-8-8-1z`).join('')),
  );

/**
 * The shadow goes first so that the lion stands on it: its middle is at y = 400, where the body
 * ends, 130 below the origin at 270.
 */
export const medalLion: Part = forecourt(patch('#4c2430', oval(330, 400, 220, 26), 0.3), lion, cub);

/** Its other end, where lists cover the ground. */
export const mapleCourt: Part = forecourt();
