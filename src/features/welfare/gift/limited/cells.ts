import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { EWindowType } from '#enums';
import { choicesOf, NOT_CHOSEN } from '#features/shop/privilege/limitSlots';
import { WindowKit } from '#ui/kit/WindowKit';
import type { PrizeCell } from './MyselfGiftItem';

/** The server hears of the choices only when all are made. */
function storeChoice(giftId: number, slot: number, index: number): void {
  const { privilege } = dal;
  const chosen = privilege.limitMyselfIndexList.get(giftId);
  if (!chosen) return;
  chosen[slot] = index;
  if (privilege.getHasSelectAll(giftId)) privilege.UpdateTimeLimitGoodsRequest(giftId, chosen);
  else privilege.getLimitInfoUpdate.trigger();
}

function slotCell(giftId: number, slot: number, rewardList: readonly tpl.RewardInfo[]): PrizeCell {
  const selectIndex = dal.privilege.limitMyselfIndexList.get(giftId)?.[slot] ?? NOT_CHOSEN;
  const callback = (index: number) => storeChoice(giftId, slot, index);
  const choose = () =>
    WindowKit.instance.OpenWindow(EWindowType.MYSELF_SELECT_GIFT, { rewardList, selectIndex, callback });
  return { thing: rewardList[selectIndex], choose: rewardList.length > 1 ? choose : undefined };
}

/** A gift's fixed contents, or its slots as they are filled now. */
export function cellsOf(gift: tpl.LimitGiftShopTpl): PrizeCell[] {
  if (gift.count() === 0) return elements(gift, 'bagProps').map(thing => ({ thing }));
  return choicesOf(gift).flatMap((choices, slot) => (choices.length > 0 ? [slotCell(gift.id(), slot, choices)] : []));
}
