import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { WXService } from '#protocol/wx';

export class VxService extends CompBase {
  wXService!: WXService;

  override onServerConnect(server: Server): void {
    this.wXService = new WXService(server);
  }
}
