import { expect, test } from 'vitest';
import { EHomeSecretPointType as Kind } from '#enums';
import { homeGodResonanceMap } from './resonance';
import { homeSecretPlaceMap } from './secretPlaces';

interface Point {
  readonly pointId?: number;
  readonly connectPoint?: readonly number[];
}

/** Points to which no way leads. */
function lost(points: readonly Point[], starts: readonly Point[]): readonly Point[] {
  const reached = new Set(starts);
  for (const { connectPoint = [] } of reached)
    for (const point of points) if (connectPoint.includes(point.pointId ?? 0)) reached.add(point);
  return points.filter(point => !reached.has(point));
}

test('a way leads to every field behind the garden and to every leaf of the tree', () => {
  const { map, point } = homeSecretPlaceMap;
  for (const { mapType } of map) {
    const fields = point.filter(one => one.mapType === mapType);
    const gate = fields.filter(({ pointType }) => pointType === Kind.BORN);
    expect(gate).toHaveLength(1);
    expect(lost(fields, gate)).toEqual([]);
  }
  const roots = homeGodResonanceMap.filter(({ levels, skill }) => !levels && !skill);
  expect(roots).toHaveLength(2);
  expect(lost(homeGodResonanceMap, roots)).toEqual([]);
});
