import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import type { FateTravelInfoMsg } from '#protocol/fateTravel';
import { FateTravelService } from '#protocol/fateTravel';

export class FateTravel extends CompBase {
  fateTravelService!: FateTravelService;
  readonly evtInfoUpdate = new Event(this);
  info: FateTravelInfoMsg | undefined;

  override onServerConnect(server: Server): void {
    this.fateTravelService = new FateTravelService(server);
  }

  /** −1 for none. */
  getCurrentTaskGroupID(): number {
    return -1;
  }
}
