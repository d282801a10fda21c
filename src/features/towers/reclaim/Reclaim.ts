import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { ReclaimService } from '#protocol/reclaim';

export class Reclaim extends CompBase {
  reclaimService!: ReclaimService;

  override onServerConnect(server: Server): void {
    this.reclaimService = new ReclaimService(server);
  }
}
