import type { LimitTaskProgress } from '#config/tables';
import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import type { TaskEnum } from '#enums';
import { type LimitTaskInfo, MissionService, type TaskInfo } from '#protocol/mission';

export class Mission extends CompBase {
  missionService!: MissionService;
  readonly evtOtherTaskUpdate = new Event(this);
  readonly evtLimitTaskInfoUpdate = new Event(this);
  /** The limited events by their ids. */
  readonly limitTaskMap = new Map<number, LimitTaskInfo>();
  /** What the table of limited tasks asks about the player. */
  readonly limitTaskProgress: LimitTaskProgress = { runs: () => false, isClaimed: () => false };
  readonly evtFateTaskUpdate = new Event(this);
  readonly evtOpenServerCelebration = new Event(this);

  override onServerConnect(server: Server): void {
    this.missionService = new MissionService(server);
  }

  getOpenServerFinalTask(): TaskInfo | undefined {
    return undefined;
  }

  getTaskById(_id: number, _type: TaskEnum): TaskInfo | undefined {
    return undefined;
  }

  getTravelTask(_id: number): TaskInfo | undefined {
    return undefined;
  }
}
