/*
 * Checks fills and strokes by the area they cover rather than by their exact corners, so the way a
 * shape is split into quads may change freely. Overlaps and gaps both show as a wrong sum. Soft
 * edges count by their share of colour, which makes them add up to the sharp shape.
 */
import { expect, test } from 'vitest';
import type { Shape } from '#engine';
import { shapeQuads } from './shapeQuads';

const box = { x: 0, y: 0, width: 100, height: 60 };
const square = [
  { x: 0, y: 0 },
  { x: 10, y: 0 },
  { x: 10, y: 10 },
  { x: 0, y: 10 },
];

/** The area that the quads cover, each corner weighted by how much of the colour it has. */
function covered(shape: Shape): number {
  let sum = 0;
  // At 100 pixels a unit the fade is only 0.01 units wide.
  for (const { positions, uvs } of shapeQuads(shape, box, 100)) {
    for (let quad = 0; quad < positions.length; quad += 8) {
      let area = 0;
      for (let i = 0; i < 8; i += 2) {
        const next = (i + 2) % 8;
        // The cross products of neighbouring corners add up to twice the quad's area; the sign
        // depends on its direction and is dropped below.
        area += positions[quad + i] * positions[quad + next + 1] - positions[quad + next] * positions[quad + i + 1];
      }
      // Only u holds the share, at every second place. A fading strip has two corners at 1 and two
      // at 0, so it counts half.
      const share = (uvs[quad] + uvs[quad + 2] + uvs[quad + 4] + uvs[quad + 6]) / 4;
      sum += (Math.abs(area) / 2) * share;
    }
  }
  return sum;
}

// The areas follow from geometry: the ring lies between radius 11 and 9, so (121 - 81) * π; the
// frame is 12² - 8² = 80; the pie is a quarter of 100 * π, although its angles run clockwise.
test.each<[string, Shape, number]>([
  ['a box', { kind: 'box', fill: 1 }, 6000],
  ['a round box', { kind: 'box', radius: 10, fill: 1 }, 6000 - (400 - 100 * Math.PI)],
  ['a radius beyond the box', { kind: 'rect', x: 0, y: 0, width: 20, height: 20, radius: 99, fill: 1 }, 100 * Math.PI],
  ['an oval', { kind: 'oval', fill: 1 }, 1500 * Math.PI],
  ['a circle', { kind: 'circle', x: 5, y: 5, radius: 10, fill: 1 }, 100 * Math.PI],
  ['a ring', { kind: 'circle', x: 5, y: 5, radius: 10, stroke: 1, strokeWidth: 2 }, 40 * Math.PI],
  ['a frame', { kind: 'polygon', points: square, stroke: 1, strokeWidth: 2 }, 80],
  ['a clockwise polygon', { kind: 'polygon', points: square.toReversed(), fill: 1 }, 100],
  ['a line', { kind: 'line', points: square, stroke: 1, strokeWidth: 2 }, 60],
  ['a pie', { kind: 'arc', x: 0, y: 0, radius: 10, from: 90, to: 0, fill: 1 }, 25 * Math.PI],
  [
    'an angle that turns inwards',
    {
      kind: 'polygon',
      points: [...square.slice(0, 2), { x: 10, y: 5 }, { x: 5, y: 5 }, { x: 5, y: 10 }, square[3]],
      fill: 1,
    },
    75,
  ],
])('%s covers its area', (_, shape, area) => {
  // Comparing the ratio allows the same error of under 5 percent for small and large shapes, which
  // leaves room for round edges made of straight steps.
  expect(covered(shape) / area).toBeCloseTo(1, 1);
});
