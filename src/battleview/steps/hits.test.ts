import { expect, test } from 'vitest';
import { buffed, healed, hurt } from '../testing/madeUp';
import { scheduleHits } from './hits';

test.each([
  { hp: 100, shieldValue: 50, parts: ['50+0', '0+50', '0+50'] },
  { hp: 10, shieldValue: 0, parts: ['0+3', '0+3', '0+4'] },
  { hp: 1, shieldValue: 0, parts: ['0+0', '0+0', '0+1'] },
  { hp: 2, shieldValue: 9, parts: ['3+0', '3+0', '3+2'] },
])('$hp behind a shield of $shieldValue in three hits: the shield pays first, the last takes the rest', one => {
  const hits = scheduleHits([hurt(9, one.hp, { shieldValue: one.shieldValue })], 3, false);
  expect(hits.map(({ result: { removeHP } }) => `${removeHP?.shieldValue}+${removeHP?.hp}`)).toEqual(one.parts);
  expect(hits.map(hit => hit.slot)).toEqual([0, 1, 2]);
});

test('healing is split too, and all else comes with the first hit', () => {
  const hits = scheduleHits([healed(1, 7), buffed(1, 601)], 2, false);
  expect(hits.map(({ result, slot }) => `${result.addHP?.hp ?? 'buff'}@${slot}`)).toEqual(['3@0', '4@1', 'buff@0']);
});

test('real hits take a slot each, target by target, and those left over share the last', () => {
  const hits = scheduleHits([hurt(9, 1), hurt(10, 1), hurt(9, 2), hurt(9, 3)], 2, true);
  expect(hits.map(({ slot, notDelay }) => `${slot} ${notDelay}`)).toEqual(['0 true', '0 true', '1 true', '1 false']);
});
