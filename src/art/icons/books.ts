import type { Drawing } from '#engine';
import { pick } from '../chance';
import { banner } from '../scenes/banner';
import type { MoodName } from '../scenes/moods';
import { at, corners, oval, rounded, turned, wash } from '../shapes';
import { css, document, linear, mix, path } from '../svg';
import { color } from '../theme';
import { placed } from '../things/drawn';
import { books } from '../things/skyBooks';

const BOOKS_OF_KIND = 3;
const moodsOfKinds: readonly MoodName[] = ['autumn', 'night', 'spirit'];

const stroke = (d: string, ink: number, width: number) =>
  path(d, `fill="none" stroke="${css(ink)}" stroke-width="${width}"`);

/** A stitched book, 200 × 270, counted from 1. It has the colour and the sign of its icon. */
function volume(number: number): string {
  const index = Math.max(0, number - 1);
  const { cover: shades, sign } = pick(books, index);
  const { light, base, deep } = shades;
  const cover = `cover${number}`;
  const stitches = [34, 98, 162, 226].map(y => `M0 ${y}h24`).join('');
  return (
    `<defs>${linear(cover, [mix(base, light, 0.3), base, deep], 'x2=".7" y2="1"')}</defs>` +
    wash(rounded(10, 10, 190, 260, 6), mix(deep, 0, 0.4)) +
    wash(rounded(6, 6, 190, 259, 4), color.paper) +
    stroke('M191 10v251H10', color.paperEdge, 1.5) +
    wash('M140 262v30l11-9 11 9v-30z', color.cinnabar) +
    path(rounded(0, 0, 186, 256, 5), `fill="url(#${cover})" stroke="${css(mix(deep, 0, 0.4))}" stroke-width="2.5"`) +
    wash('M1 1h23v254H1z', deep, 0.55) +
    stroke(`M24 0v256${stitches}`, color.paper, 2) +
    at(
      32,
      8,
      1,
      corners(146, 240, 'M0 22V0h22M6 14V6h8', `fill="none" stroke="${css(color.goldLight)}" stroke-width="2"`),
    ) +
    wash(oval(104, 128, 62), deep, 0.55) +
    stroke(oval(104, 128, 62), color.goldLight, 2.4) +
    placed(sign, `sign${number}`, 104, 128, 1.85)
  );
}

export const bookPicture = (number: number): Drawing => document(220, 304, at(10, 6, 1, volume(number)));

/** The three books of a kind, fanned out round a point. */
const fan = (kind: number, x: number, y: number, scale: number): string =>
  [0, 2, 1]
    .map(i =>
      turned(x, y, 24 * (i - 1), at(-100 * scale, -380 * scale, scale, volume(BOOKS_OF_KIND * (kind - 1) + i + 1))),
    )
    .join('');

/** Behind the story of a kind: its books above, and dusk for the text. */
export function storyGround(kind: number): Drawing {
  const veil = [0, 0.9, 0.94, 0.96].map(opacity => [color.nightDeep, opacity] as const);
  const dusk = `<defs>${linear('veil', veil)}</defs>${path('M0 140H580V780H0z', 'fill="url(#veil)"')}`;
  const mood = pick(moodsOfKinds, kind - 1);
  const ground = banner({ width: 580, height: 780, mood, seed: kind }, dusk);
  return document(ground.width, ground.height, ground.svg + fan(kind, 290, 310, 0.68));
}
