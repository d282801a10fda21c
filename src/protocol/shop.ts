/*
 * Carries the shops, their refreshes and purchases from them. The one-key purchase 4868 has no
 * reply under its own number.
 */
import { int32, list, message, milliseconds, service } from './wire';

export class ShopGoodsInfo extends message({
  id: int32,
  /** Times bought. */
  number: int32,
  discount: int32,
}) {}

export class ShopInfo extends message({
  shopId: int32,
  items: list(ShopGoodsInfo),
  /** When the shop refreshes. */
  nextTime: milliseconds,
  /** Refreshes that the player has made today. */
  flushTimes: int32,
}) {}

/**
 * `number` is a total that replaces the stored count: after 3 earlier purchases, a reply of 5
 * means 5 in all, not 8.
 */
export class BuyGoodsResponse extends message({
  id: int32,
  discount: int32,
  /** Times bought by now. */
  number: int32,
}) {}

export class ShopService extends service('ShopService', {
  send: {
    GetShopRequest: [4865, {}, 'repeatable'],
    FlushShopRequest: [4866, { shopId: int32 }],
    BuyGoodsRequest: [4867, { id: int32, number: int32 }],
    OneKeyBuyGoodsRequest: [4868, { shopId: int32 }],
  },
  on: {
    GetShopMsg: [4865, { infos: list(ShopInfo) }],
    FlushShopResponse: [4866, { info: ShopInfo }],
    BuyGoodsResponse: [4867, BuyGoodsResponse],
  },
}) {}
