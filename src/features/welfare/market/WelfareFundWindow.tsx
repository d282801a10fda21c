import { dal } from '#core/dal';
import { Box, type Node, prefab } from '#engine';
import { EGrowFundType, EMonthFundType } from '#enums';
import { Card, EmptyState, FullWindow } from '#ui/kit/look';
import { TabListComp, tabOfWidth, tabOnDark } from '#ui/kit/tab';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { growFundPanel } from '../growFunds/GrowUpFundView';
import { type GrowFund, openStateOf } from '../growFunds/steps';
import { monthFundPanel } from '../monthFund/MonthFundPanel';
import { art } from './art';

const growTab = (type: GrowFund, text: string) => ({
  key: `grow-${type}`,
  type,
  text,
  contentPrefab: growFundPanel,
  isOffered: () => openStateOf(type).openState,
});

const monthTab = (type: EMonthFundType, text: string) => ({
  key: `month-${type}`,
  type,
  text,
  contentPrefab: monthFundPanel,
  isOffered: () => dal.privilege.funds.CheckMonthFundOpenState(type),
});

const fundViewList = [
  growTab(EGrowFundType.GROW, '#fund_tab_grow_1'),
  growTab(EGrowFundType.ROLE, '#fund_tab_grow_2'),
  growTab(EGrowFundType.INVEST, '#investFund.title'),
  monthTab(EMonthFundType.WORTH, '#fund_tab_month_1'),
  monthTab(EMonthFundType.LUXURY, '#fund_tab_month_2'),
];

/** A tab for each fund on offer. */
export class WelfareFundWindow extends UIBaseWindow {
  tab!: TabListComp;
  emptyNode!: Node;

  protected override initView(): void {
    const offered = fundViewList.filter(fund => fund.isOffered());
    this.emptyNode.active = offered.length === 0;
    this.tab.setTabConfigList(
      offered.map(({ key, text, contentPrefab }) => ({
        ...tabOnDark,
        key,
        text,
        contentPrefab,
        redPointTypeList: [`welfareFund-${key}`],
      })),
    );
    this.tab.setSelectedKey(offered.at(0)?.key ?? '');
    this.tab.onSelectChangeEvent((key, panel) => panel?.updateView(offered.find(fund => fund.key === key)?.type));
  }
}

export default prefab(WelfareFundWindow, f => (
  <FullWindow title="#fund.title" background={art.landing()}>
    <TabListComp name="Tabs" bind={f.tab} tabPre={tabOfWidth(113)} isShowContent={true} />
    <Card bindNode={f.emptyNode}>
      <EmptyState text="#fund.none" still="basket" height={240} />
    </Card>
    <Box name="ContentLayer" grow={1} />
  </FullWindow>
));
