import { Component } from '#engine';
import { Tab } from './Tab2';

/**
 * Tabs that stand in a layout, known by text keys. The strip reports taps and selects nothing by itself: whoever shows
 * the pages decides. For tabs that are made from records take a `TabListComp`.
 */
export class Tabs extends Component {
  static override readonly single = true;

  /** Called with the key of a tapped tab, unless that tab is selected already. */
  clickEvents: ((key: string) => unknown)[] = [];
  private _selectedKey = '';
  private readonly _tabs = new Map<string, Tab>();

  get selectedKey(): string {
    return this._selectedKey;
  }
  set selectedKey(value: string) {
    if (value === this._selectedKey || !value) return;
    this.mark(false);
    this._selectedKey = value;
    this.mark(true);
  }

  get allTab(): ReadonlyMap<string, Tab> {
    return this._tabs;
  }

  getTab(key: string): Tab | undefined {
    return this._tabs.get(key);
  }

  /** @internal */
  notifyTabClick(tab: Tab): void {
    for (const callback of this.clickEvents) callback(tab.Key);
  }

  protected override onLoad(): void {
    for (const tab of this.node.getComponentsInChildren(Tab)) {
      tab.tabs = this;
      this._selectedKey ||= tab.Key;
      this._tabs.set(tab.Key, tab);
      tab.selected = tab.Key === this._selectedKey;
    }
  }

  private mark(isSelected: boolean): void {
    const tab = this._tabs.get(this._selectedKey);
    if (tab) tab.selected = isSelected;
  }
}
