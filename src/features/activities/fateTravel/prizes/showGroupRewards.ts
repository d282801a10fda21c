import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import type { RewardRow } from '#ui/items/RewardRow';

function showLine(icons: RewardRow, row: tpl.FateTravelRewardTpl | undefined, locked: boolean): void {
  const hadDraw = dal.fateTravel.isDrawn(row);
  const canDraw = row !== undefined && !hadDraw && !locked && dal.fateTravel.isClaimedOut(row.taskGroupID());
  icons.show(row ? elements(row, 'reward') : [], { canDraw, hadDraw, locked });
}

/** The two rewards of a task group, marked as due, drawn or locked. */
export function showGroupRewards(groupId: number, normalIcons: RewardRow, advancedIcons: RewardRow): void {
  const { fateTravel, tploader } = dal;
  const [normal, advanced] = tploader.fateTravelReward.getTaskGroupList(groupId);
  showLine(normalIcons, normal, false);
  showLine(advancedIcons, advanced, !fateTravel.isAdvanceActive(fateTravel.stageIdOf(groupId)));
}
