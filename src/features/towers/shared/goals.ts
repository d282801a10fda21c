import { WealType } from '#enums';
import { taskRowOfWidth } from '#ui/tasks';

/** A box or an achievement in a wide popup. */
export const goalRow = taskRowOfWidth(516);

export function goalStatus(isReached: boolean, isClaimed: boolean): WealType {
  if (isClaimed) return WealType.HAS_ACQUIRE;
  return isReached ? WealType.FINISHED : WealType.UNFINISHED;
}
