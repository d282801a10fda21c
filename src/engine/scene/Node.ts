import { Layouts } from '../layout/Layouts';
import type { Measure } from '../layout/Measure';
import { type Component, type ComponentBase, type ComponentClass, runHook } from './Component';
import { Changed, Place } from './Place';
import type { Stage } from './Stage';

/** A part of the scene: a place with children, and components that give it a look and a behaviour. */
export class Node extends Place {
  private static lastId = 0;
  readonly id = ++Node.lastId;
  /** @internal The renderer's counterpart of this node. */
  view: unknown;
  /** @internal */ changed = 0;
  /** @internal The frame in which it was last changed by something else than ornament. */
  movedIn = 0;
  /** @internal */ stage: Stage | undefined;
  /** @internal What the layout knows of this node, until something about it changes. */
  measure: Measure | undefined;

  /** @internal The scale that the layout sets. Later animations do not change it. */
  layoutScale = 1;
  /** @internal Makes this node anew, as its layout describes it. */
  source: (() => Node) | undefined;

  private _parent: Node | undefined;
  private _children: Node[] = [];
  private _components: Component[] = [];
  private _active = true;
  private _visible = false;
  private _valid = true;

  constructor(public name = '') {
    super();
  }

  // Tree

  get isValid(): boolean {
    return this._valid;
  }

  get parent(): Node | undefined {
    return this._parent;
  }
  set parent(value: Node | undefined) {
    if (value) value.addChild(this);
    else this.remove();
  }

  /** Each change makes a new list, so that children may be removed while a loop runs over the old one. */
  get children(): readonly Node[] {
    return this._children;
  }

  /** The children in the order of drawing, the lowest first. */
  get drawOrder(): readonly Node[] {
    if (this._children.every(child => child.priority === 0)) return this._children;
    return this._children.toSorted((a, b) => a.priority - b.priority);
  }

  get path(): string {
    return this._parent ? `${this._parent.path}/${this.name}` : this.name || this.constructor.name;
  }

  addChild(child: Node, index?: number): void {
    if (!child._valid) throw new Error(`"${child.name}" is destroyed and cannot be added to ${this.path}`);
    for (let node: Node | undefined = this; node; node = node._parent) {
      if (node === child) throw new Error(`${this.path} cannot be its own ancestor`);
    }
    const old = child._parent;
    const rest = old === this ? this._children.filter(other => other !== child) : this._children;
    if (old && old !== this) old.dropChild(child);
    child._parent = this;
    this._children = index === undefined ? [...rest, child] : rest.toSpliced(index, 0, child);
    this.childrenChanged();
    child.settle(this.stage);
  }

  /** Adds many at once, without copying the list for each. */
  addChildren(children: readonly Node[]): void {
    for (const child of children) child._parent?.dropChild(child);
    for (const child of children) child._parent = this;
    this._children = [...this._children, ...children];
    this.childrenChanged();
    for (const child of children) child.settle(this.stage);
  }

  /** Takes this node out of the tree without destroying it. */
  remove(): void {
    const parent = this._parent;
    if (!parent) return;
    parent.dropChild(this);
    this.settle(undefined);
  }

  get siblingIndex(): number {
    return this._parent ? this._parent._children.indexOf(this) : 0;
  }
  /** Counts from the lowest; a negative index from the top. */
  set siblingIndex(value: number) {
    const parent = this._parent;
    if (!parent) return;
    const rest = parent._children.filter(other => other !== this);
    const index = value < 0 ? rest.length + 1 + value : value;
    parent._children = rest.toSpliced(index, 0, this);
    parent.childrenChanged();
  }

  getChildByName(name: string): Node | undefined {
    return this._children.find(child => child.name === name);
  }

  /** A node below this one by the names on the way: "view/content". */
  getChildByPath(path: string): Node | undefined {
    let node: Node | undefined = this;
    for (const name of path.split('/')) node = node?.getChildByName(name);
    return node;
  }

  isChildOf(other: Node): boolean {
    for (let node = this._parent; node; node = node._parent) if (node === other) return true;
    return false;
  }

  removeAllChildren(): void {
    for (const child of this._children) child.destroy();
  }

  /** Moves to another parent and stays where it is on the screen. */
  moveTo(parent: Node): void {
    const place = this.worldPosition;
    parent.addChild(this);
    this.worldPosition = place;
  }

  /** A fresh node of the same layout; what has happened to this one is not copied. */
  clone(): Node {
    if (!this.source) throw new Error(`${this.path} was made by code and has no layout to clone`);
    return this.source();
  }

  destroy(): void {
    if (!this._valid) return;
    this.remove();
    this.dispose();
  }

  private dispose(): void {
    this._valid = false;
    for (const component of this._components) this.endComponent(component);
    for (const child of this._children) child.dispose();
    this._components = [];
    this._children = [];
    this.offTarget();
  }

  private dropChild(child: Node): void {
    this._children = this._children.filter(other => other !== child);
    child._parent = undefined;
    this.childrenChanged();
  }

