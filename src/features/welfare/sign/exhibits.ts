import type { Exhibits } from '#gallery/Exhibit';
import { signIn } from '#server/features/welfare/sign';
import { haveSigned } from '#server/progress/steps/sign';

/** The window as the veteran finds it needs no entry. These are its other states. */
export const exhibits: Exhibits = {
  SignDone: { prepare: signIn, taps: ['Side_SIGNIN'] },
  SignLastRound: { prepare: player => haveSigned(player, 160), taps: ['Side_SIGNIN'] },
};
