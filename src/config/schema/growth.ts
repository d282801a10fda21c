import type { ECampType, EGeniusType, EHeadResType, EQualityType } from '#enums';
import { dict, enum16, enumU32, int16, listOf, rec, table, text, textId, uint16, uint32 } from './codec';
import { AttributeInfo, ConsumeInfo } from './shared';

export class RoleLevelLimitTpl extends table('RoleLevelLimitTpl', {
  level: int16,
  maxLevel: uint16,
  num: int16,
}) {}

export class RoleLevelLimitArray extends table('RoleLevelLimitArray', {
  items: listOf(() => RoleLevelLimitTpl),
}) {}

/** Keys: genius and steps above the first quality, joined by `.`. */
export class RoleTrainTpl extends table('RoleTrainTpl', {
  quality: enum16<EQualityType>(),
  genius: enum16<EGeniusType>(),
  qualityLevel: uint16,
  /** Factor on the attributes that grow with the level, in 1/10000. */
  strengThen: uint32,
  /** The same for agility. */
  shenFa: uint32,
  param1: uint16,
  param2: uint16,
}) {}

export class RoleTrainDict extends dict('RoleTrainDict', () => RoleTrainTpl, text) {}

/** The price of the next quality. Keys: role id and steps above the first quality plus 1, joined by `.`. */
export class RoleTalentTpl extends table('RoleTalentTpl', {
  roleId: uint32,
  qualityLevel: uint32,
  type: uint32,
  /** Without cards the role cannot rise. */
  cardNum: listOf(() => TalentConsumeInfo),
  expression: rec(() => TalentExpressionInfo),
  skillId: uint32,
  name: textId,
  desc: textId,
}) {}

/** Role cards of one kind. */
export class TalentConsumeInfo extends table('TalentConsumeInfo', {
  type: enum16<EHeadResType>(),
  /** 1 takes spirit bodies, any other number roles. */
  subType: uint32,
  quality: enumU32<EQualityType>(),
  num: uint32,
}) {}

export class TalentExpressionInfo extends table('TalentExpressionInfo', {
  id: uint32,
}) {}

export class RoleTalentDict extends dict('RoleTalentDict', () => RoleTalentTpl, text) {}

export class TalentTpl extends table('TalentTpl', {
  id: uint32,
  /** Place 1 to 4. */
  pos: uint32,
  skillId: uint32,
  /** On the badge beside the icon. */
  num: uint32,
}) {}

export class TalentDict extends dict('TalentDict', () => TalentTpl) {}

/** Keys: place and level, joined by `_`. */
export class TalentLevelTpl extends table('TalentLevelTpl', {
  id: uint32,
  pos: uint32,
  level: uint32,
  /** From the level before to this one. */
  cost: listOf(() => ConsumeInfo),
  /** To choose from, in the same order at every level. */
  attributes: listOf(() => AttributeInfo),
}) {}

export class TalentLevelDict extends dict('TalentLevelDict', () => TalentLevelTpl, text) {}

/** The price of a place on the preaching platform. */
export class PreachAreaTpl extends table('PreachAreaTpl', {
  id: uint32,
  pos: uint32,
  /** Preaching coins. */
  goodsConsume: listOf(() => ConsumeInfo),
  /** Spirit stones, when there are too few coins. */
  resConsume: listOf(() => ConsumeInfo),
}) {}

export class PreachAreaDict extends dict('PreachAreaDict', () => PreachAreaTpl) {}

/** No file holds these. */
export class RoleRebornTpl extends table('RoleRebornTpl', {
  id: uint32,
  type: enum16<ECampType>(),
  quality: enum16<EQualityType>(),
  rebornQuality: enum16<EQualityType>(),
  reward: rec(() => ConsumeInfo),
  returnQuality: uint32,
  returnNumber: uint32,
}) {}

export class RoleRebornDict extends dict('RoleRebornDict', () => RoleRebornTpl) {}
