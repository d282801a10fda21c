import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { HomeService } from '#protocol/home';

export class Home extends CompBase {
  homeService!: HomeService;

  override onServerConnect(server: Server): void {
    this.homeService = new HomeService(server);
  }
}
