import { expect, test } from 'vitest';
import { growthOf, landBox, planOf } from './landArt';

const point = (id: number, column: number, row: number, ...connectPoint: number[]) => ({
  id,
  connectPoint,
  pos: { x: 170 * column, y: -160 * row },
});

test('the land has roads where the map has ways, and room for each point', () => {
  // 1 leads to 2 and 3; 4 lies beside 3, and nobody has found a way to it.
  const plan = planOf([point(1, 0, 0, 2, 3), point(2, 1, 0), point(3, 0, 1), point(4, 1, 1)]);
  expect(plan).toBe('71-11');
  expect(landBox(plan)).toMatchObject({ left: 184, top: 184, width: 538, height: 718 });
  const ways = [
    [0, 0, 170, 0],
    [0, 0, 0, 160],
  ];
  for (const { x, y } of growthOf(1, plan)) {
    for (const [left, top, right, bottom] of ways)
      expect(Math.hypot(Math.max(left - x, 0, x - right), Math.max(top - y, 0, y - bottom))).toBeGreaterThan(30);
  }
});
