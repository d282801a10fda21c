import { EHeadResType, ErrorCode } from '#enums';
import { GoodsService } from '#protocol/goods';
import type { Feature } from '#server/frame/Feature';
import { allow } from '#server/frame/Refusal';
import { dropExpiredGoods, pushGoods } from '#server/owned/goods';
import { pay, reward } from '#server/owned/things';
import { yieldOf } from '#server/owned/useItem';

export const goods: Feature = {
  serve(player) {
    player.service(GoodsService).on('UseGoods', ({ itemId, number, chooseIds }) => {
      const { content } = player.server;
      const item = content.itemTpl.getItem(itemId);
      allow(item !== null && number > 0, ErrorCode.ERROR_PARAMETER);
      dropExpiredGoods(player);
      pay(player, [{ type: EHeadResType.GOODS, itemId, number }]);
      reward(player, yieldOf(content, item, number, chooseIds));
    });
    return () => {
      dropExpiredGoods(player);
      pushGoods(player);
    };
  },
};
