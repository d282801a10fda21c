import { guideSteps } from '#enums';
import { finishGuideSteps } from '../../features/main/guide';
import type { Step } from '../Progress';

/**
 * Ends the guide for players who have it behind them. Tours, hints and lessons end with it, so that none of them gets
 * in the way of a test.
 */
export const guide: Step = (player, { hasEndedGuide }) => {
  if (hasEndedGuide) finishGuideSteps(player, guideSteps);
};
