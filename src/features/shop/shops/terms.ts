import type { tpl } from '#config/schema';
import { parseRewardItemList, type RewardItem } from '#core/text/rewards';

// What the rows of the shops say, read alike by client and server.

/** `unlockType` of goods; any other never locks. */
export enum GoodsLock {
  STAGE = 1,
  CLIMB = 2,
  GUILD = 4,
}

/** With this `stageType`, `beginStage` and `endStage` count days since registration. */
export const BY_DAYS = 7;

const WHOLE = 10_000;

export const wareOf = (goods: tpl.ShopGoodsTpl, count = 1): RewardItem => ({
  type: goods.goodsType(),
  itemId: goods.goodsId(),
  number: goods.goodsNum() * count,
});

/** The discount is taken off already. */
export const priceOf = (goods: tpl.ShopGoodsTpl, count = 1): RewardItem => ({
  type: goods.resType(),
  itemId: goods.resId(),
  number: goods.resNum() * count,
});

export interface Discount {
  readonly percentOff: number;
  readonly fullPrice: number;
}

/** The discount on this number of purchases; undefined for goods without one. */
export function discountOf(goods: tpl.ShopGoodsTpl, count = 1): Discount | undefined {
  const off = Number(goods.discountStr()?.split('_')[0]);
  if (!(off > 0 && off < WHOLE)) return undefined;
  return { percentOff: Math.ceil(off / 100), fullPrice: Math.ceil((goods.resNum() * count * WHOLE) / (WHOLE - off)) };
}

/** The price of the next refresh after this number of them today; undefined while it is free. */
export function refreshPrice(shop: tpl.ShopTpl, refreshes: number): RewardItem | undefined {
  const paid = refreshes - shop.flushNum();
  const prices = parseRewardItemList(shop.flushPrice() ?? '');
  return paid < 0 ? undefined : prices[Math.min(paid, prices.length - 1)];
}
