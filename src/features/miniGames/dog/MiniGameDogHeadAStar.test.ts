import { expect, test } from 'vitest';
import { DogGrid } from './DogGrid';
import { MiniGameDogHeadAStar } from './MiniGameDogHeadAStar';

test.each([
  ['a free diagonal', [], 2, '2,2 1,1 0,0'],
  ['no diagonal beside a barrier', [[1, 1]], 2, '2,2 1,2 0,2 0,1 0,0'],
  ['a barrier as the target', [[2, 2]], 2, undefined],
  ['the start as the target', [], 0, undefined],
])('the way with %s', (_, barriers, target, expected) => {
  const grid = new DogGrid();
  grid.initGridInfo({ width: 140, height: 150 });
  for (const [row, column] of barriers) grid.setBarrier(row, column);
  const way = new MiniGameDogHeadAStar(grid).getWay({ x: 0, y: 0 }, { x: target, y: target });
  expect(way?.map(({ x, y }) => `${x},${y}`).join(' ')).toBe(expected);
});

test('the grid grows without losing its marks, and a position names the cell below and left of its grid point', () => {
  const grid = new DogGrid();
  grid.initGridInfo({ width: 100, height: 100 });
  grid.setBarrier(0, 1);
  grid.initGridInfo({ width: 720, height: 1280 });
  expect([grid.MiniGameDogHeadGridInfos.length, grid.MiniGameDogHeadGridInfos[0].length]).toEqual([26, 15]);
  const cells = [10, 60, -80].map(x => grid.getGridInfoByPosition({ x, y: 50 }));
  expect(cells).toMatchObject([undefined, { widthIndex: 0, isBarrier: false }, { widthIndex: 1, isBarrier: true }]);
});
