/*
 * Runs whole searches on small grids written as strings and compares the routes as text. The first
 * test covers each kind of graph and targets that give an empty route. The second puts a building
 * in the only way through and tries to pass it as a march and as a link.
 */
import { expect, test } from 'vitest';
import { tileKey, tileOfKey } from '../cells/tiles';
import { AStarBinaryHeap } from './AStarBinaryHeap';
import { type RouteGraph, RouteGraphHexagonal, RouteGraphNormal, RouteGraphStaggeredByHex } from './RouteGraph';
import { type Holding, type WallChecker, warWalls } from './walls';

const OWN = 7;

/** From rows of weights. */
function finder(graph: RouteGraph, rows: string, walls?: WallChecker) {
  const lines = rows.split(' ');
  // Swaps rows and columns, as a `Grid` is read by x first: the 1 in '01000' ends up in column 1.
  const grid = [...lines[0]].map((_, x) => lines.map(line => Number(line[x])));
  const search = new AStarBinaryHeap(undefined, walls, graph, grid);
  return (to: string, wallMode = true) => search.search({ x: 0, y: 0 }, tileOfKey(to), wallMode).map(tileKey).join(' ');
}

const hexagons = () => new RouteGraphHexagonal(false, false);
const tilesAreWalls: WallChecker = { isWall: weight => weight > 0 };

test('the shortest route is found, and of equals always the same', () => {
  expect(finder(new RouteGraphNormal(), '111 111 111')('2,2')).toBe('1,0 1,1 2,1 2,2');
  expect(finder(new RouteGraphNormal(true), '111 111 111')('2,2')).toBe('1,1 2,2');
  // Among diamonds (1, 0) doesn't touch (0, 0), so the way leads through the shifted row below.
  expect(finder(new RouteGraphStaggeredByHex(false, false), '11 11')('1,0')).toBe('0,1 1,0');
  expect(finder(hexagons(), '0000 0000 0000 0000', tilesAreWalls)('3,3')).toBe('0,1 1,2 2,2 3,2 3,3');
  const around = finder(hexagons(), '01000 01000 01000 00000 00000', tilesAreWalls);
  // The start itself, a wall and a cell off the grid.
  expect(['0,0', '1,0', '9,9'].map(to => around(to))).toEqual(['', '', '']);
  expect(around('3,0')).toBe('0,1 0,2 0,3 1,3 2,2 2,1 3,0');
});

test.each<[what: string, gate: Holding, march: boolean, link: boolean]>([
  ['an own building', { leagueId: OWN }, true, true],
  ['a foreign one', { leagueId: 8 }, false, true],
  ['a free one', { leagueId: 0, playerhead: [] }, false, false],
  ['a free one with somebody in it', { leagueId: 0, playerhead: [{}] }, false, true],
])('passing %s', (_, gate, march, link) => {
  const war = {
    ownLeagueId: OWN,
    targetIndex: '2,0',
    buildingAt: (index: string) => (index === '1,0' ? gate : undefined),
  };
  const route = finder(hexagons(), '000', warWalls(war));
  expect([route('2,0') !== '', route('2,0', false) !== '']).toEqual([march, link]);
  // The walls read `war` anew at each step, so the same finder sees this change: a march may enter
  // the building it is for, whoever holds it.
  war.targetIndex = '1,0';
  expect(route('1,0')).toBe('1,0');
});
