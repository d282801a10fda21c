import type { Component } from '#engine';

/** The rows of a list: those in view by their index, and hidden ones that wait for another entry. */
export class RowNodes<Row extends Component> {
  private shown = new Map<number, Row>();
  private readonly spare: Row[] = [];

  constructor(private readonly make: () => Row) {}

  get inView(): ReadonlyMap<number, Row> {
    return this.shown;
  }

  take(index: number): Row {
    const row = this.spare.pop() ?? this.make();
    row.node.active = true;
    this.shown.set(index, row);
    return row;
  }

  /** Gives each row in view another index; one that gets none is put aside. */
  renumber(indexFor: (index: number) => number | undefined): void {
    const before = this.shown;
    this.shown = new Map();
    for (const [old, row] of before) {
      const index = indexFor(old);
      if (index === undefined || this.shown.has(index)) this.putAside(row);
      else this.shown.set(index, row);
    }
  }

  private putAside(row: Row): void {
    row.node.active = false;
    this.spare.push(row);
  }
}
