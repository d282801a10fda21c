import type { ECampType, EHeadResType, ERecruitAchievementKind, ERecruitAchievementType, ERecruitType } from '#enums';
import { dict, enum16, enumU16, enumU32, list, listOf, table, text, textId, uint16, uint32 } from './codec';
import { ConsumeInfo, RewardInfo } from './shared';

/** A way to draw. The single draw of a pair stands before the ten draws. */
export class RecruitTpl extends table('RecruitTpl', {
  id: uint32,
  type: enum16<ERecruitType>(),
  camp: enum16<ECampType>(),
  poolType: uint32,
  /** Ticket; 0 is paid with the resource only. */
  itemId: uint32,
  /** Cards, and as many tickets. */
  itemNum: uint32,
  resType: enum16<EHeadResType>(),
  /** Price of the draw, or of its tickets. */
  resPrice: uint32,
  /** Before the discount. */
  costPrice: uint32,
  /** How often tickets can be bought. */
  exchangeNum: uint32,
  /** Draws a day. */
  upperLimit: uint32,
  condition: text,
  /** Draws until a sure one, and the part of the pool that lists the roles. */
  genius3Num: list(uint32),
  /** Draws until a sure one, for a camp. */
  quality4Num: list(uint32),
  /** `role_draws`: draws until the featured role. */
  roleIdNum: text,
}) {}

export class RecruitDict extends dict('RecruitDict', () => RecruitTpl) {}

export class RecruitPoolTpl extends table('RecruitPoolTpl', {
  id: uint32,
  poolType: uint16,
  /** Part of the pool. */
  type: uint16,
  itemType: enumU32<EHeadResType>(),
  itemId: uint32,
  itemNum: uint32,
  /** Weight among all rows of the pool. */
  itemRate: uint32,
  /** Draws before the role can be wished for. */
  wishOpenCount: uint32,
  /** For the endless recruitment. */
  point: uint32,
  /** Order among the featured ones; 0 is none. */
  isHot: uint32,
}) {}

export class RecruitPoolDict extends dict('RecruitPoolDict', () => RecruitPoolTpl) {}

export class RecruitRecommendTpl extends table('RecruitRecommendTpl', {
  id: uint32,
  roleIdChaojia: uint32,
  roleIdJia: list(uint32),
  name: textId,
  des: textId,
}) {}

export class RecruitRecommendDict extends dict('RecruitRecommendDict', () => RecruitRecommendTpl) {}

/** By rising id. */
export class RecruitAchievementTpl extends table('RecruitAchievementTpl', {
  id: uint32,
  kind: enumU16<ERecruitAchievementKind>(),
  /** LASTING follows when the draws reach the constant `recruit.reward.change.number`. */
  type: enumU16<ERecruitAchievementType>(),
  progress: uint32,
  beforeId: uint32,
  rewards: listOf(() => RewardInfo),
  autoUse: uint32,
  icon: uint32,
}) {}

export class RecruitAchievementDict extends dict('RecruitAchievementDict', () => RecruitAchievementTpl) {}

export class ActivityRecruitPoolTpl extends table('ActivityRecruitPoolTpl', {
  id: uint32,
  actId: uint32,
  recruitId: uint32,
  /** 1 or 10 draws. */
  recruitNumber: uint32,
}) {}

export class ActivityRecruitPoolDict extends dict('ActivityRecruitPoolDict', () => ActivityRecruitPoolTpl) {}

export class RecruitWishReplaceTpl extends table('RecruitWishReplaceTpl', {
  id: uint32,
  activityId: uint32,
  recruitId: uint32,
  num: uint32,
  /** Items that stand for roles. */
  cards: list(uint32),
  replaceId: uint32,
  /** `kind_id_amount_chance`, the chance in hundredths of a percent; item 109 is the chosen card. */
  preview: list(text),
  /** Item ids; 109 is the chosen card. */
  topPreView: list(uint32),
}) {}

export class RecruitWishReplaceDict extends dict('RecruitWishReplaceDict', () => RecruitWishReplaceTpl) {}

export class ActExclusiveGiftTpl extends table('ActExclusiveGiftTpl', {
  id: uint32,
  actId: uint32,
  /** Ids of GuiGuFreelyGift. */
  giftIds: list(uint32),
  roles: list(uint32),
}) {}

export class ActExclusiveGiftDict extends dict('ActExclusiveGiftDict', () => ActExclusiveGiftTpl) {}

export class ActChooseRoleTpl extends table('ActChooseRoleTpl', {
  id: uint32,
  actId: uint32,
  summons: listOf(() => ConsumeInfo),
  summonDefault: uint32,
  /** Roles to choose from. */
  gifts: list(uint32),
  giftDefault: uint32,
}) {}

export class ActChooseRoleDict extends dict('ActChooseRoleDict', () => ActChooseRoleTpl) {}
