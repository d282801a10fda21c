import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Box, Column, type Label, Nested, type Node, prefab, whole } from '#engine';
import { ERankType } from '#enums';
import type { GetRankInfoV2, RankV2Entry } from '#protocol/rankV2';
import { ListView } from '#ui/kit/list';
import { EmptyState, Popup } from '#ui/kit/look';
import { TabListComp, TabPanelComp, tabOfWidth } from '#ui/kit/tab';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { RankPages } from '#ui/people/RankPages';
import { POPUP_WIDTH } from '../hud/look';
import { type SlgSingleRankListCell, slgSingleRankListCell } from './SlgSingleRankListCell';

const LEAGUES = '1';
const PLAYERS = '2';

/** The list of its tab, and the own line below it. */
class SlgRankPanel extends TabPanelComp {
  list!: ListView<RankV2Entry, boolean>;
  own!: SlgSingleRankListCell;
  private readonly _pages = new RankPages(this);

  protected override onLoad(): void {
    super.onLoad();
    this.listen(dal.rank.evtRankUpdate, (type, _, page) => type === this.type && this.show(page));
  }

  override updateView(): void {
    this.show(dal.rank.getRankInfo(this.type));
  }

  private get isLeague(): boolean {
    return this.selectKey === LEAGUES;
  }

  private get type(): ERankType {
    return this.isLeague ? ERankType.LEAGUE_WAR : ERankType.LEAGUE_WAR_PLAYERS;
  }

  private show(page: GetRankInfoV2 | undefined): void {
    const entries = page ? this._pages.join(page) : [];
    this._pages.show(this.list, entries, this.isLeague);
    this.own.showOwn(page?.my, this.isLeague);
  }
}

const rankPanel = prefab(SlgRankPanel, f => (
  <Column {...whole} gap={space.small}>
    <ListView
      name="Ranks"
      bind={f.list}
      m_CellGameObject={slgSingleRankListCell}
      m_WholeLines={true}
      m_Spacing={4}
      m_Empty={<EmptyState name="Empty" text="#slg.score.empty" />}
      grow={1}
    />
    <Nested of={slgSingleRankListCell} name="Own" bind={f.own} />
  </Column>
));

/** How leagues and players stand in the running match. */
export class SlgRankListWindow extends UIBaseWindow {
  title!: Label;
  tabs!: TabListComp;
  content!: Node;

  protected override onLoad(): void {
    super.onLoad();
    this.tabs.setContentLayer(this.content);
    this.tabs.onSelectChangeEvent((key, panel) => {
      this.title.text = Locale(key === LEAGUES ? 'slg.leagueRank.smallTitle' : 'slg.singRank.smallTitle');
      panel?.updateView();
    });
    this.listen(dal.league.evtPopMessageBuilding1, () => dal.rank.openRankInfoV2(ERankType.LEAGUE_WAR));
  }
}

const tabs = [
  { key: LEAGUES, text: '#slg.rank.leagues', contentPrefab: rankPanel },
  { key: PLAYERS, text: '#slg.rank.players', contentPrefab: rankPanel },
];

export default prefab(SlgRankListWindow, f => (
  <Popup bindTitle={f.title} width={POPUP_WIDTH} height={960} gap={space.small}>
    <TabListComp
      name="Tabs"
      bind={f.tabs}
      isShowContent={true}
      selectedKey={LEAGUES}
      tabPre={tabOfWidth(250)}
      items={tabs}
      height={60}
    />
    <Box bindNode={f.content} grow={1} />
  </Popup>
));
