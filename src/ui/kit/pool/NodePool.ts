import type { Node } from '#engine';

/** Nodes that wait outside the scene for their next use. */
export class NodePool {
  private _nodes: Node[] = [];

  constructor(readonly name = '') {}

  size(): number {
    return this._nodes.length;
  }

  /** Takes the node out of the scene. One that waits here already, or that is destroyed, is left alone. */
  put(node: Node): void {
    if (!node.isValid || this._nodes.includes(node)) return;
    node.remove();
    this._nodes.push(node);
  }

  /** The node that was put back last, if there is any. */
  get(): Node | undefined {
    while (this._nodes.length > 0) {
      const node = this._nodes.pop()!;
      if (node.isValid) return node;
    }
    return undefined;
  }

  /** Destroys everything that waits here. */
  clear(): void {
    const nodes = this._nodes;
    this._nodes = [];
    for (const node of nodes) node.destroy();
  }
}
