import { Box, Fill, prefab, Sprite, tween } from '#engine';
import { SpineKit } from '#ui/kit/effect';
import { Shade } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { art } from '../art';
import { BALL_HEIGHT, BOWL_SKELETON, BowlEvent, BUNDLE } from '../art/puppets';
import { pools } from '../pools';

export interface PrayHouseCardData {
  /** Of the pool. */
  readonly index: number;
  /** Called however the window ends: the reward may show. */
  readonly onEnd?: () => void;
}

/** The bowl of a draw, until its ball of smoke has burst. */
export class PrayHouseRecruitCardWindow extends UIBaseWindow<PrayHouseCardData> {
  bowl!: SpineKit;
  ball!: Sprite;

  protected override start(): void {
    const { bowl, ball, initData } = this;
    const close = () => this.leave();
    ball.picture = art.ball(initData.index);
    tween(ball.node).to(1, { scale: 1.3 }, 'cubicIn').start();
    bowl.setEventCallback(() => (ball.node.active = false), BowlEvent.BALL_GONE);
    bowl.setEventCallback(close, BowlEvent.REWARD);
    // A skeleton from a file may lack the event.
    bowl.setCompleteCallback(close);
    bowl.animation = pools[initData.index].animation;
  }

  protected override onDestroy(): void {
    super.onDestroy();
    this.initData.onEnd?.();
  }
}

export default prefab(PrayHouseRecruitCardWindow, f => (
  <Fill>
    <Shade />
    <Box width={0} height={0} y={-220}>
      <SpineKit bind={f.bowl} bundle={BUNDLE} path={BOWL_SKELETON} width={0} height={0} />
      <Sprite name="Ball" bind={f.ball} width={200} height={200} y={BALL_HEIGHT} scale={0.4} />
    </Box>
  </Fill>
));
