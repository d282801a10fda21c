import { space } from '#art/theme';
import { Box, prefab } from '#engine';
import { EHeadResType } from '#enums';
import { Counter } from '#ui/items/counters';
import { FullWindow } from '#ui/kit/look';
import { TabListComp, tabOnDark } from '#ui/kit/tab';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { art } from './art';
import { mainPanel } from './GmVipMainPanel';
import { shopPanel } from './GmVipShopPanel';
import type { TierChoice } from './TierPanel';

const Tab = { CHARTERS: '1', SHOP: '2' } as const;

export interface GmVipData {
  readonly mainSelect?: string;
  /** The tier, from "0" to "5". */
  readonly subSelect?: string;
}

/** The GM-VIP tiers and their shops. Both tabs show the same tier. */
export class GmVipWindow extends UIBaseWindow<GmVipData | undefined> implements TierChoice {
  tabListComp!: TabListComp;
  subSelectKey = '0';

  protected override onLoad(): void {
    super.onLoad();
    this.subSelectKey = this.initData?.subSelect ?? this.subSelectKey;
    this.tabListComp.setSelectedKey(this.initData?.mainSelect ?? Tab.CHARTERS);
    this.tabListComp.onSelectChangeEvent((key, panel) => panel?.updateView(key, this));
  }

  /** Whoever lacks ingots in a tier's shop is led here, too: to the charters that bring some. */
  override turnTo(data: GmVipData | undefined): void {
    const { tabListComp: tabs } = this;
    const { mainSelect = Tab.CHARTERS, subSelect = this.subSelectKey } = data ?? {};
    this.subSelectKey = subSelect;
    if (tabs.selectedKey === mainSelect) tabs.updateNowPanel();
    else tabs.selectedKey = mainSelect;
  }
}

export default prefab(GmVipWindow, f => (
  <FullWindow title="#gmVip.title" background={art.registry()} gap={0} padding={[space.tight, 28, 28, 28]}>
    <TabListComp
      name="Tabs"
      bind={f.tabListComp}
      isShowContent={true}
      items={[
        { ...tabOnDark, key: Tab.CHARTERS, text: '#gmVip.tab.charters', contentPrefab: mainPanel },
        { ...tabOnDark, key: Tab.SHOP, text: '#gmVip.tab.shop', contentPrefab: shopPanel },
      ]}
    />
    <Box name="ContentLayer" grow={1} />
    <Counter resType={EHeadResType.SYCEE} right={28} top={10} />
  </FullWindow>
));
