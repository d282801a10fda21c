import { space } from '#art/theme';
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { Column, type Label, Nested, type Node, prefab, Row, whole } from '#engine';
import { ListView } from '#ui/kit/list';
import { DarkStrip } from '#ui/kit/look';
import { ActivityPanel } from '../../frame';
import type { SmeltMedalActivityInfo } from '../../records';
import { type SmeltMedalShopItem, shopItem, specialItem } from './SmeltMedalShopItem';
import type { Ware } from './wares';

export class SmeltMedalShopPanel extends ActivityPanel<SmeltMedalActivityInfo> {
  specialNode!: Node;
  special!: SmeltMedalShopItem;
  tipsLabel!: Label;
  listView!: ListView<Ware>;

  protected override show(info: SmeltMedalActivityInfo): void {
    const shop = dal.tploader.activityBadgeShopTpl;
    const wares = shop.getRewardList(info.actId).map(tplInfo => ({ tplInfo, info }));
    this.listView.InitWithNum(wares.length, wares);

    const tplInfo = shop.getSpecialReward(info.actId);
    this.specialNode.active = Boolean(tplInfo);
    if (!tplInfo) return;
    this.special.updateView({ tplInfo, info });
    this.tipsLabel.text = LocaleFormat('smeltMedal_shop_tips', this.special.nameLabel.text);
  }
}

export const shopPanel = prefab(SmeltMedalShopPanel, f => (
  <Column {...whole} gap={space.small}>
    <Column bindNode={f.specialNode} gap={space.tight} active={false}>
      <Row justify="center">
        <DarkStrip bindText={f.tipsLabel} />
      </Row>
      <Nested name="Special" of={specialItem} bind={f.special} />
    </Column>
    <ListView name="Wares" bind={f.listView} m_CellGameObject={shopItem} m_Spacing={4} grow={1} />
  </Column>
));
