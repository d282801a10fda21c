import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { LocaleDesc } from '#core/text/Locale';
import { EBadgeActivityTaskType } from '#enums';
import type { ActTaskInfo } from '#protocol/actTask';
import { hasReward, type LineStep } from '../../line';
import { groupProgressText } from '../../lists';
import type { SmeltMedalActivityInfo } from '../../records';

export interface TrackRow extends LineStep {
  readonly actId: number;
  readonly task: ActTaskInfo;
  readonly groupProgress: string;
  readonly canClaim: boolean;
  readonly isDone: boolean;
}

function rowOf(record: SmeltMedalActivityInfo, task: ActTaskInfo): TrackRow {
  const { actId } = record;
  const row = dal.tploader.guiGuFreelyTaskTpl.getTpl(task.id);
  const claims = record.getBlAwardInfo(task.id);
  const free = { things: elements(row, 'rewards'), isClaimed: claims?.v2 === 1 };
  const paid = { things: elements(row, 'highRewards'), isClaimed: claims?.v3 === 1 };
  const isBought = record.blAwardPass;
  return {
    actId,
    task,
    title: LocaleDesc(row.desc()),
    groupProgress: groupProgressText(record, row.group()),
    free,
    paid,
    isBought,
    canClaim: task.amount >= task.target && hasReward({ free, paid, isBought }),
    isDone: free.isClaimed && paid.isClaimed,
    claim: () => dal.activity.GetBaiLianBadgeAwardReq(actId, [task.id]),
  };
}

/** Those with nothing left to give come last. */
export const trackRows = (record: SmeltMedalActivityInfo): TrackRow[] =>
  record
    .tasksOf(EBadgeActivityTaskType.SMELT_MEDAL)
    .map(task => rowOf(record, task))
    .sort((a, b) => Number(a.isDone) - Number(b.isDone) || a.task.id - b.task.id);
