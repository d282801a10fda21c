import { WealType } from '#enums';

interface HasState {
  readonly status: WealType;
}

const ORDER = [WealType.FINISHED, WealType.UNFINISHED, WealType.NOT_OPEN, WealType.HAS_ACQUIRE];

/** Sorts claimable, open, locked, claimed; equal ones keep their order. */
export const byTaskState = (a: HasState, b: HasState): number => ORDER.indexOf(a.status) - ORDER.indexOf(b.status);

/** The state of a goal of which the server tells only whether it was claimed. */
export function goalStatus(isReached: boolean, isClaimed: boolean): WealType {
  if (isClaimed) return WealType.HAS_ACQUIRE;
  return isReached ? WealType.FINISHED : WealType.UNFINISHED;
}

/** Claimable or claimed. */
export const isFinished = ({ status }: HasState): boolean => status >= WealType.FINISHED;

/** How the icon of a task's prize is marked. */
export const iconStatusOf = ({ status }: HasState) => ({
  canDraw: status === WealType.FINISHED,
  hadDraw: status === WealType.HAS_ACQUIRE,
});

/** Sorts the claimed ones to the end; all others keep their order. */
export const claimedLast = (a: HasState, b: HasState): number =>
  Number(a.status === WealType.HAS_ACQUIRE) - Number(b.status === WealType.HAS_ACQUIRE);
