import { expect, test } from 'vitest';
import { exerciseLandBoss, sparringPeople } from './exerciseLand';

test('no two tiers of the exercise land have the same nine opponents', () => {
  const kinds = new Map(sparringPeople.map(({ id, roleId }) => [id, roleId]));
  const tiers = new Map<number, (number | undefined)[]>();
  for (const { group = 0, npcs = [] } of exerciseLandBoss)
    tiers.set(group, [...(tiers.get(group) ?? []), ...npcs.flatMap(id => kinds.get(id) ?? [])]);
  const sets = new Set([...tiers.values()].map(opponents => opponents.sort().join()));
  expect([tiers.size, sets.size]).toEqual([12, 12]);
});
