import type { Component, Node, Prefab } from '#engine';
import { NodePool } from '../pool';
import type { Range } from './CellGrid';
import { ListViewItem } from './ListViewItem';

/**
 * The methods by which a cell gets its entry. They are written as properties, which the compiler compares strictly: a
 * cell must not ask for more than its list has.
 */
interface Shows<Data, Param> {
  readonly InitItem: (index: number, list: readonly Data[]) => void;
  readonly OnInitItem: (list: readonly Data[], param: Param) => void;
}

/** A prefab whose class extends `ListViewItem` and can show such entries. */
export interface CellPrefab<Data = never, Param = never> extends Pick<Prefab, 'name' | 'size'> {
  make(): Shows<Data, Param> & Component;
}

type Entry = readonly [index: number, cell: ListViewItem];

/** The cells of a list: those in view by their index, and those that wait outside the scene to come back into it. */
export class CellNodes {
  private readonly pool = new NodePool();
  private readonly cells = new Map<number, ListViewItem>();
  private shown: Range = { first: 0, last: -1 };

  constructor(
    readonly prefab: CellPrefab,
    private readonly content: Node,
  ) {}

  /** The index of the first entry in view. */
  get first(): number {
    return this.shown.first;
  }

  get(index: number): ListViewItem | undefined {
    return this.cells.get(index);
  }

  get inView(): Iterable<Entry> {
    return this.cells;
  }

  /** Whether every entry of the range has its cell. */
  get isWhole(): boolean {
    return this.cells.size > this.shown.last - this.shown.first;
  }

  /** Gives the entries of a range the cells that are made already. Returns those that had none before. */
  show({ first, last }: Range): readonly Entry[] {
    if (first === this.shown.first && last === this.shown.last) return [];
    this.shown = { first, last };
    const free = this.release(index => index < first || index > last);
    const entered: Entry[] = [];
    for (let index = first; index <= last; index++) {
      if (this.cells.has(index)) continue;
      // Straight from one entry to the next: a moving list neither adds nor removes nodes.
      const cell = free.shift() ?? this.fromPool();
      if (!cell) break;
      this.cells.set(index, cell);
      entered.push([index, cell]);
    }
    for (const cell of free) this.pool.put(cell.node);
    return entered;
  }

  /** Makes a cell for the first entry that has none, while the range is not whole. */
  makeNext(): Entry {
    let index = this.shown.first;
    while (this.cells.has(index)) index++;
    const cell = this.add(this.prefab.make().node);
    this.cells.set(index, cell);
    return [index, cell];
  }

  /** Takes all cells from their entries. */
  rest(): void {
    for (const cell of this.release(() => true)) this.pool.put(cell.node);
    this.shown = { first: 0, last: -1 };
  }

  destroy(): void {
    this.rest();
    this.pool.clear();
  }

  private release(isGone: (index: number) => boolean): ListViewItem[] {
    const free: ListViewItem[] = [];
    for (const [index, cell] of this.cells) {
      if (!isGone(index)) continue;
      this.cells.delete(index);
      cell.letGo();
      free.push(cell);
    }
    return free;
  }

  private fromPool(): ListViewItem | undefined {
    const node = this.pool.get();
    return node && this.add(node);
  }

  private add(node: Node): ListViewItem {
    this.content.addChild(node);
    return node.getComponent(ListViewItem)!;
  }
}
