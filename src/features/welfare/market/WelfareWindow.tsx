import { CheckGiftOpenControlForId } from '#config/tables/GiftOpenControlUtil';
import { dal } from '#core/dal';
import { firstTime } from '#core/storage/firstTime';
import { timestampMs } from '#core/time/serverTime';
import { Box, prefab } from '#engine';
import { EGatePassType, EWindowType, EGiftOpenControlSystemType as Gift } from '#enums';
import { Helper } from '#ui/kit/alert/Helper';
import { FullWindow, SignButton } from '#ui/kit/look';
import { TabListComp, type TabPanelComp, tabOfWidth, tabOnDark } from '#ui/kit/tab';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';
import { CardId, endTimeOf } from '../cards/cards';
import { lifetimePanel } from '../cards/LifetimeCardWindow';
import { monthCardsPanel } from '../cards/MonthlyPassWindow';
import { privilegePanel } from '../cards/PrivilegeRuleWindow';
import { passPanel, runningPasses } from '../passes/BattlePassMain';
import { passLooks } from '../passes/looks';
import type { Pass } from '../passes/rules';
import { art } from './art';

const Tab = { PRIVILEGE: '11', LIFETIME: '1', MONTH_CARDS: '2', PASSES: '3', FUNDS: '6' } as const;

const ruleOfTab = new Map<string, string>([
  [Tab.MONTH_CARDS, 'yueka'],
  [Tab.PASSES, 'kaosahngling'],
]);

type Wanted = number | { readonly index?: number } | undefined;

const keyOf = (wanted: Wanted) => String(typeof wanted === 'number' ? wanted : wanted?.index);

/** Cards, passes and the way to the funds. Its open data is the key of the tab that is wanted. */
export class WelfareWindow extends UIBaseWindow<Wanted> {
  tabListComp!: TabListComp;
  help!: Helper;

  protected override initView(): void {
    const tabs = this.tabListComp;
    tabs.setTabCompVisible(Tab.LIFETIME, CheckGiftOpenControlForId(Gift.LIFETIME_CARD));
    tabs.setTabCompVisible(Tab.MONTH_CARDS, CheckGiftOpenControlForId(Gift.MONTH_CARDS));
    tabs.setTabCompVisible(Tab.PASSES, runningPasses().length > 0);
    tabs.setSelectedKey(this.firstTab(this.initData));
    tabs.onSelectChangeEvent((key, panel) => this.showTab(key, panel));
  }

  protected override start(): void {
    if (keyOf(this.initData) === Tab.FUNDS) this.showTab(Tab.FUNDS);
    remindOfPrivilegeCard();
  }

  override turnTo(wanted: Wanted): void {
    if (keyOf(wanted) === Tab.FUNDS) this.showTab(Tab.FUNDS);
    else this.tabListComp.selectedKey = this.firstTab(wanted);
  }

  changeBattlePassHelp(type: Pass): void {
    this.help.ruleKey = passLooks[type].rule;
  }

  private firstTab(wanted: Wanted): string {
    const tab = this.tabListComp.getTabConfig(keyOf(wanted));
    return tab?.visible && !tab.onlyClick ? tab.key : Tab.PRIVILEGE;
  }

  private showTab(key: string, panel?: TabPanelComp): void {
    if (key === Tab.FUNDS) {
      WindowKit.instance.OpenWindow(EWindowType.WELFARE_FUND_VIEW);
      return;
    }
    this.help.node.active = ruleOfTab.has(key);
    this.help.ruleKey = ruleOfTab.get(key) ?? '';
    panel?.updateView(key === Tab.PASSES ? EGatePassType.HEDAO : key, this);
  }
}

/** Once for each time that it has run out. */
function remindOfPrivilegeCard(): void {
  const endTime = endTimeOf(CardId.PRIVILEGE);
  const mark = `PrivilegeCardRanOut_${dal.session.playerId}_${endTime}`;
  if (endTime === undefined || endTime > timestampMs() || !firstTime(mark)) return;
  WindowKit.instance.OpenWindow(EWindowType.WELFARE_POP);
}

export default prefab(WelfareWindow, f => (
  <FullWindow
    title="#menutab.fuli.title"
    background={art.landing()}
    corner={<SignButton sign="help" name="Help" add={<Helper bind={f.help} />} />}
  >
    <TabListComp
      name="Tabs"
      bind={f.tabListComp}
      tabPre={tabOfWidth(113)}
      isShowContent={true}
      items={[
        { key: Tab.PRIVILEGE, text: '#welfare.privilegeTab', contentPrefab: privilegePanel },
        { key: Tab.LIFETIME, text: '#welfare.lifetimeTab', contentPrefab: lifetimePanel },
        { key: Tab.MONTH_CARDS, text: '#welfare.monthCardsTab', contentPrefab: monthCardsPanel },
        {
          key: Tab.PASSES,
          text: '#welfare.passesTab',
          contentPrefab: passPanel,
          redPointTypeList: ['welfareGatePass'],
        },
        { key: Tab.FUNDS, text: '#fund.title', onlyClick: true, redPointTypeList: ['welfareFund'] },
      ].map(tab => ({ ...tab, ...tabOnDark }))}
    />
    <Box name="ContentLayer" grow={1} />
  </FullWindow>
));
