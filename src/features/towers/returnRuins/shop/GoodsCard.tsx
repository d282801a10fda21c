import { piece } from '#art/pieces';
import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { resource } from '#core/text/rewards';
import { Column, type Label, Nested, type Node, prefab, Sprite } from '#engine';
import type { ReturnRuinsGoodsInfo } from '#protocol/returnRuins';
import { type PriceTag, priceTag } from '#ui/items/costs/PriceTag';
import { Icon, type ItemIcon, iconOf } from '#ui/items/icon';
import type { MeskButton } from '#ui/kit/button/MeskButton';
import { ListViewItem } from '#ui/kit/list';
import { SmallPrimaryButton, Tag, Text } from '#ui/kit/look';
import { formerPrice } from '../rules';

/** A good of the ruins' shop, in the list and in the popup of new goods. It is bought one piece at a time. */
export class ReturnRuinsShopListItem extends ListViewItem<ReturnRuinsGoodsInfo> {
  icon!: ItemIcon;
  nameLabel!: Label;
  leftLabel!: Label;
  discount!: Node;
  discountLabel!: Label;
  price!: PriceTag;
  buyBtn!: MeskButton;

  override OnInitItem(goods: readonly ReturnRuinsGoodsInfo[]): void {
    const { id, configId, num } = goods[this._index];
    const row = dal.tploader.returnShopTpl.getReturnRuinsShopTpl(configId);
    if (!row) return;
    const ware = iconOf(elements(row, 'rewards')[0], { scale: 0.75, canTouch: true });
    const [cost] = elements(row, 'price');
    const off = row.disCount();
    this.icon.updateView(ware);
    this.nameLabel.text = ware.name;
    this.leftLabel.text = LocaleFormat('ruins.left', num);
    this.discount.active = off > 0;
    this.discountLabel.text = `-${off}%`;
    this.price.show(resource(cost.type(), cost.num()), off > 0 ? formerPrice(cost.num(), off) : undefined);
    this.buyBtn.button.onClick = () => {
      if (dal.user.purse.checkCostEnough([iconOf(cost)], true))
        dal.returnRuins.onApplyReturnRuinsBuyGood({ id, num: 1 });
    };
  }
}

export const goodsCard = prefab(ReturnRuinsShopListItem, f => (
  <Column width={168} height={268} gap={4} align="center" justify="center" add={<Sprite path={piece.row.plain} />}>
    <Icon bind={f.icon} scale={0.75} />
    <Text
      bind={f.nameLabel}
      size="small"
      bold={true}
      width={144}
      height={26}
      align="center"
      wrap={false}
      overflow="shrink"
    />
    <Text name="Left" bind={f.leftLabel} size="small" tone="soft" />
    <Nested of={priceTag} bind={f.price} />
    <SmallPrimaryButton name="BtnBuy" bind={f.buyBtn} text="#shop.buy" />
    <Tag bindNode={f.discount} bindText={f.discountLabel} left={2} top={2} />
  </Column>
));
