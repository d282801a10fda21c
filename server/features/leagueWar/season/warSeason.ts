import { HEGEMONY_STATUS2 as Phase } from '#enums';
import { LeagueHegemonyService } from '#protocol/leagueHegemony';
import { at, type Moment } from '#server/calendar/moments';
import type { Content } from '#server/frame/Content';
import type { Feature } from '#server/frame/Feature';
import type { GameServer } from '#server/frame/GameServer';
import type { Player } from '#server/frame/Player';
import type { InRealm } from '#server/frame/state';
import { openMatch } from '../match/course';
import { matchOn, previewOf, seasonInfoOf } from './infos';
import { fillUp, register } from './registration';
import { takeResult } from './results';
import { holdsWar, nextOpening, standingAt } from './timetable';
import { guildsIn, zonesOf } from './zones';

function pushSeason(player: Player): void {
  if (player.isComputerRun || !holdsWar(player.server.content)) return;
  player.service(LeagueHegemonyService).SyncHegemonyStatusMsg(seasonInfoOf(player));
}

function pushToAll(server: GameServer): void {
  for (const player of server.playersHere) pushSeason(player);
}

/** All realms share the season, so the first one's calendar runs it. */
function seasonMoments(content: Content, next: (after: number) => number, work: (home: InRealm) => void) {
  const moment: Moment<InRealm> = at(next, home => {
    if (home.realm === home.server.realms[0]) work(home);
  });
  return holdsWar(content) ? [moment] : [];
}

function changePhase({ server }: InRealm): void {
  const { round, phase } = standingAt(server.content, server.now());
  if (phase === Phase.WAITING_OPEN) for (const zone of zonesOf(server, round)) fillUp(server, round, zone);
  pushToAll(server);
}

function openMatches(home: InRealm): void {
  const { server } = home;
  const { round } = standingAt(server.content, server.now());
  for (const zone of zonesOf(server, round)) {
    const contest = zone[round.index];
    const guilds = guildsIn(server, contest);
    if (guilds.length > 0) contest.matchId = openMatch(home, { guilds, startTime: round.start });
  }
}

/** A feature of its own, so that `next war` skips straight to a match. It stands above the season, which tells of it. */
export const war: Feature = {
  realmMoments: content => seasonMoments(content, after => nextOpening(content, after), openMatches),
};

export const warSeason: Feature = {
  realmMoments: content => seasonMoments(content, after => standingAt(content, after).phaseEnd, changePhase),
  onGuildJoined: pushSeason,
  onGuildLeft: pushSeason,

  onWarEnded({ server }, result) {
    takeResult(server, result);
    pushToAll(server);
  },

  serve(player) {
    const service = player.service(LeagueHegemonyService);
    service.on('HegemonyInfoReq', () => service.HegemonyInfoResp(seasonInfoOf(player)));
    service.on('HegemonyContestPreviewReq', () => service.HegemonyContestPreviewResp(previewOf(player)));
    service.on('HegemonyContestRankReq', ({ data }) => service.HegemonyContestRankResp(matchOn(player, data)));
    service.on('HegemonyEnrollReq', () => {
      register(player);
      pushToAll(player.server);
      service.HegemonyEnrollResp({});
    });
    return () => pushSeason(player);
  },
};
