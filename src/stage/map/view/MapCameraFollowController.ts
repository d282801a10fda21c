import type { Vec2 } from '#engine';
import { BaseMapController, type PanField } from '#ui/kit/field';
import { type FramerManager, FrameUpdateMode } from '../figures/FramerManager';

/** The share of the way back to its point that the camera has still before it after a step. */
const LAG_KEPT = 0.88;

/** Keeps a point in the middle of the view, until the player drags the map away. */
export class MapCameraFollowController extends BaseMapController {
  private point: Vec2 | undefined;
  private readonly lag = { x: 0, y: 0 };
  private readonly aim = { x: 0, y: 0 };

  constructor(
    private readonly field: PanField,
    private readonly framers: FramerManager,
  ) {
    super();
  }

  /** The player has dragged the map away, or code has let go of it. */
  get isFree(): boolean {
    return this.point === undefined;
  }

  /** The vector itself is kept: a figure's position is followed as the figure walks. The view glides over to it. */
  follow(point: Vec2): void {
    this.point = point;
    this.lag.x = this.field.center.x - point.x;
    this.lag.y = this.field.center.y - point.y;
  }

  /** Follows it without the way there. */
  jumpTo(point: Vec2): void {
    this.follow(point);
    this.lag.x = this.lag.y = 0;
    this.field.lookAt(point);
  }

  /** Leaves the view to the player, or to a pan of the field, until the next `follow`. */
  freeVisit(): void {
    this.point = undefined;
  }

  protected override onEnable(): void {
    this.framers.bindFramer(this, () => this.step(), FrameUpdateMode.LateUpdate);
    this.field.touch.onTouchDrag.addListener(this.freeVisit, this);
    this.field.touch.onTouchEnd.addListener(this.letGo, this);
  }

  protected override onDisable(): void {
    this.framers.unbindFramer(this);
    this.field.touch.onTouchDrag.removeListener(this.freeVisit, this);
    this.field.touch.onTouchEnd.removeListener(this.letGo, this);
  }

  /** A quick flick may end with the move that makes it a drag. */
  private letGo(): void {
    if (this.field.touch.isDragTouch) this.freeVisit();
  }

  private step(): void {
    const { point, lag, aim } = this;
    if (!point) return;
    lag.x = fade(lag.x);
    lag.y = fade(lag.y);
    aim.x = point.x + lag.x;
    aim.y = point.y + lag.y;
    this.field.lookAt(aim);
  }
}

const fade = (lag: number): number => (Math.abs(lag) < 1 ? 0 : lag * LAG_KEPT);
