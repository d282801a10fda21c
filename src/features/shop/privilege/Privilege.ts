import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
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
}
