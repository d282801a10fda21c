import type { TiledFile } from '#engine';
import { tileKey } from '#features/leagueWar/map/cells/tiles';
import { type BuildingProperties, BuildType, WAR_CELL, WarLayer } from '#features/leagueWar/map/warMapFile';
import { kinds, nameKey } from './buildings';
import { type Cell, cells, rows } from './cells';
import { tileLayers, tilesets } from './scenery';

/** The middle of the bottom edge of the cell's box; the file counts downwards. */
const footOf = ({ x, y }: Cell) => ({
  x: (x + (1 + (y % 2)) / 2) * WAR_CELL.width,
  y: (y * (WAR_CELL.height + WAR_CELL.side)) / 2 + WAR_CELL.height,
});

function building(cell: Cell, place: number, all: readonly Cell[]) {
  const kind = kinds[cell.mark];
  const { res, hp, score, buildType = BuildType.PLAIN } = kind;
  const buildName = nameKey(kind, all.filter(({ mark }) => mark === cell.mark).indexOf(cell) + 1);
  const properties: BuildingProperties = { buildName, hp, res, buildType, score, index: tileKey(cell) };
  return {
    id: place + 1,
    ...footOf(cell),
    properties: Object.entries(properties).map(([name, value]) => ({ name, value })),
  };
}

/** As a map editor would export it. */
export const warMap = (): TiledFile => ({
  orientation: 'hexagonal',
  width: rows[0].length,
  height: rows.length,
  tilewidth: WAR_CELL.width,
  tileheight: WAR_CELL.height,
  hexsidelength: WAR_CELL.side,
  staggeraxis: 'y',
  staggerindex: 'odd',
  tilesets,
  layers: [
    ...tileLayers(),
    { type: 'objectgroup', name: WarLayer.DECOR, objects: [] },
    { type: 'objectgroup', name: WarLayer.BUILDINGS, objects: cells.filter(({ mark }) => mark in kinds).map(building) },
  ],
});
