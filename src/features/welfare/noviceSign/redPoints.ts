import { dal } from '#core/dal';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** "noviceSign": a prize of the first week can be claimed, today's or one that was left lying. */
export class RedPointNoviceSign extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    if (this.typeStrList.length === 1 && dal.noviceSign.hasWeekGift) this.callRedPoint();
  }
}
