export enum FrameUpdateMode {
  Update = 0,
  LateUpdate = 1,
}

interface Framer {
  readonly key: object;
  readonly onFrame: () => void;
  readonly updateMode: FrameUpdateMode;
}

/** Seconds. Figures count their speed in steps, however many frames the screen shows. */
export const STEP = 1 / 60;
/** A frame may come this much early and still take its step, so that an even screen never skips one. */
const TOLERANCE = STEP / 10;

/** Calls what moves on one map: the framers of the mode `Update` once a step, the others once after a frame's steps. */
export class FramerManager {
  /** Replaced at each change, so that a framer may bind and unbind while they are called. */
  private framers: readonly Framer[] = [];
  private owed = 0;
  private hasStepped = false;

  /** A key that is bound already keeps its first callback. */
  bindFramer(key: object, onFrame: () => void, updateMode = FrameUpdateMode.Update): void {
    if (!this.framers.some(framer => framer.key === key))
      this.framers = [...this.framers, { key, onFrame, updateMode }];
  }

  unbindFramer(key: object): void {
    this.framers = this.framers.filter(framer => framer.key !== key);
  }

  update(seconds: number): void {
    this.hasStepped = false;
    for (this.owed += seconds; this.owed >= STEP - TOLERANCE; this.owed -= STEP) {
      this.hasStepped = true;
      this.call(FrameUpdateMode.Update);
    }
  }

  lateUpdate(): void {
    if (this.hasStepped) this.call(FrameUpdateMode.LateUpdate);
  }

  /** From the last to the first. */
  private call(mode: FrameUpdateMode): void {
    const { framers } = this;
    for (let index = framers.length - 1; index >= 0; index--) {
      const framer = framers[index];
      if (framer.updateMode === mode && this.framers.includes(framer)) framer.onFrame();
    }
  }
}
