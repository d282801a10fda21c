import type { Vec2 } from '#engine';
import { tileKey, tileOfKey } from '../../map/cells/tiles';
import type { AStarBinaryHeap } from '../../map/route/AStarBinaryHeap';
import { isMainBuilding, type SlgBuildingData } from '../../match/SlgBuildingData';
import type { WarLand } from '../WarLand';

export interface LinkedCell {
  readonly cell: Vec2;
  readonly leagueId: number;
}

const HELD = { leagueId: 1 };
const FREE = { leagueId: 0 };

/**
 * The roads between a league's buildings. A link over a third building is two links, so every other building counts as
 * a wall here: then no capture changes a route, and each is searched once.
 */
export class LinkRoutes {
  private readonly _routes = new Map<string, readonly Vec2[]>();
  private readonly _search: AStarBinaryHeap;
  private _target = '';

  constructor(land: WarLand) {
    const sites = new Set(land.buildings.map(({ index }) => index));
    const buildingAt = (index: string) => (index === this._target ? HELD : sites.has(index) ? FREE : undefined);
    this._search = land.searchFor({ ownLeagueId: HELD.leagueId, targetIndex: undefined, buildingAt });
  }

  /** Each cell once, for the league that has it first. No link begins at a main building. */
  cellsOf(buildings: readonly SlgBuildingData[]): LinkedCell[] {
    const held = buildings.filter(({ leagueId }) => leagueId > 0);
    const cells = new Map<string, LinkedCell>();
    for (const from of held.filter(building => !isMainBuilding(building))) {
      const { leagueId } = from;
      const routes = held.filter(to => to.leagueId === leagueId).flatMap(to => this.route(from.index, to.index));
      for (const cell of routes) if (!cells.has(tileKey(cell))) cells.set(tileKey(cell), { cell, leagueId });
    }
    return [...cells.values()];
  }

  private route(from: string, to: string): readonly Vec2[] {
    const key = `${from} ${to}`;
    let route = this._routes.get(key);
    if (!route) {
      this._target = to;
      route = this._search.search(tileOfKey(from), tileOfKey(to), false);
      this._routes.set(key, route);
    }
    return route;
  }
}
