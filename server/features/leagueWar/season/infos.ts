import { HEGEMONY_STATUS, HEGEMONY_STATUS2 as Phase } from '#enums';
import { MONTHLY, registerConditions } from '#features/leagueWar/season/rules';
import type { HegemonyInfoResp, HegemonyPreview } from '#protocol/leagueHegemony';
import type { Draft } from '#protocol/wire';
import { guildOf, seatOf } from '#server/features/guild/hall/guilds';
import type { Player } from '#server/frame/Player';
import { mayRegister } from './registration';
import { dateOf, type Standing, standingAt } from './timetable';
import { isIn, presentEntrant, season, zoneOf, zonesOf } from './zones';

/** A guild whose match has ended early is past it. */
function standingOf(player: Player): Standing {
  const { server } = player;
  const standing = standingAt(server.content, server.now());
  const { round, phase } = standing;
  const zone = zoneOf(server, round, seatOf(player).guildId);
  return phase === Phase.OPENING && zone?.[round.index].isOver ? standingAt(server.content, round.end) : standing;
}

/** Who has no zone looks on at the first. */
function viewOf(player: Player) {
  const standing = standingOf(player);
  const zones = zonesOf(player.server, standing.round);
  const own = zoneOf(player.server, standing.round, seatOf(player).guildId);
  const zone = own ?? zones[0];
  const matches = zone.map(({ entrants }, index) => ({
    data: dateOf(standing.round.month, index),
    rankInfo: entrants.map(entrant => presentEntrant(player.server, entrant)),
  }));
  return { ...standing, zone, zoneIndex: zones.indexOf(zone), hasZone: own !== undefined, matches };
}

export function seasonInfoOf(player: Player): Draft<HegemonyInfoResp> {
  const { round, phase, phaseEnd, zone, zoneIndex, hasZone, matches } = viewOf(player);
  const guild = guildOf(player);
  const { boom, members } = registerConditions(player.server.content);
  const isEntered = guild !== undefined && isIn(zone[round.index], guild.guildId);
  return {
    weekContestList: matches.slice(0, MONTHLY),
    monthInfo: { monthContest: matches[MONTHLY] },
    zoneId: hasZone ? zoneIndex + 1 : 0,
    // The player waits for the start, although the map opens a little earlier.
    enrollRemain: phase === Phase.WAITING_OPEN ? round.start : phaseEnd,
    status: isEntered ? HEGEMONY_STATUS.HAD_REGISTER : HEGEMONY_STATUS.NOT_BEGIN,
    status2: phase,
    currentDay: matches[round.index].data,
    conditions: [boom, members],
    canRegister: guild !== undefined && round.index !== MONTHLY && mayRegister(player, guild),
  };
}

/** The bracket shows the monthly match only once it has a result. */
export function previewOf(player: Player): Draft<HegemonyPreview> {
  const { zone, zoneIndex, matches } = viewOf(player);
  const { data, rankInfo } = matches[MONTHLY];
  const champion = season(player.server).champions[zoneIndex];
  return {
    weekContestList: matches.slice(0, MONTHLY),
    monthInfo: { monthContest: { data, rankInfo: zone[MONTHLY].isOver ? rankInfo : [] } },
    championInfo: champion && presentEntrant(player.server, champion),
  };
}

/** Empty for a day that is not of this season. */
export const matchOn = (player: Player, data: number) =>
  viewOf(player).matches.find(match => match.data === data) ?? { data, rankInfo: [] };
