import { PathConfig } from '#core/PathConfig';
import {
  Column,
  Component,
  type Fields,
  Fill,
  type Label,
  type Node,
  prefab,
  Sprite,
  stopTweens,
  tween,
} from '#engine';
import { SafeArea } from '#ui/kit/adapt/SafeArea';
import { Progress, Text } from '#ui/kit/look';
import { Cover } from '#ui/kit/look/Cover';
import type { ProgressBarComp } from '#ui/kit/widgets/ProgressBarComp';

/** What the player sees of a start that takes its time. */
export class LaunchView extends Component {
  /** Everything that is shown; the login screen may take its place. */
  launchLayer!: Node;
  bar!: ProgressBarComp;
  loadingText!: Label;

  /**
   * Says what the game does and moves the bar on to a share of its length; `next` follows. A new step takes over from
   * one that still runs.
   */
  step(share: number, seconds = 0, text = '', next?: () => void): void {
    const { bar } = this;
    this.loadingText.text = text;
    stopTweens(bar);
    const progress = 100 * share;
    if (seconds > 0) {
      const move = tween(bar).to(seconds, { progress });
      if (next) move.call(next);
      move.start();
    } else {
      bar.progress = progress;
      next?.();
    }
  }
}

export const launchLayout = (f: Fields<LaunchView>) => (
  <Fill>
    <Fill bindNode={f.launchLayer}>
      <Sprite path={PathConfig.Loading_bg.setValues('loading09')} centerX={0} centerY={0} add={<Cover />} />
      <Fill add={<SafeArea />}>
        <Column centerX={0} bottom={120} gap={14}>
          <Text bind={f.loadingText} tone="white" align="center" outlineColor={0x22323a} outlineWidth={4} />
          <Progress bind={f.bar} width={460} color="gold" />
        </Column>
      </Fill>
    </Fill>
  </Fill>
);

export const launchView = prefab(LaunchView, launchLayout);
