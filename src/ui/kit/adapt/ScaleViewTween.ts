import { Component, tween } from '#engine';

/** The opening of a popup's panel: it swells a little beyond its size, settles, and fades in meanwhile. */
export class ScaleViewTween extends Component {
  static override readonly single = true;

  /** Seconds until it has the scale `scaleTarget`. */
  scaleTime = 0.1;
  scaleTarget = 1.1;
  /** Seconds until it can be seen in full. */
  opctityTime = 0.15;
  /** Called when it has settled. */
  callBackEvents: (() => unknown)[] = [];

  /** Starts from the scale and the opacity that the layout gave the node. */
  updateScaleView(): void {
    const { node } = this;
    const settle = () => {
      node.scale = 1;
      for (const callback of this.callBackEvents) callback();
    };
    tween(node).to(this.scaleTime, { scale: this.scaleTarget }).call(settle).start();
    tween(node).to(this.opctityTime, { opacity: 255 }).start();
  }
}
