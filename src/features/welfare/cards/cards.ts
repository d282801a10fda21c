import { dal } from '#core/dal';
import { PRIVILEGE_CARD } from '#core/opening/privilegeCard';
import { EOtherRechargeType } from '#enums';
import { RechargeUtil } from '#features/shop/recharge/RechargeUtil';

export const CardId = { MONTH: 201, SUPER_MONTH: 202, LIFETIME: 203, PRIVILEGE: PRIVILEGE_CARD } as const;
export type CardId = (typeof CardId)[keyof typeof CardId];

const NEVER = -1;

export const contractOf = (id: CardId) => dal.tploader.contractTpl.getContractTplById(id)!;

export const priceOf = (id: CardId) => dal.tploader.rechargePriceTpl.getTpl(contractOf(id).recharge());

/** Undefined for a card that was never held; it may lie in the past. */
export function endTimeOf(id: CardId): number | undefined {
  const card = dal.recharge.getPassCardInfo(id);
  return card && card.beginTime !== NEVER ? card.endTime : undefined;
}

export function buyCard(id: CardId): void {
  RechargeUtil.instance.sendRechargeOtherRequest(priceOf(id), { id, type: EOtherRechargeType.CARD });
}
