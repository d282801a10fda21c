import { dal } from '#core/dal';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';
import type { Base_ActivityInfo } from '../records';

/** A popup over an activity. It is shown anew after every change of the record, and closes when the run ends. */
export abstract class RecordWindow<Record extends Base_ActivityInfo, Data = Record> extends UIBaseWindow<Data> {
  /** Without one it shows nothing. */
  protected abstract get record(): Record | undefined;

  protected override start(): void {
    const { record } = this;
    if (!record) return;
    this.listen(dal.activity.evtActivityInfoEvent, changed => changed === record && this.showRecord(record));
    this.listen(dal.activityV2.evtActivityDeleteUpdate, ids => {
      if (ids.includes(record.actId)) WindowKit.instance.CloseThisWindow(this);
    });
    this.showRecord(record);
  }

  protected abstract showRecord(record: Record): void;
}
