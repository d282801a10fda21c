import type { Drawing } from '#engine';
import { each } from '../shapes';
import { document, linear, mix, path } from '../svg';
import { distance } from './distance';
import { mist } from './mist';
import { type MoodName, moods } from './moods';
import { range } from './mountains';

const WIDTH = 720;
const HEIGHT = 1280;

export interface Backdrop {
  readonly mood: MoodName;
  readonly horizon: number;
  /** Places the sun and the mountains. */
  readonly seed: number;
  /** The colour of the valley, from which paper stands out. */
  readonly shade: number;
}

/** Ranges in the shade, each nearer and darker than the one above: a short list leaves them in sight. */
function valley({ mood, horizon, seed, shade }: Backdrop): string {
  const fog = moods[mood].mist;
  const steps = Math.ceil((HEIGHT - horizon) / 250);
  return each(steps, step => {
    const foot = horizon + 400 + 250 * step;
    const color = mix(shade, fog, 0.24 - 0.05 * step);
    return (
      range({ seed: seed + 30 + step, width: WIDTH, foot, height: 240, color, mist: shade, ink: 0.5, thread: 0.14 }) +
      mist(seed + 50 + step, WIDTH, foot - 4, 8, mix(shade, fog, 0.08), 0.62)
    );
  });
}

/** A whole screen: `things` stand in a landscape, and below its horizon there is shade for the window's lists. */
export function backdrop(scene: Backdrop, things: string): Drawing {
  const { mood, horizon, seed, shade } = scene;
  const veil = [0, 0.9, 1].map(opacity => [shade, opacity] as const);
  const shadow = path(`M0 ${horizon - 100}H${WIDTH}V${HEIGHT}H0z`, 'fill="url(#shade)"');
  const landscape =
    distance(mood, WIDTH, HEIGHT, horizon, seed) + mist(seed + 23, WIDTH, horizon + 62, 6, moods[mood].mist);
  return document(WIDTH, HEIGHT, `${landscape}${things}<defs>${linear('shade', veil)}</defs>${shadow}${valley(scene)}`);
}
