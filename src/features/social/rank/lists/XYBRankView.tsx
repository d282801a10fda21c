import { notice } from '#art/dress/lists';
import { Locale } from '#core/text/Locale';
import { Box, type Label, type Node, prefab } from '#engine';
import { ERankType } from '#enums';
import { Dressed, FullWindow } from '#ui/kit/look';
import { TabListComp, TabShelf, tabOnDark } from '#ui/kit/tab';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { art } from '../art';
import { progressCards, roleCards } from './RankCards';
import { dotsOfTab, TabType } from './TabType';
import { rankPanel } from './XYBPowerRankView';

export interface RankViewData {
  readonly defaultKey?: TabType;
  readonly hideTabs?: readonly TabType[];
}

const panels = [
  [TabType.POWER, rankPanel],
  [TabType.XIU_XING, progressCards],
  [TabType.XIAN_LING, roleCards],
  [TabType.XIAN_LING_AMOUNT, rankPanel],
] as const;

const listOfTab = new Map<string, ERankType>([
  [TabType.POWER, ERankType.POWER],
  [TabType.XIAN_LING_AMOUNT, ERankType.ROLES],
]);

/** The power list, and the cards that lead to all others. */
export class XYBRankView extends UIBaseWindow<RankViewData | undefined> {
  title!: Label;
  tabListComp!: TabListComp;
  content!: Node;

  protected override onLoad(): void {
    super.onLoad();
    const { defaultKey = TabType.POWER, hideTabs = [TabType.XIAN_LING_AMOUNT] } = this.initData ?? {};
    const shown = panels.filter(([key]) => !hideTabs.includes(key));
    const keys = shown.map(([key]) => key);
    this.tabListComp.setContentLayer(this.content);
    this.tabListComp.setTabConfigList(
      shown.map(([key, contentPrefab]) => ({
        key,
        contentPrefab,
        text: `#rank.tab.${key}`,
        redPointTypeList: dotsOfTab(key),
        ...tabOnDark,
      })),
    );
    this.tabListComp.setSelectedKey(keys.includes(defaultKey) ? defaultKey : keys[0]);
    this.tabListComp.onSelectChangeEvent((key, panel) => {
      this.title.text = Locale(`rank.tab.${key}`);
      panel?.updateView(listOfTab.get(key));
    });
  }
}

export default prefab(XYBRankView, f => (
  <FullWindow add={<Dressed dress={notice} />} bindTitle={f.title} background={art.gate()}>
    <TabShelf>
      <TabListComp name="Tabs" bind={f.tabListComp} isShowContent={true} />
    </TabShelf>
    <Box bindNode={f.content} grow={1} />
  </FullWindow>
));