  private childrenChanged(): void {
    this.touch(Changed.children);
    this.relayout();
  }

  // Activity

  get active(): boolean {
    return this._active;
  }
  set active(value: boolean) {
    if (this._active === value) return;
    this._active = value;
    this.touch(Changed.look);
    this._parent?.relayout();
    this.refreshVisible();
  }

  /** Active, with every node above it, in a running scene. */
  get activeInHierarchy(): boolean {
    return this._visible;
  }

  /** Enters the scene, or leaves it. When leaving, the hooks run first, so that they still find their scene. */
  private settle(stage: Stage | undefined): void {
    if (stage) this.enterStage(stage);
    this.refreshVisible();
    if (!stage) this.enterStage(undefined);
  }

  /** @internal */
  enterStage(stage: Stage | undefined): void {
    if (this.stage === stage) return;
    this.stage = stage;
    this.measure = undefined;
    this.changed = 0;
    this.touch(Changed.all);
    for (const child of this._children) child.enterStage(stage);
  }

  /** @internal */
  refreshVisible(): void {
    const visible = this._active && (this._parent ? this._parent._visible : this.stage?.root === this);
    if (visible === this._visible) return;
    const components: Component[] = [];
    this.spreadVisible(visible, components);
    if (visible) {
      for (const component of components) component.node.load(component);
      this.relayout();
    }
    for (const component of components) component.node.refreshComponent(component);
    if (!visible) this.stage?.onHidden?.();
  }

  private spreadVisible(visible: boolean, components: Component[]): void {
    this._visible = visible;
    for (const component of this._components) components.push(component);
    for (const child of this._children) if (child._active) child.spreadVisible(visible, components);
  }

  private load(component: Component): void {
    if (component.isLoaded || !component.isValid || !this._visible) return;
    component.isLoaded = true;
    runHook(component, 'onLoad');
  }

  /** @internal Brings a component's hooks in line with its own and its node's state. */
  refreshComponent(component: Component): void {
    const on = () => this._visible && component.enabled && component.isValid;
    if (on() === component.isOnStage || !component.isValid) return;
    if (on()) {
      this.load(component);
      if (!on()) return;
      component.isOnStage = true;
      this.stage?.enabled(component);
      runHook(component, 'onEnable');
    } else {
      component.isOnStage = false;
      this.stage?.disabled(component);
      runHook(component, 'onDisable');
    }
    this.touch(Changed.content);
  }

  // Components

  get components(): readonly Component[] {
    return this._components;
  }

  addComponent<T extends Component>(type: ComponentClass<T>): T {
    const { single, needs } = type as unknown as typeof Component;
    if (single && this.getComponent(type)) throw new Error(`${this.path} has a ${type.name} already`);
    for (const need of needs) if (!this.getComponent(need)) this.addComponent(need);
    const component = new type();
    (component as { node: Node }).node = this;
    this._components = [...this._components, component];
    this.touch(Changed.content);
    this.refreshComponent(component);
    this.relayout();
    return component;
  }

  removeComponent(component: Component): void {
    if (!this._components.includes(component)) return;
    this._components = this._components.filter(other => other !== component);
    this.endComponent(component);
    this.touch(Changed.content);
    this.relayout();
  }

  private endComponent(component: Component): void {
    if (component.isOnStage) {
      component.isOnStage = false;
      this.stage?.disabled(component);
      runHook(component, 'onDisable');
    }
    component.isValid = false;
    if (component.isLoaded) runHook(component, 'onDestroy');
  }

  /** The first component of a class or of one derived from it. */
  getComponent<T extends Component>(type: ComponentBase<T>): T | undefined {
    for (const component of this._components) if (component instanceof type) return component;
    return undefined;
  }

  /** The first one in the subtree, this node included, outer nodes before inner ones. */
  getComponentInChildren<T extends Component>(type: ComponentBase<T>): T | undefined {
    const own = this.getComponent(type);
    if (own) return own;
    for (const child of this._children) {
      const found = child.getComponentInChildren(type);
      if (found) return found;
    }
    return undefined;
  }

  /** All in the subtree, this node included. */
  getComponentsInChildren<T extends Component>(type: ComponentBase<T>, found: T[] = []): T[] {
    for (const component of this._components) if (component instanceof type) found.push(component);
    for (const child of this._children) child.getComponentsInChildren(type, found);
    return found;
  }

  // Changes

  /** @internal Notes what has to be drawn anew. */
  touch(what: number): void {
    if (this._visible) this.stage?.noteMotion(this);
    if (this.changed === 0) this.stage?.changed.push(this);
    this.changed |= what;
  }

  /** Asks for this node's surroundings to be laid out again before the next picture. */
  relayout(): void {
    this.stage?.layouts.touch(this);
  }

  /** Lays out this node and all below it at once, so that their sizes and places can be read. */
  layoutNow(): void {
    Layouts.apply(this);
  }

  protected override describe(): string {
    return this.path;
  }
}
