import { ModelPart } from '#core/CompBase';
import { Event, Event1 } from '#core/Event';
import type { Color, Vec2 } from '#engine';
import type { LeagueHegemonyStageInfo, LeagueStageBuild, LeagueStageLeague } from '#protocol/leagueHegemonyStage';
import type { League } from '../League';
import { tileKey } from '../map/cells/tiles';
import { FREE_COLOR, leagueColors } from './leagueColors';
import { buildingDataOf, type MapBuilding, type SlgBuildingData } from './SlgBuildingData';

/** The buildings of a match and the leagues that hold them: what the map's file says, joined with what the server says. */
export class LeagueBuildings extends ModelPart<League> {
  /** Every building has a new record: the map has come, or a stage info. */
  readonly evtBuildingsRebuilt = new Event(this);
  /** The building of this id has a new record. */
  readonly evtBuildingChange = new Event1<number>(this);
  /** The detail of the building of this id has been stored. */
  readonly evtWatchBuildResult = new Event1<number>(this);

  /** By id, and by cell. Both are empty until the map has been loaded. */
  readonly allBuildingDatas = new Map<number, SlgBuildingData>();
  readonly mapPosBuildingData = new Map<string, SlgBuildingData>();
  leaguesArr: readonly LeagueStageLeague[] = [];
  private mapGuildColor = new Map<number, Color>();
  private _objects = new Map<number, MapBuilding>();
  /** Kept up to date, so that nothing is lost that comes before the map. */
  private _builds = new Map<number, LeagueStageBuild>();

  getBuildingDtaByMapObjectId(id: number): LeagueStageBuild | undefined {
    return this._builds.get(id);
  }

  getLeaguesDataInfo(leagueId: number): LeagueStageLeague | undefined {
    return this.leaguesArr.find(league => league.leagueId === leagueId);
  }

  buildingAt(cell: Vec2): SlgBuildingData | undefined {
    return this.mapPosBuildingData.get(tileKey(cell));
  }

  /** Green for the own side, grey for nobody. */
  colorOf(leagueId: number): Color {
    return this.mapGuildColor.get(leagueId) ?? FREE_COLOR;
  }

  /** For the scene, once it has read the map. */
  setMapBuildings(objects: readonly MapBuilding[]): void {
    this._objects = new Map(objects.map(object => [object.id, object]));
    this.rebuildAll();
  }

  onApplyLeagueHegemonyStagePointDetailRequest(pointId: number): void {
    this.owner.leagueService.LeagueHegemonyStagePointDetailRequest({ pointId });
  }

  /** An empty list says that nothing has changed. */
  take({ builds, leagues, failLeagues }: LeagueHegemonyStageInfo): void {
    if (builds.length > 0) this._builds = new Map(builds.map(build => [build.pointId, build]));
    if (leagues.length > 0) this.leaguesArr = leagues;
    this.mapGuildColor = leagueColors([...this.leaguesArr.map(league => league.leagueId), ...failLeagues]);
    this.rebuildAll();
  }

  change(pointId: number, change: Partial<LeagueStageBuild>): void {
    const object = this._objects.get(pointId);
    const untouched = { pointId, leagueId: 0, hp: object?.hp ?? 0, battleIng: false, simpleMsg: [] };
    this._builds.set(pointId, { ...(this._builds.get(pointId) ?? untouched), ...change });
    if (!object) return;
    this.rebuild(object);
    this.evtBuildingChange.trigger(pointId);
  }

  forget(): void {
    this._builds.clear();
    this.leaguesArr = [];
  }

  private rebuildAll(): void {
    this.allBuildingDatas.clear();
    this.mapPosBuildingData.clear();
    for (const object of this._objects.values()) this.rebuild(object);
    this.evtBuildingsRebuilt.trigger();
    this.owner.battlefield?.warnOfMarches();
  }

  private rebuild(object: MapBuilding): void {
    const build = this.getBuildingDtaByMapObjectId(object.id);
    const data = buildingDataOf(object, build, build && this.getLeaguesDataInfo(build.leagueId));
    this.allBuildingDatas.set(data.objId, data);
    this.mapPosBuildingData.set(data.index, data);
  }
}
