import { dal } from '#core/dal';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "fateTravel": then "reward", or a task group. */
export class RedPointFateTravel extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    if (this.isRed()) this.callRedPoint();
  }

  private isRed(): boolean {
    const { length, 1: part } = this.typeStrList;
    const groupIds = dal.tploader.fateTravelReward.getAllTaskGroupID();
    if (length === 1) return groupIds.some(isGroupRed);
    return length === 2 && (part === 'reward' ? hasFreeReward(groupIds) : isGroupRed(this.numberAt(1)));
  }
}

const rewardsOf = (groupId: number) => dal.tploader.fateTravelReward.getTaskGroupList(groupId);

function isGroupRed(groupId: number): boolean {
  const { fateTravel } = dal;
  const [normal, advanced] = rewardsOf(groupId);
  const isReached = groupId === 0 || rewardsOf(groupId - 1).some(row => fateTravel.isDrawn(row));
  if (!normal || !isReached) return false;
  if (!fateTravel.isClaimedOut(groupId)) return fateTravel.hasClaimableTask(groupId);
  if (!fateTravel.isDrawn(normal)) return true;
  return advanced !== undefined && !fateTravel.isDrawn(advanced) && fateTravel.isAdvanceActive(normal.rewardGroupID());
}

function hasFreeReward(groupIds: readonly number[]): boolean {
  const { fateTravel } = dal;
  const next = groupIds.find(id => !fateTravel.isClaimedOut(id) || !fateTravel.isDrawn(rewardsOf(id)[0]));
  return next !== undefined && fateTravel.isClaimedOut(next);
}
