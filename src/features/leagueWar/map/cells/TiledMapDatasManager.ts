import { remembered } from '#core/util/remembered';
import { type Node, type Rect, type Size, TileGrid, type TileLayer, type Vec2 } from '#engine';
import { type CellTest, floodFill } from './floodFill';
import { Hexagonal } from './Hexagonal';
import { gridSettingsOf, type MapInfo } from './MapInfo';

const NO_OFFSET: Vec2 = { x: 0, y: 0 };

const managers = new WeakMap<Node, TiledMapDatasManager>();

/** Where the cells of a map's node lie. Cells count from the top left, pixels from the node's bottom left corner. */
export class TiledMapDatasManager {
  mapInfo!: MapInfo;
  mapSizeInPixel!: Size;
  orientationAdapter!: Hexagonal;

  private constructor(readonly mapRoot: Node) {}

  /** A node has one manager, which takes the latest map. The node's anchor must be (0, 0). */
  static create(mapNode: Node, mapInfo: MapInfo): TiledMapDatasManager {
    const manager = remembered(managers, mapNode, () => new TiledMapDatasManager(mapNode));
    manager.mapInfo = mapInfo;
    manager.mapSizeInPixel = new TileGrid(gridSettingsOf(mapInfo)).size;
    manager.orientationAdapter = new Hexagonal(mapNode, mapInfo, manager.mapSizeInPixel);
    return manager;
  }

  get tileSize(): Size {
    return this.mapInfo.tileSize;
  }

  get mapSize(): Size {
    return this.mapInfo.mapSize;
  }

  pixelToTileCoords(pixel: Vec2): Vec2 {
    return this.orientationAdapter.pixelToTileCoords(pixel);
  }

  /** For taps: it gives the cell of the building that stands there. */
  worldToTileCoords(world: Vec2): Vec2 {
    return this.orientationAdapter.worldToTileCoords(world);
  }

  /** The bottom left corner of the cell's box, moved by an offset in tiles. */
  tileToPixelCoords(tile: Vec2, offset = NO_OFFSET): Vec2 {
    const { x, y } = this.orientationAdapter.tileToPixelCoords(tile);
    return { x: x + offset.x * this.tileSize.width, y: y + offset.y * this.tileSize.height };
  }

  tileToWorldCoords(tile: Vec2, offset = NO_OFFSET): Vec2 {
    return this.mapRoot.toWorld(this.tileToPixelCoords(tile, offset));
  }

  hitTest(world: Vec2): boolean {
    return this.orientationAdapter.hitTest(world);
  }

  isSafe(tile: Vec2): boolean {
    return this.orientationAdapter.isSafe(tile);
  }

  forEachTiles(layer: Pick<TileLayer, 'tileAt'>, visit: (gid: number, x: number, y: number) => void): void {
    this.orientationAdapter.forEachTiles(layer, visit);
  }

  tileCoordsToIndex({ x, y }: Vec2): number {
    return Math.floor(x) + Math.floor(y) * this.mapSize.width;
  }

  indexToTileCoords(index: number): Vec2 {
    return { x: index % this.mapSize.width, y: Math.floor(index / this.mapSize.width) };
  }

  queryFloodFillRegion(start: Vec2, accept: CellTest): Vec2[] {
    return floodFill(this.mapInfo, start, (x, y) => this.isSafe({ x, y }) && accept(x, y));
  }

  performFloodFillRegion(start: Vec2, accept: CellTest, visit: (x: number, y: number) => void): void {
    for (const { x, y } of this.queryFloodFillRegion(start, accept)) visit(x, y);
  }

  boundingRect(x: number, y: number, columns: number, rows: number): Rect {
    return this.orientationAdapter.boundingRect(x, y, columns, rows);
  }
}
