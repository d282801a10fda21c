/*
 * Fills a floating card with the name, the story and the holding of an ordinary item, and places
 * it near the tap that asked for it. A request goes through the static entry: make, fill, then
 * show. The item is remembered, so that the button can later hand it to the window with the ways
 * to gain it.
 */
import { qualityShades, space } from '#art/theme';
import type { ItemIconParamsInfo } from '#config/values';
import { dal } from '#core/dal';
import { FormatResValue } from '#core/text/FormatCommonNum';
import { LocaleFormat } from '#core/text/Locale';
import { Column, Fill, type Label, type Node, prefab, Row } from '#engine';
import { Dimming, Divider, SmallButton, Text, TipsCard, Title } from '#ui/kit/look';
import { Icon, type ItemIcon, iconOf } from '../icon';
import type { TipsRequest } from '../TipsRequest';
import { FloatingTips } from './FloatingTips';
import { ItemGainWaysTips } from './ItemGainWaysTips';

/** Tells what a thing is and how many of it the player has. */
export class NormalItemTips extends FloatingTips {
  icon!: ItemIcon;
  itemName!: Label;
  amount!: Label;
  desc!: Label;
  btnGain!: Node;
  private _item!: ItemIconParamsInfo;

  /**
   * The card must be filled before showAt, which measures the height of the panel to choose
   * between above and below the tap.
   */
  static open({ itemData, pos, showGain }: TipsRequest): void {
    const tips = normalItemTips.make();
    tips.fill(itemData, showGain);
    tips.showAt(pos);
  }

  onClick_BtnGain(): void {
    ItemGainWaysTips.openItemGainWay(this._item);
    // Removes the card at once, without the shrinking that a tap elsewhere brings.
    this.node.destroy();
  }

  private fill(item: ItemIconParamsInfo, showGain: boolean): void {
    this._item = item;
    const icon = iconOf(item, { canTouch: false, showName: false });
    // The number is taken off the icon, as the line below the name tells how many the player has.
    icon.amount = 0;
    this.icon.updateView(icon);
    this.itemName.text = item.name;
    this.itemName.color = qualityShades(item.localQuality).light;
    const owned = dal.user.purse.getResourceOrGoodsAmount(item.type, item.itemId);
    this.amount.text = LocaleFormat('tips_ownNum', FormatResValue(owned));
    this.desc.text = item.description;
    // Two conditions: the caller must want the button, and the item must have a way to be gained.
    // Otherwise a tap would only lead to the toast that it is short.
    this.btnGain.active = showGain && dal.goods.inCludeGetPath(item);
  }
}

export const normalItemTips = prefab(NormalItemTips, f => (
  <Fill>
    <Dimming />
    <TipsCard bindNode={f.panel} width={460}>
      <Row gap={space.medium}>
        <Icon bind={f.icon} scale={0.8} />
        <Column grow={1} gap={space.tight}>
          <Title bind={f.itemName} size="heading" />
          <Text bind={f.amount} size="small" tone="light" />
        </Column>
      </Row>
      <Divider />
      <Text bind={f.desc} tone="white" lineHeight={32} />
      <SmallButton name="BtnGain" bindNode={f.btnGain} text="#tips.gainWays" />
    </TipsCard>
  </Fill>
));
