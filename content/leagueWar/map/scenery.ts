import { hash } from '#art/chance';
import {
  TILE_VARIANTS,
  WAR_CELL,
  WarLayer,
  type WarSheet,
  type WarTile,
  warSheets,
} from '#features/leagueWar/map/warMapFile';
import { kinds } from './buildings';
import { type Cell, cells, rows } from './cells';

// How the plan looks: its tilesets, and its layers from the grass up to the walls.

type Kind = WarTile<keyof typeof warSheets>;

const sheets: readonly WarSheet[] = Object.values(warSheets);
const firstNumberOf = (sheet: WarSheet): number => 100 * sheets.indexOf(sheet) + 1;

export const tilesets = sheets.map(sheet => ({
  name: sheet.image,
  firstgid: firstNumberOf(sheet),
  image: sheet.image,
  columns: TILE_VARIANTS,
  tilewidth: sheet.width,
  tileheight: sheet.height,
  tileoffset: { x: (WAR_CELL.width - sheet.width) / 2, y: sheet.height - sheet.middle - WAR_CELL.height / 2 },
}));

function tile(kind: Kind, { x, y }: Cell): number {
  const sheet = sheets.find(one => one.kinds.includes(kind))!;
  return firstNumberOf(sheet) + sheet.kinds.indexOf(kind) * TILE_VARIANTS + (hash(`${x},${y}`) % TILE_VARIANTS);
}

/** The mark of a neighbour, `across` half cells to the right and `down` rows below. */
const markBeside = ({ x, y }: Cell, across: number, down: number): string =>
  rows[y + down]?.[x + Math.floor((across + (y % 2)) / 2)] ?? '-';

const isBuilt = (mark: string) => mark === '+' || mark in kinds;
const isRoad = (mark: string) => mark === '#' || isBuilt(mark);

const layer = (name: string, kindAt: (cell: Cell) => Kind | false | undefined) => ({
  type: 'tilelayer',
  name,
  data: cells.map(cell => {
    const kind = kindAt(cell);
    return kind ? tile(kind, cell) : 0;
  }),
});

const patches = (kind: Kind, test: (mark: string) => boolean) => layer(kind, ({ mark }) => test(mark) && kind);

/** A stretch of road lies halfway between its two cells. */
const stretches = (kind: Kind, across: number, down: number) => ({
  ...layer(kind, cell => isRoad(cell.mark) && isRoad(markBeside(cell, across, down)) && kind),
  offsetx: (across * WAR_CELL.width) / 4,
  offsety: (down * (WAR_CELL.height + WAR_CELL.side)) / 4,
});

const walls: Readonly<Record<string, Kind>> = { '^': 'mountain', '*': 'forest', '~': 'water', '-': 'cloud' };

/** A mountain stays low where it would hide a road behind it. */
function wallAt(cell: Cell): Kind | undefined {
  const behind = [markBeside(cell, -1, -1), markBeside(cell, 1, -1), markBeside(cell, 0, -2)];
  return walls[cell.mark] === 'mountain' && behind.some(isRoad) ? 'hill' : walls[cell.mark];
}

const isWater = (mark: string) => walls[mark] === 'water';

export const tileLayers = () => [
  patches('grass', mark => walls[mark] !== 'cloud'),
  patches('shore', isWater),
  patches('shallows', isWater),
  patches('deep', isWater),
  stretches('eastVerge', 2, 0),
  stretches('southEastVerge', 1, 1),
  stretches('southWestVerge', -1, 1),
  stretches('eastTrack', 2, 0),
  stretches('southEastTrack', 1, 1),
  stretches('southWestTrack', -1, 1),
  patches('court', isBuilt),
  layer(WarLayer.WALLS, wallAt),
];
