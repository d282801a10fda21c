import { expect, test } from 'vitest';
import { type CellGrid, cellCenter, cellsInView, contentLength, lineStart } from './CellGrid';

const grid: CellGrid = {
  cellsPerLine: 3,
  cellLength: 100,
  cellBreadth: 80,
  lineGap: 10,
  cellGap: 5,
  lineMargin: 20,
  cellMargin: 7,
};

test('cells fill line after line, and a gap follows the last one', () => {
  expect(cellCenter(grid, 0)).toEqual({ pos: 70, rowPos: 47 });
  expect(cellCenter(grid, 7)).toEqual({ pos: 290, rowPos: 132 });
  expect([0, 1, 3, 4, 9].map(count => contentLength(grid, count))).toEqual([20, 130, 130, 240, 350]);
  expect([0, 2, 3, 3.5].map(index => lineStart(grid, index))).toEqual([20, 20, 130, 185]);
});

test('a moving view always holds the same number of cells, and none is missing in it', () => {
  const view = 430;
  const count = 300;
  const numbers = new Set<number>();
  for (let offset = -60; offset < contentLength(grid, count) - view + 60; offset += 7) {
    const { first, last } = cellsInView(grid, count, offset, view);
    numbers.add(last - first + 1);
    for (let index = 0; index < count; index++) {
      const start = lineStart(grid, index);
      const isSeen = start < offset + view && start + grid.cellLength > offset;
      if (isSeen && (index < first || index > last)) expect.fail(`${index} is missing at ${offset}`);
    }
  }
  expect([...numbers]).toEqual([15]);
  expect(cellsInView(grid, 0, 0, view)).toEqual({ first: 0, last: -1 });
  expect(cellsInView(grid, 4, 0, view)).toEqual({ first: 0, last: 3 });
  expect(cellsInView({ ...grid, cellsPerLine: 1 }, 99, 1000, 110, 200).first).toBe(7);
});
