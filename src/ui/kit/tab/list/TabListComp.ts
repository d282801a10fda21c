import { type AnyPrefab, Component, clamp, type Node, ScrollView, type Size, type Vec2 } from '#engine';
import { beyondPhone } from '../../adapt/beyondPhone';
import { TabComp } from './TabComp';
import { TabCompConfig, type TabCompOptions } from './TabCompConfig';
import { TabPanelComp } from './TabPanelComp';
import { COMMON_KEY, TabPanels } from './TabPanels';
import { tabItem } from './tabItem';
import { TAB_GAP, tabColumn, tabRow } from './tabStrip';

/** Maximum factor by which a tablet widens the tabs. Beside something else, the row itself may grow by more. */
const MOST_SPREAD = 1.5;

type OnSelect = (key: string, panel: TabPanelComp | undefined, isClick: boolean) => unknown;

/**
 * A bar of tabs, of which at most one is selected, with a panel for each if wanted. A panel is made when its tab is
 * first selected, and only hidden afterwards. The callback of `onSelectChangeEvent` runs once the panel is there.
 */
export class TabListComp extends Component {
  static override readonly single = true;

  /** The strip that the tabs stand in. Without one given it is the one inside this node, or a new one. */
  scrollView: ScrollView | undefined;
  /** The list shows panels, in `contentLayer`. */
  isShowContent = false;
  /** Without one given it is the node "ContentLayer" beside this one. */
  contentLayer: Node | undefined;
  /** The panel of tabs that have no own one. */
  panelPrefab: AnyPrefab | undefined;
  /** The path of that panel, in place of the prefab: its bundle, a slash, and the path there. */
  panelPrePath = '';
  /** Whether tabs without an own panel share one, which the window fills anew. Otherwise each of them has its own. */
  isUpdatePanel = false;
  /** Whether the tabs are built quietly: the selected one is marked, but its panel is not made and no callback runs. */
  isInitNotCall = false;
  /** Widens the tabs where a tablet gives them more room. Off for small round tabs. */
  spreads = true;

  private _tabPre: AnyPrefab | undefined = tabItem;
  private _isReverse = false;
  private _isVertical = false;
  private _hasOwnStrip = false;
  private _items: readonly TabCompConfig[] = [];
  private _selectedKey = '';
  private _oldSelectedKey = '';
  private readonly _tabMap = new Map<string, TabComp>();
  /** The width that each tab has on a phone. */
  private _widths = new Map<Node, number>();
  private readonly _panels = new TabPanels(this);
  private _selectChangeCallBack: OnSelect | undefined;
  private _lockTipsCallBack: ((key: string) => unknown) | undefined;

  /** The prefab of a tab; its root may carry a class derived from `TabComp`. */
  get tabPre(): AnyPrefab | undefined {
    return this._tabPre;
  }
  set tabPre(value: AnyPrefab | undefined) {
    this._tabPre = value;
    // New tabs copy the size of an old one, which must not be one of the last prefab.
    this.scrollView?.content.removeAllChildren();
    this.rebuild();
  }

  /** The first tab stands at the end. */
  get isReverse(): boolean {
    return this._isReverse;
  }
  set isReverse(value: boolean) {
    this._isReverse = value;
    this.rebuild();
  }

  /** A column instead of a row. */
  get isVertical(): boolean {
    return this._isVertical;
  }
  set isVertical(value: boolean) {
    this._isVertical = value;
    if (this._hasOwnStrip) this.scrollView?.node.destroy();
    this.rebuild();
  }

  /** The records of the tabs. Each instance of a layout gets copies of the records that stand in the layout. */
  get items(): readonly TabCompOptions[] {
    return this._items;
  }
  set items(value: readonly TabCompOptions[]) {
    const old = this._items;
    this.setTabConfigList(value);
    for (const gone of old.slice(value.length)) if (!this._items.includes(gone)) gone.destroy();
    this.rebuild();
  }

  /**
   * The key of the selected tab. Setting it selects the tab and shows its panel. In a layout it says which tab is
   * selected first.
   */
  get selectedKey(): string {
    return this._selectedKey;
  }
  set selectedKey(value: string) {
    if (this.isInLayout) {
      this._selectedKey = value;
      return;
    }
    this._oldSelectedKey = this._selectedKey;
    this._selectedKey = value;
    this._selectItem(false);
  }

