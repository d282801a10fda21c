import type { Node } from '../scene/Node';

/** One finger (or the mouse) from its touch to its lift; the same object serves all its events. */
export class Touch {
  /** The innermost node that the touch began on. */
  target!: Node;
  /** The node whose listener is being called. */
  current!: Node;
  startX: number;
  startY: number;
  /** The way since the last event of this touch. */
  deltaX = 0;
  deltaY = 0;
  /** For `wheel`: how far the wheel was turned, upwards positive. */
  wheel = 0;
  /** @internal */ isStopped = false;
  /** @internal */ isPassed = false;

  /** `x` and `y` are places on the screen, in world space. */
  constructor(
    readonly id: number,
    public x: number,
    public y: number,
  ) {
    this.startX = x;
    this.startY = y;
  }

  /** Nodes further along the way hear nothing of this event. */
  stop(): void {
    this.isStopped = true;
  }

  /** Lets this event reach what lies below the listening node, too. */
  passThrough(): void {
    this.isPassed = true;
  }
}
