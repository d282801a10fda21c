import { dal } from '#core/dal';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';
import type { NodePlace } from './rules';

/** A window about a node. It goes when the platform begins anew below it. */
export class NodeWindow<Data extends NodePlace = NodePlace> extends UIBaseWindow<Data> {
  protected override onLoad(): void {
    super.onLoad();
    const round = dal.xuanYuan.xuanyuanInfo?.endTime;
    this.listen(dal.xuanYuan.eventManager.evtXuanYuanInfoUpdate, ({ endTime }) => endTime !== round && this.leave());
  }

  protected leave(): void {
    WindowKit.instance.CloseThisWindow(this);
  }
}
