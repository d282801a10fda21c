import type { Picture } from '../../assets/Picture';
import type { Rect, Vec2 } from '../../scene/geometry';
import { Drawable } from '../Drawable';
import type { MapData, MapLayer, MapObject } from './readTiledMap';
import type { Tile } from './Tileset';

/** Bits of a tile's number that say how it is turned. */
const FLIP_X = 0x80000000;
const FLIP_Y = 0x40000000;
const FLIP_DIAGONAL = 0x20000000;
const NUMBER = 0x0fffffff;
/** Tiles are looked up by squares of this many pixels. */
const SQUARE = 256;

/**
 * The key of a square, as a number. Texts would take several times as long for the thousands of tiles of a large map,
 * which are all looked at in one frame.
 */
const squareKey = (column: number, row: number) => column * 0x8000 + row;

/** A tile where it is drawn: `x` and `y` are its bottom left corner in the layer's own space. */
export interface PlacedTile extends Vec2 {
  readonly tile: Tile;
  readonly isMirroredX: boolean;
  readonly isMirroredY: boolean;
  readonly isTurned: boolean;
}

/** One layer of a tiled map: its tiles, its objects and the objects' tiles. Only what is in view is drawn. */
export class TileLayer extends Drawable {
  private _map!: MapData;
  private _layer!: MapLayer;
  /** Missing until the layer is first drawn, or its pictures are asked for. */
  private _placed: PlacedTile[] | undefined;
  /** Indices of the tiles that touch a square. */
  private readonly _squares = new Map<number, number[]>();

  /** @internal */
  show(map: MapData, layer: MapLayer): void {
    this._map = map;
    this._layer = layer;
    this._placed = undefined;
    this.redraw();
  }

  /** Row by row from the top; 0 for none. */
  get tiles(): readonly number[] {
    return this._layer.tiles;
  }

  get objects(): readonly MapObject[] {
    return this._layer.objects;
  }

  /** The pictures of all its tiles, also of those that are out of view. */
  get pictures(): ReadonlySet<Picture> {
    this._placed ??= this.placeAll();
    return new Set(this._placed.map(({ tile }) => tile.picture));
  }

  /** The number of the tile in a cell, without the bits that turn it. */
  tileAt(column: number, row: number): number {
    const { columns, rows } = this._map.grid.settings;
    if (column < 0 || row < 0 || column >= columns || row >= rows) return 0;
    return (this._layer.tiles[row * columns + column] ?? 0) & NUMBER;
  }

  /** @internal The squares that a part of the layer's space touches: as long as they stay, so do the tiles in view. */
  squares({ x, y, width, height }: Rect): Rect {
    const left = Math.floor(x / SQUARE);
    const bottom = Math.floor(y / SQUARE);
    return {
      x: left,
      y: bottom,
      width: Math.floor((x + width) / SQUARE) - left + 1,
      height: Math.floor((y + height) / SQUARE) - bottom + 1,
    };
  }

  /** @internal The tiles in these squares, the lowest first. */
  tilesIn({ x, y, width, height }: Rect): PlacedTile[] {
    const placed = (this._placed ??= this.placeAll());
    const found = new Set<number>();
    for (let column = x; column < x + width; column++) {
      for (let row = y; row < y + height; row++) {
        for (const index of this._squares.get(squareKey(column, row)) ?? []) found.add(index);
      }
    }
    return [...found].sort((a, b) => a - b).map(index => placed[index]);
  }

  private placeAll(): PlacedTile[] {
    const { _map: map, _layer: layer } = this;
    const { columns } = map.grid.settings;
    const placed: PlacedTile[] = [];
    this._squares.clear();
    layer.tiles.forEach((number, i) => {
      if (number) this.place(placed, number, map.grid.cell(i % columns, Math.floor(i / columns)));
    });
    for (const object of layer.objects) if (object.tile && object.isVisible) this.place(placed, object.tile, object);
    return placed;
  }

  private place(all: PlacedTile[], number: number, { x, y }: Vec2): void {
    const tile = this._map.tileset.tile(number & NUMBER);
    if (!tile) return;
    const { size } = this._map.grid;
    const { anchorX, anchorY } = this.node;
    const placed = {
      tile,
      x: x + tile.offset.x - anchorX * size.width,
      y: y + tile.offset.y - anchorY * size.height,
      isMirroredX: (number & FLIP_X) !== 0,
      isMirroredY: (number & FLIP_Y) !== 0,
      isTurned: (number & FLIP_DIAGONAL) !== 0,
    };
    const index = all.push(placed) - 1;
    const { x: left, y: bottom, width, height } = this.squares({ ...tile.part, x: placed.x, y: placed.y });
    for (let column = left; column < left + width; column++) {
      for (let row = bottom; row < bottom + height; row++) {
        const key = squareKey(column, row);
        const list = this._squares.get(key);
        if (list) list.push(index);
        else this._squares.set(key, [index]);
      }
    }
  }
}
