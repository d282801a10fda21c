import { space } from '#art/theme';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { countDown } from '#core/time/countDown';
import { countdownText } from '#core/time/FormatTimeString';
import { Column, type Label, Nested, prefab, type Timer } from '#engine';
import { type PriceTag, priceTag } from '#ui/items/costs/PriceTag';
import { iconOf } from '#ui/items/icon';
import { ConfirmWindow } from '#ui/kit/alert';
import type { MeskButton } from '#ui/kit/button/MeskButton';
import { ListRow, SmallPrimaryButton, Text } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { refreshPrice } from '../terms';

/** When a shop is filled again, and the button that fills it at once. */
export class ShopRefreshBar extends UIBasePanel {
  countDown!: Label;
  LabelTime!: Label;
  LabelFree!: Label;
  price!: PriceTag;
  BtnRefresh!: MeskButton;
  private _shop!: tpl.ShopTpl;
  private _timer: Timer | undefined;

  show(shop: tpl.ShopTpl): void {
    this._shop = shop;
    this.showTime();
    const left = shop.flushMax() - this.refreshes;
    const price = refreshPrice(shop, this.refreshes);
    this.BtnRefresh.node.active = this.LabelTime.node.active = shop.flushMax() > 0;
    this.BtnRefresh.grayscale = left <= 0 || !this.hasGaps;
    this.LabelTime.text = LocaleFormat('shop.refreshesLeft', left, shop.flushMax());
    this.LabelFree.node.active = left > 0 && !price;
    this.price.node.active = left > 0 && price !== undefined;
    if (price) this.price.show(price);
  }

  onClick_BtnRefresh(): void {
    const shopId = this._shop.id();
    const refresh = () => dal.shop.FlushShopRequest({ shopId });
    const price = refreshPrice(this._shop, this.refreshes);
    if (!price) {
      refresh();
      return;
    }
    const cost = iconOf(price);
    if (!dal.user.purse.checkCostEnough([cost], true)) return;
    ConfirmWindow.open({ content: LocaleFormat('shop.refreshQuestion', cost.amount, cost.name), onOK: refresh });
  }

  private get refreshes(): number {
    return dal.shop.getShopInfoByShopId(this._shop.id())?.flushTimes ?? 0;
  }

  /** Whether anything was bought that a refresh brings back. */
  private get hasGaps(): boolean {
    const entries = dal.shop.getEntries(this._shop.id());
    return entries.some(({ shopItemInfo, shopTpl }) => shopItemInfo.number > 0 && !shopTpl.lifetime());
  }

  private showTime(): void {
    const nextTime = dal.shop.getShopInfoByShopId(this._shop.id())?.nextTime ?? 0;
    this._timer?.stop();
    this.countDown.text = Locale('shop.neverRestocked');
    if (nextTime === 0) return;
    this._timer = countDown(this, nextTime, left => {
      this.countDown.text = LocaleFormat('shop.restockedIn', countdownText(left));
    });
  }
}

export const refreshBar = prefab(ShopRefreshBar, f => (
  <ListRow height={84} gap={space.small}>
    <Column grow={1}>
      <Text name="Restock" bind={f.countDown} size="small" bold={true} />
      <Text bind={f.LabelTime} size="small" tone="soft" />
    </Column>
    <Text bind={f.LabelFree} text="#common_free" tone="jade" bold={true} />
    <Nested of={priceTag} bind={f.price} />
    <SmallPrimaryButton name="BtnRefresh" bind={f.BtnRefresh} text="#shop.refresh" />
  </ListRow>
));
