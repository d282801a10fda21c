import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { ShopService } from '#protocol/shop';

export class Shop extends CompBase {
  shopService!: ShopService;

  override onServerConnect(server: Server): void {
    this.shopService = new ShopService(server);
  }
}
