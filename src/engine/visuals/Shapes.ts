import type { Color, Vec2 } from '../scene/geometry';
import { withSettings } from '../scene/settings';
import { Drawable } from './Drawable';

export interface Paint {
  fill?: Color;
  fillOpacity?: number;
  stroke?: Color;
  strokeOpacity?: number;
  strokeWidth?: number;
}

/** Places are in the node's own space; opacities from 0 to 1, angles in degrees counter-clockwise from the right. */
export type Shape = Paint &
  (
    | { kind: 'box'; radius?: number }
    | { kind: 'oval' }
    | { kind: 'rect'; x: number; y: number; width: number; height: number; radius?: number }
    | { kind: 'circle'; x: number; y: number; radius: number }
    | { kind: 'ellipse'; x: number; y: number; radiusX: number; radiusY: number }
    | { kind: 'line'; points: readonly Vec2[] }
    | { kind: 'polygon'; points: readonly Vec2[] }
    | { kind: 'arc'; x: number; y: number; radius: number; from: number; to: number }
  );

const DEFAULTS: { shapes: readonly Shape[] } = { shapes: [] };

/** Draws shapes one above the other. A 'box' fills the node's rectangle, an 'oval' touches its sides. */
export class Shapes extends withSettings(DEFAULTS, Drawable) {}
