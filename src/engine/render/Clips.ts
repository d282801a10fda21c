import { UniformGroup } from 'pixi.js';
import { combine, type Matrix, overlap, type Rect } from '../scene/geometry';
import { Changed } from '../scene/Place';
import { Mask } from '../visuals/Mask';
import type { NodeView } from './NodeView';

/** The number of rectangles that a shader knows. The first one cuts nothing. WebGL guarantees room for some more. */
export const MOST_CLIPS = 32;
/** Rows for each rectangle: two say where in it a point lies, two how far the point has faded towards an edge. */
export const CLIP_ROWS = 4;
const NUMBERS = CLIP_ROWS * 4;
const NO_FADE = Array.from({ length: 8 }, () => 0);

/** Shared by all renderers: PixiJS makes the shaders by itself, and one renderer draws at a time. */
export const clipUniforms = new UniformGroup({
  uClips: { value: new Float32Array(MOST_CLIPS * NUMBERS), type: 'vec4<f32>', size: MOST_CLIPS * CLIP_ROWS },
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
      if (!view?.isShown) return;
      const rows = [...inverse(combine(toPixels, this.frame(view))), ...this.fading(view, toPixels)];
      clipUniforms.uniforms.uClips.set(rows, number * NUMBERS);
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

  /** Converts a square, whose edges are 1 away from its middle, to the rectangle in the world. */
  private frame(view: NodeView): Matrix {
    const { worldMatrix, box } = view.node!;
    // A turned rectangle is not cut by the masks around it.
    const isTurned = worldMatrix.b !== 0 || worldMatrix.c !== 0;
    return isTurned ? combine(worldMatrix, spread(box)) : spread(this.visible(view));
  }

  /** How the edges of a mask fade. One that does not fade by itself fades with the mask around it. */
  private fading(view: NodeView, toPixels: Matrix): number[] {
    const { node, outer } = view;
    const fade = node!.getComponent(Mask)?.fade?.();
    const around = this.taken[outer?.clip ?? 0];
    if (!fade) return around ? this.fading(around, toPixels) : NO_FADE;
    const rows = inverse(combine(toPixels, combine(node!.worldMatrix, spread(node!.box))));
    const { width, height } = node!.box;
    const [across, length, start] = fade.axis === 'x' ? [rows.slice(0, 3), width, -1] : [rows.slice(4, 7), height, 1];
    return [...fadeRow(across, start, length / 2 / fade.start), ...fadeRow(across, -start, length / 2 / fade.end)];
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

/**
 * The row that says how much of a point has faded: all at the edge, which is 1 away from the middle, and nothing where
 * the fade begins.
 */
function fadeRow([x, y, shift]: number[], edge: number, steepness: number): number[] {
  if (!Number.isFinite(steepness)) return [0, 0, 0, 0];
  const slope = edge * steepness;
  return [slope * x, slope * y, slope * shift + 1 - steepness, 0];
}

/** The inverse in two rows of four numbers, as the shader reads it. A rectangle without an area holds no point. */
function inverse({ a, b, c, d, tx, ty }: Matrix): number[] {
  const determinant = a * d - b * c;
  if (determinant === 0) return [0, 0, 2, 0, 0, 0, 2, 0];
  const rows = [d, -c, c * ty - d * tx, 0, -b, a, b * tx - a * ty, 0];
  return rows.map(number => number / determinant);
}
