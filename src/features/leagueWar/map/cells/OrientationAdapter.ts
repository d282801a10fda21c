import { inRect, type Node, type Size, type TileLayer, type Vec2 } from '#engine';
import type { MapInfo } from './MapInfo';

/** Buildings stand on the bottom edge of their cell, so a tap on one lands half a cell too low. */
const TAP_LIFT = 80;

/** Converts between cells, the pixels of a map's node (from its bottom left corner) and the world. */
export abstract class OrientationAdapter {
  private _hasCheckedAnchor = false;

  constructor(
    protected readonly mapRoot: Node,
    protected readonly mapInfo: MapInfo,
    protected readonly mapSizeInPixel: Size,
  ) {}

  /** A point outside the map gives a cell outside the map. */
  abstract pixelToTileCoords(pixel: Vec2): Vec2;

  /** The bottom left corner of the cell's box. */
  abstract tileToPixelCoords(tile: Vec2): Vec2;

  worldToTileCoords(world: Vec2): Vec2 {
    const { x, y } = this.mapRoot.toLocal(world);
    return this.pixelToTileCoords({ x, y: y + TAP_LIFT });
  }

  hitTest(world: Vec2): boolean {
    const pixel = this.mapRoot.toLocal(world);
    return inRect({ x: 0, y: 0, ...this.mapSizeInPixel }, pixel) && this.isSafe(this.pixelToTileCoords(pixel));
  }

  isSafe({ x, y }: Vec2): boolean {
    const { width, height } = this.mapInfo.mapSize;
    return x >= 0 && x < width && y >= 0 && y < height;
  }

  /** Column by column. */
  forEachTiles(layer: Pick<TileLayer, 'tileAt'>, visit: (gid: number, x: number, y: number) => void): void {
    const { width, height } = this.mapInfo.mapSize;
    for (let x = 0; x < width; x++) {
      for (let y = 0; y < height; y++) visit(layer.tileAt(x, y), x, y);
    }
  }

  protected checkAnchor(): void {
    if (this._hasCheckedAnchor) return;
    if (this.mapRoot.anchorX !== 0 || this.mapRoot.anchorY !== 0) {
      throw new Error('TiledMap 地图暂时只支持 锚点为 0,0 的坐标转换，请设置 TiledMap 节点的锚点为 0,0');
    }
    this._hasCheckedAnchor = true;
  }
}
