import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { FightService } from '#protocol/fight';

export class Fight extends CompBase {
  battleService!: FightService;

  override onServerConnect(server: Server): void {
    this.battleService = new FightService(server);
  }
}
