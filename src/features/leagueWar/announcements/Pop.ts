import { type Node, stopTweens, tween } from '#engine';
import { UIBasePanel } from '#ui/kit/UIBasePanel';

const ENTRY = { seconds: 0.2, scale: 0.6 };

/** Something that is told for a moment. A new one takes the place of the one on show, and has its full time. */
export abstract class Pop extends UIBasePanel {
  content!: Node;

  protected popUp(seconds: number, onEnd?: () => void): void {
    const { content } = this;
    stopTweens(content);
    content.active = true;
    content.scale = ENTRY.scale;
    tween(content)
      .to(ENTRY.seconds, { scale: 1 }, 'backOut')
      .delay(seconds - ENTRY.seconds)
      .call(() => {
        content.active = false;
        onEnd?.();
      })
      .start();
  }
}
