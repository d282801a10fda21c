import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { type EGuiGuFreelyGiftType, EOtherRechargeType } from '#enums';
import { RechargeUtil } from '#features/shop/recharge/RechargeUtil';

type Gift = tpl.GuiGuFreelyGift;

/** Nothing for a gift that is free or paid in things. */
export function priceOf(gift: Gift): tpl.RechargePriceTpl | undefined {
  const costsMoney = gift.rechargeItemsLength() === 0 && gift.rechargeId() > 0;
  return (costsMoney && dal.tploader.rechargePriceTpl.getTpl(gift.rechargeId())) || undefined;
}

/** A pass is the first gift of its type. */
export const passOf = (actId: number, type: EGuiGuFreelyGiftType): Gift =>
  dal.tploader.guiGuFreelyGiftTpl.getTplForTypeActId(actId, type)[0];

interface Order {
  readonly num?: number;
  /** The request is on its way; whether it is paid, only the record tells. */
  readonly onSent?: () => void;
}

/** Buys a gift or a pass, whatever it is paid with. */
export function buyGift(gift: Gift, { num, onSent }: Order = {}): void {
  const price = priceOf(gift);
  const request = { id: gift.giftId(), type: EOtherRechargeType.ACTIVITY_GIFT, actId: gift.activityId(), num };
  RechargeUtil.instance.sendRechargeOtherRequest(price, request, { skinVoucherCheck: !price, successCallBack: onSent });
}
