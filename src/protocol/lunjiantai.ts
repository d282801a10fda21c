import { GuildActivityRoleInfo, PlayerCard } from './records';
import { bool, int32, int64, list, message, milliseconds, service, text } from './wire';

export class LjtGuildInfo extends message({
  name: text,
  score: int32,
  /** Points of the guild's grade. */
  dwScore: int32,
  bannerId: text,
  gid: int32,
}) {}

export class LjtPlayerRankInfo extends message({
  rank: int32,
  score: int32,
  info: PlayerCard,
  roles: list(GuildActivityRoleInfo),
}) {}

export class LjtSideGuild extends message({ gid: int32, name: text }) {}

export class LjtPosRoleInfo extends message({
  roleId: int32,
  quality: int32,
  level: int32,
  power: int64,
  currHp: int64,
  baseHp: int64,
  instanceId: int32,
  /** The role's slot. */
  pos: int32,
}) {}

export class LjtPosInfo extends message({
  /** From 0. */
  pos: int32,
  /** Computer-controlled from a `playerId` of 1,000,000,000 on or below 0; `name` is then a number. */
  info: PlayerCard,
  roles: list(LjtPosRoleInfo),
}) {}

export class LjtSideInfo extends message({ ginfo: LjtSideGuild, pInfo: list(LjtPosInfo) }) {}

export class LjtAttackInfo extends message({
  attPos: int32,
  defPos: int32,
  /** The attacker stands on the own side. */
  isAttack: bool,
}) {}

export class LjtRankGuild extends message({ name: text, power: int64, bannerId: text }) {}

export class LjtRankHolder extends message({ guild: LjtRankGuild }) {}

export class LjtGuildRankInfo extends message({
  /** 0 is unranked. */
  rank: int32,
  value: int32,
  info: LjtRankHolder,
}) {}

export class EnrollReq extends message({
  /** 1 enrols the player, 2 asks for the battlefield. */
  type: int32,
}) {}

export class BattlefieldInfoResp extends message({
  /** The own side. */
  info1: LjtSideInfo,
  info2: LjtSideInfo,
  finfo: list(LjtAttackInfo),
}) {}

export class GetLjtInfoResp extends message({
  /** 0 not begun, 1 enrolment, 2 battle, 3 ended. */
  state: int32,
  /** Left of it. */
  keepTime: milliseconds,
  isEnrolled: bool,
  attTimes: int32,
  totalAttTimes: int32,
  myScore: int32,
  /** State of the reward for the result; 0 until it is claimed. */
  awardState1: int32,
  /** State of the reward for the progress. */
  awardState2: int32,
  /** The own guild, then its opponent if there is one. */
  ginfo: list(LjtGuildInfo),
  /** The best three. */
  prank: list(LjtPlayerRankInfo),
  /** Instance ids of the roles that fell in the player's attacks. */
  banList: list(int32),
}) {}

export class GetLjtPRankResp extends message({
  /** The ranks within the own guild. */
  prank1: list(LjtPlayerRankInfo),
  prank2: list(LjtPlayerRankInfo),
}) {}

export class GetLjtGRankResp extends message({ info: list(LjtGuildRankInfo), myInfo: LjtGuildRankInfo }) {}

export class GetLjtAwardReq extends message({
  /** 1 for the result, 2 for the progress. */
  type: int32,
}) {}

export class LunjiantaiService extends service('LunjiantaiService', {
  send: {
    EnrollReq: [2355, EnrollReq],
    AttackEnemyReq: [2358, { index: int32 }],
    GetLjtInfoReq: [2359, { flag: bool }, 'repeatable'],
    GetLjtPRankReq: [2360, {}, 'repeatable'],
    GetLjtGRankReq: [2361, {}, 'repeatable'],
    GetLjtAwardReq: [2362, GetLjtAwardReq],
  },
  on: {
    EnrollResp: [2355, {}],
    BattlefieldInfoResp: [2356, BattlefieldInfoResp],
    LunjiantaiStateResp: [2357, {}],
    GetLjtInfoResp: [2359, GetLjtInfoResp],
    GetLjtPRankResp: [2360, GetLjtPRankResp],
    GetLjtGRankResp: [2361, GetLjtGRankResp],
    GetLjtAwardResp: [2362, {}],
    AttackEnemyResp: [2363, {}],
  },
}) {}
