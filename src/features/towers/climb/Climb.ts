import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { ClimbService } from '#protocol/climb';

export class Climb extends CompBase {
  climbService!: ClimbService;

  override onServerConnect(server: Server): void {
    this.climbService = new ClimbService(server);
  }
}
