import { guideSteps } from '#enums';
import { finishGuideSteps } from '../../features/main/guide';
import type { Step } from '../Progress';

/** With tours, hints and lessons, too: none of them gets in the way of a test. */
export const guide: Step = (player, { hasEndedGuide }) => {
  if (hasEndedGuide) finishGuideSteps(player, guideSteps);
};
