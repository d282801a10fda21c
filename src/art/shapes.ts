import { css, path } from './svg';

// What all drawings share: outlines, which are path data, and ways to fill and place.

export const tenth = (value: number): number => Math.round(value * 10) / 10;

export function oval(x: number, y: number, rx: number, ry = rx): string {
  const half = (across: number) => `a${tenth(rx)} ${tenth(ry)} 0 1 0 ${tenth(across)} 0`;
  return `M${tenth(x - rx)} ${tenth(y)}${half(2 * rx)}${half(-2 * rx)}z`;
}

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

/** An outline filled with one colour, without an edge. */
export const wash = (d: string, color: number, opacity = 1): string =>
  path(d, `fill="${css(color)}" fill-opacity="${opacity}"`);

/** The paths of many things of one kind as one. */
export const each = (count: number, one: (index: number) => string): string =>
  Array.from({ length: count }, (_, index) => one(index)).join('');

export const at = (x: number, y: number, scale: number, drawing: string): string =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${drawing}</g>`;

export const turned = (x: number, y: number, angle: number, drawing: string): string =>
  `<g transform="translate(${x} ${y}) rotate(${angle})">${drawing}</g>`;

export const mirrored = (drawing: string, isMirrored = true): string =>
  isMirrored ? `<g transform="scale(-1 1)">${drawing}</g>` : drawing;

/** A drawing and its mirror image: about the middle of a picture of this width, or else about x = 0. */
export const onBothSides = (drawing: string, width = 0): string =>
  `${drawing}<g transform="matrix(-1 0 0 1 ${width} 0)">${drawing}</g>`;
