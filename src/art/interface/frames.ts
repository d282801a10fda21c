import type { Drawing } from '#engine';
import { css, document, linear, mix, path, radial } from '../svg';
import { color, qualityBand, qualityShades, type Shades } from '../theme';
import { TILE, tileOutline, tileShades } from './tile';

const INK = '#2a1f26';
const GOLD = [0xfff0b8, 0xdfa944, 0x94601f];
const PRISM = [0xff9fcf, 0xc79bff, 0x7fe0e6, 0xffe08a];
const PEARL = [0xffffff, 0xfff6ea, 0xb9a9c4];

/** A copy of something that fills the tile, shrunk towards its middle. */
const shrunk = (scale: number): string => {
  const rest = Math.round((1 - scale) * (TILE / 2) * 100) / 100;
  return `transform="matrix(${scale} 0 0 ${scale} ${rest} ${rest})"`;
};

/** Rim and field, which lie below a thing: its tip or its steam may reach over them. */
export function qualityBack(quality: number, holdsFace = false): Drawing {
  const { light, base, deep } = tileShades(quality);
  const band = qualityBand(quality);
  const outline = tileOutline(quality, holdsFace);
  const metal = band === 6 ? PRISM : band > 3 && !holdsFace ? GOLD : [light, base, deep];
  const field = shrunk(holdsFace ? 0.8 : 0.84);
  return document(
    TILE,
    TILE,
    `<defs>${linear('r', metal, 'x2="1" y2="1"')}${radial('f', [light, mix(light, base, 0.5), base], 'cy=".46" r=".62"')}` +
      `<clipPath id="c">${path(outline, '')}</clipPath></defs>` +
      path(outline, `fill="url(#r)" stroke="${INK}" stroke-width="3" stroke-linejoin="round"`) +
      path(outline, `${shrunk(0.93)} fill="none" stroke="#fff" stroke-opacity=".45" stroke-width="1.6"`) +
      `<g ${field}>${path(outline, 'fill="url(#f)"')}` +
      `<g clip-path="url(#c)">${path('M112 14Q92 84 10 112H112z', `fill="${css(deep)}" fill-opacity=".3"`)}</g>` +
      `${path(outline, `fill="none" stroke="${css(deep)}" stroke-width="3.400" stroke-linejoin="round"`)}</g>`,
  );
}

const middles = [
  [56, 9],
  [56, 103],
  [9, 56],
  [103, 56],
] as const;

const stud = (x: number, y: number, radius: number): string =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="url(#g)" stroke="${INK}" stroke-width="2"/>` +
  `<circle cx="${x - 2}" cy="${y - 2}" r="2.200" fill="#fffbe0"/>`;

/** What is set on the rim of each colour. */
function jewels(quality: number, holdsFace: boolean): string {
  const gems = (places: readonly (readonly [number, number])[]) =>
    places
      .map(
        ([x, y]) =>
          `<circle cx="${x}" cy="${y}" r="5" fill="${css(tileShades(quality).base)}" stroke="${INK}" stroke-width="2"/>`,
      )
      .join('');
  switch (qualityBand(quality)) {
    case 3:
      return [13, 99].flatMap(y => [13, 99].map(x => stud(x, y, holdsFace ? 6.5 : 8))).join('');
    case 4:
      return gems(middles.slice(0, 2));
    case 5:
      return gems(middles);
    case 6:
      return path(
        middles.map(([x, y]) => `M${x} ${y - 8}l7 8l-7 8l-7-8z`).join(''),
        `fill="url(#g)" stroke="${INK}" stroke-width="2" stroke-linejoin="round"`,
      );
    default:
      return '';
  }
}

const pearls = [10.5, 101.5]
  .map(
    x =>
      `<circle cx="${x}" cy="56" r="8" fill="url(#p)" stroke="${INK}" stroke-width="2.400"/>` +
      `<circle cx="${x - 2.5}" cy="53" r="2" fill="#fff"/>`,
  )
  .join('');

/** What is set on the rim, above the thing. The upper one of two grades that share a colour has a pearl on either side. */
export function qualityBox(quality: number, holdsFace = false): Drawing {
  const band = qualityBand(quality);
  const isUpper = band > 1 && band < 6 && quality % 2 === 1;
  return document(
    TILE,
    TILE,
    `<defs>${linear('g', GOLD, 'x2="1" y2="1"')}${linear('p', PEARL, 'x2="1" y2="1"')}</defs>` +
      (holdsFace ? path('M13 13H99V99H13z', `fill="none" stroke="${INK}" stroke-width="2.400"`) : '') +
      jewels(quality, holdsFace) +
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
