import type { Touch } from '../input/Touch';
import { Layouts } from '../layout/Layouts';
import type { Measure } from '../layout/Measure';
import type { Component, ComponentBase, ComponentClass } from './Component';
import { runHook } from './Component';
import { Emitter } from './Emitter';
import { apply, applyInverse, combine, identity, type Matrix, type Rect, type Size, type Vec2 } from './geometry';
import type { Stage } from './Stage';

export interface NodeEvents {
  touchStart: Touch;
  touchMove: Touch;
  touchEnd: Touch;
  touchCancel: Touch;
  /** The finger has rested at its place for half a second. */
  longPress: Touch;
  wheel: Touch;
  sizeChange: Node;
  anchorChange: Node;
}

/** What has changed about a node since it was last drawn. */
export const Changed = { transform: 1, size: 2, look: 4, children: 8, content: 16, all: 31 } as const;

/**
 * A place in the scene: y grows upwards, angles are degrees counter-clockwise, and children are placed from the
 * parent's anchor point.
 */
export class Node extends Emitter<NodeEvents> {
  private static lastId = 0;
  readonly id = ++Node.lastId;
  /** @internal The renderer's counterpart of this node. */
  view: unknown;
  /** @internal */ changed = 0;
  /** @internal */ stage: Stage | undefined;
  /** @internal What the layout knows of this node, until something about it changes. */
  measure: Measure | undefined;

  /** @internal Makes this node anew, as its layout describes it. */
  source: (() => Node) | undefined;

  private _parent: Node | undefined;
  private _children: Node[] = [];
  private _components: Component[] = [];
  private _x = 0;
  private _y = 0;
  private _scaleX = 1;
  private _scaleY = 1;
  private _angle = 0;
  private _width = 0;
  private _height = 0;
  private _anchorX = 0.5;
  private _anchorY = 0.5;
  private _opacity = 255;
  private _grayscale = false;
  private _priority = 0;
  private _active = true;
  private _visible = false;
  private _valid = true;
  private _autoWidth = false;
  private _autoHeight = false;
  private _grow = 0;
  private _floating = false;

  constructor(public name = '') {
    super();
  }

  // Place and look

  get x(): number {
    return this._x;
  }
  set x(value: number) {
    if (this._x === value) return;
    this._x = value;
    this.touch(Changed.transform);
  }

  get y(): number {
    return this._y;
  }
  set y(value: number) {
    if (this._y === value) return;
    this._y = value;
    this.touch(Changed.transform);
  }

  get position(): Vec2 {
    return { x: this._x, y: this._y };
  }
  set position(value: Vec2) {
    this.x = value.x;
    this.y = value.y;
  }

  get scaleX(): number {
    return this._scaleX;
  }
  set scaleX(value: number) {
    if (this._scaleX === value) return;
    this._scaleX = value;
    this.touch(Changed.transform);
  }

  get scaleY(): number {
    return this._scaleY;
  }
  set scaleY(value: number) {
    if (this._scaleY === value) return;
    this._scaleY = value;
    this.touch(Changed.transform);
  }

  /** Both directions at once; reading gives the horizontal one. */
  get scale(): number {
    return this._scaleX;
  }
  set scale(value: number) {
    this.scaleX = value;
    this.scaleY = value;
  }

  get angle(): number {
    return this._angle;
  }
  set angle(value: number) {
    if (this._angle === value) return;
    this._angle = value;
    this.touch(Changed.transform);
  }

  get width(): number {
    return this._width;
  }
  /** A width set by code holds: rows, columns and texts no longer choose it. */
  set width(value: number) {
    this._autoWidth = false;
    this.fix(value, this._height);
  }

  get height(): number {
    return this._height;
  }
  set height(value: number) {
    this._autoHeight = false;
    this.fix(this._width, value);
  }

  setSize(width: number, height: number): void {
    this._autoWidth = false;
    this._autoHeight = false;
    this.fix(width, height);
  }

  private fix(width: number, height: number): void {
    if (this._width === width && this._height === height) return;
    this.relayout();
    this.resize(width, height);
  }

  get size(): Size {
    return { width: this._width, height: this._height };
  }

  /** The width follows the content, or the place that a layout gives. */
  get autoWidth(): boolean {
    return this._autoWidth;
  }
  set autoWidth(value: boolean) {
    if (this._autoWidth === value) return;
    this._autoWidth = value;
    this.relayout();
  }

  get autoHeight(): boolean {
    return this._autoHeight;
  }
  set autoHeight(value: boolean) {
    if (this._autoHeight === value) return;
    this._autoHeight = value;
    this.relayout();
  }

