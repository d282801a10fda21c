import { dal } from '#core/dal';
import { UIRoot } from '#core/UIRoot';
import { Component, Fill, prefab } from '#engine';
import { SpineKit } from './SpineKit';

/** Clouds that close over the screen and open again; what they hide changes meanwhile. */
export class CloudLoadingComp extends Component {
  static override readonly single = true;

  spineKit!: SpineKit;

  static open(): void {
    const clouds = loadingCloud.make();
    clouds.init();
    UIRoot.instance.tipsUILayer.addChild(clouds.node);
  }

  init(): void {
    const { spineKit } = this;
    spineKit.path = 'spine/ui/mission/mission';
    spineKit.animation = 'animations';
    spineKit.setEventCallback(() => dal.reclaim.eventAnimationFinished.trigger(), 'cx');
    spineKit.setCompleteCallback(() => this.node.destroy());
  }
}

export const loadingCloud = prefab(CloudLoadingComp, f => (
  <Fill>
    <SpineKit bind={f.spineKit} />
  </Fill>
));
