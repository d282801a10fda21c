import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { MonthTaskService } from '#protocol/monthTask';

export class MonthTask extends CompBase {
  monthTaskService!: MonthTaskService;

  override onServerConnect(server: Server): void {
    this.monthTaskService = new MonthTaskService(server);
  }
}
