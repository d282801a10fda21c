/*
 * Gathers the drawings of the war map into two sets of named pictures: the sheets of tiles, and
 * the things that stand or move on them. A sheet is a grid with one row per kind and one column
 * per variant.
 */
import { pictures } from '#art/lazy';
import { moved, rect } from '#art/maps/pen';
import { each, wash } from '#art/shapes';
import { document } from '#art/svg';
import type { Drawing } from '#engine';
import { TILE_VARIANTS, type WarSheet, warSheets } from '../map/warMapFile';
import { warBuilding } from './buildings';
import { groundTiles } from './ground';
import { MIST } from './land';
import * as marks from './marks';
import { roadTiles } from './roads';
import type { Draw } from './tiles';
import { wallTiles } from './walls';

function sheet<Kind extends string>(
  { width, height, middle, kinds }: WarSheet<Kind>,
  tiles: Readonly<Record<Kind, Draw>>,
): Drawing {
  // Rows follow the order of `kinds`, so a new order there moves the tiles in the sheet. Variant 1
  // is centred at 1.5 widths; `middle` is the distance from the top of a row to the tile's origin.
  const row = (kind: Kind, y: number) =>
    each(TILE_VARIANTS, variant => moved([(variant + 0.5) * width, y * height + middle], tiles[kind](variant)));
  return document(TILE_VARIANTS * width, kinds.length * height, kinds.map(row).join(''));
}

/** The map's file names these by their paths. */
export const warSheetArt = pictures('TileMap', {
  slg_ground: () => sheet(warSheets.ground, groundTiles),
  slg_roads: () => sheet(warSheets.roads, roadTiles),
  slg_walls: () => sheet(warSheets.walls, wallTiles),
});

/** What stands and moves on the war's map. */
export const mapArt = pictures('ui/slg/map', {
  ...marks,
  building: warBuilding,
  mist: () => document(72, 128, wash(rect(0, 0, 72, 128), MIST)),
});
