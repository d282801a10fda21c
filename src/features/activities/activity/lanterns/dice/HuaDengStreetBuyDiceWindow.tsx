/*
 * Sells dice through a gift row, with an amount picker and a price that follows it. showRecord
 * runs for the record and works out how many can still be bought, then sets up the icon, the limit
 * text and the picker. The picker calls showPrice on each change, and the buy button relies on the
 * price shown there to check that the player can pay. After the purchase has been sent, the window
 * leaves without waiting for the result.
 */
import { space } from '#art/theme';
import type { tpl } from '#config/schema';
import { LocaleFormat } from '#core/text/Locale';
import { Column, type Label, Nested, prefab } from '#engine';
import { EGuiGuFreelyGiftType } from '#enums';
import { Costs, type ItemCostList } from '#ui/items/costs';
import { Icon, type ItemIcon, iconOf } from '#ui/items/icon';
import type { MeskButton } from '#ui/kit/button/MeskButton';
import { Inset, Popup, PrimaryButton, Text } from '#ui/kit/look';
import { type AmountTool, amountTool } from '#ui/kit/widgets';
import { buyGift, passOf } from '../../lists';
import type { WitchAdventureActivityInfo } from '../../records';
import { StreetWindow } from '../StreetWindow';

/** At once, where the row sets no cap. */
const MOST_DICE = 99;

/** Sells dice, as many at once as the cap leaves. */
export class HuaDengStreetBuyDiceWindow extends StreetWindow {
  shopIcon!: ItemIcon;
  limitText!: Label;
  amountTool!: AmountTool;
  price!: ItemCostList;
  buyBtn!: MeskButton;

  private get gift(): tpl.GuiGuFreelyGift {
    return passOf(this.record.actId, EGuiGuFreelyGiftType.STREET_DICE);
  }

  protected showRecord(record: WitchAdventureActivityInfo): void {
    const { gift } = this;
    const cap = Number(gift.limit());
    // A negative limit means no cap, and then MOST_DICE bounds a single purchase. With a cap of 10
    // and 7 bought, 3 are left; if more were bought than the cap allows, the result stays at 0.
    const left = cap < 0 ? MOST_DICE : Math.max(cap - record.timesBought(gift.giftId()), 0);
    this.shopIcon.updateView(iconOf(gift.giftReward(0)!, { canTouch: true }));
    this.limitText.text = cap < 0 ? '' : LocaleFormat('huaDengStreet.diceLeft', left, cap);
    this.buyBtn.grayscale = left === 0;
    // Keeps the player's amount over a refresh as far as it still fits: 5 chosen with 3 left
    // becomes 3. The lower bound is applied last, so the picker shows 1 even when nothing is left.
    const currentAmount = Math.max(Math.min(this.amountTool.currentAmount, left), 1);
    this.amountTool.setData({ currentAmount, max: left, onClick: amount => this.showPrice(amount) });
    // The picker's callback reports changes, so the first price is drawn here.
    this.showPrice(currentAmount);
  }

  onClick_BtnBuy(): void {
    // Checks the cost last passed to updateView, so the price has to be redrawn with each change
    // of amount, or the check would be for another sum than the purchase.
    if (!this.price.checkCostEnough(true)) return;
    buyGift(this.gift, { num: this.amountTool.currentAmount });
    this.leave();
  }

  private showPrice(amount: number): void {
    // The gift row must have a first recharge item, which is the price of one unit. At 20 each, 3
    // dice cost 60.
    const cost = this.gift.rechargeItems(0)!;
    this.price.updateView([{ type: cost.type(), itemId: cost.id(), number: amount * cost.num() }]);
  }
}

export default prefab(HuaDengStreetBuyDiceWindow, f => (
  <Popup title="#huaDengStreet.buyDice">
    <Inset align="center">
      <Icon bind={f.shopIcon} scale={0.7} />
      <Text name="Left" bind={f.limitText} size="small" tone="soft" />
    </Inset>
    <Column gap={space.medium} align="center">
      <Nested of={amountTool} bind={f.amountTool} />
      <Costs name="Price" bind={f.price} look="price" />
      <PrimaryButton name="BtnBuy" bind={f.buyBtn} text="#huaDengStreet.buy" />
    </Column>
  </Popup>
));
