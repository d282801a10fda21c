import { dal } from '#core/dal';
import { Configure } from '#core/settings/Configure';

/** What a product costs, as players read it: "￥6". */
export function priceLabel(rechargeId: number): string {
  const price = dal.tploader.rechargePriceTpl.getTpl(rechargeId)?.price() ?? 0;
  return `${Configure.getPayIconStr(Configure.getPayType())}${price / 100}`;
}
