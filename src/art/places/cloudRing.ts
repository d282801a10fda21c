/*
 * Paints one tournament ring in several states: full at noon, empty by torchlight, and the stairs
 * that lead to it. An `Hour` holds the colours, while `ring` fixes the order: sky, floor, three
 * terraces, boards, then whatever the caller passes in, each thing over the one before. `noonRing`
 * and `emptyRing` fill that last place differently, and the exported pictures are built from these
 * two or from their pieces. The parts are constants evaluated from top to bottom, so a piece must
 * stand above the picture that uses it.
 */
import { chances } from '../chance';
import { azure, billow, crimson, fade, hushed, many, puddle, shine } from '../grounds/parts';
import { all, at, cord, form, line, type Part, patch } from '../ink/marks';
import { fire, fluffy } from '../ink/wear';
import { each } from '../shapes';
import { type Shades, shades } from '../theme';

const cane = shades(0xfff4d4, 0xf0cc90, 0xa8744c);
const wood = shades(0xf0b888, 0xa8603c, 0x5a2c2a);
const robe = shades(0xf08a70, 0xb8383c, 0x641c34);
const straw = shades(0xffe9a8, 0xd8a850, 0x8a5a2c);
const flame = shades(0xffd070, 0xf8842c, 0xb8381c);

/**
 * Only colours change with the hour; places and sizes are arguments of `ring`. The gradients may
 * have any number of stops, as `floor` has seven at noon and five by torchlight.
 */
interface Hour {
  readonly sky: readonly number[];
  readonly cloud: Shades;
  readonly floor: readonly number[];
  /** Laid anew before each season. */
  readonly boards: readonly number[];
  readonly light: number;
  /**
   * In this order because `stand` and `frontRow` read them by index: 0 for the robes, 1 for heads,
   * ears and necks.
   */
  readonly crowd: readonly [robes: string, heads: string];
  readonly petals: string;
}

const noon: Hour = {
  sky: [0x1f5cac, 0x3f8ed4, 0xa4dcf0, 0xf0fbf4],
  cloud: shades(0xffffff, 0xf2f6fc, 0xa8bce4),
  floor: [0xc8dcf6, 0x7c9cdc, 0x5472b8, 0x43599c, 0x3a4e90, 0x334582, 0x2c3c74],
  boards: [0xffe8b8, 0xf0bc78, 0xc0824c],
  light: 0xffffff,
  crowd: ['#4f74c8', '#ffe0c0'],
  petals: '#f79ab8',
};

const torchlight: Hour = {
  sky: [0x160c1c, 0x34142a, 0x7c2c34, 0xd0603c],
  cloud: shades(0xc87460, 0x642e42, 0x2a142a),
  floor: [0xa85440, 0x5c2834, 0x34182a, 0x200f1e, 0x1a0c1a],
  boards: [0xd88850, 0x9c5038, 0x54242c],
  light: 0xffa850,
  crowd: ['#4a1c30', '#2a1020'],
  petals: '#f0a090',
};

/** Places along the far half of a ring. */
const round = (count: number, wide: number, high: number, foot: number): (readonly [number, number])[] =>
  Array.from({ length: count }, (_, index) => {
    // Dividing by `count - 1` includes both ends, so `count` must be at least 2; a single place
    // would give 0 / 0. The angle runs from 0 to half a turn, from the left end over the far
    // middle to the right end. With 19 places, index 9 stands exactly at x = 360, `high` above
    // `foot`.
    const angle = (Math.PI * index) / (count - 1);
    return [Math.round(360 - Math.cos(angle) * wide), Math.round(foot - Math.sin(angle) * high)] as const;
  });

