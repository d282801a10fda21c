import { Trigger } from '#content/ids';
import { WealType } from '#enums';
import { MissionService } from '#protocol/mission';
import type { Player } from '../frame/Player';
import type { TaskList } from './TaskList';
import { TaskSheet } from './TaskSheet';

export const taskListsOf = ({ server }: Player): TaskList[] =>
  server.features.flatMap(({ taskLists = [] }) => taskLists);

function groupOf(player: Player, list: TaskList) {
  const sheet = new TaskSheet(player, list);
  return { type: list.kind, tasks: sheet.tasks.map(task => sheet.infoOf(task)) };
}

/** For a change that is no deed and no claim: a new season, a grade, an `amount` of the list's own. */
export function pushTasks(player: Player, list: TaskList): void {
  // `isHere` would leave out players who are just coming back: they do not count as here yet.
  if (!player.isComputerRun) player.service(MissionService).PushTasks(groupOf(player, list));
}

export function pushAllTasks(player: Player): void {
  player.service(MissionService).PushAllTaskInfo({ tasks: taskListsOf(player).map(list => groupOf(player, list)) });
}

/** Pushes the tasks that a deed has moved, and those that count them. */
export function pushMovedTasks(player: Player, trigger: number): void {
  if (!player.isHere) return;
  for (const list of taskListsOf(player)) {
    const sheet = new TaskSheet(player, list);
    const counting = (counted: number) =>
      sheet.tasks.filter(task => task.trigger === counted && sheet.statusOf(task) !== WealType.HAS_ACQUIRE);
    const moved = counting(trigger);
    if (moved.length === 0) continue;
    const tasks = [...moved, ...counting(Trigger.OTHER_TASKS)].map(task => sheet.infoOf(task));
    player.service(MissionService).PushTasks({ type: list.kind, tasks });
  }
}
