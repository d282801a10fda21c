import { warMap } from '#content/leagueWar/map/warMap';
import { remembered } from '#core/util/remembered';
import type { TiledFile, Vec2 } from '#engine';
import { tileKey, tileOfKey } from '#features/leagueWar/map/cells/tiles';
import { AStarBinaryHeap } from '#features/leagueWar/map/route/AStarBinaryHeap';
import { pathOf } from '#features/leagueWar/map/route/marches';
import { type Grid, RouteGraphHexagonal } from '#features/leagueWar/map/route/RouteGraph';
import type { WallChecker } from '#features/leagueWar/map/route/walls';
import { type BuildingProperties, WarLayer } from '#features/leagueWar/map/warMapFile';

/** A building as the map has it. */
export interface Site extends BuildingProperties {
  readonly id: number;
  readonly cell: Vec2;
}

/** The shortest way between two buildings, whoever holds those along it. */
export interface Road {
  readonly path: readonly Vec2[];
  /** The buildings after the first, up to the last. */
  readonly stops: readonly Site[];
}

const layerOf = (file: TiledFile, name: string) => file.layers.find(layer => layer.name === name);

function sitesOf(file: TiledFile): Site[] {
  return (layerOf(file, WarLayer.BUILDINGS)?.objects ?? []).map(({ id, properties = [] }) => {
    const named = Object.fromEntries(properties.map(({ name, value }) => [name, value]));
    return { ...named, id, cell: tileOfKey(String(named.index)) } as Site;
  });
}

function gridOf(file: TiledFile): Grid {
  const tiles = layerOf(file, WarLayer.WALLS)?.data ?? [];
  const column = (x: number) => Array.from({ length: file.height }, (_, y) => Number(tiles[y * file.width + x]));
  return Array.from({ length: file.width }, (_, x) => column(x));
}

/** What the map's file says: the same for every match. */
class Field {
  readonly sites: readonly Site[];
  private readonly byId: ReadonlyMap<number, Site>;
  private readonly byCell: ReadonlyMap<string, Site>;
  private readonly graph: RouteGraphHexagonal;
  private readonly finder: AStarBinaryHeap;
  private readonly roads = new Map<Site, Map<Site, Road>>();

  constructor(file: TiledFile) {
    this.sites = sitesOf(file);
    this.byId = new Map(this.sites.map(site => [site.id, site]));
    this.byCell = new Map(this.sites.map(site => [site.index, site]));
    this.graph = new RouteGraphHexagonal(file.staggeraxis === 'x', file.staggerindex === 'even');
    this.finder = new AStarBinaryHeap(undefined, { isWall: weight => weight > 0 }, this.graph, gridOf(file));
  }

  find(id: number): Site | undefined {
    return this.byId.get(id);
  }

  /** By an id that the server has noted itself. */
  site(id: number): Site {
    return this.byId.get(id)!;
  }

  siteAt(index: string): Site | undefined {
    return this.byCell.get(index);
  }

  /** Whether each cell after the first is a neighbour of the one before, and no wall. */
  canWalk(path: readonly Vec2[], walls: WallChecker): boolean {
    return path.slice(1).every((cell, before) => {
      const node = this.graph.neighbors(path[before]).find(({ x, y }) => x === cell.x && y === cell.y);
      return node !== undefined && !node.isWall(walls, true);
    });
  }

  road(from: Site, to: Site): Road {
    const roads = remembered(this.roads, from, () => new Map<Site, Road>());
    return remembered(roads, to, () => {
      const route = this.finder.search(from.cell, to.cell, true);
      return { path: pathOf(from.cell, route), stops: route.flatMap(cell => this.siteAt(tileKey(cell)) ?? []) };
    });
  }
}

let read: Field | undefined;

/** It is read when the first army needs it. */
export function field(): Field {
  read ??= new Field(warMap());
  return read;
}
