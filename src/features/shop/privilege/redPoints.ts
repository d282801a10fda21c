import { dal } from '#core/dal';
import { enumConvertList } from '#core/util/enumConvertList';
import { EWeekMonthGiftType as Kind } from '#enums';
import type { WeekMonthGiftConfig } from '#protocol/privilege';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';
import { functionOfGifts } from './storeRules';

/** "privilege", "privilege-KIND" and "privilege-ANY-GIFT": a free gift waits. */
export class RedPointPrivilege extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    if (this.isRed()) this.callRedPoint();
  }

  private isRed(): boolean {
    const parts = this.typeStrList.length;
    if (parts === 2) return this.hasPresent(this.numberAt(1));
    if (parts === 3) return isPresent(dal.privilege.getConfigById(this.numberAt(2)));
    return enumConvertList(Kind).some(kind => this.hasPresent(kind));
  }

  private hasPresent(kind: Kind): boolean {
    if (kind === Kind.Rookie || kind === Kind.VIP || !this.isOpen(functionOfGifts(kind))) return false;
    return dal.privilege.getTplListByType(kind).some(isPresent);
  }
}

const isPresent = (gift: WeekMonthGiftConfig | undefined): boolean =>
  gift !== undefined && Number(gift.price) <= 0 && dal.privilege.getBuyNum(gift.id) < gift.payNum;
