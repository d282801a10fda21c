import { columnsOf, type SheetName, sheetNames, sheets, TILE, tileIndex } from '#art/maps/sheets';
import type { TiledFile } from '#engine';
import type { Cell } from './Plan';
import { cornerBits, lot, sideBits, type Terrain, type Test } from './Terrain';

/** Each sheet has so many tile numbers to itself. */
const NUMBERS = 100;
/** One inland cell in so many has a patch of lighter or darker ground around it. */
const WASHED = 4;
/** One free cell in so many has a tuft or a pebble. */
const TUFTED = 2;

const firstNumber = (sheet: SheetName): number => 1 + NUMBERS * sheetNames.indexOf(sheet);

export const tilesets = ({ plan }: Terrain): TiledFile['tilesets'] =>
  sheetNames.map(name => {
    const { width, height, middle } = sheets[name];
    return {
      name,
      firstgid: firstNumber(name),
      image: `sheet_${plan.land}_${name}`,
      columns: columnsOf(sheets[name]),
      tilewidth: width,
      tileheight: height,
      tileoffset: { x: (TILE.width - width) / 2, y: height - middle - TILE.height / 2 },
    };
  });

const tile = (sheet: SheetName, shape: number, cell: Cell, variant = lot(cell, sheet)): number =>
  firstNumber(sheet) + tileIndex(sheets[sheet], shape, variant);

function patch(sheet: SheetName, cell: Cell, belongs: Test): number {
  const shape = cornerBits(cell, belongs);
  return shape && tile(sheet, shape, cell);
}

function ground(terrain: Terrain, cell: Cell): number {
  if (!terrain.isLand(cell) && !terrain.isRoad(cell)) return 0;
  const isTufted = terrain.at(cell) === '.' && lot(cell, 'tuft') % TUFTED === 0;
  return tile('ground', 0, cell, isTufted ? lot(cell, 'ground') : 0);
}

function road(terrain: Terrain, cell: Cell): number {
  if (!terrain.isRoad(cell)) return 0;
  return tile('road', terrain.isBridge(cell) ? sideBits(cell, terrain.isRoad) : 0, cell);
}

/** The tile of a cell in each layer, 0 for none. The game walks by "base1" and "base_road"; the others are for the eye. */
export const tileRules = {
  cliff: (terrain, cell) =>
    terrain.isLand(cell) && !terrain.isInland(cell, 1) ? tile('cliff', terrain.openSides(cell), cell) : 0,
  land: (terrain, cell) => patch('land', cell, terrain.isLand),
  wash: (terrain, cell) =>
    terrain.isInland(cell, 1) && lot(cell, 'washed') % WASHED === 0 ? tile('wash', 0, cell) : 0,
  base1: ground,
  court: (terrain, cell) => patch('court', cell, terrain.isCourt),
  water: (terrain, cell) => patch('water', cell, terrain.isWater),
  fall: (terrain, cell) => (terrain.isWater(cell) && terrain.openSides(cell) > 0 ? tile('fall', 0, cell) : 0),
  path: (terrain, cell) => patch('path', cell, other => terrain.isRoad(other) && !terrain.isBridge(other)),
  base_road: road,
} satisfies Record<string, (terrain: Terrain, cell: Cell) => number>;
