import type { ECampType, EOutlineType, EQualityType, ERoleEquipPlayType, ERoleEquipType } from '#enums';
import { dict, enum16, enumU16, list, listOf, rec, table, text, textId, textId16, uint16, uint32 } from './codec';
import { AttributeInfo, ConsumeInfo, RewardInfo } from './shared';

export class RoleEquipTpl extends table('RoleEquipTpl', {
  id: uint32,
  pos: enum16<ERoleEquipType>(),
  /** Who may wear it; NONE is for everybody. */
  outline: enum16<EOutlineType>(),
  camp: uint32,
  upperLimit: uint32,
  baseAttribute: listOf(() => AttributeInfo),
  extraAttribute: listOf(() => AttributeInfo),
  /** Item that it becomes when stepped up; 0 is the top. */
  awakeId: uint32,
  awakeConsume: listOf(() => ConsumeInfo),
  suitId: uint32,
  /** First part of its keys in RoleEquipIntensifyDict; 0 cannot be hardened. */
  intensifyId: uint32,
  /** Cost of a normal wash. */
  refresh1Cost: listOf(() => ConsumeInfo),
  /** Cost of an advanced wash. */
  refresh2Cost: listOf(() => ConsumeInfo),
  idWeight1: uint32,
  idWeight2: uint32,
  awakenCost: listOf(() => RoleEquipAwakenCost),
  awakenAddition: listOf(() => EquipAwakenAddition),
  back: listOf(() => ConsumeInfo),
  /** Chance of each awakening level: `level_chance`, in 1/10000. */
  awakenWeight: list(text),
  /**
   * Boosts of that chance: `boosts,kind_id_amount,chance`, which is a number of boosts, what they cost, and the chance
   * that they add in 1/10000.
   */
  weightUp: list(text),
}) {}

export class RoleEquipAwakenCost extends table('RoleEquipAwakenCost', {
  /** The level that the cost leads to. */
  level: uint32,
  cost: listOf(() => ConsumeInfo),
}) {}

export class EquipAwakenAddition extends table('EquipAwakenAddition', {
  level: uint32,
  /** What the basic attributes gain, in 1/10000. */
  value: uint32,
}) {}

/** Keys: `intensifyId` and level, joined by `.`. */
export class RoleEquipIntensifyTpl extends table('RoleEquipIntensifyTpl', {
  intensifyId: uint32,
  level: uint16,
  /** Gained one level above this one. */
  attribute: listOf(() => AttributeInfo),
  /** From this level to the next. */
  consumes: listOf(() => ConsumeInfo),
  getAttribute: uint32,
  /** What taking it apart at this level returns. */
  back: listOf(() => RewardInfo),
}) {}

export class RoleEquipIntensifyDict extends dict('RoleEquipIntensifyDict', () => RoleEquipIntensifyTpl, text) {}

export class RoleEquipAdditionTpl extends table('RoleEquipAdditionTpl', {
  id: uint32,
  quality: enum16<EQualityType>(),
  kind: enum16<ERoleEquipType>(),
  attributes: listOf(() => AttributeInfo),
  des: textId,
}) {}

export class RoleEquipAdditionDict extends dict('RoleEquipAdditionDict', () => RoleEquipAdditionTpl) {}

/** An entry that hardening opens and washing draws anew. */
export class RoleEquipAttributeTpl extends table('RoleEquipAttributeTpl', {
  id: uint32,
  /** Colour and picture of the entry. */
  quality: enum16<EQualityType>(),
  attribute: rec(() => AttributeInfo),
}) {}

export class RoleEquipAttributeDict extends dict('RoleEquipAttributeDict', () => RoleEquipAttributeTpl) {}

/** What choosing a camp adds to equipment. Keys: camp and quality, joined by `.`. */
export class RoleEquipCampTpl extends table('RoleEquipCampTpl', {
  camp: enum16<ECampType>(),
  quality: enum16<EQualityType>(),
  attributes: listOf(() => AttributeInfo),
}) {}

export class RoleEquipCampDict extends dict('RoleEquipCampDict', () => RoleEquipCampTpl, text) {}

export class RoleEquipSuitTpl extends table('RoleEquipSuitTpl', {
  id: uint32,
  /** What every worn piece must be hardened to. */
  enhanceLevel: uint16,
  level: uint16,
  attributes: listOf(() => AttributeInfo),
}) {}

export class RoleEquipSuitDict extends dict('RoleEquipSuitDict', () => RoleEquipSuitTpl) {}

export class RoleEquipResonanceTpl extends table('RoleEquipResonanceTpl', {
  id: uint32,
  /** Only the first one counts. */
  attributes: listOf(() => AttributeInfo),
  name: textId16,
}) {}

export class RoleEquipResonanceDict extends dict('RoleEquipResonanceDict', () => RoleEquipResonanceTpl) {}

/** Keys: kind of play and place, joined by `.`. */
export class RolePosOpenTpl extends table('RolePosOpenTpl', {
  type: enumU16<ERoleEquipPlayType>(),
  pos: enum16<ERoleEquipType>(),
  conditionType: uint16,
  conditionAmount: uint16,
}) {}

export class RolePosOpenDict extends dict('RolePosOpenDict', () => RolePosOpenTpl, text) {}
