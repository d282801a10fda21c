import { LeagueHegemonyStageService } from '#protocol/leagueHegemonyStage';
import type { Player } from '#server/frame/Player';
import { armyInfo, buildingInfo, marchInfo } from './messages';
import type { Army } from './state';
import type { War } from './War';

// Only who has the map open hears of the match.

export const lineTo = (player: Player) => player.service(LeagueHegemonyStageService);

export const linesToAll = (war: War) => war.watchers.map(lineTo);

/** Nothing for an army whose player is not looking. */
export function lineToArmy(war: War, army: Army) {
  const player = war.watchers.find(({ id }) => id === army.id);
  return player && lineTo(player);
}

export function tellArmy(war: War, army: Army): void {
  lineToArmy(war, army)?.LeagueHegemonyStagePlayerNotice({ players: armyInfo(war, army) });
}

export function tellMarch(war: War, army: Army): void {
  for (const line of linesToAll(war)) line.LeagueHegemonyStageMove({ moveMsg: marchInfo(army) });
}

export function tellBuilding(war: War, siteId: number, newcomer?: Army): void {
  for (const player of war.watchers) {
    const isMove = player.id === newcomer?.id;
    lineTo(player).LeagueHegemonyStageBuildRefresh({ builds: buildingInfo(war, siteId), isMove });
  }
}
