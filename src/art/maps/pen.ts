import type { Drawing } from '#engine';
import { oval, tenth } from '../shapes';
import { css, document, mix, path, radial } from '../svg';
import { footOf } from './sheets';

export type Point = readonly [x: number, y: number];

const INK = 0x1c1f24;

export const lighter = (color: number, share: number): number => mix(color, 0xfffdf0, share);
export const darker = (color: number, share: number): number => mix(color, INK, share);

export const xy = ([x, y]: Point): string => `${tenth(x)} ${tenth(y)}`;
export const between = ([x, y]: Point, [toX, toY]: Point, share = 0.5): Point => [
  x + (toX - x) * share,
  y + (toY - y) * share,
];
export const lowered = ([x, y]: Point, by: number): Point => [x, y + by];
export const polygon = (...points: readonly Point[]): string => `M${points.map(xy).join('L')}z`;

/** A point `a` cells down to the right, `b` cells down to the left and `up` pixels above the ground. */
export const iso = (a: number, b: number, up = 0): Point => [(a - b) * 64, (a + b) * 32 - up];

/** A shape with the inked edge that all things have. */
export const solid = (d: string, color: number, edge = 1.6): string =>
  path(d, `fill="${css(color)}" stroke="${css(darker(color, 0.66))}" stroke-width="${edge}" stroke-linejoin="round"`);

export const line = (d: string, color: number, width = 2, opacity = 1): string =>
  path(
    d,
    `fill="none" stroke="${css(color)}" stroke-width="${width}" stroke-opacity="${opacity}" stroke-linecap="round" stroke-linejoin="round"`,
  );

/** A thick line with an inked edge. */
export const pole = (d: string, color: number, width: number): string =>
  line(d, darker(color, 0.66), width + 2.6) + line(d, color, width);

export const moved = ([x, y]: Point, drawing: string, scale = 1): string =>
  `<g transform="translate(${tenth(x)} ${tenth(y)}) scale(${tenth(scale * 10) / 10})">${drawing}</g>`;

/** Light or shade that fades towards its rim. `id` is its name in the document. */
export const haze = (id: string, d: string, color: number, opacity: number): string =>
  `<defs>${radial(id, [
    [color, opacity],
    [color, tenth(opacity * 5.5) / 10],
    [color, 0],
  ])}</defs>${path(d, `fill="url(#${id})"`)}`;

export const shadow = (radius: number): string => haze('shadow', oval(0, 2, radius, radius * 0.42), 0x16262a, 0.42);

/** The picture of a thing that is drawn around its foot, `tall` pixels high above it. */
export const standing = (width: number, tall: number, drawing: string): Drawing =>
  document(width, tall + footOf(width), moved([width / 2, tall], drawing));

/** A box on the ground that reaches `a` and `b` cells from its middle, lit from the left. */
export function block(a: number, b: number, height: number, color: number, from = 0): string {
  const top = from + height;
  return (
    solid(polygon(iso(-a, b, from), iso(a, b, from), iso(a, b, top), iso(-a, b, top)), color) +
    solid(polygon(iso(a, b, from), iso(a, -b, from), iso(a, -b, top), iso(a, b, top)), darker(color, 0.22)) +
    solid(polygon(iso(-a, -b, top), iso(a, -b, top), iso(a, b, top), iso(-a, b, top)), lighter(color, 0.25))
  );
}

/** Draws on an upright face from its lower left corner: x runs along it, negative y up. */
export const onLeftFace = (corner: Point, drawing: string): string =>
  `<g transform="matrix(1 .5 0 1 ${xy(corner)})">${drawing}</g>`;
export const onRightFace = (corner: Point, drawing: string): string =>
  `<g transform="matrix(1 -.5 0 1 ${xy(corner)})">${drawing}</g>`;

export const rect = (x: number, y: number, width: number, height: number): string =>
  `M${tenth(x)} ${tenth(y)}h${tenth(width)}v${tenth(height)}h${tenth(-width)}z`;
