import {
  type Container,
  ExtensionType,
  type Instruction,
  type InstructionSet,
  type Renderer as PixiRenderer,
  type RenderPipe,
  ViewContainer,
  type WebGLRenderer,
} from 'pixi.js';
import type { Picture } from '../assets/Picture';
import type { Node } from '../scene/Node';
import type { Flash } from '../scene/Place';
import type { Ground } from './Ground';
import { type QuadData, QuadElement } from './QuadBatcher';

/** What a mask leaves visible: quads, or a picture's opaque parts. */
export interface Stencil {
  readonly shape: Container;
  readonly isInverted: boolean;
}

/** The depth at which everything is drawn from now on. */
export interface Depth {
  readonly at: number;
  /** The pixels that are drawn hide whatever comes later and lies deeper. */
  readonly marks?: boolean;
  /** Ends the use of depths: from now on everything is seen again. */
  readonly isOver?: boolean;
}

/** A step between two batches. */
interface DepthStep extends Instruction {
  readonly depth: Depth;
}

const isAlike = (element: QuadElement, data: QuadData) =>
  element.texture.source === data.texture.source && element.corners.length === data.positions.length * 2;

/** A node as PixiJS knows it: its own quads lie below its children. */
export class NodeView extends ViewContainer {
  override readonly renderPipeId = 'nodes';
  readonly batched = true;
  elements: readonly QuadElement[] = [];
  /** Whether the number of quads, or their textures, have changed since the batches were built. */
  isRebuilt = true;
  /** What has changed while the node was hidden. */
  missed = 0;
  pictures: ReadonlySet<Picture> = new Set();
  stencil: Container | undefined;
  /** Set before and after this view's own quads. */
  depthBefore: Depth | undefined;
  depthAfter: Depth | undefined;
  /** What a layer of tiles is drawn on, in place of the canvas. */
  ground: Ground | undefined;
  /** The number of the rectangle that cuts the quads, and of the node's own one; 0 for none. */
  clip = 0;
  ownClip = 0;
  isGrey = false;
  flash: Flash = 'none';

  /** The shape of a mask belongs to no node. */
  constructor(readonly node?: Node) {
    super({});
    this.allowChildren = true;
  }

  /** The view of the node round this one. */
  get outer(): NodeView | undefined {
    return this.parent instanceof NodeView ? this.parent : undefined;
  }

  /** Whether neither it nor anything above it is hidden. */
  get isShown(): boolean {
    return this.visible && (this.outer?.isShown ?? true);
  }

  /** Takes over what a node passes on to all that lies in it. */
  inherit(): void {
    const { outer, node } = this;
    const isGrey = node?.grayscale || outer?.isGrey || false;
    const flash = node && node.flash !== 'none' ? node.flash : (outer?.flash ?? 'none');
    const clip = this.ownClip || outer?.clip || 0;
    if (this.isGrey === isGrey && this.flash === flash && this.clip === clip) return;
    this.isGrey = isGrey;
    this.flash = flash;
    this.clip = clip;
    this.onViewUpdate();
    for (const child of this.children) if (child instanceof NodeView) child.inherit();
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
    this.setDepth(view.depthBefore, instructions);
    for (const element of view.elements) {
      // A layer is batched also while it is hidden, when its views may still hold textures that were freed.
      if (!element.texture.destroyed) this.renderer.renderPipes.batch.addToBatch(element, instructions);
    }
    this.setDepth(view.depthAfter, instructions);
  }

  execute({ depth: { at, marks = false, isOver = false } }: DepthStep): void {
    const { gl } = this.renderer as WebGLRenderer;
    // PixiJS itself never uses depths.
    if (isOver) gl.disable(gl.DEPTH_TEST);
    else gl.enable(gl.DEPTH_TEST);
    gl.depthFunc(gl.LEQUAL);
    gl.depthMask(marks || isOver);
    gl.depthRange(at, at);
  }

  updateRenderable(view: NodeView): void {
    const { elements } = view;
    for (let i = 0; i < elements.length; i++) elements[i]._batcher.updateElement(elements[i]);
  }

  destroy(): void {}

  private setDepth(depth: Depth | undefined, instructions: InstructionSet): void {
    if (!depth) return;
    this.renderer.renderPipes.batch.break(instructions);
    instructions.add({ renderPipeId: 'nodes', canBundle: false, depth } as DepthStep);
  }
}
