import { currentReader, type Reader, readAs } from '#core/following';
import { Component, clamp, type Element, engine, type Prefab, type Props, ScrollView } from '#engine';
import { ListViewStyle } from '../list';
import type { Range } from '../list/CellGrid';
import { WhenEmpty } from '../list/WhenEmpty';
import { RowHeights } from './RowHeights';
import { RowNodes } from './RowNodes';

/** What stays in its place while heights change: a row, `below` pixels under the top of the view, or the list's end. */
type Hold = { readonly index: number; readonly below: number } | 'end';

/** Pixels before the end that still count as the end. */
const NEAR_END = 10;

/**
 * A vertical list of any length whose rows are as high as their layouts make them, with nodes for those in view alone.
 * What the player is reading stays in its place, whatever comes, goes or grows around it. It may be filled before it
 * can be seen.
 */
export class RowList<Entry, Row extends Component> extends Component {
  static override readonly single = true;
  static override readonly needs = [ListViewStyle];

  /** The prefab of a row. Rows get the width of the list. */
  rowPrefab: Prefab<Row> | undefined;
  /** Between two rows. */
  gap = 0;
  /** Before the first row and after the last. */
  padding = 0;
  /** Stands in the list once it has been told to show no entries. */
  m_Empty: Element | undefined;
  /** It opens at its end, and stays there when rows are added, unless the player has scrolled away. */
  sticksToEnd = false;
  /** Returns the key by which an entry is known again in the next `show`. */
  keyOf: (entry: Entry) => unknown = entry => entry;
  /** Shows an entry on a row, which may have shown another one before. */
  onRowRender: ((row: Row, entry: Entry, index: number) => unknown) | undefined;

  private _entries: readonly Entry[] = [];
  /**
   * The panel that has filled the list. It is redrawn when a model changes that a row has read, also one that came into
   * view later.
   */
  private _reader: Reader | undefined;
  private _heights = new RowHeights();
  private readonly _rows = new RowNodes(() => this.makeRow());
  /** Entries that wait until the list can show them. */
  private _next: readonly Entry[] | undefined;
  private readonly _whenEmpty = new WhenEmpty(this);
  private _travel: (() => void) | undefined;
  private _isAtEnd = true;
  private _isHeadingForEnd = false;
  private _isArranging = false;
  private _isRefreshDue = false;

  /** The parameter is never passed: by it the compiler compares a tag's `bind` with its `rowPrefab`. */
  constructor(_tag?: Props<RowList<Entry, Row>>) {
    super();
  }

  get scrollView(): ScrollView {
    return this.getComponent(ScrollView)!;
  }

  /** It stands at its end, or is on its way there. */
  get isAtEnd(): boolean {
    return this._isAtEnd;
  }

  /** Shows these entries. Every row in view is rendered anew; an entry that was in view before keeps its row. */
  show(entries: readonly Entry[]): void {
    if (!this.rowPrefab) throw new Error(`The list ${this.node.path} has no rowPrefab`);
    this._next = [...entries];
    this._reader = currentReader();
    this._whenEmpty.show(entries.length);
    if (this.node.activeInHierarchy) this.node.layoutNow();
    this.refresh();
  }

  /** The row of an entry, if that one is in view. */
  rowAt(index: number): Row | undefined {
    return this._rows.inView.get(index);
  }

  /** Brings a row to the top of the view, as far as the list reaches. */
  scrollToIndex(index: number): void {
    this.travel(() => this.jump({ index: clamp(index, 0, this._entries.length - 1), below: this.padding }));
  }

  /** Scrolls to the end, at once or in some seconds. From far away it glides over the last screenful only. */
  scrollToEnd(seconds = 0): void {
    this.travel(() => {
      const { scrollView } = this;
      const way = Math.min(scrollView.maxOffset.y - scrollView.offset.y, scrollView.view.height);
      this.jump('end');
      if (seconds <= 0 || way < 1) return;
      scrollView.scrollTo(0, scrollView.maxOffset.y - way, 0);
      scrollView.scrollTo(0, scrollView.maxOffset.y, seconds);
      this._isHeadingForEnd = true;
      this._isAtEnd = true;
    });
  }

  protected override onLoad(): void {
    this.getComponent(ListViewStyle)!.build();
    const { view, events } = this.scrollView;
    view.on('sizeChange', this.refreshSoon, this);
    events.on('scrolling', this.followScroll, this);
    events.on('ended', this.comeToRest, this);
  }

  protected override onEnable(): void {
    this.refreshSoon();
  }

  private get canShow(): boolean {
    return this.isOnStage && this.scrollView.view.height > 0 && !this._isArranging;
  }

  private travel(go: () => void): void {
    this._travel = go;
    this.refresh();
  }

  /** Rows cannot be measured in the middle of a layout. */
  private refreshSoon(): void {
    this._isRefreshDue = true;
    engine.onceLaidOut(() => {
      if (this._isRefreshDue) this.refresh();
    });
  }

