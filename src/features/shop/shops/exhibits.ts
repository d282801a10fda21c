import { firstId } from '#content/ids';
import { EHeadResType, EShopBuyType, EShopType, EWindowType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { buyGoods } from '#server/features/shop/shops';
import { traveller } from '#server/progress/Progress';
import { WindowKit } from '#ui/kit/WindowKit';

/** By its place in the shop that takes spirit stones, from 1. */
const jadeGoods = (place: number) => firstId.shop + 1000 * EShopType.LING_SHI + place;

const openPurchase = (buyType: EShopBuyType, resId: number) => () =>
  WindowKit.instance.OpenWindow(EWindowType.SHOP_BUY, { buyType, resId });

export const exhibits: Exhibits = {
  ShopLocked: {
    as: traveller,
    prepare: player => buyGoods(player, jadeGoods(3), 10),
    open: () => WindowKit.instance.OpenWindow(EWindowType.SHOP),
  },
  ShopOfLuck: () => WindowKit.instance.OpenWindow(EWindowType.SHOP, { shopId: EShopType.QI_YUN }),
  ShopOfSect: () => WindowKit.instance.OpenWindow(EWindowType.SHOP, { shopId: EShopType.ZONG_MEN }),
  ShopOfSeats: () => WindowKit.instance.OpenWindow(EWindowType.SHOP, { shopId: EShopType.HUANG_JIN }),
  SHOP_BUY: { open: openPurchase(EShopBuyType.SHOP_GOODS_NUM, jadeGoods(1)), taps: ['AddOne'] },
  ShopBuyGift: openPurchase(EShopBuyType.SHOP_GOODS_NUM, jadeGoods(13)),
  ShopBuyLocked: { as: traveller, open: openPurchase(EShopBuyType.SHOP_GOODS_NUM, jadeGoods(9)) },
  ShopBuyResource: openPurchase(EShopBuyType.RES_NUM, EHeadResType.CHALLENGE_RES),
};
