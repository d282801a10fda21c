import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import { type ContractInfo, RechargeService } from '#protocol/recharge';

export class Recharge extends CompBase {
  rechargeService!: RechargeService;
  readonly evtRechargeUpdate = new Event(this);
  readonly evtVipScoreUpdate = new Event(this);
  readonly evtVipDrawUpdate = new Event(this);

  override onServerConnect(server: Server): void {
    this.rechargeService = new RechargeService(server);
  }

  getPassCardInfo(_contractId: number): ContractInfo | undefined {
    return undefined;
  }

  getVipLevel(): number {
    return this.dal.session.vipLevel;
  }

  /** The gifts of VIP levels that were collected. */
  getVipRechargeIds(): readonly number[] {
    return [];
  }

  /** Whether today's VIP score was collected, once the server has told. */
  getVipScoreData(): { readonly vipScoreRec: boolean } | undefined {
    return undefined;
  }
}
