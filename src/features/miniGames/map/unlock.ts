import { dal } from '#core/dal';
import { FunctionOpenConditionDetectionStr } from '#core/opening/FunctionOpenConditionDetection';
import { Locale } from '#core/text/Locale';
import { campaignStageOf } from '../rules';

/** The row of a stage or of a chapter. */
interface Conditional {
  condition(): string | null;
}

export function isUnlocked(row: Conditional): boolean {
  const condition = row.condition();
  return !condition || FunctionOpenConditionDetectionStr(condition);
}

/** Empty where it waits for something else than the campaign. */
export function unlockTip(row: Conditional): string {
  const stage = dal.tploader.stageDataTpl.getStageDataTpl(campaignStageOf(row.condition()) ?? 0);
  return stage ? `${stage.stagename()}${Locale('common_unlock')}` : '';
}
