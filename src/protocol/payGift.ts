import type { EPayGiftType } from '#enums';
import { enumOf, int32, list, message, service } from './wire';

export class PayGiftInfo extends message({
  type: enumOf<EPayGiftType>(),
  /** The gifts claimed. */
  giftIds: list(int32),
}) {}

export class PayGiftService extends service('PayGiftService', {
  send: {
    PayGiftGetReward: [23554, { giftId: int32 }],
  },
  on: {
    PayGiftInfo: [23553, PayGiftInfo],
    PayGiftGetRewardResult: [23554, { giftId: int32 }],
    PayGiftPayBuyNotice: [23555, { giftId: int32 }],
  },
}) {}
