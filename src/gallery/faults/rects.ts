import type { Rect } from '#engine';

export const area = ({ width, height }: Rect): number => width * height;

/** What two rectangles share; without area where they do not meet. */
export function overlap(a: Rect, b: Rect): Rect {
  const x = Math.max(a.x, b.x);
  const y = Math.max(a.y, b.y);
  const width = Math.max(Math.min(a.x + a.width, b.x + b.width) - x, 0);
  const height = Math.max(Math.min(a.y + a.height, b.y + b.height) - y, 0);
  return { x, y, width, height };
}

/** How far a rectangle reaches beyond another one, sideways and upright; 0 where it does not. */
export const excess = (inner: Rect, outer: Rect): { x: number; y: number } => ({
  x: Math.max(outer.x - inner.x, inner.x + inner.width - outer.x - outer.width, 0),
  y: Math.max(outer.y - inner.y, inner.y + inner.height - outer.y - outer.height, 0),
});
