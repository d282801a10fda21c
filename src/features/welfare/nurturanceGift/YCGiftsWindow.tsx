import { CheckGiftOpenControlForId as isOffered } from '#config/tables/GiftOpenControlUtil';
import { dal } from '#core/dal';
import { isDisconnected } from '#core/following';
import { Locale } from '#core/text/Locale';
import { type AnyPrefab, Box, type Label, prefab } from '#engine';
import { EGiftOpenControlSystemType as Switch } from '#enums';
import { FullWindow, HelpButton } from '#ui/kit/look';
import { TabListComp } from '#ui/kit/tab';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { art } from './art';
import { dailyGiftPanel } from './daily/DailyGiftPanel';
import { integralGiftPanel } from './daily/IntegralGiftPanel';
import { giftTab } from './giftTab';
import { isLineOpen, runningRaffle } from './limitTasks';
import { awakeGiftPanel } from './lines/AwakeGiftPanel';
import { cumulativeRechargePanel } from './lines/CumulativeRechargePanel';
import { recruitCumulatePanel } from './lines/RecruitCumulatePanel';
import { fortuneRafflePanel } from './raffle/FortuneRafflePanel';
import { GiftTab, TaskLine } from './rules';

const tabs: readonly (readonly [tab: GiftTab, panel: AnyPrefab, isShown: () => boolean])[] = [
  [GiftTab.DAILY, dailyGiftPanel, () => isOffered(Switch.DAILY_GIFTS)],
  [GiftTab.INTEGRAL, integralGiftPanel, () => isOffered(Switch.INTEGRAL_GIFTS)],
  [GiftTab.RISES, awakeGiftPanel, () => isLineOpen(TaskLine.RISES)],
  [GiftTab.RECRUITS, recruitCumulatePanel, () => isLineOpen(TaskLine.RECRUITS)],
  [GiftTab.RAFFLE, fortuneRafflePanel, () => isOffered(Switch.FORTUNE_RAFFLE) && runningRaffle() !== undefined],
  [GiftTab.SPECIAL, dailyGiftPanel, () => true],
  [GiftTab.SPENDING, cumulativeRechargePanel, () => isLineOpen(TaskLine.SPENDING)],
];

/** The offers that help roles grow. Those with an end lose their tab within a second of it. */
export class YCGiftsWindow extends UIBaseWindow<{ readonly tab?: GiftTab } | undefined> {
  tabListComp!: TabListComp;
  title!: Label;

  protected override onLoad(): void {
    super.onLoad();
    this.listen(dal.nurturanceGift.evtTogo, this.select);
    this.tabListComp.onSelectChangeEvent(key => {
      this.title.text = Locale(`nurturance.tab.${key}`);
    });
    this.checkTabs();
    this.every(1, this.checkTabs);
    this.turnTo(this.initData);
  }

  override turnTo(data: { readonly tab?: GiftTab } | undefined): void {
    this.select(data?.tab ?? GiftTab.DAILY);
  }

  private select(tab: GiftTab): void {
    const isThere = this.tabListComp.getTabConfig(String(tab))?.visible;
    this.tabListComp.selectedKey = String(isThere ? tab : GiftTab.DAILY);
  }

  /** Shows and hides tabs. Not while disconnected: what they depend on is empty then, but no offer has ended. */
  private checkTabs(): void {
    if (isDisconnected()) return;
    const list = this.tabListComp;
    for (const [tab, , isShown] of tabs) {
      const key = String(tab);
      if (list.getTabConfig(key)?.visible !== isShown()) list.setTabCompVisible(key, isShown());
    }
  }
}

const recordOf = (tab: GiftTab, contentPrefab: AnyPrefab) => ({
  key: String(tab),
  text: `#nurturance.tab.${tab}`,
  normalIconSF: art.sign(tab),
  selectIconSF: art.sign(tab),
  contentPrefab,
  redPointTypeList: [`nurturanceGift-${tab}`],
});

export default prefab(YCGiftsWindow, f => (
  <FullWindow bindTitle={f.title} background={art.landing()} corner={<HelpButton rule="yangchenghaoli" />} gap={8}>
    <Box name="ContentLayer" grow={1} />
    <TabListComp
      name="Tabs"
      bind={f.tabListComp}
      tabPre={giftTab}
      isShowContent={true}
      items={tabs.map(([tab, panel]) => recordOf(tab, panel))}
    />
  </FullWindow>
));
