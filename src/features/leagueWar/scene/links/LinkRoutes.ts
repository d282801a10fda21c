import { remembered } from '#core/util/remembered';
import type { Vec2 } from '#engine';
import { tileKey, tileOfKey } from '../../map/cells/tiles';
import type { AStarBinaryHeap } from '../../map/route/AStarBinaryHeap';
import { isMainBuilding, type SlgBuildingData } from '../../match/SlgBuildingData';
import type { WarLand } from '../WarLand';

export interface LinkedCell {
  readonly cell: Vec2;
  readonly leagueId: number;
}

interface Link {
  readonly from: SlgBuildingData;
  readonly to: SlgBuildingData;
}

const HELD = { leagueId: 1 };
const FREE = { leagueId: 0 };

/**
 * The roads between a league's buildings. A link over a third building is two links, so every other building counts as
 * a wall here: then no capture changes a route, and each is searched once.
 */
export class LinkRoutes {
  /** Routes that were found, by the cells where they begin and end: each capture asks for all of them. */
  private readonly _routes = new Map<string, Map<string, readonly Vec2[]>>();
  private readonly _search: AStarBinaryHeap;
  private _target = '';

  constructor(land: WarLand) {
    const sites = new Set(land.buildings.map(({ index }) => index));
    const buildingAt = (index: string) => (index === this._target ? HELD : sites.has(index) ? FREE : undefined);
    this._search = land.searchFor({ ownLeagueId: HELD.leagueId, targetIndex: undefined, buildingAt });
  }

  /** No link begins at a main building. */
  linksOf(buildings: readonly SlgBuildingData[]): Link[] {
    const held = buildings.filter(({ leagueId }) => leagueId > 0);
    return held
      .filter(building => !isMainBuilding(building))
      .flatMap(from => held.filter(to => to.leagueId === from.leagueId).map(to => ({ from, to })));
  }

  /** Each cell once, for the league that has it first. */
  cellsOf(buildings: readonly SlgBuildingData[]): LinkedCell[] {
    const cells = new Map<string, LinkedCell>();
    for (const link of this.linksOf(buildings)) {
      const { leagueId } = link.from;
      for (const cell of this.route(link)) {
        if (!cells.has(tileKey(cell))) cells.set(tileKey(cell), { cell, leagueId });
      }
    }
    return [...cells.values()];
  }

  route({ from, to }: Link): readonly Vec2[] {
    const fromHere = remembered(this._routes, from.index, () => new Map<string, readonly Vec2[]>());
    return remembered(fromHere, to.index, () => {
      this._target = to.index;
      return this._search.search(tileOfKey(from.index), tileOfKey(to.index), false);
    });
  }
}
