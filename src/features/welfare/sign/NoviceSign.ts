import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { NoviceSignService } from '#protocol/noviceSign';

export class NoviceSign extends CompBase {
  noviceSignService!: NoviceSignService;

  override onServerConnect(server: Server): void {
    this.noviceSignService = new NoviceSignService(server);
  }
}
