import type { Drawing } from '#engine';
import { css, document, linear, mix, path, radial } from '../svg';
import { color, qualityBand, qualityShades, type Shades } from '../theme';
import { FIELD, shrunk, TILE, tileOutline, tileShades } from './tile';

const INK = '#2a1f26';
const GOLD = [0xfff0b8, 0xdfa944, 0x94601f];
const PRISM = [0xff9fcf, 0xc79bff, 0x7fe0e6, 0xffe08a];
const PEARL = [0xffffff, 0xfff6ea, 0xb9a9c4];

/**
 * Rim and field, which lie below a thing. Only the thing has an outline of ink and strong colours: it comes first, and
 * the rim says how good it is.
 */
export function qualityBack(quality: number, holdsFace = false): Drawing {
  const { light, base, deep } = tileShades(quality);
  const outline = tileOutline(quality, holdsFace);
  const metal = qualityBand(quality) === 6 ? PRISM : [mix(base, light, 0.35), base, mix(base, deep, 0.5)];
  return document(
    TILE,
    TILE,
    `<defs>${linear('r', metal, 'x2="1" y2="1"')}${radial('f', [mix(light, 0xffffff, 0.4), light, mix(light, base, 0.5)], 'cy=".46" r=".68"')}</defs>` +
      path(
        outline,
        `fill="url(#r)" stroke="${css(mix(deep, 0x2a1f26, 0.4))}" stroke-width="2.4" stroke-linejoin="round"`,
      ) +
      path(outline, `${shrunk(FIELD)} fill="url(#f)"`),
  );
}

const middles = [
  [56, 8],
  [56, 104],
  [8, 56],
  [104, 56],
] as const;

/** What is set on the rim of each colour: never in a corner, where seals, levels and amounts stand. */
function jewels(quality: number): string {
  const gems = (places: readonly (readonly [number, number])[]) =>
    places
      .map(([x, y]) => `<circle cx="${x}" cy="${y}" r="4" fill="url(#g)" stroke="${INK}" stroke-width="1.6"/>`)
      .join('');
  switch (qualityBand(quality)) {
    case 4:
      return gems(middles.slice(0, 2));
    case 5:
      return gems(middles);
    case 6:
      return path(
        middles.map(([x, y]) => `M${x} ${y - 6}l5 6l-5 6l-5-6z`).join(''),
        `fill="url(#g)" stroke="${INK}" stroke-width="1.6" stroke-linejoin="round"`,
      );
    default:
      return '';
  }
}

const pearls = [6, 106]
  .map(x => `<circle cx="${x}" cy="56" r="4.8" fill="url(#p)" stroke="${INK}" stroke-width="1.8"/>`)
  .join('');

/**
 * The jewels on the rim of a tile, drawn over the thing. The upper one of two grades that share a colour has a pearl on
 * either side.
 */
export function qualityBox(quality: number, holdsFace = false): Drawing {
  const band = qualityBand(quality);
  const isUpper = band > 1 && band < 6 && quality % 2 === 1;
  return document(
    TILE,
    TILE,
    `<defs>${linear('g', GOLD, 'x2="1" y2="1"')}${linear('p', PEARL, 'x2="1" y2="1"')}</defs>` +
      (holdsFace ? path('M12 12H100V100H12z', `fill="none" stroke="${INK}" stroke-width="2"`) : '') +
      jewels(quality) +
      (isUpper ? pearls : ''),
  );
}

/** An empty place for an item. */
export const slot = (): Drawing =>
  document(
    TILE,
    TILE,
    path(tileOutline(0), `fill="#7a6238" fill-opacity=".16" stroke="${css(color.paperEdge)}" stroke-width="2.400"`) +
      path(
        tileOutline(0),
        `${shrunk(0.82)} fill="none" stroke="${css(color.paperEdge)}" stroke-width="1.800" stroke-dasharray="6 5"`,
      ),
  );

/** The ground under a fighter of a line-up. */
export function pedestal({ light, base, deep }: Shades, ringed: boolean): Drawing {
  const petals = Array.from({ length: 12 }, (_, index) =>
    path('M0-40C10-48 10-58 0-66C-10-58-10-48 0-40z', `transform="rotate(${index * 30})"`),
  ).join('');
  return document(
    150,
    76,
    `<defs>${radial('p', [
      [light, 0.85],
      [base, 0.6],
      [deep, 0.15],
    ])}</defs><g transform="translate(75 38) scale(1.060 .52)">` +
      `<circle r="66" fill="url(#p)"/><circle r="66" fill="none" stroke="${css(base)}" stroke-width="2.5"/>` +
      (ringed
        ? `<g fill="none" stroke="${css(light)}" stroke-width="1.8">${petals}<circle r="38"/></g>`
        : `<circle r="50" fill="none" stroke="${css(light)}" stroke-opacity=".6" stroke-dasharray="10 8" stroke-width="2"/>`) +
      '</g>',
  );
}

export function qualityRing(quality: number): Drawing {
  const { light, base, deep } = qualityShades(quality);
  return document(
    120,
    120,
    `<defs>${linear('r', [light, base, deep])}</defs><circle cx="60" cy="60" r="54" fill="none" stroke="${css(mix(deep, 0, 0.4))}" stroke-width="9"/>` +
      `<circle cx="60" cy="60" r="54" fill="none" stroke="url(#r)" stroke-width="6"/><circle cx="60" cy="60" r="49" fill="none" stroke="${css(light)}" stroke-opacity=".6"/>`,
  );
}
