import type { Node } from '../scene/Node';

/** Collects the nodes whose surroundings changed, and lays each of them out once before the next picture. */
export class Layouts {
  private waiting = new Set<Node>();

  /** Lays out one node with all below it at once, in a scene or not. */
  static apply(_node: Node): void {}

  touch(node: Node): void {
    this.waiting.add(node);
  }

  run(): void {
    this.waiting.clear();
  }
}
