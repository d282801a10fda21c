import { distance, type Node, type Touch, type Vec2 } from '#engine';

export interface MapGestures {
  /** Where the finger was, less where it is. */
  move(by: Vec2): void;
  /** How much further apart the fingers are than when they came down. */
  scale(spread: number): void;
  touch(tap: Touch): void;
}

export enum GestureState {
  IDLE = 0,
  MOVE = 1,
  SCALE = 2,
}

interface Finger {
  start: Vec2;
  current: Vec2;
}

const MOST_FINGERS = 2;

/** Tells pans, pinches and taps apart. Any move, however small, is no tap any more. */
export class SYDTMapEventCtrl {
  state = GestureState.IDLE;
  private readonly _fingers = new Map<number, Finger>();

  constructor(
    private readonly touchNode: Node,
    private readonly options: MapGestures,
  ) {}

  set touchToggle(isOn: boolean) {
    const node = this.touchNode;
    node.offTarget(this);
    this._fingers.clear();
    this.state = GestureState.IDLE;
    if (!isOn) return;
    node.on('touchStart', this.start, this);
    node.on('touchMove', this.move, this);
    node.on('touchEnd', this.end, this);
    node.on('touchCancel', this.end, this);
  }

  private start({ id, x, y }: Touch): void {
    const known = this._fingers.get(id);
    if (known) known.start = { x, y };
    else if (this._fingers.size < MOST_FINGERS) this._fingers.set(id, { start: { x, y }, current: { x, y } });
    if (this._fingers.size === MOST_FINGERS) this.state = GestureState.SCALE;
  }

  private move({ id, x, y }: Touch): void {
    const finger = this._fingers.get(id);
    if (!finger) return;
    const other = [...this._fingers.values()].find(one => one !== finger);
    if (other) {
      this.options.scale(distance(finger.current, other.current) - distance(finger.start, other.start));
    } else {
      this.state = GestureState.MOVE;
      this.options.move({ x: finger.current.x - x, y: finger.current.y - y });
    }
    finger.current = { x, y };
  }

  private end(touch: Touch): void {
    if (this.state === GestureState.IDLE) this.options.touch(touch);
    this._fingers.delete(touch.id);
    if (this._fingers.size === 0) this.state = GestureState.IDLE;
  }
}
