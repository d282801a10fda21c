import type { EClimbType } from '#enums';
import { dict, enum16, int16, list, listOf, table, text, textId, uint32 } from './codec';
import { AttributeInfo, RewardInfo } from './shared';

export class ClimbUnlockTpl extends table('ClimbUnlockTpl', {
  id: uint32,
  type: enum16<EClimbType>(),
  name: textId,
  nameImg: text,
  bgImg: text,
  /** The layer of the main mountain that unlocks it. */
  unlockCondition: uint32,
  climbCondition: uint32,
  /** Layers that can be won in a day. */
  winLayer: uint32,
  /** Days of the week, 1 is Monday. */
  openTime: list(uint32),
  camp: uint32,
}) {}

export class ClimbUnlockDict extends dict('ClimbUnlockDict', () => ClimbUnlockTpl) {}

/** Keys: mountain and layer, joined by `_`. */
export class ClimbTpl extends table('ClimbTpl', {
  /** 10001 is the first layer of the main mountain. */
  id: uint32,
  type: enum16<EClimbType>(),
  /** Key of MapConfigTpl; 0 takes 100. */
  fightBg: uint32,
  layer: uint32,
  npc: list(uint32),
  bossIndex: uint32,
  recommendPower: uint32,
  skipClimbId: uint32,
  dropResource: listOf(() => RewardInfo),
  /** A single reward counts as none, here and in `sweepReward`. */
  extraDrop: listOf(() => RewardInfo),
  achievementShow: listOf(() => RewardInfo),
  sweepReward: listOf(() => RewardInfo),
  /** Ids of DialogTpl joined by `,`. */
  failDialog: text,
  successDialog: text,
}) {}

export class ClimbDict extends dict('ClimbDict', () => ClimbTpl, text) {}

export class ClimbAchievementTpl extends table('ClimbAchievementTpl', {
  id: uint32,
  layer: uint32,
  reward: listOf(() => RewardInfo),
  /** Shown as it stands. */
  text: text,
  targetValue: uint32,
}) {}

export class ClimbAchievementDict extends dict('ClimbAchievementDict', () => ClimbAchievementTpl) {}

export class ClimbAttrTpl extends table('ClimbAttrTpl', {
  id: uint32,
  /** An `EClimbType`, or -1 for all mountains together. */
  type: int16,
  /** 1 a level, 2 a talent. */
  proficientType: uint32,
  /** Who gains the attributes: `ECampType` numbers. */
  effectCamp: list(uint32),
  layer: uint32,
  layerAttr: listOf(() => AttributeInfo),
  talentAttr: listOf(() => AttributeInfo),
  lv: uint32,
  text: textId,
  icon: uint32,
}) {}

export class ClimbAttrDict extends dict('ClimbAttrDict', () => ClimbAttrTpl) {}
