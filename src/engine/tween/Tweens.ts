import type { Clock } from '../scene/Clock';
import type { Stage } from '../scene/Stage';
import { nameOf } from './steps';
import type { Tween } from './Tween';

/** All running tweens. They follow the game's clock, so that one started within a frame moves from the next on. */
export class Tweens {
  private running: Tween[] = [];

  constructor(
    private readonly clock: Clock,
    private readonly stage: Stage,
  ) {}

  get count(): number {
    let count = 0;
    for (const tween of this.running) if (tween.isRunning) count++;
    return count;
  }

  /** @internal */
  add(tween: Tween): void {
    tween.time = this.clock.now;
    this.running.push(tween);
  }

  stop(target: object): void {
    for (const tween of this.running) tween.stopFor(target);
  }

  advance(): void {
    const { running, clock } = this;
    const count = running.length;
    let kept = 0;
    for (let i = 0; i < running.length; i++) {
      const tween = running[i];
      if (i < count) this.move(tween, clock.now);
      if (tween.isRunning) running[kept++] = tween;
      else tween.stop();
    }
    running.length = kept;
  }

  clear(): void {
    for (const tween of this.running) tween.stop();
    this.running = [];
  }

  private move(tween: Tween, now: number): void {
    const seconds = now - tween.time;
    tween.time = now;
    if (seconds === 0 || !tween.isRunning) return;
    this.stage.isOrnament = tween.isEndless;
    try {
      tween.advance(seconds);
    } catch (error) {
      tween.stop();
      console.error(`A tween of ${nameOf(tween.target)} failed:`, error);
    }
    this.stage.isOrnament = false;
  }
}
