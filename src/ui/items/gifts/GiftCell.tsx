import { Box, Nested, prefab } from '#engine';
import { ListViewItem } from '#ui/kit/list';
import { GIFT_ROW_HEIGHT, type GiftOffer, type GiftRow, giftRow } from './GiftRow';

export class GiftCell extends ListViewItem<GiftOffer> {
  gift!: GiftRow;

  override OnInitItem(offers: readonly GiftOffer[]): void {
    this.gift.show(offers[this._index]);
  }
}

export const giftCellOfWidth = (width: number) =>
  prefab(GiftCell, f => (
    <Box width={width} height={GIFT_ROW_HEIGHT}>
      <Nested of={giftRow} bind={f.gift} width={width} />
    </Box>
  ));

/** For a `ListView<GiftOffer>` as wide as a full window's content. */
export const giftCell = giftCellOfWidth(584);
