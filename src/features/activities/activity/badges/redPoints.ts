import { dal } from '#core/dal';
import { EActivityType, EBadgeActivityTaskType, WealType } from '#enums';
import { ActivityChecker } from '../ActivityChecker';
import type { SmeltMedalActivityInfo } from '../records';

const LINES = ['sign', 'reward', 'task'];

/** Keys that begin with "smeltMedal": then a line, and then a day or a task of it. */
export class RedPointSmeltMedal extends ActivityChecker<EActivityType.SMELT_MEDAL> {
  protected readonly type = EActivityType.SMELT_MEDAL;

  protected isRed(record: SmeltMedalActivityInfo): boolean {
    const { length, 1: line } = this.typeStrList;
    if (length === 1) return LINES.some(one => this.isLineRed(record, one));
    return length <= 3 && this.isLineRed(record, line, length === 3 ? this.numberAt(2) : undefined);
  }

  private isLineRed(record: SmeltMedalActivityInfo, line: string, id?: number): boolean {
    if (line === 'sign') return dal.activity.checkSmeltMedalSignRedPoint(id);
    if (line === 'task') return this.hasFinishedTask(record, EBadgeActivityTaskType.BADGE_TASK, id);
    if (line !== 'reward') return false;
    // A row's own dot points at its high reward even without the pass.
    if (id !== undefined) return hasReward(record, id, true);
    return record
      .tasksOf(EBadgeActivityTaskType.SMELT_MEDAL)
      .some(task => hasReward(record, task.id, record.blAwardPass));
  }
}

function hasReward(record: SmeltMedalActivityInfo, taskId: number, countsHigh: boolean): boolean {
  const claims = record.getBlAwardInfo(taskId);
  if (!claims) console.warn('徽章活动奖励红点丢失数据', taskId);
  if (!claims || record.getTaskInfoById(taskId)?.status !== WealType.FINISHED) return false;
  return claims.v2 === 0 || (countsHigh && claims.v3 === 0);
}
