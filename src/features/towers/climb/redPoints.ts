import { CAMP_MOUNTAINS } from '#config/tables/climb';
import { dal } from '#core/dal';
import { EClimbType } from '#enums';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Whether anything on the mountains waits. What the camps' mountains hold counts only once they can be seen. */
function waitsAnywhere(): boolean {
  const { climb } = dal;
  if (climb.prizes.getIsHaveClearance() || climb.sweeps.getIsCanSweep()) return true;
  if (!CAMP_MOUNTAINS.some(type => climb.getOpenInfo(type))) return false;
  return (
    climb.prizes.getIsHaveReward() || climb.masteries.isHaveLineupMastery(EClimbType.None) || climb.isHaveCanChallenge()
  );
}

/** Keys that begin with "climb"; "challenge" and "lineupMastery" are followed by a mountain. */
export class RedPointClimb extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    if (this.isRed()) this.callRedPoint();
  }

  private isRed(): boolean {
    const { climb } = dal;
    const type = this.numberAt(2);
    switch (this.typeStrList.at(1)) {
      case undefined:
        return waitsAnywhere();
      case 'clearance':
        return climb.prizes.getIsHaveClearance();
      case 'reward':
        return climb.prizes.getIsHaveReward();
      case 'sweep':
        return climb.sweeps.getIsCanSweep();
      case 'challenge':
        return climb.isHaveCanChallenge(type);
      case 'lineupMastery':
        return climb.masteries.isHaveLineupMastery(type) && climb.isInOpenTime(type);
      default:
        return false;
    }
  }
}