/** One terrace of cloud, with those who came early. */
const stand = (row: number, { cloud, crowd }: Hour, isFull: boolean): Part => {
  // Each further row is smaller and lies nearer: half widths of 372, 318 and 264, heights of 196,
  // 152 and 108. As `ring` draws row 0 first, the inner terraces cover the outer ones.
  const [wide, high, foot] = [372 - row * 54, 196 - row * 44, 400];
  // The filter runs after the places are laid out, so the few who came early sit exactly where
  // they would in a full stand. Row 0 has 19 places and keeps 3, 8, 13 and 18; the other two rows
  // keep three people each.
  const seats = round(19 - row * 2, wide, high, foot).filter((_, index) => isFull || index % 5 === 3);
  const heads = seats.map(([x, y]) => `M${x - 7} ${y - 34}a7 7 0 1 0 14 0a7 7 0 1 0-14 0z`).join('');
  const robes = seats
    .map(([x, y]) => `M${x - 12} ${y - 6}C${x - 12} ${y - 30} ${x + 12} ${y - 30} ${x + 12} ${y - 6}z`)
    .join('');
  // The outer arc runs from left to right, the inner one is turned round to run back, and together
  // they enclose a band. Without the reversal the outline would cross itself.
  const edge = [
    ...round(10, wide + 16, high + 4, foot + 12),
    ...round(8, wide - 44, high - 36, foot + 26).toReversed(),
  ];
  // The cloud comes last, so that it covers whatever it overlaps of the people sitting behind it.
  return all(
    patch(crowd[0], robes),
    patch(crowd[1], heads),
    form(cloud, fluffy(edge.map(place => place.join(',')).join(' '), 52 - row * 6), { shade: 0, ink: 2 }),
  );
};

/**
 * The legs spread as they go down, and each rung is 5 longer on both sides to keep up with them.
 * The seat is painted after the legs to hide their upper ends; its top at 212 is where `judge`
 * sits.
 */
const highChair: Part = all(
  cord('#a8603c', 'M344 226L312 408M376 226L408 408', 8),
  cord(
    '#a8603c',
    each(6, index => `M${338 - index * 5} ${254 + index * 27}H${382 + index * 5}`),
    5,
  ),
  form(cane, 'M324 168C324 152 396 152 396 168V226H324z', { shade: 8, ink: 2.6, hem: true, hemWidth: 8 }),
  form(wood, 'M314 212H406V226H314z', { shade: 0, ink: 2.6 }),
);

/** Very small, and never wrong. */
const judge: Part = at(
  360,
  213,
  { scale: 1.25 },
  form(robe, '-12,0! -10,-16 0,-20 10,-16 12,0!', { shade: 3, ink: 2 }),
  form(shades(0xffe8cc, 0xf4c8a0, 0xc08a68), 'M-8-24a8 8 0 1 0 16 0a8 8 0 1 0-16 0z', { shade: 0, ink: 1.8 }),
  patch('#2a1f26', 'M-9-27V-38H9V-27zM-24-32H24V-29H-24zM-4-24h2v3h-2zM2-24h2v3h-2z'),
  line('#2a1f26', 'M12-8L26-26', 2.4),
  form(robe, 'M26-26L44-34L40-22L46-14L24-20z', { shade: 0, ink: 1.8 }),
);

/** They have bowed to each other already. */
const duellist = (x: number, way: 1 | -1, cloth: Shades): Part =>
  at(
    x,
    430,
    { isMirrored: way < 0, scale: 1.2 },
    patch('#2c3c74', puddle(0, 0, 26), 0.45),
    cord('#2a1f26', 'M-6-12L-16 0M6-12L16-2', 6),
    form(cloth, '-16,-6! -12,-34 -4,-42 8,-40 14,-6!', { shade: 4, ink: 2 }),
    form(shades(0xffe8cc, 0xf4c8a0, 0xc08a68), 'M-7-50a10 10 0 1 0 20 0a10 10 0 1 0-20 0z', { shade: 0, ink: 2 }),
    patch('#2a1f26', 'M-8-50C-10-64 14-66 13-53C6-58 0-56-8-50zM-4-62a5 5 0 1 0 8-2z'),
    cord('#f4c8a0', 'M6-32L22-30', 5),
    line('#2a1f26', 'M18-26L60-58', 7),
    line('#ffffff', 'M18-26L60-58', 4),
  );

