/** Milliseconds from the beginning of a frame after which only what cannot wait is done. */
const BUDGET = 10;
/** Maximum number of frames to wait for one with time left: on a slow device, none has any. */
export const PATIENCE_FRAMES = 2;

/** The time of one frame. All work that can wait draws on it, so that their shares do not add up. */
export class FrameBudget {
  private start = 0;

  constructor(readonly now: () => number) {}

  begin(): void {
    this.start = this.now();
  }

  get isSpent(): boolean {
    return this.now() - this.start > BUDGET;
  }
}
