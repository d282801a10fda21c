/** Milliseconds of work between two frames. */
const SLICE = 8;
/** Where frames take long anyway, a slice is this share of one: else the work would hardly get on. */
const SHARE_OF_SLOW_FRAME = 0.5;
/** So many frames in a row have to be slow for that: one long frame must not bring about the next. */
const SLOW_IN_A_ROW = 3;

/** Does jobs one after the other, and lets a frame be drawn whenever they have taken some milliseconds. */
export class Slices {
  private last: Promise<unknown> = Promise.resolve();
  private end = Number.NEGATIVE_INFINITY;
  /** How long the last frames took. */
  private waits: number[] = Array(SLOW_IN_A_ROW).fill(0);

  constructor(
    private readonly nextFrame: () => Promise<unknown>,
    private readonly now: () => number,
  ) {}

  run<T>(job: () => Promise<T>): Promise<T> {
    const done = this.last.then(() => this.untilThereIsTime()).then(job);
    // A failure is for the job's caller alone.
    this.last = done.catch(() => {});
    return done;
  }

  private async untilThereIsTime(): Promise<void> {
    const before = this.now();
    if (before < this.end) return;
    await this.nextFrame();
    const after = this.now();
    this.waits = [...this.waits.slice(1), after - before];
    this.end = after + Math.max(SLICE, Math.min(...this.waits) * SHARE_OF_SLOW_FRAME);
  }
}
