import type { GridSettings, Size } from '#engine';

export interface MapInfo {
  readonly orientation: GridSettings['orientation'];
  readonly tileSize: Size;
  /** In columns and rows. */
  readonly mapSize: Size;
  readonly staggerAxis: 'x' | 'y';
  readonly staggerIndex: 'odd' | 'even';
  readonly hexSideLength: number;
}

/** `mapInfoOf(tiledMap.map.grid.settings)` */
export const mapInfoOf = ({ columns, rows, tileWidth, tileHeight, ...layout }: GridSettings): MapInfo => ({
  ...layout,
  tileSize: { width: tileWidth, height: tileHeight },
  mapSize: { width: columns, height: rows },
});

export const gridSettingsOf = ({ tileSize, mapSize, ...layout }: MapInfo): GridSettings => ({
  ...layout,
  columns: mapSize.width,
  rows: mapSize.height,
  tileWidth: tileSize.width,
  tileHeight: tileSize.height,
});

/** Whether a row, or a column where those are staggered, is moved by half a cell. */
export const isShifted = (line: number, staggerEven: boolean): boolean => ((line & 1) === 1) !== staggerEven;
