import { CompBase } from '#core/CompBase';
import { Event1 } from '#core/Event';
import type { Server } from '#core/net/Server';
import { type ActTaskInfo, ActTaskService, type ActTaskUpdate } from '#protocol/actTask';

/** Writes the tasks of all activities into their records, and claims them. */
export class ActivityTask extends CompBase {
  /** The module of the first updated task, or undefined when the complete list of an activity has come. */
  readonly evtTaskInfoEvent = new Event1<number | undefined>(this);
  /** By activity, those of the last message. */
  readonly activityTaskMap = new Map<number, readonly ActTaskInfo[]>();
  private _service!: ActTaskService;

  override onServerConnect(server: Server): void {
    this._service = new ActTaskService(server)
      .on('GetActTaskResult', ({ actId, infos }) => {
        this.activityTaskMap.set(actId, infos);
        this.evtTaskInfoEvent.trigger(undefined);
      })
      .on('ActTaskUpdateMsg', ({ updates }) => this.storeUpdates(updates));
  }

  getActivityTaskForId(actId: number, taskId: number): ActTaskInfo | undefined {
    return this.activityTaskMap.get(actId)?.find(({ id }) => id === taskId);
  }

  onGetActTask(actId: number): void {
    this._service.GetActTask({ actId });
  }

  onGetActTaskReward(actId: number, ids: readonly number[]): void {
    this._service.GetActTaskReward({ actId, ids });
  }

  private storeUpdates(updates: readonly ActTaskUpdate[]): void {
    const { activity, tploader } = this.dal;
    for (const { actId, infos } of updates) {
      this.activityTaskMap.set(actId, infos);
      activity.updateActivityTaskInfo(infos, actId);
    }
    const first = updates.at(0)?.infos.at(0);
    this.evtTaskInfoEvent.trigger(first && tploader.guiGuFreelyTaskTpl.getTpl(first.id).module());
  }
}
