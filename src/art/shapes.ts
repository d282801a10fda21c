import { path } from './svg';

/** A plaque with hollowed corners, the outline that all plates, buttons and frames share. */
export const plaque = (x: number, y: number, width: number, height: number, corner: number): string =>
  `M${x + corner} ${y}h${width - 2 * corner}a${corner} ${corner} 0 0 0 ${corner} ${corner}v${height - 2 * corner}` +
  `a${corner} ${corner} 0 0 0 ${-corner} ${corner}h${2 * corner - width}a${corner} ${corner} 0 0 0 ${-corner} ${-corner}` +
  `v${2 * corner - height}a${corner} ${corner} 0 0 0 ${corner} ${-corner}z`;

export const rounded = (x: number, y: number, width: number, height: number, corner: number): string =>
  `M${x + corner} ${y}h${width - 2 * corner}a${corner} ${corner} 0 0 1 ${corner} ${corner}v${height - 2 * corner}` +
  `a${corner} ${corner} 0 0 1 ${-corner} ${corner}h${2 * corner - width}a${corner} ${corner} 0 0 1 ${-corner} ${-corner}` +
  `v${2 * corner - height}a${corner} ${corner} 0 0 1 ${corner} ${-corner}z`;

/** The same ornament in all four corners; `d` is drawn for the top left one. */
export const corners = (width: number, height: number, d: string, attributes: string): string =>
  `<g ${attributes}>${path(d, '')}${path(d, `transform="matrix(-1 0 0 1 ${width} 0)"`)}` +
  `${path(d, `transform="matrix(1 0 0 -1 0 ${height})"`)}${path(d, `transform="matrix(-1 0 0 -1 ${width} ${height})"`)}</g>`;
