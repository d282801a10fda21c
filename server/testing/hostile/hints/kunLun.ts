import { afterFighting, haveOpened } from '#features/guild/kunLun/stagings';
import type { Hints } from '../Hints';

export const hints: Hints = {
  fair: {
    KunlunBossBattleRequest(player) {
      haveOpened(player);
      return { skip: true };
    },
    KunlunBossRewardRequest(player) {
      afterFighting(player);
      return {};
    },
  },
};
