/** The parts of a map editor's JSON export that the game reads. */
export interface TiledFile {
  readonly orientation: 'orthogonal' | 'isometric' | 'staggered' | 'hexagonal';
  readonly width: number;
  readonly height: number;
  readonly tilewidth: number;
  readonly tileheight: number;
  /**
   * Left out, this is read as 'y' and `staggerindex` as 'odd', so the odd rows are the shifted
   * ones.
   */
  readonly staggeraxis?: 'x' | 'y';
  readonly staggerindex?: 'odd' | 'even';
  readonly hexsidelength?: number;
  readonly infinite?: boolean;
  readonly layers: readonly FileLayer[];
  readonly tilesets: readonly FileTileset[];
  readonly properties?: readonly FileProperty[];
}

export interface FileLayer {
  readonly type: string;
  readonly name: string;
  readonly visible?: boolean;
  readonly opacity?: number;
  readonly offsetx?: number;
  readonly offsety?: number;
  /**
   * Tile numbers, row by row from the top; a string is packed data, which `readLayer` refuses.
   * High bits can hold flags: 0x80000003 is tile 3, mirrored.
   */
  readonly data?: readonly number[] | string;
  readonly objects?: readonly FileObject[];
  readonly layers?: readonly FileLayer[];
}

export interface FileObject {
  readonly id: number;
  readonly name?: string;
  readonly type?: string;
  readonly x: number;
  /**
   * Counts downwards from the map's top, while the scene counts upwards: `readObject` has the grid
   * convert it.
   */
  readonly y: number;
  readonly width?: number;
  readonly height?: number;
  readonly rotation?: number;
  readonly visible?: boolean;
  readonly gid?: number;
  /**
   * Relative to the object's own `x` and `y`, which `readObject` adds before it converts a point.
   */
  readonly polygon?: readonly FilePoint[];
  readonly polyline?: readonly FilePoint[];
  readonly properties?: readonly FileProperty[];
}

export interface FilePoint {
  readonly x: number;
  readonly y: number;
}

export interface FileProperty {
  readonly name: string;
  readonly value: unknown;
}

/** One picture full of tiles, or a picture for each tile. */
export interface FileTileset {
  /**
   * Number of the set's first tile within the map. A tile's `id` counts from 0 in its set, so
   * number 7 in a set from 5 is `id` 2.
   */
  readonly firstgid: number;
  readonly name?: string;
  readonly source?: string;
  readonly image?: string;
  readonly columns: number;
  readonly tilewidth: number;
  readonly tileheight: number;
  readonly margin?: number;
  readonly spacing?: number;
  readonly tileoffset?: FilePoint;
  readonly tiles?: readonly {
    readonly id: number;
    readonly image?: string;
    readonly imagewidth?: number;
    readonly imageheight?: number;
  }[];
}
