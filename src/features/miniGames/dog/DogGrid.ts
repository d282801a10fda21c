import type { Size, Vec2 } from '#engine';
import { gridRecord, MiniGameDogHeadConfig, type MiniGameDogHeadGrid } from './level';

const { gridWidth, gridHeight } = MiniGameDogHeadConfig;

/** The column and row of the grid point that is nearest to a position. */
export const nearestPoint = ({ x, y }: Vec2): Vec2 => ({
  x: Math.abs(Math.round(x / gridWidth)),
  y: Math.abs(Math.round(y / gridHeight)),
});

/** The cells over which the bees find their way. It outlives a level, and only ever grows. */
export class DogGrid {
  /** By row, then by column. */
  readonly MiniGameDogHeadGridInfos: MiniGameDogHeadGrid[][] = [];

  initGridInfo({ width, height }: Size): void {
    for (let row = 0; row < height / gridHeight; row++) {
      this.MiniGameDogHeadGridInfos[row] ??= [];
      const cells = this.MiniGameDogHeadGridInfos[row];
      for (let column = 0; column < width / gridWidth; column++) cells[column] ??= gridRecord(column, row);
    }
  }

  cellAt(column: number, row: number): MiniGameDogHeadGrid | undefined {
    return this.MiniGameDogHeadGridInfos[row]?.[column];
  }

  /** The cell whose upper right corner is nearest. */
  getGridInfoByPosition(position: Vec2): MiniGameDogHeadGrid | undefined {
    const { x, y } = nearestPoint(position);
    return this.cellAt(x - 1, y - 1);
  }

  getGridCenterPos(column: number, row: number): Vec2 {
    return { x: (column + 0.5) * gridWidth, y: (row + 0.5) * gridHeight };
  }

  /** The row comes first. A cell outside the grid is left out. */
  setBarrier(row: number, column: number): void {
    const cell = this.cellAt(column, row);
    if (cell) cell.isBarrier = true;
  }

  clearBarriers(): void {
    for (const cell of this.MiniGameDogHeadGridInfos.flat()) cell.isBarrier = false;
  }
}
