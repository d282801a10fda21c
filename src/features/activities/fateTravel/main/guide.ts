import { dal } from '#core/dal';
import { ENoviceStepType } from '#enums';
import { guideSpot } from '#ui/guide';
import type { TaskRow } from '#ui/tasks';
import type { FateTravelMainPanel } from './FateTravelMainPanel';

const STEP = ENoviceStepType.FUNCTION_FATE_TRAVEL;
const GUIDED_GROUP = 0;

/** The guide leads through the first task group: to each task that can be claimed, and then to the group's reward. */
export function markGuideSpots(panel: FateTravelMainPanel): void {
  guideSpot(panel, 'fateClaim', () => {
    const button = panel.taskList.getCellItem<TaskRow>(0)?.buttons.btnGet;
    return button?.active && button;
  });
  guideSpot(panel, 'fateReward', () => dal.fateTravel.isClaimedOut(GUIDED_GROUP) && panel.operationBtn.node);
}

/** Skips the guide for a player who is further on, or who has to do something else first. */
export function skipGuideIfInVain(): void {
  const { fateTravel, guide } = dal;
  if (!guide.isNeedGuide(STEP) || !fateTravel.knowsTasks(GUIDED_GROUP)) return;
  const hasWork = fateTravel.hasClaimableTask(GUIDED_GROUP) || fateTravel.isClaimedOut(GUIDED_GROUP);
  if (!hasWork || fateTravel.getCurrentTaskGroupID() !== GUIDED_GROUP) guide.skipGuideUpdateRequest(STEP);
}
