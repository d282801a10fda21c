import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { DestinyGridService } from '#protocol/destinyGrid';

export class DestinyGrid extends CompBase {
  destinyGridService!: DestinyGridService;

  override onServerConnect(server: Server): void {
    this.destinyGridService = new DestinyGridService(server);
  }
}
