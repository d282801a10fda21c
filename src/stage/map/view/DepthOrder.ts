import { Component } from '#engine';

/** Draws the children of its node from the top of the screen down, so that what stands in front hides what stands behind. */
export class DepthOrder extends Component {
  protected override lateUpdate(): void {
    for (const child of this.node.children) child.priority = -Math.round(child.y);
  }
}
