import { dal } from '#core/dal';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** "totalRecharge": a day of a first gift can be claimed. */
export class RedPointTotalRecharge extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    const { firstRecharge } = dal;
    if (this.typeStrList.length > 1) return;
    if (firstRecharge.info.some(({ giftId }) => firstRecharge.hasDayDue(giftId))) this.callRedPoint();
  }
}
