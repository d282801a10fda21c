import { claimOut } from '#server/progress/steps/fateTravel';
import type { Hints } from '../Hints';

/** Where the veteran stands. */
const GROUP = 1;

export const hints: Hints = {
  fair: {
    GetFateTravelRewards(player) {
      claimOut(player, GROUP);
      return { rewardIds: [player.server.content.fateTravelReward.getTaskGroupList(GROUP)[0].id()] };
    },
  },
};
