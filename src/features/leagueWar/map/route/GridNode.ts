import { isWallAt, type WallChecker } from './walls';

/** The same for every step, and far above what the heuristics count for one: the fewest steps win. */
const STEP_COST = 10;

/** A cell of a route graph, with what the latest search has found out about it. */
export class GridNode {
  pixelX = 0;
  pixelY = 0;
  worldX = 0;
  worldY = 0;
  /** The cost from the start, the estimate to the end, and their sum. */
  g = 0;
  h: number | undefined;
  f = 0;
  parent: GridNode | undefined;
  closed = false;
  visited = false;

  constructor(
    readonly x: number,
    readonly y: number,
    readonly weight: number,
  ) {}

  /** `wallMode` is true for a march, and false for the links between a league's buildings. */
  isWall(checker: WallChecker, wallMode: boolean): boolean {
    return isWallAt(this, checker, wallMode);
  }

  getCost(): number {
    return STEP_COST;
  }

  clear(): void {
    this.f = 0;
    this.g = 0;
    this.h = undefined;
    this.parent = undefined;
    this.closed = false;
    this.visited = false;
  }
}
