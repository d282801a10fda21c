import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import type { EClimbType } from '#enums';
import { type ClimbInfo, ClimbService } from '#protocol/climb';

export class Climb extends CompBase {
  climbService!: ClimbService;
  readonly evtClimbInfoUpdate = new Event(this);

  override onServerConnect(server: Server): void {
    this.climbService = new ClimbService(server);
  }

  GetClimbStatusRequest(): void {}

  /** Whether a camp's mountain is unlocked. */
  getOpenInfo(_type: EClimbType): boolean {
    return false;
  }

  getClimbInfoByType(_type: EClimbType): ClimbInfo | undefined {
    return undefined;
  }
}