/** Those with the best seats are seen from behind. */
const frontRow = ({ cloud, crowd }: Hour): Part => {
  // Seats nearer to the middle lie lower: x = 60 gives y = 520, 112 gives 536 and 164 gives 551,
  // and the right side mirrors this. Nobody sits between 164 and 556, which leaves the boards in
  // view.
  const seats = [60, 112, 164, 556, 608, 660].map(x => [x, 520 + Math.round((300 - Math.abs(x - 360)) * 0.3)]);
  return all(
    patch(
      crowd[0],
      seats.map(([x, y]) => `M${x - 24} ${y + 50}C${x - 24} ${y + 4} ${x + 24} ${y + 4} ${x + 24} ${y + 50}z`).join(''),
    ),
    patch(crowd[1], seats.map(([x, y]) => `M${x - 17} ${y}h34v8h-34zM${x - 7} ${y + 6}h14v12h-14z`).join('')),
    patch(
      '#2a1f26',
      seats
        .map(
          ([x, y]) =>
            `M${x - 13} ${y}a13 13 0 1 0 26 0a13 13 0 1 0-26 0zM${x - 5} ${y - 16}a5 5 0 1 0 10 0a5 5 0 1 0-10 0z`,
        )
        .join(''),
    ),
    patch('#e0584c', seats.map(([x, y]) => `M${x - 7} ${y - 14}h14v4h-14z`).join('')),
    billow(cloud, '30,610,50 92,616,46 150,632,42 204,656,32 250,674,20'),
    billow(cloud, '690,610,50 628,616,46 570,632,42 516,656,32 470,674,20'),
  );
};

/** When all have gone, somebody has to see to the petals. */
const sweeper: Part = at(
  0,
  0,
  {},
  cord('#a8603c', 'M-34-66L24-6', 5),
  form(straw, '12,-22! 28,-6! 46,4 30,18 10,8! 2,-10!', { shade: 4, folds: 'M18-10L30 10M22-12L38 6' }),
  form(shades(0xb8c4e0, 0x5c6c9c, 0x2c3460), '-46,4! -54,-40 -44,-68 -26,-72 -12,-54 -14,-24 -8,4!', { shade: 8 }),
  form(shades(0xffe8cc, 0xf4c8a0, 0xc08a68), 'M-34-80a12 12 0 1 0 24 0a12 12 0 1 0-24 0z', { shade: 0 }),
  form(straw, '-54,-78! -22,-112! 14,-84! -20,-78', { shade: 6 }),
);

/**
 * The glow is named after `x` alone, so two torches in one picture must not share an `x`, even at
 * different heights.
 */
const torch = (x: number, y: number): Part =>
  all(
    shine(`torch${x}`, 0xffa048, x, y - 30, 96, 96, 0.7),
    cord('#5a2c2a', `M${x} ${y}V${y + 90}`, 7),
    at(x, y + 4, { scale: 0.42 }, fire(flame)),
  );

/** Petals that lie or fall within a piece of the picture. */
const petals = (
  seed: number,
  count: number,
  [left, top, right, bottom]: readonly [number, number, number, number],
): string => {
  // Each petal takes five numbers from this one sequence: three for place and length, two for its
  // tilt. One more draw anywhere would move all petals after it.
  const chance = chances(seed);
  return each(count, () => {
    const [x, y, long] = [left + chance() * (right - left), top + chance() * (bottom - top), 9 + chance() * 8].map(
      Math.round,
    );
    // The first curve goes `long` to the right, the second the same way back, and `z` closes the
    // small gap that the random heights leave. The minus signs are written out, which works
    // because `long` is always positive. A petal starts inside the rectangle but may reach past
    // its right edge.
    return `M${x} ${y}q${long / 2}-9 ${long} ${Math.round(chance() * 6) - 3}q-${long / 2} 8-${long} ${Math.round(chance() * 4)}z`;
  });
};

