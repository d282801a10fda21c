import type { Drawing } from '#engine';
import { plaque } from '../shapes';
import { css, document, linear, path } from '../svg';
import { color } from '../theme';
import { distance, full } from './distance';
import { type MoodName, moods } from './moods';

export interface Banner {
  readonly width: number;
  readonly height: number;
  readonly mood: MoodName;
  readonly seed: number;
}

/** Cut at its corners, with a golden edge. */
export function onPlaque(width: number, height: number, drawn: string): Drawing {
  const outline = plaque(2, 2, width - 4, height - 4, 12);
  return document(
    width,
    height,
    `<defs><clipPath id="plaque">${path(outline, '')}</clipPath></defs><g clip-path="url(#plaque)">${drawn}</g>` +
      path(outline, `fill="none" stroke="${css(color.gold)}" stroke-width="3"`),
  );
}

/**
 * A scene on a plaque with a golden edge. To the left it falls into dusk, where light texts stand; what is `inFront`
 * keeps its colours.
 */
export function framed(width: number, height: number, shade: number, scene: string, inFront = ''): Drawing {
  const dusk = [0.92, 0.6, 0].map(opacity => [shade, opacity] as const);
  const veil = `<defs>${linear('dusk', dusk, 'x2="1" y2="0"')}</defs>${full(width, height, 'dusk')}`;
  return onPlaque(width, height, scene + veil + inFront);
}

/** A landscape with `things` in it; its sun stands on the right. */
export function banner({ width, height, mood, seed }: Banner, things: string, inFront = ''): Drawing {
  const landscape = distance(mood, width, 2 * height, height * 0.85, seed, Math.round(width * 0.78));
  return framed(width, height, moods[mood].ink[2], landscape + things, inFront);
}
