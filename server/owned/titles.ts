import { inMilliseconds } from '#core/time/units';
import { UserService } from '#protocol/user';
import type { Player } from '../frame/Player';
import { playerState } from '../frame/state';

interface Title {
  readonly designationId: number;
  /** -1 never ends. */
  readonly endTime: number;
}

const titles = playerState('titles', (player): Title[] => {
  const { designationTpl } = player.server.content;
  const free = designationTpl
    .getDesignationList()
    .filter(id => designationTpl.getDesignationById(id)?.gainType() === 0);
  return free.map(id => newTitle(player, id));
});

function newTitle({ server }: Player, designationId: number): Title {
  const time = inMilliseconds(server.content.designationTpl.getDesignationById(designationId)?.time() ?? 0);
  return { designationId, endTime: time === 0 ? -1 : server.now() + time };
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

/** For a title that goes with a place or a post. */
export function loseTitle(player: Player, designationId: number): void {
  const known = titles(player);
  const place = known.findIndex(title => title.designationId === designationId);
  if (place < 0) return;
  known.splice(place, 1);
  player.service(UserService).GetMyDesignationResponse({ infos: ownTitles(player) });
}
