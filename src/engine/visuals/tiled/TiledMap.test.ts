/*
 * Checks maps from the JSON export up to the nodes that show them. `file` gives a small map with
 * the changes a test asks for; `show` reads it with `readTiledMap` and hands it to a `TiledMap` on
 * a fresh node. Expected places count from the bottom left corner with y upwards, while the files
 * count from the top.
 */
import { expect, test } from 'vitest';
import { engine, Node, readTiledMap, type TiledFile, TiledMap } from '#engine';
import { startEngine } from '#testing';

const file = (changes: Partial<TiledFile>): TiledFile => ({
  orientation: 'orthogonal',
  width: 3,
  height: 2,
  tilewidth: 100,
  tileheight: 50,
  layers: [],
  tilesets: [{ firstgid: 1, image: '../tiles/ground.png', columns: 2, tilewidth: 100, tileheight: 50, spacing: 2 }],
  ...changes,
});

function show(changes: Partial<TiledFile>): TiledMap {
  startEngine();
  const made = new Node('map').addComponent(TiledMap);
  // Set before the map, because building the layers copies the anchor to their nodes.
  made.node.setAnchor(0, 0);
  made.map = readTiledMap(file(changes), 'TileMap/one');
  return made;
}

// Each row gives the changes, the map's size and the corners of some cells by "column row". In the
// hexagonal map by rows, rows lie (100 + 50) / 2 = 75 apart, so ten take 9 * 75 + 100 = 775, and
// cell "0 1" starts at 775 - 75 - 100 = 600.
test.each<[string, Partial<TiledFile>, [number, number], Record<string, [number, number]>]>([
  ['orthogonal', {}, [300, 100], { '0 0': [0, 50], '2 1': [200, 0] }],
  ['isometric', { orientation: 'isometric' }, [250, 125], { '0 0': [50, 75], '1 0': [100, 50], '2 1': [100, 0] }],
  [
    'hexagonal by rows',
    { orientation: 'hexagonal', width: 10, height: 10, tileheight: 100, hexsidelength: 50 },
    [1050, 775],
    { '0 0': [0, 675], '0 1': [50, 600], '1 1': [150, 600], '9 9': [950, 0] },
  ],
  [
    'hexagonal by columns',
    { orientation: 'hexagonal', staggeraxis: 'x', staggerindex: 'even', hexsidelength: 50 },
    [250, 125],
    { '0 0': [0, 50], '1 0': [75, 75], '2 1': [150, 0] },
  ],
  ['staggered', { orientation: 'staggered' }, [350, 75], { '0 0': [0, 25], '0 1': [50, 0] }],
])('%s maps have their cells in place', (_, changes, [width, height], cells) => {
  const { grid } = show(changes).map!;
  expect(grid.size).toEqual({ width, height });
  for (const [cell, [x, y]] of Object.entries(cells)) {
    const [column, row] = cell.split(' ').map(Number);
    expect(grid.cell(column, row), cell).toEqual({ x, y });
  }
});

test('layers are nodes with tiles, and tell which are in view', () => {
  const map = show({
    layers: [
      { type: 'tilelayer', name: 'base1', data: [1, 0, 0x80000003, 0, 2, 99], opacity: 0.5 },
      { type: 'group', name: 'all', visible: false, layers: [{ type: 'tilelayer', name: 'high', data: [] }] },
    ],
  });
  // The group makes no node of its own; being hidden, it hides the layer inside it.
  expect(map.node.children.map(child => [child.name, child.active])).toEqual([
    ['base1', true],
    ['high', false],
  ]);
  const layer = map.layer('base1')!;
  expect([layer.tileAt(2, 0), layer.tileAt(1, 0), layer.tileAt(1, 1), layer.tileAt(3, 0)]).toEqual([3, 0, 2, 0]);
  const [first, third] = layer.tilesIn(layer.squares({ x: 0, y: 0, width: 300, height: 100 }));
  expect(first).toMatchObject({
    x: 0,
    y: 50,
    tile: { picture: { path: 'TileMap/tiles/ground' }, part: { x: 0, y: 0 } },
  });
  // Tile 3 has index 2 in a set of two columns: column 0, row 1, so y is 1 * (50 + 2) = 52. The
  // empty cell before it gives no entry.
  expect(third).toMatchObject({ x: 200, y: 50, isMirroredX: true, tile: { part: { x: 0, y: 52, width: 100 } } });
  expect(layer.tilesIn(layer.squares({ x: 2000, y: 0, width: 300, height: 100 }))).toEqual([]);
});

test('objects have their properties, and stand on the map as it is drawn', () => {
  const objects = [{ id: 7, name: 'gate', x: 50, y: 100, rotation: 90, properties: [{ name: 'stageid', value: 3 }] }];
  const layers = [{ type: 'objectgroup', name: 'object', objects }];
  const [flat] = show({ layers }).layer('object')!.objects;
  expect(flat).toMatchObject({ id: 7, name: 'gate', x: 50, y: 0, angle: -90, properties: { stageid: 3 } });
  const slanted = show({ layers, orientation: 'isometric' });
  // Both coordinates count in tile heights here: 50 / 50 = 1 column and 100 / 50 = 2 rows lead to
  // 3 * 25 = 75 from the top, and 125 - 75 = 50.
  expect(slanted.layer('object')!.objects[0]).toMatchObject({ x: 50, y: 50 });
});

test('what cannot be read says why', () => {
  startEngine();
  const packed = { type: 'tilelayer', name: 'base1', data: 'eJwDAAAAAAE=' };
  expect(() => readTiledMap(file({ layers: [packed] }))).toThrow('"base1"');
  const [tileset] = file({}).tilesets;
  expect(() => readTiledMap(file({ tilesets: [{ ...tileset, source: 'ground.tsx' }] }))).toThrow('ground.tsx');
  // A `Tileset` asks for a picture only when a tile is looked up, so a failed reading leaves
  // nothing loading.
  expect(engine.pending.count).toBe(0);
});
