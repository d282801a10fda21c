import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import { ReclaimService } from '#protocol/reclaim';

export class Reclaim extends CompBase {
  reclaimService!: ReclaimService;
  /** The clouds between two chapters have closed. */
  readonly eventAnimationFinished = new Event(this);

  override onServerConnect(server: Server): void {
    this.reclaimService = new ReclaimService(server);
  }

  onApplyReclaimInfoReq(): void {}
}
