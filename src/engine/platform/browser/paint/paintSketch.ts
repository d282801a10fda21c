import type { Matrix, Rect, Size } from '../../../scene/geometry';
import { reach } from '../../../sketch/reach';
import { type Group, type Ink, type Mark, MITER_LIMIT, NotSketchable, type Sketch } from '../../../sketch/Sketch';
import { premultiplied } from '../premultiplied';
import type { Painting } from './paintAside';

export function paintSketch(sketch: Sketch, size: Size): Painting {
  const sheet = new Sheet({ x: 0, y: 0, ...size }, size);
  sheet.paint(sketch);
  return { ...size, bytes: premultiplied(sheet.pixels) };
}

/** A canvas for a picture, or for a part of it. */
class Sheet {
  readonly canvas: OffscreenCanvas;
  private readonly context: OffscreenCanvasRenderingContext2D;

  constructor(
    private readonly part: Rect,
    private readonly picture: Size,
  ) {
    this.canvas = new OffscreenCanvas(part.width, part.height);
    // Keeps the work on this thread: the GPU is busy with the game's frames.
    this.context = this.canvas.getContext('2d', { willReadFrequently: true })!;
    this.context.miterLimit = MITER_LIMIT;
  }

  get pixels(): ImageData {
    return this.context.getImageData(0, 0, this.part.width, this.part.height);
  }

  paint(steps: Sketch): void {
    for (const step of steps) {
      this.context.save();
      this.context.globalAlpha = step.opacity;
      if ('steps' in step) this.group(step);
      else this.mark(step);
      this.context.restore();
    }
  }

  private group(group: Group): void {
    const part = reach([group], this.picture);
    if (!(part.width > 0 && part.height > 0)) return;
    const layer = this.layer(group.steps, part);
    if (group.mask) layer.cut(group.mask);
    if (group.blur) {
      if (this.context.filter === undefined) throw new NotSketchable('a blur in this browser');
      this.context.filter = `blur(${group.blur}px)`;
    }
    this.lay(layer);
  }

  /** Leaves what lies under a mask. Most are a single shape, which needs no canvas of its own. */
  private cut(mask: Sketch): void {
    this.context.globalCompositeOperation = 'destination-in';
    const [shape, ...more] = mask;
    if (!shape || more.length > 0 || 'steps' in shape) {
      this.lay(this.layer(mask, this.part));
      return;
    }
    this.context.globalAlpha = shape.opacity;
    this.mark(shape);
  }

  private layer(steps: Sketch, part: Rect): Sheet {
    const layer = new Sheet(part, this.picture);
    layer.paint(steps);
    return layer;
  }

  private lay({ canvas, part }: Sheet): void {
    this.context.resetTransform();
    this.context.drawImage(canvas, part.x - this.part.x, part.y - this.part.y);
  }

  private mark({ outline, ink, pen }: Mark): void {
    const { context } = this;
    const path = new Path2D(outline.path);
    this.enter(outline.matrix);
    if (!pen) {
      context.fillStyle = this.styleOf(ink);
      context.fill(ink.kind === 'radial' ? this.stretchInk(path, ink.space) : path, outline.rule);
      return;
    }
    context.strokeStyle = this.styleOf(ink);
    context.lineWidth = pen.width;
    context.lineCap = pen.cap;
    context.lineJoin = pen.join;
    context.setLineDash(pen.dashes);
    context.stroke(path);
  }

  private enter({ a, b, c, d, tx, ty }: Matrix): void {
    this.context.setTransform(a, b, c, d, tx - this.part.x, ty - this.part.y);
  }

  /** Switches the context to the ink's coordinates, and returns the path converted to them. */
  private stretchInk(path: Path2D, { a, b, c, d, tx, ty }: Matrix): Path2D {
    this.context.transform(a, b, c, d, tx, ty);
    const there = new Path2D();
    there.addPath(path, new DOMMatrix([a, b, c, d, tx, ty]).inverse());
    return there;
  }

  private styleOf(ink: Ink): string | CanvasGradient {
    if (ink.kind === 'plain') return ink.color;
    const gradient =
      ink.kind === 'linear'
        ? this.context.createLinearGradient(ink.from.x, ink.from.y, ink.to.x, ink.to.y)
        : this.context.createRadialGradient(ink.center.x, ink.center.y, 0, ink.center.x, ink.center.y, ink.radius);
    for (const [offset, color] of ink.stops) gradient.addColorStop(offset, color);
    return gradient;
  }
}
