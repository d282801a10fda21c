import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { ActTaskService } from '#protocol/actTask';

export class ActivityTask extends CompBase {
  actTaskService!: ActTaskService;

  override onServerConnect(server: Server): void {
    this.actTaskService = new ActTaskService(server);
  }
}
