import type { ELeagueHegeGameRankType, ELeagueHegeStageRankType } from '#enums';
import { dict, enum16, list, listOf, seconds, table, uint32 } from './codec';
import { RewardInfo } from './shared';

export class LeagueTpl extends table('LeagueTpl', {
  level: uint32,
  /** From the level before to this one. */
  needExp: uint32,
  memberLimit: uint32,
  /** How many there may be. */
  deputies: uint32,
  edlers: uint32,
  /** The most activity points. */
  boomMax: uint32,
  /** Protected each week. */
  boomMaintenance: uint32,
  dailyMaxExp: uint32,
}) {}

export class LeagueDict extends dict('LeagueDict', () => LeagueTpl) {}

/** Settings of the war. */
export class LeagueHegeStageTpl extends table('LeagueHegeStageTpl', {
  id: uint32,
  /** Rebirths in a battle. */
  count: uint32,
  /** For each point of a march, in milliseconds. */
  moveTime: uint32,
  moveRate: uint32,
  /** Cost of a fast march. */
  moveItem: listOf(() => RewardInfo),
  rebirthTime: seconds,
  rebirthItem: listOf(() => RewardInfo),
  enemyTime: uint32,
  energy: uint32,
  attackPlayerEnergy: uint32,
  attackPlayerTime: seconds,
  attackNpcEnergy: uint32,
  attackNpcTime: seconds,
  safeTime: seconds,
  battleTime: seconds,
}) {}

export class LeagueHegeStageDict extends dict('LeagueHegeStageDict', () => LeagueHegeStageTpl) {}

export class LeagueHegeStageRankTpl extends table('LeagueHegeStageRankTpl', {
  id: uint32,
  type: enum16<ELeagueHegeStageRankType>(),
  /** A single place, or the first and the last one. */
  range: list(uint32),
  reward: listOf(() => RewardInfo),
  gameType: enum16<ELeagueHegeGameRankType>(),
}) {}

export class LeagueHegeStageRankDict extends dict('LeagueHegeStageRankDict', () => LeagueHegeStageRankTpl) {}
