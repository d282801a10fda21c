import { UserService } from '#protocol/user';
import type { Player } from '../frame/Player';
import { playerState } from '../frame/state';

interface Title {
  readonly designationId: number;
  /** -1 never ends. */
  readonly endTime: number;
}

const titles = playerState('titles', (player): Title[] => {
  const rows = player.server.content.table('designation').entries;
  return rows.filter(row => row.gainType() === 0).map(row => newTitle(player, row.titleID()));
});

function newTitle({ server }: Player, designationId: number): Title {
  const seconds = server.content.table('designation').find(designationId)?.time() ?? 0;
  return { designationId, endTime: seconds === 0 ? -1 : server.now() + seconds * 1000 };
}

/** The titles that have not expired. */
export const ownTitles = (player: Player): Title[] =>
  titles(player).filter(({ endTime }) => endTime === -1 || endTime > player.server.now());

/** A title that the player has already lasts anew. */
export function gainTitle(player: Player, designationId: number): void {
  const known = titles(player);
  const place = known.findIndex(title => title.designationId === designationId);
  known[place < 0 ? known.length : place] = newTitle(player, designationId);
  player.service(UserService).GetMyDesignationResponse({ infos: ownTitles(player) });
}
