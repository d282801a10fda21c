import { space } from '#art/theme';
import { type Label, Nested, prefab, type Sprite } from '#engine';
import type { RankV2Entry } from '#protocol/rankV2';
import { ListViewItem } from '#ui/kit/list';
import { ListRow, Text } from '#ui/kit/look';
import { isSelf } from '#ui/people/isSelf';
import { type PlaceMark, placeMark } from '#ui/people/PlaceMark';
import { groundOfPlace } from '#ui/people/RankRow';
import { type Contestant, contestant } from '../../shared/Contestant';
import { FIRST_HONOR_ROBOT } from '../rules';

/** A place of the ladder; it has no value beside it. */
export class HonorHouseRankItem extends ListViewItem<RankV2Entry> {
  ground!: Sprite;
  mark!: PlaceMark;
  holder!: Contestant;
  serverName!: Label;

  override OnInitItem(entries: readonly RankV2Entry[]): void {
    this.show(entries[this._index]);
  }

  show({ id, rank, info }: RankV2Entry): void {
    this.ground.path = groundOfPlace(rank, isSelf(id));
    this.mark.show(rank);
    this.holder.show(info?.player, FIRST_HONOR_ROBOT);
    this.serverName.text = info?.player?.serverName ?? '';
  }
}

export const rankItem = prefab(HonorHouseRankItem, f => (
  <ListRow bindGround={f.ground} gap={space.small}>
    <Nested of={placeMark} name="Place" bind={f.mark} />
    <Nested of={contestant} bind={f.holder} grow={1} />
    <Text bind={f.serverName} size="small" tone="soft" wrap={false} />
  </ListRow>
));
