import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { Box, type Label, Nested, prefab, type Sprite } from '#engine';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { ListViewItem } from '#ui/kit/list';
import { ListRow, Title } from '#ui/kit/look';
import { type PlaceMark, placeMark } from './PlaceMark';
import { groundOfPlace } from './RankRow';

export type PlacePrize = Pick<tpl.HonorHouseRankReward, 'beginRank' | 'endRank' | 'rewards' | 'rewardsLength'>;

/** A place or a band of places, and what it is paid. It is as wide as a popup's content. */
export class PlacePrizeItem extends ListViewItem<PlacePrize> {
  ground!: Sprite;
  mark!: PlaceMark;
  rankText!: Label;
  prizes!: RewardRow;

  override OnInitItem(rows: readonly PlacePrize[]): void {
    const row = rows[this._index];
    const isOnePlace = row.beginRank() === row.endRank();
    this.ground.path = groundOfPlace(isOnePlace ? row.beginRank() : 0, false);
    this.mark.node.active = isOnePlace;
    this.mark.show(row.beginRank());
    this.rankText.text = isOnePlace ? '' : `${row.beginRank()}-${row.endRank()}`;
    this.prizes.show(elements(row, 'rewards'));
  }
}

export const placePrizeItem = prefab(PlacePrizeItem, f => (
  <ListRow bindGround={f.ground} width={480}>
    <Box width={160} height={72}>
      <Nested of={placeMark} bind={f.mark} />
      <Title bind={f.rankText} size="heading" tone="soft" wrap={false} />
    </Box>
    <Rewards bind={f.prizes} />
  </ListRow>
));
