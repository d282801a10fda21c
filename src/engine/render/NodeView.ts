import {
  type Container,
  ExtensionType,
  type InstructionSet,
  type Renderer as PixiRenderer,
  type RenderPipe,
  ViewContainer,
} from 'pixi.js';
import type { Picture } from '../assets/Picture';
import type { Node } from '../scene/Node';
import { type QuadData, QuadElement } from './QuadBatcher';

/** What a mask leaves visible: quads, or a picture's opaque parts. */
export interface Stencil {
  readonly shape: Container;
  readonly isInverted: boolean;
}

const isAlike = (element: QuadElement, data: QuadData) =>
  element.texture.source === data.texture.source && element.corners.length === data.positions.length * 2;

/** A node as PixiJS knows it: its own quads lie below its children. */
export class NodeView extends ViewContainer {
  override readonly renderPipeId = 'nodes';
  readonly batched = true;
  elements: readonly QuadElement[] = [];
  /** The quads have other numbers or textures than when the batches were built. */
  isRebuilt = true;
  /** What has changed while the node was hidden. */
  missed = 0;
  pictures: ReadonlySet<Picture> = new Set();
  stencil: Container | undefined;
  private _isGrey = false;

  /** The shape of a mask belongs to no node. */
  constructor(readonly node?: Node) {
    super({});
    this.allowChildren = true;
  }

  get isGrey(): boolean {
    return this._isGrey;
  }
  set isGrey(value: boolean) {
    this._isGrey = value;
    this.onViewUpdate();
  }

  /** The node has moved. */
  move(): void {
    this._onUpdate();
  }

  /** Straight from the node, without a copy of its place in between. */
  override updateLocalTransform(): void {
    const { node, localTransform } = this;
    if (!node) return;
    const { angle, scaleX, scaleY } = node;
    if (angle === 0) {
      localTransform.set(scaleX, 0, 0, scaleY, node.x, node.y);
      return;
    }
    const radians = (angle * Math.PI) / 180;
    const cos = Math.cos(radians);
    const sin = Math.sin(radians);
    localTransform.set(cos * scaleX, sin * scaleX, -sin * scaleY, cos * scaleY, node.x, node.y);
  }

  show(all: readonly QuadData[]): void {
    // PixiJS takes a batch of no quads for "draw the whole buffer", and reads beyond its end.
    const quads = all.filter(one => one.positions.length > 0);
    const { elements } = this;
    const isSame = quads.length === elements.length && quads.every((one, i) => isAlike(elements[i], one));
    if (!isSame) {
      this.elements = quads.map(one => new QuadElement(this, one));
      this.isRebuilt = true;
      this.onViewUpdate();
      return;
    }
    if (quads.length === 0) return;
    for (const [i, one] of quads.entries()) elements[i].load(one);
    this.onViewUpdate();
  }

  /** Cuts this view and everything in it to a shape. */
  cut(stencil: Stencil | undefined): void {
    if (this.stencil) {
      this.mask = null;
      this.stencil.destroy();
    }
    this.stencil = stencil?.shape;
    if (!stencil) return;
    this.addChildAt(stencil.shape, 0);
    this.setMask({ mask: stencil.shape, inverse: stencil.isInverted, channel: 'alpha' });
  }

  protected override updateBounds(): void {
    this._bounds.clear();
    for (const { corners } of this.elements) {
      for (let i = 0; i < corners.length; i += 4) {
        this._bounds.addFrame(corners[i], corners[i + 1], corners[i], corners[i + 1]);
      }
    }
  }
}

/** Hands the quads of node views to the batches. */
export class NodePipe implements RenderPipe<NodeView> {
  static readonly extension = { type: [ExtensionType.WebGLPipes], name: 'nodes' } as const;

  constructor(private readonly renderer: PixiRenderer) {}

  validateRenderable(view: NodeView): boolean {
    return view.isRebuilt;
  }

  addRenderable(view: NodeView, instructions: InstructionSet): void {
    view.isRebuilt = false;
    for (const element of view.elements) {
      // A layer is batched also while it is hidden, when its views may still hold textures that were freed.
      if (!element.texture.destroyed) this.renderer.renderPipes.batch.addToBatch(element, instructions);
    }
  }

  updateRenderable(view: NodeView): void {
    const { elements } = view;
    for (let i = 0; i < elements.length; i++) elements[i]._batcher.updateElement(elements[i]);
  }

  destroy(): void {}
}
