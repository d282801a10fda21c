import { CROSS_TOURNAMENT_TEAMS, TOURNAMENT_TEAMS } from '#battle/rules/teams';
import { lineUps } from '#server/features/roles/lineUps';
import type { Player } from '#server/frame/Player';
import { playerState } from '#server/frame/state';
import { rolesIn } from '../contest/teams';

const release = playerState('godFightRelease', () => ({ isDone: false }));

/**
 * Until December 31, 2026 the server saved the teams that it had filled for a player, mostly with roles of level 1. This
 * empties teams with such roles once: the next lock fills them again, without saving them. It can be deleted once no
 * stored world is older than that.
 */
export function releaseBeginners(player: Player): void {
  if (release(player).isDone) return;
  release(player).isDone = true;
  for (const type of [...TOURNAMENT_TEAMS, ...CROSS_TOURNAMENT_TEAMS])
    if (rolesIn(player, type).some(({ level }) => level === 1)) delete lineUps(player)[type];
}
