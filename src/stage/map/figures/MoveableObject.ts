import { Event1 } from '#core/Event';
import { between, distance, type Node, type Vec2 } from '#engine';
import type { FramerManager } from './FramerManager';
import { InteractiveObject } from './InteractiveObject';

const DEGREES = 180 / Math.PI;

/** Something that walks a path, a step at a time. */
export class MoveableObject extends InteractiveObject {
  /** The length of a step. */
  speed = 10;
  /** Degrees: where it heads, or headed last. */
  moveRotation = 0;
  /** True when it sets out, false when it arrives or is stopped. */
  readonly evtMoving = new Event1<boolean>(this);

  private _isMoving = false;
  private paths: Vec2[] = [];
  private onMovePathCompleted: (() => unknown) | undefined;
  private goal: Vec2 = this.position;
  private stepsLeft = 0;

  constructor(
    target: Node,
    private readonly framers: FramerManager,
  ) {
    super(target);
  }

  get isMoving(): boolean {
    return this._isMoving;
  }

  /** Walks from point to point, in place of any walk before. `onArrive` is not called if it is stopped on the way. */
  movePaths(points: readonly Vec2[], onArrive?: () => unknown): void {
    this.paths = [...points];
    this.onMovePathCompleted = onArrive;
    this.moveOn();
  }

  /** Stays where it is. */
  stop(): void {
    this.paths = [];
    this.onMovePathCompleted = undefined;
    this.framers.unbindFramer(this);
    this.setMoving(false);
  }

  override dispose(): void {
    this.stop();
    super.dispose();
  }

  /** At the beginning of each straight piece of the way. */
  protected onMoveStart(): void {}
  protected onMoveTick(): void {}
  protected onMoveEnd(): void {}

  protected headTo({ x, y }: Vec2): void {
    this.moveRotation = Math.atan2(y - this.position.y, x - this.position.x) * DEGREES;
  }

  private moveOn(): void {
    const goal = this.paths.shift();
    if (!goal) {
      this.arrive();
      return;
    }
    this.goal = goal;
    this.stepsLeft = Math.ceil(distance(goal, this.position) / this.speed);
    if (this.stepsLeft === 0) {
      this.moveOn();
      return;
    }
    this.headTo(goal);
    this.framers.bindFramer(this, () => this.step());
    this.setMoving(true);
    this.onMoveStart();
  }

  private step(): void {
    const { goal, position } = this;
    this.stepsLeft--;
    // Counted back from the goal, so that the last step lands on it exactly.
    const rest = this.stepsLeft / (this.stepsLeft + 1);
    const { x, y } = between(goal, position, rest);
    this.setPosition(x, y);
    this.onMoveTick();
    if (this._isMoving && this.stepsLeft === 0) this.moveOn();
  }

  private arrive(): void {
    const { onMovePathCompleted } = this;
    this.stop();
    onMovePathCompleted?.();
  }

  private setMoving(isMoving: boolean): void {
    if (this._isMoving === isMoving) return;
    this._isMoving = isMoving;
    if (!isMoving) this.onMoveEnd();
    this.evtMoving.trigger(isMoving);
  }
}
