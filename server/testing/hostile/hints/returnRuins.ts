import { descent } from '#server/features/towers/returnRuins/state';
import { offerBuffs } from '#server/features/towers/run';
import type { Hints } from '../Hints';

export const hints: Hints = {
  fair: {
    ReturnRuinsSelect(player) {
      const { run } = descent(player);
      offerBuffs(player.server, run);
      return { id: run.offer[0] };
    },
    ReturnRuinsBuyGood: player => ({ id: descent(player).goods[0].id, num: 1 }),
    ReturnRuinsGetFirstReward: player => ({ stageIds: [descent(player).stageId - 1] }),
  },
  // With `skip`, each wins the next wave.
  paysAgain: ['ReturnRuinsStartFight'],
};
