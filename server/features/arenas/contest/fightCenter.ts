import { ArenaService } from '#protocol/arena';
import type { Feature } from '#server/frame/Feature';
import type { Player } from '#server/frame/Player';
import { cardOf } from '#server/people/cards';
import type { RankList } from '#server/ranks/RankList';

/** For a mode's entry: the own place and the leader of its list. */
export function standingIn(player: Player, list: RankList) {
  const [best] = list.scores(list.boardOf(player));
  const leader = best && player.server.player(best.id);
  return { selfRank: list.placeOf(player), first: leader && cardOf(leader) };
}

export function pushFightCenter(player: Player): void {
  const activities = player.server.features.flatMap(feature => feature.contest?.(player) ?? []);
  player.service(ArenaService).FightCenterResp({ activities });
}

/** Tells how the contests stand. Each mode gives its entry in `contest`. */
export const fightCenter: Feature = {
  serve(player) {
    const push = () => pushFightCenter(player);
    player.service(ArenaService).on('FightCenterRequest', push);
    return push;
  },
};
