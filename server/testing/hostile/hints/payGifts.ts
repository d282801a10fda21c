import { haveBought } from '#server/features/shop/purchases/haveBought';
import { PACK } from '#server/features/shop/purchases/packs';
import type { Hints } from '../Hints';

export const hints: Hints = {
  fair: {
    PayGiftGetReward(player) {
      haveBought(player, PACK, 2);
      return { giftId: 2 };
    },
  },
};
