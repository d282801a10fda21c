import { expect, test } from 'vitest';
import { adventureNews, adventureNewsEvent } from '#content/bosses/adventureNews/events';
import { type Candidate, campSlots, meetsDemand, oneKeyChoice } from './rules';

/** The tens of an id are the camp, its ones the quality. */
const rolesOf = (...ids: number[]): Candidate[] =>
  ids.map(id => ({ instanceId: id, camp: Math.floor(id / 10), quality: id % 10 }));

test.each([
  { camps: [1, 1, 2], count: 2, free: [15, 17, 16, 21, 23, 39], chosen: [17, 16, 23] },
  { camps: [2, 1, 1], count: 1, free: [25, 26, 11], chosen: [26, 11] },
  { camps: [0, 0, 0], count: 1, free: [11, 25, 32, 43], chosen: [25, 43, 32] },
  { camps: [1, 1, 2], count: 2, free: [14, 29], chosen: [] },
])('the one-key choice for $camps with $count of quality 5', ({ camps, count, free, chosen }) => {
  expect(oneKeyChoice(rolesOf(...free), { camps, quality: 5, count })).toEqual(rolesOf(...chosen));
});

test('two slots of a camp need two roles, who may have the quality as well', () => {
  const demand = { camps: [1, 1, 0], quality: 5, count: 2 };
  expect(campSlots(rolesOf(15, 25), demand).map(({ isMet }) => isMet)).toEqual([true, false]);
  const crews = [[15, 16], [15, 25], [15, 14], [15, 14, 25], [15, 16, 17, 18], []];
  expect(crews.map(ids => meetsDemand(rolesOf(...ids), demand))).toEqual([true, false, false, true, false, false]);
});

test('the one-key choice meets every errand of the world, and all levels weigh the same', () => {
  const everybody = [1, 2, 3, 4].flatMap(camp =>
    [1, 2, 3].map(n => ({ instanceId: 10 * camp + n, camp, quality: 99 })),
  );
  const unmet = adventureNewsEvent.filter(({ roleCamps = [], roleQuality = 0, roleQualityNum = 0 }) => {
    const demand = { camps: roleCamps, quality: roleQuality, count: roleQualityNum };
    return !meetsDemand(oneKeyChoice(everybody, demand), demand);
  });
  expect(unmet).toEqual([]);
  const sums = adventureNews.map(({ qualitys = [] }) =>
    qualitys.reduce((sum, one) => sum + Number(one.split('_')[1]), 0),
  );
  expect(new Set(sums).size).toBe(1);
});
