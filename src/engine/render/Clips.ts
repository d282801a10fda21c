import { UniformGroup } from 'pixi.js';
import { combine, type Matrix, overlap, type Rect } from '../scene/geometry';
import { Changed } from '../scene/Place';
import type { NodeView } from './NodeView';

/** A shader knows so many rectangles, the first of which cuts nothing. WebGL promises room for twice as many. */
export const MOST_CLIPS = 32;
const NUMBERS = 8;

/** Of all renderers: PixiJS makes the shaders by itself, and one renderer draws at a time. */
export const clipUniforms = new UniformGroup({
  uClips: { value: new Float32Array(MOST_CLIPS * NUMBERS), type: 'vec4<f32>', size: MOST_CLIPS * 2 },
});

/**
 * The rectangles of masks. Each quad carries the number of its own, so that lists and their surroundings are still drawn
 * in one go.
 */
export class Clips {
  private readonly taken: (NodeView | undefined)[] = [];

  /** A number for the rectangle of a view's node; 0 when there is none left. */
  take(view: NodeView): number {
    const number = this.findFree() || this.takeFromHidden();
    if (number > 0) this.taken[number] = view;
    return number;
  }

  free(number: number): void {
    this.taken[number] = undefined;
  }

  /** Tells the shader where the rectangles stand now; `toPixels` leads from the world to the canvas. */
  write(toPixels: Matrix): void {
    this.taken.forEach((view, number) => {
      if (view?.isShown)
        clipUniforms.uniforms.uClips.set(inverse(combine(toPixels, this.frame(view))), number * NUMBERS);
    });
  }

  private findFree(): number {
    for (let number = 1; number < MOST_CLIPS; number++) if (!this.taken[number]) return number;
    return 0;
  }

  private takeFromHidden(): number {
    const number = this.taken.findIndex(holder => holder && !holder.isShown);
    const holder = this.taken[number];
    if (!holder) return 0;
    // It is painted again when it appears.
    holder.ownClip = 0;
    holder.missed |= Changed.content;
    return number;
  }

  /** From a square of which each edge is 1 away from its middle to the rectangle in the world. */
  private frame(view: NodeView): Matrix {
    const { worldMatrix, box } = view.node!;
    // A turned one is not cut by those round it.
    const isTurned = worldMatrix.b !== 0 || worldMatrix.c !== 0;
    return isTurned ? combine(worldMatrix, spread(box)) : spread(this.visible(view));
  }

  private visible({ node, outer }: NodeView): Rect {
    const around = this.taken[outer?.clip ?? 0];
    return around ? overlap(node!.worldBox, this.visible(around)) : node!.worldBox;
  }
}

const spread = ({ x, y, width, height }: Rect): Matrix => ({
  a: width / 2,
  b: 0,
  c: 0,
  d: height / 2,
  tx: x + width / 2,
  ty: y + height / 2,
});

/** In two rows of four, as the shader reads it. What has no area holds no point. */
function inverse({ a, b, c, d, tx, ty }: Matrix): number[] {
  const determinant = a * d - b * c;
  if (determinant === 0) return [0, 0, 2, 0, 0, 0, 2, 0];
  const rows = [d, -c, c * ty - d * tx, 0, -b, a, b * tx - a * ty, 0];
  return rows.map(number => number / determinant);
}
