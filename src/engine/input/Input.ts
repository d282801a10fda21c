import type { Node } from '../scene/Node';
export class Input {
  constructor(readonly root: Node) {}
  advance(_dt: number): void {}
}
