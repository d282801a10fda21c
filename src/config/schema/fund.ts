/*
 * Declares the records of battle passes, growth funds and monthly funds. Their collections are
 * plain tables around lists, not `dict`, so a row is reached by its place and finding one by `id`
 * means walking the list. Field order sets the slots, so inserting or moving a field changes how
 * existing files are read.
 */
import type { EGatePassKind, EGatePassType, EGrowFundType, EMonthFundType } from '#enums';
import { enumU16, enumU32, list, listOf, table, text, uint32 } from './codec';
import { RewardInfo } from './shared';

/** A line of a battle pass. */
export class GatePassRechargeTpl extends table('GatePassRechargeTpl', {
  id: uint32,
  name: text,
  type: enumU16<EGatePassType>(),
  kind: enumU32<EGatePassKind>(),
  price: uint32,
  rechargeId: uint32,
  /** In days. */
  time: uint32,
  intervalTime: uint32,
}) {}

export class GatePassRechargeDict extends table('GatePassRechargeDict', {
  items: listOf(() => GatePassRechargeTpl),
}) {}

/** A level of a battle pass, by rising progress. */
export class GatePassTpl extends table('GatePassTpl', {
  id: uint32,
  type: enumU16<EGatePassType>(),
  period: uint32,
  progress: uint32,
  rewardNormal: listOf(() => RewardInfo),
  rewardLuxury: listOf(() => RewardInfo),
}) {}

export class GatePassDict extends table('GatePassDict', {
  items: listOf(() => GatePassTpl),
}) {}

export class GrowFundRechargeTpl extends table('GrowFundRechargeTpl', {
  id: uint32,
  type: enumU16<EGrowFundType>(),
  rechargeId: uint32,
  rewards: listOf(() => RewardInfo),
  price: uint32,
  dateRange: list(uint32),
}) {}

/**
 * Has the first five fields of GrowFundRechargeTpl in the same slots, 0 to 4, but no `dateRange`.
 * Code that takes rows of both kinds must not count on that reader.
 */
export class GrowFundRechargeTplV1 extends table('GrowFundRechargeTplV1', {
  id: uint32,
  type: enumU16<EGrowFundType>(),
  rechargeId: uint32,
  rewards: listOf(() => RewardInfo),
  price: uint32,
}) {}

/**
 * The lists must keep their order. Swapped, they would still pass `verify`, which skips slots that
 * a record lacks and ignores those beyond the declared fields; `aiItems` would merely read
 * `dateRange` as missing.
 */
export class GrowFundRechargeDict extends table('GrowFundRechargeDict', {
  /** For the build with `isAI`. */
  aiItems: listOf(() => GrowFundRechargeTpl),
  normalItems: listOf(() => GrowFundRechargeTplV1),
}) {}

export class GrowFundTpl extends table('GrowFundTpl', {
  id: uint32,
  type: enumU16<EGrowFundType>(),
  /** Progress that reaches it. */
  stageId: uint32,
  rewards: listOf(() => RewardInfo),
  /** 1 lets the player choose one of the rewards. */
  optional: uint32,
  /** Id of GrowFundRechargeTpl. */
  giftId: uint32,
}) {}

/**
 * Matches GrowFundTpl in slots 0 to 4 and ends before `giftId`, so a row of this kind cannot name
 * its recharge row that way.
 */
export class GrowFundTplV1 extends table('GrowFundTplV1', {
  id: uint32,
  type: enumU16<EGrowFundType>(),
  stageId: uint32,
  rewards: listOf(() => RewardInfo),
  optional: uint32,
}) {}

/**
 * Each list has its own kind of row, as in GrowFundRechargeDict, and the same care about their
 * order applies.
 */
export class GrowFundDict extends table('GrowFundDict', {
  /** For the build with `isAI`. */
  aiItems: listOf(() => GrowFundTpl),
  normalItems: listOf(() => GrowFundTplV1),
}) {}

export class MonthFundTpl extends table('MonthFundTpl', {
  id: uint32,
  type: enumU16<EMonthFundType>(),
  rewards: listOf(() => RewardInfo),
  rechargeId: uint32,
  totalPrice: uint32,
  contractId: uint32,
}) {}

export class MonthFundDict extends table('MonthFundDict', {
  items: listOf(() => MonthFundTpl),
}) {}

export class MonthFundRewardsTpl extends table('MonthFundRewardsTpl', {
  id: uint32,
  type: enumU16<EMonthFundType>(),
  day: uint32,
  rewards: listOf(() => RewardInfo),
  /** 1 lets the player choose one of the rewards. */
  optional: uint32,
}) {}

export class MonthFundRewardsDict extends table('MonthFundRewardsDict', {
  items: listOf(() => MonthFundRewardsTpl),
}) {}
