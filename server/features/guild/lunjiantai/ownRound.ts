import { playerState } from '#server/frame/state';

export const newRound = () => ({
  attacks: 0,
  score: 0,
  /** Instance ids of the roles that fell in the player's attacks. */
  fallenRoles: [] as number[],
  /** The row of the result's prize: set when the battle ends, for who has scored. */
  resultId: 0,
  isResultClaimed: false,
  isProgressClaimed: false,
});

/** Stays with a player who changes guild. It begins anew with each round, once its prizes have been mailed. */
export const ownRound = playerState('swordPlatform', newRound);
