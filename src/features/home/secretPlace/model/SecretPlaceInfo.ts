import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { timestampMs } from '#core/time/serverTime';
import type { SecretPlaceGetInfo, SecretPlaceGoods, SecretPlaceMap, SecretPlaceTask } from '#protocol/secretPlace';

function addTo(set: Set<number>, ids: readonly number[], clear: boolean): void {
  if (clear) set.clear();
  for (const id of ids) set.add(id);
}

/** The map that is being explored. */
export class HomeSecretPlaceMapInfo {
  /** 0 while none is selected. */
  mapId = 0;
  readonly passPoints = new Set<number>();
  /** Lit points, on which the player may act. */
  readonly activePoints = new Set<number>();
  /** Explorations, running or finished, by their points. */
  readonly pointInfos = new Map<number, SecretPlaceTask>();
  /** Gathered and not yet collected, by item. */
  readonly goods = new Map<number, SecretPlaceGoods>();

  get passPointSize(): number {
    return this.passPoints.size;
  }

  get mapTpl(): tpl.HomeSecretPlaceMapTpl | null {
    return dal.tploader.homeSecretPlaceMapTpl.getMap(this.mapId);
  }

  get points(): readonly tpl.HomeSecretPlacePointTpl[] {
    return dal.tploader.homeSecretPlaceMapTpl.getMapPointsForMapId(this.mapId);
  }

  get isExploring(): boolean {
    return [...this.pointInfos.values()].some(({ endTime }) => endTime > timestampMs());
  }

  getPointTpl(pointId: number): tpl.HomeSecretPlacePointTpl | null {
    const map = this.mapTpl;
    return map && dal.tploader.homeSecretPlaceMapTpl.getPoint(pointId, map.mapType());
  }

  checkPointCheckState(pointId: number): boolean {
    return this.passPoints.has(pointId);
  }

  checkActivePoint(pointId: number): boolean {
    return this.activePoints.has(pointId);
  }

  getPointExploreInfo(pointId: number): SecretPlaceTask | undefined {
    return this.pointInfos.get(pointId);
  }

  updatePassPoints(ids: readonly number[], clear = false): void {
    addTo(this.passPoints, ids, clear);
  }

  updateActivePoints(ids: readonly number[], clear = false): void {
    addTo(this.activePoints, ids, clear);
  }

  updatePointInfo(records: readonly SecretPlaceTask[], clear = false): void {
    if (clear) this.pointInfos.clear();
    for (const record of records) this.pointInfos.set(record.pointId, record);
  }

  updateGoods(goods: readonly SecretPlaceGoods[], clear = false): void {
    if (clear) this.goods.clear();
    for (const record of goods) this.goods.set(record.id, record);
  }

  /** Only adds and replaces. */
  updateInfo(map: SecretPlaceMap | null | undefined): void {
    this.mapId = map?.mapId ?? 0;
    if (!map) return;
    this.updatePassPoints(map.passPoints);
    this.updatePointInfo(map.taskPoints);
    this.updateGoods(map.goods);
    this.updateActivePoints(map.lightPoints);
  }

  clear(): void {
    this.mapId = 0;
    this.updatePassPoints([], true);
    this.updatePointInfo([], true);
    this.updateGoods([], true);
    this.updateActivePoints([], true);
  }
}

export class HomeSecretPlaceInfo {
  readonly unlockMap = new Set<number>();
  /** Maps that can be unlocked. */
  readonly activityMap = new Set<number>();
  readonly currentMap = new HomeSecretPlaceMapInfo();
  /** Maps that have been run as often as the period allows. */
  spentMaps: readonly number[] = [];
  /** Runs begun in this period. */
  count = 0;
  endTime = 0;
  oneKeyStatus = false;

  updateUnlockMaps(ids: readonly number[], clear = false): void {
    addTo(this.unlockMap, ids, clear);
  }

  updateActivityMaps(ids: readonly number[], clear = false): void {
    addTo(this.activityMap, ids, clear);
  }

  updateInfo(info: SecretPlaceGetInfo): void {
    this.endTime = info.endTime;
    this.count = info.count;
    this.oneKeyStatus = info.oneKeyStatus;
    this.spentMaps = info.spentMaps;
    this.updateUnlockMaps(info.unLockMaps);
    this.updateActivityMaps(info.activityMaps);
    this.currentMap.updateInfo(info.currentMap);
  }
}
