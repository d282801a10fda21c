import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { NurturanceGiftService } from '#protocol/nurturanceGift';

export class NurturanceGift extends CompBase {
  nurturanceGiftService!: NurturanceGiftService;

  override onServerConnect(server: Server): void {
    this.nurturanceGiftService = new NurturanceGiftService(server);
  }
}
