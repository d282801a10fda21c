import { int32, int64, list, message, milliseconds, service } from './wire';

/** The result of one use of the golden hand. */
export class GoldFingerInfo extends message({
  /** 0 for a free use. */
  cost: int64,
  gold: int64,
  rate: int32,
}) {}

export class HomeResInfo extends message({ resId: int32, value: int64, max_value: int64, refreshTime: milliseconds }) {}

export class ResList extends message({
  /** Resources that are missing have not changed. */
  infos: list(HomeResInfo),
}) {}

export class GoldFingerInfoRes extends message({
  /** One entry a use of today. */
  infos: list(GoldFingerInfo),
}) {}

export class ResService extends service('ResService', {
  send: {
    GetResList: [20737, {}, 'repeatable'],
    RefreshRes: [20739, {}, 'repeatable'],
    BuyRes: [20740, { resId: int32, num: int32 }],
    GoldFingerInfoReq: [20741, {}, 'repeatable'],
  },
  on: {
    ResList: [20737, ResList],
    RefreshResResult: [20738, { infos: list(HomeResInfo) }],
    BuyResResult: [20740, {}],
    GoldFingerInfoRes: [20741, GoldFingerInfoRes],
  },
}) {}
