import { dal } from '#core/dal';
import { SystemFunctionIdDefine, TaskEnum } from '#enums';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';
import { WINDOW_KINDS } from './Mission';

/** "mission", "mission-KIND" and "mission-15-GROUP": red while such a task can be claimed. */
export class RedPointMission extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    if (this.hasClaim()) this.callRedPoint();
  }

  private hasClaim(): boolean {
    const { mission } = dal;
    const kind = this.typeStrList.length > 1 ? this.numberAt(1) : 0;
    const group = this.numberAt(2);
    if (kind === 0) return WINDOW_KINDS.some(one => mission.getHaveFinish(one));
    return kind === TaskEnum.MONTH && group >= 0 ? mission.getHaveFinishByGroupId(group) : mission.getHaveFinish(kind);
  }
}

/** "openServerCelebration": red while it runs and one of its tasks can be claimed. */
export class RedPointOpenServerCelebration extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    const isOn = this.isOpen(SystemFunctionIdDefine.OPEN_SERVER_CELEBRATION) && dal.activityV2.getOpenServerActInfo();
    if (this.typeStrList.length === 1 && isOn && dal.mission.getHaveFinish(TaskEnum.OPENING_CEREMONY))
      this.callRedPoint();
  }
}
