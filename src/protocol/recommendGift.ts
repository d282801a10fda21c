import { int32, list, message, service } from './wire';

export class RecommendGiftState extends message({
  id: int32,
  /** Purchases since its last reset. */
  buyNum: int32,
}) {}

export class RecommendGiftService extends service('RecommendGiftService', {
  send: {
    RecommendGiftBuy: [25346, { id: int32 }],
  },
  on: {
    RecommendGiftInfo: [25345, { gifts: list(RecommendGiftState) }],
    RecommendGiftBuyResult: [25346, { id: int32, update: RecommendGiftState }],
    RecommendGiftPayBuyResult: [25347, { id: int32, update: RecommendGiftState }],
  },
}) {}
