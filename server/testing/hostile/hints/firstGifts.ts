import { EOtherRechargeType } from '#enums';
import { haveBought } from '#server/features/shop/purchases/haveBought';
import type { Hints } from '../Hints';

export const hints: Hints = {
  fair: {
    FirstPaySign(player) {
      haveBought(player, EOtherRechargeType.FIRST_RECHARGE, 2);
      return { giftId: 2, days: 1 };
    },
  },
};
