import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { ActInfoV2Service } from '#protocol/actInfoV2';

export class ActivityV2 extends CompBase {
  actInfoV2Service!: ActInfoV2Service;

  override onServerConnect(server: Server): void {
    this.actInfoV2Service = new ActInfoV2Service(server);
  }
}
