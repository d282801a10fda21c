import { Component, type Node } from '#engine';

/** Lets a part of a scene move by itself: `add={<Moving way={node => bob(node, 6, 2)} />}`. */
export class Moving extends Component {
  way: (node: Node) => unknown = () => {};

  protected override start(): void {
    this.way(this.node);
  }
}
