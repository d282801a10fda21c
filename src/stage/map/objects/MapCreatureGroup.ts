import type { Vec2 } from '#engine';
import type { DiamondMap } from '../grid/DiamondMap';
import type { WalkGrid } from '../grid/WalkGrid';
import { MapCreature } from './MapCreature';
import { ObjectType } from './ObjectType';

export const OBJECT_LAYER = 'object';
const SPAWN_POINT = 'chushendian';
const SWITCH_POINT = 'qiehuan';

/** The objects of one map. Of two with the same name, id, stage or tile the later one is found. */
export class MapCreatureGroup {
  /** Those with a name, in the layer's order. */
  readonly objects: readonly MapCreature[];
  /** Those without: they are only looked at. */
  readonly images: readonly MapCreature[];

  constructor(
    map: DiamondMap,
    private readonly grid: WalkGrid,
  ) {
    const all = (map.layer(OBJECT_LAYER)?.objects ?? []).map(raw => new MapCreature(raw, map));
    this.objects = all.filter(object => object.creaturName !== '');
    this.images = all.filter(object => object.creaturName === '');
    for (const object of this.objects) this.setObjectVisible(object, true);
  }

  getObject(id: number): MapCreature | undefined {
    return this.objects.findLast(object => object.id === id);
  }

  getObjectByName(name: string): MapCreature | undefined {
    return this.objects.findLast(object => object.creaturName === name);
  }

  getObjectByTile({ x, y }: Vec2): MapCreature | undefined {
    return this.objects.findLast(({ tilePos }) => tilePos.x === x && tilePos.y === y);
  }

  /** By the stage's place in its chapter. */
  getObjectByStageSortId(place: number): MapCreature | undefined {
    return this.objects.findLast(object => object.stageID === place);
  }

  getAllStageObjects(): MapCreature[] {
    return this.objects.filter(object => object.stageID !== undefined);
  }

  getPlayerObject(): MapCreature | undefined {
    return this.objects.findLast(object => object.objectType === ObjectType.PLAYER);
  }

  /** Where the player enters the map. */
  getMapCreature(): MapCreature | undefined {
    return this.getObjectByName(SPAWN_POINT);
  }

  /** Where the portal to the next map opens. */
  getMapQieHuan(): MapCreature | undefined {
    return this.getObjectByName(SWITCH_POINT);
  }

  /** Showing marks the object's tile. Hiding takes its views away, but leaves the tile as it is. */
  setObjectVisible(which: MapCreature | string, visible: boolean): MapCreature | undefined {
    const object = typeof which === 'string' ? this.getObjectByName(which) : which;
    if (!object) return undefined;
    if (!visible) this.removeObjectView(object);
    else if (object.walkStatus !== undefined) this.grid.setValue(object.walkStatus, object.tilePos);
    object.isHide = !visible;
    return object;
  }

  removeObjectView({ viewObjs }: MapCreature): void {
    for (const node of viewObjs.splice(0)) node.destroy();
  }
}
