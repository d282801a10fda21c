import { dal } from '#core/dal';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** The types of the daily gifts that are deals. */
const DEAL_LISTS = [4, 5];

/** "dailyDeal": a deal can still be bought. */
export class RedPointDailyDeal extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    if (this.typeStrList.length > 1) return;
    const purchases = dal.payGift.chargeInfo?.giftIds ?? [];
    const deals = DEAL_LISTS.flatMap(type => dal.tploader.dailyGiftTpl.getDailyDealList(type));
    if (deals.some(deal => purchases.filter(id => id === deal.id()).length < deal.limit())) this.callRedPoint();
  }
}

/** "totalRecharge": a day of a first gift can be claimed. */
export class RedPointTotalRecharge extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    const { firstRecharge } = dal;
    if (this.typeStrList.length > 1) return;
    if (firstRecharge.info.some(({ giftId }) => firstRecharge.hasDayDue(giftId))) this.callRedPoint();
  }
}
