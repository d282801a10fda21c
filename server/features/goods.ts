import { EHeadResType, ErrorCode } from '#enums';
import { GoodsService } from '#protocol/goods';
import type { Feature } from '../frame/GameServer';
import { allow } from '../frame/Refusal';
import { dropExpiredGoods, pushGoods } from '../owned/goods';
import { pay, reward } from '../owned/things';
import { yieldOf } from '../owned/useItem';

export const goods: Feature = player => {
  player.service(GoodsService).on('UseGoods', ({ itemId, number, chooseIds }) => {
    const { content } = player.server;
    const item = content.table('item').find(itemId);
    allow(item !== null && number > 0, ErrorCode.ERROR_PARAMETER);
    dropExpiredGoods(player);
    pay(player, [{ type: EHeadResType.GOODS, itemId, number }]);
    reward(player, yieldOf(content, item, number, chooseIds));
  });
  return () => {
    dropExpiredGoods(player);
    pushGoods(player);
  };
};
