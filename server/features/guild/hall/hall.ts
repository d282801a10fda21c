import { GuildService } from '#protocol/guild';
import type { Feature } from '#server/frame/Feature';
import type { Player } from '#server/frame/Player';
import { applicantComes, leaderAnswers } from './applications';
import { charter, guildOf, guildsOf } from './guilds';
import { impeachInfoOf } from './infos';
import { eraseFromLog, log } from './log';
import { withdrawApplications } from './membership';
import { leaveForGood, operationEnds } from './operations';
import { pushApplications, pushCondition, pushMedals, pushMembers, pushRecord, pushSide } from './push';
import { serveJoining } from './serveJoining';
import { serveIdentity, serveOperations, servePosts } from './serveRunning';
import { settleRealm } from './settle';

/** The league flag of the guild, and of the league. */
const SIDES = [false, true];

/** Who is in no guild is answered with nothing. */
function serveQuestions(player: Player): void {
  const service = player.service(GuildService);
  service.on('GetGuildRequest', ({ league }) => pushRecord(player, league));
  service.on('GetMemberRequest', ({ league }) => pushMembers(player, league));
  service.on('GetGuildApplyListRequest', ({ league }) => pushApplications(player, league));
  service.on('GetGuildConditionRequest', ({ league }) => pushCondition(player, league));
  service.on('GetGuildBadge', () => pushMedals(player));
  service.on('GetGuildLogRequest', ({ league }) => {
    const own = guildOf(player, league);
    service.GetGuildLogResponse({ league, infos: own ? log(own).entries : [] });
  });
  service.on('GetImpeachGuildRequest', ({ league }) => {
    service.GetImpeachGuildResponse({ league, ...impeachInfoOf(player, guildOf(player, league)) });
  });
}

export const guild: Feature = {
  onLogin: settleRealm,
  realmMoments: () => [operationEnds, leaderAnswers, applicantComes],

  standing: player => ({
    guildLevel() {
      const own = guildOf(player);
      return own && charter(own).level;
    },
  }),

  serve(player) {
    for (const serve of [serveQuestions, serveJoining, serveIdentity, servePosts, serveOperations]) serve(player);
    return () => {
      for (const league of SIDES) pushSide(player, league);
    };
  },

  onPlayerRemoved(player) {
    for (const league of SIDES) {
      const own = guildOf(player, league);
      if (own) leaveForGood(player, own);
      else withdrawApplications(player, league);
      for (const guild of guildsOf(player, league)) eraseFromLog(guild, player);
    }
  },
};
