import type { EGuildWishType, EOutlineType, TaskEnum } from '#enums';
import { dict, enum16, enumU16, enumU32, list, listOf, table, text, textId, uint32 } from './codec';
import { AttributeInfo, ConsumeInfo, RewardInfo } from './shared';

export class GuildTpl extends table('GuildTpl', {
  id: uint32,
  /** To reach this level. */
  exp: uint32,
  memberLimit: uint32,
  /** How many there may be, as with elders. */
  deputy: uint32,
  elders: uint32,
  siegeRoleNum: uint32,
  dailyExp: uint32,
  /** The most activity points. */
  boomMax: uint32,
  /** Protected each week. */
  boomMaintenance: uint32,
}) {}

export class GuildDict extends dict('GuildDict', () => GuildTpl) {}

export class GuildLogTpl extends table('GuildLogTpl', {
  /** Every value has the place `{0}`. */
  tips: textId,
}) {}

export class GuildLogDict extends dict('GuildLogDict', () => GuildLogTpl) {}

/** A medal level, or a task of the day. */
export class GuildMissionTpl extends table('GuildMissionTpl', {
  id: uint32,
  /** 0 for tasks of the day. */
  badgeId: uint32,
  /** 0 a reward for a player alone, 1 privileges, 2 a box, 3 a reward for the guild. */
  typeRewards: uint32,
  level: uint32,
  name: textId,
  type: enumU32<TaskEnum>(),
  targetValue: uint32,
  guildTarget: uint32,
  /** Ids of ContractRuleTpl. */
  privilege: list(uint32),
  rewards: listOf(() => RewardInfo),
  desc: textId,
  /** Id of ResWayInfoTpl; empty for none. */
  jumpPath: text,
}) {}

export class GuildMissionDict extends dict('GuildMissionDict', () => GuildMissionTpl) {}

export class GuildWishV2Tpl extends table('GuildWishV2Tpl', {
  id: uint32,
  type: enumU16<EGuildWishType>(),
  job: enum16<EOutlineType>(),
  name: textId,
  iconId: uint32,
  needPreId: uint32,
  needPreLevel: uint32,
  maxLevel: uint32,
  /** Which of the cost lists of GuildWishAttrTpl, from 0. */
  baseCost: uint32,
  /** Which of the attribute lists of GuildWishAttrTpl, from 0. */
  baseAttribute: uint32,
}) {}

export class GuildWishV2Dict extends dict('GuildWishV2Dict', () => GuildWishV2Tpl) {}

export class GuildWishAttrTpl extends table('GuildWishAttrTpl', {
  id: uint32,
  /** 0 before the first wish. */
  level: uint32,
  /** From this level to the next. */
  baseCost: listOf(() => GuildWishBaseCost),
  baseAttribute: listOf(() => GuildWishBaseAttriBute),
}) {}

export class GuildWishBaseCost extends table('GuildWishBaseCost', {
  /** Three at most. */
  cost: listOf(() => ConsumeInfo),
}) {}

export class GuildWishBaseAttriBute extends table('GuildWishBaseAttriBute', {
  attribute: listOf(() => AttributeInfo),
}) {}

export class GuildWishAttrDict extends dict('GuildWishAttrDict', () => GuildWishAttrTpl) {}

export class ChatGuildHelpAwardTpl extends table('ChatGuildHelpAwardTpl', {
  id: uint32,
  /** Group of choices. */
  type: uint32,
  /** `kind_id_amount`. */
  reward: text,
  needHelpNum: uint32,
  /** How often a player may help others in a day. */
  canHelpNum: uint32,
}) {}

export class ChatGuildHelpAwardDict extends dict('ChatGuildHelpAwardDict', () => ChatGuildHelpAwardTpl) {}
