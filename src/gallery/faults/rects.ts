import type { Rect } from '#engine';

export const area = ({ width, height }: Rect): number => width * height;

/** How far a rectangle reaches beyond another one, sideways and upright; 0 where it does not. */
export const excess = (inner: Rect, outer: Rect): { x: number; y: number } => ({
  x: Math.max(outer.x - inner.x, inner.x + inner.width - outer.x - outer.width, 0),
  y: Math.max(outer.y - inner.y, inner.y + inner.height - outer.y - outer.height, 0),
});
