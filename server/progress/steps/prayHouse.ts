import { Item } from '#content/ids';
import { goods } from '#core/text/rewards';
import { gain } from '#server/owned/things';
import { LATE_STAGE, type Step } from '../Progress';

/** Has incense left for each of the three bowls. */
export const prayHouse: Step = (player, { stage }) => {
  if (stage < LATE_STAGE) return;
  gain(player, [
    goods(Item.ACTIVITY_TICKET, 14),
    goods(Item.FINE_ACTIVITY_TICKET, 6),
    goods(Item.GREAT_ACTIVITY_TICKET),
  ]);
};
