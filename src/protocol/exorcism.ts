import { GuildActivityRoleInfo } from './records';
import { bool, int32, int64, list, message, milliseconds, service, text } from './wire';

/** A role's instance id in `v1` and its fights of today in `v2`. */
export class ExorcismUseInfo extends message({ v1: int32, v2: int32 }) {}

export class ExorcismMemberInfo extends message({
  playerId: int64,
  nick: text,
  level: int32,
  icon: int32,
  useFrame: int32,
  rank: int32,
  totalHurt: int64,
  roles: list(GuildActivityRoleInfo),
}) {}

export class ExorcismGuildInfo extends message({
  guildId: int32,
  name: text,
  banner: text,
  totalHurt: int64,
  pfmdInfo: list(ExorcismMemberInfo),
}) {}

export class ExorcismGuildName extends message({ guildId: int32, name: text }) {}

export class ExorcismRankHolder extends message({ guild: ExorcismGuildName }) {}

export class ExorcismRankInfo extends message({
  /** 0 is unranked. */
  rank: int32,
  value: int64,
  info: ExorcismRankHolder,
}) {}

export class GetExorcismInfoResp extends message({
  bossId: int32,
  /** 0 not open yet, 1 fighting, 2 over with prizes due. */
  state: int32,
  /** Left until the state changes. */
  keepTime: milliseconds,
  times: int32,
  dwId: int32,
  /** 0 until the prize is claimed. */
  status: int32,
  useNum: list(ExorcismUseInfo),
  /** The own guild, then its opponent if there is one. */
  info: list(ExorcismGuildInfo),
}) {}

export class ExorcismService extends service('ExorcismService', {
  send: {
    ChallengeBossReq: [2335, { skip: bool }],
    GetExorcismInfoReq: [2336, {}, 'repeatable'],
    GetGuildRankInfoReq: [2337, { beginIndex: int32, length: int32 }, 'repeatable'],
    GetGuildMemberRankInfoReq: [2338, { guildId: int32, beginIndex: int32, length: int32 }, 'repeatable'],
    GetHurtAwardReq: [2340, {}],
  },
  on: {
    ChallengeBossResp: [2335, { useNum: list(ExorcismUseInfo) }],
    GetExorcismInfoResp: [2336, GetExorcismInfoResp],
    GetGuildRankInfoResp: [2337, { infos: list(ExorcismRankInfo), myRank: ExorcismRankInfo }],
    GetGuildMemberRankInfoResp: [2338, { guildId: int32, pfmdInfo: list(ExorcismMemberInfo) }],
    GetHurtAwardResp: [2340, { status: int32 }],
    FumodianStateResp: [2341, {}],
  },
}) {}
