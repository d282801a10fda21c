import { Component, engine, Fill, type Node, prefab, type Timer } from '#engine';
import { EUILayers } from '#enums';
import { Event, Event1 } from './Event';

const LAYERS = [
  EUILayers.MAP,
  EUILayers.HUB,
  EUILayers.Marquee,
  EUILayers.UI,
  EUILayers.POPUP,
  EUILayers.ALERT,
  EUILayers.NOTICE,
  EUILayers.OVERLAY,
  EUILayers.TIPS_UI,
  EUILayers.LOADING,
  EUILayers.SYSTEM_TIPS,
];

/** Seconds after which a loading indicator that nobody has ended goes away by itself. */
const LOADING_LIMIT = 15;
/** Seconds after which a touch block is logged as a probable fault. */
const BLOCK_WARNING = 10;

/**
 * The interface's root: its layers, the shared loading indicator and the touch block. One instance for a run of the
 * game, made anew by a restart.
 */
export class UIRoot extends Component {
  static instance: UIRoot;
  static override readonly single = true;

  readonly evtLoadingChange = new Event1<boolean>(this);
  readonly evtLoadingTimeout = new Event(this);
  readonly evtMarquee = new Event1<boolean>(this);
  readonly evtClickFlower = new Event1<boolean>(this);
  /** In the order of `LAYERS`. */
  layers!: Node[];
  mapContent!: Node;
  /** Where icons fly: above all windows, below popups and toasts. */
  resAniLayer!: Node;
  /** The main screen, once the player is in the game. */
  _menuFrame: Node | undefined;
  private _loading = 0;
  private _loadingTimer: Timer | undefined;
  private _blockTimer: Timer | undefined;
  private _shake: Timer | undefined;
  private _afterShake: (() => void)[] = [];

  getLayerNode(layer: EUILayers): Node {
    const node = this.layers[LAYERS.indexOf(layer)];
    if (!node) throw new Error(`There is no interface layer ${EUILayers[layer] ?? layer}`);
    return node;
  }

  /** The main screen's node, which the guide covers with its overlay. */
  get hub(): Node {
    return this.getLayerNode(EUILayers.HUB);
  }

  get normalUILayer(): Node {
    return this.getLayerNode(EUILayers.UI);
  }

  get tipsUILayer(): Node {
    return this.getLayerNode(EUILayers.TIPS_UI);
  }

  getUITips(): Node {
    return this.tipsUILayer;
  }

  // The loading indicator is shared: it stays until every start has had its finish.

  get isLoading(): boolean {
    return this._loading > 0;
  }

  onLoadingStart(): void {
    this._loading++;
    this._loadingTimer?.stop();
    this._loadingTimer = this.after(LOADING_LIMIT, () => {
      console.warn(`The loading indicator was not ended within ${LOADING_LIMIT} s`);
      this.onLoadingCancelAll();
      this.evtLoadingTimeout.trigger();
    });
    if (this._loading === 1) this.evtLoadingChange.trigger(true);
  }

  onLoadingFinish(): void {
    if (this._loading === 0) return;
    this._loading--;
    if (this._loading === 0) this.onLoadingCancelAll();
  }

  onLoadingCancelAll(): void {
    this._loading = 0;
    this._loadingTimer?.stop();
    this.evtLoadingChange.trigger(false);
  }

  /** Blocks or frees the whole screen; the last call wins, since some screens lift a block that others set. */
  showNotTouchLayer(block: boolean, tag = ''): void {
    engine.input.blocked = block;
    this._blockTimer?.stop();
    if (!block) return;
    this._blockTimer = this.after(BLOCK_WARNING, () => console.warn(`"${tag}" blocks all touches for a long time`));
  }

  showNotTouchLayer2(block: boolean, tag: string): void {
    this.showNotTouchLayer(block, tag);
  }

  showMarquee(on: boolean): void {
    this.evtMarquee.trigger(on);
  }

  enableClickFlower(on: boolean): void {
    this.evtClickFlower.trigger(on);
  }

  delayCallback(callback: () => void, seconds = 0): Timer {
    return this.after(seconds, callback);
  }

  /**
   * Shakes the screen for some seconds, moving it every `step` seconds, then calls back. A second shake takes the
   * place of the first, and both call back at its end.
   */
  shakeScreen(done?: () => void, duration = 0.3, step = 0.03): void {
    this._shake?.stop();
    if (done) this._afterShake.push(done);
    let left = Math.round(duration / step);
    this._shake = this.every(step, () => {
      left--;
      const reach = left > 0 ? 8 : 0;
      this.node.position = { x: reach * (left % 2 ? 1 : -1), y: reach * (left % 4 < 2 ? 0.5 : -0.5) };
      if (left > 0) return;
      const waiting = this._afterShake;
      this.resetScreen();
      for (const callback of waiting) callback();
    });
  }

  /** Ends all shaking; nobody is called back. */
  resetScreen(): void {
    this._afterShake = [];
    this._shake?.stop();
    this.node.position = { x: 0, y: 0 };
  }

  protected override onDestroy(): void {
    engine.input.blocked = false;
  }
}

export const uiRoot = prefab(UIRoot, f => (
  <Fill name="UIRoot">
    {LAYERS.map(layer => (
      <Fill name={EUILayers[layer]} bindNode={f.layers.each}>
        {layer === EUILayers.MAP && <Fill name="mapContent" bindNode={f.mapContent} />}
        {layer === EUILayers.TIPS_UI && <Fill name="resAniLayer" bindNode={f.resAniLayer} />}
      </Fill>
    ))}
  </Fill>
));
