import type { Touch } from '../input/Touch';
import { Emitter } from './Emitter';
import {
  apply,
  applyInverse,
  around,
  combine,
  cornersOf,
  identity,
  type Matrix,
  type Rect,
  type Size,
  type Vec2,
} from './geometry';

export interface NodeEvents {
  touchStart: Touch;
  touchMove: Touch;
  touchEnd: Touch;
  touchCancel: Touch;
  /** The finger has rested at its place for half a second. */
  longPress: Touch;
  wheel: Touch;
  sizeChange: Place;
  anchorChange: Place;
}

/** What has changed about a node since it was last drawn. */
export const Changed = { transform: 1, size: 2, look: 4, children: 8, content: 16, all: 31 } as const;

/** How something looks that is struck: `pale` with its dark lines in red, or only `lit` up. */
export type Flash = 'none' | 'pale' | 'lit';

/**
 * Where something lies in the scene, and how large and opaque it is: y grows upwards, angles are degrees
 * counter-clockwise, and children are placed from the parent's anchor point.
 */
export abstract class Place extends Emitter<NodeEvents> {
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
  private _flash: Flash = 'none';
  private _priority = 0;
  private _autoWidth = false;
  private _autoHeight = false;
  private _grow = 0;
  private _floating = false;

  abstract get parent(): Place | undefined;
  /** @internal Notes what has to be drawn anew. */
  abstract touch(what: number): void;
  /** Asks for the surroundings to be laid out again before the next picture. */
  abstract relayout(): void;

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
    this.parent?.relayout();
  }

  /** Rows, columns and grids pass this node by. */
  get floating(): boolean {
    return this._floating;
  }
  set floating(value: boolean) {
    if (this._floating === value) return;
    this._floating = value;
    this.parent?.relayout();
  }

  /** @internal Sets the size that the layout has chosen. Unlike with `setSize`, the layout may change it again. */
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

  /** The effect of a blow on this node and everything below it. */
  get flash(): Flash {
    return this._flash;
  }
  set flash(value: Flash) {
    if (this._flash === value) return;
    this._flash = value;
    this.touch(Changed.look);
  }

  /** Brothers of a higher priority are drawn above those of a lower one, whatever their order. */
  get priority(): number {
    return this._priority;
  }
  set priority(value: number) {
    if (this._priority === value) return;
    this._priority = value;
    this.parent?.touch(Changed.children);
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
    for (let node: Place | undefined = this; node; node = node.parent) matrix = combine(node.matrix, matrix);
    return matrix;
  }

  /** Converts a point from this node's own space, which begins at its anchor point, to the screen's. */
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
    this.position = this.parent ? this.parent.toLocal(value) : value;
  }

  /** This node's own rectangle in its own space. */
  get box(): Rect {
    const { _width: width, _height: height } = this;
    return { x: -this._anchorX * width, y: -this._anchorY * height, width, height };
  }

  /** The upright rectangle on the screen that encloses this node. */
  get worldBox(): Rect {
    const matrix = this.worldMatrix;
    return around(cornersOf(this.box).map(corner => apply(matrix, corner)));
  }
}
