import { space } from '#art/theme';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { LocaleDesc } from '#core/text/Locale';
import { Column, type Label, prefab, Row, Sprite } from '#engine';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { ListView, ListViewItem } from '#ui/kit/list';
import { ListRow, Popup, Text, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { art } from '../art';
import { TRIAL_GRADE } from '../rules';

export class ArenaLegendRewardItem extends ListViewItem<tpl.LegendArenaGradeTpl> {
  rankSp!: Sprite;
  medalSp!: Sprite;
  nameLabel!: Label;
  rewards!: RewardRow;

  override OnInitItem(rows: readonly tpl.LegendArenaGradeTpl[]): void {
    const row = rows[this._index];
    this.rankSp.picture = art.seat(row.id());
    this.medalSp.picture = art.badge(row.id());
    this.nameLabel.text = LocaleDesc(row.name());
    this.rewards.show(elements(row, 'showReward'));
  }
}

const rewardItem = prefab(ArenaLegendRewardItem, f => (
  <ListRow width={480} height={148} gap={space.medium}>
    <Sprite bind={f.rankSp} width={126} height={126} />
    <Column gap={space.tight} align="start">
      <Row gap={space.tight}>
        <Sprite bind={f.medalSp} width={36} height={36} />
        <Title bind={f.nameLabel} size="heading" />
      </Row>
      <Rewards bind={f.rewards} />
    </Column>
  </ListRow>
));

/** What can be won in each grade above the trial. */
export class ArenaLegendRewardWindow extends UIBaseWindow {
  listView!: ListView<tpl.LegendArenaGradeTpl>;

  protected override initView(): void {
    const rows = dal.tploader.legendArenaGradeTpl.getTplList().filter(row => row.id() !== TRIAL_GRADE);
    this.listView.InitWithNum(rows.length, rows);
  }
}

export default prefab(ArenaLegendRewardWindow, f => (
  <Popup title="#arenaLegend_reward_title">
    <ListView name="Grades" bind={f.listView} m_CellGameObject={rewardItem} height={620} />
    <Text text="#arenaLegend_reward_tips" size="small" tone="soft" align="center" />
  </Popup>
));
