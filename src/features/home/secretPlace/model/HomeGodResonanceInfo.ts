import { dal } from '#core/dal';
import type { ECampType, EGeniusType, EHomeGodResonanceType } from '#enums';
import { type PointLevel, type PointState, Resonance } from '../rules/resonance';

export class HomeGodResonanceInfo {
  resetCount = 0;
  private readonly _campTotalLevel = new Map<ECampType, number>();
  private readonly _points = new Map<number, PointLevel>();
  private readonly _pointActiveState = new Map<number, PointState>();

  get pointInfo(): PointLevel[] {
    return Array.from(this._points.values(), ({ point, level }) => ({ point, level }));
  }

  get rules(): Resonance {
    return new Resonance(dal.tploader, [...this._points.values()]);
  }

  getCampTotalLevel(camp: ECampType): number {
    return this._campTotalLevel.get(camp) ?? 0;
  }

  setCampTotalLevel(camp: ECampType, level: number): void {
    this._campTotalLevel.set(camp, level);
  }

  getPointInfo(point: number): PointLevel {
    return this._points.get(point) ?? { point, level: 0 };
  }

  getPointTotalCount(pointType: EHomeGodResonanceType, camp: ECampType, genius?: EGeniusType): PointLevel[] {
    return this.rules.recordsOfKind(pointType, camp, genius);
  }

  /** False until the state has arrived. */
  getPointActive(pointId: number): PointState | false {
    return this._pointActiveState.get(pointId) ?? false;
  }

  updatePointInfo(records: readonly PointLevel[]): void {
    for (const record of records) this._points.set(record.point, record);
    const { rules } = this;
    for (const row of dal.tploader.homeGodResonanceMapTpl.getTplList())
      this._pointActiveState.set(row.pointId(), rules.stateOf(row));
  }
}
