import { beginEvent, eventsToCome } from '#server/features/welfare/nurturanceGift/events';
import { LATE_STAGE, type Step } from '../Progress';

/** Every limited event runs, also those of a later day. No limited gift waits: it would come up by itself. */
export const nurturanceGift: Step = (player, { stage }) => {
  if (stage < LATE_STAGE) return;
  for (const event of eventsToCome(player)) beginEvent(player, event);
};
