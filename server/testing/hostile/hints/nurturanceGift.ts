import { goods } from '#core/text/rewards';
import { EOtherRechargeType } from '#enums';
import { haveBought } from '#server/features/shop/purchases/haveBought';
import { gain } from '#server/owned/things';
import type { Hints } from '../Hints';

const RAFFLE = 40;

export const hints: Hints = {
  fair: {
    GetIntegralGiftReward(player) {
      haveBought(player, EOtherRechargeType.PACK, 2);
      return { rewardId: 1 };
    },
    LimitTaskRecruitReq(player) {
      gain(player, [goods(player.server.content.limitTaskOpenTpl.getTpl(RAFFLE).param())]);
      return { openId: RAFFLE };
    },
  },
};
