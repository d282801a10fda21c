import { ExorcismService } from '#protocol/exorcism';
import type { Player } from '#server/frame/Player';
import { cardOf, headOf } from '#server/people/cards';
import { charter, type Guild, guildOf, guildsOf } from '../hall/guilds';
import { ranked } from '../rivalry/scores';
import { bossOf, duelOf, phaseOf } from './day';
import { catchUp } from './fellows';
import { ownDay, useNumOf } from './ownDay';
import { tallyOf, totalOf } from './tally';

/** Whoever has fought for the guild today, in the order of their damage. */
export function membersInfo(guild: Guild) {
  return ranked(guild, tallyOf(guild).scores).map(({ member, rank, total, best }) => {
    const { name, useIcon, ...head } = headOf(member);
    return { ...head, nick: name, icon: useIcon, rank, totalHurt: total, roles: best.roles };
  });
}

function sideInfo(guild: Guild) {
  const { name, bannerId } = charter(guild);
  return { guildId: guild.guildId, name, banner: bannerId, totalHurt: totalOf(guild), pfmdInfo: membersInfo(guild) };
}

/**
 * Sends the state of the day, with the guild's fights as far as they have been played. Without a guild there are no
 * sides.
 */
export function pushInfo(player: Player): void {
  const guild = guildOf(player);
  const { state, end } = phaseOf(player);
  const { times, isClaimed } = ownDay(player);
  player.service(ExorcismService).GetExorcismInfoResp({
    bossId: bossOf(player).id(),
    state,
    keepTime: end - player.server.now(),
    times,
    dwId: guild && tallyOf(guild).division,
    status: Number(isClaimed),
    useNum: useNumOf(player),
    info: guild ? duelOf(guild).map(sideInfo) : [],
  });
}

const rankEntry = (guild: Guild, rank: number) => ({
  rank,
  value: totalOf(guild),
  info: { guild: { guildId: guild.guildId, name: charter(guild).name } },
});

/** Has the fights played up to now. An open window must not stay behind a list that was asked for. */
export function lookAt(player: Player, guilds: readonly Guild[]): void {
  for (const guild of guilds) catchUp(guild);
  pushInfo(player);
}

/** A guild without damage is not ranked. */
export function ranksFor(player: Player) {
  const guilds = guildsOf(player);
  lookAt(player, guilds);
  const infos = guilds
    .filter(guild => totalOf(guild) > 0)
    .sort((a, b) => totalOf(b) - totalOf(a))
    .map((guild, index) => rankEntry(guild, index + 1));
  const own = guildOf(player);
  return { infos, myRank: own && (infos.find(({ info }) => info.guild.guildId === own.guildId) ?? rankEntry(own, 0)) };
}

export function replaysFor(player: Player) {
  const guild = guildOf(player);
  if (!guild) return [];
  lookAt(player, [guild]);
  return tallyOf(guild).replays.flatMap(({ playerId, hurt, roles, recordId }) => {
    const member = player.server.player(playerId);
    return member ? [{ recordId, hurt, playerInfo: cardOf(member), rolelist: roles }] : [];
  });
}
