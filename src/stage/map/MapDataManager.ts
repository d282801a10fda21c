import type { TiledMap, Vec2 } from '#engine';
import { AStar } from './grid/AStar';
import { DiamondMap } from './grid/DiamondMap';
import { MapDataStatus, WalkGrid } from './grid/WalkGrid';
import type { MapCreature } from './objects/MapCreature';
import { MapCreatureGroup } from './objects/MapCreatureGroup';

export const GROUND_LAYER = 'base1';
const ROAD_LAYER = 'base_road';

export interface Walk {
  /** The middles of the tiles on the way; where one stands already, that one alone. */
  readonly points: Vec2[];
  /** Otherwise they end as near to the target as one can get. */
  readonly canArrive: boolean;
}

/** What is known of one loaded map: its tiles, where one can walk, and its objects. */
export class MapDataManager {
  readonly tiledMap: DiamondMap;
  readonly grid: WalkGrid;
  readonly objectGroup: MapCreatureGroup;
  private readonly astar: AStar;

  /** One walks on the road; on a map without one, on the tiles of the ground whose numbers are `walkable`. */
  constructor(
    shown: TiledMap,
    readonly mapId: number,
    walkable: readonly number[] = [],
  ) {
    this.tiledMap = new DiamondMap(shown);
    const road = shown.layer(ROAD_LAYER)?.tiles;
    const statuses = (shown.layer(GROUND_LAYER)?.tiles ?? []).map((ground, index) => {
      if (!ground) return MapDataStatus.NoTile;
      const isWay = road ? road[index] > 0 : walkable.includes(ground);
      return isWay ? MapDataStatus.CanMove : MapDataStatus.NotMove;
    });
    this.grid = new WalkGrid(statuses, this.tiledMap.settings.columns);
    this.astar = new AStar(this.grid);
    this.objectGroup = new MapCreatureGroup(this.tiledMap, this.grid);
  }

  /** By the stage's place in its chapter. */
  getObjectByStageId(place: number): MapCreature | undefined {
    return this.objectGroup.getObjectByStageSortId(place);
  }

  findPath(from: Vec2, to: Vec2): Walk {
    const { tiles, canArrive } = this.astar.tileFindPath(from, to);
    const way = canArrive && tiles.length === 0 ? [to] : tiles;
    return { points: way.map(tile => this.tiledMap.tile2Map(tile)), canArrive };
  }
}
