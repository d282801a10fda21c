import type { Vec2 } from '../scene/geometry';

/** Twice the area to the left of the way from `a` over `b` to `c`; negative on a turn to the right. */
const turn = (a: Vec2, b: Vec2, c: Vec2) => (b.x - a.x) * (c.y - a.y) - (b.y - a.y) * (c.x - a.x);

const holds = (a: Vec2, b: Vec2, c: Vec2, point: Vec2) =>
  turn(a, b, point) >= 0 && turn(b, c, point) >= 0 && turn(c, a, point) >= 0;

/** Negative where the points go clockwise. */
export function area(points: readonly Vec2[]): number {
  let twice = 0;
  for (const [i, point] of points.entries()) {
    const next = points[(i + 1) % points.length];
    twice += point.x * next.y - next.x * point.y;
  }
  return twice / 2;
}

export const counterClockwise = (points: readonly Vec2[]): readonly Vec2[] =>
  area(points) < 0 ? points.toReversed() : points;

/** Whether a shape is convex. Its points must go counter-clockwise. */
export const isConvex = (points: readonly Vec2[]): boolean =>
  points.every((point, i) => turn(point, points[(i + 1) % points.length], points[(i + 2) % points.length]) >= 0);

/** Cuts a shape, its points counter-clockwise, into triangles: convex ones as a fan, others corner by corner. */
export function triangles(points: readonly Vec2[]): Vec2[][] {
  if (isConvex(points)) return points.slice(2).map((point, i) => [points[0], points[i + 1], point]);
  const rest = [...points];
  const found: Vec2[][] = [];
  while (rest.length > 3) {
    const tip = rest.findIndex((b, i) => {
      const a = rest[(i + rest.length - 1) % rest.length];
      const c = rest[(i + 1) % rest.length];
      if (turn(a, b, c) <= 0) return false;
      return !rest.some(point => point !== a && point !== b && point !== c && holds(a, b, c, point));
    });
    // A shape that crosses itself has no such corner at some point: any one will do then.
    const at = Math.max(tip, 0);
    found.push([rest[(at + rest.length - 1) % rest.length], rest[at], rest[(at + 1) % rest.length]]);
    rest.splice(at, 1);
  }
  return [...found, rest];
}
