import { dal } from '#core/dal';

/** In the war the player's league is the guild. 0 is nobody's side. */
export const isOwnSide = (leagueId: number): boolean => leagueId !== 0 && leagueId === dal.guild.myGuildInfo?.guildId;
