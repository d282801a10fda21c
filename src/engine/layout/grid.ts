import type { Layout } from './Layout';
import { across, gaps, type Item, largest, lineUp, type Slot, sum } from './line';

const lineGap = (layout: Layout) => layout.lineGap ?? layout.gap;

const linesOf = (items: readonly Item[], columns: number) =>
  Array.from({ length: Math.ceil(items.length / columns) }, (_, line) =>
    items.slice(line * columns, (line + 1) * columns),
  );

const inCell = (item: Item, cell: Slot, layout: Layout): Slot => {
  const { start, size } = across(item, cell.size, layout.align ?? 'center');
  return { start: cell.start + start, size };
};

/** How many cells a line of this length has. */
export function columnsOf(layout: Layout, widths: readonly Item[], length: number): number {
  if (layout.columns > 0) return layout.columns;
  const pitch = largest(widths) + layout.gap;
  return pitch > 0 ? Math.max(1, Math.floor((length + layout.gap) / pitch)) : Math.max(1, widths.length);
}

export function gridWidth(layout: Layout, widths: readonly Item[]): number {
  const count = Math.min(layout.columns || widths.length, widths.length);
  return count * largest(widths) + gaps(count, layout.gap);
}

export function gridHeight(layout: Layout, heights: readonly Item[], columns: number): number {
  const lines = linesOf(heights, columns);
  return sum(lines.map(largest)) + gaps(lines.length, lineGap(layout));
}

/** All cells are as wide as the widest child, or share the width where a child grows. */
export function gridColumns(layout: Layout, widths: readonly Item[], columns: number, length: number): Slot[] {
  const { gap, justify } = layout;
  const grows = widths.some(item => item.grow > 0);
  const cell = grows ? Math.max(0, (length - gaps(columns, gap)) / columns) : largest(widths);
  return linesOf(widths, columns).flatMap(line => {
    const sizes = line.map(() => cell);
    const cells = lineUp(sizes, gap, length, justify);
    return line.map((item, i) => (item.grow > 0 ? cells[i] : inCell(item, cells[i], layout)));
  });
}

/** Each line is as high as its highest child. */
export function gridLines(layout: Layout, heights: readonly Item[], columns: number, length: number): Slot[] {
  const lines = linesOf(heights, columns);
  const rows = lineUp(lines.map(largest), lineGap(layout), length, 'start');
  return lines.flatMap((line, i) => line.map(item => inCell(item, rows[i], layout)));
}
