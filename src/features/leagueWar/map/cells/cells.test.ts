/*
 * Checks the conversions of a ten by ten map of hexagons, then its flood fill, through a
 * `TiledMapDatasManager` on a fresh node. The first tests compare with fixed coordinates for one
 * layout. The last two run over all four staggerings and compare two ways to the same answer, so
 * they need no listed results.
 */
import { expect, test } from 'vitest';
import { Node } from '#engine';
import { startEngine } from '#testing';
import type { MapInfo } from './MapInfo';
import { NeighborsDirections } from './NeighborsDirections';
import { TiledMapDatasManager } from './TiledMapDatasManager';
import { tileKey } from './tiles';

const example: MapInfo = {
  orientation: 'hexagonal',
  tileSize: { width: 100, height: 100 },
  mapSize: { width: 10, height: 10 },
  staggerAxis: 'y',
  staggerIndex: 'odd',
  hexSideLength: 50,
};

function managerOf(changes: Partial<MapInfo> = {}, anchorY = 0) {
  startEngine();
  const node = new Node('map');
  node.setAnchor(0, anchorY);
  return TiledMapDatasManager.create(node, { ...example, ...changes });
}

const at = (x: number, y: number) => ({ x, y });
const cells = Array.from({ length: 100 }, (_, i) => at(i % 10, Math.floor(i / 10)));

test('cells, pixels and indexes convert', () => {
  const map = managerOf();
  // Rows lie (100 + 50) / 2 = 75 apart, so ten of them take 10 * 75 + 25 = 775. The width has half
  // a cell more for the shifted rows. Cell (0, 1) thus starts at y = 775 - 75 - 100 = 600.
  expect(map.mapSizeInPixel).toEqual({ width: 1050, height: 775 });
  const corners = [at(0, 0), at(0, 1), at(1, 1), at(9, 9)].map(tile => map.tileToPixelCoords(tile));
  expect(corners).toEqual([at(0, 675), at(50, 600), at(150, 600), at(950, 0)]);
  const tiles = [at(50, 725), at(100, 650), at(0, 0)].map(pixel => map.pixelToTileCoords(pixel));
  expect(tiles).toEqual([at(0, 0), at(0, 1), at(0, 10)]);
  expect([map.tileCoordsToIndex(at(3, 2)), map.indexToTileCoords(23)]).toEqual([23, at(3, 2)]);
  // The row given is the lowest one: rows 1 and 0 fill the height from 600 to 775.
  expect(map.boundingRect(0, 1, 3, 2)).toEqual({ x: 0, y: 600, width: 350, height: 175 });
  expect(map.orientationAdapter.tileToScreenPolygon(0, 0).slice(0, 3)).toEqual([at(0, 750), at(0, 700), at(50, 675)]);
});

test('only a tap is lifted by half a cell', () => {
  const map = managerOf();
  map.mapRoot.position = at(1000, 0);
  expect(map.tileToWorldCoords(at(0, 2), at(0.5, 0))).toEqual(at(1050, 525));
  // Within the node, 495 + 80 = 575 is the middle of row 2, whose box starts at 525.
  expect(map.worldToTileCoords(at(1050, 495))).toEqual(at(0, 2));
  // The second point is inside the map's rectangle, but in the gap left of the shifted bottom row,
  // where no cell of the map lies.
  expect([at(1050, 750), at(1001, 1), at(50, 750)].map(point => map.hitTest(point))).toEqual([true, false, false]);
});

test('a node has one manager, and must be anchored at its corner', () => {
  const map = managerOf({}, 0.5);
  expect(TiledMapDatasManager.create(map.mapRoot, example)).toBe(map);
  expect(() => map.tileToPixelCoords(at(0, 0))).toThrow('锚点为 0,0');
});

const layouts = (['x', 'y'] as const).flatMap(axis => (['odd', 'even'] as const).map(index => [axis, index] as const));

test.each(layouts)('staggered by %s, %s: the middle of each cell leads back to it', (staggerAxis, staggerIndex) => {
  // With sides of length 0 the hexagons become diamonds.
  for (const hexSideLength of [0, 50]) {
    const map = managerOf({ staggerAxis, staggerIndex, hexSideLength });
    expect(cells.map(cell => map.pixelToTileCoords(map.tileToPixelCoords(cell, at(0.5, 0.5))))).toEqual(cells);
  }
});

test.each(layouts)('staggered by %s, %s: a fill reaches what the neighbours reach', (staggerAxis, staggerIndex) => {
  const map = managerOf({ staggerAxis, staggerIndex });
  const isLand = (x: number, y: number) => map.isSafe({ x, y }) && (x * x * 7 + y * y * 3 + x * y) % 11 < 6;
  for (const start of cells) {
    const reached = new Map(isLand(start.x, start.y) ? [[tileKey(start), start]] : []);
    // A `Map` also hands out entries added while it is walked, and setting a known key gives it no
    // second turn, so this ends once no new land turns up.
    for (const cell of reached.values()) {
      const steps = NeighborsDirections.getHexagonalNeighborsRound(cell, staggerAxis === 'x', staggerIndex === 'even');
      const around = steps.map(([dx, dy]) => at(cell.x + dx, cell.y + dy));
      for (const next of around.filter(({ x, y }) => isLand(x, y))) reached.set(tileKey(next), next);
    }
    expect(map.queryFloodFillRegion(start, isLand).map(tileKey).sort()).toEqual([...reached.keys()].sort());
  }
});
