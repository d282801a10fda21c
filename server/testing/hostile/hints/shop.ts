import { EOtherRechargeType, EShopType } from '#enums';
import { FIRST_TIER } from '#features/shop/gmVip/tiers';
import { haveBought } from '#server/features/shop/purchases/haveBought';
import type { Hints } from '../Hints';

export const hints: Hints = {
  fair: {
    BuyGoodsRequest: ({ server }) => ({
      id: server.content.shopGoodsTpl.getGoodsList(EShopType.LING_SHI)[0].id(),
      number: 1,
    }),
    FlushShopRequest: () => ({ shopId: EShopType.LING_SHI }),
    OneKeyBuyGoodsRequest(player) {
      haveBought(player, EOtherRechargeType.GM_VIP, FIRST_TIER);
      return { shopId: EShopType.GM_VIP_0 };
    },
  },
};
