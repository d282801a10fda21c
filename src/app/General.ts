import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { GeneralService } from '#protocol/general';

export class General extends CompBase {
  generalService!: GeneralService;

  override onServerConnect(server: Server): void {
    this.generalService = new GeneralService(server);
  }
}
