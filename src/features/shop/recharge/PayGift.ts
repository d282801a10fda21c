import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { PayGiftService } from '#protocol/payGift';

export class PayGift extends CompBase {
  payGiftService!: PayGiftService;

  override onServerConnect(server: Server): void {
    this.payGiftService = new PayGiftService(server);
  }
}
