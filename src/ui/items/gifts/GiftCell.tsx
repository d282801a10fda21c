import { Box, Nested, prefab } from '#engine';
import { FillsColumn } from '#ui/kit/adapt';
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
    <Box width={width} height={GIFT_ROW_HEIGHT} add={<FillsColumn />}>
      <Nested of={giftRow} bind={f.gift} left={0} right={0} />
    </Box>
  ));

/** For a `ListView<GiftOffer>` as wide as a full window's content. */
export const giftCell = giftCellOfWidth(584);
