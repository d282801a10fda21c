import { MINUTE } from '#core/time/units';
import { UserService } from '#protocol/user';
import type { Player } from '../frame/Player';
import { type Frame, frames, newFrame } from './heads';
import { frameInUse } from './record';

/**
 * Whether the player still has a frame. One that has just ended counts, too, since a day's frame ends in the very
 * minute in which it is won again.
 */
const isHeld = (player: Player, { endTime }: Frame): boolean => endTime === 0 || endTime + MINUTE > player.server.now();

/** Gives a frame. If the player has it already, its time begins anew, and it does not count as new. */
export function gainFrame(player: Player, id: number): void {
  const known = frames(player);
  const before = known.find(one => one.id === id);
  const frame = newFrame(player, id);
  if (!before) known.push(frame);
  else known[known.indexOf(before)] = isHeld(player, before) ? { ...frame, createTime: before.createTime } : frame;
  const user = player.service(UserService);
  user.UpdateFramesMsg({ infos: known.filter(one => one.id === id) });
  // Whoever wore it until it ran out has it on again.
  user.UpdateFramesSuccessMsg({ id: frameInUse(player) });
}
