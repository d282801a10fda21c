import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { RecommendGiftService } from '#protocol/recommendGift';

export class RecommendGift extends CompBase {
  recommendGiftService!: RecommendGiftService;

  override onServerConnect(server: Server): void {
    this.recommendGiftService = new RecommendGiftService(server);
  }
}
