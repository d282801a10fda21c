import type { Vec2 } from '#engine';
import { isShifted, type MapInfo } from './MapInfo';

export type CellTest = (x: number, y: number) => boolean;

interface Span {
  readonly left: number;
  readonly right: number;
}

/** The cells that hang together with the start, a stretch of a row at a time. `isFillable` knows the map's rim. */
export function floodFill(map: MapInfo, start: Vec2, isFillable: CellTest): Vec2[] {
  const filled = new Map<number, Vec2>();
  const indexOf = (x: number, y: number) => x + y * map.mapSize.width;
  const isOpen: CellTest = (x, y) => isFillable(x, y) && !filled.has(indexOf(x, y));
  const seeds = [start];
  for (const { x: seed, y } of seeds) {
    if (!isOpen(seed, y)) continue;
    const span = { left: seed, right: seed };
    while (isFillable(span.left - 1, y)) span.left--;
    while (isFillable(span.right + 1, y)) span.right++;
    for (let x = span.left; x <= span.right; x++) filled.set(indexOf(x, y), { x, y });
    for (const row of [y - 1, y + 1]) {
      const { left, right } = touchedBy(map, span, y, row);
      for (let x = left; x <= right; x++) {
        if (isOpen(x, row) && (x === left || !isOpen(x - 1, row))) seeds.push({ x, y: row });
      }
    }
  }
  return [...filled.values()];
}

/** The columns of a neighbouring row that a stretch of row `y` touches. */
function touchedBy(map: MapInfo, { left, right }: Span, y: number, row: number): Span {
  if (map.orientation !== 'hexagonal') return { left, right };
  const staggerEven = map.staggerIndex === 'even';
  if (map.staggerAxis === 'y')
    return isShifted(y, staggerEven) ? { left, right: right + 1 } : { left: left - 1, right };
  const isBelow = row > y;
  const reach = (column: number) => Number(isShifted(column, staggerEven) === isBelow);
  return { left: left - reach(left), right: right + reach(right) };
}
