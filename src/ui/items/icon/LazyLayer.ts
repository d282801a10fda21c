import type { Component, Node, Prefab } from '#engine';

/** A part of an icon that few records need: it is made when the first of them comes. */
export class LazyLayer<Layer extends Component> {
  private _layer: Layer | undefined;

  constructor(
    private readonly prefab: Prefab<Layer>,
    private readonly parent: () => Node,
    /** Layers are made in any order, but drawn in this one. */
    private readonly priority: number,
  ) {}

  get isMade(): boolean {
    return this._layer !== undefined;
  }

  /** Made when it is first asked for, and hidden until `shownIf` shows it. */
  get layer(): Layer {
    if (this._layer) return this._layer;
    const layer = this.prefab.make();
    layer.node.active = false;
    layer.node.priority = this.priority;
    this.parent().addChild(layer.node);
    this._layer = layer;
    return layer;
  }

  /** Shows or hides the layer. Returns it to be filled, if it shows. */
  shownIf(isShown: boolean): Layer | undefined {
    if (isShown || this._layer) this.layer.node.active = isShown;
    return isShown ? this._layer : undefined;
  }
}
