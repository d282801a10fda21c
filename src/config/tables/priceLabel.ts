import { dal } from '#core/dal';
import { Configure } from '#core/settings/Configure';

/**
 * Money as players read it: "￥6" and "$6.00". Hundredths are the smallest unit; what the product of two fractions adds
 * to them is an error.
 */
export function priceText(units: number): string {
  const sign = Configure.getPayIconStr(Configure.getPayType());
  const text = units.toFixed(2);
  return sign + (sign === '$' ? text : Number(text));
}

/** What a product costs. */
export const priceLabel = (rechargeId: number): string =>
  priceText((dal.tploader.rechargePriceTpl.getTpl(rechargeId)?.price() ?? 0) / 100);
