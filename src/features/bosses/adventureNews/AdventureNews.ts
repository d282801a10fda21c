import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { AdventureNewsService } from '#protocol/adventureNews';

export class AdventureNews extends CompBase {
  adventureNewsService!: AdventureNewsService;

  override onServerConnect(server: Server): void {
    this.adventureNewsService = new AdventureNewsService(server);
  }
}
