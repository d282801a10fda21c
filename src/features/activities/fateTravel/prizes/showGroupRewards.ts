import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import type { RewardRow } from '#ui/items/RewardRow';
import { stageIdOf } from '../stages';

function showLine(icons: RewardRow, row: tpl.FateTravelRewardTpl | undefined, locked: boolean): void {
  icons.show(row ? elements(row, 'reward') : [], { hadDraw: dal.fateTravel.isDrawn(row), locked });
}

/** The two rewards of a task group, marked as drawn or locked. */
export function showGroupRewards(groupId: number, normalIcons: RewardRow, advancedIcons: RewardRow): void {
  const [normal, advanced] = dal.tploader.fateTravelReward.getTaskGroupList(groupId);
  showLine(normalIcons, normal, false);
  showLine(advancedIcons, advanced, !dal.fateTravel.isAdvanceActive(stageIdOf(groupId)));
}
