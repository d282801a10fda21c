import { seasons } from '#server/features/bosses/demonBoss/season';
import { ownSeason } from '#server/features/bosses/demonBoss/state';
import type { Player } from '#server/frame/Player';
import type { Hints } from '../Hints';

function endFights(player: Player): object {
  const { server } = player;
  server.calendar.moveAhead(Math.max(0, seasons.current(player)!.timeOf('prizes') - server.now()) + 1000);
  return {};
}

export const hints: Hints = {
  fair: {
    DemonRankPrizeRequest: endFights,
    DemonDamagePrizeRequest(player) {
      ownSeason(player).hasRankPrize = true;
      return endFights(player);
    },
  },
};
