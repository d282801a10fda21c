import type { ECompetence, EGuideOperateType } from '#enums';
import { PlayerCard } from './records';
import { bool, enumOf, int32, int64, list, message, milliseconds, service, text } from './wire';

export class GuildBriefInfo extends message({
  guildId: int32,
  name: text,
  level: int32,
  memberCount: int32,
  presidentName: text,
  /** Four numbers joined by "_": flag, emblem, flag colour, emblem colour. */
  bannerId: text,
  /** The player has applied. */
  apply: bool,
  /** 0 is unranked. */
  rank: int32,
  power: int64,
  applyType: int32,
  applyLevel: int32,
}) {}

export class GuildOwnInfo extends message({
  guildId: int32,
  name: text,
  level: int32,
  exp: int64,
  /** Points of the guild's activity. */
  boom: int32,
  ljtWeekBoom: int32,
  bannerId: text,
  status: enumOf<EGuideOperateType>(),
  /** Who takes over during a hand-over. */
  operateId: int64,
  /** When what `status` names takes effect. */
  operateTime: milliseconds,
  /** The player's own. */
  competence: enumOf<ECompetence>(),
  declaration: text,
  memberCount: int32,
  selfTodayBoom: int32,
  selfSevenDaysBoom: int32,
  /** The league's alone. */
  todayHasSign: bool,
  /** When the player joined. */
  joinTime: milliseconds,
  /** In the running impeachment. */
  hasVoted: bool,
}) {}

export class GuildMemberInfo extends message({
  ...PlayerCard.fields,
  sex: int32,
  competence: enumOf<ECompetence>(),
  todayBoom: int32,
  /** 0 while online. */
  logoutTime: milliseconds,
  /** 0 or less is unranked. */
  rank: int32,
  serverName: text,
}) {}

/** Progress of a medal's mission. */
export class GuildBadgeInfo extends message({ id: int32, process: int32 }) {}

/** What anybody may know of a guild. */
export class GuildCardInfo extends message({
  guildId: int32,
  name: text,
  level: int32,
  power: int64,
  memberCount: int32,
  boom: int32,
  declaration: text,
  bannerId: text,
  /** 1 to 3. */
  applyType: int32,
  applyLevel: int32,
  badge: list(GuildBadgeInfo),
  members: list(GuildMemberInfo),
}) {}

export class GuildApplyInfo extends message({ ...PlayerCard.fields, sex: int32, vipLevel: int32 }) {}

export class GuildLogInfo extends message({
  id: int32,
  /** What fills the line's text, joined by "_". */
  params: text,
  logTime: milliseconds,
}) {}

export class GuildImpeacher extends message({ ...PlayerCard.fields, competence: enumOf<ECompetence>() }) {}

export class GuildImpeachInfo extends message({
  impeacher: GuildImpeacher,
  agreeNum: int32,
  /** Votes against. */
  adbicationNum: int32,
  context: text,
  endTime: milliseconds,
  /** 0 while votes are taken. */
  impeachStatus: int32,
}) {}

export class GuildHelpRankInfo extends message({
  rank: int32,
  weekTimes: int32,
  totalTimes: int32,
  pinfo: PlayerCard,
}) {}

/** Somebody to win as a follower of the guild. */
export class GuildFighterInfo extends message({
  ...PlayerCard.fields,
  rank: int32,
  /** Above 0 the line-up to fight is this player's. */
  leaderId: int64,
}) {}

/** The same messages serve the player's league and, without `league`, the guild. */
const side = { league: bool };

export class GetGuildMsg extends message({
  league: bool,
  /** Absent when the player is in none. */
  info: GuildOwnInfo,
  /** From when on who has left may join again. */
  rejoinTime: milliseconds,
}) {}

export class AuditGuildMemberRequest extends message({
  /** 0 answers every application. */
  playerId: int64,
  agree: bool,
  league: bool,
}) {}

export class ChangeGuildCompetenceResponse extends message({
  league: bool,
  memberId: int64,
  competence: enumOf<ECompetence>(),
  /** Above 0 a hand-over of the leadership that waits until then. */
  operateTime: milliseconds,
}) {}

export class QuitGuildRequest extends message({
  /** 0 for the player himself, else the member to remove. */
  playerId: int64,
  league: bool,
}) {}

/** A member who stands in a slot of the league's camp. */
export class GuildStayInfo extends message({
  pos: int32,
  playerId: int64,
  name: text,
  guildName: text,
  useIcon: int32,
}) {}

