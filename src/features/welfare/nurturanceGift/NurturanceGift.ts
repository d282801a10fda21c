import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import { type DaliyGiftInfo, NurturanceGiftService } from '#protocol/nurturanceGift';

export class NurturanceGift extends CompBase {
  nurturanceGiftService!: NurturanceGiftService;
  readonly evtDailyInfoUpdate = new Event(this);
  dailyInfo: DaliyGiftInfo | undefined;

  override onServerConnect(server: Server): void {
    this.nurturanceGiftService = new NurturanceGiftService(server);
  }
}
