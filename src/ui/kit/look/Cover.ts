import { Component, type Node, Sprite } from '#engine';

/** Makes a picture large enough to cover its parent, whatever the shape of the screen. */
export class Cover extends Component {
  static override readonly single = true;
  static override readonly needs = [Sprite];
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
    const { picture } = this.getComponent(Sprite)!;
    if (!picture || !this._parent) return;
    const { width, height } = this._parent;
    const scale = Math.max(width / picture.width, height / picture.height);
    this.node.setSize(picture.width * scale, picture.height * scale);
  }
}
