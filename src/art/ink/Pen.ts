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
  /** Nobody asks how far the drawing reaches: finding out takes half of the time. */
  readonly isUnmeasured?: boolean;
  /** Drawings that come to lie in one document need names of their own for their colours. */
  readonly name?: string;
}

/** Draws one document. It knows the colours that were asked for, and how far the drawing reaches. */
export class Pen {
  readonly weight: number;
  readonly isBold: boolean;
  readonly isAsleep: boolean;
  private readonly isUnmeasured: boolean;
  private readonly name: string;
  private readonly inks = new Map<Shades, string>();
  private readonly others = new Set<string>();
  private clips = 0;
  private matrix: Matrix = identity();
  private left = Infinity;
  private top = Infinity;
  private right = -Infinity;
  private bottom = -Infinity;

  constructor({ weight = 1, isBold = false, isAsleep = false, isUnmeasured = false, name = '' }: Hand = {}) {
    this.weight = weight;
    this.isBold = isBold;
    this.isAsleep = isAsleep;
    this.isUnmeasured = isUnmeasured;
    this.name = name;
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
    const id = this.inks.get(shades) ?? `${this.name}i${this.inks.size}`;
    this.inks.set(shades, id);
    return `url(#${id})`;
  }

  define(tag: string): void {
    this.others.add(tag);
  }

  /** A name for something that shows only within an outline. */
  clip(): string {
    return `${this.name}c${this.clips++}`;
  }

  note(path: string, edge = 0): void {
    if (this.isUnmeasured) return;
    for (const point of pathPoints(path)) {
      const { x, y } = apply(this.matrix, point);
      this.left = Math.min(this.left, x - edge);
      this.top = Math.min(this.top, y - edge);
      this.right = Math.max(this.right, x + edge);
      this.bottom = Math.max(this.bottom, y + edge);
    }
  }

  /** Draws what ends at the edge of something, so that it reaches no further. */
  inside(draw: () => string): string {
    const { left, top, right, bottom } = this;
    const drawn = draw();
    Object.assign(this, { left, top, right, bottom });
    return drawn;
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
