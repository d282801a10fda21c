import { makeFighter } from '../features/roles/fighter';
import type { Side } from '../fights/Side';
import { sideOf, unitOf } from '../fights/sides';
import type { Player } from '../frame/Player';
import { personOf, reachOf } from './computerRun';
import { populationOf } from './Population';

/** The teams of a computer-run player, the best first: as they are, or as they were at an earlier stage. */
export function teamsOfComputerRun(player: Player, atStage = Infinity, most?: number): Side[] {
  const population = populationOf(player);
  const reach = Math.min(atStage, reachOf(player));
  return population.teams(personOf(player), reach, most).map(team => {
    const fighters = team.map(role =>
      makeFighter(player.server.content, { ...role, instanceId: role.id }, [population.outfit(role.outline, reach)]),
    );
    return sideOf(fighters, unitOf(player));
  });
}
