import type { Skeleton } from '#engine';
import { BaseAnimPlayer } from '#ui/kit/effect/BaseAnimPlayer';

/** A change of speed shows by half. */
const SPEED_SHARE = 0.5;

/** Plays named animations on a skeleton. They loop, unless somebody waits for their end. */
export class SpineAnimPlayer extends BaseAnimPlayer<Skeleton> {
  constructor(private readonly skeleton: Skeleton) {
    super();
    skeleton.onEvent = event => this.onTriggerAnimEvent(event);
    skeleton.onComplete = name => this.onAnimPlayCompleted(name);
  }

  override get target(): Skeleton {
    return this.skeleton;
  }

  protected override onPlayAnimation(name: string): void {
    const isAwaited = this.onTempAnimCallback !== undefined || this.mCompletedCallbacks.has(name);
    this.skeleton.play(name, !isAwaited);
  }

  protected override onSetAnimSpeedScale(): void {
    this.skeleton.timeScale = 1 + SPEED_SHARE * (this.mAnimSpeedScale - 1);
  }
}