  /** Notes which tab is selected. That shows, and is reported, only when the tabs are built next. */
  setSelectedKey(key: string): void {
    this._selectedKey = key;
  }

  /**
   * Sets the callback for selections. It gets the tab's key, its panel if it has one, and whether it was only a tap
   * that selects nothing.
   */
  onSelectChangeEvent(callback: OnSelect | undefined): void {
    this._selectChangeCallBack = callback;
  }

  /** Sets the callback for taps on locked tabs. */
  onLockTipsEvent(callback: ((key: string) => unknown) | undefined): void {
    this._lockTipsCallBack = callback;
  }

  setContentLayer(layer: Node): void {
    this.contentLayer = layer;
  }

  setPanelPrefab(prefab: AnyPrefab): void {
    this.panelPrefab = prefab;
  }

  setPanelPrePath(path: string): void {
    this.panelPrePath = path;
  }

  // Tabs

  /** Takes other records, which show when the tabs are built next. */
  setTabConfigList(list: readonly TabCompOptions[]): void {
    const isOwn = (one: TabCompOptions): one is TabCompConfig => one instanceof TabCompConfig && !this.isInLayout;
    this._items = list.map(one => (isOwn(one) ? one : new TabCompConfig(one)));
  }

  /** Builds all tabs anew. If `isQuiet`, no panel is made and no callback runs. */
  updateItemList(isQuiet = false): void {
    this._updateItemList(isQuiet);
  }

  getTabConfig(key: string): TabCompConfig | undefined {
    return this._items.find(item => item.key === key);
  }

  getTabComp<Tab extends TabComp = TabComp>(key: string): Tab | undefined {
    return this._tabMap.get(key) as Tab | undefined;
  }

  /** Where a tab stands on the screen. */
  getTabCompPos(key: string): Vec2 | undefined {
    const node = this.getTabComp(key)?.node;
    node?.layoutNow();
    return node?.worldPosition;
  }

  /** Shows a tab's record anew, after it was changed. */
  updateTabComp(key: string): void {
    const tab = this.getTabComp(key);
    tab?.initView(tab.config, this);
  }

  setTabCompText(key: string, text: string): void {
    this.changeTab(key, { text });
  }

  setTabCompInteractable(key: string, interactable: boolean): void {
    this.changeTab(key, { interactable });
  }

  setTabCompVisible(key: string, visible: boolean): void {
    this.changeTab(key, { visible });
  }

  // Panels

  getTabPanel(key: string): Node | undefined {
    return this._panels.get(key);
  }

  getTabPanelComp<Panel extends TabPanelComp = TabPanelComp>(key: string): Panel | undefined {
    return this.getTabPanel(key)?.getComponent(TabPanelComp) as Panel | undefined;
  }

  getNowTabPanel(): Node | undefined {
    return this.getTabPanel(this._selectedKey);
  }

  getNowTabPanelComp<Panel extends TabPanelComp = TabPanelComp>(): Panel | undefined {
    return this.getTabPanelComp<Panel>(this._selectedKey);
  }

  /** Tells the window of the selection again, so that it fills the panel anew. */
  updateNowPanel(): void {
    this._switchCallBack(this._selectedKey, false);
  }

  /** @internal */
  clickCallBack(key: string): void {
    this._switchCallBack(key, true);
  }

  /** @internal */
  lockTipsCallBack(key: string): void {
    this._lockTipsCallBack?.(key);
  }

  protected override start(): void {
    this._updateItemList(false);
  }

  /** Whether its layout is still setting the list up: it has no parent yet. Its tabs are built in its first frame. */
  private get isInLayout(): boolean {
    return !this.node.parent;
  }

  private rebuild(): void {
    if (!this.isInLayout) this._updateItemList(false);
  }

  private changeTab(key: string, change: Partial<TabCompConfig>): void {
    const config = this.getTabConfig(key);
    if (config) Object.assign(config, change);
    this.updateTabComp(key);
  }

