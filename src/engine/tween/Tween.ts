import { engine } from '../current';
import { type Easing, easingOf } from './easing';
import { Call, Change, nameOf, Parallel, RUNNING, Run, type Step } from './steps';

/** The numeric fields of a target. */
export type Numbers<T> = { readonly [K in keyof T as T[K] extends number | undefined ? K : never]?: number };

/**
 * A chain of changes to one target, each beginning where the one before left off. It ends with its target: a
 * destroyed node or component moves no more, and later calls of the chain are dropped.
 */
export class Tween<T extends object = object> {
  private readonly steps: Step[] = [];
  private passes = 1;
  private left = 0;
  private index = 0;
  private hasBegun = false;
  private running = false;
  private hasStarted = false;
  private settle: ((isComplete: boolean) => void) | undefined;
  private outcome: Promise<boolean> | undefined;
  /** @internal The clock's time up to which it has run. */
  time = 0;

  constructor(readonly target: T) {}

  /** Brings numeric fields to the given values. Colours are mixed by channel. */
  to(seconds: number, values: Numbers<T>, easing: Easing = 'linear'): this {
    return this.change(seconds, values, easing, false);
  }

  /** Changes numeric fields by the given amounts. */
  by(seconds: number, values: Numbers<T>, easing: Easing = 'linear'): this {
    return this.change(seconds, values, easing, true);
  }

  /** Calls back in every frame with the share of the way that is done, at last with 1. */
  run(seconds: number, callback: (share: number) => void, easing: Easing = 'linear'): this {
    return this.add(new Run(seconds, callback, easingOf(easing)));
  }

  delay(seconds: number): this {
    return this.add(new Run(seconds, () => {}));
  }

  call(callback: () => unknown): this {
    return this.add(new Call(this.target, callback));
  }

  /** Runs other tweens, of any targets, side by side and goes on when the last of them has ended. */
  parallel(...tweens: Tween[]): this {
    return this.add(new Parallel(tweens));
  }

  /** Runs the whole chain several times, or for ever. */
  repeat(times = Number.POSITIVE_INFINITY): this {
    this.passes = times;
    return this;
  }

  start(): this {
    if (this.hasStarted) throw new Error(`A tween of ${nameOf(this.target)} was started twice: make another`);
    this.hasStarted = true;
    this.begin();
    engine.tweens.add(this);
    return this;
  }

  stop(): void {
    this.end(false);
  }

  /** Settles when the tween ends: with true after its last step, with false when it was stopped before. */
  get finished(): Promise<boolean> {
    this.outcome ??= new Promise(resolve => {
      this.settle = resolve;
    });
    return this.outcome;
  }

  get isRunning(): boolean {
    return this.running && (this.target as { isValid?: boolean }).isValid !== false;
  }

  get isEndless(): boolean {
    return this.passes === Number.POSITIVE_INFINITY;
  }

  /** @internal */
  begin(): void {
    this.left = this.passes;
    this.index = 0;
    this.hasBegun = false;
    this.running = true;
  }

  /** @internal Gives the seconds left over once it has ended, else `RUNNING`. */
  advance(seconds: number): number {
    let rest = seconds;
    let restOfPass = Number.NaN;
    while (this.isRunning) {
      if (this.index === this.steps.length) {
        this.index = 0;
        this.left--;
        if (this.left <= 0) this.end(true);
        // A chain that takes no time runs once a frame.
        else if (rest === restOfPass) return RUNNING;
        restOfPass = rest;
        continue;
      }
      const step = this.steps[this.index];
      if (!this.hasBegun) step.begin();
      this.hasBegun = true;
      const left = step.advance(rest);
      if (left === RUNNING) return RUNNING;
      rest = left;
      this.index++;
      this.hasBegun = false;
    }
    this.stop();
    return rest;
  }

  /** @internal Stops this tween or those within it that move a target. */
  stopFor(target: object): void {
    if (this.target === target) this.stop();
    for (const step of this.steps) {
      if (step instanceof Parallel) for (const tween of step.tweens) tween.stopFor(target);
    }
  }

  private end(isComplete: boolean): void {
    if (!this.running) return;
    this.running = false;
    this.settle?.(isComplete);
  }

  private change(seconds: number, values: Numbers<T>, easing: Easing, isRelative: boolean): this {
    const target = this.target as Record<string, number>;
    return this.add(new Change(target, seconds, values as Record<string, number>, easingOf(easing), isRelative));
  }

  private add(step: Step): this {
    this.steps.push(step);
    return this;
  }
}

/** `tween(node).to(0.3, { scale: 1 }, 'backOut').call(done).start()` */
export const tween = <T extends object>(target: T) => new Tween(target);

/** Ends every tween of a target where it is; its later calls are dropped. */
export const stopTweens = (target: object) => engine.tweens.stop(target);
