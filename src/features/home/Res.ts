import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import { type GoldFingerInfo, type HomeResInfo, ResService } from '#protocol/res';

export class Res extends CompBase {
  readonly evtResUpdate = new Event(this);
  /** What the cave mansion counts by itself, by item id. */
  readonly resMap = new Map<number, HomeResInfo>();
  resService!: ResService;
  readonly evtInfoUpdate = new Event(this);
  /** Today's uses of the golden hand. */
  resInfo: readonly GoldFingerInfo[] = [];

  override onServerConnect(server: Server): void {
    this.resService = new ResService(server);
  }

  GoldFingerInfoReq(): void {}

  /** Whether the guild medal's free use is spent, too. */
  getVipMedalNumIsUsed(): boolean {
    return this.resInfo.filter(({ cost }) => cost === 0).length >= 2;
  }
}
