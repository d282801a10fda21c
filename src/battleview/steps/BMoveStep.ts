import { BattleConfig } from '#battle/sim/BattleConfig';
import type { Vec2 } from '#engine';
import { AttackPosType, type CommandType, EffectPosType, MotionType } from '../display/BattleStepDisplayEnum';
import type { BattleRoleItem } from '../fighters/BattleRoleItem';
import { BOSS } from '../fighters/bosses';
import { ERoleSpineAniType } from '../fighters/Figure';
import { plus } from '../fighters/places';
import { BBaseStep } from './BBaseStep';

/** Lifts those who take part above the others, dims the rest if the display says so, and moves fighters. */
export class BMoveStep extends BBaseStep<CommandType.MOVE> {
  protected onExecute(): void {
    const { transition } = this.group.switches;
    if (transition || this.attackPosType !== AttackPosType.ORIGIN) this.lift();
    if (transition && !this.props.isOnlyMove) this.battleRolePanel.transition(true, () => this.move());
    else this.move();
  }

  private get attackPosType(): AttackPosType {
    return this.props.attackPosType || AttackPosType.ORIGIN;
  }

  private get movers(): BattleRoleItem[] {
    return this.fighters(this.props.motionType, this.props.createNo);
  }

  private lift(): void {
    const { isTargetTop = false, isAttackBottomEffect, transition } = this.group.switches;
    const targets = this.props.motionType === MotionType.TARGET ? [] : this.targetsRoleItemList;
    // In full light a boss stays behind its companions, or they would vanish.
    const mayRise = ({ roleInfo }: BattleRoleItem) => transition || !roleInfo.isBoss;
    const [risingTargets, risingMovers] = [targets.filter(mayRise), this.movers.filter(mayRise)];
    const rising = [...risingTargets, ...risingMovers];
    for (const one of rising) {
      const isInFront = risingMovers.includes(one) !== isTargetTop;
      one.lift(isInFront);
      if (one.roleInfo.isBoss) this.battleRolePanel.liftCompanions(one, isInFront, rising);
    }
    if (isAttackBottomEffect) this.battleRolePanel.setBottomEffectToAttackLayer(true);
  }

  private move(): void {
    const { movers } = this;
    const { moveTime = 0 } = this.props;
    for (const mover of movers) {
      if (moveTime > 0) mover.figure.setRoleAni(ERoleSpineAniType.MOVE, false);
      mover.moveTo(this.destinationOf(mover, movers.length > 1), moveTime);
    }
    this.waits.scaled(moveTime, this.complete);
  }

  private destinationOf(mover: BattleRoleItem, isOneOfSeveral: boolean): Vec2 {
    const { isBoss, isSelf } = mover.roleInfo;
    if (this.attackPosType === AttackPosType.ORIGIN) return this.beside(mover.battlePos, !isSelf);
    // From its place a boss reaches everybody; in the middle it would hide them.
    if (this.attackPosType === AttackPosType.CENTER && isBoss) return mover.battlePos;
    return isOneOfSeveral ? plus(this.meetingPoint(), mover.battlePosOffset) : this.meetingPoint();
  }

  private meetingPoint(): Vec2 {
    const { attackPosType } = this;
    const isMirrored = !this.isSkillSelf;
    if (attackPosType === AttackPosType.CENTER)
      return this.beside({ x: 0, y: BattleConfig.BattleRoleOffset.y }, isMirrored);
    if (attackPosType === AttackPosType.TARGET) return this.beforeTarget();
    const anchor = attackPosType === AttackPosType.ORIGIN_CENTER ? 'ORIGIN_CENTER' : 'TARGET_CENTER';
    const { offsetPos } = this.battleRolePanel.getEffectPos(EffectPosType[anchor], undefined, isMirrored);
    return this.beside(offsetPos, isMirrored);
  }

  private beforeTarget(): Vec2 {
    const [target] = this.targetsRoleItemList;
    if (target) return plus(this.beside(target.battlePos, target.roleInfo.isSelf), this.roomBefore(target));
    console.warn('找不到目标仙灵');
    return { x: 0, y: 0 };
  }

  private roomBefore(target: BattleRoleItem): Vec2 {
    const hasBoss = [target, ...this.movers].some(({ roleInfo }) => roleInfo.isBoss);
    return { x: hasBoss ? BOSS.reach * (target.roleInfo.isSelf ? 1 : -1) : 0, y: 0 };
  }

  private beside(point: Vec2, isMirrored: boolean): Vec2 {
    const { offsetX = 0, offsetY = 0 } = this.props;
    return plus(point, { x: isMirrored ? -offsetX : offsetX, y: offsetY });
  }
}
