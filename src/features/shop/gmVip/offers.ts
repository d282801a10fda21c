import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { EOtherRechargeType } from '#enums';
import { RechargeUtil } from '../recharge/RechargeUtil';
import { LAST_TIER, tierAfter } from './tiers';

/** The highest tier that the player holds; 0 for none. */
export const heldTier = (): number => dal.privilege.gmVip.gmVipInfo?.level ?? 0;

/** The row that sells all tiers above the player's at once. There is none before the first tier and after the last. */
export function packageRow(): tpl.GmVipTpl | undefined {
  const { gmVipTpl } = dal.tploader;
  const next = tierAfter(heldTier());
  const row = next === LAST_TIER ? gmVipTpl.getTpl(next) : gmVipTpl.getTplByPackageBuy(`${next},${LAST_TIER}`);
  return row?.id() ? row : undefined;
}

/** Buys a tier or a package. Vouchers pay for neither. */
export function buyCharter(row: tpl.GmVipTpl): void {
  const price = dal.tploader.rechargePriceTpl.getTpl(row.rechargeId());
  const request = { id: row.id(), type: EOtherRechargeType.GM_VIP };
  RechargeUtil.instance.sendRechargeOtherRequest(price, request, { skinVoucherCheck: true });
}
