/*
 * Defines the messages of the ruins: the state of a run, its buffs, its shop and its rewards.
 * `ReturnRuinsInfo` is the full picture, and the other incoming messages carry parts of it, such
 * as the run alone in 22281 or the resets left in 22278. Nested records are declared before the
 * messages that use them, because each class is needed as a value while the module loads.
 */
import { RewardItemInfo } from './records';
import { bool, int32, list, message, milliseconds, service } from './wire';

/** A role in the ruins, where wounds last from one fight to the next. */
export class ReturnRuinsRoleState extends message({
  id: int32,
  /** 0 or less for an empty place. */
  tId: int32,
  /** Up to 10000. */
  hp: int32,
  /** Up to 100. */
  anger: int32,
}) {}

/**
 * The length is not the number of roles, since empty places may be listed: entries with `tId` 5, 0
 * and -1 hold one role.
 */
export class ReturnRuinsFormationInfo extends message({ formations: list(ReturnRuinsRoleState) }) {}

export class ReturnRuinsSelectInfo extends message({ id: int32 }) {}

export class ReturnRuinsGoodsInfo extends message({
  id: int32,
  configId: int32,
  /** Left to buy. */
  num: int32,
}) {}

export class ReturnRuinsShopInfo extends message({ goods: list(ReturnRuinsGoodsInfo) }) {}

/**
 * Check the sign of `wave` before using it as a position: 1 is the first wave, while a negative
 * value means that none is left to fight.
 */
export class ReturnRuinsPlayInfo extends message({
  stageId: int32,
  /** From 1; below 0 once all are passed. */
  wave: int32,
  roles: list(ReturnRuinsRoleState),
  formation: ReturnRuinsFormationInfo,
  buffIds: list(int32),
  /** Buffs to choose from. */
  selects: list(ReturnRuinsSelectInfo),
}) {}

/**
 * Carries both lists because a choice affects both: the buffs held and those on offer. It has no
 * stage, wave or roles, so these stay as last received.
 */
export class ReturnRuinsSelectUpdate extends message({
  buffIds: list(int32),
  selects: list(ReturnRuinsSelectInfo),
}) {}

export class ReturnRuinsRestUpdate extends message({ restNum: int32 }) {}

export class ReturnRuinsInfo extends message({
  playInfo: ReturnRuinsPlayInfo,
  roleIds: list(int32),
  shop: ReturnRuinsShopInfo,
  /** Stages whose first reward was claimed. */
  stageRewardIds: list(int32),
  rewardIds: list(int32),
  /** Resets left. */
  restNum: int32,
  sweepNum: int32,
  /** When the ruins close. */
  time: milliseconds,
}) {}

/**
 * The notice 22279 has no fields, so the count of resets comes from `ReturnRuinsInfo` or from the
 * update in 22278.
 */
export class ReturnRuinsService extends service('ReturnRuinsService', {
  send: {
    ReturnRuinsStartFight: [22274, { skip: bool }],
    ReturnRuinsSkipFight: [22275, {}],
    ReturnRuinsSweep: [22276, {}],
    ReturnRuinsBuyGood: [22277, { id: int32, num: int32 }],
    ReturnRuinsRest: [22278, {}],
    ReturnRuinsSelect: [22282, { id: int32 }],
    ReturnRuinsGetFirstReward: [22283, { stageIds: list(int32) }],
  },
  on: {
    ReturnRuinsInfo: [22273, ReturnRuinsInfo],
    ReturnRuinsStartFightResult: [22274, {}],
    ReturnRuinsSkipFightResult: [22275, {}],
    ReturnRuinsSweepResult: [22276, { reward: list(RewardItemInfo), stageId: int32 }],
    ReturnRuinsBuyGoodResult: [22277, { id: int32, good: ReturnRuinsGoodsInfo }],
    ReturnRuinsRestResult: [22278, { update: ReturnRuinsRestUpdate }],
    ReturnRuinsRestNotice: [22279, {}],
    ReturnRuinsNewShopGoodNotice: [22280, { goods: list(ReturnRuinsGoodsInfo) }],
    ReturnRuinsStagePlayInfo: [22281, ReturnRuinsPlayInfo],
    ReturnRuinsSelectResult: [22282, { update: ReturnRuinsSelectUpdate }],
    ReturnRuinsGetFirstRewardResult: [22283, { stageIds: list(int32) }],
  },
}) {}
