import { chances } from '../chance';
import { each, fade, hushed, many, puddle, shine } from '../grounds/parts';
import { all, at, cord, form, line, type Part, patch } from '../ink/marks';
import { fire, fluffy } from '../ink/wear';
import { type Shades, shades } from '../theme';

const cane = shades(0xfff4d4, 0xf0cc90, 0xa8744c);
const wood = shades(0xf0b888, 0xa8603c, 0x5a2c2a);
const robe = shades(0xf08a70, 0xb8383c, 0x641c34);
const straw = shades(0xffe9a8, 0xd8a850, 0x8a5a2c);
const flame = shades(0xffd070, 0xf8842c, 0xb8381c);

interface Hour {
  readonly sky: readonly number[];
  readonly cloud: Shades;
  readonly floor: readonly number[];
  readonly light: number;
  readonly crowd: readonly [robes: string, heads: string];
  readonly petals: string;
}

const noon: Hour = {
  sky: [0x1f5cac, 0x3f8ed4, 0xa4dcf0, 0xf0fbf4],
  cloud: shades(0xffffff, 0xf2f6fc, 0xa8bce4),
  floor: [0xd4e4f8, 0x8fb0e4, 0x5a78c0, 0x3a4e90, 0x2c3c74],
  light: 0xffffff,
  crowd: ['#4f74c8', '#ffe0c0'],
  petals: '#f79ab8',
};

const torchlight: Hour = {
  sky: [0x160c1c, 0x34142a, 0x7c2c34, 0xd0603c],
  cloud: shades(0xc87460, 0x642e42, 0x2a142a),
  floor: [0xa85440, 0x5c2834, 0x34182a, 0x200f1e, 0x1a0c1a],
  light: 0xffa850,
  crowd: ['#4a1c30', '#2a1020'],
  petals: '#f0a090',
};

/** Places along the far half of a ring. */
const round = (count: number, wide: number, high: number, foot: number): (readonly [number, number])[] =>
  Array.from({ length: count }, (_, index) => {
    const angle = (Math.PI * index) / (count - 1);
    return [Math.round(360 - Math.cos(angle) * wide), Math.round(foot - Math.sin(angle) * high)] as const;
  });

/** One terrace of cloud, with those who came early. */
const stand = (row: number, { cloud, crowd }: Hour, isFull: boolean): Part => {
  const [wide, high, foot] = [372 - row * 54, 196 - row * 44, 400];
  const seats = round(19 - row * 2, wide, high, foot).filter((_, index) => isFull || index % 5 === 3);
  const heads = seats.map(([x, y]) => `M${x - 7} ${y - 34}a7 7 0 1 0 14 0a7 7 0 1 0-14 0z`).join('');
  const robes = seats
    .map(([x, y]) => `M${x - 12} ${y - 6}C${x - 12} ${y - 30} ${x + 12} ${y - 30} ${x + 12} ${y - 6}z`)
    .join('');
  const edge = [
    ...round(10, wide + 16, high + 4, foot + 12),
    ...round(8, wide - 44, high - 36, foot + 26).toReversed(),
  ];
  return all(
    patch(crowd[0], robes),
    patch(crowd[1], heads),
    form(cloud, fluffy(edge.map(place => place.join(',')).join(' '), 52 - row * 6), { shade: 0, ink: 2 }),
  );
};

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
  const chance = chances(seed);
  return each(count, () => {
    const [x, y, long] = [left + chance() * (right - left), top + chance() * (bottom - top), 9 + chance() * 8].map(
      Math.round,
    );
    return `M${x} ${y}q${long / 2}-9 ${long} ${Math.round(chance() * 6) - 3}q-${long / 2} 8-${long} ${Math.round(chance() * 4)}z`;
  });
};

const ring = (hour: Hour, isFull: boolean, ...things: readonly Part[]): Part =>
  all(
    fade('sky', hour.sky, 'M0 0H720V420H0z'),
    shine('middle', hour.light, 360, 260, 330, 170, 0.6),
    fade('floor', hour.floor, 'M0 396H720V1386H0z'),
    many(3, row => stand(row, hour, isFull)),
    fade('ring', hour.floor.slice(0, 2), puddle(360, 412, 236)),
    line('#ffffff', puddle(360, 408, 196), 3, 0.5),
    ...things,
  );

/** A ring of cloud terraces at noon, in a shower of petals. */
export const cloudRing: Part = ring(
  noon,
  true,
  patch('#3a4e90', puddle(360, 412, 66), 0.3),
  highChair,
  judge,
  patch(noon.petals, petals(3, 40, [40, 100, 680, 500]), 0.9),
);

/** Where brackets and names cover all of it. */
export const quietRing: Part = hushed(cloudRing, 0x20306a);

/** The same ring by torchlight. */
export const torchRing: Part = ring(
  torchlight,
  false,
  highChair,
  patch('#2a1f26', 'M348 211V196H372V211zM332 206H388V210H332z'),
  torch(120, 250),
  torch(600, 250),
  torch(226, 330),
  torch(494, 330),
  patch(torchlight.petals, petals(4, 22, [110, 390, 620, 440]), 0.7),
  at(626, 1112, {}, sweeper),
  patch(torchlight.petals, petals(5, 24, [44, 1080, 130, 1134]), 0.8),
  patch(torchlight.petals, 'M200 1290C240 1230 300 1190 350 1184C410 1190 470 1236 510 1290z', 0.5),
  patch(torchlight.petals, petals(6, 50, [250, 1200, 470, 1286]), 0.9),
);
