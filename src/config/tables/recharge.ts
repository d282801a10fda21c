import { Configure } from '#core/settings/Configure';
import { EPayGiftType, type ERechargePriceType } from '#enums';
import { KeyedTable } from '../KeyedTable';
import { tpl } from '../schema';

const DAILY = 1;
const SPECIAL = 3;

export class DailyGiftTpl extends KeyedTable(tpl.DailyGiftDict, 'dailyGift') {
  getTpl(id: number) {
    return this.plain(id);
  }

  /** Single gifts, or with 1 what buys them all at once. */
  getDailyGiftWithOnekey(oneKey: number) {
    return this.allByKey().filter(row => row.type() === DAILY && row.oneKey() === oneKey);
  }

  getDailySpecialList(oneKey: number) {
    return this.allByKey().filter(row => row.type() === SPECIAL && row.oneKey() === oneKey);
  }

  /** By rising id. */
  getDailyDealList(type: number) {
    return this.all(row => row.type() === type).sort((a, b) => a.id() - b.id());
  }
}

export class IntegralGiftTpl extends KeyedTable(tpl.IntegralGiftDict, 'integralGift') {
  getTpl(key: number) {
    return this.plain(key);
  }

  getList() {
    return this.allByKey();
  }
}

export class PayGiftTpl extends KeyedTable(tpl.PayGiftDict, 'payGift') {
  getTpl(id: number) {
    return this.plain(id);
  }

  getAllList() {
    return this.allByKey();
  }

  getTotalRechargeList() {
    return this.allByKey().filter(row => row.type() === EPayGiftType.TOTAL);
  }
}

export class FirstRechargeTpl extends KeyedTable(tpl.FirstRechargeDict, 'firstRecharge') {
  private readonly _byGift = this.groupBy(row => row.giftId());

  getTpl(id: number) {
    return this.plain(id);
  }

  getGiftIds(): number[] {
    return [...this._byGift().keys()];
  }

  /** The days of a gift. */
  getStageList(giftId: number): readonly tpl.FirstRechargeTpl[] {
    return this._byGift().get(giftId) ?? [];
  }
}

export class RechargePriceTpl extends KeyedTable(tpl.RechargePriceDict, 'rechargePrice') {
  /** The price of a product. Without a type, it is the one for the way in which this build pays. */
  getTpl(rechargeId: number, priceType: ERechargePriceType = Configure.getPayType()) {
    return this.first(row => row.rechargeId() === rechargeId && row.type() === priceType);
  }

  getTplRechargeById(id: number) {
    return this.first(row => row.id() === id);
  }

  getTplByRechargeIdAndType(rechargeId: number, priceType: ERechargePriceType) {
    return this.last(row => row.rechargeId() === rechargeId && row.type() === priceType);
  }
}

export class RechargeTpl extends KeyedTable(tpl.RechargeDict, 'recharge') {
  getTpl(id: number) {
    return this.plain(id);
  }

  getTplList(type: number) {
    return this.all(row => row.type() === type);
  }
}
