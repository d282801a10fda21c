import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { FirstPayGiftService } from '#protocol/firstPayGift';

export class FirstRecharge extends CompBase {
  firstPayGiftService!: FirstPayGiftService;

  override onServerConnect(server: Server): void {
    this.firstPayGiftService = new FirstPayGiftService(server);
  }
}
