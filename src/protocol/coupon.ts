import { message, milliseconds, service } from './wire';

export class CouponInfo extends message({
  /** When the daily voucher was last claimed. */
  time: milliseconds,
}) {}

export class CouponService extends service('CouponService', {
  send: {
    ReceiveCouponRewardRequest: [30721, {}],
  },
  on: {
    CouponInfo: [30721, CouponInfo],
  },
}) {}
