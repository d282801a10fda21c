import type { Vec2 } from '#engine';
import { isPassable, type WalkGrid } from './WalkGrid';

export interface FoundPath {
  /** The tiles to walk, without the one where the walk begins. */
  readonly tiles: Vec2[];
  /** Otherwise they end as near to the target as one can get. */
  readonly canArrive: boolean;
}

interface ANode extends Vec2 {
  /** Steps so far, and at least still to go. */
  readonly g: number;
  readonly h: number;
  readonly parent: ANode | undefined;
}

const STEPS: readonly Vec2[] = [
  { x: -1, y: 0 },
  { x: 0, y: -1 },
  { x: 1, y: 0 },
  { x: 0, y: 1 },
];

/** Finds shortest ways between side neighbours. It reads the grid as it is at each search. */
export class AStar {
  constructor(private readonly grid: WalkGrid) {}

  tileFindPath(from: Vec2, to: Vec2): FoundPath {
    const nodeAt = (x: number, y: number, parent?: ANode): ANode => ({
      x,
      y,
      g: parent ? parent.g + 1 : 0,
      h: Math.abs(to.x - x) + Math.abs(to.y - y),
      parent,
    });
    let nearest = nodeAt(from.x, from.y);
    const open = [nearest];
    const closed = new Set<number>();
    while (open.length > 0 && nearest.h > 0) {
      const node = takeBest(open);
      if (closed.has(this.grid.getIndex(node))) continue;
      closed.add(this.grid.getIndex(node));
      if (node.h < nearest.h) nearest = node;
      const around = STEPS.map(step => nodeAt(node.x + step.x, node.y + step.y, node));
      open.push(...around.filter(next => isPassable(this.grid.getValue(next))));
    }
    return { tiles: wayTo(nearest), canArrive: nearest.h === 0 };
  }
}

function takeBest(open: ANode[]): ANode {
  const best = open.reduce((one, other) => (other.g + other.h < one.g + one.h ? other : one));
  open.splice(open.indexOf(best), 1);
  return best;
}

function wayTo(end: ANode): Vec2[] {
  const tiles: Vec2[] = [];
  for (let node = end; node.parent; node = node.parent) tiles.unshift({ x: node.x, y: node.y });
  return tiles;
}
