import type { Engine } from './Engine';

/** Minimum milliseconds from one frame to the next. */
const FULL = 1000 / 60;
/** Milliseconds from one frame to the next while only ornament moves. */
const CALM = 1000 / 30;
/** Milliseconds without any other motion until `CALM` holds. */
const CALM_AFTER = 3000;
/** Milliseconds by which a frame may come early: screens do not keep exact time. */
const EARLY = 3;

/** Chooses among the screen's frames those that the game draws: a phone that only shows drifting clouds stays cool. */
export class Pace {
  /** When the last frame was due. */
  private last = 0;
  private lastMotion = 0;

  constructor(private readonly engine: Engine) {}

  /** Ask once for each frame of the screen, with its time in milliseconds. */
  isDue(now: number): boolean {
    const { stage, input } = this.engine;
    const isCalm = input.isIdle && now - this.lastMotion > CALM_AFTER;
    const length = isCalm ? CALM : FULL;
    if (now < this.last + length - EARLY) return false;
    this.last = Math.max(this.last + length, now - length);
    if (stage.hasMoved || !input.isIdle) this.lastMotion = now;
    stage.hasMoved = false;
    return true;
  }
}
