import type { EFunctionOpenType } from '#enums';
import { models } from '../models';
import { Locale } from '../text/Locale';
import { checkCondition, type Verdict } from './conditions';

/** Whether a function is open for the player. With `tips` the message says in a sentence what is missing. */
export function FunctionOpenConditionDetection(functionId: number, tips = false, serverSwitchId = 0): Verdict {
  const byServer = models.serverFunction.getFunctionInfo(serverSwitchId || functionId);
  if (byServer && !byServer.open) return { isOpen: false, message: Locale('base_lock_fucntion') };

  const { condition1, condition2 } = models.tploader.functionOpenTpl.getOpenCondition(functionId);
  const [all, any] = [condition1, condition2].map(conditions =>
    (conditions ?? []).map(one => checkCondition(one.type(), one.value(), one.value2(), tips)),
  );
  // Of the second list one is enough, whatever the first one says; those without a word to the player do not count.
  const spoken = any.filter(one => one.message !== '');
  const decisive = spoken.find(one => one.isOpen) ?? spoken.at(-1) ?? all.find(one => !one.isOpen);
  return decisive ?? { isOpen: true, message: '' };
}

/** Conditions of a table's row, "kind_value_value2": one of those joined by "|", or all of those joined by "&". */
export function FunctionOpenConditionDetectionStr(text: string): boolean {
  const holds = (part: string) => {
    const [type, value = 0, value2 = 0] = part.split('_').map(Number);
    return checkCondition(type as EFunctionOpenType, value, value2).isOpen;
  };
  return text.includes('|') ? text.split('|').some(holds) : text.split('&').every(holds);
}

export const FunctionOpenConditionDetectionMore = (text: string): Verdict => ({
  isOpen: FunctionOpenConditionDetectionStr(text),
  message: '',
});
