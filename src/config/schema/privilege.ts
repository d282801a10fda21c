import type { EContractRuleType, EnumVipBenefitCode } from '#enums';
import { dict, enum16, enumU32, listOf, table, text, textId, uint16, uint32 } from './codec';
import { ConsumeInfo, RewardInfo } from './shared';

export class VipTpl extends table('VipTpl', {
  id: uint32,
  recharge: uint32,
  privilege: textId,
  reward: listOf(() => RewardInfo),
}) {}

export class VipDict extends dict('VipDict', () => VipTpl) {}

export class VipRewardTpl extends table('VipRewardTpl', {
  id: uint32,
  /** VIP points that reach this level. */
  recharge: uint32,
  /** A line for each privilege. */
  privilge: textId,
  reward: listOf(() => ConsumeInfo),
}) {}

export class VipRewardTplDict extends dict('VipRewardTplDict', () => VipRewardTpl) {}

/** Keys: VIP level and code, joined by `.`. */
export class VipRuleTpl extends table('VipRuleTpl', {
  vipLevel: uint16,
  benefitCode: enumU32<EnumVipBenefitCode>(),
  /** In the unit of the privilege. */
  benefitValue: uint32,
  valueType: uint16,
  desc: textId,
}) {}

export class VipRuleDict extends dict('VipRuleDict', () => VipRuleTpl, text) {}

/** Levels are 1001 to 1006. */
export class GmVipTpl extends table('GmVipTpl', {
  id: uint32,
  name: textId,
  /** For a purchase of several levels: the first and the last, joined by `,`. */
  packageBuy: text,
  rechargeId: uint32,
  /** In whole currency units; 0 is not shown. */
  price: uint32,
  limit: uint32,
  rewards: listOf(() => RewardInfo),
  condition: uint32,
  shopId: uint32,
}) {}

export class GmVipDict extends dict('GmVipDict', () => GmVipTpl) {}

/** Keys: level and code, joined by `.`. A level adds to those below it. */
export class GmRuleTpl extends table('GmRuleTpl', {
  vipLevel: uint16,
  benefitCode: enumU32<EnumVipBenefitCode>(),
  benefitValue: uint32,
  valueType: uint16,
  benefitReward: listOf(() => RewardInfo),
}) {}

export class GmRuleDict extends dict('GmRuleDict', () => GmRuleTpl, text) {}

/** A privilege card. */
export class ContractTpl extends table('ContractTpl', {
  id: uint16,
  name: textId,
  /** What must be spent to gain it, in 1/100 currency units. */
  money: uint16,
  /** In days; 0 lasts for ever. */
  duration: uint16,
  /** Each day. */
  rewards: listOf(() => RewardInfo),
  /** Once, with the card. */
  rewards1: listOf(() => RewardInfo),
  /** Id of RechargePriceTpl. */
  recharge: uint32,
}) {}

export class ContractArray extends table('ContractArray', {
  items: listOf(() => ContractTpl),
}) {}

/** Keys: `contractId` and code, joined by `.`. */
export class ContractRuleTpl extends table('ContractRuleTpl', {
  id: uint16,
  /** Id of the card; for TOP_RANK the rank list. */
  contractId: uint16,
  benefitCode: enumU32<EnumVipBenefitCode>(),
  benefitValue: uint32,
  valueType: uint16,
  desc: textId,
  type: enum16<EContractRuleType>(),
  /** For TOP_RANK the id of the first one is a head frame. */
  benefitReward: listOf(() => RewardInfo),
}) {}

export class ContractRuleDict extends dict('ContractRuleDict', () => ContractRuleTpl, text) {}

export class PrivilegeRuleTpl extends table('PrivilegeRuleTpl', {
  id: uint32,
  /** 1 when the value is in 1/10000. */
  valueType: uint32,
  benefitCode: uint32,
  benefitValue: uint32,
  param: listOf(() => RewardInfo),
  des: textId,
}) {}

export class PrivilegeRuleDict extends dict('PrivilegeRuleDict', () => PrivilegeRuleTpl) {}
