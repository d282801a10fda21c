import { apply, combine, identity, type Matrix, type Rect } from '#engine/scene/geometry';
import { pathPoints } from '#engine/sketch/pathPoints';
import { linear, mix } from '../svg';
import type { Shades } from '../theme';

/** Something that can be drawn large and fine, or small and bold. */
export type Part = (pen: Pen) => string;

export interface Hand {
  /** How much heavier the lines are than in an illustration. */
  readonly weight?: number;
  /** Leaves out what would only be dirt on a small figure: folds, stitches, wrinkles. */
  readonly isBold?: boolean;
  /** Draws faces with their eyes closed. */
  readonly isAsleep?: boolean;
}

/** Draws one document. It knows the colours that were asked for, and how far the drawing reaches. */
export class Pen {
  readonly weight: number;
  readonly isBold: boolean;
  readonly isAsleep: boolean;
  private readonly inks = new Map<Shades, string>();
  private readonly others = new Set<string>();
  private clips = 0;
  private matrix: Matrix = identity();
  private left = Infinity;
  private top = Infinity;
  private right = -Infinity;
  private bottom = -Infinity;

  constructor({ weight = 1, isBold = false, isAsleep = false }: Hand = {}) {
    this.weight = weight;
    this.isBold = isBold;
    this.isAsleep = isAsleep;
  }

  /** What the drawing needs to stand in its document. */
  get defs(): string {
    const inks = [...this.inks].map(([{ light, base, deep }, id]) =>
      linear(id, [mix(base, light, 0.85), base, deep], 'x2=".7" y2="1"'),
    );
    return `<defs>${inks.join('')}${[...this.others].join('')}</defs>`;
  }

  /** Everything that was drawn lies in here. */
  get reach(): Rect {
    return { x: this.left, y: this.top, width: this.right - this.left, height: this.bottom - this.top };
  }

  /** A colour from where the light falls to where it turns away. */
  ink(shades: Shades): string {
    const id = this.inks.get(shades) ?? `i${this.inks.size}`;
    this.inks.set(shades, id);
    return `url(#${id})`;
  }

  define(tag: string): void {
    this.others.add(tag);
  }

  /** A name for something that shows only within an outline. */
  clip(): string {
    return `c${this.clips++}`;
  }

  note(path: string, edge = 0): void {
    for (const point of pathPoints(path)) {
      const { x, y } = apply(this.matrix, point);
      this.left = Math.min(this.left, x - edge);
      this.top = Math.min(this.top, y - edge);
      this.right = Math.max(this.right, x + edge);
      this.bottom = Math.max(this.bottom, y + edge);
    }
  }

  /** Draws in a space of its own. */
  within(inner: Matrix, draw: () => string): string {
    const outer = this.matrix;
    this.matrix = combine(outer, inner);
    const drawn = draw();
    this.matrix = outer;
    const { a, b, c, d, tx, ty } = inner;
    return `<g transform="matrix(${[a, b, c, d, tx, ty].map(value => Math.round(value * 1e4) / 1e4).join(' ')})">${drawn}</g>`;
  }
}
