import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import { CouponService } from '#protocol/coupon';

export class Coupon extends CompBase {
  couponService!: CouponService;
  readonly evtCouponUpdate = new Event(this);

  override onServerConnect(server: Server): void {
    this.couponService = new CouponService(server);
  }

  /** When the daily voucher was last claimed; 0 for never. */
  getDrawTime(): number {
    return 0;
  }

  callReceiveCouponRewardRequest(): void {}
}
