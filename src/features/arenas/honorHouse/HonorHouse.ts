import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { HonorService } from '#protocol/honor';

export class HonorHouse extends CompBase {
  honorService!: HonorService;

  override onServerConnect(server: Server): void {
    this.honorService = new HonorService(server);
  }

  onGetHonorTargetsReq(): void {}

  onGetHonorInfoReq(): void {}
}
