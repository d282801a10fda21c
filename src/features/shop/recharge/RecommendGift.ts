import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import { RecommendGiftService, type RecommendGiftState } from '#protocol/recommendGift';

/** The gifts that a screen recommends to whoever lacks something there. */
export class RecommendGift extends CompBase {
  readonly evtInfoUpdate = new Event(this);
  private _service!: RecommendGiftService;
  private readonly _giftInfo = new Map<number, RecommendGiftState>();

  override onServerConnect(server: Server): void {
    this._service = new RecommendGiftService(server)
      .on('RecommendGiftInfo', ({ gifts }) => {
        for (const gift of gifts) this._giftInfo.set(gift.id, gift);
        this.evtInfoUpdate.trigger();
      })
      .on('RecommendGiftBuyResult', ({ id, update }) => this.storeBought(id, update))
      .on('RecommendGiftPayBuyResult', ({ id, update }) => this.storeBought(id, update));
  }

  get giftInfo(): ReadonlyMap<number, RecommendGiftState> {
    return this._giftInfo;
  }

  RecommendGiftBuy(id: number): void {
    this._service.RecommendGiftBuy({ id });
  }

  private storeBought(id: number, update: RecommendGiftState | null): void {
    if (update) this._giftInfo.set(id, update);
    this.evtInfoUpdate.trigger();
  }
}
