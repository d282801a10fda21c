import type { Vec2 } from '#engine';

/** What is sent for a march: the army's own cell and the route. Empty without a route. */
export const pathOf = (start: Vec2, route: readonly Vec2[]): Vec2[] =>
  route.length === 0 ? [] : [start, ...route].map(({ x, y }) => ({ x, y }));

/** Milliseconds for a path of this number of cells. The one that the army leaves counts, too. */
export const marchTime = (rules: { moveTime(): number }, cells: number): number => rules.moveTime() * cells;
