import type { EGodWareType } from '#enums';
import { dict, enum16, list, listOf, table, text, textId, uint32 } from './codec';
import { AttributeInfo, ConsumeInfo, RewardInfo } from './shared';

export class SkyBookItemTpl extends table('SkyBookItemTpl', {
  id: uint32,
}) {}

/** A sky book; its item has the same id. */
export class GodWareTpl extends table('GodWareTpl', {
  id: uint32,
  type: enum16<EGodWareType>(),
  name: textId,
  peaceName: textId,
  /** Describes the kind of book. */
  des: textId,
  /** How to gain it. */
  unlockDes: textId,
  picture: uint32,
  model: uint32,
}) {}

export class GodWareDict extends dict('GodWareDict', () => GodWareTpl) {}

/** A level of a sky book. */
export class GodWareSoulTpl extends table('GodWareSoulTpl', {
  id: uint32,
  godWareId: uint32,
  level: uint32,
  /** From this level to the next, together with `consumeRe`. */
  consumeFi: listOf(() => RewardInfo),
  /** Another item may make up what is missing. */
  consumeRe: listOf(() => RewardInfo),
  baseAttribute: listOf(() => AttributeInfo),
  /** Described on screen; 0 for none. */
  skill: uint32,
  specialAttribute: listOf(() => AttributeInfo),
  /** What the wearer gains, at skill level 1. */
  serverSkill: list(uint32),
}) {}

export class GodWareSoulDict extends dict('GodWareSoulDict', () => GodWareSoulTpl) {}

export class RoleWeaponTpl extends table('RoleWeaponTpl', {
  weaponID: uint32,
  roleID: uint32,
  icon: text,
  name: text,
  desc: text,
}) {}

export class RoleWeaponLevelTpl extends table('RoleWeaponLevelTpl', {
  id: uint32,
  weaponID: uint32,
  /** 0 before the weapon is raised. */
  level: uint32,
  /** From this level to the next, together with `replaceConsume`. */
  fixConsume: listOf(() => ConsumeInfo),
  replaceConsume: listOf(() => ConsumeInfo),
  attrbute: listOf(() => AttributeInfo),
  /** Describes the effect of the level. */
  skillID: uint32,
  /** Skills that the role gains, at any level of the weapon: ids joined by `|`. */
  serverSkillId: text,
  /** Skills that take the place of others: `old_new` joined by `|`. */
  replaceSkillId: text,
}) {}

export class RoleWeaponDict extends table('RoleWeaponDict', {
  weaponList: listOf(() => RoleWeaponTpl),
  levelList: listOf(() => RoleWeaponLevelTpl),
}) {}
