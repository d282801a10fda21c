import { CompBase } from '#core/CompBase';
import { Event1 } from '#core/Event';
import type { Server } from '#core/net/Server';
import { type CouponInfo, CouponService } from '#protocol/coupon';

/** The free voucher of each day. */
export class Coupon extends CompBase {
  readonly evtCouponUpdate = new Event1<CouponInfo>(this);
  private _service!: CouponService;
  private _info: CouponInfo | undefined;

  override onServerConnect(server: Server): void {
    this._service = new CouponService(server).on('CouponInfo', info => {
      this._info = info;
      this.evtCouponUpdate.trigger(info);
    });
  }

  get info(): CouponInfo | undefined {
    return this._info;
  }

  /** When it was last claimed; 0 for never. */
  getDrawTime(): number {
    return this._info?.time ?? 0;
  }

  callReceiveCouponRewardRequest(): void {
    this._service.ReceiveCouponRewardRequest();
  }
}
