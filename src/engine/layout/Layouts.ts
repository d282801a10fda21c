import type { Node } from '../scene/Node';
import { counts, layOut } from './passes';

/** Maximum rounds of one layout: sizes that still change then would change for ever. */
const MOST_ROUNDS = 10;

/** Collects what changed, and lays it out once before the next picture. */
export class Layouts {
  private waiting = new Set<Node>();
  private isRunning = false;

  /** Lays out one node with all below it at once, in a scene or not. */
  static apply(node: Node): void {
    if (node.stage) {
      node.relayout();
      node.stage.layouts.run();
      return;
    }
    // Changes outside a scene are not recorded: measure everything again.
    const root = outermost(node);
    forget(root);
    applySizes(layOut(root));
  }

  /** Whether everything is laid out. */
  get isIdle(): boolean {
    return this.waiting.size === 0;
  }

  /** Something about this node changed: its size, its children or its content. */
  touch(node: Node): void {
    this.waiting.add(outermost(node));
  }

  run(): void {
    if (this.isRunning) return;
    this.isRunning = true;
    for (let round = 0; this.waiting.size > 0; round++) {
      const roots = [...this.waiting].filter(node => node.stage?.layouts === this);
      this.waiting.clear();
      if (round === MOST_ROUNDS) {
        console.error(`Sizes keep changing at ${roots.map(root => root.path).join(', ')}`);
        break;
      }
      for (const root of roots.sort((a, b) => depth(a) - depth(b))) this.layOut(root);
    }
    this.isRunning = false;
  }

  private layOut(root: Node): void {
    try {
      applySizes(layOut(root));
    } catch (error) {
      forget(root);
      console.error(`The layout of ${root.path} failed:`, error);
    }
  }
}

/**
 * Drops the measures of a node, and of all ancestors whose size or inner places depend on it. Returns the outermost of
 * them.
 */
function outermost(node: Node): Node {
  let top = node;
  top.measure = undefined;
  while (top.parent && counts(top, top.parent) && (top === node || top.autoWidth || top.autoHeight)) {
    top = top.parent;
    top.measure = undefined;
  }
  return top;
}

function forget(node: Node): void {
  node.measure = undefined;
  for (const child of node.children) forget(child);
}

function applySizes(resized: readonly Node[]): void {
  for (const node of resized) {
    // A listener before may have changed it again: then it waits for the next round.
    const { width, height } = node.measure ?? {};
    if (width?.size !== undefined && height?.size !== undefined) node.resize(width.size, height.size);
  }
}

function depth(node: Node): number {
  let count = 0;
  for (let above = node.parent; above; above = above.parent) count++;
  return count;
}
