import { space } from '#art/theme';
import { Locale } from '#core/text/Locale';
import { Column, type Label, Nested, prefab, type Sprite } from '#engine';
import type { RankV2Entry } from '#protocol/rankV2';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { ListViewItem } from '#ui/kit/list';
import { ListRow, Text } from '#ui/kit/look';
import { isSelf } from '#ui/people/isSelf';
import { type PlaceMark, placeMark } from '#ui/people/PlaceMark';
import { groundOfPlace } from '#ui/people/RankRow';
import { type Contestant, contestant } from '../../shared/Contestant';
import { prizeOfPlace } from './prizeOfPlace';

/** A place of the race with what it would earn; also the own row. */
export class ArenaLegendPointRaceItem extends ListViewItem<RankV2Entry> {
  ground!: Sprite;
  mark!: PlaceMark;
  holder!: Contestant;
  pointLabel!: Label;
  rewards!: RewardRow;

  override OnInitItem(entries: readonly RankV2Entry[]): void {
    this.show(entries[this._index]);
  }

  show({ id, rank, value, info }: RankV2Entry): void {
    this.ground.path = groundOfPlace(rank, isSelf(id));
    this.mark.show(rank, Locale('common_noRank'));
    this.holder.show(info?.player);
    this.pointLabel.text = rank > 0 ? `${Locale('arenaLegend_point')} ${value}` : '';
    this.rewards.show(prizeOfPlace(rank));
  }
}

export const raceItem = prefab(ArenaLegendPointRaceItem, f => (
  <ListRow bindGround={f.ground} gap={space.small}>
    <Nested of={placeMark} name="Place" bind={f.mark} />
    <Nested of={contestant} bind={f.holder} grow={1} />
    <Column width={124} gap={0} padding={[4, 0, 0, 0]} align="center">
      <Text name="Points" bind={f.pointLabel} size="small" tone="cinnabar" bold={true} wrap={false} />
      <Rewards bind={f.rewards} scale={0.44} />
    </Column>
  </ListRow>
));
