import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Box, type Label, Nested, prefab, type Sprite } from '#engine';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { ListView, ListViewItem } from '#ui/kit/list';
import { ListRow, Popup, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { type PlaceMark, placeMark } from '#ui/people/PlaceMark';
import { groundOfPlace } from '#ui/people/RankRow';

export class HonorHousePreviewItem extends ListViewItem<tpl.HonorHouseRankReward> {
  ground!: Sprite;
  mark!: PlaceMark;
  rankText!: Label;
  prizes!: RewardRow;

  override OnInitItem(rows: readonly tpl.HonorHouseRankReward[]): void {
    const row = rows[this._index];
    const isOnePlace = row.beginRank() === row.endRank();
    this.ground.path = groundOfPlace(isOnePlace ? row.beginRank() : 0, false);
    this.mark.node.active = isOnePlace;
    this.mark.show(row.beginRank());
    this.rankText.text = isOnePlace ? '' : `${row.beginRank()}-${row.endRank()}`;
    this.prizes.show(elements(row, 'rewards'));
  }
}

const previewItem = prefab(HonorHousePreviewItem, f => (
  <ListRow bindGround={f.ground} width={490}>
    <Box width={160} height={72}>
      <Nested of={placeMark} bind={f.mark} />
      <Title bind={f.rankText} size="heading" tone="soft" wrap={false} />
    </Box>
    <Rewards bind={f.prizes} />
  </ListRow>
));

/** What each band of places is mailed on Monday. */
export class HonorHousePrizePreviewWindow extends UIBaseWindow {
  rewardList!: ListView<tpl.HonorHouseRankReward>;

  protected override initView(): void {
    const rows = dal.tploader.honorHouseRankRewardTpl.getRewardList();
    this.rewardList.InitWithNum(rows.length, rows);
  }
}

export default prefab(HonorHousePrizePreviewWindow, f => (
  <Popup title="#honor.prizesTitle">
    <ListView bind={f.rewardList} m_CellGameObject={previewItem} height={640} />
  </Popup>
));
