import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { ExchangeService } from '#protocol/exchange';

export class Exchange extends CompBase {
  exchangeService!: ExchangeService;

  override onServerConnect(server: Server): void {
    this.exchangeService = new ExchangeService(server);
  }
}
