import { Component, engine, groundsOf, stopTweens, tween } from '#engine';

const SECONDS = 0.1;

/**
 * What stands in a window or a tab fades in whenever it appears, and takes taps from the start. With a ground in it, it is
 * there at once: nobody is to look through that.
 */
export class FadesIn extends Component {
  protected override onEnable(): void {
    // While a fight is paused, nothing would ever bring it.
    if (engine.paused || groundsOf(this.node).length > 0) return;
    const { node } = this;
    node.opacity = 0;
    // The frame that makes it is a long one.
    engine.onceLaidOut(() =>
      tween(this)
        .run(SECONDS, share => (node.opacity = 255 * share))
        .start(),
    );
  }

  protected override onDisable(): void {
    stopTweens(this);
    this.node.opacity = 255;
  }
}
