import { dal } from '#core/dal';
import { type ESevenDayType, TaskEnum } from '#enums';
import type { TaskInfo } from '#protocol/mission';
import { MissionInfo } from './MissionInfo';

/** The task records by kind and id, since an id is unique only within its kind. Nothing is ever taken out. */
export class TaskStore {
  private readonly _byKind = new Map<TaskEnum, Map<number, MissionInfo>>();

  put(info: TaskInfo): void {
    const tasks = this._byKind.get(info.type) ?? new Map<number, MissionInfo>();
    this._byKind.set(info.type, tasks.set(info.id, new MissionInfo(info)));
  }

  get(kind: TaskEnum, id: number): MissionInfo | undefined {
    return this._byKind.get(kind)?.get(id);
  }

  /** By rising id. A record without a row is left out: no screen could show it. */
  all(kind: TaskEnum): MissionInfo[] {
    return [...(this._byKind.get(kind)?.values() ?? [])].filter(hasRow).sort((a, b) => a.id - b.id);
  }

  ofSevenDayPage(sevenType: ESevenDayType, pageType: number): MissionInfo[] {
    return this.all(TaskEnum.SEVEN_CHALLENGE).filter(({ id }) => {
      const row = dal.tploader.sevenChallengeTaskTpl.getTpl(id);
      return row.sevenType() === sevenType && row.pageType() === pageType;
    });
  }

  clear(): void {
    this._byKind.clear();
  }
}

function hasRow({ id, type, tpl }: MissionInfo): boolean {
  const tables = dal.tploader;
  switch (type) {
    case TaskEnum.MONTH:
      return tables.monthTaskTpl.getTpl(id) !== null;
    case TaskEnum.SEVEN_CHALLENGE:
      return tables.sevenChallengeTaskTpl.getTpl(id).id() > 0;
    case TaskEnum.LIMIT_TASK:
      return tables.limitTaskTpl.getTpl(id).id() > 0;
    // Their screens go from the rows to the records.
    case TaskEnum.FATE:
    case TaskEnum.GUILD_ACTIVE_DAILY:
    case TaskEnum.GUILD_ACTIVE_BADGE:
    case TaskEnum.LEAGUE_ACTIVE_DAILY:
    case TaskEnum.TOP_RANK_TASK:
      return true;
    default:
      return tpl.id() > 0;
  }
}
