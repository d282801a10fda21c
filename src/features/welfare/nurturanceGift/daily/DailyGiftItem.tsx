import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Box, Nested, prefab } from '#engine';
import { GIFT_ROW_HEIGHT, type GiftRow, giftRow } from '#ui/items/gifts/index';
import { ListViewItem } from '#ui/kit/list';
import { buyDailyGift, priceOf } from './buyDailyGift';

export class DailyGiftItem extends ListViewItem<tpl.DailyGiftTpl> {
  row!: GiftRow;

  override OnInitItem(gifts: readonly tpl.DailyGiftTpl[]): void {
    const gift = gifts[this._index];
    this.row.show({
      title: Locale(gift.name()),
      things: elements(gift, 'reward'),
      price: priceOf(gift),
      bought: dal.nurturanceGift.timesBought(gift),
      limit: gift.limit(),
      onBuy: () => buyDailyGift(gift),
    });
  }
}

export const dailyGiftItem = prefab(DailyGiftItem, f => (
  <Box width={584} height={GIFT_ROW_HEIGHT}>
    <Nested of={giftRow} bind={f.row} />
  </Box>
));
