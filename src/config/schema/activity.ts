import type { EActHuaDengStreetGridType, EActivityType, EGuiGuFreelyGiftType, EQualityType } from '#enums';
import { bool, dict, enum16, int16, list, listOf, rec, table, text, textId, uint32 } from './codec';
import { ConsumeInfo, FunctionOpenConditionInfo, RewardInfo } from './shared';

export class ActivityTpl extends table('ActivityTpl', {
  activityId: uint32,
  type: enum16<EActivityType>(),
  openDay: uint32,
  keepDay: uint32,
  icon: text,
  name: textId,
  /** The role that it features. */
  showRole: uint32,
}) {}

export class ActivityDict extends dict('ActivityDict', () => ActivityTpl) {}

/** No file holds these. */
export class ActivityGiftTpl extends table('ActivityGiftTpl', {
  id: uint32,
  giftName: text,
  configId: uint32,
  rechargeId: uint32,
  limit: uint32,
  rewards: listOf(() => RewardInfo),
  condition: text,
  resetType: uint32,
}) {}

export class ActivityGiftDict extends dict('ActivityGiftDict', () => ActivityGiftTpl) {}

/** No file holds these. */
export class ActivityTaskTpl extends table('ActivityTaskTpl', {
  id: uint32,
  taskName: text,
  configId: uint32,
  taskType: uint32,
  triggerType: uint32,
  targetValue: uint32,
  beforeId: uint32,
  rewards: listOf(() => RewardInfo),
  guildReward: uint32,
  desc: text,
  jumpPath: uint32,
  targetNAME: uint32,
  showLevel: uint32,
}) {}

export class ActivityTaskTplDict extends table('ActivityTaskTplDict', {
  keys: list(uint32),
  item: listOf(() => ActivityTaskTpl),
}) {}

export class GuiGuFreelyPassPort extends table('GuiGuFreelyPassPort', {
  passPortId: uint32,
  level: uint32,
  baseReward: listOf(() => RewardInfo),
  highReward: listOf(() => RewardInfo),
  needExp: uint32,
  /** 1 is a milestone. */
  showAward: uint32,
  activityId: uint32,
}) {}

export class GuiGuFreelyPassPortDict extends dict('GuiGuFreelyPassPortDict', () => GuiGuFreelyPassPort) {}

export class GuiGuFreelyGift extends table('GuiGuFreelyGift', {
  giftId: uint32,
  activityId: uint32,
  giftType: enum16<EGuiGuFreelyGiftType>(),
  /** Price in items; without it `rechargeId` costs money. */
  rechargeItems: listOf(() => ConsumeInfo),
  rechargeId: uint32,
  name: textId,
  /** A number; -1 sets no limit. */
  limit: text,
  giftReward: listOf(() => RewardInfo),
  /** 1 stands out. */
  giftShow: uint32,
  rewardShow: rec(() => RewardInfo),
  /** In hundredths of a percent. */
  discount: uint32,
  /** Day of the activity, from 1. */
  openDay: uint32,
  /** What the chosen role must have reached. */
  roleQuality: enum16<EQualityType>(),
  oldPrice: uint32,
  /** Only the first one counts. */
  condition: listOf(() => FunctionOpenConditionInfo),
  sort: uint32,
}) {}

export class GuiGuFreelyGiftDict extends dict('GuiGuFreelyGiftDict', () => GuiGuFreelyGift) {}

export class GuiGuFreelyTask extends table('GuiGuFreelyTask', {
  taskId: uint32,
  activityId: uint32,
  /** Task list: the enumeration of the activity tells. */
  module: uint32,
  name: textId,
  taskType: uint32,
  activityType: enum16<EActivityType>(),
  triggerType: uint32,
  /** Steps of a group add up. */
  triggerValue: uint32,
  /** Task that must be claimed first. */
  beforeId: uint32,
  rewards: listOf(() => RewardInfo),
  /** Only for those who have bought the pass. */
  highRewards: listOf(() => RewardInfo),
  desc: textId,
  /** Id of ResWayInfoTpl; 0 for none. */
  jumpPath: uint32,
  difficulty: int16,
  /** Tasks of a group are shown as one, step by step. */
  group: uint32,
  groupSort: uint32,
}) {}

