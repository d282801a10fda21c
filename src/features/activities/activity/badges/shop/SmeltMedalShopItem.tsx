import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { elements } from '#config/elements';
import { Column, type Label, prefab, Sprite } from '#engine';
import { EWindowType } from '#enums';
import { iconOf } from '#ui/items/icon';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import type { MeskButton } from '#ui/kit/button/MeskButton';
import { ListViewItem } from '#ui/kit/list';
import { ListRow, SmallPrimaryButton, Text } from '#ui/kit/look';
import { WindowKit } from '#ui/kit/WindowKit';
import { mostExchanges, type Ware } from './wares';

export class SmeltMedalShopItem extends ListViewItem<Ware> {
  cost!: RewardRow;
  reward!: RewardRow;
  nameLabel!: Label;
  countLabel!: Label;
  buyBtn!: MeskButton;

  override OnInitItem(wares: readonly Ware[]): void {
    this.updateView(wares[this._index]);
  }

  updateView(ware: Ware): void {
    const { tplInfo, info } = ware;
    const things = elements(tplInfo, 'getAward');
    const cap = Number(tplInfo.limit());
    this.cost.show(elements(tplInfo, 'lostAward'));
    this.reward.show(things);
    this.nameLabel.text = iconOf(things[0]).name;
    this.countLabel.node.active = cap > 0;
    this.countLabel.text = `${info.timesExchanged(tplInfo.id())}/${cap}`;
    this.buyBtn.grayscale = mostExchanges(ware) <= 0;
    this.buyBtn.button.onClick = () => WindowKit.instance.OpenWindow(EWindowType.SMELT_MEDAL_TIPS, ware);
  }
}

const itemOn = (kind: keyof typeof piece.row) =>
  prefab(SmeltMedalShopItem, f => (
    <ListRow kind={kind} gap={space.small}>
      <Rewards bind={f.cost} scale={0.75} />
      <Sprite path={piece.mark.next} width={22} />
      <Rewards bind={f.reward} scale={0.75} />
      <Text bind={f.nameLabel} size="small" bold={true} grow={1} />
      <Column width={132} gap={2} align="center">
        <Text name="Count" bind={f.countLabel} size="small" tone="soft" />
        <SmallPrimaryButton name="BtnExchange" bind={f.buyBtn} text="#gift.exchange" />
      </Column>
    </ListRow>
  ));

export const shopItem = itemOn('plain');
export const specialItem = itemOn('selected');
