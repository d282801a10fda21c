import { beforeEach, expect, test } from 'vitest';
import { loadTables } from '#content/compiler/loadTables';
import { EEndlessTowerConditionType as Condition, EEndlessTowerLayerSignType as Sign } from '#enums';
import { startEngine } from '#testing';
import { layersOf, lockOf, EEndlessTowerSignLockState as State, unmetCondition } from './rules';

const signs: Record<number, Sign> = { 1: Sign.INIT, 7: Sign.BOSS };
const endlessTower = [1, 2, 3, 4, 5, 6, 7].map(id => ({
  id,
  level: 1,
  showLayer: id,
  layerSign: signs[id],
  condition: '0_500|1_12',
}));

beforeEach(() => {
  startEngine();
});

test.each([
  [[], 'UNLOCK init init init init init boss'],
  [[1], 'UNLOCK SELECT SELECT SELECT SELECT SELECT boss'],
  [[1, 4], 'UNLOCK 3 UNLOCK UNLOCK UNLOCK 5 boss'],
  [[1, 2], 'UNLOCK UNLOCK UNLOCK 3,5 4,6 5 boss'],
  [[1, 2, 3, 4, 5, 6], 'UNLOCK UNLOCK UNLOCK UNLOCK UNLOCK UNLOCK UNLOCK'],
])('with the layers %j won the grade stands at %s', async (won, expected) => {
  const grade = layersOf(await loadTables({ endlessTower }), 1);
  const locks = grade.map(row => lockOf(row, grade, won));
  expect(locks.map(lock => (lock.state === State.LOCK ? lock.waitsFor : State[lock.state])).join(' ')).toBe(expected);
});

test('a grade asks for its power and its stage, and one without rows for nothing', async () => {
  const tables = await loadTables({ endlessTower });
  const unmet = [unmetCondition(tables, 1, 499, 12), unmetCondition(tables, 1, 500, 11)];
  expect(unmet).toEqual([Condition.POWER, Condition.STAGE]);
  expect([unmetCondition(tables, 1, 500, 12), unmetCondition(tables, 2, 0, 0)]).toEqual([undefined, undefined]);
});
