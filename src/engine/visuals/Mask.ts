import type { Picture } from '../assets/Picture';
import { engine } from '../current';
import { inRect, type Vec2 } from '../scene/geometry';
import { drawableWith } from './Drawable';

export interface MaskFields {
  shape: 'rect' | 'ellipse' | 'picture';
  /** The stencil of the shape 'picture'. */
  picture: Picture | undefined;
  /** The stencil is where its picture is at least this opaque, from 0 to 1. */
  threshold: number;
  /** Shows what lies outside instead. */
  inverted: boolean;
}

/** Cuts its node, with everything below it, to a shape within the node's rectangle. Touches respect it. */
export class Mask extends drawableWith<MaskFields>({
  shape: 'rect',
  picture: undefined,
  threshold: 0.1,
  inverted: false,
}) {
  static readonly single = true;

  get path(): string {
    return this.picture?.path ?? '';
  }
  set path(value: string) {
    if (value !== this.path) this.picture = value ? engine.assets.picture(value) : undefined;
  }

  /** Whether a point of the node's own space can be seen; a picture counts with its whole rectangle. */
  contains(point: Vec2): boolean {
    const { box } = this.node;
    const isInside = this.shape === 'ellipse' ? inEllipse(box, point) : inRect(box, point);
    return isInside !== this.inverted;
  }
}

function inEllipse(box: { x: number; y: number; width: number; height: number }, point: Vec2): boolean {
  const x = (point.x - box.x) / box.width - 0.5;
  const y = (point.y - box.y) / box.height - 0.5;
  return x * x + y * y <= 0.25;
}
