import { EFormationType } from '#enums';
import { savedLineUp, saveLineUp } from '#server/features/roles/lineUps';
import { currentStage } from '#server/features/towers/reclaim/progress';
import type { Hints } from '../Hints';

export const hints: Hints = {
  fair: {
    ReclaimChallenge(player) {
      saveLineUp(player, { ...savedLineUp(player, EFormationType.type_0), type: EFormationType.TYPE98 });
      return { stageId: currentStage(player) };
    },
  },
  repeatable: ['ReclaimCollectReq'],
};
