import { bool, int32, int64, list, message, service, text } from '#protocol/wire';

export class LedgerEntry extends message({ id: int32, name: text, oil: int32, isPaid: bool }) {}

export class LedgerService extends service('LedgerService', {
  send: {
    CollectOilRequest: [0x7e02, { id: int32 }],
    ForgiveOilRequest: [0x7e03, {}],
  },
  on: {
    LedgerMsg: [0x7e01, { infos: list(LedgerEntry), closeTime: int64 }],
    OilPaidMsg: [0x7e02, { id: list(int32) }],
  },
}) {}
