import { type ECampType, type EHomeBuildID, EHomeGodResonanceType } from '#enums';
import { elements } from '../elements';
import { groupBy } from '../groupBy';
import { KeyedTable } from '../KeyedTable';
import { tpl } from '../schema';

export * from './HomeSkillTpl';

export class HomeAchievementTpl extends KeyedTable(tpl.HomeAchievementDict, 'homeAchievemen') {
  getTpl(id: number) {
    return this.guarded(id);
  }

  /** By rising id. */
  getList() {
    return this.all().sort((a, b) => a.id() - b.id());
  }
}

export class HomeBuildTpl extends KeyedTable(tpl.HomeBuildDict, 'homeBuild') {
  private readonly _builds = this.records('builds');
  private readonly _levels = this.records('buildLevels');
  private readonly _mainLevels = this.records('mainBuildLevels');
  private readonly _byIndex = this.lazily(() => new Map(this._builds().map(row => [row.index(), row])));

  getBuildTpl(index: number) {
    return this._byIndex().get(index) ?? null;
  }

  getAllBuild() {
    return [...this._byIndex().values()];
  }

  getBuildLevelTpl(buildId: EHomeBuildID, level: number) {
    return this._levels().findLast(row => row.buildID() === buildId && row.level() === level) ?? null;
  }

  getMainBuildLevelTpl(level: number) {
    return this._mainLevels().findLast(row => row.level() === level) ?? null;
  }

  /** By rising level. */
  getMainBuildLevelList() {
    return this._mainLevels().toSorted((a, b) => a.level() - b.level());
  }
}

/** What a point counts for in the level of its camp. */
function worth(point: tpl.HomeGodResonanceMapTpl): number {
  switch (point.pointType()) {
    case EHomeGodResonanceType.ROLE_SKILL:
      return 1;
    case EHomeGodResonanceType.BASE_HP:
    case EHomeGodResonanceType.BASE_ATTACK:
    case EHomeGodResonanceType.HIGH_HP:
    case EHomeGodResonanceType.HIGH_ATTACK:
    case EHomeGodResonanceType.CAMP_RESTRAIN:
      return point.levelsLength();
    default:
      return 0;
  }
}

export class HomeGodResonanceMapTpl extends KeyedTable(tpl.HomeGodResonanceMapDict, 'homeGodResonanceMap') {
  getTpl(pointId: number) {
    return this.plain(pointId);
  }

  /** The highest level that a camp can reach. */
  getCampLevel(campType: ECampType) {
    return this.all(row => row.campType() === campType).reduce((sum, point) => sum + worth(point), 0);
  }

  getTplList() {
    return this.all();
  }

  getLevelTpl(point: tpl.HomeGodResonanceMapTpl | number, level: number) {
    const row = typeof point === 'number' ? this.plain(point) : point;
    return elements(row, 'levels').find(one => one.level() === level) ?? null;
  }
}

export class HomeRaffleAwardTpl extends KeyedTable(tpl.HomeRaffleAwardDict, 'homeRaffleAward') {
  getTpl(id: number) {
    return this.guarded(id);
  }
}

export class HomeRaffleTpl extends KeyedTable(tpl.HomeRaffleDict, 'homeRaffle') {
  /** `kind`, `id` and `reels` of each row. */
  private readonly _shows = this.lazily(() => this.rows().map(row => (row.show() ?? '').split('_').slice(0, 3)));
  private readonly _showMap = this.lazily(
    () => new Map(this._shows().map(show => [show.join('_'), Number(show[2] ?? 0)])),
  );

  getTpl(id: number) {
    return this.guarded(id);
  }

  /** How many reels show the symbol, by `kind_id_reels`. */
  get showMap(): ReadonlyMap<string, number> {
    return this._showMap();
  }

  /** The symbols in the order of the reels, `kind_id`. */
  get allShowList() {
    return [...new Set(this._shows().map(([kind, id]) => `${kind}_${id}`))];
  }
}

export class HomeSecretPlaceMapTpl extends KeyedTable(tpl.HomeSecretPlaceMapDict, 'homeSecretPlaceMap') {
  private readonly _maps = this.records('map');
  private readonly _points = this.records('point');
  private readonly _byType = this.lazily(() => groupBy(this._points(), row => row.mapType()));
  /** The first one, should an id stand twice in a type of map. */
  private readonly _byPlace = this.lazily(
    () =>
      new Map(
        this._points()
          .toReversed()
          .map(row => [`${row.mapType()}_${row.pointId()}`, row]),
      ),
  );

  getMap(mapId: number) {
    return this._maps().findLast(row => row.mapId() === mapId) ?? null;
  }

  getMapList() {
    return this._maps();
  }

  getPoint(pointId: number, mapType: number) {
    return this._byPlace().get(`${mapType}_${pointId}`) ?? null;
  }

  getMapPoint(mapType: number): readonly tpl.HomeSecretPlacePointTpl[] {
    return this._byType().get(mapType) ?? [];
  }

  getMapPointsForMapId(mapId: number) {
    const map = this.getMap(mapId);
    return map ? this.getMapPoint(map.mapType()) : [];
  }
}
