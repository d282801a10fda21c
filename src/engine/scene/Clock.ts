/** A call may come this much early, so that rounding errors never cost a frame. */
const TOLERANCE = 1e-6;

/** One pending call or series of calls. */
export class Timer {
  private stopped = false;
  /** @internal */ due: number;

  constructor(
    due: number,
    readonly interval: number,
    private left: number,
    private readonly callback: () => unknown,
    readonly owner?: { readonly isValid: boolean },
  ) {
    this.due = due;
  }

  get isRunning(): boolean {
    return !this.stopped && this.owner?.isValid !== false;
  }

  stop(): void {
    this.stopped = true;
  }

  /** @internal Calls back and moves on to the next time. */
  ring(): void {
    this.left--;
    this.due += this.interval;
    if (this.left <= 0) this.stopped = true;
    try {
      this.callback();
    } catch (error) {
      console.error(`A timer of ${this.owner?.constructor.name ?? 'the game'} failed:`, error);
    }
  }
}

/**
 * The game's own time in seconds. It only moves when it is advanced, once a frame, so that tests can turn it by hand.
 * A call for "now" runs in the next frame, never in the same one. Timers end with their owner.
 */
export class Clock {
  now = 0;
  private timers: Timer[] = [];

  /** The number of timers that still have something to call. */
  get pending(): number {
    return this.timers.filter(timer => timer.isRunning).length;
  }

  /** When the next call is due. */
  get nextDue(): number {
    let due = Number.POSITIVE_INFINITY;
    for (const timer of this.timers) if (timer.isRunning) due = Math.min(due, timer.due);
    return due - TOLERANCE;
  }

  after(seconds: number, callback: () => unknown, owner?: { readonly isValid: boolean }): Timer {
    return this.every(seconds, callback, owner, 1);
  }

  /** Calls `times` times, `interval` seconds apart, the first time after `delay` seconds. */
  every(
    interval: number,
    callback: () => unknown,
    owner?: { readonly isValid: boolean },
    times = Number.POSITIVE_INFINITY,
    delay = interval,
  ): Timer {
    const timer = new Timer(this.now + Math.max(delay, 0), interval, times, callback, owner);
    this.timers.push(timer);
    return timer;
  }

  /**
   * Calls `work` for each index from 0 on, and goes on in the next frame whenever `budget` milliseconds are used up.
   */
  spread(count: number, work: (index: number) => void, owner?: { readonly isValid: boolean }, budget = 16): void {
    let index = 0;
    const slice = () => {
      const start = performance.now();
      while (index < count) {
        try {
          work(index++);
        } catch (error) {
          console.error(`Step ${index - 1} of ${owner?.constructor.name ?? 'the game'} failed:`, error);
        }
        if (performance.now() - start > budget) break;
      }
      if (index < count) this.after(0, slice, owner);
    };
    slice();
  }

  advance(seconds: number): void {
    this.now += seconds;
    const timers = this.timers;
    const count = timers.length;
    for (let i = 0; i < count; i++) {
      const timer = timers[i];
      while (timer.isRunning && timer.due <= this.now + TOLERANCE) {
        timer.ring();
        // After a long frame, a series makes up for the calls that it missed. One with interval 0 calls once a frame.
        if (timer.interval > 0) continue;
        timer.due = this.now;
        break;
      }
    }
    this.timers = this.timers.filter(timer => timer.isRunning);
  }

  /** Brings every timer so much nearer. A series that falls due calls once, not for each time that it has missed. */
  skip(seconds: number): void {
    for (const timer of this.timers) timer.due = Math.max(timer.due - seconds, this.now);
  }

  clear(): void {
    for (const timer of this.timers) timer.stop();
    this.timers = [];
  }
}
