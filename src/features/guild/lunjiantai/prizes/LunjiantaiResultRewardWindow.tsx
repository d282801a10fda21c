import { color, textSize } from '#art/theme';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { prefab, RichText } from '#engine';
import { ListView } from '#ui/kit/list';
import { Popup } from '#ui/kit/look';
import { TabListComp, tabOfWidth } from '#ui/kit/tab';
import { MemberWindow } from '../../hall/SideWindow';
import { AwardType, ResultMark } from '../rules';
import { resultRewardItem } from './LunjiantaiResultRewardItem';

const tabs = [
  { key: ResultMark.WON, text: '#lunjiantai.reward.result.won' },
  { key: ResultMark.LOST, text: '#lunjiantai.reward.result.lost' },
];

/** The prizes of all grades. Once the battle has ended, looking at them claims the player's. */
export class LunjiantaiResultRewardWindow extends MemberWindow {
  tabList!: TabListComp;
  listView!: ListView<tpl.LunjiantaiAwardTpl>;

  protected override onLoad(): void {
    super.onLoad();
    this.tabList.onSelectChangeEvent(mark => {
      const rows = dal.tploader.lunjiantaiAwardTpl.getListByMark(mark);
      this.listView.InitWithNum(rows.length, rows);
    });
    const { isResultDue, ljtInfo } = dal.lunjiantai;
    const isDue = isResultDue && ljtInfo!.myScore > 0;
    if (isDue) dal.askOnce(() => dal.lunjiantai.GetLjtAwardReq(AwardType.RESULT));
  }
}

export default prefab(LunjiantaiResultRewardWindow, f => (
  <Popup title="#lunjiantai.reward.result" width={616}>
    <TabListComp name="Tabs" bind={f.tabList} tabPre={tabOfWidth(250)} items={tabs} selectedKey={ResultMark.WON} />
    <ListView name="Grades" bind={f.listView} m_CellGameObject={resultRewardItem} m_Spacing={6} height={606} />
    <RichText text="#lunjiantai.reward.result.tips" fontSize={textSize.small} color={color.inkSoft} align="center" />
  </Popup>
));
