import { CheckGiftOpenControlForId } from '#config/tables/GiftOpenControlUtil';
import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import { timestampMs } from '#core/time/serverTime';
import { EGiftOpenControlSystemType, EMonthFundType } from '#enums';
import { type GmVipInfo, type GrowFundInfo, type LimitGiftV2Info, PrivilegeService } from '#protocol/privilege';

/** Whether a kind of fund is on offer, and the player's state in it. */
export interface FundOpenState {
  readonly openState: boolean;
  readonly info?: GrowFundInfo;
}

export class Privilege extends CompBase {
  privilegeService!: PrivilegeService;
  gmVipInfo: GmVipInfo | undefined;
  readonly evtGrowFundInfoUpdate = new Event(this);
  readonly getLimitInfoUpdate = new Event(this);
  /** The limited gifts on offer, by id. */
  readonly limitGiftInfo = new Map<number, LimitGiftV2Info>();
  /** Says whether one of them has not been seen yet. */
  readonly cacheLimitInfo = { checkCanOpenWindow: (): boolean => false };
  isShowCreateRoleReward = false;

  override onServerConnect(server: Server): void {
    this.privilegeService = new PrivilegeService(server);
  }

  getTimeLimitGiftRequest(): void {}

  get limitGiftList(): readonly LimitGiftV2Info[] {
    return [...this.limitGiftInfo.values()];
  }

  getGrowOpenState(): FundOpenState {
    return { openState: false };
  }

  getRoleOpenState(): FundOpenState {
    return { openState: false };
  }

  /** Whether a month fund is on offer, and this build sells it. */
  CheckMonthFundOpenState(type: EMonthFundType): boolean {
    const fund = this.dal.monthFund.getMonthFundInfoForType(type);
    const gift = type === EMonthFundType.WORTH ? EGiftOpenControlSystemType.TYPE20 : EGiftOpenControlSystemType.TYPE21;
    return fund !== undefined && fund.time > timestampMs() && CheckGiftOpenControlForId(gift);
  }
}
