import type { Size, Vec2 } from '#engine';

/** The nodes of a recycling grid: `row` lines of `col` items, and the place of the first one in the content. */
export interface ItemGrid {
  readonly row: number;
  readonly col: number;
  readonly itemWidth: number;
  readonly itemHeight: number;
  readonly itemStartPos: Vec2;
}

/** Whole pixels, and the lower half of an odd number of them: -721 gives -361. */
const half = (value: number) => Math.trunc(value) >> 1;

/** Fills a view's width with items and centres what it holds; one line more than the view shows. */
export function itemGrid(view: Size, item: Size, spacing: Vec2): ItemGrid {
  const itemWidth = item.width + spacing.x;
  const itemHeight = item.height + spacing.y;
  const col = Math.max(1, Math.floor(view.width / itemWidth));
  const rest = view.width - col * itemWidth;
  return {
    row: Math.ceil(view.height / itemHeight) + 1,
    col,
    itemWidth,
    itemHeight,
    itemStartPos: { x: -half(view.width) + half(itemWidth) + half(rest), y: -half(itemHeight) + half(spacing.y) },
  };
}

/**
 * The index of the entry that a node shows while the view begins at `firstLine`. Each node keeps its column, and moves
 * on by whole screens.
 */
export function indexAt({ row, col }: ItemGrid, node: number, firstLine: number): number {
  const behind = (Math.floor(node / col) - firstLine) % row;
  return (firstLine + (behind < 0 ? behind + row : behind)) * col + (node % col);
}

export const placeOf = ({ col, itemWidth, itemHeight, itemStartPos }: ItemGrid, index: number): Vec2 => ({
  x: itemStartPos.x + (index % col) * itemWidth,
  y: itemStartPos.y - Math.floor(index / col) * itemHeight,
});
