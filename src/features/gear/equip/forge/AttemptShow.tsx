import { Box, Component, type Node, prefab, Sprite, stopTweens, tween } from '#engine';
import { playOnce } from '#ui/kit/effect';
import { Progress } from '#ui/kit/look';
import type { ProgressBarComp } from '#ui/kit/widgets';
import { ForgeEffect } from '../art/effects';

/** The pictures of the words for how an attempt has ended. */
export interface Verdicts {
  readonly success: string;
  readonly failure: string;
}

/** Seconds until the hammer begins. */
const CHARGE_AFTER = 0.5;
/** How far the bar gets before the attempt is decided. */
const BRINK = 80;
/** Below the piece, on the anvil. */
const BAR_Y = -172;
const VERDICT_Y = -164;

/** An attempt that may fail: a bar that wavers under the hammer, and then light or smoke. */
export class AttemptShow extends Component {
  bar!: ProgressBarComp;
  xuliSpine!: Node;
  resultSpine!: Node;
  resultTipsSp!: Sprite;

  /** `onDecided` is called as the result appears. The bar stays, for a further attempt or until `fadeOut`. */
  play(isSuccess: boolean, verdicts: Verdicts, onDecided: () => void): void {
    const { bar } = this;
    bar.node.active = true;
    bar.node.opacity = 255;
    bar.progress = 0;
    this.after(CHARGE_AFTER, () => playOnce(this.xuliSpine, ForgeEffect.ATTEMPT, '1'));
    const course = tween(bar).to(1, { progress: BRINK }, 'bounceOut');
    if (isSuccess) course.to(0.5, { progress: 100 });
    else course.to(0.3, { progress: BRINK / 2 }, 'quintIn').to(0.5, { progress: 0 });
    course
      .call(() => (isSuccess ? this.showSuccess(verdicts.success) : this.showFailure(verdicts.failure)))
      .call(onDecided)
      .start();
  }

  fadeOut(onGone: () => void): void {
    tween(this.bar.node).to(1, { opacity: 0 }).call(onGone).start();
  }

  hideBar(): void {
    this.bar.node.active = false;
  }

  private showSuccess(words: string): void {
    const node = this.showWords(words, false);
    tween(node).to(1, { scale: 1.5 }).start();
    tween(node).delay(0.5).to(0.5, { opacity: 0 }).start();
    playOnce(this.resultSpine, ForgeEffect.ATTEMPT, '2');
  }

  private showFailure(words: string): void {
    tween(this.showWords(words, true))
      .delay(0.5)
      .to(0.3, { y: VERDICT_Y - 40, opacity: 0 })
      .start();
    playOnce(this.resultSpine, ForgeEffect.FAILURE, 'tichu');
  }

  private showWords(path: string, grayscale: boolean): Node {
    const { node } = this.resultTipsSp;
    stopTweens(node);
    this.resultTipsSp.path = path;
    return Object.assign(node, { y: VERDICT_Y, scale: 1, opacity: 255, grayscale });
  }
}

export const attemptShow = prefab(AttemptShow, f => (
  <Box>
    <Progress bind={f.bar} y={BAR_Y} color="gold" width={300} active={false} />
    <Box bindNode={f.xuliSpine} active={false} />
    <Box bindNode={f.resultSpine} active={false} />
    <Sprite name="Verdict" bind={f.resultTipsSp} opacity={0} />
  </Box>
));