export class GuildService extends service('GuildService', {
  send: {
    GetGuildListRequest: [2305, side, 'repeatable'],
    SearchGuildRequest: [2306, { ...side, keyword: text }, 'repeatable'],
    CreateGuildRequest: [2307, { ...side, name: text, bannerId: text, declaration: text }],
    GetGuildRequest: [2308, side, 'repeatable'],
    GetMemberRequest: [2309, side, 'repeatable'],
    GetGuildRankRequest: [2310, side],
    GetApplyGuildRequest: [2311, { guildId: int32 }, 'repeatable'],
    ApplyGuildRequest: [2312, { guildIds: list(int32), league: bool }],
    GetGuildApplyListRequest: [2313, side, 'repeatable'],
    AuditGuildMemberRequest: [2314, AuditGuildMemberRequest],
    ChangeGuildCompetenceRequest: [2315, { playerId: int64, competence: enumOf<ECompetence>(), league: bool }],
    QuitGuildRequest: [2316, QuitGuildRequest],
    DismissGuildRequest: [2317, side],
    ImpeachGuildRequest: [2318, { context: text, league: bool }],
    ImpeachVoteRequest: [2319, { agree: bool, league: bool }],
    RenameGuildRequest: [2320, { name: text, league: bool }],
    ChangeGuildBannerRequest: [2321, { ...side, bannerId: text }],
    SendGuildMailRequest: [2322, { title: text, content: text, league: bool }],
    ChangeGuildDeclarationRequest: [2323, { declaration: text, league: bool }],
    GetGuildConditionRequest: [2324, side, 'repeatable'],
    ChangeGuildConditionRequest: [2325, { applyType: int32, applyLevel: int32, league: bool }],
    GetGuildLogRequest: [2326, side, 'repeatable'],
    CancelOperateGuildRequest: [2327, side],
    GetImpeachGuildRequest: [2329, side, 'repeatable'],
    GetGuildBadge: [2332, {}, 'repeatable'],
    GuildFollowersReq: [2375, {}, 'repeatable'],
    GuildFollowersFightersReq: [2376, {}, 'repeatable'],
    GuildFollowersRefreshFightersReq: [2377, {}],
    GuildFollowerChallengeReq: [2378, { playerId: int64 }],
    GuildStayReq: [2380, { pos: int32 }],
    GuildSignReq: [2381, {}],
    GetHelpRank: [2580, {}, 'repeatable'],
  },
  on: {
    GetGuildListMsg: [2305, { league: bool, infos: list(GuildBriefInfo) }],
    SearchGuildResponse: [2306, { ...side, infos: list(GuildBriefInfo) }],
    CreateGuildResponse: [2307, side],
    GetGuildMsg: [2308, GetGuildMsg],
    GetGuildMemberMsg: [2309, { league: bool, infos: list(GuildMemberInfo) }],
    GetGuildRankMsg: [2310, side],
    GetApplyGuildResponse: [2311, GuildCardInfo],
    ApplyGuildResponse: [2312, { league: bool, infos: list(int32) }],
    GetGuildApplyListMsg: [2313, { league: bool, infos: list(GuildApplyInfo) }],
    AuditGuildMemberResponse: [2314, { ...side, playerIds: list(int64) }],
    ChangeGuildCompetenceResponse: [2315, ChangeGuildCompetenceResponse],
    /** With id 0 the player is out, whoever's doing it was. */
    QuitGuildReponse: [2316, { ...side, playerId: int64 }],
    DismissGuildResponse: [2317, side],
    ImpeachGuildResponse: [2318, side],
    ImpeachVoteResponse: [2319, side],
    RenameGuildResponse: [2320, side],
    ChangeGuildBannerResponse: [2321, side],
    SendGuildMailResponse: [2322, side],
    ChangeGuildDeclarationResponse: [2323, side],
    GetGuildConditionResponse: [2324, { league: bool, applyType: int32, applyLevel: int32 }],
    GetGuildLogResponse: [2326, { league: bool, infos: list(GuildLogInfo) }],
    CancelOperateGuildResponse: [2327, side],
    NoticeDismissGuildMsg: [2328, {}],
    GetImpeachGuildResponse: [2329, { league: bool, ...GuildImpeachInfo.fields }],
    /** The player has become a member. */
    JoinGuildMembersMsg: [2330, side],
    GuildResourceUpdateMsg: [2331, {}],
    GuildBadgeResp: [2332, { infos: list(GuildBadgeInfo) }],
    GuildBoomUpdateMsg: [2333, {}],
    /** The members who were won as followers. */
    GuildFollowersRes: [2375, { playerIds: list(int64) }],
    GuildFollowersFightersRes: [2376, { infos: list(GuildFighterInfo) }],
    GuildFollowersRefreshFightersRes: [2377, {}],
    GuildFollowersAdd: [2379, { playerId: int64 }],
    GuildStayRes: [2380, { infos: list(GuildStayInfo) }],
    GuildSignSucc: [2381, {}],
    GetHelpRankResp: [2580, { myInfo: GuildHelpRankInfo, info: list(GuildHelpRankInfo) }],
  },
}) {}
