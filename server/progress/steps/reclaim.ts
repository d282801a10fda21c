import { EFunctionOpenId } from '#enums';
import { STARS } from '#features/towers/reclaim/rules';
import { earnStars } from '#server/features/towers/reclaim/progress';
import { isOpen } from '#server/rules/opening';
import type { Step } from '../Progress';

const STAGES_WON = 14;
/** In one of this many stages, the star for the right line-up is missing. */
const MISSED_EVERY = 4;

/** Is in the second chapter, with stars still to fetch. The boxes and today's collection wait. */
export const reclaim: Step = player => {
  if (!isOpen(player, EFunctionOpenId.RECLAIM)) return;
  for (const stage of player.server.content.reclaimStageDataTpl.getAllStages().slice(0, STAGES_WON)) {
    earnStars(player, stage.id(), stage.id() % MISSED_EVERY === 0 ? [1, 3] : STARS);
  }
};
