import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import type { EActivityType } from '#enums';
import { type ActInfo, ActInfoV2Service } from '#protocol/actInfoV2';

export class ActivityV2 extends CompBase {
  actInfoV2Service!: ActInfoV2Service;

  override onServerConnect(server: Server): void {
    this.actInfoV2Service = new ActInfoV2Service(server);
  }

  /** The one that runs now. */
  getActivityForType(_type: EActivityType): ActInfo | null {
    return null;
  }
}
