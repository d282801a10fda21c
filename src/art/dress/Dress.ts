import type { Drawing, Picture } from '#engine';
import { type RowKind, rowTones, type Tones } from '../interface/rows';
import { pictures } from '../lazy';
import { at } from '../shapes';
import { css, document, evenly, linear, mix, path } from '../svg';

/** What the rows and tabs of a feature are made of. */
export interface Dress {
  row(kind: RowKind): Picture;
  tab(kind: 'dark' | 'selected'): Picture;
}

/**
 * Draws a row, 200 x 116, filled with `url(#row)`. It keeps its corners, which are 52 x 42; what lies between them is
 * stretched. Texts and things cover all but the outer 14 units.
 */
export type Shape = (tones: Tones, kind: RowKind) => string;

interface Cloth {
  readonly shape: Shape;
  /** Colours the rows that have no state to tell. */
  readonly tint: number;
  /** Colours what is dark: tabs at rest. */
  readonly dusk: number;
}

const SIZE = { width: 200, height: 116 };
const CORNER = { width: 52, height: 42 };
const TINTED = 0.7;
const TAB = 0.5;
export const INK = 0x2a1f26;

function tonesOf(kind: RowKind, { tint, dusk }: Cloth): Tones {
  const tones: Tones = rowTones[kind];
  const [top, bottom, edge] = tones;
  if (kind === 'dark') return [mix(top, dusk, TINTED), mix(bottom, dusk, TINTED), edge];
  if (kind !== 'plain' && kind !== 'shade') return tones;
  return [mix(top, tint, TINTED / 2), mix(bottom, tint, TINTED), edge];
}

function cut(cloth: Cloth, kind: RowKind, scale: number): Drawing {
  const tones = tonesOf(kind, cloth);
  const [across, down] = [CORNER.width * scale, CORNER.height * scale];
  return document(
    SIZE.width * scale,
    SIZE.height * scale,
    `<defs>${linear('row', evenly(tones[0], tones[1]))}</defs>${at(0, 0, scale, cloth.shape(tones, kind))}`,
    { left: across, right: across, top: down, bottom: down },
  );
}

export const dress = (name: string, cloth: Cloth): Dress =>
  pictures(`ui/dress/${name}`, {
    row: (kind: RowKind) => cut(cloth, kind, 1),
    tab: (kind: 'dark' | 'selected') => cut(cloth, kind, TAB),
  });

/** The row's own ground, with its shadow. */
export const sheet = (outline: string, edge: number = INK, width = 2): string =>
  path(outline, `transform="translate(0 2)" fill="${css(INK)}" fill-opacity=".3"`) +
  path(outline, `fill="url(#row)" stroke="${css(edge)}" stroke-width="${width}" stroke-linejoin="round"`);

export const solid = (d: string, fill: number, width = 1.6): string =>
  path(d, `fill="${css(fill)}" stroke="${css(INK)}" stroke-width="${width}" stroke-linejoin="round"`);
