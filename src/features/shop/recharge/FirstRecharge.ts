import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import { type FirstPayGiftInfo, FirstPayGiftService } from '#protocol/firstPayGift';

export class FirstRecharge extends CompBase {
  firstPayGiftService!: FirstPayGiftService;
  readonly evt = new Event(this);
  /** The gifts on offer. */
  info: readonly FirstPayGiftInfo[] = [];

  override onServerConnect(server: Server): void {
    this.firstPayGiftService = new FirstPayGiftService(server);
  }

  /** Queues the offer's popup, once a day. */
  getFirstOpenView(): void {}

  /** Opens the offer's window, of the kind that this build has. */
  openWindow(): void {}
}
