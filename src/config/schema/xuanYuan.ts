/*
 * Declares the rows of the tables for chapters, enemy line-ups, cells, enemy strength, buffs and
 * goods, each paired with a dict that holds them. Chapters, line-ups and goods carry minStage and
 * maxStage, so a row is chosen by the player's campaign stage among other things. A line-up names
 * only roles; their strength comes from a separate data row.
 */
import type { ECampType, EHeadResType, EOutlineType, EQualityType } from '#enums';
import { dict, enum16, list, listOf, table, text, textId, uint16, uint32 } from './codec';
import { AttributeInfo, RewardInfo } from './shared';

export class XuanYuanChapterTpl extends table('XuanYuanChapterTpl', {
  id: uint32,
  /** Campaign stages that the row is for. */
  minStage: uint32,
  maxStage: uint32,
  /** 1 to 3. */
  chapter: uint32,
  difficulty: uint32,
  extraRewards: listOf(() => RewardInfo),
}) {}

export class XuanYuanChapterDict extends dict('XuanYuanChapterDict', () => XuanYuanChapterTpl) {}

/**
 * Without quality, level or attributes of its own, a line-up cannot be fought as it stands.
 */
export class XuanYuanNpcArrayTpl extends table('XuanYuanNpcArrayTpl', {
  id: uint32,
  minStage: uint32,
  maxStage: uint32,
  type: uint32,
  bossIndex: uint32,
  /** Role ids, not npc instances; XuanYuanNpcDataTpl makes them enemies. */
  npcs: list(uint32),
  /** Second line-up, for cells with two. */
  npcs2: list(uint32),
}) {}

export class XuanYuanNpcArrayDict extends dict('XuanYuanNpcArrayDict', () => XuanYuanNpcArrayTpl) {}

/** What waits on a cell. */
export class XuanYuanNpcTpl extends table('XuanYuanNpcTpl', {
  id: uint32,
  type: uint32,
  roleId: uint32,
  buffs: list(text),
  rewards: listOf(() => RewardInfo),
  /** Picks the rows of XuanYuanNpcDataTpl. */
  level: uint32,
  rate: uint32,
  power: uint32,
}) {}

export class XuanYuanNpcDict extends dict('XuanYuanNpcDict', () => XuanYuanNpcTpl) {}

/**
 * Has no role id, so one row can serve different roles; besides the id, outline, level and quality
 * tell rows apart.
 */
export class XuanYuanNpcDataTpl extends table('XuanYuanNpcDataTpl', {
  id: uint32,
  outline: enum16<EOutlineType>(),
  level: uint32,
  quality: enum16<EQualityType>(),
  spellLevel: uint32,
  attribute: listOf(() => AttributeInfo),
}) {}

export class XuanYuanNpcDataDict extends dict('XuanYuanNpcDataDict', () => XuanYuanNpcDataTpl) {}

/**
 * spellID and spellTip are 16 bits wide, so a value above 65535 does not fit them, unlike the
 * row's own id.
 */
export class XuanYuanBuffTpl extends table('XuanYuanBuffTpl', {
  id: uint32,
  quality: enum16<EQualityType>(),
  icon: uint32,
  name: textId,
  spellID: uint16,
  spellTip: uint16,
  attributes: listOf(() => AttributeInfo),
  effectActive: listOf(() => AttributeInfo),
  effectPassive: listOf(() => AttributeInfo),
  tip: text,
  desciption: textId,
  camp: enum16<ECampType>(),
  outline: enum16<EOutlineType>(),
}) {}

export class XuanYuanBuffDict extends dict('XuanYuanBuffDict', () => XuanYuanBuffTpl) {}

/**
 * The resource side has a type and an amount but no id, while the goods side has all three, so
 * only the goods can be a particular item.
 */
export class XuanYuanGoodsTpl extends table('XuanYuanGoodsTpl', {
  id: uint32,
  type: uint16,
  minStage: uint32,
  maxStage: uint32,
  chapter: uint32,
  difficalty: uint32,
  resType: enum16<EHeadResType>(),
  resNum: uint32,
  goodsType: enum16<EHeadResType>(),
  goodsID: uint32,
  goodsNum: uint32,
  /** Printed as it stands. */
  discount: uint32,
  rate: uint32,
}) {}

export class XuanYuanGoodsDict extends dict('XuanYuanGoodsDict', () => XuanYuanGoodsTpl) {}
