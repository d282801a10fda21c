import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { GodWareService } from '#protocol/godWare';

export class SkyBook extends CompBase {
  godWareService!: GodWareService;

  override onServerConnect(server: Server): void {
    this.godWareService = new GodWareService(server);
  }
}
