import { dal } from '#core/dal';
import { WealType } from '#enums';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';
import type { Base_ActivityInfo, RecordOf, RecordType } from './records';

/** Base of the activities' checkers. Nothing is red while none of the type runs; a missing record is asked for. */
export abstract class ActivityChecker<T extends RecordType> extends RedPointCompBase {
  protected abstract readonly type: T;

  protected abstract isRed(record: RecordOf<T>): boolean;

  protected override onInitRedPoint(): void {
    const info = dal.activityV2.getActivityForType(this.type);
    if (!info) return;
    const record = dal.activity.recordOf(this.type);
    if (!record) this.askFor(`activity${info.id}`, () => dal.activity.onGetActDataReq(info.id));
    else if (this.isRed(record)) this.callRedPoint();
  }

  /** Whether that task can be claimed, or without an id any of the module. */
  protected hasFinishedTask(record: Base_ActivityInfo, module: number, taskId?: number): boolean {
    const tasks = taskId === undefined ? record.tasksOf(module) : [record.getTaskInfoById(taskId)];
    return tasks.some(task => task?.status === WealType.FINISHED);
  }
}
