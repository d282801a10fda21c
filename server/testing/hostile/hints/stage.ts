import { earnedChests } from '#server/features/stage/chests';
import { nextRow } from '#server/features/stage/progress';
import type { Hints } from '../Hints';

export const hints: Hints = {
  fair: {
    UpdateExperienceEventRequest: player => ({ objectId: nextRow(player)!.stageid() }),
    GetTargetRewardRequest: player => ({ id: [earnedChests(player).at(-1)!.id()] }),
  },
  unanswered: ['GetTargetRewardRequest'],
};
