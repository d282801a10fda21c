import { expect, test } from 'vitest';
import { placeOf, tipsPlace } from './board/places';
import { GRIDS, walkFrom } from './rules';

test.each([
  [0, 1, false, [1]],
  [19, 3, false, [20, 1, 2]],
  [8, 3, true, [7, 6, 5]],
  [3, 6, true, [2, 1]],
  [1, 2, true, []],
])('from grid %i, %i steps (backwards: %s) lead over %j', (from, steps, isBackwards, grids) => {
  expect(walkFrom(from, steps, isBackwards)).toEqual(grids);
});

test('the start square and every grid have a place of their own', () => {
  const places = Array.from({ length: GRIDS + 1 }, (_, gridIdx) => JSON.stringify(placeOf(gridIdx)));
  expect(new Set(places).size).toBe(GRIDS + 1);
});

test('tips stay on the screen, and at its top stand on their point', () => {
  const size = { width: 400, height: 100 };
  expect(tipsPlace({ x: -300, y: 0 }, size)).toEqual({ x: -120, y: 180 });
  expect(tipsPlace({ x: 50, y: 300 }, size)).toEqual({ x: 50, y: 300 });
});
