import { int64, message, service } from './wire';

export class CouponInfo extends message({
  /** When the daily voucher was last claimed. */
  time: int64,
}) {}

export class CouponService extends service('CouponService', {
  send: {
    ReceiveCouponRewardRequest: [30721, {}],
  },
  on: {
    CouponInfo: [30721, CouponInfo],
  },
}) {}
