import { engine } from '../current';
import type { Timer } from './Clock';
import type { Node } from './Node';

export type ComponentClass<T extends Component = Component> = new () => T;
/** A class to search by: abstract base classes too. */
export type ComponentBase<T extends Component = Component> = abstract new (...args: never[]) => T;

/**
 * Behaviour of a node. The hooks run in this order: `onLoad` once, when the node first stands active in the tree
 * (outer nodes before inner ones); `onEnable` and `onDisable` each time it appears and vanishes; `start` before the
 * first update; `update` and `lateUpdate` every frame; `onDestroy` once, if it was loaded.
 * Every public method may be called before the load.
 */
export abstract class Component {
  /** At most one of its class (or of a derived one) on a node. */
  static readonly single: boolean = false;
  /** Components that it needs on the same node; they are added with it. */
  static readonly needs: readonly ComponentClass[] = [];

  readonly node!: Node;
  private _enabled = true;
  /** Ask this after a wait: the window may have closed meanwhile. */
  isValid = true;
  /** @internal */ isLoaded = false;
  /** @internal */ isOnStage = false;
  /** @internal */ isStarted = false;

  /** Whether what its `update` moves only adorns the screen: where nothing else moves, fewer frames are drawn. */
  get isOrnament(): boolean {
    return false;
  }

  get enabled(): boolean {
    return this._enabled;
  }

  set enabled(value: boolean) {
    if (this._enabled === value) return;
    this._enabled = value;
    this.node?.refreshComponent(this);
  }

  /** Calls back after some seconds (0: in the next frame), unless this component is destroyed before. */
  after(seconds: number, callback: () => unknown): Timer {
    return engine.clock.after(seconds, () => callback.call(this), this);
  }

  /** Calls back again and again until the timer is stopped or this component is destroyed. */
  every(seconds: number, callback: () => unknown, times?: number, delay?: number): Timer {
    return engine.clock.every(seconds, () => callback.call(this), this, times, delay);
  }

  getComponent<T extends Component>(type: ComponentBase<T>): T | undefined {
    return this.node.getComponent(type);
  }

  destroy(): void {
    this.node.removeComponent(this);
  }

  protected onLoad(): void {}
  protected onEnable(): void {}
  protected start(): void {}
  protected update(_dt: number): void {}
  protected lateUpdate(_dt: number): void {}
  protected onDisable(): void {}
  protected onDestroy(): void {}
}

/** @internal The hooks as the scene calls them. */
export interface Hooks {
  onLoad(): void;
  onEnable(): void;
  start(): void;
  update(dt: number): void;
  lateUpdate(dt: number): void;
  onDisable(): void;
  onDestroy(): void;
}

/** @internal Runs one hook; what it throws is logged with the component's and the node's name. */
export function runHook(component: Component, hook: keyof Hooks, dt = 0): void {
  try {
    (component as unknown as Hooks)[hook](dt);
  } catch (error) {
    console.error(`${component.constructor.name}.${hook} on ${component.node.path} failed:`, error);
  }
}

/** @internal Whether the class has a hook of its own. */
export const overrides = (component: Component, hook: keyof Hooks) =>
  (component as unknown as Hooks)[hook] !== (Component.prototype as unknown as Hooks)[hook];
