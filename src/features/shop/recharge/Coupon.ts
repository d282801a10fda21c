import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { CouponService } from '#protocol/coupon';

export class Coupon extends CompBase {
  couponService!: CouponService;

  override onServerConnect(server: Server): void {
    this.couponService = new CouponService(server);
  }
}
