import type { EArenaGradeType, EArenaQualityType, ELegendArenaGradeType, EQualityType } from '#enums';
import { dict, enum16, enumU8, enumU16, list, listOf, rec, table, text, textId, uint16, uint32 } from './codec';
import { RewardInfo } from './shared';

export class ArenaGradeTpl extends table('ArenaGradeTpl', {
  name: textId,
  grade: enumU8<EArenaGradeType>(),
  quality: enumU8<EArenaQualityType>(),
  minScore: uint32,
  /** Both ends count. */
  maxScore: uint32,
  rewards: rec(() => RewardInfo),
  icon: text,
  /** Once, for reaching the grade. */
  gradeReward: rec(() => RewardInfo),
  battleReward: rec(() => RewardInfo),
  /** `wins=kind_id_amount` joined by `|`. */
  winTimesReward: text,
}) {}

export class ArenaGradeArray extends table('ArenaGradeArray', {
  items: listOf(() => ArenaGradeTpl),
}) {}

export class LegendArenaGradeTpl extends table('LegendArenaGradeTpl', {
  id: enumU16<ELegendArenaGradeType>(),
  name: textId,
  battleReward: listOf(() => RewardInfo),
  /** Stage id below 65536. */
  openStage: uint16,
  /** In spirit stones. */
  signCost: uint16,
  /** The lowest that may fight. */
  roleQuality: enum16<EQualityType>(),
  /** Line-ups that a player fields. */
  team: uint16,
  /** The fewest roles in all line-ups together. */
  roleQualityNum: uint16,
  showReward: listOf(() => RewardInfo),
}) {}

export class LegendArenaGradeDict extends dict('LegendArenaGradeDict', () => LegendArenaGradeTpl) {}

export class LegendArenaRankRewardTpl extends table('LegendArenaRankRewardTpl', {
  grade: enumU16<ELegendArenaGradeType>(),
  beginRank: uint32,
  endRank: uint32,
  /** At least two. */
  rewards: listOf(() => RewardInfo),
}) {}

export class LegendArenaRankRewardArray extends table('LegendArenaRankRewardArray', {
  items: listOf(() => LegendArenaRankRewardTpl),
}) {}

/** Keys: cross, season and rank, joined by `_`. */
export class GodFightRewardTpl extends table('GodFightRewardTpl', {
  id: uint32,
  /** 0 is the only one listed. */
  cross: uint32,
  /** 2 is also for all later ones. */
  season: uint32,
  rank: uint32,
  reward: listOf(() => RewardInfo),
  /** Head frame; 0 for none. */
  heaId: uint32,
  /** Title; 0 for none. */
  titleId: uint32,
}) {}

export class GodFightRewardDict extends dict('GodFightRewardDict', () => GodFightRewardTpl, text) {}

/** A seat. */
export class HeavenEarthGroupTpl extends table('HeavenEarthGroupTpl', {
  id: uint32,
  rank: uint32,
  name: textId,
  introduce: textId,
  /** Id of DesignationTpl. */
  title: uint32,
}) {}

export class HeavenEarthGroupDict extends dict('HeavenEarthGroupDict', () => HeavenEarthGroupTpl) {}

export class HeavenEarthTpl extends table('HeavenEarthTpl', {
  id: uint32,
  group: uint32,
  npc: list(uint32),
  bossIndex: uint32,
}) {}

export class HeavenEarthDict extends dict('HeavenEarthDict', () => HeavenEarthTpl) {}

export class HonorHouseRankReward extends table('HonorHouseRankReward', {
  id: uint32,
  beginRank: uint32,
  endRank: uint32,
  rewards: listOf(() => RewardInfo),
}) {}

export class HonorHouseRankRewardDict extends dict('HonorHouseRankRewardDict', () => HonorHouseRankReward) {}
