import { expect, test } from 'vitest';
import { groupBy } from '#config/groupBy';
import { recruitPool } from './pools';
import { recruit } from './recruits';

test('every way to draw has a pool, and the chances of a pool are all that there is', () => {
  const pools = groupBy(recruitPool, ({ poolType = 0 }) => poolType);
  const sums = [...pools].map(([pool, rows]) => [pool, rows.reduce((sum, { itemRate = 0 }) => sum + itemRate, 0)]);
  expect(sums).toEqual([1, 2, 3, 4, 5, 6, 7].map(pool => [pool, 10_000]));
  expect(recruit.filter(({ poolType = 0 }) => !pools.has(poolType))).toEqual([]);
});
