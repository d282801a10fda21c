import { dal } from '#core/dal';

export const CHEST_SKELETON = 'spine/ui/box_renwu';

/** A stage's chest is shut, shakes while it waits to be claimed, and stands open afterwards. */
export function chestAnimation(stageId: number): string {
  if (dal.targetRewards.isCanDraw(stageId)) return 'lingqu_5';
  return dal.targetRewards.isAlreadyDraw(stageId) ? 'jin-open' : 'jin-close';
}
