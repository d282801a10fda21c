import { dict, list, listOf, table, text, textId, uint32 } from './codec';
import { ConsumeInfo, DamageIcon, DamageRewardInfo, RewardInfo } from './shared';

export class EquipBossGroupTpl extends table('EquipBossGroupTpl', {
  id: uint32,
  /** Tab, from 1. */
  page: uint32,
  /** Days of the week, 1 is Monday. */
  openDays: list(uint32),
  /** Id of RecoverResourceTpl. */
  costEnergyId: uint32,
  name: textId,
  showBoss: text,
  showIcon: listOf(() => RewardInfo),
}) {}

export class EquipBossGroupDict extends dict('EquipBossGroupDict', () => EquipBossGroupTpl) {}

export class EquipBossTpl extends table('EquipBossTpl', {
  id: uint32,
  group: uint32,
  /** Three line-ups of equal length; `bossIndex` says how many of them fight. */
  npc: list(uint32),
  npc2: list(uint32),
  npc3: list(uint32),
  bossIndex: list(uint32),
  introduce: text,
  /** For each line-up, ids of FormationRecommendTpl joined by `,`. */
  recommendId: list(text),
  /** Progress in the group at which the boss is the next one. */
  preId: uint32,
  /** Energy of a fight or a sweep. */
  cost: uint32,
  showReward: listOf(() => RewardInfo),
  condition: text,
}) {}

export class EquipBossDict extends dict('EquipBossDict', () => EquipBossTpl) {}

export class DemonBossTpl extends table('DemonBossTpl', {
  bossId: uint32,
  /** Picks the rows of DemonBossLayerRank. */
  layer: uint32,
  /** Joined by `,`. */
  npcId: text,
  damageReward: listOf(() => DamageRewardInfo),
  damageIcon: listOf(() => DamageIcon),
  bossIndex: uint32,
}) {}

export class DemonBossTplDict extends dict('DemonBossTplDict', () => DemonBossTpl) {}

export class DemonBossLayerRank extends table('DemonBossLayerRank', {
  id: uint32,
  layer: uint32,
  /** The last place that the row is for; its first one follows the row before. */
  rank: uint32,
  reward: listOf(() => ConsumeInfo),
  icon: uint32,
}) {}

export class DemonBossLayerRankDict extends dict('DemonBossLayerRankDict', () => DemonBossLayerRank) {}
