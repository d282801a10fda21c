import { dal } from '#core/dal';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';
import { DEAL_KINDS } from '../nurturanceGift/rules';

/** "dailyDeal": a deal can still be bought today. */
export class RedPointDailyDeal extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    const { nurturanceGift, tploader } = dal;
    if (this.typeStrList.length > 1 || !nurturanceGift.dailyInfo) return;
    const deals = DEAL_KINDS.flatMap(kind => tploader.dailyGiftTpl.getDailyDealList(kind));
    if (!deals.every(deal => nurturanceGift.isSoldOut(deal))) this.callRedPoint();
  }
}
