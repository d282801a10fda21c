import { chances } from '../chance';
import { linear, path } from '../svg';
import { type Curve, strokes, wetEdge } from './ink';

const round = Math.round;

export interface Range {
  readonly seed: number;
  readonly width: number;
  /** Where its feet stand, and how high its tallest peak is. */
  readonly foot: number;
  readonly height: number;
  readonly color: number;
  /** How dark the ink is at the top. */
  readonly ink: number;
  /** Steep pillars instead of hills. */
  readonly steep?: boolean;
}

/** Mountains in one wash of ink that thins out towards their feet, with a few dry strokes on the slopes. */
export function range({ seed, width, foot, height, color, ink, steep = false }: Range): string {
  const next = chances(seed);
  const id = `r${seed}`;
  const curves: Curve[] = [];
  let slopes = '';
  let x = -20;
  let y = foot - height * (0.2 + next() * 0.3);
  const start = [x, round(y)] as const;
  while (x < width + 20) {
    const span = steep ? 60 + next() * 70 : 120 + next() * 130;
    const peak = foot - height * (0.35 + next() * 0.65);
    const top = x + span * (0.42 + next() * 0.16);
    const end = x + span;
    const valley = foot - height * (0.1 + next() * 0.22);
    const lean = span * (steep ? 0.12 : 0.4);
    const ledge = next() < 0.5 ? peak + (valley - peak) * (0.3 + next() * 0.3) : undefined;
    curves.push([x + lean, y, top - span * 0.16, peak + height * 0.03, top, peak]);
    if (ledge !== undefined)
      curves.push([top + span * 0.12, peak + height * 0.01, top + span * 0.08, ledge, top + span * 0.2, ledge]);
    const shoulder = top + span * (ledge === undefined ? 0.2 : 0.34);
    curves.push([shoulder, (ledge ?? peak) + height * 0.02, end - lean, valley, end, valley]);
    for (let index = 0; index < 5; index++) {
      const side = (next() - 0.35) * span * 0.35;
      const from = peak + height * (0.05 + next() * 0.25) + Math.abs(side) * 0.9;
      const length = height * (0.08 + next() * 0.14);
      // Further down the wash is too thin to carry them.
      if (from + length > foot - height * 0.3) continue;
      slopes += `M${round(top + side)} ${round(from)}q${round(side * 0.16)} ${round(length * 0.4)} ${round(side * 0.4)} ${round(length)}`;
    }
    x = end;
    y = valley;
  }
  const shape = `${wetEdge(start, curves, seed)}V${foot}H-20z`;
  return (
    `<defs>${linear(id, [
      [color, ink],
      [color, ink * 0.55],
      [color, 0],
    ])}<clipPath id="${id}c">${path(shape, '')}</clipPath></defs>` +
    path(shape, `fill="url(#${id})"`) +
    strokes(slopes, color, ink * 0.5, 2.2, ` clip-path="url(#${id}c)"`)
  );
}

/** The outline of a rock with a level top, 200 wide and 380 high; its top lies at 0. */
const rock: readonly Curve[] = [
  [-96, -4, -70, -2, -52, -4],
  [-20, -8, 20, -6, 58, -4],
  [84, -4, 104, -4, 108, 8],
  [112, 24, 96, 34, 98, 54],
  [100, 84, 82, 92, 84, 124],
  [86, 168, 66, 190, 64, 250],
  [62, 300, 40, 320, 36, 380],
  [10, 380, -20, 380, -44, 380],
  [-46, 330, -58, 300, -60, 250],
  [-62, 200, -84, 180, -82, 140],
  [-80, 104, -96, 92, -96, 60],
  [-96, 40, -112, 24, -104, 6],
];

const cracks =
  'M-70 20C-74 60-66 90-60 120M-40 22C-46 70-38 110-34 170M-8 20C-12 80-2 130-6 220M28 22C30 70 22 120 26 190M62 20C66 60 54 100 52 140M84 22C86 40 78 60 78 80M-86 30l6 30M10 60l-4 60M44 60l-4 40M-22 120l4 50';
const lights = 'M-56 24C-60 60-52 90-48 110M14 24C12 60 18 90 14 130M74 24C72 44 70 60 66 80';

/** A rock that rises out of the mist below it; a hall or a tree may stand on its top at (x, y). */
export function cliff(x: number, y: number, scale = 1, flip = false): string {
  const id = `k${round(x)}${round(y)}`;
  return (
    `<defs>${linear(id, [
      [0x2b4446, 0.98],
      [0x2b4446, 0.85],
      [0x3a5557, 0.5],
      [0x3a5557, 0],
    ])}</defs><g transform="translate(${x} ${y}) scale(${flip ? -scale : scale} ${scale})">` +
    path(`${wetEdge([-104, 6], rock, x + y, 5)}z`, `fill="url(#${id})"`) +
    path('M-100 8C-60 2 60 2 104 9C60 14-60 14-100 8z', 'fill="#7d9a78" fill-opacity=".85"') +
    strokes(cracks, 0x101c1e, 0.45, 3) +
    `${strokes(lights, 0xdfe8dc, 0.22, 5)}</g>`
  );
}
