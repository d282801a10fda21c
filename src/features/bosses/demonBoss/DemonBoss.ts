import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { DemonService } from '#protocol/demon';

export class DemonBoss extends CompBase {
  demonService!: DemonService;

  override onServerConnect(server: Server): void {
    this.demonService = new DemonService(server);
  }
}
