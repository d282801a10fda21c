import { EHomeRafflePlunderType } from '#enums';
import { drawPlunder, raffle } from '#server/features/home/mansion/raffle';
import type { Hints } from '../Hints';

export const hints: Hints = {
  fair: {
    GetHomeAchievementReward: () => ({ ids: [1] }),
    UpHomeSkillLv: () => ({ skillId: 2, step: 1 }),
    HomeSelectRafflePlunderReward(player) {
      raffle(player).plunder = drawPlunder(player, EHomeRafflePlunderType.NORMAL_PLUNDER, 1);
      return { indexes: [1, 3] };
    },
  },
  // Each spin is paid with raffle power, which is no thing of the bag.
  paysAgain: ['DoHomeRaffle'],
};
