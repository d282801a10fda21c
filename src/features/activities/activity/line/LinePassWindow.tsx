import { Locale, LocaleDesc } from '#core/text/Locale';
import { Fill, Nested, prefab } from '#engine';
import { type OfferSheet, offerSheet } from '#ui/items/lines';
import { ActivityPopup } from '../frame/ActivityPopup';
import { buyGift, priceOf } from '../lists/buying';
import type { LinePassData } from './PaidLine';

/** Sells the paid line of login days or of a track. */
export class LinePassWindow extends ActivityPopup<LinePassData> {
  sheet!: OfferSheet;

  protected get runId(): number {
    return this.initData.pass.activityId();
  }

  protected override start(): void {
    const { pass, picture, pitch, ...sums } = this.initData;
    this.sheet.show({
      ...sums,
      title: LocaleDesc(pass.name()),
      picture: picture(),
      pitch: Locale(pitch),
      price: priceOf(pass),
      onBuy: () => buyGift(pass, { onSent: () => this.leave() }),
    });
  }
}

export default prefab(LinePassWindow, f => (
  <Fill>
    <Nested of={offerSheet} bind={f.sheet} />
  </Fill>
));
