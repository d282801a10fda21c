import { dal } from '#core/dal';
import { setAlarm } from '#server/features/leagueWar/match/course';
import { field } from '#server/features/leagueWar/match/field';
import { putInMatch, siteNear } from '#server/features/leagueWar/match/testing';
import { War } from '#server/features/leagueWar/match/War';
import { turn } from '#testing';
import { play } from '#testing/play';
import { openWarMap } from '../scene/testing';

/** The veteran on the open map of a match that has just begun, and in which nobody else moves. */
export async function onTheMap(scene: Parameters<typeof putInMatch>[1] = {}) {
  const { player, server } = await play({
    prepare: player => putInMatch(player, { secondsIn: 1, isCalm: true, ...scene }),
  });
  await openWarMap(turn);
  const inWar = <T>(deed: (war: War) => T): T =>
    server.run(() => {
      const war = War.of(player)!;
      const result = deed(war);
      setAlarm(war);
      return result;
    });
  const camp = inWar(war => field().site(war.army(player.id)!.at));
  return { player, server, inWar, camp, farm: inWar(() => siteNear(player, 'farm')) };
}

export const ownStatus = () => dal.league.selfBattleLeagueData?.selfArmyData;
