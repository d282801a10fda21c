import { ErrorCode, WealType } from '#enums';
import type { Player } from '../frame/Player';
import { allow } from '../frame/Refusal';
import { reward } from '../owned/things';
import { allowOpen } from '../rules/opening';
import { pushTasks } from './push';
import type { Task, TaskList } from './TaskList';
import { TaskSheet } from './TaskSheet';

function take(sheet: TaskSheet, id: number): Task {
  const task = sheet.find(id);
  allow(task !== undefined, ErrorCode.ERROR_PARAMETER);
  const status = sheet.statusOf(task);
  allow(status !== WealType.HAS_ACQUIRE, ErrorCode.REWARD_RECEIVE);
  allow(status === WealType.FINISHED, ErrorCode.CONDITIONS_NOT_MET);
  sheet.markClaimed(task);
  return task;
}

/** Pays them in one popup, or refuses all. */
export function claimTasks(player: Player, list: TaskList, ids: readonly number[]): void {
  if (list.functionId) allowOpen(player, list.functionId);
  allow(ids.length > 0, ErrorCode.ERROR_PARAMETER);
  const sheet = new TaskSheet(player, list);
  const tasks = ids.map(id => take(sheet, id));
  const things = tasks.flatMap(({ rewards }) => rewards);
  if (things.length > 0) reward(player, things);
  for (const task of tasks) list.onClaim?.(player, task);
  pushTasks(player, list);
}

export function claimableIds(player: Player, list: TaskList): number[] {
  const sheet = new TaskSheet(player, list);
  return sheet.tasks.filter(task => sheet.statusOf(task) === WealType.FINISHED).map(({ id }) => id);
}

/** What is claimable now; boxes and next steps that this opens wait for a tap of their own. */
export function claimAllTasks(player: Player, list: TaskList): void {
  const ids = claimableIds(player, list);
  allow(ids.length > 0, ErrorCode.NOT_RECEIVE_REWARD);
  claimTasks(player, list, ids);
}
