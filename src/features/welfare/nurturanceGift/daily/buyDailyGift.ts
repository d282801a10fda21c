import { reportEvent } from '#app/http/reportEvent';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { EOtherRechargeType } from '#enums';
import { RechargeUtil } from '#features/shop/recharge/RechargeUtil';
import { DailyKind, DEAL_KINDS, isPaid } from '../rules';

export const priceOf = (gift: tpl.DailyGiftTpl) => dal.tploader.rechargePriceTpl.getTpl(gift.rechargeId());

/** A gift, a special, a bundle or a deal. Deals take no vouchers. */
export function buyDailyGift(gift: tpl.DailyGiftTpl): void {
  const price = priceOf(gift);
  if (isPaid(gift) && !price) {
    console.error(`Daily gift ${gift.id()} has no price`);
    return;
  }
  if (!isPaid(gift) && gift.type() === DailyKind.GIFT) reportEvent('Click_Daily_Rewards');
  RechargeUtil.instance.sendRechargeOtherRequest(
    price,
    { id: gift.id(), type: EOtherRechargeType.DAILY_GIFT },
    { skinVoucherCheck: !isPaid(gift) || DEAL_KINDS.includes(gift.type()) },
  );
}