  private _updateItemList(isQuiet: boolean): void {
    const { node: strip, content } = this.findStrip();
    this.turn(strip);
    const [model] = content.children;
    const widths = this._widths;
    this._widths = new Map();
    content.removeAllChildren();
    this._tabMap.clear();
    const prefab = this._tabPre;
    if (!prefab) return;
    let last: Size = { width: 0, height: 0 };
    for (const config of this._items.toSorted((a, b) => a.sort - b.sort)) {
      if (!config.key) continue;
      const tab = this._createItem(prefab, config, content);
      if (model) copyShape(model, widths.get(model) ?? model.width, tab);
      this._widths.set(tab, tab.width);
      this.turn(tab);
      last = tab.autoWidth || tab.autoHeight ? prefab.size : tab.size;
    }
    if (this._isVertical) strip.width = last.width;
    else strip.height = last.height;
    this.spread();
    this._selectItem(isQuiet || this.isInitNotCall);
  }

  private findStrip(): ScrollView {
    if (this.scrollView?.isValid) return this.scrollView;
    const found = this.node.getComponentInChildren(ScrollView);
    this._hasOwnStrip = !found;
    this.scrollView = found ?? (this._isVertical ? tabColumn : tabRow).make();
    if (!found) this.node.addChild(this.scrollView.node);
    this.scrollView.node.on('sizeChange', this.spread, this);
    return this.scrollView;
  }

  /** In a row that a tablet makes longer, the tabs keep their share of it. */
  private spread(): void {
    const strip = this.scrollView!.node;
    const more = this._isVertical || !this.spreads ? 0 : beyondPhone(strip);
    const length = [...this._widths.values()].reduce((sum, width) => sum + width + TAB_GAP, -TAB_GAP);
    const share = more > 0 ? clamp(strip.width / Math.max(strip.width - more, length), 1, MOST_SPREAD) : 1;
    for (const [tab, width] of this._widths) if (!tab.autoWidth) tab.width = width * share;
  }

  /** A reversed strip is mirrored, and each tab in it once more, so that their order alone is turned round. */
  private turn(node: Node): void {
    const isMirrored = (isAcross: boolean) => this._isReverse && this._isVertical !== isAcross;
    node.scaleX = Math.abs(node.scaleX) * (isMirrored(true) ? -1 : 1);
    node.scaleY = Math.abs(node.scaleY) * (isMirrored(false) ? -1 : 1);
  }

  private _createItem(prefab: AnyPrefab, config: TabCompConfig, content: Node): Node {
    const { key } = config;
    const { node } = prefab.make();
    node.name = `${prefab.name}${key}`;
    content.addChild(node);
    const tab = node.getComponent(TabComp) ?? node.addComponent(TabComp);
    tab.initView(config, this);
    const isKnown = this._tabMap.has(key);
    if (isKnown) console.warn('不可出现重复key', key);
    else if (key === COMMON_KEY) console.warn('不可设置key为', COMMON_KEY);
    else this._tabMap.set(key, tab);
    tab.selectItem(this._tabMap.get(key) === tab && key === this._selectedKey);
    return node;
  }

  // Selection

  private _selectItem(isQuiet: boolean): void {
    const key = this._selectedKey;
    const old = this._oldSelectedKey;
    if (key === old) return;
    this.getTabComp(old)?.selectItem(false);
    this.getTabComp(key)?.selectItem(true);
    if (!isQuiet) this.open(key).catch(error => console.error(`Tab "${key}" of ${this.node.path} failed:`, error));
  }

  private async open(key: string): Promise<void> {
    await this._panels.show(key);
    if (this.isValid && key === this._selectedKey) this._switchCallBack(key, false);
  }

  private _switchCallBack(key: string, isClick: boolean): void {
    this._selectChangeCallBack?.(key, this.getTabPanelComp(key), isClick);
  }
}

/** Gives a new tab the size of the one that the layout, or the last building, has put there. */
function copyShape(from: Node, width: number, to: Node): void {
  if (!from.autoWidth) to.width = width;
  if (!from.autoHeight) to.height = from.height;
  to.scaleX = from.scaleX;
  to.scaleY = from.scaleY;
}
