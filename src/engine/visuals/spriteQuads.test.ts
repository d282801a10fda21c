/*
 * Checks where the corners of a sprite lie and which part of the picture each one shows. Simple
 * cases compare the numbers themselves, eight positions and eight uvs for a quad; fills are
 * compared by area, since cutting may produce any number of quads. Positions grow upwards while v
 * grows downwards from the picture's top, so the two run against each other in the expected lists.
 */
import { expect, test } from 'vitest';
import { type Frame, type SpriteShape, spriteQuads } from './spriteQuads';

/**
 * Centred on the origin, with an area of 4000, by which the fill test divides.
 */
const box = { x: -50, y: -20, width: 100, height: 40 };
/**
 * Top and bottom differ so that mixing them up would show.
 */
const border = { left: 10, right: 10, top: 5, bottom: 15 };

const plain: Frame = { width: 40, height: 40 };
const framed: Frame = { ...plain, border };

const shape = (changes: Partial<SpriteShape>): SpriteShape => ({
  mode: 'simple',
  fillType: 'horizontal',
  fillStart: 0,
  fillRange: 1,
  fillCenter: { x: 0.5, y: 0.5 },
  ...changes,
});

/** The area that the quads cover; a corner that counts twice adds nothing. */
function area(changes: Partial<SpriteShape>, picture = plain): number {
  // The products keep their sign here, so a quad that ran clockwise would lower the sum.
  const { positions } = spriteQuads(box, picture, shape(changes));
  let sum = 0;
  for (let quad = 0; quad < positions.length; quad += 8) {
    for (let i = 0; i < 8; i += 2) {
      const next = (i + 2) % 8;
      sum += positions[quad + i] * positions[quad + next + 1] - positions[quad + next] * positions[quad + i + 1];
    }
  }
  return sum / 2;
}

test('a picture fills the box, its top at the top', () => {
  const { positions, uvs } = spriteQuads(box, plain, shape({}));
  expect(positions).toEqual([-50, -20, 50, -20, 50, 20, -50, 20]);
  expect(uvs).toEqual([0, 1, 1, 1, 1, 0, 0, 0]);
});

test('a border keeps its size, and shrinks in too small a box', () => {
  const { positions, uvs } = spriteQuads(box, framed, shape({}));
  // Three columns by three rows, eight numbers each.
  expect(positions).toHaveLength(9 * 8);
  expect(positions.slice(0, 8)).toEqual([-50, -20, -40, -20, -40, -5, -50, -5]);
  // The left border is 10 of 40, so u ends at 0.25. The lowest row shows the bottom 15 of 40, so v
  // goes from 1 to 1 - 0.375.
  expect(uvs.slice(0, 8)).toEqual([0, 1, 0.25, 1, 0.25, 0.625, 0, 0.625]);
  // Borders of 10 + 10 in a width of 10 are halved to 5 each. The middle column has no width left
  // and is dropped, which leaves two columns by three rows.
  expect(spriteQuads({ ...box, width: 10 }, framed, shape({})).positions).toHaveLength(6 * 8);
});

test('tiles repeat from the bottom left corner', () => {
  // 100 / 40 = 2.5 tiles across and exactly one in height. A single quad does it, with u running
  // beyond 1.
  expect(spriteQuads(box, plain, shape({ mode: 'tiled' })).uvs).toEqual([0, 1, 2.5, 1, 2.5, 0, 0, 0]);
});

// From a corner, a quarter turn already sweeps the whole box, hence the share of 1. Three quarters
// backwards from 0.25 starts at -0.5 and is cut as two pieces, since one piece can span at most
// half a turn.
test.each<[string, Partial<SpriteShape>, number]>([
  ['a quarter from the left', { fillRange: 0.25 }, 0.25],
  ['nothing', { fillRange: 0 }, 0],
  ['from the top', { fillType: 'vertical', fillStart: 1, fillRange: -0.3 }, 0.3],
  ['a quarter turn', { fillType: 'radial', fillRange: 0.25 }, 0.25],
  ['three quarters', { fillType: 'radial', fillStart: 0.25, fillRange: -0.75 }, 0.75],
  ['a turn from a corner', { fillType: 'radial', fillCenter: { x: 0, y: 0 }, fillRange: 0.25 }, 1],
  ['a whole turn', { fillType: 'radial', fillRange: 1 }, 1],
  ['no turn', { fillType: 'radial', fillRange: 0 }, 0],
])('filled: %s', (_, fill, share) => {
  expect(area({ mode: 'filled', ...fill }) / 4000).toBeCloseTo(share);
  // The border changes which part of the picture is shown, but not how much of the box is covered.
  expect(area({ mode: 'filled', ...fill }, framed) / 4000).toBeCloseTo(share);
});

test('a trimmed picture keeps its size and loses its sides', () => {
  // Trim is measured on the box: 25 of 100 moves u to 0.25, and 10 of 40 at the bottom moves v
  // from 1 to 0.75.
  const { positions, uvs } = spriteQuads(box, plain, shape({ trim: { left: 25, right: 0, top: 0, bottom: 10 } }));
  expect(positions).toEqual([-25, -10, 50, -10, 50, 20, -25, 20]);
  expect(uvs).toEqual([0.25, 0.75, 1, 0.75, 1, 0, 0.25, 0]);
});

test('a bar cuts the picture instead of squeezing it', () => {
  // The range runs from 1 back to 0.75, which is the last 25 units of the box. The picture's u
  // starts at 0.75 as well, so nothing is squeezed.
  const { positions, uvs } = spriteQuads(box, plain, shape({ mode: 'filled', fillStart: 1, fillRange: -0.25 }));
  expect(positions).toEqual([25, -20, 50, -20, 50, 20, 25, 20]);
  expect(uvs[0]).toBe(0.75);
});
