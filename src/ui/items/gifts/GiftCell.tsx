import { Box, Nested, prefab } from '#engine';
import { ListViewItem } from '#ui/kit/list';
import { GIFT_ROW_HEIGHT, type GiftOffer, type GiftRow, giftRow } from './GiftRow';

export class GiftCell extends ListViewItem<GiftOffer> {
  gift!: GiftRow;

  override OnInitItem(offers: readonly GiftOffer[]): void {
    this.gift.show(offers[this._index]);
  }
}

/** For a `ListView<GiftOffer>` as wide as a full window's content. */
export const giftCell = prefab(GiftCell, f => (
  <Box width={584} height={GIFT_ROW_HEIGHT}>
    <Nested of={giftRow} bind={f.gift} />
  </Box>
));
