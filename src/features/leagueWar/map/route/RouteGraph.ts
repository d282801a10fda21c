/*
 * Turns a grid of weights into nodes and answers which of them touch a cell, by adding the
 * subclass's steps to its coordinates. The nodes also carry the state of a search, so a graph
 * serves one search at a time: the search marks what it changes, and `cleanDirty` must run before
 * the next. `coordinateTransform` has to be set before `init`, which reads it for each node.
 */
import type { Vec2 } from '#engine';
import { NeighborsDirections, type Step } from '../cells/NeighborsDirections';
import { GridNode } from './GridNode';

/** Weights by column, then row. */
export type Grid = readonly (readonly number[])[];

export interface CoordinateTransform {
  gridToPixel(cell: Vec2): Vec2;
  gridToWorld(cell: Vec2): Vec2;
}

/** The cells that a search walks. Each kind says which are neighbours. */
export abstract class RouteGraph {
  coordinateTransform: CoordinateTransform | undefined;
  private _grid: GridNode[][] = [];
  /** Those that a search has touched: only they are cleared for the next. */
  private _dirtyNodes: GridNode[] = [];

  protected abstract getNeighborsRound(cell: Vec2): readonly Step[];

  init(grid: Grid): void {
    this._grid = grid.map((column, x) => column.map((weight, y) => this.createGridNode(x, y, weight)));
    // The nodes are new, so none needs clearing.
    this._dirtyNodes = [];
  }

  createGridNode(x: number, y: number, weight: number): GridNode {
    const node = new GridNode(x, y, weight);
    // Without a transform, the pixel and world fields stay 0.
    if (!this.coordinateTransform) return node;
    const pixel = this.coordinateTransform.gridToPixel(node);
    const world = this.coordinateTransform.gridToWorld(node);
    return Object.assign(node, { pixelX: pixel.x, pixelY: pixel.y, worldX: world.x, worldY: world.y });
  }

  getGridNode({ x, y }: Vec2): GridNode | undefined {
    // A column outside the grid gives undefined instead of failing, so `neighbors` can ask for x =
    // -1 at the rim.
    return this._grid[x]?.[y];
  }

  neighbors(cell: Vec2): GridNode[] {
    return this.getNeighborsRound(cell)
      .map(([dx, dy]) => this.getGridNode({ x: cell.x + dx, y: cell.y + dy }))
      .filter(node => node !== undefined);
  }

  markDirty(node: GridNode): void {
    this._dirtyNodes.push(node);
  }

  /**
   * A found route consists of these same nodes, so their `parent`, `g` and `f` are lost here.
   */
  cleanDirty(): void {
    for (const node of this._dirtyNodes) node.clear();
    this._dirtyNodes = [];
  }
}

export class RouteGraphHexagonal extends RouteGraph {
  constructor(
    protected readonly staggerX: boolean,
    protected readonly staggerEven: boolean,
  ) {
    super();
  }

  protected override getNeighborsRound(cell: Vec2): readonly Step[] {
    return NeighborsDirections.getHexagonalNeighborsRound(cell, this.staggerX, this.staggerEven);
  }
}

/** Diamonds: hexagons whose straight sides have no length. */
export class RouteGraphStaggeredByHex extends RouteGraphHexagonal {
  protected override getNeighborsRound(cell: Vec2): readonly Step[] {
    return NeighborsDirections.getStaggeredNeighborsRound(cell, this.staggerX, this.staggerEven);
  }
}

export class RouteGraphNormal extends RouteGraph {
  constructor(private readonly diagonal = false) {
    super();
  }

  protected override getNeighborsRound(): readonly Step[] {
    return NeighborsDirections.getNormalNeighborsRound(this.diagonal);
  }
}
