import type { Color, Rect, Vec2 } from '../scene/geometry';
import { outlineOf } from './outlines';
import type { Shape } from './Shapes';
import type { Quads } from './spriteQuads';
import { counterClockwise, triangles } from './triangles';

/** Quads of one colour. `u` runs from 0, where nothing is left of the colour, to 1, where it is full. */
export interface ColoredQuads extends Quads {
  readonly color: Color;
  readonly opacity: number;
}

const SHARPEST_CORNER = 3;

/** A shape's fill and stroke; `scale` is the number of pixels in a unit. Its edges fade over one pixel. */
export function shapeQuads(shape: Shape, box: Rect, scale: number, edge = 1 / scale): ColoredQuads[] {
  const { fill, stroke, strokeWidth = 1 } = shape;
  const outline = outlineOf(shape, box, scale);
  const points = outline.isClosed ? counterClockwise(outline.points) : outline.points;
  const fade = isUpright(shape) ? 0 : edge;
  const found: ColoredQuads[] = [];
  if (fill !== undefined && shape.kind !== 'line') {
    const area = shape.kind === 'arc' ? counterClockwise([...points, shape]) : points;
    found.push({ ...fillQuads(area, fade), color: fill, opacity: shape.fillOpacity ?? 1 });
  }
  if (stroke !== undefined && strokeWidth > 0) {
    const quads = strokeQuads(points, outline.isClosed, strokeWidth, fade);
    found.push({ ...quads, color: stroke, opacity: shape.strokeOpacity ?? 1 });
  }
  return found;
}

/** Whether all edges run along the pixels. They are sharp without a fade, so rectangles side by side leave no gap. */
const isUpright = (shape: Shape) => (shape.kind === 'box' || shape.kind === 'rect') && !shape.radius;

function fillQuads(points: readonly Vec2[], fade: number): Quads {
  const quads: Mutable = { positions: [], uvs: [] };
  const inner = fade > 0 ? shifted(points, true, -fade / 2) : points;
  for (const [a, b, c] of triangles(inner)) add(quads, [a, b, c, c], [1, 1, 1, 1]);
  if (fade > 0) addStrip(quads, inner, shifted(points, true, fade / 2), true, 1, 0);
  return quads;
}

function strokeQuads(points: readonly Vec2[], isClosed: boolean, width: number, fade: number): Quads {
  const quads: Mutable = { positions: [], uvs: [] };
  const at = (distance: number) => shifted(points, isClosed, distance);
  const inside = at((fade - width) / 2);
  const outside = at((width - fade) / 2);
  addStrip(quads, inside, outside, isClosed, 1, 1);
  if (fade > 0) {
    addStrip(quads, at((-width - fade) / 2), inside, isClosed, 0, 1);
    addStrip(quads, outside, at((width + fade) / 2), isClosed, 1, 0);
  }
  return quads;
}

/** The points moved outwards, or to the right of a line, so that each edge lies `distance` further. */
function shifted(points: readonly Vec2[], isClosed: boolean, distance: number): Vec2[] {
  const count = points.length;
  const normal = (i: number): Vec2 | undefined => {
    if (!isClosed && (i < 0 || i >= count - 1)) return undefined;
    const from = points[(i + count) % count];
    const to = points[(i + 1) % count];
    const length = Math.hypot(to.x - from.x, to.y - from.y) || 1;
    return { x: (to.y - from.y) / length, y: (from.x - to.x) / length };
  };
  return points.map((point, i) => {
    const after = normal(i) ?? normal(i - 1)!;
    const before = normal(i - 1) ?? after;
    const stretch = Math.max(1 + before.x * after.x + before.y * after.y, 2 / SHARPEST_CORNER ** 2);
    return {
      x: point.x + ((before.x + after.x) / stretch) * distance,
      y: point.y + ((before.y + after.y) / stretch) * distance,
    };
  });
}

interface Mutable {
  readonly positions: number[];
  readonly uvs: number[];
}

function add({ positions, uvs }: Mutable, corners: readonly Vec2[], shares: readonly number[]): void {
  for (const { x, y } of corners) positions.push(x, y);
  for (const share of shares) uvs.push(share, 0);
}

function addStrip(
  quads: Mutable,
  left: readonly Vec2[],
  right: readonly Vec2[],
  isClosed: boolean,
  leftShare: number,
  rightShare: number,
): void {
  const count = left.length;
  for (let i = 0; i < (isClosed ? count : count - 1); i++) {
    const next = (i + 1) % count;
    add(quads, [left[i], right[i], right[next], left[next]], [leftShare, rightShare, rightShare, leftShare]);
  }
}
