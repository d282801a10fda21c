import type { Drawing } from '#engine';
import { plaque } from '../shapes';
import { css, document, evenly, linear, mix, path } from '../svg';
import { color } from '../theme';

type Draw = () => Drawing;
export type Tones = readonly [top: number, bottom: number, edge: number, accent?: number];

/** What a row's state means by its colour, whatever its shape. */
export const rowTones = {
  plain: [0xfffaee, 0xf3e8d0, color.paperEdge],
  shade: [0xf1e6cf, 0xe7d8b8, color.paperEdge],
  selected: [0xfff6d9, 0xf5dc9e, color.goldDeep, color.cinnabar],
  own: [0xeef6ef, 0xd3e5da, 0x6d9485, color.jadeDeep],
  first: [0xfff3cf, 0xf0cb79, 0xa3701f, color.cinnabar],
  second: [0xf5f7f8, 0xcfd8dc, 0x7f9098, 0x5f7a86],
  third: [0xfbeadb, 0xe3b48c, 0x9c6238, 0x8a4a22],
  dark: [0x3b4e56, 0x25363e, 0x101a20],
} satisfies Record<string, Tones>;
export type RowKind = keyof typeof rowTones;

/** A list's line: paper with a coloured edge on its left that tells one's own or a leading one apart. */
function row([top, bottom, edge, accent]: Tones): Draw {
  return () =>
    document(
      66,
      66,
      `<defs>${linear('p', evenly(top, bottom))}</defs>` +
        path(plaque(2, 4, 62, 60, 9), 'fill="#4a3820" fill-opacity=".2"') +
        path(plaque(2, 2, 62, 60, 9), `fill="url(#p)" stroke="${css(edge)}" stroke-width="1.5"`) +
        path(plaque(6, 6, 54, 52, 7), `fill="none" stroke="${css(mix(edge, 0xffffff, 0.5))}" stroke-width="1"`) +
        (accent === undefined ? '' : path('M2.8 17h4.4v30h-4.4z', `fill="${css(accent)}"`)),
      { left: 22, right: 22, top: 22, bottom: 22 },
    );
}

export const rows = Object.fromEntries(Object.entries(rowTones).map(([kind, tones]) => [kind, row(tones)]));
