import { chances } from '#art/chance';
import { emboss, materials } from '#art/emboss';
import { pictures } from '#art/lazy';
import { backdrop } from '#art/scenes/backdrop';
import { each, oval, turned, wash } from '#art/shapes';
import { css, document, path, radial } from '#art/svg';
import { color } from '#art/theme';

const line = (d: string, width: number, opacity: number): string =>
  path(d, `fill="none" stroke="${css(color.goldLight)}" stroke-width="${width}" stroke-opacity="${opacity}"`);

/** A few stars, joined the way the almanac has them. */
function constellation(x: number, y: number, seed: number): string {
  const chance = chances(seed);
  const stars = Array.from({ length: 5 }, (_, i) => [x + 30 * i + 20 * chance(), y + 90 * chance()].map(Math.round));
  const dots = stars.map(([left, top]) => wash(oval(left, top, 3), color.goldLight, 0.9));
  return line(`M${stars.join('L')}`, 1.2, 0.45) + dots.join('');
}

/** The three lines of one of the eight trigrams; a bit that is set breaks a line. */
const trigram = (bits: number, radius: number): string =>
  each(3, i => line(`M-15 ${-radius - 7 * i}${(bits >> i) & 1 ? 'h12m6 0h12' : 'h30'}`, 3.5, 0.6));

const SIDE = 480;
const MIDDLE = SIDE / 2;
const ring = (radius: number, width: number, opacity: number) => line(oval(MIDDLE, MIDDLE, radius), width, opacity);

/** The astrologer's disc, on whose outer band the six grids lie. */
const dial = () =>
  document(
    SIDE,
    SIDE,
    `<defs>${radial('disc', [
      [color.violet, 0.75],
      [color.night, 0.85],
      [color.nightDeep, 0.9],
    ])}</defs>` +
      path(oval(MIDDLE, MIDDLE, 232), 'fill="url(#disc)"') +
      ring(232, 4, 0.9) +
      ring(216, 1.5, 0.6) +
      ring(180, 1, 0.3) +
      ring(142, 2.5, 0.7) +
      ring(104, 1, 0.5) +
      each(72, i => turned(MIDDLE, MIDDLE, 5 * i, line(`M0 -216v${i % 6 ? -7 : -16}`, 1.5, 0.7))) +
      each(8, i => turned(MIDDLE, MIDDLE, 45 * i, trigram(i, 116))),
  );

export const art = pictures('ui/destinyGrid', {
  sky: () =>
    backdrop(
      { mood: 'night', horizon: 780, seed: 61, shade: color.nightDeep },
      constellation(50, 150, 3) + constellation(520, 300, 8) + constellation(30, 470, 21),
    ),
  dial,
  advice: () => document(50, 50, `<g transform="scale(.5)">${emboss('compass', materials.gold)}</g>`),
  resolve: () => document(50, 50, `<g transform="scale(.5)">${emboss('cauldron', materials.azure)}</g>`),
});
