import type { ERecommendGiftType, EWeekMonthGiftType } from '#enums';
import { dict, enum16, enumU16, listOf, seconds, table, text, textId, uint32 } from './codec';
import { RewardInfo } from './shared';

export class WeekMonthGiftTpl extends table('WeekMonthGiftTpl', {
  id: uint32,
  weekStart: uint32,
  weekEnd: uint32,
  type: enumU16<EWeekMonthGiftType>(),
  /** For Rookie: an `ERookiePrizeType`. */
  sort: uint32,
  condition: uint32,
  limit: text,
  rewards: listOf(() => RewardInfo),
  priceCn: uint32,
  /** Purchases; 0 sets no limit. */
  payNum: uint32,
  rechargeId: uint32,
  name: textId,
  rate: uint32,
  icon: uint32,
  /** 1 stands out. */
  hightLight: uint32,
}) {}

export class WeekMonthGiftDict extends dict('WeekMonthGiftDict', () => WeekMonthGiftTpl) {}

export class RecommendGiftTpl extends table('RecommendGiftTpl', {
  id: uint32,
  /** Purchases between two resets. */
  limit: uint32,
  rechageId: uint32,
  name: text,
  resetType: uint32,
  reward: listOf(() => RewardInfo),
  type: enum16<ERecommendGiftType>(),
  commend: uint32,
  /** Without a `rechageId`: what it costs, as a reward text. */
  price: text,
}) {}

export class RecommendGiftDict extends dict('RecommendGiftDict', () => RecommendGiftTpl) {}

export class LimitGiftShopTpl extends table('LimitGiftShopTpl', {
  id: uint32,
  /** Description id or text key. */
  des: text,
  /** 0 gives `bagProps`; else the player picks one of each of the lists, five at most. */
  count: uint32,
  bagProps: listOf(() => RewardInfo),
  index1: listOf(() => RewardInfo),
  index2: listOf(() => RewardInfo),
  index3: listOf(() => RewardInfo),
  index4: listOf(() => RewardInfo),
  index5: listOf(() => RewardInfo),
  /** 0 sets no limit. */
  purchasableTimes: uint32,
  /** Id of RechargePriceTpl. */
  rechargeId: uint32,
  /** How many times its price the gift is worth. */
  rate: uint32,
}) {}

export class LimitGiftShopDict extends dict('LimitGiftShopDict', () => LimitGiftShopTpl) {}

export class LimitGiftV2Tpl extends table('LimitGiftV2Tpl', {
  id: uint32,
  giftType: uint32,
  kind: uint32,
  /** What the player must have spent, in whole currency units. */
  limit: uint32,
  type: uint32,
  name: text,
  rewards: listOf(() => RewardInfo),
  timeExistence: seconds,
}) {}

export class LimitGiftV2Dict extends dict('LimitGiftV2Dict', () => LimitGiftV2Tpl) {}

export class LimitGiftTpl extends table('LimitGiftTpl', {
  id: uint32,
  type: uint32,
  kind: uint32,
  timeExistence: seconds,
}) {}

export class LimitGiftDict extends dict('LimitGiftDict', () => LimitGiftTpl) {}

export class LimitGiftGearTpl extends table('LimitGiftGearTpl', {
  id: uint32,
  recharge: uint32,
  gears: text,
  upGears: text,
  debaseGears: text,
}) {}

export class LimitGiftGearDict extends dict('LimitGiftGearDict', () => LimitGiftGearTpl) {}

/** Keys: `EGiftOpenControlSystemType`. */
export class GiftOpenControlTpl extends table('GiftOpenControlTpl', {
  /** `build_state` joined by `|`: an `EGiftOpenControlType`, and 1 for on. */
  switch: text,
}) {}

export class GiftOpenControlDict extends dict('GiftOpenControlDict', () => GiftOpenControlTpl) {}
