/*
 * Paints a river with stepping stones and a turtle at one of three hours. The hour selects a set
 * of colours and a place for the sun, while the shapes stay the same. Painting runs from the sky
 * over the far hills and the bank to the water, then the stones from far to near, and the turtle
 * last.
 */
import { fade, puddle, ridge, shine } from '../grounds/parts';
import { all, at, form, line, type Part, patch } from '../ink/marks';
import { each, oval } from '../shapes';
import { shades } from '../theme';

/**
 * Checking hours with satisfies keeps its exact keys, so riverStones accepts just morning, noon or
 * night. A plain Record annotation would let through other strings.
 */
interface Light {
  readonly sky: readonly number[];
  readonly far: number;
  readonly bank: number;
  readonly water: readonly number[];
  /**
   * Position first and colour last, while shine takes the colour first; that is why riverStones
   * reads index 2 before 0 and 1.
   */
  readonly sun: readonly [x: number, y: number, color: number];
}

/** The further the trials, the later the hour. */
const hours = {
  morning: {
    sky: [0xd87c74, 0xffc89c, 0xfff0c8],
    far: 0xe8a890,
    bank: 0x9c5c58,
    water: [0xffe0b8, 0xa8645e, 0x74404c, 0x4c2c40, 0x342034],
    sun: [120, 190, 0xfff4d0],
  },
  noon: {
    sky: [0x2c8c94, 0x8cd4bc, 0xecfcd0],
    far: 0x9cd8b8,
    bank: 0x4c9c78,
    water: [0xd4f8e0, 0x38908c, 0x23686e, 0x1a4a56, 0x163c4a],
    sun: [360, 110, 0xffffff],
  },
  night: {
    sky: [0x161440, 0x3c3080, 0x9c74b8],
    far: 0x5c4890,
    bank: 0x34286c,
    water: [0xb490cc, 0x5c4898, 0x302864, 0x1c1840, 0x161434],
    sun: [600, 130, 0xd8c8ff],
  },
} satisfies Record<string, Light>;

const stone = shades(0xf4f0dc, 0xa8b0a8, 0x54646c);
const shell = shades(0xe8e08c, 0x7c9c54, 0x345c4c);
const skin = shades(0xf0f0a8, 0xa8bc6c, 0x5c7c4c);

/** Six of them, seen from the near bank; the seventh is further down. */
const STEPS = [
  [362, 284, 11],
  [340, 300, 15],
  [370, 326, 21],
  [340, 400, 32],
  [420, 690, 44],
  [330, 826, 56],
] as const;

/**
 * The stone is twice half wide, rises by 0.5 of half above y and dips 0.2 below it. For 340, 400,
 * 32 it spans x 308 to 372 and y 384 to 406. The white puddle is a little wider and goes first, so
 * a rim of foam shows around the stone.
 */
const step = (x: number, y: number, half: number): Part =>
  all(
    patch('#ffffff', puddle(x, y + half * 0.16, half * 1.24), 0.4),
    form(
      stone,
      `${x - half},${y}! ${Math.round(x - half * 0.7)},${Math.round(y - half * 0.4)} ${x},${Math.round(y - half * 0.5)} ${Math.round(x + half * 0.7)},${Math.round(y - half * 0.36)} ${x + half},${y}! ${x},${Math.round(y + half * 0.2)}`,
      {
        shade: 0,
      },
    ),
  );

/** It has not moved in years. It has its reasons for today. A short phone has room for a button in front of it. */
const turtle: Part = at(
  214,
  1102,
  { scale: 0.76 },
  patch('#ffffff', oval(0, 8, 210, 34), 0.25),
  form(skin, '112,-24! 150,-66 186,-76 206,-58 200,-32 170,-16 130,4!', { shade: 6, ink: 3 }),
  patch('#2a1f26', oval(182, -54, 5)),
  line('#2a1f26', 'M170-68L192-66M206-46Q190-36 178-42', 3.4),
  form(skin, '-124,-6! -160,-14 -172,4! -130,14!', { shade: 0, ink: 3 }),
  form(shell, '-140,6! -124,-50 -60,-88 20,-90 90,-62 132,6! 0,26', { shade: 14, ink: 3 }),
  line('#345c4c', 'M-60-30L-34-56H16L40-28L14 4H-38zM-60-30L-104-18M40-28L92-24M-34-56L-48-82M16-56L30-84', 4),
);

export const riverStones = (hour: keyof typeof hours): Part => {
  // The water starts at y 268, above the bank's lower edge at 290, so it has to be painted after
  // the bank to give a clean shoreline. Ripples start at y 280, 283, 292, 307, 328 and 355: the
  // squared index widens the gaps towards the viewer.
  const { sky, far, bank, water, sun } = hours[hour];
  return all(
    fade('sky', sky, 'M0 0H720V290H0z'),
    shine('sun', sun[2], sun[0], sun[1], 200, 130, 0.95),
    ridge(far, '-20,216! 70,180 190,214 300,170 420,146 540,150 640,162 740,150!', 1, 290),
    ridge(bank, '-20,260! 120,248 260,258 400,250 560,260 740,248!', 1, 290),
    line(
      '#2a1f26',
      each(5, index => `M${70 + index * 62} 258l${(index % 3) * 3 - 3}-${16 + (index % 4) * 6}`),
      3,
      0.35,
    ),
    fade('water', water, 'M0 268H720V1386H0z'),
    line(
      '#ffffff',
      each(
        6,
        index => `M${50 + ((index * 97) % 250)} ${280 + index * index * 3}q${20 + index * 4}-5 ${40 + index * 7} 0`,
      ),
      3,
      0.4,
    ),
    ...STEPS.map(([x, y, half]) => step(x, y, half)),
    turtle,
  );
};
