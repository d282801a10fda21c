import { CompBase } from '#core/CompBase';
import { Event, Event1 } from '#core/Event';
import type { Server } from '#core/net/Server';
import { EActivityType } from '#enums';
import { type ActInfo, ActInfoV2Service } from '#protocol/actInfoV2';

export class ActivityV2 extends CompBase {
  actInfoV2Service!: ActInfoV2Service;
  readonly evtActivtyInfoUpdate = new Event(this);
  readonly evtActivityDeleteUpdate = new Event1<readonly number[]>(this);

  override onServerConnect(server: Server): void {
    this.actInfoV2Service = new ActInfoV2Service(server);
  }

  /** The one that runs now. */
  getActivityForType(_type: EActivityType): ActInfo | null {
    return null;
  }

  getOpenServerActInfo(): ActInfo | null {
    return this.getActivityForType(EActivityType.OPENING_CEREMONY);
  }

  /** Removes an activity whose time is over, and answers whether it did. */
  checkActivityEnd(_id: number): boolean {
    return false;
  }
}
