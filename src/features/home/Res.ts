import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { ResService } from '#protocol/res';

export class Res extends CompBase {
  resService!: ResService;

  override onServerConnect(server: Server): void {
    this.resService = new ResService(server);
  }
}
