import type { Size, Vec2 } from '#engine';
import { START_SQUARE } from '../rules';

/** The street runs round a pond, along the edge of six by six cells. */
const SIDE = 5;
export const CELL = { width: 98, height: 100 };
export const BOARD = { width: 620, height: 630 };

/** Column and row from the lower left corner, which is the last grid. The start square is a boat beside grid 1. */
function cellOf(gridIdx: number): readonly [column: number, row: number] {
  if (gridIdx === START_SQUARE) return [1.3, 1.15];
  const along = gridIdx % SIDE;
  const sides = [
    [along, 0],
    [SIDE, along],
    [SIDE - along, SIDE],
    [0, SIDE - along],
  ] as const;
  return sides[Math.floor(gridIdx / SIDE) % sides.length];
}

/** From the middle of the board. */
export function placeOf(gridIdx: number): Vec2 {
  const [column, row] = cellOf(gridIdx);
  return { x: (column - SIDE / 2) * CELL.width, y: (row - SIDE / 2) * CELL.height };
}

const HALF_SCREEN = { width: 320, height: 568 };
const TIPS_LIFT = 130;
const TIPS_HEADROOM = 200;

const within = (value: number, bound: number): number => Math.min(Math.max(value, -bound), bound);

/** Tips stand above the point that they are about, or on it where the screen ends. From the middle of the screen. */
export function tipsPlace(point: Vec2, { width, height }: Size): Vec2 {
  const highest = HALF_SCREEN.height - height / 2;
  const above = within(point.y + height / 2, highest);
  return {
    x: within(point.x, HALF_SCREEN.width - width / 2),
    y: above + TIPS_HEADROOM > highest ? point.y : above + TIPS_LIFT,
  };
}
