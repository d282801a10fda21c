import { Layouts } from '../layout/Layouts';
import { type Component, overrides, runHook } from './Component';
import { Node } from './Node';

/** A running tree of nodes: starts and updates its components and knows what has to be laid out and drawn anew. */
export class Stage {
  readonly root = new Node('root');
  readonly layouts = new Layouts();
  /** @internal Nodes with something to draw anew. */
  changed: Node[] = [];
  /** @internal True while something that only adorns the screen moves nodes: such motion does not count. */
  isOrnament = false;
  /** @internal Whether anything but ornament has moved in two consecutive frames. `Pace` reads and resets this. */
  hasMoved = false;
  /** @internal */
  frame = 0;
  /** @internal Called when nodes have vanished from the scene. */
  onHidden: (() => void) | undefined;
  private starting: Component[] = [];
  private updating: Component[] = [];
  private updatingLate: Component[] = [];

  constructor() {
    this.root.setAnchor(0, 0);
    this.root.enterStage(this);
    this.root.refreshVisible();
  }

  /** @internal */
  enabled(component: Component): void {
    if (!component.isStarted) this.starting.push(component);
    if (overrides(component, 'update')) this.updating.push(component);
    if (overrides(component, 'lateUpdate')) this.updatingLate.push(component);
  }

  /** @internal */
  disabled(component: Component): void {
    const others = (list: Component[]) => (list.includes(component) ? list.filter(other => other !== component) : list);
    this.starting = others(this.starting);
    this.updating = others(this.updating);
    this.updatingLate = others(this.updatingLate);
  }

  get updatingCount(): number {
    return this.updating.length + this.updatingLate.length;
  }

  /** Whether nothing here waits for the next frame. */
  get isIdle(): boolean {
    return this.starting.length === 0 && this.updatingCount === 0 && this.layouts.isIdle;
  }

  /** What an update brings into the scene starts, and is updated, from the next frame on. */
  update(dt: number): void {
    this.start();
    const isRunning = (component: Component) => component.isOnStage && component.isStarted;
    for (const component of this.updating) {
      if (!isRunning(component)) continue;
      this.isOrnament = component.isOrnament;
      runHook(component, 'update', dt);
    }
    this.isOrnament = false;
    for (const component of this.updatingLate) if (isRunning(component)) runHook(component, 'lateUpdate', dt);
  }

  /** @internal */
  noteMotion(node: Node): void {
    if (this.isOrnament) return;
    // A clock that shows the next second is no motion.
    if (node.movedIn === this.frame - 1) this.hasMoved = true;
    node.movedIn = this.frame;
  }

  /** What a start brings into the scene starts in the same frame. */
  start(): void {
    while (this.starting.length > 0) {
      const batch = this.starting;
      this.starting = [];
      for (const component of batch) {
        if (!component.isOnStage || component.isStarted) continue;
        component.isStarted = true;
        runHook(component, 'start');
      }
    }
  }
}
