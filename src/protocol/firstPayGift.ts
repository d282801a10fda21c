import { bool, int32, list, message, service } from './wire';

export class FirstPayGiftInfo extends message({
  /** The stage, 1 to 4. */
  giftId: int32,
  buy: bool,
  /** Days since the purchase. */
  signDay: int32,
  /** Days claimed. */
  signInDay: int32,
  /** Today's reward was claimed. */
  sign: bool,
}) {}

export class FirstPaySignResponse extends message({
  /** Stages that are missing have not changed. */
  info: list(FirstPayGiftInfo),
}) {}

export class FirstPayGiftService extends service('FirstPayGiftService', {
  send: {
    FirstPaySign: [28930, { giftId: int32, days: int32 }],
  },
  on: {
    FirstPayGiftMsg: [28929, { info: list(FirstPayGiftInfo) }],
    FirstPaySignResponse: [28930, FirstPaySignResponse],
  },
}) {}