const planks = (middle: number, half: number): string =>
  each(7, index => {
    // Dividing by 3.6 rather than 3 keeps `off` within 0.84 of the middle. At 1 the outermost
    // seams would shrink to nothing, and beyond it the root below would be NaN.
    const off = (index - 3) / 3.6;
    // Half the chord of a circle at that distance, so the seams end at the rim. With `half` at 164
    // the middle seam reaches 164 to each side and the outermost ones 91.
    const wide = Math.round(half * Math.sqrt(1 - off ** 2));
    return `M${360 - wide} ${Math.round(middle + off * half * 0.32)}h${2 * wide}`;
  });

/** The boards lie round `middle`, `half` to each side. */
const ring = (hour: Hour, isFull: boolean, middle: number, half: number, ...things: readonly Part[]): Part =>
  all(
    fade('sky', hour.sky, 'M0 0H720V420H0z'),
    shine('middle', hour.light, 360, 260, 330, 170, 0.6),
    fade('floor', hour.floor, 'M0 396H720V1386H0z'),
    many(3, row => stand(row, hour, isFull)),
    patch('#2a1f26', puddle(360, middle + 14, half + 22), 0.35),
    fade('boards', hour.boards, puddle(360, middle + 2, half + 16)),
    line('#a8603c', planks(middle, half), 2.4, 0.55),
    line('#c8443c', puddle(360, middle, half), 7, 0.9),
    ...things,
  );

/**
 * `between` lies over the judge's chair but behind the front row and the falling petals.
 */
const noonRing = (...between: readonly Part[]): Part =>
  ring(
    noon,
    true,
    392,
    164,
    patch('#3a4e90', puddle(360, 412, 66), 0.3),
    highChair,
    judge,
    ...between,
    frontRow(noon),
    patch(noon.petals, petals(3, 40, [40, 100, 680, 500]), 0.9),
  );

/**
 * They stand 54 to either side of the middle, 360. The sword tips reach x = 378 and 342, so the
 * blades cross in front of the chair; moving one duellist means moving the other.
 */
export const duellists = [duellist(306, 1, crimson), duellist(414, -1, azure)] as const;

/** A ring of cloud terraces at noon, in a shower of petals. */
export const cloudRing: Part = noonRing(...duellists);

/** For where those two move by themselves. */
export const openRing: Part = noonRing();

/** Where brackets and names cover all of it. */
export const quietRing: Part = hushed(cloudRing, 0x20306a);

/**
 * The boards are wider and lower than at noon, 218 to each side of 412. There is no judge and no
 * front row, only a dark hat on the seat. The petals come in three layers, a loose scatter, a
 * solid heap and a denser scatter on that heap, and the sweeper stands before them. `torchRing`
 * shows all this 104 lower.
 */
const emptyRing: Part = ring(
  torchlight,
  false,
  412,
  218,
  highChair,
  patch('#2a1f26', 'M348 211V196H372V211zM332 206H388V210H332z'),
  torch(120, 250),
  torch(600, 250),
  torch(226, 330),
  torch(494, 330),
  patch(torchlight.petals, petals(4, 40, [150, 380, 580, 470]), 0.7),
  patch(torchlight.petals, 'M318 478C336 452 356 440 374 438C396 442 414 458 428 478z', 0.6),
  patch(torchlight.petals, petals(6, 24, [326, 446, 414, 480]), 0.9),
  at(272, 470, { scale: 1.1 }, sweeper),
);

