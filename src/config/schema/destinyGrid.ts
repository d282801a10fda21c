import type { EQualityType, ERoleDestinyGridPosType } from '#enums';
import { dict, enum16, list, listOf, rec, table, text, textId, uint32 } from './codec';
import { AttributeInfo, ConsumeInfo } from './shared';

export class DestinyGridItemTpl extends table('DestinyGridItemTpl', {
  id: uint32,
  pos: enum16<ERoleDestinyGridPosType>(),
  /** Returned for a grid of level 1. */
  back: rec(() => ConsumeInfo),
}) {}

export class DestinyGridTpl extends table('DestinyGridTpl', {
  /** Item id. */
  id: uint32,
  suitId: uint32,
  /** Shown for a grid that is not owned yet; an owned one brings its own. */
  mainAttrId: uint32,
  extraAttrId: uint32,
  extraMaxNum: uint32,
  resolveId: uint32,
  awakenCost: listOf(() => DestinyGridAwakenCost),
  /** One for each awakening level, the last of them the highest. */
  awakenAddition: listOf(() => DestinyGridAwakenAddition),
  /** Chance of each awakening level: `level_chance`, in 1/10000. */
  awakenWeight: list(text),
  /** As in RoleEquipTpl. */
  weightUp: list(text),
}) {}

export class DestinyGridAwakenCost extends table('DestinyGridAwakenCost', {
  /** The level that the cost leads to. */
  level: uint32,
  cost: listOf(() => ConsumeInfo),
}) {}

export class DestinyGridAwakenAddition extends table('DestinyGridAwakenAddition', {
  level: uint32,
  /** In 1/10000. */
  value: uint32,
}) {}

export class DestinyGridDict extends dict('DestinyGridDict', () => DestinyGridTpl) {}

export class DestinyGridMainTpl extends table('DestinyGridMainTpl', {
  id: uint32,
  attr: listOf(() => AttributeInfo),
}) {}

export class DestinyGridMainDict extends dict('DestinyGridMainDict', () => DestinyGridMainTpl) {}

export class DestinyGridExtraTpl extends table('DestinyGridExtraTpl', {
  id: uint32,
  attrId: uint32,
  sort: uint32,
  attr: rec(() => AttributeInfo),
}) {}

export class DestinyGridExtraDict extends dict('DestinyGridExtraDict', () => DestinyGridExtraTpl) {}

/** Costs from `level` to the next one, which taking a grid apart returns. */
export class DestinyGridResolveTpl extends table('DestinyGridResolveTpl', {
  id: uint32,
  resolveId: uint32,
  level: uint32,
  cost1: rec(() => ConsumeInfo),
  cost2: rec(() => ConsumeInfo),
}) {}

export class DestinyGridResolveDict extends dict('DestinyGridResolveDict', () => DestinyGridResolveTpl) {}

export class DestinyGridSuitTpl extends table('DestinyGridSuitTpl', {
  id: uint32,
  suitId: uint32,
  quality: enum16<EQualityType>(),
  /** Also the level of the skills. */
  level: uint32,
  suitName: textId,
  /** Grids of the suit and quality that a role must wear. */
  number: uint32,
  attr: listOf(() => AttributeInfo),
  spellId: uint32,
  /** What the suit gives. */
  des: textId,
  /** The same for the filter of suits. */
  des1: textId,
  /** Ids of RoleSkillTpl. */
  serverSkill: list(uint32),
}) {}

export class DestinyGridSuitDict extends dict('DestinyGridSuitDict', () => DestinyGridSuitTpl) {}
