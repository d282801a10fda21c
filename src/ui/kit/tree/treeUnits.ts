/** What a tree list shows: a title, and a grid of cells below it. */
export interface TreeSection<Title = unknown, Item = unknown> {
  readonly title: Title;
  readonly list: readonly Item[];
}

export enum ETreeItemType {
  /** An empty place: it fills up a line, or lies below a cell that is higher than a line. */
  NONE = 0,
  TITLE = 1,
  ITEM = 2,
}

export interface TreeItemInfo {
  readonly type: ETreeItemType;
  readonly titleData?: unknown;
  readonly itemData?: unknown;
}

/** How titles and cells of different heights fit into a list whose lines have one height. */
export interface TreeUnits {
  /** Lines of the list that a title takes up. */
  readonly title: number;
  /** Lines of the list that one line of cells takes up. */
  readonly content: number;
  /** The gap between two lines of the list. It is negative where cells are higher than a line. */
  readonly lineGap: number;
}

/** A title or cell takes up no more lines than this. */
const MOST_LINES = 10;
const NONE: TreeItemInfo = { type: ETreeItemType.NONE };

const greatestDivisor = (a: number, b: number): number => (b === 0 ? a : greatestDivisor(b, a % b));

/**
 * All lines of a list have one height, but titles and cells have their own: both are measured in the largest unit that
 * they share. Where that one is too small, a coarser unit leaves them a little more room than they need.
 */
export function treeUnits(titleHeight: number, contentHeight: number, gap: number): TreeUnits {
  const highest = Math.max(titleHeight, contentHeight);
  const shared = greatestDivisor(titleHeight, contentHeight);
  const unit = shared * MOST_LINES >= highest ? shared : highest / MOST_LINES;
  const content = Math.ceil(contentHeight / unit);
  const lineGap = unit - contentHeight + (content > 1 ? gap / (content - 1) : gap);
  return { title: Math.ceil(titleHeight / unit), content, lineGap };
}

/** Returns a record for each place of the list, in order: titles, cells and empty places. */
export function flatten(sections: readonly TreeSection[], column: number, units: TreeUnits): TreeItemInfo[] {
  const fill = (records: TreeItemInfo[], lines: number): TreeItemInfo[] => {
    const rest = column * lines - records.length;
    return [...records, ...Array<TreeItemInfo>(rest).fill(NONE)];
  };
  return sections.flatMap(({ title, list }) => {
    const records = fill([{ type: ETreeItemType.TITLE, titleData: title }], units.title);
    for (let start = 0; start < list.length; start += column) {
      const line = list.slice(start, start + column).map(itemData => ({ type: ETreeItemType.ITEM, itemData }));
      records.push(...fill(line, units.content));
    }
    return records;
  });
}

/** Where a section's title (position 0) or one of its cells (from 1) stands among the records. */
export function placeOf(
  sections: readonly TreeSection[],
  column: number,
  units: TreeUnits,
  section: number,
  position: number,
): number {
  const linesOf = (count: number) => Math.ceil(count / column) * units.content;
  let line = 0;
  for (const { list } of sections.slice(0, section)) line += units.title + linesOf(list.length);
  if (position <= 0) return line * column;
  const item = position - 1;
  line += units.title + Math.floor(item / column) * units.content;
  return line * column + (item % column);
}
