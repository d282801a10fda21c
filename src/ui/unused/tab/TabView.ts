import { type AnyPrefab, Component, type Node } from '#engine';
import type { Tab } from '#ui/kit/tab/strip/Tab2';
import { Tabs } from '#ui/kit/tab/strip/Tabs';
import { TabPageView } from './TabPageView';

/** How one page follows another. */
export enum TabsViewAnimationType {
  NONE = 0,
}

/**
 * Shows a page for each tab of a strip, made when it is first selected and hidden afterwards. Its owner hears of taps
 * through `clickEvents` of the strip and sets `selectedKey`.
 */
export class TabView extends Component {
  static override readonly single = true;

  /** Without one given, it is the strip in this node, or beside it. */
  tabs: Tabs | undefined;
  /** Where the pages go; without one given, into this node. */
  content: Node | undefined;
  clickEvents: ((key: string) => unknown)[] = [];
  private _selectedKey = '';
  private readonly _views = new Map<string, TabPageView>();

  get selectedKey(): string {
    return this._selectedKey;
  }
  set selectedKey(value: string) {
    if (value && value !== this._selectedKey) this.updateOrCreateView(value);
  }

  getTab(key: string): Tab | undefined {
    return this.tabs?.getTab(key);
  }

  handleTabsClickEvent(key: string): void {
    for (const callback of this.clickEvents) callback(key);
  }

  /** Shows the page of a tab. If the strip has no such tab, the last page is hidden all the same. */
  updateOrCreateView(key: string): void {
    this._views.get(this._selectedKey)?.onPause();
    const known = this._views.get(key);
    const tab = this.getTab(key);
    if (known) known.onResume();
    else if (tab) this.createPageView(tab);
    else return;
    this._selectedKey = key;
    if (this.tabs) this.tabs.selectedKey = key;
  }

  createPageView(tab: Tab & { readonly prefab?: AnyPrefab }): void {
    if (!tab.prefab) throw new Error(`TabView配置异常，${tab.Key}未配置Prefab`);
    const { node } = tab.prefab.make();
    const page = node.getComponent(TabPageView);
    if (!page) throw new Error(`The page ${tab.prefab.name} of the tab "${tab.Key}" is no TabPageView`);
    node.position = { x: 0, y: 0 };
    (this.content ?? this.node).addChild(node);
    this._views.set(tab.Key, page);
  }

  protected override onLoad(): void {
    this.tabs ??= this.node.getComponentInChildren(Tabs) ?? this.node.parent?.getComponentInChildren(Tabs);
  }

  protected override start(): void {
    this.selectedKey = this.tabs?.selectedKey ?? '';
  }
}
