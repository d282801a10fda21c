import { novice } from '#server/features/welfare/noviceSign';
import { MINUTE } from '#server/frame/days';
import type { Hints } from '../Hints';

export const hints: Hints = {
  fair: {
    NoviceSignGetTimeReward(player) {
      Object.assign(novice(player), { online: 5 * MINUTE, timeRewardIds: [] });
      return {};
    },
  },
};
