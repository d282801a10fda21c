import { PLACE } from '#art/places/Place';
import { Component, type Node } from '#engine';
import { covering } from '#ui/kit/look/Cover';

/** Lets what stands on the picture of a place be drawn out with it, as on a tablet. */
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
    if (!this._parent) return;
    const { width, height } = covering(PLACE, this._parent);
    this.node.scaleX = width / PLACE.width;
    this.node.scaleY = height / PLACE.height;
  }
}
