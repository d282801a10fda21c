import { plan } from './plan';

export interface Cell {
  readonly x: number;
  readonly y: number;
  readonly mark: string;
}

export const rows = plan.map(row => row.trim().split(' '));

/** In the order of a layer's tiles. */
export const cells: readonly Cell[] = rows.flatMap((row, y) => row.map((mark, x) => ({ x, y, mark })));
