import { GoodsService } from '#protocol/goods';
import type { Feature } from '#server/frame/Feature';
import { dropExpiredGoods, pushGoods } from '#server/owned/goods';
import { useItem } from '#server/owned/useItem';

export const goods: Feature = {
  serve(player) {
    player
      .service(GoodsService)
      .on('UseGoods', ({ itemId, number, chooseIds }) => useItem(player, itemId, number, chooseIds));
    return () => {
      dropExpiredGoods(player);
      pushGoods(player);
    };
  },
};
