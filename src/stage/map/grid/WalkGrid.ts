import type { Vec2 } from '#engine';

export enum MapDataStatus {
  NoTile = 0,
  CanMove = 1,
  NotMove = 2,
  /** An object that reacts to being touched. */
  TouchAndEvent = 3,
  /** Ground that carries an event. */
  MoveAndEvent = 4,
}

export const isPassable = (status: number): boolean =>
  status === MapDataStatus.CanMove || status === MapDataStatus.TouchAndEvent || status === MapDataStatus.MoveAndEvent;

/** Returned by the grid for places where it holds nothing. */
export const NO_DATA = -1;

/** A walk status for each tile of a map, row by row. */
export class WalkGrid {
  readonly row: number;

  constructor(
    readonly values: number[],
    readonly column: number,
  ) {
    this.row = Math.ceil(values.length / column);
  }

  getIndex({ x, y }: Vec2): number {
    return y * this.column + x;
  }

  getValue(tile: Vec2): number {
    return this.holds(tile) ? this.values[this.getIndex(tile)] : NO_DATA;
  }

  setValue(value: number, tile: Vec2): void {
    if (this.holds(tile)) this.values[this.getIndex(tile)] = value;
  }

  private holds(tile: Vec2): boolean {
    return tile.x >= 0 && tile.x < this.column && this.values[this.getIndex(tile)] !== undefined;
  }
}
