import { MysticalTaskStatus } from '#app/General';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { FunctionOpenConditionDetectionStr } from '#core/opening/FunctionOpenConditionDetection';

export interface MysticalLevel {
  readonly tpl: tpl.MysticalDictTpl;
  readonly status: MysticalTaskStatus;
}

function statusOf(row: tpl.MysticalDictTpl): MysticalTaskStatus {
  const passed = dal.general.getCurrentMysticalLevel();
  if (row.stageId() > passed + 1 || !FunctionOpenConditionDetectionStr(row.condition() ?? ''))
    return MysticalTaskStatus.UNLOCK;
  return row.stageId() <= passed ? MysticalTaskStatus.PASS : MysticalTaskStatus.ACTIVE;
}

/** The one to challenge first, then those passed, then those locked. */
export const mysticalLevels = (): MysticalLevel[] =>
  dal.tploader.mysticalTpl
    .getAllMysticalTpl()
    .map(row => ({ tpl: row, status: statusOf(row) }))
    .sort((one, other) => one.status - other.status);
