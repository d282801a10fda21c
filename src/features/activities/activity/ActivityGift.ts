import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { ActGiftService } from '#protocol/actGift';

export class ActivityGift extends CompBase {
  actGiftService!: ActGiftService;

  override onServerConnect(server: Server): void {
    this.actGiftService = new ActGiftService(server);
  }
}
