import { space } from '#art/theme';
import { dal } from '#core/dal';
import { goods } from '#core/text/rewards';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Column, type Node, prefab } from '#engine';
import type { RoleInfo } from '#roles/records';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { Inset, Popup, Text } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';
import { DestinyGridSuitSelectItem, suitCell } from '../suits/DestinyGridSuitSelectItem';

/** The grids that suit a role best, and what their suits are good for. */
export class RecommendedGrids extends UIBaseWindow<RoleInfo> {
  recommendContent!: RewardRow;
  suits!: Node;

  static open(role: RoleInfo): void {
    WindowKit.instance.PushView(recommendedGrids, role);
  }

  protected override initView(): void {
    const { destinyGridTpl, destinyGridSuitTpl } = dal.tploader;
    const itemIds = this.initData.destinyIdList;
    const suitIds = new Set(itemIds.map(id => destinyGridTpl.getDestinyGridTpl(id).suitId()));
    const suits = destinyGridSuitTpl.getDestinyGridSuitConfigs().filter(suit => suitIds.has(suit.suitId()));
    this.recommendContent.show(itemIds.map(id => goods(id)));
    UpdateLayoutItemList(this.suits, suitCell, suits, (node, _, index) =>
      node.getComponent(DestinyGridSuitSelectItem)!.InitItem(index, suits, 0),
    );
  }
}

const recommendedGrids = prefab(RecommendedGrids, f => (
  <Popup title="#destiny.recommend.v1.1" width={620}>
    <Inset align="center">
      <Rewards bind={f.recommendContent} width={490} />
    </Inset>
    <Column bindNode={f.suits} gap={space.tight} align="center" />
    <Text text="#destinyGrid.recommendHelp" size="small" tone="soft" align="center" />
  </Popup>
));
