import { type FrameBudget, PATIENCE } from './FrameBudget';

/** Milliseconds that the jobs take all the same, once they have waited in vain. */
const SLICE = 6;

/** Does jobs one after the other, in the time that frames leave. */
export class Slices {
  private last: Promise<unknown> = Promise.resolve();
  private end = Number.NEGATIVE_INFINITY;

  constructor(
    private readonly nextFrame: () => Promise<unknown>,
    private readonly budget: FrameBudget,
  ) {}

  run<T>(job: () => Promise<T>): Promise<T> {
    const done = this.last.then(() => this.untilThereIsTime()).then(job);
    // A failure is for the job's caller alone.
    this.last = done.catch(() => {});
    return done;
  }

  private async untilThereIsTime(): Promise<void> {
    const { budget } = this;
    if (budget.now() < this.end) return;
    for (let waited = 0; waited < PATIENCE && budget.isSpent; waited++) await this.nextFrame();
    if (budget.isSpent) this.end = budget.now() + SLICE;
  }
}
