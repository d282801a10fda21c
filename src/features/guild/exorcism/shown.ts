import { dal } from '#core/dal';
import type { ExorcismMemberInfo } from '#protocol/exorcism';
import type { HeadParams } from '#ui/people/PlayerHead';

export const headOf = ({ playerId, icon, useFrame, level }: ExorcismMemberInfo): HeadParams => ({
  playerId,
  useIcon: icon,
  useFrame,
  level,
});

/** By how many places the guild has risen since the player last looked; below 0 for a fall. */
export function placesRisen(): number {
  const change = dal.exorcism.getRankChange();
  if (!change) return 0;
  return change.isUp ? change.rank : -change.rank;
}
