/** Milliseconds of work between two frames. */
const SLICE = 12;
/** Where frames take long anyway, a slice is this share of one: else the work would hardly get on. */
const SHARE_OF_SLOW_FRAME = 0.5;

/** Does jobs one after the other, and lets a frame be drawn whenever they have taken some milliseconds. */
export class Slices {
  private last: Promise<unknown> = Promise.resolve();
  private end = Number.NEGATIVE_INFINITY;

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
    this.end = after + Math.max(SLICE, (after - before) * SHARE_OF_SLOW_FRAME);
  }
}
