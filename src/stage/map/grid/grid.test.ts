import { expect, test } from 'vitest';
import { type MapObject, Node, readTiledMap, TiledMap } from '#engine';
import { startEngine } from '#testing';
import { MapDataManager } from '../MapDataManager';
import { AStar } from './AStar';
import { MapDataStatus, NO_DATA, WalkGrid } from './WalkGrid';

const { NoTile, CanMove, NotMove, TouchAndEvent, MoveAndEvent } = MapDataStatus;

/** Four by three tiles of ground; the objects stand on tile (1, 1). */
function mapOf(objects: readonly (readonly [name: string, MapObject['properties']])[] = [], road?: number[]) {
  startEngine();
  const shown = new Node().addComponent(TiledMap);
  shown.map = readTiledMap({
    orientation: 'isometric',
    width: 4,
    height: 3,
    tilewidth: 128,
    tileheight: 64,
    tilesets: [],
    layers: [
      { type: 'tilelayer', name: 'base1', data: [0, 7, 7, 7, 7, 7, 8, 7, 7, 7, 7, 7] },
      ...(road ? [{ type: 'tilelayer', name: 'base_road', data: road }] : []),
      {
        type: 'objectgroup',
        name: 'object',
        objects: objects.map(([name, properties], i) => ({
          id: i + 1,
          name,
          x: 96,
          y: 96,
          properties: Object.entries(properties).map(([name, value]) => ({ name, value })),
        })),
      },
    ],
  });
  return { shown, map: new MapDataManager(shown, 1, [8]) };
}

test('tiles lie where the engine draws them, and a touch finds them however the map is moved', () => {
  const { shown, map } = mapOf();
  Object.assign(shown.node, { x: 300, y: -70, scale: 0.8 });
  for (const tile of [0, 1, 2, 3].flatMap(x => [0, 1, 2].map(y => ({ x, y })))) {
    const corner = shown.map!.grid.cell(tile.x, tile.y);
    const middle = map.tiledMap.tile2Map(tile);
    expect(middle).toEqual(map.tiledMap.placeOf({ x: corner.x + 64, y: corner.y + 32 }));
    expect(map.tiledMap.screenTouch2Tile(shown.node.toWorld({ x: middle.x + 60, y: middle.y }))).toEqual(tile);
  }
});

test('one walks on the road where there is ground, or without a road on the tiles that are named', () => {
  expect(mapOf([], [1, 1, 0]).map.grid.values.slice(0, 3)).toEqual([NoTile, CanMove, NotMove]);
  expect(mapOf().map.grid.values.slice(5, 8)).toEqual([NotMove, CanMove, NotMove]);
});

test('a grid holds nothing beside its columns and behind its values', () => {
  const grid = new WalkGrid([0, 1, 2, 3, 4, 5, 6, 7, 8, 9], 4);
  const outside = [
    { x: 3, y: 2 },
    { x: 4, y: 0 },
    { x: -1, y: 1 },
    { x: 0, y: -1 },
  ];
  for (const tile of outside) grid.setValue(1, tile);
  expect(outside.map(tile => grid.getValue(tile))).toEqual(outside.map(() => NO_DATA));
  expect([grid.row, grid.getValue({ x: 1, y: 2 }), grid.values.length]).toEqual([3, 9, 10]);
});

test('a search goes round obstacles, ends near what it cannot reach, and sees a door open', () => {
  const values = [...['..#.', '#.#.', '#.#.'].join('')].map(cell => (cell === '.' ? CanMove : NotMove));
  const grid = new WalkGrid(values, 4);
  const search = () => {
    const { tiles, canArrive } = new AStar(grid).tileFindPath({ x: 0, y: 0 }, { x: 3, y: 1 });
    return [tiles.map(({ x, y }) => `${x}${y}`).join(' '), canArrive];
  };
  expect(search()).toEqual(['10 11', false]);
  grid.setValue(TouchAndEvent, { x: 2, y: 2 });
  expect(search()).toEqual(['10 11 12 22 32 31', true]);
});

test.each([
  [{}, MoveAndEvent],
  [{ objectType: 1 }, NotMove],
  [{ objectType: '2' }, TouchAndEvent],
  [{ objectType: 95, typeValue: 2 }, NotMove],
  [{ objectType: 100 }, CanMove],
])('an object of %o leaves its tile %i, also once it is hidden', (properties, status) => {
  const { grid, objectGroup } = mapOf([['thing', properties]], Array(12).fill(1)).map;
  const view = new Node();
  objectGroup.getObjectByName('thing')!.viewObjs.push(view);
  expect(objectGroup.setObjectVisible('thing', false)?.isHide).toBe(true);
  expect([grid.getValue({ x: 1, y: 1 }), view.isValid]).toEqual([status, false]);
});

test('of two objects the later one is found; those without a name are only images', () => {
  const { objectGroup } = mapOf([
    ['twin', { stageid: 2 }],
    ['twin', { stageid: '2' }],
    ['', {}],
  ]).map;
  const found = [
    objectGroup.getObjectByName('twin'),
    objectGroup.getObjectByStageSortId(2),
    objectGroup.getObjectByTile({ x: 1, y: 1 }),
  ];
  expect(found.map(object => object?.id)).toEqual([2, 2, 2]);
  expect([objectGroup.objects.length, objectGroup.images.length]).toEqual([2, 1]);
  expect(objectGroup.setObjectVisible('nobody', true)).toBeUndefined();
});
