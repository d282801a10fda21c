import type { Drawing } from '#engine';
import { document, linear, path } from '../svg';
import { distance } from './distance';
import type { MoodName } from './moods';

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

/** A whole screen: `things` stand in a landscape, and below its horizon there is shade for the window's lists. */
export function backdrop({ mood, horizon, seed, shade }: Backdrop, things: string): Drawing {
  const veil = [0, 0.9, 1].map(opacity => [shade, opacity] as const);
  const valley = path(`M0 ${horizon - 100}H${WIDTH}V${HEIGHT}H0z`, 'fill="url(#shade)"');
  const landscape = distance(mood, WIDTH, HEIGHT, horizon, seed);
  return document(WIDTH, HEIGHT, `${landscape}${things}<defs>${linear('shade', veil)}</defs>${valley}`);
}

/** For a backdrop's `things`: darkens the sky where tabs with light names stand. */
export function eaves(shade: number): string {
  const veil = [1, 1, 0.96, 0].map(opacity => [shade, opacity] as const);
  return `<defs>${linear('eaves', veil)}</defs>${path(`M0 0H${WIDTH}V380H0z`, 'fill="url(#eaves)"')}`;
}
