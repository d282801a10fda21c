import { Node } from '../scene/Node';
import { type EasingFunction, easingOf } from './easing';
import type { Tween } from './Tween';

/** Returned by a step that goes on in the next frame. */
export const RUNNING = -1;
/** A step may end this much early, so that rounding errors never cost a frame. */
const TOLERANCE = 1e-6;

/** What log lines call a target: most are nodes, and these go by their path. */
export const nameOf = (target: object) => (target instanceof Node ? target.path : target.constructor.name);

/** One link in a tween's chain. */
export interface Step {
  /** Notes where it begins; runs again in each repetition. */
  begin(): void;
  /** Goes on for some seconds and gives those that are left over, or `RUNNING`. */
  advance(seconds: number): number;
}

/** A step that takes a while and shows its share of the way in every frame. */
abstract class TimedStep implements Step {
  private passed = 0;

  constructor(
    private readonly length: number,
    private readonly easing: EasingFunction,
  ) {}

  begin(): void {
    this.passed = 0;
  }

  advance(seconds: number): number {
    this.passed += seconds;
    const rest = this.passed - this.length;
    const isDone = rest >= -TOLERANCE;
    this.show(isDone ? 1 : this.easing(this.passed / this.length));
    return isDone ? Math.max(rest, 0) : RUNNING;
  }

  protected abstract show(share: number): void;
}

export class Run extends TimedStep {
  constructor(
    length: number,
    protected override readonly show: (share: number) => void,
    easing: EasingFunction = easingOf('linear'),
  ) {
    super(length, easing);
  }
}

/** Colours are recognised by their field's name: `color`, `outlineColor`, `tint`. */
const isColor = (key: string) => /(^c|C)olor$|^tint$/.test(key);

function mixColors(from: number, to: number, share: number): number {
  let mixed = 0;
  for (let shift = 0; shift <= 16; shift += 8) {
    const a = (from >> shift) & 255;
    const b = (to >> shift) & 255;
    mixed |= Math.min(Math.max(Math.round(a + (b - a) * share), 0), 255) << shift;
  }
  return mixed;
}

/** Brings numeric fields to values, or by amounts, from wherever they are when the step begins. */
export class Change extends TimedStep {
  private readonly keys: readonly string[];
  private readonly from: number[] = [];
  private readonly to: number[] = [];

  constructor(
    private readonly target: Record<string, number>,
    length: number,
    private readonly values: Readonly<Record<string, number>>,
    easing: EasingFunction,
    private readonly isRelative: boolean,
  ) {
    super(length, easing);
    this.keys = Object.keys(values);
    for (const key of this.keys) {
      if (typeof target[key] !== 'number') throw new Error(`${nameOf(target)} has no number "${key}" to tween`);
    }
  }

  override begin(): void {
    super.begin();
    for (const [i, key] of this.keys.entries()) {
      this.from[i] = this.target[key];
      this.to[i] = this.values[key] + (this.isRelative ? this.from[i] : 0);
    }
  }

  protected show(share: number): void {
    for (let i = 0; i < this.keys.length; i++) {
      const key = this.keys[i];
      const from = this.from[i];
      const to = this.to[i];
      if (share === 1) this.target[key] = to;
      else this.target[key] = isColor(key) ? mixColors(from, to, share) : from + (to - from) * share;
    }
  }
}

export class Call implements Step {
  constructor(
    private readonly target: object,
    private readonly callback: () => unknown,
  ) {}

  begin(): void {}

  advance(seconds: number): number {
    try {
      this.callback();
    } catch (error) {
      console.error(`A call in a tween of ${nameOf(this.target)} failed:`, error);
    }
    return seconds;
  }
}

/** Several tweens side by side; it ends with the last of them. */
export class Parallel implements Step {
  constructor(readonly tweens: readonly Tween[]) {}

  begin(): void {
    for (const tween of this.tweens) tween.begin();
  }

  advance(seconds: number): number {
    let rest = seconds;
    let isRunning = false;
    for (const tween of this.tweens) {
      const own = tween.advance(seconds);
      if (own === RUNNING) isRunning = true;
      else rest = Math.min(rest, own);
    }
    return isRunning ? RUNNING : rest;
  }
}
