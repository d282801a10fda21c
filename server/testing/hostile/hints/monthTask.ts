import { resource } from '#core/text/rewards';
import { EHeadResType } from '#enums';
import { choose } from '#server/features/welfare/monthTask';
import { gain } from '#server/owned/things';
import { finishMonth } from '#server/progress/steps/tasks';
import type { Hints } from '../Hints';

export const hints: Hints = {
  fair: {
    MonthTaskGetSelectReward(player) {
      finishMonth(player);
      return { id: choose(player, 1, 1).id };
    },
    MonthTaskBuySelectReward(player) {
      gain(player, [resource(EHeadResType.LING_SHI, 5000)]);
      return { id: choose(player, 2, 1).id };
    },
  },
};
