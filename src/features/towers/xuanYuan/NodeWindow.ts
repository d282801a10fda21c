import { dal } from '#core/dal';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import type { NodePlace } from './rules';

/** A window about a node. It goes when the platform begins anew below it, or the player has stepped on. */
export class NodeWindow<Data extends NodePlace = NodePlace> extends UIBaseWindow<Data> {
  protected override onLoad(): void {
    super.onLoad();
    const { xuanYuan } = dal;
    const round = xuanYuan.xuanyuanInfo?.endTime;
    const layer = xuanYuan.getCurrentLayer();
    this.listen(xuanYuan.eventManager.evtXuanYuanInfoUpdate, ({ endTime }) => {
      if (endTime !== round || xuanYuan.getCurrentLayer() !== layer) this.leave();
    });
  }
}