  /** Fits the rows to the entries and the sizes of this moment. */
  private refresh(): void {
    if (!this.canShow) return;
    const { _next: next, _travel: travel, scrollView } = this;
    this._isRefreshDue = false;
    this._next = undefined;
    this._travel = undefined;
    const follows = this._isHeadingForEnd || (this.sticksToEnd && this._isAtEnd && !scrollView.isDragging);
    if (follows) scrollView.stop();
    const hold = next ? this.takeEntries(next) : this.firstInView();
    this.arrange(follows ? 'end' : hold);
    if (this._entries.length > 0) travel?.();
  }

  /**
   * Takes new entries. Returns what stays in its place: the first row in view whose entry stays, or else the beginning.
   */
  private takeEntries(entries: readonly Entry[]): Hold {
    const indexByKey = new Map(entries.map((entry, index) => [this.keyOf(entry), index]));
    const moved = this._entries.map(entry => indexByKey.get(this.keyOf(entry)));
    const staying = [...this._rows.inView.keys()].filter(index => moved[index] !== undefined);
    const first = Math.min(...staying);
    const hold = staying.length > 0 ? { index: moved[first]!, below: this.below(first) } : this.beginning;

    const known = new Map(moved.map((index, old) => [index, this._heights.get(old)]));
    const heights = entries.map((_, index) => known.get(index));
    this._entries = entries;
    this._heights = new RowHeights(heights, this.gap, this.padding);
    this._rows.renumber(index => moved[index]);
    for (const [index, row] of this._rows.inView) this.render(index, row);
    return hold;
  }

  // Places

  private get beginning(): Hold {
    return this.sticksToEnd && this._entries.length === 0 ? 'end' : { index: 0, below: this.padding };
  }

  private below(index: number): number {
    return this._heights.top(index) - this.scrollView.offset.y;
  }

  /** The first row that is still in view: the heights of those that come in are only guessed so far. */
  private firstInView(): Hold {
    const { first, last } = this.rangeAt(this.scrollView.offset.y);
    const index = indices(first, last).find(one => this.rowAt(one)) ?? first;
    return { index, below: this.below(index) };
  }

  private rangeAt(offset: number): Range {
    return this._heights.between(offset, offset + this.scrollView.view.height);
  }

  /** The offset at which a row, or the end, stays in its place. Only a moving list may stand beyond its ends. */
  private offsetFor(hold: Hold): number {
    const end = Math.max(0, this._heights.total - this.scrollView.view.height);
    if (hold === 'end') return end;
    const offset = this._heights.top(hold.index) - hold.below;
    return this.scrollView.isScrolling ? offset : clamp(offset, 0, end);
  }

  private jump(hold: Hold): void {
    this.scrollView.stop();
    this.arrange(hold);
  }

  private followScroll(): void {
    if (this.scrollView.isDragging) this._isHeadingForEnd = false;
    if (this.canShow) this.arrange(this.firstInView());
  }

  private comeToRest(): void {
    // Hidden on its way, it goes on to the end when it is shown again.
    if (!this.node.activeInHierarchy) return;
    this._isHeadingForEnd = false;
    this.noteEnd();
  }

  private noteEnd(): void {
    const { offset, maxOffset } = this.scrollView;
    this._isAtEnd = this._isHeadingForEnd || offset.y >= maxOffset.y - NEAR_END;
  }

  // Rows

  private arrange(hold: Hold): void {
    const { scrollView } = this;
    const { view, content } = scrollView;
    this._isArranging = true;
    for (const [index, row] of this._rows.inView) this.measure(index, row);
    this.fillView(hold);
    content.setSize(view.width, Math.max(this._heights.total, view.height));
    scrollView.shift(0, this.offsetFor(hold) - scrollView.offset.y);
    for (const [index, { node }] of this._rows.inView) {
      node.x = node.anchorX * node.width;
      node.y = -this._heights.top(index) - (1 - node.anchorY) * node.height;
    }
    this._isArranging = false;
    this.noteEnd();
  }

  /**
   * Makes the rows that the view lacks, one after the other, from the held one outwards: each height that is measured
   * changes which others are in view.
   */
  private fillView(hold: Hold): void {
    const from = hold === 'end' ? this._entries.length : hold.index;
    for (;;) {
      const { first, last } = this.rangeAt(this.offsetFor(hold));
      this._rows.renumber(index => (index >= first && index <= last ? index : undefined));
      const missing = indices(first, last).filter(index => !this.rowAt(index));
      const index = missing.find(one => one >= from) ?? missing.at(-1);
      if (index === undefined) return;
      const row = this._rows.take(index);
      this.render(index, row);
      this.measure(index, row);
    }
  }

  private makeRow(): Row {
    const row = this.rowPrefab!.make();
    this.scrollView.content.addChild(row.node);
    row.node.on('sizeChange', () => this._isArranging || this.refreshSoon());
    return row;
  }

  /** A row that fails is logged, and the others still show. */
  private render(index: number, row: Row): void {
    try {
      readAs(this._reader, () => this.onRowRender?.(row, this._entries[index], index));
    } catch (error) {
      console.error(`Row ${index} of ${this.node.path} failed:`, error);
    }
  }

  private measure(index: number, { node }: Row): void {
    node.width = this.scrollView.view.width;
    node.stage?.layouts.run();
    this._heights.set(index, node.height);
  }
}

const indices = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, i) => first + i);
