import { Box, Nested, prefab } from '#engine';
import { GIFT_ROW_HEIGHT, type GiftOffer, type GiftRow, giftRow } from '#ui/items/gifts/index';
import { ListViewItem } from '#ui/kit/list';

export class SevenDayGoodsItem extends ListViewItem<GiftOffer> {
  gift!: GiftRow;

  override OnInitItem(offers: readonly GiftOffer[]): void {
    this.gift.show(offers[this._index]);
  }
}

export const goodsItem = prefab(SevenDayGoodsItem, f => (
  <Box width={584} height={GIFT_ROW_HEIGHT}>
    <Nested of={giftRow} bind={f.gift} />
  </Box>
));
