import type { Node, Touch, Vec2 } from '#engine';

/** Seconds: a finger that rests longer does not click. */
const LONGEST_CLICK = 0.35;

/** Something on a map that can be touched. It drives a node. */
export class InteractiveObject {
  private readonly _position: { x: number; y: number };
  private _onClick: (() => unknown) | undefined;

  constructor(readonly target: Node) {
    this._position = { ...target.position };
  }

  /** Always the same vector, so that whoever keeps it sees the figure move. */
  get position(): Vec2 {
    return this._position;
  }
  set position({ x, y }: Vec2) {
    this.setPosition(x, y);
  }

  /** Without a callback, touches go to what lies below. */
  set onClick(callback: (() => unknown) | undefined) {
    this._onClick = callback;
    this.target.offTarget(this);
    if (!callback) return;
    this.target.on('touchStart', touch => touch.stop(), this);
    this.target.on('touchEnd', this.lift, this);
  }

  /** Takes it off the map for good. */
  dispose(): void {
    this.target.destroy();
  }

  protected setPosition(x: number, y: number): void {
    this.target.x = this._position.x = x;
    this.target.y = this._position.y = y;
  }

  private lift(touch: Touch): void {
    touch.stop();
    if (touch.age <= LONGEST_CLICK) this._onClick?.();
  }
}
