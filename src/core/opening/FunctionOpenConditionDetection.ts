import { dal } from '../dal';
import { Locale } from '../text/Locale';
import { checkCondition, type Verdict } from './conditions';
import { ownStanding } from './ownStanding';
import { decide, isTextMet } from './rules';

/** Whether a function is open for the player. With `tips` the message says in a sentence what is missing. */
export function FunctionOpenConditionDetection(functionId: number, tips = false, serverSwitchId = 0): Verdict {
  const byServer = dal.serverFunction.getFunctionInfo(serverSwitchId || functionId);
  if (byServer && !byServer.open) return { isOpen: false, message: Locale('base_lock_fucntion') };

  const { condition1, condition2 } = dal.tploader.functionOpenTpl.getOpenCondition(functionId);
  const [all, any] = [condition1, condition2].map(conditions =>
    (conditions ?? []).map(one => checkCondition(one.type(), one.value(), one.value2(), tips)),
  );
  return decide(all, any, one => one.message !== '') ?? { isOpen: true, message: '' };
}

/** Whether the conditions in a row's text hold for the player. */
export const FunctionOpenConditionDetectionStr = (text: string): boolean => isTextMet(text, ownStanding, dal.tploader);

export const FunctionOpenConditionDetectionMore = (text: string): Verdict => ({
  isOpen: FunctionOpenConditionDetectionStr(text),
  message: '',
});
