import type { GridSettings, Rect, TiledMap, TileLayer, Vec2 } from '#engine';

/** The middle of a tile, counted from that of tile (0, 0), with y growing downwards. */
export const diamond_GridToMap = (gx: number, gy: number, tw: number, th: number): Vec2 => ({
  x: ((gx - gy) * tw) / 2,
  y: ((gx + gy) * th) / 2,
});

/** The tile of a point that is counted from the lower corner of tile (0, 0), with y growing upwards. */
export const diamond_MapToGrid = (x: number, y: number, tw: number, th: number): Vec2 => ({
  // Subtracted from 0, so that no tile is ever -0.
  x: 0 - Math.floor(y / th - x / tw),
  y: 0 - Math.floor(y / th + x / tw),
});

/** A shown map of diamonds: from tiles to points of its node and back. */
export class DiamondMap {
  readonly settings: GridSettings;
  /** From the node's bottom left corner, where objects count from, to its anchor point. */
  readonly mapAnchorOffset: Vec2;
  /** The middle of tile (0, 0). */
  private readonly origin: Vec2;

  constructor(private readonly tiledMap: TiledMap) {
    const { width, height, anchorX, anchorY } = tiledMap.node;
    this.settings = tiledMap.map!.grid.settings;
    const { rows, tileWidth, tileHeight } = this.settings;
    this.mapAnchorOffset = { x: width * anchorX, y: height * anchorY };
    this.origin = { x: (rows * tileWidth) / 2 - width * anchorX, y: height * (1 - anchorY) - tileHeight / 2 };
  }

  layer(name: string): TileLayer | undefined {
    return this.tiledMap.layer(name);
  }

  tile2Map({ x, y }: Vec2): Vec2 {
    const point = diamond_GridToMap(x, y, this.settings.tileWidth, this.settings.tileHeight);
    return { x: this.origin.x + point.x, y: this.origin.y - point.y };
  }

  map2Tile({ x, y }: Vec2): Vec2 {
    const { tileWidth, tileHeight } = this.settings;
    return diamond_MapToGrid(x - this.origin.x, y - this.origin.y + tileHeight / 2, tileWidth, tileHeight);
  }

  /** The camera moves the map itself, so its node already knows where the view is. */
  screenTouch2Tile(touch: Vec2): Vec2 {
    return this.map2Tile(this.tiledMap.node.toLocal(touch));
  }

  /** Where an object of a layer stands. */
  placeOf({ x, y }: Vec2): Vec2 {
    return { x: x - this.mapAnchorOffset.x, y: y - this.mapAnchorOffset.y };
  }

  /** The rectangle around the middles of a layer's tiles; the whole map for a layer without any. */
  boxOf(layer: string): Rect {
    const { columns } = this.settings;
    const points = (this.layer(layer)?.tiles ?? []).flatMap((tile, index) =>
      tile ? this.tile2Map({ x: index % columns, y: Math.floor(index / columns) }) : [],
    );
    if (points.length === 0) return this.tiledMap.node.box;
    const [xs, ys] = [points.map(point => point.x), points.map(point => point.y)];
    const [x, y] = [Math.min(...xs), Math.min(...ys)];
    return { x, y, width: Math.max(...xs) - x, height: Math.max(...ys) - y };
  }
}
