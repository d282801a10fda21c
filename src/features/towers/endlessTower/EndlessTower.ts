import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { EndlessTowerService } from '#protocol/endlessTower';

export class EndlessTower extends CompBase {
  endlessTowerService!: EndlessTowerService;

  override onServerConnect(server: Server): void {
    this.endlessTowerService = new EndlessTowerService(server);
  }
}
