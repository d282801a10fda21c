import { space } from '#art/theme';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { type Label, prefab } from '#engine';
import { ListView } from '#ui/kit/list';
import { Heading, Popup } from '#ui/kit/look';
import { TabListComp, tabOfWidth } from '#ui/kit/tab';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { type PlacePrize, placePrizeItem } from '#ui/people/PlacePrizeItem';
import { placesOf } from '../rules';

const tabText = (key: string) => Locale(`league.reward.tab.${key.replace('-', '.')}`);

function prizeOf(row: tpl.LeagueHegeStageRankTpl): PlacePrize {
  const { first, last } = placesOf(elements(row, 'range'));
  return {
    beginRank: () => first,
    endRank: () => last,
    rewards: index => row.reward(index),
    rewardsLength: () => row.rewardLength(),
  };
}

/** The rewards for the places of guilds and players, in weekly and monthly matches. */
export class SlgRewardPreviewView extends UIBaseWindow {
  tabList!: TabListComp;
  subTitle!: Label;
  list!: ListView<PlacePrize>;

  protected override onLoad(): void {
    super.onLoad();
    const keys = dal.tploader.leagueHegeStageRankTpl.getRankRewardKeys();
    this.tabList.onSelectChangeEvent(key => this.handleSelectChange(key));
    this.tabList.items = keys.map(key => ({ key, text: tabText(key) }));
    this.tabList.selectedKey = keys[0];
  }

  private handleSelectChange(key: string): void {
    const [type, gameType] = key.split('-').map(Number);
    const prizes = (dal.tploader.leagueHegeStageRankTpl.tplList(type, gameType) ?? []).map(prizeOf);
    this.list.InitWithNum(prizes.length, prizes);
    this.subTitle.text = LocaleFormat('league.reward.subTitle', tabText(key));
  }
}

export default prefab(SlgRewardPreviewView, f => (
  <Popup title="#slg.season.rewards.title" width={590} gap={space.small}>
    <TabListComp name="Tabs" bind={f.tabList} tabPre={tabOfWidth(119)} />
    <Heading text="" bindText={f.subTitle} />
    <ListView name="Prizes" bind={f.list} m_CellGameObject={placePrizeItem} m_Spacing={6} height={540} />
  </Popup>
));
