import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import type { ItemIconParamsInfo } from '#config/values';
import { iconOf } from '#ui/items/icon';
import { markOfPrize } from '../rules';

/** A tier's first-finish prizes: received up to one mark, and claimable from there up to another. */
export const prizeIcons = (
  tier: tpl.ExerciseLandGroupTpl,
  scale: number,
  received: number,
  earned = 0,
): ItemIconParamsInfo[] =>
  elements(tier, 'firstReward').map((thing, index) => {
    const hadDraw = markOfPrize(index) <= received;
    const canDraw = !hadDraw && markOfPrize(index) <= earned;
    return iconOf(thing, { scale, canTouch: true, iconStatus: { hadDraw, canDraw } });
  });
