import { dal } from '#core/dal';
import { type RewardItem, resource } from '#core/text/rewards';
import type { NodePlace } from '../rules';

export interface Purchase extends NodePlace {
  readonly goodsId: number;
}

export function termsOf(goodsId: number): { ware: RewardItem; price: RewardItem; discount: number } {
  const row = dal.tploader.xuanYuanGoodsTpl.getTpl(goodsId);
  return {
    ware: { type: row.goodsType(), itemId: row.goodsID(), number: row.goodsNum() },
    price: resource(row.resType(), row.resNum()),
    discount: row.discount(),
  };
}