/** He will be here until the next tournament, whenever that is. */
export const sweepersWork: Part = all(
  patch('#2a1f26', puddle(10, 4, 110), 0.25),
  patch('#e89c9c', 'M30 6C46-26 66-42 84-42C106-40 126-20 140 6z'),
  patch(
    '#fcc4bc',
    'M52-4q9-9 18 0q-9 9-18 0M80-22q9-9 18 0q-9 9-18 0M98 0q9-9 18 0q-9 9-18 0M-96 4q9-9 18 0q-9 9-18 0',
  ),
  at(-16, 2, { scale: 1.3 }, sweeper),
);

/** Two lines of tabs lie over its sky. */
const lowered = (sight: Part): Part =>
  all(fade('above', torchlight.sky.slice(0, 1).concat(torchlight.sky[0])), at(0, 104, {}, sight));

/** The same ring by torchlight. */
export const torchRing: Part = lowered(emptyRing);

/** The front edge of each step on the way to the top, and how far it reaches to both sides. */
const STEPS = [
  [330, 74],
  [420, 112],
  [520, 156],
  [634, 208],
  [764, 268],
  [912, 338],
  [1080, 418],
  [1270, 510],
] as const;

/** What lies between two steps: the fronts, or the treads above them. */
const between = (isFront: boolean): string =>
  each(STEPS.length, index => {
    const [front, half] = STEPS[index];
    // The height of a front grows by 7 with each step, from 20 at the top to 69 at the foot.
    const high = Math.round(20 + index * 7);
    if (isFront) return `M${360 - half} ${front}H${360 + half}v${high}H${360 - half}z`;
    // A tread begins where the front of the step above ends: 13 + 7 * `index` is the height of the
    // previous front, so it must follow any change to `high`. For index 3 that is 520 + 34 = 554.
    // The top step has none above it and gets a depth of 34.
    const back = index === 0 ? front - 34 : STEPS[index - 1][0] + Math.round(13 + index * 7);
    // The back edge is drawn in by 0.36 of the depth on each side, which makes the tread recede:
    // index 3 is 80 deep and narrows from 208 to 179.
    const far = half - Math.round((front - back) * 0.36);
    return `M${360 - far} ${back}H${360 + far}L${360 + half} ${front}H${360 - half}z`;
  });

/**
 * Half the width of the carpet at a height, 26 at y = 296, where the top tread begins, and 119 at
 * the foot of the sheet, 1386. It is painted over treads and fronts alike as one straight strip.
 */
const runner = (y: number): number => Math.round(26 + (y - 296) * 0.085);

/** The way up to the ring, by torchlight. Brackets and podiums stand all over it. */
export const torchStairs: Part = all(
  fade('night', [0x120a1a, 0x2c1228, 0x642a34, 0x3c1a2a, 0x241022, 0x1a0c1a]),
  shine('ahead', 0xffa050, 360, 300, 330, 190, 0.85),
  billow(torchlight.cloud, '-10,440,90 90,410,70 180,400,52 730,440,90 630,410,70 540,400,52', 0),
  billow(shades(0x7c4448, 0x44203a, 0x200f24), '-30,620,120 90,600,84 180,640,60 750,620,120 630,600,84 540,640,60', 0),
  fade('treads', [0xf0a468, 0xb06848, 0x7c4440, 0x5c3038, 0x44202e], between(false)),
  fade('fronts', [0x8c4838, 0x5c2c34, 0x44202e, 0x341828, 0x281224], between(true)),
  fade(
    'runner',
    [0xe86848, 0xb03838, 0x7c2434, 0x54182c],
    `M${360 - runner(300)} 300H${360 + runner(300)}L${360 + runner(1386)} 1386H${360 - runner(1386)}z`,
  ),
  line(
    '#ffc890',
    each(STEPS.length, index => `M${360 - STEPS[index][1]} ${STEPS[index][0]}h${2 * STEPS[index][1]}`),
    3,
    0.5,
  ),
  torch(112, 606),
  torch(608, 606),
  torch(86, 1066),
  torch(634, 1066),
);
