import { space } from '#art/theme';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { priceLabel, priceText } from '#config/tables/priceLabel';
import { LocaleFormat } from '#core/text/Locale';
import { sumOfRows } from '#core/text/rewards';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Column, type Label, type Node, prefab, Row, Sprite } from '#engine';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { Popup, PrimaryButton, Strike, Text, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { art } from './art';
import { buyCharter, heldTier, packageRow } from './offers';
import { TIERS, tierNumber } from './tiers';

const smallCharter = prefab(Sprite, () => <Sprite width={130} height={130} />);

/** Sells all tiers above the player's as one package. */
export class GmVipBuyTipsWindow extends UIBaseWindow {
  charters!: Node;
  tipsLabel!: Label;
  gift!: RewardRow;
  originPrice!: Node;
  originPriceLabel!: Label;
  priceLabel!: Label;
  private _gmVipTpl: tpl.GmVipTpl | undefined;

  protected override initView(): void {
    const row = packageRow();
    this._gmVipTpl = row;
    if (!row) return;
    const numbers = TIERS.filter(tier => tier > heldTier()).map(tierNumber);
    const range = numbers.length > 1 ? `${numbers[0]}-${numbers.at(-1)}` : numbers[0];
    UpdateLayoutItemList(this.charters, smallCharter, numbers, (node, number) => {
      node.getComponent(Sprite)!.picture = art.charter(number);
    });
    this.tipsLabel.text = LocaleFormat('gmVip.main.oneKeyBuy.tips', range);
    this.gift.show(sumOfRows(elements(row, 'rewards')));
    this.originPrice.active = row.price() > 0;
    this.originPriceLabel.text = priceText(row.price());
    this.priceLabel.text = priceLabel(row.rechargeId());
  }

  onClick_BtnBuy(): void {
    if (!this._gmVipTpl) return;
    buyCharter(this._gmVipTpl);
    this.close();
  }
}

export default prefab(GmVipBuyTipsWindow, f => (
  <Popup title="#gmVip.main.oneKeyBuy">
    <Row bindNode={f.charters} gap={-42} justify="center" />
    <Text name="Range" bind={f.tipsLabel} align="center" />
    <Column align="center" gap={space.small}>
      <Rewards bind={f.gift} />
      <Row name="Price" gap={space.small}>
        <Row bindNode={f.originPrice}>
          <Text bind={f.originPriceLabel} tone="soft" wrap={false} />
          <Strike />
        </Row>
        <Title bind={f.priceLabel} tone="cinnabar" wrap={false} />
      </Row>
      <PrimaryButton name="BtnBuy" text="#shop.buy" />
    </Column>
  </Popup>
));
