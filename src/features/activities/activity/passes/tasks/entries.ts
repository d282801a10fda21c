import { dal } from '#core/dal';
import { FunctionOpenConditionDetection } from '#core/opening/FunctionOpenConditionDetection';
import { Locale } from '#core/text/Locale';
import { WealType } from '#enums';
import { Navigator } from '#ui/kit/nav';
import type { TaskEntry } from '#ui/tasks';
import { activityTaskEntry } from '../../lists';
import type { PassTask } from './order';

const HARDEST = 3;

/** The entry of a task. No task in these lists waits for another, so `NOT_OPEN` only means that it is unfinished. */
function entryOf(task: PassTask): TaskEntry {
  return { ...activityTaskEntry(task), status: task.status === WealType.NOT_OPEN ? WealType.UNFINISHED : task.status };
}

/** Locked while the place where it is done is closed to the player. */
export function passTaskEntry(task: PassTask): TaskEntry {
  const jump = task.row.jumpPath();
  const way = jump === 0 ? undefined : dal.tploader.resWayInfoTpl.getResWayInfoTpl(jump);
  const verdict = way && FunctionOpenConditionDetection(way.functionId(), true);
  if (!verdict || verdict.isOpen) return entryOf(task);
  return { ...entryOf(task), status: WealType.NOT_OPEN, note: verdict.message, isDimmed: true };
}

export function challengeEntry(task: PassTask): TaskEntry {
  const grade = Math.min(task.row.difficulty(), HARDEST);
  return { ...passTaskEntry(task), name: grade > 0 ? Locale(`passport.difficulty.${grade}`) : '' };
}

/** `onGone` is called once "go" has opened its window. */
export function advanceEntry(task: PassTask, onGone: () => void): TaskEntry {
  const jump = task.row.jumpPath();
  return { ...entryOf(task), go: jump === 0 ? undefined : () => Navigator.openSystem(jump, onGone) };
}
