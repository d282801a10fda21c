import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { ReturnRuinsService } from '#protocol/returnRuins';

export class ReturnRuins extends CompBase {
  returnRuinsService!: ReturnRuinsService;

  override onServerConnect(server: Server): void {
    this.returnRuinsService = new ReturnRuinsService(server);
  }
}
