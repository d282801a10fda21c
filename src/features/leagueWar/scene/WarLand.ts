import { dal } from '#core/dal';
import type { TiledMap, Vec2 } from '#engine';
import { mapInfoOf } from '../map/cells/MapInfo';
import { TiledMapDatasManager } from '../map/cells/TiledMapDatasManager';
import { tileOfKey } from '../map/cells/tiles';
import { AStarBinaryHeap } from '../map/route/AStarBinaryHeap';
import { pathOf } from '../map/route/marches';
import { RouteGraphHexagonal } from '../map/route/RouteGraph';
import { type WarView, warWalls } from '../map/route/walls';
import { type BuildingProperties, WarLayer } from '../map/warMapFile';
import type { MapBuilding } from '../match/SlgBuildingData';

const MIDDLE_OF_CELL: Vec2 = { x: 0.5, y: 0.5 };

const ownView: WarView = {
  get ownLeagueId() {
    return dal.guild.myGuildInfo?.guildId ?? 0;
  },
  get targetIndex() {
    return dal.league.move.currentClickBuild?.index;
  },
  buildingAt: index => dal.league.buildings.mapPosBuildingData.get(index),
};

/** The loaded map, as the scene asks it: where cells lie, what stands on them, and the routes between them. */
export class WarLand {
  readonly tiledMapDatasManager: TiledMapDatasManager;
  readonly buildings: readonly MapBuilding[];
  private readonly _grids: number[][] = [];
  private readonly _pathFinder: AStarBinaryHeap;

  constructor(tileMap: TiledMap) {
    const manager = TiledMapDatasManager.create(tileMap.node, mapInfoOf(tileMap.map!.grid.settings));
    this.tiledMapDatasManager = manager;
    manager.forEachTiles(tileMap.layer(WarLayer.WALLS)!, (tile, x, y) => {
      (this._grids[x] ??= [])[y] = tile;
    });
    const { objects } = tileMap.layer(WarLayer.BUILDINGS)!;
    this.buildings = objects.map(({ id, x, y, properties }) => ({
      ...(properties as unknown as BuildingProperties),
      id,
      x,
      y,
    }));
    this._pathFinder = this.searchFor(ownView);
  }

  /** In the map's pixels. */
  middleOf(cell: Vec2): Vec2 {
    return this.tiledMapDatasManager.tileToPixelCoords(cell, MIDDLE_OF_CELL);
  }

  /** From the army's cell to the building that was tapped last; empty when a foreign one bars every way. */
  marchPath(from: Vec2, index: string): Vec2[] {
    return pathOf(from, this._pathFinder.search(from, tileOfKey(index), true));
  }

  /** A search of its own, with the buildings as this view has them. */
  searchFor(view: WarView): AStarBinaryHeap {
    const { staggerAxis, staggerIndex } = this.tiledMapDatasManager.mapInfo;
    const graph = new RouteGraphHexagonal(staggerAxis === 'x', staggerIndex === 'even');
    return new AStarBinaryHeap(undefined, warWalls(view), graph, this._grids);
  }
}