export class GuiGuFreelyTaskDict extends dict('GuiGuFreelyTaskDict', () => GuiGuFreelyTask) {}

/** Ids of an activity follow each other in the order of play. */
export class GuiGuFreelyFightTpl extends table('GuiGuFreelyFightTpl', {
  id: uint32,
  activityId: uint32,
  stageId: uint32,
  stageName: textId,
  description: textId,
  npc: list(uint32),
  /** Whom the player may field instead of own roles. */
  npcSelf: list(uint32),
  /** Places that are open to the player, from 1; also the most roles. */
  pos: list(uint32),
  /** Who stands there already: `npc_place` joined by `|`, places from 1. */
  npcFix: text,
  reward: rec(() => RewardInfo),
  /** Whole days since the activity began. */
  openDay: uint32,
}) {}

export class GuiGuFreelyFightDict extends dict('GuiGuFreelyFightDict', () => GuiGuFreelyFightTpl) {}

export class ActivityBadgeLoginGiftTpl extends table('ActivityBadgeLoginGiftTpl', {
  id: uint32,
  activityId: uint32,
  day: uint32,
  /** Free. */
  reward1: listOf(() => RewardInfo),
  /** Only for those who have bought the pass. */
  reward2: listOf(() => RewardInfo),
}) {}

export class ActivityBadgeLoginGiftDict extends dict('ActivityBadgeLoginGiftDict', () => ActivityBadgeLoginGiftTpl) {}

export class ActivityBadgeShopTpl extends table('ActivityBadgeShopTpl', {
  id: uint32,
  activityId: uint32,
  getAward: listOf(() => RewardInfo),
  lostAward: listOf(() => RewardInfo),
  /** A number; 0 or none sets no limit. */
  limit: text,
  /** False for the one good that stands above the list. */
  specialEquipment: bool,
}) {}

export class ActivityBadgeShopDict extends dict('ActivityBadgeShopDict', () => ActivityBadgeShopTpl) {}

export class WishRankListTpl extends table('WishRankListTpl', {
  id: uint32,
  beginRank: uint32,
  endRank: uint32,
  rewards: listOf(() => RewardInfo),
  /** 0 is the wish list. */
  activityId: uint32,
  limitScore: uint32,
}) {}

export class WishRankListTplDict extends dict('WishRankListTplDict', () => WishRankListTpl) {}

export class WishWeeklyCardTpl extends table('WishWeeklyCardTpl', {
  id: uint32,
  actId: uint32,
  day: uint32,
  rewards: listOf(() => RewardInfo),
  /** Only for those who have the better card. */
  highRewards: listOf(() => RewardInfo),
}) {}

export class WishWeeklyCardDict extends dict('WishWeeklyCardDict', () => WishWeeklyCardTpl) {}

export class ActHuaDengStreetGridTpl extends table('ActHuaDengStreetGridTpl', {
  id: uint32,
  actId: uint32,
  /** 1 to 20. */
  gridIdx: uint32,
  type: enum16<EActHuaDengStreetGridType>(),
  reward: listOf(() => RewardInfo),
  starNum: uint32,
  level: uint32,
  nextLevel: uint32,
}) {}

export class ActHuaDengStreetGridDict extends dict('ActHuaDengStreetGridDict', () => ActHuaDengStreetGridTpl) {}

export class ActHuaDengStreetTurnAwardTpl extends table('ActHuaDengStreetTurnAwardTpl', {
  id: uint32,
  actId: uint32,
  /** From 1. */
  round: uint32,
  /** Stars that it takes. */
  starNumProgress: uint32,
  reward: listOf(() => RewardInfo),
  /** To choose one from; makes it the last award of the round. */
  finalAward: listOf(() => RewardInfo),
}) {}

export class ActHuaDengStreetTurnAwardDict extends dict(
  'ActHuaDengStreetTurnAwardDict',
  () => ActHuaDengStreetTurnAwardTpl,
) {}
