import { Trigger } from '#content/ids';
import { EFunctionOpenId } from '#enums';
import { drawFateRewards, fateTasks } from '#server/features/activities/fateTravel';
import type { Player } from '#server/frame/Player';
import { countDeed, deedsOf, reachDeed } from '#server/rules/deeds';
import { isOpen } from '#server/rules/opening';
import { claimTasks } from '#server/tasks/claim';
import { LATE_STAGE, type Step } from '../Progress';

const REACHED: readonly number[] = [
  Trigger.STAGE,
  Trigger.PLAYER_LEVEL,
  Trigger.HIGHEST_ROLE_LEVEL,
  Trigger.ROLES_OF_QUALITY,
];

/** Does what is missing of the tasks of a group that is open, and claims them. */
export function claimOut(player: Player, groupId: number): void {
  for (const row of player.server.content.fateTravelTask.getTaskListForTaskGroupID(groupId)) {
    const [trigger, target, about] = [row.triggerType(), row.targetValue(), row.conition() || undefined];
    if (REACHED.includes(trigger)) reachDeed(player, trigger, target, about);
    else countDeed(player, trigger, Math.max(target - deedsOf(player, trigger, { about }), 0), about);
    claimTasks(player, fateTasks, [row.id()]);
  }
}

/** Has the first task group behind, and its free reward. */
export const fateTravel: Step = (player, { stage }) => {
  const [free] = player.server.content.fateTravelReward.getTaskGroupList(0);
  if (stage < LATE_STAGE || !free || !isOpen(player, EFunctionOpenId.FATE_TRAVEL)) return;
  claimOut(player, 0);
  drawFateRewards(player, [free.id()]);
};
