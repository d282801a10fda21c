import { dal } from '#core/dal';
import type { Base_ActivityInfo } from '../records';
import { ActivityPopup } from './ActivityPopup';

/** A popup that is shown anew after every change of its record. */
export abstract class RecordWindow<Record extends Base_ActivityInfo, Data = Record> extends ActivityPopup<Data> {
  /** Without one it shows nothing. */
  protected abstract get record(): Record | undefined;

  protected get runId(): number {
    return this.record?.actId ?? 0;
  }

  protected override start(): void {
    const { record } = this;
    if (!record) return;
    this.listen(dal.activity.evtActivityInfoEvent, changed => changed === record && this.showRecord(record));
    this.showRecord(record);
  }

  protected abstract showRecord(record: Record): void;
}
