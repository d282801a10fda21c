import { stationMap } from '#content/stage/era/stationMap';
import { remembered } from '#core/util/remembered';
import type { TiledFile, Vec2 } from '#engine';
import { AStar } from '#stage/map/grid/AStar';
import { MapDataStatus, WalkGrid } from '#stage/map/grid/WalkGrid';
import { ObjectType } from '#stage/map/objects/ObjectType';

/** An object of the map. A number that it does not have is 0. */
export interface EraObject {
  readonly id: number;
  readonly name: string;
  readonly tile: Vec2;
  readonly eventId: number;
  readonly blocks: boolean;
  readonly fightId: number;
  readonly boxId: number;
  /** The object that is finished along with it. */
  readonly opens: number;
  /** The gate where one comes out. */
  readonly partner: number;
  /** The npc rows that it offers. */
  readonly roles: readonly number[];
  /** The least quality of the buffs that it offers. */
  readonly buffQuality: number;
}

const layerOf = ({ layers }: TiledFile, name: string) => layers.find(layer => layer.name === name);

function objectsOf(file: TiledFile): EraObject[] {
  return (layerOf(file, 'object')?.objects ?? []).flatMap(({ id, name, x, y, properties = [] }) => {
    if (!name) return [];
    const value = (key: string) => properties.find(property => property.name === key)?.value;
    const number = (key: string) => Number(value(key) ?? 0);
    return {
      id,
      name,
      tile: { x: Math.floor(x / file.tileheight), y: Math.floor(y / file.tileheight) },
      eventId: number('eventID'),
      blocks: number('objectType') === ObjectType.BLOCK,
      fightId: number('fightid'),
      boxId: number('boxId'),
      opens: number('opens'),
      partner: number('partner'),
      roles: value('roles')?.toString().split(',').map(Number) ?? [],
      buffQuality: number('buffQuality'),
    };
  });
}

/** The file that the client shows, as far as the rules need it. */
export class EraMap {
  private static readonly read = new Map<number, EraMap>();

  readonly objects: readonly EraObject[];
  private readonly statuses: readonly MapDataStatus[];
  private readonly columns: number;

  private constructor(file: TiledFile) {
    const road = layerOf(file, 'base_road')?.data as readonly number[];
    this.objects = objectsOf(file);
    this.statuses = road.map(tile => (tile > 0 ? MapDataStatus.CanMove : MapDataStatus.NotMove));
    this.columns = file.width;
  }

  static of(mapId: number): EraMap {
    return remembered(EraMap.read, mapId, () => new EraMap(stationMap(mapId)));
  }

  get start(): Vec2 {
    return this.objects.find(({ name }) => name === 'chushendian')!.tile;
  }

  object(id: number): EraObject | undefined {
    return this.objects.find(object => object.id === id);
  }

  /** Where a walk towards a tile ends: on it, or as near as the road and what still bars it allow. */
  walk(from: Vec2, to: Vec2, finished: readonly number[]): Vec2 {
    const grid = new WalkGrid([...this.statuses], this.columns);
    for (const { id, blocks, tile } of this.objects) {
      if (blocks && !finished.includes(id)) grid.setValue(MapDataStatus.NotMove, tile);
    }
    return new AStar(grid).tileFindPath(from, to).tiles.at(-1) ?? from;
  }
}
