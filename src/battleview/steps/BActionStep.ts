/*
 * Starts the shift and the motion of all chosen fighters together, then completes by wait type: at
 * once, after the move time, or when the last fighter's motion ends. Without fighters it completes
 * at once, as no motion would ever report back.
 */
import { type CommandType, MotionWaitType } from '../display/BattleStepDisplayEnum';
import type { BattleRoleItem } from '../fighters/BattleRoleItem';
import { BBaseStep } from './BBaseStep';

/** Plays a motion on fighters, and shifts their bodies meanwhile. */
export class BActionStep extends BBaseStep<CommandType.ACTION> {
  protected onExecute(): void {
    const { motionType, createNo, motionWaitType, moveTime = 0 } = this.props;
    const actors = this.fighters(motionType, createNo);
    for (const actor of actors)
      this.act(actor, motionWaitType === MotionWaitType.WAIT_ACTION && actor === actors.at(-1));
    if (actors.length === 0 || !motionWaitType) this.complete();
    else if (motionWaitType === MotionWaitType.WAIT_MOVE) this.waits.scaled(moveTime, this.complete);
  }

  /**
   * `offsetX` is mirrored by side: 30 shifts an own fighter by -30.
   */
  private act(actor: BattleRoleItem, isAwaited: boolean): void {
    const { motion = '', offsetX = 0, offsetY = 0, moveTime = 0, returnStand } = this.props;
    actor.shiftBody({ x: actor.roleInfo.isSelf ? -offsetX : offsetX, y: offsetY }, moveTime);
    const onEnd = (isPlayedOut: boolean) => {
      // A motion that took this one's place goes on.
      if (returnStand && isPlayedOut) actor.figure.stand();
      // Also runs when another motion cut in, or the body would stay shifted.
      if (returnStand && (offsetX || offsetY)) actor.shiftBody({ x: 0, y: 0 }, moveTime);
      if (isAwaited) this.complete();
    };
    actor.figure.setRoleAni(motion, false, this.waits.guard(onEnd));
  }
}
