import { chances } from '../chance';
import { css, linear, path } from '../svg';
import { mist } from './ink';
import { cranes } from './life';
import { type MoodName, moods } from './moods';
import { range } from './mountains';

export const full = (width: number, height: number, fill: string): string =>
  path(`M0 0h${width}v${height}H0z`, `fill="url(#${fill})"`);

/** Sky, sun or moon, and two ranges that end in mist at `horizon`. */
export function distance(mood: MoodName, width: number, height: number, horizon: number, seed: number): string {
  const { sky, ink, disc, mist: fog } = moods[mood];
  const next = chances(seed);
  const x = Math.round(width * (0.2 + next() * 0.6));
  return (
    `<defs>${linear('sky', sky)}</defs>${full(width, height, 'sky')}` +
    `<circle cx="${x}" cy="${Math.round(horizon * 0.42)}" r="${Math.round(height * 0.07)}" fill="${css(disc)}" opacity=".8"/>` +
    range({
      seed: seed + 11,
      width,
      foot: horizon - 20,
      height: horizon * 0.5,
      color: ink[0],
      ink: 0.45,
      steep: true,
    }) +
    range({
      seed: seed + 8,
      width,
      foot: horizon + 60,
      height: horizon * 0.45,
      color: ink[1],
      ink: 0.62,
      steep: seed % 2 === 0,
    }) +
    mist(seed + 3, width, horizon, 7, fog) +
    cranes(width * (0.15 + next() * 0.4), horizon * 0.36, 1.3)
  );
}
