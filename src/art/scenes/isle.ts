import { chances } from '../chance';
import { css, linear, mix, path } from '../svg';
import type { Mood } from './moods';

const round = Math.round;

/** The folds of a floating rock from the outside in: where each hangs, its half width and its depth. */
const folds = [
  [-92, 20, 46],
  [92, 22, 52],
  [-66, 28, 96],
  [68, 30, 90],
  [-36, 32, 150],
  [40, 32, 138],
  [2, 36, 196],
  [-18, 20, 118],
  [26, 18, 92],
];

const lip =
  'M-114 2C-98-7-60-8-20-9C30-10 86-9 116 2C121 12 104 15 95 24C86 13 72 17 62 30C51 15 36 19 24 15C12 30-5 17-16 13C-27 32-44 20-55 15C-66 28-80 20-89 13C-99 19-120 13-114 2z';

export interface Isle {
  readonly x: number;
  readonly y: number;
  readonly scale?: number;
  readonly isMirrored?: boolean;
  /** Water that falls from its edge into the mist. */
  readonly falls?: boolean;
}

/** A floating rock with grass on it. What stands on its top is drawn around (x, y). */
export function isle({ x, y, scale = 1, isMirrored = false, falls = false }: Isle, { ink, pine }: Mood): string {
  const id = `k${round(x)}${round(y)}`;
  const next = chances(round(x + y));
  const dark = mix(ink[2], 0x0a1416, 0.35);
  const rock = mix(ink[1], ink[2], 0.35);
  const fold = ([middle, half, depth]: readonly number[]): string => {
    const tip = middle * 0.86 + (next() - 0.5) * 8;
    const waist = depth * (0.4 + next() * 0.16);
    const left = middle - half;
    const right = middle + half;
    const between = (edge: number, share: number) => round(edge + (tip - edge) * share);
    const shaded = `L${round(tip)} ${depth}L${between(right, 0.56)} ${round(depth * 0.78)}L${between(right, 0.12)} ${round(waist * 0.9)}L${right} 4z`;
    return (
      path(
        `M${left} 4L${between(left, 0.16)} ${round(waist)}L${between(left, 0.6)} ${round(depth * 0.82)}${shaded}`,
        `fill="url(#${id})" stroke="${css(dark)}" stroke-width="1.2" stroke-linejoin="round"`,
      ) +
      path(
        `M${round(middle + half * 0.3)} 4L${round(tip + half * 0.16)} ${round(waist * 1.1)}${shaded}`,
        `fill="${css(dark)}" fill-opacity=".34"`,
      )
    );
  };
  const water = falls
    ? `<defs>${linear(`${id}w`, [
        [0xffffff, 0.95],
        [0xffffff, 0.7],
        [0xffffff, 0],
      ])}</defs>` +
      path('M-76 4C-80 60-82 160-92 320H-60C-64 200-60 80-58 4z', `fill="url(#${id}w)"`) +
      path(
        'M-70 10C-73 80-76 160-80 260M-64 8C-66 80-66 140-70 220',
        `stroke="${css(rock)}" stroke-opacity=".3" fill="none"`,
      )
    : '';
  return (
    `<defs>${linear(id, [mix(rock, 0xffffff, 0.3), rock, mix(rock, 0xffffff, 0.36)])}</defs>` +
    `<g transform="translate(${x} ${y}) scale(${isMirrored ? -scale : scale} ${scale})">${folds.map(fold).join('')}${water}` +
    path(
      lip,
      `fill="${css(mix(pine, 0xcfe0a8, 0.22))}" stroke="${css(dark)}" stroke-width="1.5" stroke-linejoin="round"`,
    ) +
    `${path('M-108 1C-60-9 62-10 110 1C62 9-60 9-108 1z', `fill="${css(mix(pine, 0xf0edc4, 0.58))}"`)}</g>`
  );
}
