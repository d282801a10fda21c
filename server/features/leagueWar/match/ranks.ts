import { ERankType } from '#enums';
import { guildOf, seatOf } from '#server/features/guild/hall/guilds';
import type { Player } from '#server/frame/Player';
import { type Board, RankList, type Score } from '#server/ranks/RankList';
import { latestMatch, type Party } from './state';
import { War } from './War';

// Both lists are read off the guild's latest match, so each match begins with empty ones.

function boardOf(player: Player): Board {
  const guild = guildOf(player);
  return { server: player.server, realm: player.realm, part: guild ? latestMatch(guild).id : 0 };
}

const warOn = ({ server, part = 0 }: Board) => War.find(server, part);

/**
 * Rows with their place as the time of the score. Among equal values the earlier one leads, so the match's own order is
 * kept.
 */
const scoresIn = (rows: (war: War) => Omit<Score, 'time'>[]) => (board: Board) => {
  const war = warOn(board);
  return war?.isLaidOut ? rows(war).map((row, index) => ({ ...row, time: war.match.startTime + index })) : [];
};

const leagueInfo = (party: Party | undefined) => ({ league: party && { ...party, leagueId: party.guildId } });

export const guildRanks = new RankList(ERankType.LEAGUE_WAR, {
  boardOf,
  holderOf: player => seatOf(player).guildId,
  madeUpScores: scoresIn(war => war.rankedParties.map(party => ({ id: party.guildId, value: war.scoreOf(party) }))),
  infoOf: (board, { id }) => leagueInfo(warOn(board)?.party(id)),
});

export const playerRanks = new RankList(ERankType.LEAGUE_WAR_PLAYERS, {
  boardOf,
  madeUpScores: scoresIn(war => war.rankedArmies.map(({ id, deeds }) => ({ id, value: deeds.score }))),
  infoOf(board, { id }) {
    const war = warOn(board);
    return leagueInfo(war?.party(war.army(id)?.guildId ?? 0));
  },
});
