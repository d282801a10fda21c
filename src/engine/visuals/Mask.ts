import type { Picture } from '../assets/Picture';
import { inRect, type Rect, type Vec2 } from '../scene/geometry';
import { withSettings } from '../scene/settings';
import { Pictured } from './Pictured';

export interface MaskFields {
  shape: 'rect' | 'ellipse' | 'picture';
  /** The stencil of the shape 'picture'. */
  picture: Picture | undefined;
  /** Shows what lies outside instead. */
  inverted: boolean;
}

/** How far before two opposite edges of a mask its content begins to fade, in units. */
export interface Fade {
  readonly axis: 'x' | 'y';
  /** At the left or at the top. */
  readonly start: number;
  readonly end: number;
}

const DEFAULTS: MaskFields = {
  shape: 'rect',
  picture: undefined,
  inverted: false,
};

/** Cuts its node, with everything below it, to a shape within the node's rectangle. Touches respect it. */
export class Mask extends withSettings(DEFAULTS, Pictured) {
  static override readonly single = true;

  /** Asked in every frame; only a rectangle fades. */
  fade: (() => Fade | undefined) | undefined;

  /** Whether a point of the node's own space can be seen; a picture counts with its whole rectangle. */
  contains(point: Vec2): boolean {
    const { box } = this.node;
    const isInside = this.shape === 'ellipse' ? inEllipse(box, point) : inRect(box, point);
    return isInside !== this.inverted;
  }
}

function inEllipse(box: Rect, point: Vec2): boolean {
  const x = (point.x - box.x) / box.width - 0.5;
  const y = (point.y - box.y) / box.height - 0.5;
  return x * x + y * y <= 0.25;
}
