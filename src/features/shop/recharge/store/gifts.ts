import { dal } from '#core/dal';
import { FunctionOpenConditionDetectionStr } from '#core/opening/FunctionOpenConditionDetection';
import { PathConfig } from '#core/PathConfig';
import { Locale } from '#core/text/Locale';
import { parseRewardItemList } from '#core/text/rewards';
import { EOtherRechargeType, type EWeekMonthGiftType } from '#enums';
import type { WeekMonthGiftConfig as Gift } from '#protocol/privilege';
import { type GiftOffer, supplyOf } from '#ui/items/gifts/GiftRow';
import { NO_CONDITION } from '../../privilege/storeRules';
import { type RechargeRequestOptions, RechargeUtil } from '../RechargeUtil';

/** The gifts of a kind whose condition the player meets. */
export const availableGifts = (kind: EWeekMonthGiftType): Gift[] =>
  dal.privilege
    .getTplListByType(kind)
    .filter(({ limit }) => limit === NO_CONDITION || FunctionOpenConditionDetectionStr(limit));

export const priceRowOf = (gift: Gift) => dal.tploader.rechargePriceTpl.getTpl(gift.rechargeId);

/** In currency units. The gift's own price counts where the table has none. */
export const priceOf = (gift: Gift): number =>
  (priceRowOf(gift)?.price() ?? 0) / 100 || Math.max(Number(gift.price), 0);

export const purchasesLeft = (gift: Gift): number => Math.max(gift.payNum - dal.privilege.getBuyNum(gift.id), 0);

export function buyStoreGift(gift: Gift, options?: RechargeRequestOptions): void {
  const info = { id: gift.id, type: EOtherRechargeType.STORE_GIFT };
  RechargeUtil.instance.sendRechargeOtherRequest(priceRowOf(gift), info, options);
}

/** A gift as the gift row shows it. Only the tower's may be without a limit. */
export const storeOffer = (gift: Gift, isLimited = true): GiftOffer => ({
  title: Locale(gift.name),
  picture: PathConfig.Img_ItemIcon.setValues(gift.icon),
  things: parseRewardItemList(gift.rewards),
  price: priceOf(gift),
  discount: gift.rate / 100,
  ...supplyOf(dal.privilege.getBuyNum(gift.id), gift.payNum, isLimited),
  onBuy: () => buyStoreGift(gift),
});
