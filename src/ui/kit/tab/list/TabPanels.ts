import { AssetsProxy } from '#core/assets/AssetsProxy';
import { type AnyPrefab, engine, type Node } from '#engine';
import type { TabListComp } from './TabListComp';
import { TabPanelComp } from './TabPanelComp';

/** The key of the panel that several tabs share. */
export const COMMON_KEY = '-10000';

/** The panels of a tab list, by their tabs. Each is made when it is first shown, and only hidden afterwards. */
export class TabPanels {
  private readonly _made = new Map<string, Node>();
  private readonly _resProxy: AssetsProxy;

  constructor(private readonly tabs: TabListComp) {
    this._resProxy = new AssetsProxy(tabs);
  }

  get(key: string): Node | undefined {
    return this._made.get(this.placeOf(key));
  }

  /**
   * Shows the panel of a tab in place of the others, and makes it first if need be. Stops if another tab is selected
   * meanwhile.
   */
  async show(key: string): Promise<void> {
    const { tabs } = this;
    const layer = tabs.contentLayer ?? tabs.node.parent?.getChildByName('ContentLayer');
    if (!key || !tabs.isShowContent || !layer) return;
    const source = this.sourceOf(key);
    const place = this.placeOf(key);
    if (source && !this.isMade(place)) {
      const node = await engine.standstill.awaitContent(tabs.node, this.make(source, key));
      if (!node) return;
      if (this.isMade(place)) node.destroy();
      else this.add(node, place, key, layer);
      // What stands around the panel may change with it: all of that is to appear together.
      engine.standstill.showPartWhole(engine.stage.root);
    }
    for (const [other, panel] of this._made) panel.active = other === place;
  }

  private async make(source: AnyPrefab | string, key: string): Promise<Node | undefined> {
    const prefab = typeof source === 'string' ? await this.load(source) : source;
    // The first time, drawing the window, making the panel and filling it are each the better part of a frame.
    const mayWait = engine.spreadsWork && !prefab.wasMade;
    if (mayWait) await engine.untilThereIsTime();
    if (!this.isStillWanted(key)) return undefined;
    const { node } = prefab.make();
    if (mayWait && engine.isLate) await engine.untilThereIsTime();
    if (this.isStillWanted(key)) return node;
    node.destroy();
    return undefined;
  }

  /** A later tap may have won while a panel was on its way. */
  private isStillWanted(key: string): boolean {
    const { isValid, selectedKey } = this.tabs;
    if (isValid && key !== selectedKey) console.warn('防止加载延迟======', key, selectedKey);
    return isValid && key === selectedKey;
  }

  private isMade(place: string): boolean {
    return this._made.get(place)?.isValid === true;
  }

  private add(node: Node, place: string, key: string, layer: Node): void {
    this._made.set(place, node);
    layer.addChild(node);
    node.getComponent(TabPanelComp)?.init(key);
  }

  private load(path: string): Promise<AnyPrefab> {
    const [bundle, ...rest] = path.split('/');
    return this._resProxy.LoadAsset(bundle, rest.join('/'), 'prefab');
  }

  /** The tab's own panel, or else the one for all tabs without. */
  private sourceOf(key: string): AnyPrefab | string | undefined {
    return this.ownSourceOf(key) || (this.tabs.panelPrefab ?? this.tabs.panelPrePath);
  }

  private ownSourceOf(key: string): AnyPrefab | string | undefined {
    const { contentPrefab, contentPrePath } = this.tabs.getTabComp(key)?.config ?? {};
    return contentPrefab ?? contentPrePath;
  }

  private placeOf(key: string): string {
    const { isUpdatePanel, panelPrefab, panelPrePath } = this.tabs;
    return isUpdatePanel && !this.ownSourceOf(key) && (panelPrefab || panelPrePath) ? COMMON_KEY : key;
  }
}
