import { Component, type Node } from '#engine';

/** Takes its measure from its parent, and anew whenever that changes its size. */
export abstract class FitsParent extends Component {
  static override readonly single = true;
  private _parent: Node | undefined;

  protected abstract fitTo(parent: Node): void;

  protected override onEnable(): void {
    this._parent = this.node.parent;
    this._parent?.on('sizeChange', this.fit, this);
    this.fit();
  }

  protected override onDisable(): void {
    this._parent?.off('sizeChange', this.fit, this);
  }

  private fit(): void {
    if (this._parent) this.fitTo(this._parent);
  }
}
