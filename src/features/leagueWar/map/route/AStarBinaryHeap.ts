import type { Vec2 } from '#engine';
import type { GridNode } from './GridNode';
import { OpenList } from './OpenList';
import type { CoordinateTransform, Grid, RouteGraph } from './RouteGraph';
import type { WallChecker } from './walls';

export type Heuristic = (a: Vec2, b: Vec2) => number;

const zeroIsWall: WallChecker = { isWall: weight => weight === 0 };

/** Finds the route with the fewest steps. The server has no pixels, and gives it no transform. */
export class AStarBinaryHeap {
  static readonly manhattan: Heuristic = (a, b) => Math.abs(b.x - a.x) + Math.abs(b.y - a.y);
  static readonly hexagonal: Heuristic = (a, b) =>
    (Math.abs(a.x - b.x) + Math.abs(a.y - b.y) + Math.abs(a.x + a.y - b.x - b.y)) / 2;
  static readonly euclidean: Heuristic = (a, b) => Math.hypot(a.x - b.x, a.y - b.y);

  private readonly _wallChecker: WallChecker;
  private _graph!: RouteGraph;

  constructor(
    private readonly coordinateTransform: CoordinateTransform | undefined,
    wallChecker: WallChecker | undefined,
    graph: RouteGraph,
    grid: Grid,
  ) {
    this._wallChecker = wallChecker ?? zeroIsWall;
    this.updateRouteGraph(graph, grid);
  }

  updateRouteGraph(graph: RouteGraph, grid: Grid): void {
    this._graph = graph;
    graph.coordinateTransform = this.coordinateTransform;
    graph.init(grid);
  }

  /** From the first cell after the start to the end; empty when there is no route, or no need of one. */
  search(from: Vec2, to: Vec2, wallMode: boolean, heuristic = AStarBinaryHeap.manhattan): GridNode[] {
    const graph = this._graph;
    graph.cleanDirty();
    const start = graph.getGridNode(from);
    const end = graph.getGridNode(to);
    if (!start || !end) return [];
    const open = new OpenList();
    graph.markDirty(start);
    for (let node: GridNode | undefined = start; node; node = open.pop()) {
      if (node === end) return this.pathTo(end);
      node.closed = true;
      for (const next of graph.neighbors(node)) {
        if (next.closed || next.isWall(this._wallChecker, wallMode)) continue;
        next.h ??= heuristic(next, end);
        this.reach(next, node, open);
      }
    }
    return [];
  }

  /** In walking order, without the start. */
  pathTo(end: GridNode): GridNode[] {
    const route: GridNode[] = [];
    for (let node = end; node.parent; node = node.parent) route.push(node);
    return route.reverse();
  }

  /** Notes the step, unless the cell is known by a way that is no longer. */
  private reach(node: GridNode, from: GridNode, open: OpenList): void {
    const g = from.g + node.getCost();
    if (node.visited && g >= node.g) return;
    node.parent = from;
    node.g = g;
    node.f = g + (node.h ?? 0);
    if (node.visited) {
      open.rescore(node);
    } else {
      node.visited = true;
      this._graph.markDirty(node);
      open.push(node);
    }
  }
}
