import type { EQualityType } from '#enums';
import { dict, enum16, list, listOf, table, text, textId, uint16, uint32 } from './codec';
import { DamageIcon, DamageRewardInfo, RewardInfo } from './shared';

export class ExerciseLandGroupTpl extends table('ExerciseLandGroupTpl', {
  id: uint32,
  /** One for every third wave. */
  firstReward: listOf(() => RewardInfo),
  sweepReward: listOf(() => RewardInfo),
  introduce: textId,
  roleLevel: uint32,
}) {}

export class ExerciseLandGroupDict extends table('ExerciseLandGroupDict', {
  keys: list(uint32),
  values: listOf(() => ExerciseLandGroupTpl),
}) {}

/** Keys: tier and wave + 9 × (tier - 1), joined by `.`. */
export class ExerciseLandBossTpl extends table('ExerciseLandBossTpl', {
  id: uint32,
  group: uint32,
  /** The boss stands in the fifth place. */
  npcs: list(uint32),
}) {}

export class ExerciseLandBossDict extends table('ExerciseLandBossDict', {
  keys: list(text),
  values: listOf(() => ExerciseLandBossTpl),
}) {}

export class ExerciseLandBuffTpl extends table('ExerciseLandBuffTpl', {
  id: uint32,
  group: uint32,
  quality: enum16<EQualityType>(),
  icon: uint32,
  name: textId,
  /** Id of RoleSkillTpl. */
  spellID: uint32,
}) {}

export class ExerciseLandBuffDict extends table('ExerciseLandBuffDict', {
  keys: list(uint32),
  values: listOf(() => ExerciseLandBuffTpl),
}) {}

export class KunLunTpl extends table('KunLunTpl', {
  bossId: uint16,
  guildLevel: uint16,
  /** Activity points that opening it costs. */
  guildActive: uint32,
  /** Who is shown: id of NpcInstanceTpl. */
  showId: uint32,
  /** The boss stands in the fifth place. */
  formation: list(uint32),
  power: uint32,
  bg: text,
  star: uint16,
  damageIcon: listOf(() => DamageIcon),
}) {}

export class KunLunDict extends dict('KunLunDict', () => KunLunTpl) {}

export class KunLunDamageTpl extends table('KunLunDamageTpl', {
  damageReward: listOf(() => DamageRewardInfo),
}) {}

export class KunLunDamageDict extends dict('KunLunDamageDict', () => KunLunDamageTpl, uint16) {}

export class GuildExorcismBossTpl extends table('GuildExorcismBossTpl', {
  id: uint32,
  bossIndex: uint32,
  bossFormation: list(uint32),
  needActive: uint32,
  power: uint32,
  des: textId,
  recommendId: uint32,
  des1: textId,
}) {}

export class GuildExorcismBossDict extends dict('GuildExorcismBossDict', () => GuildExorcismBossTpl) {}

export class GuildExorcismAwardTpl extends table('GuildExorcismAwardTpl', {
  id: uint32,
  /** Tab of the window; "-1" holds the steps of a player alone. */
  mark: text,
  /** Division. */
  stepId: uint32,
  hurt: uint32,
  reward: listOf(() => RewardInfo),
}) {}

export class GuildExorcismAwardDict extends dict('GuildExorcismAwardDict', () => GuildExorcismAwardTpl) {}

/** A grade, the last one the highest. */
export class LunjiantaiDwTpl extends table('LunjiantaiDwTpl', {
  id: uint32,
  needScore: uint32,
  minNum: uint32,
  /** Attacks that a guild of the grade has. */
  attrNum: uint32,
  desc: textId,
}) {}

export class LunjiantaiDwDict extends dict('LunjiantaiDwDict', () => LunjiantaiDwTpl) {}

/** For one tab, from the highest grade down to the first. */
export class LunjiantaiAwardTpl extends table('LunjiantaiAwardTpl', {
  id: uint32,
  /** Tab of the window. */
  mark: text,
  stepId: uint32,
  reward: listOf(() => RewardInfo),
}) {}

export class LunjiantaiAwardDict extends dict('LunjiantaiAwardDict', () => LunjiantaiAwardTpl) {}

/** A place on the battlefield. */
export class LunjiantaiWzTpl extends table('LunjiantaiWzTpl', {
  id: uint32,
  /** For what its holder loses. */
  hpScore: uint32,
  /** For beating its holder. */
  killScore: uint32,
}) {}

export class LunjiantaiWzDict extends dict('LunjiantaiWzDict', () => LunjiantaiWzTpl) {}
