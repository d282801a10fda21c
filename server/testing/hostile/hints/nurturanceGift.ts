import { goods } from '#core/text/rewards';
import { haveBought } from '#server/features/shop/purchases/haveBought';
import { PACK } from '#server/features/shop/purchases/packs';
import { gain } from '#server/owned/things';
import type { Hints } from '../Hints';

const RAFFLE = 40;

export const hints: Hints = {
  fair: {
    GetIntegralGiftReward(player) {
      haveBought(player, PACK, 2);
      return { rewardId: 1 };
    },
    LimitTaskRecruitReq(player) {
      gain(player, [goods(player.server.content.limitTaskOpenTpl.getTpl(RAFFLE).param())]);
      return { openId: RAFFLE };
    },
  },
};
