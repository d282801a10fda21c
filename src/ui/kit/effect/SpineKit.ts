import { AssetKit } from '#core/assets/AssetKit';
import { BundleDefine } from '#core/assets/BundleDefine';
import { Component, type Node, Skeleton } from '#engine';

/** An animation that has ended. */
export interface FinishedTrack {
  readonly animation: { readonly name: string };
}

type OnComplete = (track: FinishedTrack) => unknown;

export interface SpineOptions {
  /** The node on which the effect plays. */
  item: Node;
  /** In the shared resource bundle. */
  path: string;
  animation: string;
  loop?: boolean;
  /** The path has a variant for each language. */
  isI18n?: boolean;
  completeCallback?: OnComplete;
}

/**
 * Plays a skeletal effect by its path and the name of an animation. The fields may be set in any order: what they hold
 * at the end of the turn plays. `isLoop` alone changes nothing that plays already.
 */
export class SpineKit extends Component {
  static override readonly single = true;
  static override readonly needs = [Skeleton];

  bundle: string = BundleDefine.RES_BUNDLE;
  isLoop = false;
  private _path = '';
  private _names: readonly string[] = [];
  private _isWaiting = false;
  private _onComplete: OnComplete | undefined;
  private readonly _onEvent = new Map<string, () => unknown>();

  /** Plays an animation on a node, which gets a kit if it has none. */
  static createOrUpdate({
    item,
    path,
    animation,
    loop = false,
    isI18n = false,
    completeCallback,
  }: SpineOptions): SpineKit {
    const kit = item.getComponent(SpineKit) ?? item.addComponent(SpineKit);
    kit.bundle = BundleDefine.RES_BUNDLE;
    kit.path = isI18n ? AssetKit.calculateI18nPath(path) : path;
    kit.isLoop = loop;
    kit.animation = animation;
    kit.setCompleteCallback(completeCallback);
    return kit;
  }

  get path(): string {
    return this._path;
  }
  set path(value: string) {
    this._path = value;
    this.refresh();
  }

  /** An empty name shows nothing. */
  get animation(): string {
    return this._names[0] ?? '';
  }
  set animation(value: string) {
    this.animationList = value ? [value] : [];
  }

  /** Played one after the other; with `isLoop` the last one repeats. */
  get animationList(): readonly string[] {
    return this._names;
  }
  set animationList(value: readonly string[]) {
    this._names = value;
    this.refresh();
  }

  /** Called after each animation that does not repeat. */
  setCompleteCallback(callback: OnComplete | undefined): void {
    this._onComplete = callback;
  }

  setEventCallback(callback: (() => unknown) | undefined, eventName: string): void {
    if (callback) this._onEvent.set(eventName, callback);
    else this._onEvent.delete(eventName);
  }

  protected override onLoad(): void {
    const skeleton = this.getComponent(Skeleton)!;
    skeleton.onComplete = name => this._onComplete?.({ animation: { name } });
    skeleton.onEvent = event => this._onEvent.get(event)?.();
  }

  private refresh(): void {
    if (this._isWaiting) return;
    this._isWaiting = true;
    queueMicrotask(() => {
      this._isWaiting = false;
      if (this.isValid) this.play();
    });
  }

  private play(): void {
    const { bundle, _path: path, _names: names, isLoop } = this;
    const skeleton = this.getComponent(Skeleton)!;
    if (skeleton.path !== path || skeleton.bundle !== bundle) {
      skeleton.bundle = bundle;
      skeleton.load(path);
    } else if (isLoop && names.length === 1 && skeleton.isLooping(names[0])) {
      // A panel may set the same animation at each drawing: a loop goes on.
      return;
    }
    skeleton.clear();
    for (const [index, name] of names.entries()) skeleton.queue(name, isLoop && index === names.length - 1);
  }
}
