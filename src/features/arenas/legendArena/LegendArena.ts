import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { type GetLegendArenaResponse, LegendArenaService } from '#protocol/legendArena';

export class LegendArena extends CompBase {
  legendArenaService!: LegendArenaService;
  legendArenaInfo: GetLegendArenaResponse | undefined;

  override onServerConnect(server: Server): void {
    this.legendArenaService = new LegendArenaService(server);
  }
}
