import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { MonthFundService } from '#protocol/monthFund';

export class MonthFund extends CompBase {
  monthFundService!: MonthFundService;

  override onServerConnect(server: Server): void {
    this.monthFundService = new MonthFundService(server);
  }
}
