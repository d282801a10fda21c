import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { BoxService } from '#protocol/box';

export class AutoFightServices extends CompBase {
  boxService!: BoxService;

  override onServerConnect(server: Server): void {
    this.boxService = new BoxService(server);
  }
}
