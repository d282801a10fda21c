/*
 * Keeps its order by places in one array: the children of place p are at 2p + 1 and 2p + 2, and
 * neither has a smaller `f` than p. A push or a fallen `f` moves a node up, a pop moves one down
 * from the front.
 */
import type { GridNode } from './GridNode';

/** The cells that a search has still to look at: a binary heap with the smallest `f` in front. */
export class OpenList {
  private readonly _nodes: GridNode[] = [];

  push(node: GridNode): void {
    this.raise(this._nodes.push(node) - 1);
  }

  pop(): GridNode | undefined {
    const first = this._nodes[0];
    const last = this._nodes.pop();
    // With a single node, the array is empty by now and nothing may be put back.
    if (last && last !== first) {
      this._nodes[0] = last;
      this.lower(0);
    }
    return first;
  }

  /** After its `f` has fallen. */
  rescore(node: GridNode): void {
    // The node must still be in the list; finding it takes a walk through the array.
    this.raise(this._nodes.indexOf(node));
  }

  private raise(place: number): void {
    const parent = Math.floor((place - 1) / 2);
    if (place === 0 || !this.isBefore(place, parent)) return;
    this.swap(place, parent);
    this.raise(parent);
  }

  private lower(place: number): void {
    const left = 2 * place + 1;
    let best = place;
    if (this.isBefore(left, best)) best = left;
    if (this.isBefore(left + 1, best)) best = left + 1;
    if (best === place) return;
    this.swap(place, best);
    this.lower(best);
  }

  private isBefore(place: number, other: number): boolean {
    // A place past the end never wins, so `lower` may ask for children that don't exist.
    return place < this._nodes.length && this._nodes[place].f < this._nodes[other].f;
  }

  private swap(a: number, b: number): void {
    [this._nodes[a], this._nodes[b]] = [this._nodes[b], this._nodes[a]];
  }
}
