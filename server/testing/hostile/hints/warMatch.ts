import { fall } from '#server/features/leagueWar/match/armies';
import { field } from '#server/features/leagueWar/match/field';
import { march } from '#server/features/leagueWar/match/marches';
import { foesOf, placeArmy, putInMatch, siteNear } from '#server/features/leagueWar/match/testing';
import type { Player } from '#server/frame/Player';
import type { Hints } from '../Hints';

/** With the map open, and a free farm near. */
function onMap(player: Player) {
  const war = putInMatch(player, { isCalm: true });
  war.match.watcherIds.push(player.id);
  const army = war.army(player.id)!;
  const farm = siteNear(player, 'farm');
  return { war, army, farm, path: field().road(field().site(army.at), farm).path };
}

/** For a request without fields. */
const after = (prepare: (scene: ReturnType<typeof onMap>, player: Player) => void) => (player: Player) => {
  prepare(onMap(player), player);
  return {};
};

const justOnMap = after(() => {});

export const hints: Hints = {
  fair: {
    LeagueHegemonyStageInfoRequest: justOnMap,
    LeagueHegemonyStageLeaveRequest: justOnMap,
    LeagueHegemonyFormationFinishRequest: justOnMap,
    LeagueHegemonyStageAutoAttackBuildRequest: justOnMap,
    LeagueHegemonyStageBattleReportRequest: justOnMap,
    LeagueHegemonyStageFastMovingRequest: after(({ war, army, farm, path }) => march(war, army, farm, path)),
    LeagueHegemonyStageAttackBuildRequest: after(({ farm }, player) => placeArmy(player, player.id, farm)),
    LeagueHegemonyStageBuyLifeRequest: after(({ war, army }) => fall(war, army)),
    LeagueHegemonyStagePointDetailRequest: player => ({ pointId: onMap(player).farm.id }),
    LeagueHegemonyStageReportDetailRequest: player => ({ playerId: onMap(player).army.id }),
    LeagueHegemonyStageMoveRequest(player) {
      const { farm, path } = onMap(player);
      return { pointId: farm.id, path };
    },
    LeagueHegemonyStageAttackOtherRequest(player) {
      const { farm } = onMap(player);
      placeArmy(player, player.id, farm);
      return { playerId: placeArmy(player, foesOf(player)[0].id, farm).id };
    },
  },
  unanswered: ['LeagueHegemonyStageLeaveRequest'],
};
