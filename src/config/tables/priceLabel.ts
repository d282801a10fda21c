import { dal } from '#core/dal';
import { Configure } from '#core/settings/Configure';

/**
 * Money as players read it: "￥6". Hundredths are the smallest unit; what the product of two fractions adds to them is
 * an error.
 */
export const priceText = (units: number): string =>
  Configure.getPayIconStr(Configure.getPayType()) + Number(units.toFixed(2));

/** What a product costs. */
export const priceLabel = (rechargeId: number): string =>
  priceText((dal.tploader.rechargePriceTpl.getTpl(rechargeId)?.price() ?? 0) / 100);
