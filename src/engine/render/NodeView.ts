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

const isAlike = (a: QuadData, b: QuadData) =>
  a.texture.source === b.texture.source && a.colors.length === b.colors.length;

/** A node as PixiJS knows it: its own quads lie below its children. */
export class NodeView extends ViewContainer {
  override readonly renderPipeId = 'nodes';
  readonly batched = true;
  elements: readonly QuadElement[] = [];
  /** The quads have other numbers or textures than when the batches were built. */
  isRebuilt = true;
  /** What has changed while the node was hidden. */
  missed = 0;
  pictures: Iterable<Picture> = [];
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

  show(quads: readonly QuadData[]): void {
    const { elements } = this;
    const isSame = quads.length === elements.length && quads.every((one, i) => isAlike(one, elements[i].data));
    if (!isSame) {
      this.elements = quads.map(one => new QuadElement(this, one));
      this.isRebuilt = true;
      this.onViewUpdate();
      return;
    }
    if (quads.length === 0) return;
    for (const [i, one] of quads.entries()) elements[i].data = one;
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
    for (const { data } of this.elements) {
      for (let i = 0; i < data.positions.length; i += 2) {
        this._bounds.addFrame(data.positions[i], data.positions[i + 1], data.positions[i], data.positions[i + 1]);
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
    for (const element of view.elements) this.renderer.renderPipes.batch.addToBatch(element, instructions);
  }

  updateRenderable(view: NodeView): void {
    for (const element of view.elements) element._batcher.updateElement(element);
  }

  destroy(): void {}
}
