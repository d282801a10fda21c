import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { Locale, LocaleDesc } from '#core/text/Locale';
import { WealType } from '#enums';
import type { ActTaskInfo } from '#protocol/actTask';
import { type TaskEntry, Tasks } from '#ui/tasks';
import { listPanel } from '../frame/ListPanel';
import type { Base_ActivityInfo } from '../records';

export interface TaskListLook {
  readonly module: number;
  /** Whether progress counts from the goal of the step before. Otherwise the full amount shows. */
  readonly countsFromStepBefore?: boolean;
  readonly redPointKey?: (taskId: number) => string;
}

/** A task of any activity, as its row shows it. */
export function activityTaskEntry({ id, amount, target, status }: ActTaskInfo): TaskEntry {
  const row = dal.tploader.guiGuFreelyTaskTpl.getTpl(id);
  return {
    title: LocaleDesc(row.desc()),
    amount,
    target,
    status,
    rewards: elements(row, 'rewards'),
    claim: () => dal.activityTask.onGetActTaskReward(row.activityId(), [id]),
    go: row.jumpPath() || undefined,
  };
}

/** How many steps of a task's group are done. */
export function groupProgressText({ taskList }: Base_ActivityInfo, group: number): string {
  const { finishNum, totalNum } = dal.mission.getMissionFinishNum(taskList, group);
  return `${Locale('smeltMedal_task_progressTips')}: ${finishNum}/${totalNum}`;
}

const rankOf = ({ status }: ActTaskInfo): number => (status === WealType.FINISHED ? -1 : status);

/** One task of each group, the claimable ones first. */
export function groupedTasks(record: Base_ActivityInfo, look: TaskListLook): TaskEntry[] {
  const { guiGuFreelyTaskTpl: rows } = dal.tploader;
  const tasks = dal.mission.getActivityGroupTaskList(record.tasksOf(look.module));
  tasks.sort((a, b) => rankOf(a) - rankOf(b) || a.id - b.id);
  return tasks.map(task => {
    const group = rows.getTpl(task.id).group();
    const before = look.countsFromStepBefore ? rows.getGroupLastTask(record.actId, look.module, group, task.id) : null;
    const start = before?.triggerValue() ?? 0;
    return {
      ...activityTaskEntry(task),
      amount: task.amount - start,
      target: task.target - start,
      note: groupProgressText(record, group),
      redPointKey: look.redPointKey?.(task.id),
    };
  });
}

export const taskPanel = (look: TaskListLook) =>
  listPanel(
    record => groupedTasks(record, look),
    list => <Tasks bind={list} />,
  );
