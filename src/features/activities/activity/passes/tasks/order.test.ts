import { expect, test } from 'vitest';
import { loadTables } from '#content/compiler/loadTables';
import { WealType } from '#enums';
import { startEngine } from '#testing';
import { byDifficulty, claimableFirst, type PassTask, unfinishedFirst, walkChains } from './order';

const { UNFINISHED: OPEN, FINISHED, HAS_ACQUIRE: CLAIMED } = WealType;

type Task = [id: number, status: WealType, row?: { beforeId?: number; difficulty?: number }];

async function tasksOf(...tasks: Task[]): Promise<PassTask[]> {
  startEngine();
  const guiGuFreelyTask = tasks.map(([taskId, , row]) => ({ taskId, ...row }));
  const { guiGuFreelyTaskTpl: rows } = await loadTables({ guiGuFreelyTask });
  return tasks.map(([id, status]) => ({ id, status, amount: 0, target: 1, row: rows.getTpl(id) }));
}

const ids = (tasks: readonly PassTask[]) => tasks.map(({ id }) => id);

test('a chain shows what is claimed and one step more, on each of its branches', async () => {
  const tasks = await tasksOf(
    [1, CLAIMED],
    [2, FINISHED, { beforeId: 1 }],
    [3, OPEN, { beforeId: 2 }],
    [4, OPEN, { beforeId: 1 }],
    [5, OPEN],
  );
  expect(ids(walkChains(tasks))).toEqual([1, 2, 4, 5]);
});

test('each list has its order', async () => {
  const tasks = await tasksOf(
    [2, CLAIMED, { difficulty: 1 }],
    [3, OPEN, { difficulty: 2 }],
    [5, OPEN, { difficulty: 1 }],
    [40, FINISHED, { difficulty: 2 }],
  );
  expect(ids(tasks.toSorted(claimableFirst))).toEqual([40, 3, 5, 2]);
  expect(ids(tasks.toSorted(byDifficulty))).toEqual([40, 5, 3, 2]);
  expect(ids(tasks.toSorted(unfinishedFirst))).toEqual([3, 5, 2, 40]);
});
