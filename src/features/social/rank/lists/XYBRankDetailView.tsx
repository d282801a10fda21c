import { notice } from '#art/dress/lists';
import { Locale } from '#core/text/Locale';
import { Box, type Label, type Node, prefab } from '#engine';
import type { ERankType } from '#enums';
import { Dressed, FullWindow } from '#ui/kit/look';
import { TabListComp, TabShelf, tabOfWidth, tabOnDark } from '#ui/kit/tab';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { art } from '../art';
import { XianLingRank, XiuXingRank } from '../rankTexts';
import { openProgressLists, TabType } from './TabType';
import { rankPanel } from './XYBPowerRankView';

const fiveInARow = tabOfWidth(108);
const sevenInARow = tabOfWidth(75);

/** A list, with the others of its family as tabs. */
export class XYBRankDetailView extends UIBaseWindow<ERankType> {
  title!: Label;
  tabList!: TabListComp;
  content!: Node;

  protected override onLoad(): void {
    super.onLoad();
    const { tabList } = this;
    const isProgress = XiuXingRank.includes(this.initData);
    const types = isProgress ? openProgressLists() : XianLingRank;
    this.title.text = Locale(`rank.tab.${isProgress ? TabType.XIU_XING : TabType.XIAN_LING}`);
    tabList.tabPre = isProgress ? fiveInARow : sevenInARow;
    tabList.setContentLayer(this.content);
    tabList.setTabConfigList(
      types.map(type => ({
        key: String(type),
        text: `#rank_small_name_${type}`,
        redPointTypeList: [`xianyuanbang-${type}`],
        ...tabOnDark,
      })),
    );
    tabList.setSelectedKey(String(this.initData));
    tabList.onSelectChangeEvent((key, panel) => panel?.updateView(Number(key)));
  }
}

export default prefab(XYBRankDetailView, f => (
  <FullWindow add={<Dressed dress={notice} />} bindTitle={f.title} background={art.gate()}>
    <TabShelf>
      <TabListComp name="Tabs" bind={f.tabList} isShowContent={true} isUpdatePanel={true} panelPrefab={rankPanel} />
    </TabShelf>
    <Box bindNode={f.content} grow={1} />
  </FullWindow>
));
