import { expect, test } from 'vitest';
import type { RelationPoint } from '../level';
import { layLine, waysOf } from './lines';

test.each([
  [0, 200, 0, 0, true],
  [0, -200, 180, -180, true],
  [200, 0, 270, 90, false],
  [-200, 0, 90, -90, false],
])('a line to (%i, %i) turns by %i, and its label by %i', (x, y, angle, lastAngle, isColumn) => {
  const pos = { x: x / 2, y: y / 2 };
  expect(layLine({ x: 0, y: 0 }, { x, y })).toEqual({ angle, pos, height: 76, lastAngle, isColumn });
});

const head = (index: number, linePoint: number[], main = false): RelationPoint => ({
  index,
  currentPos: { x: index, y: 0 },
  linePoint,
  targetPos: linePoint.map(x => ({ x, y: 0 })),
  main,
  icon: index,
});

test('a pair with a text has one line, which can be read once either end is known', () => {
  const points = [head(1, [2, 4], true), head(2, [1]), head(3, [2]), head(4, [3, 9])];
  const texts = [
    [2, 1],
    [2, 3],
    [4, 3],
  ].map(([x, y]) => ({ between: { x, y, z: 0 }, str: `${x}-${y}` }));
  const ways = waysOf(points, texts).map(({ startPoint, tips, isRevealed }) => [startPoint.x, tips, isRevealed]);
  expect(ways).toEqual([
    [2, '2-1', true],
    [3, '2-3', false],
  ]);
});
