import { type Storable, StoreManager } from '#core/assets/StoreManager';

type Callback = (player: BaseAnimPlayer) => unknown;
/** The names of all animations. */
type Names = Pick<ReadonlySet<string>, 'has'>;

/**
 * Base of what plays named animations on a target. It remembers a name until the target's animations are known, and
 * calls back at the end of an animation and at its events.
 */
export abstract class BaseAnimPlayer<Target = unknown> implements Storable {
  protected mAnimSpeedScale = 1;
  protected mCurAnimName: string | undefined;
  protected onTempAnimCallback: Callback | undefined;
  protected mAnimations: Names | undefined;
  protected readonly mEventCallbacks = new Map<string, Callback>();
  protected readonly mCompletedCallbacks = new Map<string, Callback>();

  protected abstract onPlayAnimation(name: string): void;
  protected abstract onSetAnimSpeedScale(): void;

  get target(): Target | undefined {
    return undefined;
  }

  get currentAnimName(): string | undefined {
    return this.mCurAnimName;
  }

  get animSpeedScale(): number {
    return this.mAnimSpeedScale;
  }
  set animSpeedScale(value: number) {
    this.mAnimSpeedScale = value;
    this.onSetAnimSpeedScale();
  }

  addAnimation(): void {}

  setAnimations(animations: Names): void {
    this.mAnimations = animations;
    const name = this.mCurAnimName;
    if (name && this.hasAnimation(name)) this.onPlayAnimation(name);
  }

  hasAnimation(name: string): boolean {
    return this.mAnimations?.has(name) ?? false;
  }

  /** `callback` is called at the end of this play alone. */
  playAnimation(name: string, callback?: Callback): void {
    if (!name || name === this.mCurAnimName) return;
    if (this.mAnimations && !this.hasAnimation(name)) return;
    this.mCurAnimName = name;
    this.onTempAnimCallback = callback;
    if (this.mAnimations) this.onPlayAnimation(name);
  }

  setAnimCompletedCallback(names: readonly string[] | undefined, callback?: Callback): void {
    register(this.mCompletedCallbacks, names, callback);
  }

  setAnimEventCallback(names: readonly string[] | undefined, callback?: Callback): void {
    register(this.mEventCallbacks, names, callback);
  }

  /** A subclass calls it when its target has played an animation to the end. */
  onAnimPlayCompleted(name: string): void {
    const once = this.onTempAnimCallback;
    this.onTempAnimCallback = undefined;
    once?.(this);
    this.mCompletedCallbacks.get(name)?.(this);
  }

  onTriggerAnimEvent(name: string): void {
    this.mEventCallbacks.get(name)?.(this);
  }

  storeReset(): void {
    this.mAnimSpeedScale = 1;
    this.mAnimations = undefined;
    this.mCurAnimName = undefined;
    this.onTempAnimCallback = undefined;
    this.mEventCallbacks.clear();
    this.mCompletedCallbacks.clear();
  }

  dispose(): void {
    StoreManager.store(this);
  }
}

function register(callbacks: Map<string, Callback>, names: readonly string[] = [], callback?: Callback): void {
  for (const name of names) {
    if (!name) continue;
    if (callback) callbacks.set(name, callback);
    else callbacks.delete(name);
  }
}
