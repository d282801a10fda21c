import { ESkillUseState } from '../sim/ESkillUseState';

interface JointSkillUser {
  readonly costAnger: number;
  /** The skill is cast without the player's tap. */
  isAutomatic(): boolean;
  /** Asks the battle for the cast; false when it refuses. */
  request(): boolean;
  /** The casts come from a record, in which the spell may have stayed ready for a while before its cast. */
  readonly isPlayedBack?: boolean;
}

/** How far a joint spell is from its next cast. Its icon draws this; a battle without a screen needs no icon. */
export class JointSkillState {
  state = ESkillUseState.NOT_USE;
  anger = 0;
  private canUseSkill = false;

  constructor(private readonly user: JointSkillUser) {}

  updateAnger(anger: number): void {
    this.anger = Math.min(anger, this.user.costAnger);
    const canUseSkill = this.anger >= this.user.costAnger;
    if (canUseSkill === this.canUseSkill) return;
    this.canUseSkill = canUseSkill;
    this.evaluate();
  }

  /** The cast has begun. If it was not asked for here, its anger is spent only now. */
  trigger(): void {
    if (this.user.isPlayedBack || this.state !== ESkillUseState.WAITING_USE) this.spend();
    this.state = ESkillUseState.NOT_USE;
    this.evaluate();
  }

  use(): void {
    if (this.state !== ESkillUseState.CAN_USE || !this.user.request()) return;
    this.state = ESkillUseState.WAITING_USE;
    this.spend();
  }

  private spend(): void {
    this.updateAnger(Math.max(0, this.anger - this.user.costAnger));
  }

  private evaluate(): void {
    if (this.state !== ESkillUseState.NOT_USE || !this.canUseSkill) return;
    this.state = ESkillUseState.CAN_USE;
    if (this.user.isAutomatic()) this.use();
  }
}
