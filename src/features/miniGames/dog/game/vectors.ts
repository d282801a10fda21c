import type { Vec2 } from '#engine';

export const headingTo = (from: Vec2, to: Vec2): number => Math.atan2(to.y - from.y, to.x - from.x);

export const ahead = ({ x, y }: Vec2, heading: number, length: number): Vec2 => ({
  x: x + Math.cos(heading) * length,
  y: y + Math.sin(heading) * length,
});

/** A ray from a point within crosses the outline an odd number of times. */
export function inOutline(outline: readonly Vec2[], { x, y }: Vec2): boolean {
  const crossed = outline.filter((to, i) => {
    const from = outline.at(i - 1)!;
    return from.y > y !== to.y > y && x < from.x + ((y - from.y) / (to.y - from.y)) * (to.x - from.x);
  });
  return crossed.length % 2 === 1;
}
