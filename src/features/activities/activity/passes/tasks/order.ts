import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { WealType } from '#enums';
import type { ActTaskInfo } from '#protocol/actTask';
import type { Base_ActivityInfo } from '../../records';

const { FINISHED, HAS_ACQUIRE, UNFINISHED } = WealType;

/** A task's row with its state. */
export interface PassTask extends ActTaskInfo {
  readonly row: tpl.GuiGuFreelyTask;
}

/** All of one list. What the server has not named is not begun. */
export const passTasks = (record: Base_ActivityInfo, module: number): PassTask[] =>
  dal.tploader.guiGuFreelyTaskTpl.getTaskListForTypeActivityId(record.actId, module).map(row => {
    const notBegun = { id: row.taskId(), amount: 0, target: row.triggerValue(), status: UNFINISHED };
    return { ...notBegun, ...record.getTaskInfoById(row.taskId()), row };
  });

/** The start of each chain, and whatever follows a task that is claimed. */
export function walkChains(tasks: readonly PassTask[], beforeId = 0): PassTask[] {
  return tasks
    .filter(({ row }) => row.beforeId() === beforeId)
    .flatMap(task => [task, ...(task.status === HAS_ACQUIRE ? walkChains(tasks, task.id) : [])]);
}

type Weights = Record<'claimable' | 'open' | 'claimed', number>;

const weigh = ({ status }: PassTask, { claimable, open, claimed }: Weights): number =>
  status === FINISHED ? claimable : status === HAS_ACQUIRE ? claimed : open;

const by = (key: (task: PassTask) => number) => (a: PassTask, b: PassTask) => key(a) + a.id - (key(b) + b.id);

export const claimableFirst = by(task => weigh(task, { claimable: 0, open: 10_000, claimed: 20_000 }));

export const byDifficulty = by(
  task => task.row.difficulty() * weigh(task, { claimable: 1, open: 1000, claimed: 10_000 }),
);

/** For tasks that pay by themselves. */
export const unfinishedFirst = by(task => weigh(task, { claimable: 10_000, open: 0, claimed: 10_000 }));
