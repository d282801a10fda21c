import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { FateTravelService } from '#protocol/fateTravel';

export class FateTravel extends CompBase {
  fateTravelService!: FateTravelService;

  override onServerConnect(server: Server): void {
    this.fateTravelService = new FateTravelService(server);
  }
}
