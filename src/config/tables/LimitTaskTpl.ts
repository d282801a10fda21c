import { FunctionOpenConditionDetectionStr } from '#core/opening/FunctionOpenConditionDetection';
import { timestampMs } from '#core/time/serverTime';
import { ELimitTaskOpenType, TaskEnum, WealType } from '#enums';
import { elements } from '../elements';
import { KeyedTable } from '../KeyedTable';
import { models } from '../models';
import { tpl } from '../schema';

/** Whether an event has begun for the player and not ended yet. */
function runs(event: tpl.LimitTaskOpenTpl): boolean {
  const endTime = models.mission.limitTaskMap.get(event.id())?.endTime ?? 0;
  return endTime > timestampMs() && FunctionOpenConditionDetectionStr(event.condition() ?? '');
}

const isClaimed = (taskId: number) =>
  models.mission.getTaskById(taskId, TaskEnum.LIMIT_TASK)?.status === WealType.HAS_ACQUIRE;

export class LimitTaskTpl extends KeyedTable(tpl.LimitTaskDict, 'limitTask') {
  getTpl(id: number) {
    return this.plain(id);
  }

  /** The tasks of an event while it runs. */
  getListByType(openId: number) {
    const event = models.tploader.limitTaskOpenTpl.getTpl(openId);
    if (!runs(event)) return [];
    const tasks = new Set(elements(event, 'tasks'));
    return this.allByKey().filter(row => tasks.has(row.id()));
  }

  /** Whether an event, or that of an id, is still of use: draws go on when everything is claimed. */
  checkTaskOpen(open: tpl.LimitTaskOpenTpl | number) {
    const event = typeof open === 'number' ? models.tploader.limitTaskOpenTpl.getTpl(open) : open;
    if (!runs(event)) return false;
    return event.type() === ELimitTaskOpenType.TYPE3 || !elements(event, 'tasks').every(isClaimed);
  }
}
