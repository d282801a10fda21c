import type { EPayGiftType, ERechargePriceType } from '#enums';
import { dict, enumU16, enumU32, int32, listOf, table, text, textId, uint32 } from './codec';
import { RewardInfo } from './shared';

/** A product that is bought with money. RechargePriceTpl says for how much. */
export class RechargeTpl extends table('RechargeTpl', {
  id: uint32,
  /** 1 is a pack of diamonds. */
  type: uint32,
  sycee: uint32,
  /** Times that the first purchase gives on top. */
  multiple: uint32,
  extraSyceeType: uint32,
  /** What later purchases give on top. */
  extraSycee: uint32,
  displayId: uint32,
  title: text,
}) {}

export class RechargeDict extends dict('RechargeDict', () => RechargeTpl) {}

export class RechargePriceTpl extends table('RechargePriceTpl', {
  id: uint32,
  rechargeId: uint32,
  type: enumU16<ERechargePriceType>(),
  /** In 1/100 currency units. */
  price: uint32,
  /** The store's own. */
  productId: text,
}) {}

export class RechargePriceDict extends dict('RechargePriceDict', () => RechargePriceTpl) {}

export class FirstRechargeTpl extends table('FirstRechargeTpl', {
  id: uint32,
  /** Day of the gift, from 1. */
  day: uint32,
  /** 1 to 4. */
  giftId: uint32,
  rechargeId: uint32,
  rewards: listOf(() => RewardInfo),
}) {}

export class FirstRechargeDict extends dict('FirstRechargeDict', () => FirstRechargeTpl) {}

export class PayGiftTpl extends table('PayGiftTpl', {
  /** 1 is the gift for the first purchase. */
  id: uint32,
  rechargeId: uint32,
  /** What must be spent in all, in 1/100 currency units. */
  targetValue: uint32,
  rewards: listOf(() => RewardInfo),
  desc: textId,
  stageId: uint32,
  openDay: uint32,
  type: enumU32<EPayGiftType>(),
}) {}

export class PayGiftDict extends dict('PayGiftDict', () => PayGiftTpl) {}

export class DailyGiftTpl extends table('DailyGiftTpl', {
  id: uint32,
  /** 0 or less is free. */
  rechargeId: int32,
  reward: listOf(() => RewardInfo),
  /** -1 sets no limit. */
  limit: int32,
  /** 1 buys all single gifts of its type at once. */
  oneKey: uint32,
  /** 1 daily, 3 special, 4 card, 5 great card. */
  type: uint32,
  name: text,
}) {}

export class DailyGiftDict extends dict('DailyGiftDict', () => DailyGiftTpl) {}

export class IntegralGiftTpl extends table('IntegralGiftTpl', {
  /** Purchases that it takes. */
  times: uint32,
  reward: listOf(() => RewardInfo),
}) {}

export class IntegralGiftDict extends dict('IntegralGiftDict', () => IntegralGiftTpl) {}
