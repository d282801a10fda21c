import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import { ExchangeService } from '#protocol/exchange';

/** Gift codes. */
export class Exchange extends CompBase {
  /** A code was accepted. */
  readonly evtInfoUpdate = new Event(this);
  private _service!: ExchangeService;

  override onServerConnect(server: Server): void {
    this._service = new ExchangeService(server).on('UseGiftCodeResponse', () => this.evtInfoUpdate.trigger());
  }

  UseGiftCodeRequest(code: string): void {
    this._service.UseGiftCodeRequest({ code });
  }
}
