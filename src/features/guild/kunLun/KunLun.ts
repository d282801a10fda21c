import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import { KunlunService } from '#protocol/kunlun';

export class KunLun extends CompBase {
  kunlunService!: KunlunService;
  /** Asks the guild's hub to open the boss's window. */
  readonly evtOpenWindow = new Event(this);

  override onServerConnect(server: Server): void {
    this.kunlunService = new KunlunService(server);
  }
}
