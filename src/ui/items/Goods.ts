import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { GoodsService } from '#protocol/goods';

export class Goods extends CompBase {
  goodsService!: GoodsService;

  override onServerConnect(server: Server): void {
    this.goodsService = new GoodsService(server);
  }
}
