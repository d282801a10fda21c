import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { TaskEnum, WealType } from '#enums';
import { TaskInfo } from '#protocol/mission';
import { byTaskState, type TaskEntry, taskEntryOf } from '#ui/tasks';

const STARRED_TRIGGER = 1203;

function entryOf(row: tpl.FateTravelTaskTpl, isOpen: boolean): TaskEntry {
  const { amount = 0, status = WealType.UNFINISHED } = dal.mission.getTravelTask(row.id()) ?? {};
  const task = Object.assign(new TaskInfo(), { id: row.id(), type: TaskEnum.FATE, amount, target: row.targetValue() });
  const entry = taskEntryOf(task, row);
  return {
    ...entry,
    name: row.triggerType() === STARRED_TRIGGER ? `★${entry.name}` : entry.name,
    status: isOpen ? status : WealType.NOT_OPEN,
    rewards: entry.rewards.slice(0, 1),
    lockedText: Locale('reward.no.open'),
  };
}

/** Claimable ones first, claimed ones last. Those of a group ahead show their progress and wait. */
export function tasksOfGroup(groupId: number): TaskEntry[] {
  const isOpen = groupId <= dal.fateTravel.getCurrentTaskGroupID();
  return dal.tploader.fateTravelTask
    .getTaskListForTaskGroupID(groupId)
    .toSorted((a, b) => a.id() - b.id())
    .map(row => entryOf(row, isOpen))
    .sort(byTaskState);
}
