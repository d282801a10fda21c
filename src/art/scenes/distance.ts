import { chances } from '../chance';
import { linear, mix, path, radial } from '../svg';
import { mist } from './mist';
import { type MoodName, moods } from './moods';
import { range } from './mountains';

export const full = (width: number, height: number, fill: string): string =>
  path(`M0 0h${width}v${height}H0z`, `fill="url(#${fill})"`);

/** The sun or the moon in its own light. */
export const light = (x: number, y: number, r: number, color: number): string =>
  `<defs>${radial('halo', [
    [color, 0.55],
    [color, 0.16],
    [color, 0],
  ])}${linear('disc', [mix(color, 0xffffff, 0.45), color])}</defs>` +
  `<circle cx="${x}" cy="${y}" r="${Math.round(r * 2.6)}" fill="url(#halo)"/><circle cx="${x}" cy="${y}" r="${r}" fill="url(#disc)" fill-opacity=".9"/>`;

function stars(seed: number, width: number, height: number): string {
  const next = chances(seed + 9);
  const points = Array.from({ length: 46 }, () => `M${Math.round(next() * width)} ${Math.round(next() * height)}h0`);
  return path(points.join(''), 'stroke="#fff6dc" stroke-opacity=".55" stroke-width="2.6" stroke-linecap="round"');
}

/** Sky, sun or moon, and two ranges that end in mist at `horizon`. The seed places the sun, unless `sunAt` does. */
export function distance(
  mood: MoodName,
  width: number,
  height: number,
  horizon: number,
  seed: number,
  sunAt?: number,
): string {
  const { sky, ink, disc, mist: fog } = moods[mood];
  const isDark = sky[0] < 0x606060;
  const next = chances(seed);
  next();
  const share = 0.22 + next() * 0.56;
  const x = sunAt ?? Math.round(width * share);
  return (
    `<defs>${linear('sky', sky)}</defs>${full(width, height, 'sky')}` +
    (isDark ? stars(seed, width, horizon * 0.6) : '') +
    light(x, Math.round(horizon * 0.42), Math.round(height * 0.06), disc) +
    range({
      seed: seed + 11,
      width,
      foot: horizon - 20,
      height: horizon * 0.46,
      color: ink[0],
      mist: fog,
      ink: 0.62,
      steep: true,
    }) +
    range({
      seed: seed + 8,
      width,
      foot: horizon + 60,
      height: horizon * 0.36,
      color: ink[1],
      mist: fog,
      ink: 0.95,
      steep: seed % 2 === 0,
    }) +
    mist(seed + 3, width, horizon, 7, fog)
  );
}
