import { EOtherRechargeType } from '#enums';
import { haveBought } from '#server/features/shop/purchases/haveBought';
import type { Hints } from '../Hints';

export const hints: Hints = {
  fair: {
    PayGiftGetReward(player) {
      haveBought(player, EOtherRechargeType.PACK, 2);
      return { giftId: 2 };
    },
  },
};
