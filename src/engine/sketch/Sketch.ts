import type { Matrix, Vec2 } from '../scene/geometry';

/** A path, as SVG and a canvas both write it, and what brings it to the picture's pixels. */
export interface Outline {
  readonly path: string;
  readonly matrix: Matrix;
  readonly rule: 'nonzero' | 'evenodd';
}

export type Stop = readonly [offset: number, color: string];

export type Ink =
  | { readonly kind: 'plain'; readonly color: string }
  | { readonly kind: 'linear'; readonly stops: readonly Stop[]; readonly from: Vec2; readonly to: Vec2 }
  /** A circle in coordinates of its own. `space` converts them to those of the outline, where it may be an ellipse. */
  | {
      readonly kind: 'radial';
      readonly stops: readonly Stop[];
      readonly center: Vec2;
      readonly radius: number;
      readonly space: Matrix;
    };

export interface Pen {
  readonly width: number;
  readonly cap: 'butt' | 'round' | 'square';
  readonly join: 'miter' | 'round' | 'bevel';
  readonly dashes: readonly number[];
}

/** An outline that is filled, or drawn along with a pen. */
export interface Mark {
  readonly outline: Outline;
  readonly ink: Ink;
  readonly opacity: number;
  readonly pen?: Pen;
}

/** Steps that fade, blur or are cut as one. */
export interface Group {
  readonly steps: Sketch;
  readonly opacity: number;
  /** The standard deviation, in pixels. */
  readonly blur?: number;
  /** The steps show as far as these are opaque. Clips are masks, too: a worker's canvas would leave their edges jagged. */
  readonly mask?: Sketch;
}

/** A drawing as steps that any canvas can take, the lowest first. y grows downwards. */
export type Sketch = readonly (Mark | Group)[];

/** Thrown where an SVG uses what a sketch cannot express. The browser draws it instead. */
export class NotSketchable extends Error {}

/** The length of a corner's point, in pen widths, beyond which the corner is cut off. */
export const MITER_LIMIT = 4;
