import { Component, type Node } from '#engine';

/** How wide the picture of a place is on a phone. */
const USUAL_WIDTH = 640;

/** Lets what stands on the picture of a place grow with it: on a tablet the picture is larger. */
export class OnGround extends Component {
  static override readonly single = true;
  private _parent: Node | undefined;

  protected override onEnable(): void {
    this._parent = this.node.parent;
    this._parent?.on('sizeChange', this.fit, this);
    this.fit();
  }

  protected override onDisable(): void {
    this._parent?.off('sizeChange', this.fit, this);
  }

  private fit(): void {
    this.node.scale = Math.max(1, (this._parent?.width ?? 0) / USUAL_WIDTH);
  }
}
