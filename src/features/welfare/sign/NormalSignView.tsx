import { piece } from '#art/pieces';
import { dal } from '#core/dal';
import { Box, prefab } from '#engine';
import { EMonthFundType } from '#enums';
import { FullWindow } from '#ui/kit/look';
import { TabListComp } from '#ui/kit/tab';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { monthFundPanel } from '../monthFund/MonthFundPanel';
import { art } from './art';
import { signPanel } from './NromalSignView';

const Tab = { SIGN: '1', WORTH: '2', LUXURY: '3' } as const;

const fundOfTab = new Map<string, EMonthFundType>([
  [Tab.WORTH, EMonthFundType.WORTH],
  [Tab.LUXURY, EMonthFundType.LUXURY],
]);

/** The daily sign-in, and a tab for each month fund on offer. */
export class NormalSignView extends UIBaseWindow {
  tab!: TabListComp;

  protected override onLoad(): void {
    super.onLoad();
    this.showTabs();
    this.tab.onSelectChangeEvent((key, panel) => panel?.updateView(fundOfTab.get(key)));
  }

  private showTabs(): void {
    const { tab } = this;
    for (const [key, fund] of fundOfTab) tab.setTabCompVisible(key, dal.privilege.funds.CheckMonthFundOpenState(fund));
    const hasChoice = tab.items.filter(({ visible }) => visible).length > 1;
    tab.node.opacity = hasChoice ? 255 : 0;
  }
}

/** The usual ground of a tab lets the cranes show through its name. */
const onPaper = { normalBgPath: piece.row.shade, isI18NormalBg: false };

const fundTab = (key: string, text: string) => ({
  key,
  text,
  contentPrefab: monthFundPanel,
  redPointTypeList: [`welfareFund-month-${fundOfTab.get(key)}`],
});

export default prefab(NormalSignView, f => (
  <FullWindow title="#sign.title" background={art.gate()}>
    <TabListComp
      name="Tabs"
      bind={f.tab}
      isShowContent={true}
      selectedKey={Tab.SIGN}
      items={[
        { key: Tab.SIGN, text: '#sign.daily', contentPrefab: signPanel, redPointTypeList: ['normalSign'] },
        fundTab(Tab.WORTH, '#sign.worthFund'),
        fundTab(Tab.LUXURY, '#sign.luxuryFund'),
      ].map(tab => ({ ...tab, ...onPaper }))}
    />
    <Box name="ContentLayer" grow={1} />
  </FullWindow>
));
