import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import { ShopService } from '#protocol/shop';

export class Shop extends CompBase {
  shopService!: ShopService;
  readonly evtGetShopMsg = new Event(this);

  override onServerConnect(server: Server): void {
    this.shopService = new ShopService(server);
  }

  GetShopRequest(): void {}
}
