import { int32, list, message, milliseconds, service } from './wire';

export class ActGiftInfo extends message({
  id: int32,
  /** Times bought. */
  buy: int32,
  time: milliseconds,
}) {}

const act = { actId: int32 };

export class ActGiftService extends service('ActGiftService', {
  send: {
    GetActGift: [25863, act, 'repeatable'],
    BuyActGift: [25864, { ...act, id: int32 }],
    GetSuperAwardReq: [25876, { ...act, id: int32 }],
  },
  on: {
    GetActGiftResult: [25863, { ...act, gifts: list(ActGiftInfo) }],
    BuyActGiftResult: [25864, { ...act, update: ActGiftInfo }],
    ActGiftPayBuyResult: [25865, { ...act, update: ActGiftInfo }],
    GetSuperAwardResp: [25876, { ...act, id: int32 }],
  },
}) {}
