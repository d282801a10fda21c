// What the war map's file holds, for whoever writes, draws or plays by it.

export const WAR_MAP = 'TileMap/slg5';

export const WarLayer = {
  /** Any tile here is a wall. */
  WALLS: 'base1',
  DECOR: 'building',
  BUILDINGS: 'object',
} as const;

export const BuildType = { PLAIN: '1', MAIN: '2', HALL: '3' } as const;

/** The properties of an object of `WarLayer.BUILDINGS`. The object's own id is the building's. */
export interface BuildingProperties {
  /** The key of its name. */
  readonly buildName: string;
  readonly hp: number;
  /** Its picture. */
  readonly res: string;
  readonly buildType: string;
  readonly score: number;
  /** Its cell: "12,7". */
  readonly index: string;
}

/** Hexagons with a point at the top; odd rows are moved to the right. */
export const WAR_CELL = { width: 200, height: 160, side: 80 } as const;

/** A picture of tiles beside the map's file: a row for each kind, and a column for each variant. */
export interface WarSheet<Kind extends string = string> {
  readonly image: string;
  /** Of one tile. */
  readonly width: number;
  readonly height: number;
  /** How far below the tile's upper edge the middle of its cell lies. */
  readonly middle: number;
  readonly kinds: readonly Kind[];
}

// biome-ignore format: a table
export const warSheets = {
  ground: { image: 'slg_ground', width: 296, height: 228, middle: 114, kinds: ['grass', 'shore', 'shallows', 'deep', 'court'] },
  roads: {
    image: 'slg_roads', width: 268, height: 188, middle: 94,
    kinds: ['eastVerge', 'southEastVerge', 'southWestVerge', 'eastTrack', 'southEastTrack', 'southWestTrack'],
  },
  walls: { image: 'slg_walls', width: 276, height: 304, middle: 204, kinds: ['mountain', 'hill', 'forest', 'water', 'cloud'] },
} as const satisfies Record<string, WarSheet>;

export type WarTile<Sheet extends keyof typeof warSheets> = (typeof warSheets)[Sheet]['kinds'][number];

export const TILE_VARIANTS = 4;
