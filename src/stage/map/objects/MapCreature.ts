import { dal } from '#core/dal';
import type { MapObject, Node, Vec2 } from '#engine';
import type { DiamondMap } from '../grid/DiamondMap';
import { MapDataStatus } from '../grid/WalkGrid';
import { ObjectType } from './ObjectType';

/** The `type` of an object that blocks its tile, whatever its kind. */
const BLOCKING = 2;

const statusOfKind: Readonly<Record<number, MapDataStatus>> = {
  [ObjectType.BLOCK]: MapDataStatus.NotMove,
  [ObjectType.TOUCH]: MapDataStatus.TouchAndEvent,
  [ObjectType.FLOOR]: MapDataStatus.CanMove,
};

const numberOrNone = (value: unknown): number | undefined => (value === undefined ? undefined : Number(value));

/** The row of "mapResources" of that id, if there is one. */
function mapResource(id: number) {
  const row = dal.tploader.mapResourceTpl.getMapResourceById(id);
  return id !== 0 && row.id() === id ? row : undefined;
}

/** An object of a map's layer "object". */
export class MapCreature {
  readonly id: number;
  readonly creaturName: string;
  readonly type: number;
  objectType: number;
  /** The place in its chapter of the stage that it stands for. */
  readonly stageID: number | undefined;
  readonly sortID: number;
  readonly eventID: number | undefined;
  readonly resID: number;
  /** Its place on the map's node. */
  readonly gridX: number;
  readonly gridY: number;
  readonly tilePos: Vec2;
  isHide = false;
  /** The nodes that show it; they go when it is hidden. */
  readonly viewObjs: Node[] = [];

  /** What a kind of map adds to its objects is read from `tileCreatureData.properties`. */
  constructor(
    readonly tileCreatureData: MapObject,
    map: DiamondMap,
  ) {
    const { id, name, properties } = tileCreatureData;
    const place = map.placeOf(tileCreatureData);
    this.id = id;
    this.creaturName = name;
    this.type = Number(properties.typeValue) || 1;
    this.objectType = Number(properties.objectType) || ObjectType.EVENT;
    this.stageID = numberOrNone(properties.stageid);
    this.sortID = numberOrNone(properties.sortID) ?? -1;
    this.eventID = numberOrNone(properties.eventID);
    this.resID = Number(properties.objectRes) || 0;
    this.gridX = place.x;
    this.gridY = place.y;
    this.tilePos = map.map2Tile(place);
  }

  get resConfig() {
    return mapResource(this.resID);
  }

  /**
   * The status that the object gives its tile while it is shown. Undefined for a mere marker, which leaves the tile as
   * it is.
   */
  get walkStatus(): MapDataStatus | undefined {
    if (this.type === BLOCKING) return MapDataStatus.NotMove;
    if (this.objectType >= ObjectType.FIRST_MARKER) return undefined;
    return statusOfKind[this.objectType] ?? MapDataStatus.MoveAndEvent;
  }
}
