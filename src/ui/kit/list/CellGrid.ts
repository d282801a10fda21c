import { clamp } from '#engine';

/**
 * How the cells of a list stand, in pixels: lengths are measured along the scrolling axis, breadths across it. The
 * cells fill one line after the other.
 */
export interface CellGrid {
  readonly cellsPerLine: number;
  readonly cellLength: number;
  readonly cellBreadth: number;
  readonly lineGap: number;
  readonly cellGap: number;
  /** Before the first line. */
  readonly lineMargin: number;
  /** Before the first cell of each line. */
  readonly cellMargin: number;
}

/** The first and the last index of some cells; the last one is below the first where there are none. */
export interface Range {
  readonly first: number;
  readonly last: number;
}

const pitch = ({ cellLength, lineGap }: CellGrid) => cellLength + lineGap;
const linesOf = (grid: CellGrid, count: number) => Math.ceil(count / grid.cellsPerLine);

/** Where a line begins. A fraction of an index is that part of a line. */
export function lineStart(grid: CellGrid, index: number): number {
  const whole = Math.floor(index);
  return grid.lineMargin + (Math.floor(whole / grid.cellsPerLine) + index - whole) * pitch(grid);
}

/** The centre of a cell: along the scrolling axis, and across it. */
export function cellCenter(grid: CellGrid, index: number): { pos: number; rowPos: number } {
  const place = index % grid.cellsPerLine;
  return {
    pos: lineStart(grid, index) + grid.cellLength / 2,
    rowPos: grid.cellMargin + place * (grid.cellBreadth + grid.cellGap) + grid.cellBreadth / 2,
  };
}

/** The length of all lines. A gap follows the last one, too. */
export const contentLength = (grid: CellGrid, count: number): number =>
  grid.lineMargin + linesOf(grid, count) * pitch(grid);

export const lineBreadth = ({ cellsPerLine, cellBreadth, cellGap }: Omit<CellGrid, 'cellMargin'>): number =>
  cellsPerLine * (cellBreadth + cellGap) - cellGap;

/** Spreads free space evenly over the gaps between the cells of a line and its margins. */
export function spreadOut(grid: Omit<CellGrid, 'cellMargin'>, free: number): CellGrid {
  const more = free / (grid.cellsPerLine + 1);
  return { ...grid, cellGap: grid.cellGap + more, cellMargin: more };
}

/**
 * The nearest offset at which a view of some length shows a complete cell, with a part of what comes before or after
 * it, so that nobody takes it for the last one. Undefined if the cell is fully visible already.
 */
export function offsetToShow(grid: CellGrid, index: number, offset: number, view: number): number | undefined {
  const start = lineStart(grid, index);
  const end = start + grid.cellLength;
  // Less than a pixel is no cut: on some screens places are fractions.
  if (start > offset - 1 && end < offset + view + 1) return undefined;
  const beyond = clamp((view - grid.cellLength) / 2, 0, grid.cellLength / 2);
  return Math.min(Math.max(offset, end + beyond - view), start - beyond);
}

/**
 * The cells that a view of some length shows at an offset. Always as many whole lines as can be seen at once, so that a
 * moving list neither makes nor drops nodes. Cells that draw `overhang` pixels beyond their end count as that much longer.
 */
export function cellsInView(grid: CellGrid, count: number, offset: number, view: number, overhang = 0): Range {
  const reach = grid.cellLength + overhang;
  const lines = Math.ceil((view + reach) / pitch(grid));
  const before = Math.floor((offset - grid.lineMargin - reach) / pitch(grid)) + 1;
  const line = Math.max(0, Math.min(before, linesOf(grid, count) - lines));
  return { first: line * grid.cellsPerLine, last: Math.min((line + lines) * grid.cellsPerLine, count) - 1 };
}