  /** Share of the free space that a row or column gives this node; 0 keeps its own size. */
  get grow(): number {
    return this._grow;
  }
  set grow(value: number) {
    if (this._grow === value) return;
    this._grow = value;
    this._parent?.relayout();
  }

  /** Rows, columns and grids pass this node by. */
  get floating(): boolean {
    return this._floating;
  }
  set floating(value: boolean) {
    if (this._floating === value) return;
    this._floating = value;
    this._parent?.relayout();
  }

  /** @internal What the layout sets; it may choose anew later. */
  resize(width: number, height: number): void {
    if (this._width === width && this._height === height) return;
    this._width = width;
    this._height = height;
    this.touch(Changed.size);
    this.emit('sizeChange', this);
  }

  get anchorX(): number {
    return this._anchorX;
  }
  set anchorX(value: number) {
    this.setAnchor(value, this._anchorY);
  }

  get anchorY(): number {
    return this._anchorY;
  }
  set anchorY(value: number) {
    this.setAnchor(this._anchorX, value);
  }

  setAnchor(x: number, y: number): void {
    if (this._anchorX === x && this._anchorY === y) return;
    this._anchorX = x;
    this._anchorY = y;
    this.touch(Changed.size);
    this.relayout();
    this.emit('anchorChange', this);
  }

  /** 0 to 255, passed on to everything below. */
  get opacity(): number {
    return this._opacity;
  }
  set opacity(value: number) {
    const opacity = Math.min(Math.max(value, 0), 255);
    if (this._opacity === opacity) return;
    this._opacity = opacity;
    this.touch(Changed.look);
  }

  /** Draws this node and everything below it in grey. */
  get grayscale(): boolean {
    return this._grayscale;
  }
  set grayscale(value: boolean) {
    if (this._grayscale === value) return;
    this._grayscale = value;
    this.touch(Changed.look);
  }

  /** Brothers of a higher priority are drawn above those of a lower one, whatever their order. */
  get priority(): number {
    return this._priority;
  }
  set priority(value: number) {
    if (this._priority === value) return;
    this._priority = value;
    this._parent?.touch(Changed.children);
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

  /** A list of its own for each change, so that children may go while a loop runs over it. */
  get children(): readonly Node[] {
    return this._children;
  }

  /** The children in the order of drawing, the lowest first. */
  get drawOrder(): readonly Node[] {
    if (this._children.every(child => child._priority === 0)) return this._children;
    return this._children.toSorted((a, b) => a._priority - b._priority);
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

  /** Takes part in a scene, or in none; hooks that end something still find their scene. */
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

  // Spaces

  /** From this node's own space to its parent's. */
  get matrix(): Matrix {
    const { _scaleX: sx, _scaleY: sy, _x: tx, _y: ty } = this;
    if (this._angle === 0) return { a: sx, b: 0, c: 0, d: sy, tx, ty };
    const radians = (this._angle * Math.PI) / 180;
    const cos = Math.cos(radians);
    const sin = Math.sin(radians);
    return { a: cos * sx, b: sin * sx, c: -sin * sy, d: cos * sy, tx, ty };
  }

  get worldMatrix(): Matrix {
    let matrix = identity();
    for (let node: Node | undefined = this; node; node = node._parent) matrix = combine(node.matrix, matrix);
    return matrix;
  }

  /** A point of this node's own space, counted from its anchor point, on the screen. */
  toWorld(point: Vec2): Vec2 {
    return apply(this.worldMatrix, point);
  }

  toLocal(point: Vec2): Vec2 {
    return applyInverse(this.worldMatrix, point);
  }

  get worldPosition(): Vec2 {
    return this.toWorld({ x: 0, y: 0 });
  }
  set worldPosition(value: Vec2) {
    this.position = this._parent ? this._parent.toLocal(value) : value;
  }

  /** This node's own rectangle in its own space. */
  get box(): Rect {
    const { _width: width, _height: height } = this;
    return { x: -this._anchorX * width, y: -this._anchorY * height, width, height };
  }

  /** The upright rectangle that holds this node's own one on the screen. */
  get worldBox(): Rect {
    const { x, y, width, height } = this.box;
    const matrix = this.worldMatrix;
    const corners = [
      [x, y],
      [x + width, y],
      [x, y + height],
      [x + width, y + height],
    ].map(([cx, cy]) => apply(matrix, { x: cx, y: cy }));
    const left = Math.min(...corners.map(corner => corner.x));
    const bottom = Math.min(...corners.map(corner => corner.y));
    const right = Math.max(...corners.map(corner => corner.x));
    const top = Math.max(...corners.map(corner => corner.y));
    return { x: left, y: bottom, width: right - left, height: top - bottom };
  }

  // Changes

  /** @internal Notes what has to be drawn anew. */
  touch(what: number): void {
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
