import type { Drawing } from '#engine';
import { plaque } from '../shapes';
import { css, document, linear, mix, path } from '../svg';
import { full, light } from './distance';
import { cloud } from './life';
import { mist } from './mist';
import { type MoodName, moods } from './moods';
import { range } from './mountains';

/** A quiet ground for windows: mountains that hardly show on the paper. */
export function paperScene(mood: MoodName, seed: number): Drawing {
  const [width, height] = [720, 1280];
  const { ink } = moods[mood];
  return document(
    width,
    height,
    `<defs>${linear('paper', [0xf8f2e4, 0xf3ead6, 0xe9dcc0])}</defs>${full(width, height, 'paper')}` +
      range({ seed, width, foot: 1200, height: 420, color: ink[0], mist: 0xf1e7d0, ink: 0.2, steep: true }) +
      range({ seed: seed + 4, width, foot: 1290, height: 260, color: ink[1], mist: 0xefe4ca, ink: 0.2 }) +
      mist(seed, width, 1130, 6, 0xfffaf0, 0.6),
  );
}

/** A narrow landscape for a card or a banner. */
export function strip(mood: MoodName, seed: number, width: number, height: number): Drawing {
  const { sky, ink, disc, mist: fog, line } = moods[mood];
  const edge = css(mix(ink[2], 0x1a1208, 0.4));
  return document(
    width,
    height,
    `<defs>${linear('sky', sky)}<clipPath id="card">${path(plaque(2, 2, width - 4, height - 4, 14), '')}</clipPath></defs>` +
      `<g clip-path="url(#card)">${full(width, height, 'sky')}` +
      light(Math.round(width * 0.78), Math.round(height * 0.36), Math.round(height * 0.16), disc) +
      range({
        seed: seed + 3,
        width,
        foot: height,
        height: height * 0.72,
        color: ink[0],
        mist: fog,
        ink: 0.6,
        steep: true,
      }) +
      range({ seed: seed + 5, width, foot: height + 10, height: height * 0.5, color: ink[1], mist: fog, ink: 0.9 }) +
      cloud(width * 0.04, height * 0.72, height / 240, fog, line) +
      `${cloud(width * 1.06, height * 0.66, height / 200, fog, line, true)}</g>` +
      path(plaque(2, 2, width - 4, height - 4, 14), `fill="none" stroke="${edge}" stroke-width="3"`) +
      path(plaque(6, 6, width - 12, height - 12, 12), 'fill="none" stroke="#e2b458" stroke-width="1.5"'),
  );
}
