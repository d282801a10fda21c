import { dal } from '#core/dal';
import { SystemFunctionIdDefine as System } from '#enums';
import { isFunctionOpen } from '#ui/kit/nav';

/** Whether the day's VIP score, or the gift of a level that was reached, waits. */
export function hasVipReward(): boolean {
  const { recharge, session, tploader } = dal;
  if (!(recharge.getVipScoreData() ?? session.playerInfo)?.vipScoreRec) return true;
  const collected = recharge.getVipRechargeIds();
  for (let level = 0; level <= recharge.getVipLevel(); level++) {
    const gift = tploader.vipRewardTpl.getVipRewardTpl(level);
    if (!gift || !collected.includes(gift.id())) return true;
  }
  return false;
}

/** Whether the next use of the golden hand costs nothing. */
export const isGoldHandFree = (): boolean => dal.res.goldHandOffer.price === 0 && isFunctionOpen(System.WELFARE);
