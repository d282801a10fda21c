import { ticket } from '#art/dress/lists';
import { color, space } from '#art/theme';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Column, type Label, Nested, prefab, type Sprite } from '#engine';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { ListView, ListViewItem } from '#ui/kit/list';
import { Dressed, ListRow, Popup, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { type PlaceMark, placeMark } from '#ui/people/PlaceMark';
import { groundOfPlace } from '#ui/people/RankRow';
import { prizeSeason } from '../rules';

/** By a row's position; the last serves all further ones and has no medal. */
const STYLES = [
  { title: 'godfight.common.champion', ink: color.cinnabar, outline: color.goldLight },
  { title: 'godfight.four.qiang', ink: color.night, outline: color.white },
  { title: 'godfight.eight.qiang', ink: color.goldDeep, outline: color.paper },
  { title: 'godfight.sixfour.qiang', ink: color.inkSoft, outline: color.paperDeep },
];

export class GodFightRankPrizeItem extends ListViewItem<tpl.GodFightRewardTpl> {
  rankBg!: Sprite;
  rankIdx!: PlaceMark;
  ranklbl!: Label;
  content!: RewardRow;

  override OnInitItem(rows: readonly tpl.GodFightRewardTpl[]): void {
    const place = Math.min(this._index + 1, STYLES.length);
    const { title, ink, outline } = STYLES[place - 1];
    Object.assign(this.ranklbl, { text: Locale(title), color: ink, outlineColor: outline });
    this.rankBg.path = groundOfPlace(place, false);
    this.rankIdx.node.active = place < STYLES.length;
    this.rankIdx.show(place);
    this.content.show(elements(rows[this._index], 'reward'));
  }
}

const prizeItem = prefab(GodFightRankPrizeItem, f => (
  <ListRow bindGround={f.rankBg} width={490} height={140} gap={space.small}>
    <Column width={104} align="center">
      <Nested of={placeMark} bind={f.rankIdx} />
      <Title bind={f.ranklbl} size="body" outlineWidth={2} wrap={false} />
    </Column>
    <Rewards bind={f.content} width={330} />
  </ListRow>
));

/** What each tier of places is mailed after the final. */
export class GodFightRankPrizeWindow extends UIBaseWindow {
  list!: ListView<tpl.GodFightRewardTpl>;

  protected override initView(): void {
    const season = prizeSeason(dal.godFight.godFightInfo?.seasonId ?? 1);
    const rows = dal.tploader.godFightReward.getRewardList(0, season);
    this.list.InitWithNum(rows.length, rows);
  }
}

export default prefab(GodFightRankPrizeWindow, f => (
  <Popup add={<Dressed dress={ticket} />} title="#godFight.prizesTitle" width={590}>
    <ListView name="Prizes" bind={f.list} m_CellGameObject={prizeItem} height={570} />
  </Popup>
));
