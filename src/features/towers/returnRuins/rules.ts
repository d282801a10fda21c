// What screens, dots and the server agree on.

/** In place of a wave's number, once the last stage is passed. */
export const ALL_PASSED = -1;

/** Where a player stands. */
export interface Position {
  readonly stageId: number;
  /** The one to be fought, from 1. */
  readonly wave: number;
}

/** Below the first stage's id while none is passed. Only this stage can be swept. */
export const lastPassedStage = ({ stageId, wave }: Position): number => (wave < 0 ? stageId : stageId - 1);

export const isPassed = (stageId: number, position: Position): boolean => stageId <= lastPassedStage(position);

export function wavesWon(stageId: number, waves: number, position: Position): number {
  if (isPassed(stageId, position)) return waves;
  return stageId === position.stageId ? Math.min(position.wave - 1, waves) : 0;
}

export const formerPrice = (price: number, percentOff: number): number =>
  Math.floor((price * 100) / (100 - percentOff));
