import { Component } from '#engine';

const ignore = () => {};

/** Keeps touches on its node from what lies below. */
export class TouchWall extends Component {
  static override readonly single = true;

  protected override onEnable(): void {
    this.node.on('touchStart', ignore, this);
    this.node.on('wheel', ignore, this);
  }

  protected override onDisable(): void {
    this.node.offTarget(this);
  }
}
