import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { SecretPlaceService } from '#protocol/secretPlace';

export class SecretPlace extends CompBase {
  secretPlaceService!: SecretPlaceService;

  override onServerConnect(server: Server): void {
    this.secretPlaceService = new SecretPlaceService(server);
  }
}
