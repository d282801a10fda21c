import { beginEvent, hasRoom, runningEvent } from '#server/features/welfare/nurturanceGift/events';
import { LATE_STAGE, type Step } from '../Progress';

/** Every limited event runs, also those of a later day. No limited gift waits: it would come up by itself. */
export const nurturanceGift: Step = (player, { stage }) => {
  if (stage < LATE_STAGE) return;
  for (const event of player.server.content.limitTaskOpenTpl.getList()) {
    if (!runningEvent(player, event.id()) && hasRoom(player, event)) beginEvent(player, event);
  }
};
