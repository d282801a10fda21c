import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import type { EHeadResType, EMonthFundType } from '#enums';
import type { MonthFundIndexInfo, MonthFundInfo } from '#protocol/monthFund';

export interface FundDayOptions {
  /** Prizes that do not shine, whatever their quality. */
  readonly displayItemSp?: readonly { readonly type: EHeadResType; readonly id: number }[];
}

/** One day of a fund. It reads the fund anew each time. */
export class FundDayItemInfo {
  constructor(
    readonly type: EMonthFundType,
    readonly tpl: tpl.MonthFundRewardsTpl,
    readonly opt: FundDayOptions = {},
  ) {}

  get info(): MonthFundInfo | undefined {
    return dal.monthFund.getMonthFundInfoForType(this.type);
  }

  /** Whether it was claimed. */
  get darwState(): boolean {
    return this.info?.receiveDays.includes(this.tpl.day()) ?? false;
  }

  get currentDay(): number {
    return this.info?.day ?? 0;
  }

  get canClaim(): boolean {
    return this.info?.isActive === true && !this.darwState && this.currentDay >= this.tpl.day();
  }

  get selectInfo(): MonthFundIndexInfo | undefined {
    return this.info?.indexInfo.find(({ day }) => day === this.tpl.day());
  }

  /** As the player counts, from 1. */
  get tplDay(): number {
    return this.tpl.day() + 1;
  }
}
