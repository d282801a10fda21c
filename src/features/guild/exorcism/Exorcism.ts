import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { ExorcismService } from '#protocol/exorcism';

export class Exorcism extends CompBase {
  exorcismService!: ExorcismService;

  override onServerConnect(server: Server): void {
    this.exorcismService = new ExorcismService(server);
  }
}
