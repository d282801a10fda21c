import { Circle, Polygon, Settings, type Shape } from 'planck';
import type { Vec2 } from '../scene/geometry';
import { area, counterClockwise, isConvex, triangles } from '../visuals/triangles';
import { inMetres, metres } from './units';

/** A part of a collider, in its node's own space. */
export type Solid = { readonly center: Vec2; readonly radius: number } | { readonly outline: readonly Vec2[] };

/** Pixels of area for each pixel of outline. The solver would put a square in the place of anything thinner. */
const THINNEST = 0.1;

/** A solid as the solver takes it: scaled, in metres, and cut into convex shapes. */
export function shapesOf(solid: Solid, scale: Vec2): Shape[] {
  const scaled = ({ x, y }: Vec2) => ({ x: x * scale.x, y: y * scale.y });
  if ('radius' in solid) {
    const radius = solid.radius * Math.max(Math.abs(scale.x), Math.abs(scale.y));
    return radius > 0 ? [new Circle(inMetres(scaled(solid.center)), metres(radius))] : [];
  }
  const outline = counterClockwise(solid.outline.map(scaled));
  const isSimple = outline.length <= Settings.maxPolygonVertices && isConvex(outline);
  return (isSimple ? [outline] : triangles(outline)).filter(hasBody).map(part => new Polygon(part.map(inMetres)));
}

/** The box around a stroke. It reaches beyond both ends, so that a bend leaves no gap. */
export function stroke(from: Vec2, to: Vec2, thickness: number): Solid {
  const direction = Math.atan2(to.y - from.y, to.x - from.x);
  const dx = (Math.cos(direction) * thickness) / 2;
  const dy = (Math.sin(direction) * thickness) / 2;
  return {
    outline: [
      { x: from.x - dx - dy, y: from.y - dy + dx },
      { x: from.x - dx + dy, y: from.y - dy - dx },
      { x: to.x + dx + dy, y: to.y + dy - dx },
      { x: to.x + dx - dy, y: to.y + dy + dx },
    ],
  };
}

function hasBody(outline: readonly Vec2[]): boolean {
  const sides = outline.map(({ x, y }, i) => Math.hypot(x - outline.at(i - 1)!.x, y - outline.at(i - 1)!.y));
  return area(outline) > THINNEST * sides.reduce((sum, side) => sum + side, 0);
}
