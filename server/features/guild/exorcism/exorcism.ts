import { ExorcismService } from '#protocol/exorcism';
import { at } from '#server/calendar/moments';
import { daily } from '#server/calendar/schedules';
import type { Feature } from '#server/frame/Feature';
import type { InRealm } from '#server/frame/state';
import { findGuild, guildOf, guildsOf, membersHere } from '../hall/guilds';
import { pushOnGuildChange } from '../hall/push';
import { CLOSING } from './day';
import { challenge } from './fights';
import { lookAt, membersInfo, pushInfo, ranksFor } from './infos';
import { claimPrize, closeDuel, leaveDay } from './prizes';
import { dropReplays, isWatched } from './tally';

function closeDay(home: InRealm): void {
  const guilds = guildsOf(home);
  for (const guild of guilds.filter(isWatched)) closeDuel(guild);
  for (const member of guilds.flatMap(membersHere)) pushInfo(member);
}

/** The part of a list that was asked for; a length of 0 is all of it. */
const page = <T>(list: readonly T[], { beginIndex, length }: { beginIndex: number; length: number }): T[] =>
  list.slice(beginIndex, length > 0 ? beginIndex + length : undefined);

/** A demon a day, and two guilds that race to hurt it. */
export const exorcism: Feature = {
  serve(player) {
    const service = player.service(ExorcismService);
    service.on('GetExorcismInfoReq', () => {
      const guild = guildOf(player);
      lookAt(player, guild ? [guild] : []);
    });
    service.on('GetGuildRankInfoReq', request => {
      const { infos, myRank } = ranksFor(player);
      service.GetGuildRankInfoResp({ infos: page(infos, request), myRank });
    });
    service.on('GetGuildMemberRankInfoReq', request => {
      const guild = findGuild(player.server, request.guildId);
      const isListed = guild !== undefined && !guild.league && guild.realm === player.realm;
      const pfmdInfo = isListed ? page(membersInfo(guild), request) : [];
      service.GetGuildMemberRankInfoResp({ guildId: request.guildId, pfmdInfo });
    });
    service.on('ChallengeBossReq', ({ skip }) => challenge(player, skip));
    service.on('GetHurtAwardReq', () => {
      claimPrize(player);
      service.GetHurtAwardResp({ status: 1 });
    });
    return () => pushInfo(player);
  },

  realmMoments: () => [at(daily(CLOSING), closeDay)],
  playerMoments: () => [at(daily(), leaveDay)],
  ...pushOnGuildChange(pushInfo),
  onGuildDissolved: dropReplays,
};
