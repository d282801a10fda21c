import { dal } from '#core/dal';
import { ENoviceSignType } from '#enums';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** "noviceSign": a prize of the first week can be claimed, today's or one that was left lying. */
export class RedPointNoviceSign extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    const week = dal.tploader.noviceSignTpl.getListByType(ENoviceSignType.SEVEN_DAY);
    if (this.typeStrList.length === 1 && week.some(row => dal.noviceSign.statusOfDay(row).canDraw)) this.callRedPoint();
  }
}
