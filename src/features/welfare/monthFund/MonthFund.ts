import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import type { EMonthFundType } from '#enums';
import { type MonthFundInfo, MonthFundService } from '#protocol/monthFund';

export class MonthFund extends CompBase {
  monthFundService!: MonthFundService;

  override onServerConnect(server: Server): void {
    this.monthFundService = new MonthFundService(server);
  }

  getMonthFundInfoForType(_type: EMonthFundType): MonthFundInfo | undefined {
    return undefined;
  }
}
