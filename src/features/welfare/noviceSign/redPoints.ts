import { dal } from '#core/dal';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** "noviceSign": today's prize of the first week is not claimed. */
export class RedPointNoviceSign extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    const { info, day } = dal.noviceSign;
    if (this.typeStrList.length === 1 && day > 0 && !info?.rewardIds.includes(day)) this.callRedPoint();
  }
}
