import { dal } from '#core/dal';
import { timestampMs } from '#core/time/serverTime';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';

/** A popup over an activity. It closes with its run: what it offers would count in the next one. */
export abstract class ActivityPopup<Data> extends UIBaseWindow<Data> {
  /** The id of its activity. */
  protected abstract get runId(): number;

  protected override onLoad(): void {
    super.onLoad();
    const { runId } = this;
    const endTime = dal.activity.getActivityData(runId)?.activityBaseInfo.endTime ?? Infinity;
    this.listen(dal.activityV2.evtActivityDeleteUpdate, ids => ids.includes(runId) && this.leave());
    // Nobody tells of an end that passes while the line is cut.
    this.every(1, () => timestampMs() >= endTime && this.leave());
  }

  protected leave(): void {
    WindowKit.instance.CloseThisWindow(this);
  }
}
