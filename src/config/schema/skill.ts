import type {
  EAttributeType,
  EBuffLastType,
  EBuffType,
  ECampType,
  EHiddenSpellType,
  EHurtMaxType,
  EOutlineType,
  ESkillEffectType,
  ESpecialNumType,
  ESpellFontColorType,
  ESpellHurtType,
  ESpellTargetSexType,
  ESpellTargetType,
  ESpellType,
} from '#enums';
import { bool, dict, enum16, enumU32, list, listOf, table, text, textId, uint16, uint32 } from './codec';
import { AttributeInfo } from './shared';

/** `docs/battle.md` tells what each kind of trigger, target, effect and buff reads. */
export class RoleSkillTpl extends table('RoleSkillTpl', {
  id: uint32,
  name: textId,
  qualityLevel: uint32,
  type: enum16<ESpellType>(),
  hiddenSpell: enum16<EHiddenSpellType>(),
  triggerParams: list(uint32),
  /** In 1/10000. */
  triggerRate: uint32,
  /** Battle rounds from 1; empty for all. */
  triggerRound: list(uint32),
  hurtType: enum16<ESpellHurtType>(),
  /** Camp of the targets; NONE takes any. The next fields choose among them, too. */
  campType: enum16<ECampType>(),
  outlineType: enum16<EOutlineType>(),
  targetType: enum16<ESpellTargetType>(),
  targetNum: uint32,
  targetSex: enum16<ESpellTargetSexType>(),
  targetParams: list(uint32),
  /** Grows with the level of the skill. */
  attrAdd: listOf(() => SkillAttrAddInfo),
  /** The same at every level. */
  attrAddAbsolute: listOf(() => AttributeInfo),
  effects: listOf(() => RoleSkillEffectInfo),
  buffs: listOf(() => RoleSkillBuffInfo),
  extraHurt: uint32,
  inside: uint32,
  iconId: uint32,
  /** What the battle shows; 0 shows the damage alone. */
  displayId: uint32,
  infoDes: textId,
  /** A further line. */
  effectDes: textId,
  /** 0 takes all that a role can hold. */
  costAnger: uint32,
  /** Deals damage. */
  isHurtSpell: bool,
  /** The skill at level 1, 2, 3, …; empty when there is this one only. */
  skillGroup: list(uint32),
  fontColor: enumU32<ESpellFontColorType>(),
  /** How often it may be used; 0 sets no limit. */
  specialNum: uint32,
  specialNumType: enum16<ESpecialNumType>(),
  /** Battle rounds of rest after a use. */
  specialRound: uint32,
  /** The caster must hold one of them, if there are any. */
  triggerNeedBuffs: list(uint32),
}) {}

export class SkillAttrAddInfo extends table('SkillAttrAddInfo', {
  id: enum16<EAttributeType>(),
  /** Times the column of the attribute in RoleSpellAttributeTpl. */
  coefficient: uint32,
}) {}

export class RoleSkillEffectInfo extends table('RoleSkillEffectInfo', {
  type: enum16<ESkillEffectType>(),
  /** NONE takes the targets of the skill. */
  targetType: enum16<ESpellTargetType>(),
  campType: enum16<ECampType>(),
  outlineType: enum16<EOutlineType>(),
  targetSex: enum16<ESpellTargetSexType>(),
  /** 0 takes them all. */
  targetNum: uint16,
  targetParams: list(uint32),
  value: uint32,
  /** In 1/10000. */
  rate: uint32,
  /** As in the skill. */
  specialNum: uint32,
  specialNumType: enum16<ESpecialNumType>(),
  specialRound: uint32,
  /** Most that the effect may do, in the unit of `hurtMaxType`; 0 sets no limit. */
  hurtMax: uint32,
  hurtMaxType: enum16<EHurtMaxType>(),
  params: text,
}) {}

export class RoleSkillBuffInfo extends table('RoleSkillBuffInfo', {
  buffId: uint32,
  targetType: enum16<ESpellTargetType>(),
  campType: enum16<ECampType>(),
  outlineType: enum16<EOutlineType>(),
  targetSex: enum16<ESpellTargetSexType>(),
  targetNum: uint32,
  targetParams: list(uint32),
  /** In 1/10000. */
  rate: uint32,
  params: uint32,
  /** As in the skill. */
  specialNum: uint32,
  specialNumType: enum16<ESpecialNumType>(),
  specialRound: uint32,
  upperInit: uint32,
}) {}

export class RoleSpellDict extends dict('RoleSpellDict', () => RoleSkillTpl) {}

/** What a skill of this level adds to each attribute, by the number of the attribute. */
export class RoleSpellAttributeTpl extends table('RoleSpellAttributeTpl', {
  level: uint16,
  attrAdd1: uint32,
  attrAdd2: uint32,
  attrAdd3: uint32,
  attrAdd4: uint32,
  attrAdd1001: uint32,
  attrAdd2001: uint32,
  attrAdd1002: uint32,
  attrAdd2002: uint32,
  attrAdd10: uint32,
  attrAdd11: uint32,
  attrAdd12: uint32,
  attrAdd13: uint32,
  effectValue: uint32,
  extraHurt: uint32,
  power: uint32,
}) {}

export class RoleSpellAttributeDict extends dict('RoleSpellAttributeDict', () => RoleSpellAttributeTpl, uint16) {}

export class BuffTpl extends table('BuffTpl', {
  buffId: uint32,
  type: enum16<EBuffType>(),
  /** 0 for none. */
  iconId: uint32,
  /** 0 for none. */
  effectId: uint32,
  effectLoop: bool,
  lastType: enum16<EBuffLastType>(),
  lastNum: uint32,
  round: uint32,
  gainType: uint32,
  /** A number, or for `PROPERTY_CHANGE` `attribute_amount` joined by `|`. */
  value: text,
  goodBuff: bool,
  isRepeat: bool,
  isNotReplace: bool,
  isNotConflict: bool,
  /** Stays when buffs are cleansed. */
  isNotClean: bool,
  upperLimit: uint16,
  /** Numbers joined by `,`. */
  params: text,
  /** Animation that its holder stands with; "0" changes nothing. */
  standDisplay: text,
  immune: uint32,
}) {}

export class BuffDict extends dict('BuffDict', () => BuffTpl) {}

export class BuffImmuneTpl extends table('BuffImmuneTpl', {
  /** What protects against the buffs. A buff belongs in one row only. */
  attr: enum16<EAttributeType>(),
  immuneBuffs: list(uint32),
}) {}

export class BuffImmuneDict extends dict('BuffImmuneDict', () => BuffImmuneTpl) {}
