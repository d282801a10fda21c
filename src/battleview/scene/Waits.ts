import { BattleConfig } from '#battle/sim/BattleConfig';
import { dal } from '#core/dal';
import { stopTweens, type Tween, tween } from '#engine';

export type Done = () => void;

/** Divides the durations of the scene. */
export const speedNum = (): number => dal.battle.battleCreateInfo?.speedNum ?? 1;

/** What is to be read keeps its time, except at the speeds of the workbench. */
export const labelSpeed = (): number => (speedNum() > BattleConfig.BattleLabelSpeedMax ? speedNum() : 1);

/** Runs pieces of work one after the other. */
export function inTurn<T>(items: readonly T[], work: (item: T, next: Done) => void, done: Done): void {
  const from = (index: number) => (index < items.length ? work(items[index], () => from(index + 1)) : done());
  from(0);
}

/** Everything that the scene waits for goes through here, so that one call ends all of it. */
export class Waits {
  private era = 0;

  /** Goes on after these seconds, at the battle's speed. With 0 it goes on at once. */
  scaled(seconds: number, then: Done): Tween | undefined {
    return this.fixed(seconds / speedNum(), then);
  }

  fixed(seconds: number, then: Done): Tween | undefined {
    if (seconds > 0) return tween(this).delay(seconds).call(then).start();
    then();
    return undefined;
  }

  /** For what others call back: loads, animations, windows. After `cancel`, `otherwise` takes the call. */
  guard<Values extends unknown[]>(then: (...values: Values) => void, otherwise?: (...values: Values) => void) {
    const { era } = this;
    return (...values: Values): void => (era === this.era ? then : otherwise)?.(...values);
  }

  cancel(): void {
    this.era++;
    stopTweens(this);
  }
}
