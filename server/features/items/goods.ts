import { inMilliseconds } from '#core/time/units';
import { GoodsService } from '#protocol/goods';
import { playerExpiry } from '#server/calendar/moments';
import { countCards } from '#server/features/shop/charter';
import type { Feature } from '#server/frame/Feature';
import { bag, dropExpiredGoods, pushGoods } from '#server/owned/goods';
import { useItem } from '#server/owned/useItem';

const limitedProps = playerExpiry(
  'limitedProps',
  player => Object.values(bag(player)).map(({ endTime }) => inMilliseconds(endTime)),
  dropExpiredGoods,
);

export const goods: Feature = {
  playerMoments: () => [limitedProps],

  serve(player) {
    player.service(GoodsService).on('UseGoods', ({ itemId, number, chooseIds }) => {
      countCards(player, itemId, number);
      useItem(player, itemId, number, chooseIds);
    });
    return () => {
      dropExpiredGoods(player);
      limitedProps.watch(player);
      pushGoods(player);
    };
  },
};
