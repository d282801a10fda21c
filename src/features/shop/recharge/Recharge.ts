import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { type ContractInfo, RechargeService } from '#protocol/recharge';

export class Recharge extends CompBase {
  rechargeService!: RechargeService;

  override onServerConnect(server: Server): void {
    this.rechargeService = new RechargeService(server);
  }

  getPassCardInfo(_contractId: number): ContractInfo | undefined {
    return undefined;
  }
}
