import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import type { Ref } from '#engine';
import { TabListComp, TabPanelComp } from '#ui/kit/tab';
import { pillTab } from '#ui/kit/tab/pillTab';
import { FIRST_TIER, TIERS, tierNumber } from './tiers';

/** Keeps the tab of the tier that both panels show: "0" to "5". */
export interface TierChoice {
  subSelectKey: string;
}

/** A panel with a tab for each tier. */
export abstract class TierPanel extends TabPanelComp {
  tabListComp!: TabListComp;
  private _choice: TierChoice = { subSelectKey: '0' };

  protected override onLoad(): void {
    super.onLoad();
    const tabs = TIERS.map(tierNumber).map(number => ({
      key: String(number),
      text: LocaleFormat('gmVip.tier', number),
    }));
    this.tabListComp.setTabConfigList(tabs);
    this.tabListComp.onSelectChangeEvent(key => {
      this._choice.subSelectKey = key;
      this.drawAnew();
    });
  }

  override updateView(_key: string, choice: TierChoice): void {
    this._choice = choice;
    this.select(FIRST_TIER + Number(choice.subSelectKey));
  }

  protected select(tier: number): void {
    this._choice.subSelectKey = String(tierNumber(tier));
    this.tabListComp.setSelectedKey(this._choice.subSelectKey);
    this.tabListComp.updateItemList(true);
    this.drawAnew();
  }

  protected get tier(): tpl.GmVipTpl {
    return dal.tploader.gmVipTpl.getTpl(FIRST_TIER + Number(this._choice.subSelectKey));
  }
}

export const TierTabs = ({ bind }: { bind: Ref<TabListComp> }) => (
  <TabListComp name="Tiers" bind={bind} tabPre={pillTab(94)} />
);
