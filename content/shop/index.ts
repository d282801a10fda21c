import { EHeadResType as Res } from '#enums';
import type { Feature } from '../compiler/Feature';
import { contract, contractRule, privilegeRule } from './cards';
import { gmRule, gmVip } from './charters';
import { shopGoods } from './goods';
import { recharge, rechargePrice } from './prices';
import { shop } from './shops';
import { shopTexts } from './shopTexts';
import { vip, vipReward, vipRule } from './vip';
import { resway } from './ways';

/** Whatever is bought, and what those gain who buy much. */
export const shops: Feature = {
  shop,
  shopGoods,
  recharge,
  rechargePrice,
  vip,
  vipReward,
  vipRule,
  gmVip,
  gmRule,
  contract,
  contractRule,
  privilegeRule,
  resway,
  texts: { ...shopTexts },
  recoverResource: [
    // Fast idling.
    { id: 1, init: 1, max: 5, costType: Res.LING_SHI, price: [50, 80, 100, 150, 200] },
    // The golden hand.
    { id: 27, init: 1, max: 10, costType: Res.LING_SHI, price: [0, 10, 20, 20, 40, 40, 60, 80, 100] },
  ],
};
