/*
 * Turns each kind of shape into a plain list of points, which the fill and stroke code can treat
 * alike. Round edges become short straight steps, their number chosen from the radius in pixels.
 * Closed outlines do not repeat their first point at the end; `isClosed` tells the reader to join
 * the ends.
 */
import type { Rect, Vec2 } from '../scene/geometry';
import type { Shape } from './Shapes';

/** The points around a shape, counter-clockwise, or along a line. */
export interface Outline {
  readonly points: readonly Vec2[];
  readonly isClosed: boolean;
}

const TURN = 2 * Math.PI;

/** Enough points for a round edge that looks round at this radius, in pixels. */
const stepsOf = (radius: number, turns: number) => Math.max(2, Math.ceil(Math.sqrt(Math.max(radius, 1)) * 8 * turns));

/**
 * Angles are in radians. Both ends are included, and a `to` below `from` runs clockwise.
 */
function curve(
  x: number,
  y: number,
  radiusX: number,
  radiusY: number,
  from: number,
  to: number,
  scale: number,
): Vec2[] {
  // The number of steps grows with the root of the pixel radius: 10 units at scale 100 are 1000
  // pixels, which gives 253 steps for a whole turn and 64 for a quarter.
  const steps = stepsOf(Math.max(radiusX, radiusY) * scale, Math.abs(to - from) / TURN);
  return Array.from({ length: steps + 1 }, (_, i) => {
    const angle = from + ((to - from) * i) / steps;
    return { x: x + radiusX * Math.cos(angle), y: y + radiusY * Math.sin(angle) };
  });
}

/**
 * A whole turn ends where it began, so the first point is dropped; otherwise the closing edge
 * would have no length and so no direction to shift it in.
 */
const ellipse = (x: number, y: number, radiusX: number, radiusY: number, scale: number): Outline => ({
  points: curve(x, y, radiusX, radiusY, 0, TURN, scale).slice(1),
  isClosed: true,
});

function rectangle({ x, y, width, height }: Rect, wanted: number, scale: number): Outline {
  // At most half the shorter side, or the corners would overlap: a 20 by 20 square with radius 99
  // gets 10 and becomes a circle.
  const radius = Math.min(wanted, width / 2, height / 2);
  const right = x + width - radius;
  const top = y + height - radius;
  // Centres of the corner arcs, counter-clockwise from the top right. The order matters: corner
  // `i` takes the arc that starts after `i` quarter turns.
  const corners = [
    [right, top],
    [x + radius, top],
    [x + radius, y + radius],
    [right, y + radius],
  ];
  const points = corners.flatMap(([cx, cy], i) => {
    // Without a radius the centre is the corner itself, and one point is enough.
    if (radius <= 0) return { x: cx, y: cy };
    return curve(cx, cy, radius, radius, (i * TURN) / 4, ((i + 1) * TURN) / 4, scale);
  });
  return { points, isClosed: true };
}

/** `scale` says how many pixels a unit takes, so that round edges get as many corners as they need. */
export function outlineOf(shape: Shape, box: Rect, scale: number): Outline {
  switch (shape.kind) {
    case 'box':
      return rectangle(box, shape.radius ?? 0, scale);
    case 'rect':
      return rectangle(shape, shape.radius ?? 0, scale);
    case 'oval':
      return ellipse(box.x + box.width / 2, box.y + box.height / 2, box.width / 2, box.height / 2, scale);
    case 'circle':
      return ellipse(shape.x, shape.y, shape.radius, shape.radius, scale);
    case 'ellipse':
      return ellipse(shape.x, shape.y, shape.radiusX, shape.radiusY, scale);
    case 'arc': {
      const { x, y, radius, from, to } = shape;
      // The outline is left open so that a stroke follows only the curve. For a fill, `shapeQuads`
      // adds the centre, which it reads from the shape's own x and y.
      return { points: curve(x, y, radius, radius, (from * TURN) / 360, (to * TURN) / 360, scale), isClosed: false };
    }
    // Lines and polygons hand on the caller's own array, in whichever direction it runs, so it
    // must not be changed.
    default:
      return { points: shape.points, isClosed: shape.kind === 'polygon' };
  }
}
