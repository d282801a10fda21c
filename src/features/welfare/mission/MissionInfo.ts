import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { WealType } from '#enums';
import type { TaskInfo } from '#protocol/mission';

/** Triggers that the client knows by their numbers. */
export const TaskTrigger = { DAILY_POINTS: 101, STAGE: 1002, OTHER_TASKS: 4302 } as const;

/** The triggers of the boxes above a list of tasks. */
export const taskActiveTarget: readonly number[] = [101, 102, 103];

export interface MissionInfo extends Readonly<TaskInfo> {}

/** A task as the server last told it. */
export class MissionInfo {
  private _tpl: tpl.MissionTpl | undefined;

  constructor(info: TaskInfo) {
    Object.assign(this, info);
  }

  /** Its row in the table "mission"; an empty one for kinds that have a table of their own. */
  get tpl(): tpl.MissionTpl {
    return (this._tpl ??= dal.tploader.missionTpl.getMissionTpl(this.id));
  }

  get isAP(): boolean {
    return this.tpl.triggerType() === TaskTrigger.DAILY_POINTS;
  }

  get isBox(): boolean {
    return taskActiveTarget.includes(this.tpl.triggerType());
  }

  get isClaimable(): boolean {
    return this.status === WealType.FINISHED;
  }

  get isClaimed(): boolean {
    return this.status === WealType.HAS_ACQUIRE;
  }
}
