import { int32, list, message, milliseconds, service } from './wire';

export class IntegralGiftInfo extends message({
  /** Payments that count. */
  times: int32,
  /** The tiers claimed, by their number of payments. */
  rewardIds: list(int32),
  /** When the gift ends. */
  time: milliseconds,
}) {}

export class DailyGiftBuyInfo extends message({ giftId: int32, num: int32 }) {}

export class DaliyGiftInfo extends message({
  /** A missing gift was not bought. */
  gifts: list(DailyGiftBuyInfo),
  /** When the period ends. */
  time: milliseconds,
}) {}

export class NurturanceGiftService extends service('NurturanceGiftService', {
  send: {
    GetIntegralGiftReward: [24322, { rewardId: int32 }],
  },
  on: {
    IntegralGiftInfo: [24321, IntegralGiftInfo],
    GetIntegralGiftRewardResult: [24322, { update: IntegralGiftInfo }],
    DaliyGiftInfo: [24323, DaliyGiftInfo],
    DailyGiftBuySuccessNotice: [24324, { update: DaliyGiftInfo }],
  },
}) {}
