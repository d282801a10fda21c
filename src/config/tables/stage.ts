/*
 * Looks up campaign stages, their chapters and what depends on them, and adds up stars. Stage rows
 * are grouped by chapter, and the private `stages` is the way into those groups for the chapter
 * methods. The player's stars are passed in on each call and not kept, so totals follow the map
 * given. Sums by area also need the chapter table, which the constructor receives through the
 * table set.
 */
import { KeyedTable } from '../KeyedTable';
import { tpl } from '../schema';
import type { TableSet } from '../TableSet';

const STARS_OF_A_STAGE = 3;

/** What a player has earned, by stage id. */
type StageStars = ReadonlyMap<number, { readonly starNum: number }>;

export class LoadingBgTpl extends KeyedTable(tpl.LoadingBgArray, 'loadingBg') {
  /** The same list every time, to be read only. */
  getLoadingBgList(): readonly tpl.LoadingBgTpl[] {
    return this.rows();
  }
}

/** `mapId` is the number of a chapter here. */
export class StageDataTpl extends KeyedTable(tpl.StageDataDict, 'stageData') {
  private readonly _byMap = this.groupBy(row => row.mapid());

  /**
   * Read only when stars are summed by area, so the chapter table need not be there yet when this
   * one is made.
   */
  constructor(private readonly _others: Pick<TableSet, 'stageMapInfoTpl'>) {
    super();
  }

  /** The last stage of all. */
  get maxMissionId() {
    // The id of the last row, which is the highest only while the table is in rising order; 0 for
    // an empty table.
    return this.rows().at(-1)?.id() ?? 0;
  }

  getStageDataTpl(id: number) {
    return this.guarded(id);
  }

  getStageDataById(id: number) {
    return this.first(row => row.id() === id);
  }

  getStageDataList() {
    return this.all();
  }

  getTileMapStageList(mapId: number, stageId: number) {
    // `stageid` counts within a chapter, while `id` is unique to the stage, as in stage 102 being
    // number 2 of chapter 1.
    return this.stages(mapId).find(row => row.stageid() === stageId) ?? null;
  }

  /** The first stage of a chapter. */
  getTileMapStageList1(mapId: number) {
    return this.stages(mapId)[0] ?? null;
  }

  getTileMapStageList2(mapId: number) {
    // A copy that the caller may change; `stages` returns the shared group.
    return [...this.stages(mapId)];
  }

  getTileMapStageList3(mapId: number) {
    return this.getTileMapStageList2(mapId);
  }

  getCurrentMapLastStageId(mapId: number) {
    // The number within the chapter and not the `id`; undefined for a chapter without stages.
    return this.stages(mapId).at(-1)?.stageid();
  }

  getWorldStarTotal(mapId: number) {
    return STARS_OF_A_STAGE * this.stages(mapId).length;
  }

  getStageStarByStageId(stageId: number, stars: StageStars) {
    return stars.get(stageId) ?? null;
  }

  /** The stars that the player has in a chapter. */
  getWorldStarNum(mapId: number, stars: StageStars) {
    // Stars are kept by the row's `id`, and a stage not yet played counts 0: 3 and 2 stars make 5.
    return this.stages(mapId).reduce((sum, row) => sum + (stars.get(row.id())?.starNum ?? 0), 0);
  }

  getWorldStarNumByArea(area: number, stars: StageStars) {
    const chapters = this._others.stageMapInfoTpl.getAllStageMapInfoTpl().filter(row => row.area() === area);
    // Stages refer to a chapter by its `id`; passing the chapter row's `mapId` would find other
    // stages or none.
    return chapters.reduce((sum, row) => sum + this.getWorldStarNum(row.id(), stars), 0);
  }

  private stages(mapId: number): readonly tpl.StageDataTpl[] {
    return this._byMap().get(mapId) ?? [];
  }
}

export class StageMapInfoTpl extends KeyedTable(tpl.StageMapDict, 'stageMapInfo') {
  getStageMapInfoTpl(mapId: number) {
    return this.plain(mapId);
  }

  getStageMapInfoTplById(id: number) {
    return this.first(row => row.id() === id);
  }

  getAllStageMapInfoTpl() {
    return this.all();
  }
}

export class StageMissionTpl extends KeyedTable(tpl.StageMissionTplDict, 'stageMisson') {
  getStageMissionTpl(id: number) {
    return this.plain(id);
  }
}

export class StageTargetRewardTpl extends KeyedTable(tpl.StageTargetTplDict, 'reward') {
  /** With id 0 for a stage that carries no reward. */
  getStageTargetReward(stageId: number) {
    return this.plain(stageId);
  }
}

export class NpcInstanceTpl extends KeyedTable(tpl.NpcInstanceDict, 'npcInstance') {
  getTpl(id: number) {
    return this.plain(id);
  }
}

export class MysticalTpl extends KeyedTable(tpl.MysticalDict, 'mystical') {
  getAllMysticalTpl() {
    return this.all();
  }

  getTpl(stageId: number) {
    return this.guarded(stageId);
  }

  /** What opens with a campaign stage. */
  getMysticalPart(stageId: number) {
    // Compares the part after the first underscore: "1_102" belongs to stage 102. Without that
    // part the number is NaN, which equals nothing, so such a row is never found, not even for 0.
    return this.first(row => Number(row.condition()?.split('_')[1]) === stageId);
  }
}
