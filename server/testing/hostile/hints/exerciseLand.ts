import { fieldOne, watchUntil } from '#features/guild/exerciseLand/stagings';
import { currentTier } from '#server/features/guild/exerciseLand/tiers';
import type { Hints } from '../Hints';

export const hints: Hints = {
  fair: {
    ExerciseLandFirstFinishPrize: player => ({ layer: currentTier(player) }),
    ExerciseLandChallenge(player) {
      fieldOne(player);
      return { normal: true };
    },
    ExerciseLandFinishShow: player => ({ clientShow: watchUntil(player, 2).wave, choice: 1 }),
  },
  paysAgain: ['ExerciseLandSweepRequest'],
};
