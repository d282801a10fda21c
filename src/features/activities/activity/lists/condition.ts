import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { checkCondition, type Verdict } from '#core/opening/conditions';

/** Nothing for a gift without a condition. Only the first one counts. */
export function conditionOf(gift: tpl.GuiGuFreelyGift): Verdict | undefined {
  const condition = elements(gift, 'condition').at(0);
  return condition && checkCondition(condition.type(), condition.value(), condition.value2(), true);
}
