import { EVoteState } from '#features/guild/hall/rules/limits';
import type {
  GuildApplyInfo,
  GuildBriefInfo,
  GuildCardInfo,
  GuildImpeachInfo,
  GuildMemberInfo,
  GuildOwnInfo,
} from '#protocol/guild';
import type { Draft } from '#protocol/wire';
import { WEEK_DAYS } from '#server/frame/days';
import type { Player } from '#server/frame/Player';
import { record } from '#server/owned/record';
import { cardOf, logoutTimeOf } from '#server/people/cards';
import { powerList } from '#server/ranks/lists';
import { pointsOf, swordActivity } from './activity';
import {
  charter,
  type Guild,
  guildsOf,
  leaderOf,
  leagueSignIn,
  memberOf,
  membersOf,
  powerOfGuild,
  seatOf,
} from './guilds';
import { medalProgressOf } from './medalProgress';
import { ballot, countVotes, isImpeaching, voteStateOf } from './votes';

/** What lists show of any guild. */
function faceOf(guild: Guild) {
  const { name, level, bannerId, members } = charter(guild);
  return { guildId: guild.guildId, name, level, bannerId, memberCount: members.length };
}

export function ownInfoOf(player: Player, guild: Guild): Draft<GuildOwnInfo> {
  const { exp, boom, declaration, operation } = charter(guild);
  return {
    ...faceOf(guild),
    ...operation,
    exp,
    boom,
    declaration,
    ljtWeekBoom: swordActivity(guild),
    competence: memberOf(guild, player.id)?.competence,
    selfTodayBoom: pointsOf(player, guild.league),
    selfSevenDaysBoom: pointsOf(player, guild.league, WEEK_DAYS),
    joinTime: seatOf(player, guild.league).joinTime,
    todayHasSign: guild.league && leagueSignIn(player).isDone,
    hasVoted: voteStateOf(player, guild) === EVoteState.VOTED,
  };
}

export function memberInfosOf(guild: Guild): Draft<GuildMemberInfo>[] {
  const scores = powerList.scores(guild);
  return membersOf(guild).map(member => ({
    ...cardOf(member),
    sex: record(member).sex,
    competence: memberOf(guild, member.id)?.competence,
    todayBoom: pointsOf(member, guild.league),
    logoutTime: logoutTimeOf(member),
    rank: powerList.placed(guild, member.id, scores).place,
    serverName: member.realm.name,
  }));
}

export const applicationsOf = (guild: Guild): Draft<GuildApplyInfo>[] =>
  charter(guild)
    .applicantIds.flatMap(id => guild.server.player(id) ?? [])
    .map(applicant => ({ ...cardOf(applicant), sex: record(applicant).sex, vipLevel: record(applicant).vipLevel }));

export function guildCardOf(guild: Guild): Draft<GuildCardInfo> {
  const { boom, declaration, applyType, applyLevel } = charter(guild);
  const crew = { power: powerOfGuild(guild), members: memberInfosOf(guild), badge: medalProgressOf(guild) };
  return { ...faceOf(guild), ...crew, boom, declaration, applyType, applyLevel };
}

/** The realm's guilds or leagues, ranked by the power of their members. */
export function listFor(viewer: Player, league: boolean): GuildBriefInfo[] {
  const entries = guildsOf(viewer, league).map(guild => ({
    ...faceOf(guild),
    presidentName: record(leaderOf(guild)).name,
    power: powerOfGuild(guild),
    apply: charter(guild).applicantIds.includes(viewer.id),
    applyType: charter(guild).applyType,
    applyLevel: charter(guild).applyLevel,
  }));
  return entries.sort((a, b) => b.power - a.power).map((entry, index) => ({ ...entry, rank: index + 1 }));
}

export function impeachInfoOf(player: Player, guild: Guild | undefined): Draft<GuildImpeachInfo> {
  if (!guild || !isImpeaching(guild)) return { impeachStatus: EVoteState.ENDED };
  const { operateId, operateTime } = charter(guild).operation;
  return {
    ...countVotes(guild),
    impeacher: { ...cardOf(guild.server.player(operateId)!), competence: memberOf(guild, operateId)?.competence },
    context: ballot(guild).context,
    endTime: operateTime,
    impeachStatus: voteStateOf(player, guild),
  };
}
