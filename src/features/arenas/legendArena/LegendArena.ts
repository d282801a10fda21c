import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { LegendArenaService } from '#protocol/legendArena';

export class LegendArena extends CompBase {
  legendArenaService!: LegendArenaService;

  override onServerConnect(server: Server): void {
    this.legendArenaService = new LegendArenaService(server);
  }
}
