import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Column, type Label, Nested, type Node, prefab, type Sprite } from '#engine';
import type { ERankType } from '#enums';
import type { RankRewardReacher } from '#protocol/rankV2';
import type { PlayerCard } from '#protocol/records';
import { ListView, ListViewItem } from '#ui/kit/list';
import { EmptyState, ListRow, Popup, Tag, Text } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { isSelf } from '#ui/people/isSelf';
import { type PlaceMark, placeMark } from '#ui/people/PlaceMark';
import { type PlayerHead, playerHead } from '#ui/people/PlayerHead';
import { groundOfPlace } from '#ui/people/RankRow';
import { shownName } from '#ui/people/shownName';
import { rivalDistanceText } from './goalTexts';

export interface ReachPlayerData {
  readonly type: ERankType;
  /** Who has reached the goal, if anybody. */
  readonly data?: readonly RankRewardReacher[];
  readonly target: number;
}

interface Line {
  readonly player: PlayerCard | null | undefined;
  /** The date of reaching, or the distance still to go. */
  readonly remark: string;
}

const BEST_SHOWN = 5;

function dateText(time: number): string {
  const date = new Date(time);
  return time > 0 ? `${date.getFullYear()}/${date.getMonth() + 1}/${date.getDate()}` : '';
}

class XYBReachPlayerItems extends ListViewItem<Line> {
  rankBG!: Sprite;
  mark!: PlaceMark;
  playerHead!: PlayerHead;
  playerName!: Label;
  remark!: Label;
  self!: Node;

  override OnInitItem(lines: readonly Line[]): void {
    const { player, remark } = lines[this._index];
    const place = this._index + 1;
    this.self.active = isSelf(player?.playerId);
    this.rankBG.path = groundOfPlace(place, this.self.active);
    this.mark.show(place);
    this.playerHead.showWithCard(player);
    this.playerName.text = shownName(player);
    this.remark.text = remark;
  }
}

const reachPlayerItem = prefab(XYBReachPlayerItems, f => (
  <ListRow bindGround={f.rankBG} width={480} gap={space.small} padding={[0, 18, 4, 14]}>
    <Nested of={placeMark} bind={f.mark} />
    <Nested of={playerHead} name="BtnHead" bind={f.playerHead} />
    <Column grow={1} gap={space.tight}>
      <Text bind={f.playerName} bold={true} height={30} wrap={false} overflow="shrink" />
      <Text bind={f.remark} size="small" tone="soft" />
    </Column>
    <Tag bindNode={f.self} text="#rank.me" />
  </ListRow>
));

/** Who has reached a goal, or while nobody has, who is nearest. */
export class XYBReachPlayerView extends UIBaseWindow<ReachPlayerData> {
  title!: Label;
  listView!: ListView<Line>;

  protected override onLoad(): void {
    super.onLoad();
    const reachers = (this.initData.data ?? []).map(({ info, time }) => ({ player: info, remark: dateText(time) }));
    const lines = reachers.length > 0 ? reachers : this.nearest();
    this.title.text = Locale(reachers.length > 0 ? 'rank_reward_five' : 'rank.bestFive');
    this.listView.InitWithNum(lines.length, lines);
  }

  private nearest(): Line[] {
    const { type, target } = this.initData;
    const best = dal.rank.getRankInfo(type)?.ranks.slice(0, BEST_SHOWN) ?? [];
    return best.map(({ info, value }) => ({ player: info?.player, remark: rivalDistanceText(type, value, target) }));
  }
}

export default prefab(XYBReachPlayerView, f => (
  <Popup bindTitle={f.title}>
    <ListView
      name="Reachers"
      bind={f.listView}
      m_CellGameObject={reachPlayerItem}
      m_Empty={<EmptyState text="#rank.nobody" still="podium" />}
      height={584}
    />
  </Popup>
));
