import { Locale } from '#core/text/Locale';
import { UIRoot } from '#core/UIRoot';
import { Component, Fill, type Node, prefab, Sprite, stopTweens, tween } from '#engine';
import { Alert } from '#ui/kit/alert';
import { TouchWall } from '#ui/kit/look/TouchWall';

/** Short waits pass unseen. */
const PATIENCE_SECONDS = 0.4;

/** Shows that the game waits for an answer, and keeps the player from asking twice. */
export class LoadingIndicator extends Component {
  /** Takes the touches. */
  cover!: Node;
  wheel!: Node;

  protected override onLoad(): void {
    UIRoot.instance.evtLoadingChange.attach(this.show, this);
    UIRoot.instance.evtLoadingTimeout.attach(() => Alert.show(Locale('common.loadFail')), this);
    this.show(UIRoot.instance.isLoading);
  }

  private show(isLoading: boolean): void {
    const { cover, wheel } = this;
    if (cover.active === isLoading) return;
    cover.active = isLoading;
    stopTweens(wheel);
    if (!isLoading) return;
    wheel.opacity = 0;
    tween(wheel).delay(PATIENCE_SECONDS).to(0.2, { opacity: 255 }).start();
    tween(wheel).by(2.4, { angle: -360 }).repeat().start();
  }
}

export const loadingIndicator = prefab(LoadingIndicator, f => (
  <Fill name="LoadingIndicator">
    <Fill bindNode={f.cover} active={false} add={<TouchWall />}>
      <Sprite name="wheel" bindNode={f.wheel} path="ui/common/loading_fate" />
    </Fill>
  </Fill>
));
