import type { Vec2 } from '#engine';
import type { DogGrid } from './DogGrid';
import { MiniGameDogHeadConfig } from './level';

const { gridWidth, gridHeight } = MiniGameDogHeadConfig;
const DIAGONAL = Math.trunc(Math.hypot(gridWidth, gridHeight));

/** The order decides between ways of equal cost. */
const NEIGHBOURS = [-1, 0, 1].flatMap(x => [-1, 0, 1].map(y => ({ x, y }))).filter(({ x, y }) => x !== 0 || y !== 0);

export interface MiniGameDogHeadAStarInfo {
  /** Column and row. */
  readonly index: Vec2;
  lastInfo: MiniGameDogHeadAStarInfo | undefined;
  /** The cost from the start, and the estimate to the target. */
  gNum: number;
  readonly hNum: number;
}

const isSame = (one: Vec2, other: Vec2) => one.x === other.x && one.y === other.y;
const fNum = ({ gNum, hNum }: MiniGameDogHeadAStarInfo) => gNum + hNum;

/** One search for a way around the grid's barriers. It takes no diagonal step from a cell beside one. */
export class MiniGameDogHeadAStar {
  readonly closeList: MiniGameDogHeadAStarInfo[] = [];
  private readonly openList: MiniGameDogHeadAStarInfo[] = [];
  private found: MiniGameDogHeadAStarInfo | undefined;

  constructor(private readonly grid: DogGrid) {}

  /** The cells from the target back to the start, both included; nothing where there is no way. */
  getWay(start: Vec2, target: Vec2): Vec2[] | undefined {
    this.openList.push({ index: start, lastInfo: undefined, gNum: 0, hNum: 0 });
    while (this.openList.length > 0 && !this.found) {
      this.openList.sort((one, other) => fNum(one) - fNum(other) || one.hNum - other.hNum);
      const current = this.openList.shift()!;
      this.expand(current, target);
      this.closeList.push(current);
    }
    if (!this.found) return undefined;
    const way: Vec2[] = [];
    for (let info: typeof this.found | undefined = this.found; info; info = info.lastInfo) way.push(info.index);
    return way;
  }

  private expand(current: MiniGameDogHeadAStarInfo, target: Vec2): void {
    const around = NEIGHBOURS.map(({ x, y }) => {
      const index = { x: current.index.x + x, y: current.index.y + y };
      return { index, cell: this.grid.cellAt(index.x, index.y), isDiagonal: x !== 0 && y !== 0 };
    });
    const isBesideBarrier = around.some(({ cell }) => cell?.isBarrier);
    for (const { index, cell, isDiagonal } of around) {
      if (!cell || cell.isBarrier || (isDiagonal && isBesideBarrier)) continue;
      if (this.closeList.some(info => isSame(info.index, index))) continue;
      this.reach(index, current, current.gNum + (isDiagonal ? DIAGONAL : gridWidth), target);
    }
  }

  private reach(index: Vec2, lastInfo: MiniGameDogHeadAStarInfo, gNum: number, target: Vec2): void {
    const known = this.openList.find(info => isSame(info.index, index));
    if (known) {
      if (gNum < known.gNum) Object.assign(known, { gNum, lastInfo });
      return;
    }
    const hNum = Math.abs(target.x - index.x) * gridWidth + Math.abs(target.y - index.y) * gridHeight;
    const info = { index, lastInfo, gNum, hNum };
    if (isSame(index, target)) this.found = info;
    else this.openList.push(info);
  }
}
