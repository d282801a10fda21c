import { EFormationType } from '#enums';
import { savedLineUp, saveLineUp } from '#server/features/roles/lineUps';
import { currentStage } from '#server/features/towers/reclaim/progress';
import type { Hints } from '../Hints';

export const hints: Hints = {
  fair: {
    ReclaimChallenge(player) {
      saveLineUp(player, { ...savedLineUp(player, EFormationType.MAIN), type: EFormationType.RECLAIM });
      return { stageId: currentStage(player) };
    },
  },
  paysAgain: ['ReclaimCollectReq'],
};
