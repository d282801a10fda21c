import { chances } from '../chance';
import { css, path, radial } from '../svg';

export type Curve = readonly [x1: number, y1: number, x2: number, y2: number, x: number, y: number];

/** How far apart the points of a wet edge lie. */
const GRAIN = 9;

/** A line along the curves with the uneven edge that ink leaves on wet paper. */
export function wetEdge(start: readonly [number, number], curves: readonly Curve[], seed: number, wetness = 3): string {
  const next = chances(seed);
  const near = (value: number): number => Math.round((value + (next() - 0.5) * wetness) * 10) / 10;
  let [x, y] = start;
  let line = `M${x} ${y}`;
  for (const [x1, y1, x2, y2, endX, endY] of curves) {
    const steps = Math.ceil((Math.abs(endX - x) + Math.abs(endY - y)) / GRAIN);
    for (let step = 1; step <= steps; step++) {
      const t = step / steps;
      const u = 1 - t;
      const [a, b, c, d] = [u ** 3, 3 * u * u * t, 3 * u * t * t, t ** 3];
      line += `L${near(a * x + b * x1 + c * x2 + d * endX)} ${near(a * y + b * y1 + c * y2 + d * endY)}`;
    }
    [x, y] = [endX, endY];
  }
  return line;
}

/** Long banks of mist. */
export function mist(seed: number, width: number, y: number, count = 5, color = 0xffffff, opacity = 0.5): string {
  const next = chances(seed);
  const id = `m${seed}`;
  let banks = '';
  for (let index = 0; index < count * 2; index++) {
    const [x, drift, long, high] = [next() * width, (next() - 0.5) * 90, 150 + next() * 230, 26 + next() * 40];
    banks += `<ellipse cx="${Math.round(x)}" cy="${Math.round(y + drift)}" rx="${Math.round(long)}" ry="${Math.round(high)}"/>`;
  }
  return `<defs>${radial(id, [
    [color, opacity],
    [color, opacity * 0.7],
    [color, 0],
  ])}</defs><g fill="url(#${id})">${banks}</g>`;
}

/** Dry strokes of the brush. */
export const strokes = (d: string, color: number, opacity: number, width: number, more = ''): string =>
  path(
    d,
    `fill="none" stroke="${css(color)}" stroke-opacity="${Math.round(opacity * 100) / 100}" stroke-width="${width}" stroke-linecap="round"${more}`,
  );
