import type { Rect, Vec2 } from '#engine';
import { isShifted, type MapInfo } from './MapInfo';
import { OrientationAdapter } from './OrientationAdapter';

function hexParamsOf({ orientation, tileSize, staggerAxis, staggerIndex, hexSideLength }: MapInfo) {
  const tileWidth = tileSize.width & ~1;
  const tileHeight = tileSize.height & ~1;
  const staggerX = staggerAxis === 'x';
  const side = orientation === 'hexagonal' ? hexSideLength : 0;
  const sideLengthX = staggerX ? side : 0;
  const sideLengthY = staggerX ? 0 : side;
  const sideOffsetX = (tileWidth - sideLengthX) / 2;
  const sideOffsetY = (tileHeight - sideLengthY) / 2;
  return {
    tileWidth,
    tileHeight,
    staggerX,
    staggerEven: staggerIndex === 'even',
    sideLengthX,
    sideLengthY,
    sideOffsetX,
    sideOffsetY,
    columnWidth: sideOffsetX + sideLengthX,
    rowHeight: sideOffsetY + sideLengthY,
  };
}

/** A cell that reaches into a block of two columns and two rows: its centre there, and its place from the block's. */
interface Candidate extends Vec2 {
  readonly column: number;
  readonly row: number;
}

/** Hexagons, and with a side of 0 staggered diamonds. */
export class Hexagonal extends OrientationAdapter {
  readonly hexParams = hexParamsOf(this.mapInfo);
  private readonly _candidates = this.candidates();

  doStaggerX(x: number): boolean {
    return this.hexParams.staggerX && isShifted(x, this.hexParams.staggerEven);
  }

  doStaggerY(y: number): boolean {
    return !this.hexParams.staggerX && isShifted(y, this.hexParams.staggerEven);
  }

  override tileToPixelCoords(tile: Vec2): Vec2 {
    this.checkAnchor();
    const { staggerX, tileWidth, tileHeight, sideLengthY, sideOffsetY, columnWidth, rowHeight } = this.hexParams;
    const x = Math.floor(tile.x);
    const y = Math.floor(tile.y);
    const firstRow = this.mapSizeInPixel.height - tileHeight;
    if (staggerX) return { x: x * columnWidth, y: firstRow - y * tileHeight - (this.doStaggerX(x) ? rowHeight : 0) };
    const rounding = Math.floor(sideLengthY / 2) + Math.floor(sideOffsetY) - tileHeight / 2;
    return { x: x * tileWidth + (this.doStaggerY(y) ? columnWidth : 0), y: firstRow - y * rowHeight + rounding };
  }

  override pixelToTileCoords(pixel: Vec2): Vec2 {
    this.checkAnchor();
    const { staggerX, staggerEven, columnWidth, rowHeight } = this.hexParams;
    const { x, y } = this.fromFirstBlock(pixel);
    const block = { x: Math.floor(x / (2 * columnWidth)), y: Math.floor(y / (2 * rowHeight)) };
    const inBlock = { x: x - block.x * 2 * columnWidth, y: y - block.y * 2 * rowHeight };
    const distance = (centre: Vec2) => (centre.x - inBlock.x) ** 2 + (centre.y - inBlock.y) ** 2;
    const { column, row } = this._candidates.reduce((best, one) => (distance(one) < distance(best) ? one : best));
    const line = (blocks: number) => 2 * blocks + Number(staggerEven);
    return staggerX ? { x: line(block.x) + column, y: block.y + row } : { x: block.x + column, y: line(block.y) + row };
  }

  /** Around a block of cells, from the pixel corner of its first. */
  boundingRect(x: number, y: number, columns: number, rows: number): Rect {
    const { staggerX, tileWidth, tileHeight, sideOffsetX, sideOffsetY, columnWidth, rowHeight } = this.hexParams;
    const corner = this.tileToPixelCoords({ x, y });
    if (staggerX) {
      const stagger = columns > 1 ? rowHeight : 0;
      const size = { width: columns * columnWidth + sideOffsetX, height: rows * tileHeight + stagger };
      return { x: corner.x, y: corner.y - (this.doStaggerX(x) ? stagger : 0), ...size };
    }
    const stagger = rows > 1 ? columnWidth : 0;
    const size = { width: columns * tileWidth + stagger, height: rows * rowHeight + sideOffsetY };
    return { x: corner.x - (this.doStaggerY(y) ? stagger : 0), y: corner.y, ...size };
  }

  /** The outline of a cell in eight points, of which a hexagon has two twice. */
  tileToScreenPolygon(x: number, y: number): Vec2[] {
    const { tileWidth, tileHeight, sideOffsetX, sideOffsetY } = this.hexParams;
    const corner = this.tileToPixelCoords({ x, y });
    return [
      [0, tileHeight - sideOffsetY],
      [0, sideOffsetY],
      [sideOffsetX, 0],
      [tileWidth - sideOffsetX, 0],
      [tileWidth, sideOffsetY],
      [tileWidth, tileHeight - sideOffsetY],
      [tileWidth - sideOffsetX, tileHeight],
      [sideOffsetX, tileHeight],
    ].map(([dx, dy]) => ({ x: corner.x + dx, y: corner.y + dy }));
  }

  /** With y downwards, as the rows count. */
  private fromFirstBlock({ x, y }: Vec2): Vec2 {
    const { staggerX, staggerEven, tileWidth, tileHeight, sideOffsetX, sideOffsetY } = this.hexParams;
    const down = this.mapSizeInPixel.height - y;
    if (staggerX) return { x: x - (staggerEven ? tileWidth : sideOffsetX), y: down };
    return { x, y: down - (staggerEven ? tileHeight : sideOffsetY) };
  }

  private candidates(): Candidate[] {
    const { staggerX, sideLengthX, sideLengthY, columnWidth, rowHeight } = this.hexParams;
    const x = sideLengthX / 2 + columnWidth;
    const y = sideLengthY / 2 + rowHeight;
    if (staggerX) {
      return [
        { x: x - columnWidth, y, column: 0, row: 0 },
        { x, y: y - rowHeight, column: 1, row: -1 },
        { x, y: y + rowHeight, column: 1, row: 0 },
        { x: x + columnWidth, y, column: 2, row: 0 },
      ];
    }
    return [
      { x, y: y - rowHeight, column: 0, row: 0 },
      { x: x - columnWidth, y, column: -1, row: 1 },
      { x: x + columnWidth, y, column: 0, row: 1 },
      { x, y: y + rowHeight, column: 0, row: 2 },
    ];
  }
}
