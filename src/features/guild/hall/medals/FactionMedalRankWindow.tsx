import { Box, type Node, prefab } from '#engine';
import { FullWindow } from '#ui/kit/look';
import { TabListComp, TabShelf, tabOfWidth, tabOnDark } from '#ui/kit/tab';
import { yardArt } from '../art/yards';
import { EMedal, MEDAL_TYPES } from '../rules/medals';
import { MemberWindow } from '../SideWindow';
import { medalRankPanel } from './FactionMedalRankPanel';

const tabs = MEDAL_TYPES.map(type => ({
  key: String(type),
  text: `#factionMedal_rank_forthTitle_type${type}`,
  ...tabOnDark,
}));

/** Who has given most to each medal. */
export class FactionMedalRankWindow extends MemberWindow {
  tabList!: TabListComp;
  content!: Node;

  protected override onLoad(): void {
    super.onLoad();
    this.tabList.setContentLayer(this.content);
    this.tabList.onSelectChangeEvent((key, panel) => panel?.updateView(Number(key)));
  }
}

export default prefab(FactionMedalRankWindow, f => (
  <FullWindow title="#guild.medals.rank" background={yardArt.court()} padding={[16, 28, 12, 28]}>
    <TabShelf>
      <TabListComp
        name="Tabs"
        bind={f.tabList}
        tabPre={tabOfWidth(108)}
        items={tabs}
        selectedKey={String(EMedal.POINTS)}
        isShowContent={true}
        isUpdatePanel={true}
        panelPrefab={medalRankPanel}
      />
    </TabShelf>
    <Box bindNode={f.content} grow={1} />
  </FullWindow>
));
