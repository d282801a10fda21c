import { Locale } from '#core/text/Locale';
import { Box, Nested, prefab } from '#engine';
import { type EWeekMonthGiftType, EWindowType } from '#enums';
import type { WeekMonthGiftConfig as Gift } from '#protocol/privilege';
import { GIFT_ROW_HEIGHT, type GiftRow, giftRow } from '#ui/items/gifts/GiftRow';
import { Alert } from '#ui/kit/alert';
import { ListViewItem } from '#ui/kit/list';
import { WindowKit } from '#ui/kit/WindowKit';
import { buyStoreGift, priceOf, priceRowOf, purchasesLeft, storeOffer } from './gifts';

const DAILY_PRESENT = 9;

/** A gift that comes back with its day, week or month. The whole row takes the tap. */
export class ShangHangTimeLiBaoItem extends ListViewItem<Gift, EWeekMonthGiftType> {
  row!: GiftRow;
  private _tplInfo!: Gift;
  private _type!: EWeekMonthGiftType;

  override OnInitItem(gifts: readonly Gift[], type: EWeekMonthGiftType): void {
    this._tplInfo = gifts[this._index];
    this._type = type;
    this.row.show({ ...storeOffer(this._tplInfo), onBuy: () => this.onClickBuy() });
  }

  override handleTouchEnd(): void {
    this.onClickBuy();
  }

  private onClickBuy(): void {
    const gift = this._tplInfo;
    if (purchasesLeft(gift) === 0) Alert.show(Locale('shanghang_tips_soldOut'));
    else if (priceOf(gift) === 0) buyStoreGift(gift, { skinVoucherCheck: gift.id === DAILY_PRESENT });
    else {
      const data = { giftTplInfo: gift, chargeTplInfo: priceRowOf(gift) ?? null, giftType: this._type };
      WindowKit.instance.OpenWindow(EWindowType.SHANGHANG_POPUP, data);
    }
  }
}

export const timedGiftItem = prefab(ShangHangTimeLiBaoItem, f => (
  <Box width={584} height={GIFT_ROW_HEIGHT}>
    <Nested of={giftRow} bind={f.row} />
  </Box>
));
