import { CompBase } from '#core/CompBase';
import type { RelationGraph, RelationLineConfig, RelationPoint } from './level';

/** The board of a relation puzzle while it is played. */
export abstract class RelationModel<Point extends RelationPoint> extends CompBase {
  /** Every head by its index, in the level's order. */
  readonly mapMainPointListData = new Map<number, Point>();
  /** The hidden heads that are not placed yet, by their icons. */
  readonly chooseListDataMap = new Map<number, Point>();
  lineConfigDatas: readonly RelationLineConfig[] = [];

  get points(): Point[] {
    return [...this.mapMainPointListData.values()];
  }

  getChoosePointMapArray(): Point[] {
    return [...this.chooseListDataMap.values()];
  }

  begin({ pointData, lineConfigDatas }: RelationGraph<Point>): void {
    this.clear();
    this.lineConfigDatas = lineConfigDatas;
    for (const point of pointData) {
      this.mapMainPointListData.set(point.index, point);
      if (!point.main) this.chooseListDataMap.set(point.icon, point);
    }
  }

  /** The head leaves the list, and the lines at its own slot can be read from now on. */
  markPlaced(point: Point): void {
    this.mapMainPointListData.set(point.index, { ...point, main: true });
    this.chooseListDataMap.delete(point.icon);
  }

  clear(): void {
    this.mapMainPointListData.clear();
    this.chooseListDataMap.clear();
    this.lineConfigDatas = [];
  }
}
