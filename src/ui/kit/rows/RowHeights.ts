import type { Range } from '../list/CellGrid';

/** The assumed height of a row that has not been in view yet. */
const ASSUMED_HEIGHT = 100;

/** Where rows of different heights stand, in pixels from the start of the list. */
export class RowHeights {
  private readonly heights: number[];
  /** Where each row begins, and where one behind the last would. Missing after a change. */
  private knownTops: number[] | undefined;

  constructor(
    measured: readonly (number | undefined)[] = [],
    private readonly gap = 0,
    private readonly padding = 0,
  ) {
    this.heights = measured.map(height => height ?? ASSUMED_HEIGHT);
  }

  get total(): number {
    const count = this.heights.length;
    return count === 0 ? 0 : this.top(count) - this.gap + this.padding;
  }

  get(index: number): number {
    return this.heights[index];
  }

  set(index: number, height: number): void {
    if (this.heights[index] === height) return;
    this.heights[index] = height;
    this.knownTops = undefined;
  }

  top(index: number): number {
    return this.tops[index];
  }

  /** The rows that reach into a stretch of the list. */
  between(from: number, to: number): Range {
    return { first: this.rowAt(from), last: Math.min(this.rowAt(to), this.heights.length - 1) };
  }

  /** The last row that begins before a place, or else the first. */
  private rowAt(place: number): number {
    let low = 0;
    let high = this.heights.length - 1;
    while (low < high) {
      const middle = Math.ceil((low + high) / 2);
      if (this.top(middle) < place) low = middle;
      else high = middle - 1;
    }
    return low;
  }

  private get tops(): readonly number[] {
    if (this.knownTops) return this.knownTops;
    const tops = [this.padding];
    for (const height of this.heights) tops.push(tops.at(-1)! + height + this.gap);
    this.knownTops = tops;
    return tops;
  }
}
