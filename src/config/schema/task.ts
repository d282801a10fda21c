import type { EHeadResType, ELimitTaskOpenType, ESevenDayType, TaskEnum } from '#enums';
import { bool, dict, enum16, enumU32, list, listOf, rec, table, text, textId, uint32 } from './codec';
import { ConsumeInfo, RewardInfo } from './shared';

export class MissionTpl extends table('MissionTpl', {
  id: uint32,
  name: textId,
  type: enumU32<TaskEnum>(),
  /** 101 to 103 mark the milestones of the daily and weekly tasks. */
  triggerType: uint32,
  targetValue: uint32,
  condition: text,
  beforeId: uint32,
  inheritLastProcess: uint32,
  rewards: listOf(() => RewardInfo),
  desc: textId,
  iconId: text,
  /** Id of ResWayInfoTpl. */
  jumpPath: text,
  passItem: rec(() => ConsumeInfo),
}) {}

export class MissionDict extends dict('MissionDict', () => MissionTpl) {}

export class MonthTaskTpl extends table('MonthTaskTpl', {
  id: uint32,
  name: textId,
  groupId: uint32,
  /** Tasks of a chain come one after the other; 0 stands alone. */
  rewardGroupId: uint32,
  rewardNum: uint32,
  type: uint32,
  /** 4302 comes first. */
  triggerType: uint32,
  targetValue: uint32,
  condition: text,
  beforeId: uint32,
  inheritLastProcess: uint32,
  rewards: listOf(() => RewardInfo),
  desc: textId,
  /** Id of ResWayInfoTpl. */
  jumpPath: uint32,
  /** Number of the group's picture and title. */
  iconId: text,
}) {}

export class MonthTaskDict extends dict('MonthTaskDict', () => MonthTaskTpl) {}

export class MonthTaskSelectRewardTpl extends table('MonthTaskSelectRewardTpl', {
  /** First or second choice. */
  id: uint32,
  type: uint32,
  price: listOf(() => RewardInfo),
  selects: listOf(() => RewardInfo),
  condition: list(text),
}) {}

export class MonthTaskSelectRewardDict extends dict('MonthTaskSelectRewardDict', () => MonthTaskSelectRewardTpl) {}

export class LimitTaskOpenTpl extends table('LimitTaskOpenTpl', {
  id: uint32,
  type: enum16<ELimitTaskOpenType>(),
  openType: uint32,
  openParam: uint32,
  condition: text,
  /** Ids of LimitTaskTpl. */
  tasks: list(uint32),
  /** For a fortune draw: the item that pays for it. */
  param: uint32,
}) {}

export class LimitTaskOpenDict extends dict('LimitTaskOpenDict', () => LimitTaskOpenTpl) {}

export class LimitTaskTpl extends table('LimitTaskTpl', {
  id: uint32,
  name: text,
  desc: text,
  type: uint32,
  rewards: listOf(() => RewardInfo),
  targetValue: uint32,
  /** For awakening gifts: `role_genius_quality_count`. */
  condition: text,
  openDay: uint32,
  /** For recruit tasks: the round. */
  beforeId: uint32,
}) {}

export class LimitTaskDict extends dict('LimitTaskDict', () => LimitTaskTpl) {}

export class LimitTaskRecruitPoolTpl extends table('LimitTaskRecruitPoolTpl', {
  id: uint32,
  /** Id of LimitTaskOpenTpl. */
  limitId: uint32,
  itemType: enum16<EHeadResType>(),
  itemId: uint32,
  itemVal: uint32,
  /** The grand prize. */
  finalFlag: bool,
}) {}

export class LimitTaskRecruitPoolDict extends dict('LimitTaskRecruitPoolDict', () => LimitTaskRecruitPoolTpl) {}

export class SevenDayChallengeTpl extends table('SevenDayChallengeTpl', {
  id: uint32,
  type: uint32,
  /** Day of the whole challenge, from 1. */
  startDay: uint32,
  /** How many days it runs. */
  day: uint32,
}) {}

export class SevenDayChallengeDict extends dict('SevenDayChallengeDict', () => SevenDayChallengeTpl) {}

export class SevenDayChallengeGoodTpl extends table('SevenDayChallengeGoodTpl', {
  id: uint32,
  discount: uint32,
  reward: listOf(() => RewardInfo),
  /** Id of RechargePriceTpl, for goods that cost money. */
  rechargeId: uint32,
  price: listOf(() => ConsumeInfo),
  buyLimit: uint32,
  pageType: uint32,
  type: enumU32<ESevenDayType>(),
  /** Day of the whole challenge. */
  day: uint32,
}) {}

export class SevenDayChallengeGoodDict extends dict('SevenDayChallengeGoodDict', () => SevenDayChallengeGoodTpl) {}

export class SevenChallengeTaskTpl extends table('SevenChallengeTaskTpl', {
  id: uint32,
  sevenType: enumU32<ESevenDayType>(),
  pageType: uint32,
  type: uint32,
  name: text,
  desc: text,
  unlockValue: text,
  triggerType: uint32,
  /** For a progress prize: the item that counts it. */
  condition: text,
  targetValue: uint32,
  acceptTriggerType: uint32,
  acceptCondition: text,
  acceptTarget: uint32,
  registerTrigger: uint32,
  beforeId: uint32,
  rewards: listOf(() => RewardInfo),
  /** Day of the whole challenge. */
  day: uint32,
  /** Id of ResWayInfoTpl. */
  jumpPath: text,
}) {}

export class SevenChallengeTaskDict extends dict('SevenChallengeTaskDict', () => SevenChallengeTaskTpl) {}
