import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { EWindowType } from '#enums';
import { WindowKit } from '#ui/kit/WindowKit';
import { choicesOf, NOT_CHOSEN } from './limitSlots';
import type { PrizeCell } from './MyselfGiftItem';

/** The server hears of the choices only when all are made. */
function storeChoice(giftId: number, slot: number, index: number): void {
  const { limitGifts } = dal.privilege;
  const chosen = limitGifts.limitMyselfIndexList.get(giftId);
  if (!chosen) return;
  chosen[slot] = index;
  if (limitGifts.getHasSelectAll(giftId)) limitGifts.UpdateTimeLimitGoodsRequest(giftId, chosen);
  else limitGifts.getLimitInfoUpdate.trigger();
}

function slotCell(giftId: number, slot: number, rewardList: readonly tpl.RewardInfo[]): PrizeCell {
  const selectIndex = dal.privilege.limitGifts.limitMyselfIndexList.get(giftId)?.[slot] ?? NOT_CHOSEN;
  const callback = (index: number) => storeChoice(giftId, slot, index);
  const choose = () =>
    WindowKit.instance.OpenWindow(EWindowType.MYSELF_SELECT_GIFT, { giftId, rewardList, selectIndex, callback });
  return { thing: rewardList[selectIndex], choose: rewardList.length > 1 ? choose : undefined };
}

/** A gift's fixed contents, or its slots as they are filled now. */
export function cellsOf(gift: tpl.LimitGiftShopTpl): PrizeCell[] {
  if (gift.count() === 0) return elements(gift, 'bagProps').map(thing => ({ thing }));
  return choicesOf(gift).flatMap((choices, slot) => (choices.length > 0 ? [slotCell(gift.id(), slot, choices)] : []));
}
