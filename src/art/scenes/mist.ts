import { chances } from '../chance';
import { radial } from '../svg';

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
