import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { KunlunService } from '#protocol/kunlun';

export class KunLun extends CompBase {
  kunlunService!: KunlunService;

  override onServerConnect(server: Server): void {
    this.kunlunService = new KunlunService(server);
  }
}
