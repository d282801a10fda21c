import type { Hints } from '../Hints';

export const hints: Hints = {
  fair: {
    MiniGamePassStage: () => ({ stageId: 5, skip: false }),
    MiniGameGetStageProgressReward: () => ({ rewardIds: [11] }),
  },
};
