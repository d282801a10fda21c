import { type Color, Component } from '#engine';
import type { Frame } from './frames';
import type { Tab } from './Tab';

/**
 * Tabs that stand in a layout, known by number, of which one is selected. The owner sets `onSelected` when it loads.
 * For tabs that are made from records take a `TabListComp`.
 */
export class TabGroup extends Component {
  static override readonly single = true;

  /** What the icons and labels of the tabs look like. */
  tabIdleSf: Frame | undefined;
  tabSelectedSf: Frame | undefined;
  tabIdleColor: Color = 0x000000;
  tabSelectedColor: Color = 0x000000;
  /** A tab is selected from the start. */
  isInit = true;
  /** Taps are reported and select nothing. */
  isOnlyClick = false;

  tabs: readonly Tab[] = [];
  selectedTab: Tab | undefined;
  private _initTab = 0;

  onSelected: (index: number, tab: Tab, isClick: boolean) => unknown = () => {};

  /** The tab to start with, by its place among its brothers. */
  initTab(place: number): void {
    this._initTab = place;
  }

  /** @internal */
  subscribe(tab: Tab): void {
    this.tabs = [...this.tabs, tab];
  }

  /** Selects the tab of an index, if there is one. */
  onTabIndexSelected(index: number, notify = true): void {
    const tab = this.tabs.find(one => one.index === index);
    if (tab) this.onTabSelected(tab, notify);
  }

  onTabSelected(tab: Tab, notify = true): void {
    if (tab === this.selectedTab) return;
    this.selectedTab = tab;
    tab.select();
    this.resetTabs();
    if (notify) this.onSelected(tab.index, tab, false);
  }

  /** Shows all tabs but the selected one as idle. */
  resetTabs(): void {
    for (const tab of this.tabs) if (tab !== this.selectedTab) tab.deselect();
  }

  protected override start(): void {
    // What the owner has selected before the first frame stays.
    if (!this.isInit || this.selectedTab) return;
    const first = this.tabs.find(tab => tab.node.siblingIndex === this._initTab);
    if (first) this.onTabSelected(first);
  }
}
