import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { PreachAreaService } from '#protocol/preachArea';

export class PreachArea extends CompBase {
  preachAreaService!: PreachAreaService;

  override onServerConnect(server: Server): void {
    this.preachAreaService = new PreachAreaService(server);
  }

  getPreachAreaRequest(): void {}
}
