import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { ArenaService } from '#protocol/arena';

export class Arena extends CompBase {
  arenaService!: ArenaService;

  override onServerConnect(server: Server): void {
    this.arenaService = new ArenaService(server);
  }
}
