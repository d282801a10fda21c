import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { EShopType } from '#enums';
import type { ShopEntry } from '#features/shop/shops/Shop';

/** Goods whose first or last stage is unknown are never offered. */
function isOffered(goods: tpl.ShopGoodsTpl): boolean {
  const stage = Math.max(dal.fight.stageId, 1);
  const [first, last] = [goods.beginStage(), goods.endStage()];
  const exists = (id: number) => dal.tploader.stageDataTpl.getStageDataTpl(id) !== null;
  return exists(first) && exists(last) && first <= stage && stage <= last;
}

/** The goods for the player's stage, by their places; of two at one place the later. */
export function offers(): ShopEntry[] {
  const offered = dal.shop.getEntries(EShopType.GUILD).filter(({ shopTpl }) => isOffered(shopTpl));
  return [...new Map(offered.map(entry => [entry.shopTpl.goodsPos(), entry])).values()];
}
