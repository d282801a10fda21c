import { Box, Component, Nested, prefab } from '#engine';
import type { WeekMonthGiftConfig } from '#protocol/privilege';
import { GIFT_ROW_HEIGHT, type GiftRow, giftRow } from '#ui/items/gifts/GiftRow';
import { storeOffer } from './gifts';

/** A plain gift for newcomers. Theirs have the discount in whole percent. */
export class ShangHangRookieItem extends Component {
  row!: GiftRow;

  updateView(gift: WeekMonthGiftConfig): void {
    this.row.show({ ...storeOffer(gift), discount: gift.rate });
  }
}

export const rookieItem = prefab(ShangHangRookieItem, f => (
  <Box width={584} height={GIFT_ROW_HEIGHT}>
    <Nested of={giftRow} bind={f.row} />
  </Box>
));
