import { engine } from '../../current';
import type { Vec2 } from '../../scene/geometry';
import type { FileLayer, FileObject, FileProperty, TiledFile } from './TiledFile';
import { TileGrid } from './TileGrid';
import { Tileset } from './Tileset';

export type Properties = Readonly<Record<string, unknown>>;

/** `x`, `y` and `points` count from the map's bottom left corner; the properties are the ones given in the editor. */
export interface MapObject {
  readonly id: number;
  readonly name: string;
  readonly type: string;
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
  /** Degrees counter-clockwise. */
  readonly angle: number;
  readonly isVisible: boolean;
  /** The number of the tile that shows it; 0 for none. */
  readonly tile: number;
  readonly points: readonly Vec2[];
  readonly properties: Properties;
}

export interface MapLayer {
  readonly name: string;
  readonly isVisible: boolean;
  readonly opacity: number;
  readonly x: number;
  readonly y: number;
  /** The tiles' numbers, row by row from the top; 0 for none. Object layers have no tiles. */
  readonly tiles: readonly number[];
  readonly objects: readonly MapObject[];
}

export interface MapData {
  readonly grid: TileGrid;
  readonly tileset: Tileset;
  readonly layers: readonly MapLayer[];
  readonly properties: Properties;
}

/** Reads a map editor's JSON export. Pictures are named by their paths below `folder`. */
export function readTiledMap(file: TiledFile, folder = ''): MapData {
  if (file.infinite) throw new Error('A map without fixed size cannot be shown');
  const grid = new TileGrid({
    orientation: file.orientation,
    columns: file.width,
    rows: file.height,
    tileWidth: file.tilewidth,
    tileHeight: file.tileheight,
    staggerAxis: file.staggeraxis ?? 'y',
    staggerIndex: file.staggerindex ?? 'odd',
    hexSideLength: file.hexsidelength ?? 0,
  });
  return {
    grid,
    tileset: new Tileset(file.tilesets, image => engine.assets.picture(joinPath(folder, image))),
    layers: file.layers.flatMap(layer => readLayer(layer, grid)),
    properties: readProperties(file.properties),
  };
}

/** Groups are only a matter of the editor: what is in them counts as layers of the map. */
function readLayer(layer: FileLayer, grid: TileGrid): MapLayer[] {
  const { name, visible = true, opacity = 1, offsetx = 0, offsety = 0, data } = layer;
  if (typeof data === 'string') throw new Error(`The layer "${name}" is packed: export it as plain numbers`);
  const own = { name, isVisible: visible, opacity, x: offsetx, y: -offsety };
  if (layer.type === 'group') {
    return (layer.layers ?? [])
      .flatMap(child => readLayer(child, grid))
      .map(child => ({
        ...child,
        isVisible: child.isVisible && visible,
        opacity: child.opacity * opacity,
        x: child.x + own.x,
        y: child.y + own.y,
      }));
  }
  return [{ ...own, tiles: data ?? [], objects: (layer.objects ?? []).map(object => readObject(object, grid)) }];
}

function readObject(object: FileObject, grid: TileGrid): MapObject {
  const points = object.polygon ?? object.polyline ?? [];
  return {
    id: object.id,
    name: object.name ?? '',
    type: object.type ?? '',
    ...grid.point(object.x, object.y),
    width: object.width ?? 0,
    height: object.height ?? 0,
    angle: -(object.rotation ?? 0),
    isVisible: object.visible ?? true,
    tile: object.gid ?? 0,
    points: points.map(point => grid.point(object.x + point.x, object.y + point.y)),
    properties: readProperties(object.properties),
  };
}

const readProperties = (list: readonly FileProperty[] = []): Properties =>
  Object.fromEntries(list.map(({ name, value }) => [name, value]));

function joinPath(folder: string, image: string): string {
  const parts = folder ? folder.split('/') : [];
  for (const part of image.split('/')) {
    if (part === '..') parts.pop();
    else if (part !== '.') parts.push(part);
  }
  return parts.join('/');
}
