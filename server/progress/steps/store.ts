import { EWeekMonthGiftType } from '#enums';
import { countPurchase } from '#server/features/shop/storeGifts';
import { LATE_STAGE, type Step } from '../Progress';

/** Has long taken the free gifts for newcomers, and has paid no money. */
export const store: Step = (player, { stage }) => {
  if (stage < LATE_STAGE) return;
  const gifts = player.server.content.weekMonthGiftTpl.getTpl(EWeekMonthGiftType.Rookie);
  for (const gift of gifts) if (gift.rechargeId() === 0) countPurchase(player, gift);
};
