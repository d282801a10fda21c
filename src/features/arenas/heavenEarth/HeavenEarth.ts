import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { HeavenEarthService } from '#protocol/heavenEarth';

export class HeavenEarth extends CompBase {
  heavenEarthService!: HeavenEarthService;

  override onServerConnect(server: Server): void {
    this.heavenEarthService = new HeavenEarthService(server);
  }

  GetHeavenEarthInfo(): void {}
}
