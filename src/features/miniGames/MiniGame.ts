import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { MiniGameService } from '#protocol/miniGame';

export class MiniGame extends CompBase {
  miniGameService!: MiniGameService;
  /** The stages passed, in the server's order. */
  stageIds: number[] = [];

  override onServerConnect(server: Server): void {
    this.miniGameService = new MiniGameService(server);
  }
}
