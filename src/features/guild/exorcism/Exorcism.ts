import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { ExorcismService } from '#protocol/exorcism';

export class Exorcism extends CompBase {
  exorcismService!: ExorcismService;
  /** Instance ids of the roles that may not fight. */
  banList: readonly number[] = [];

  override onServerConnect(server: Server): void {
    this.exorcismService = new ExorcismService(server);
  }

  /** What is known now becomes what the player has last seen. */
  refreshLastData(): void {}

  GetExorcismInfoReq(): void {}
}
