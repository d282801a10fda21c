import type { CommandType } from '../display/BattleStepDisplayEnum';
import { ERoleSpineAniType } from '../fighters/Figure';
import { BBaseStep } from './BBaseStep';

/** Brings the caster home, and nobody else; gives the field its light back and ends the display. */
export class BBackStep extends BBaseStep<CommandType.BACK> {
  protected onExecute(): void {
    const { attackRoleItem: caster } = this;
    const { moveTime = 0 } = this.props;
    if (moveTime > 0) caster?.figure.setRoleAni(ERoleSpineAniType.BACK, true);
    caster?.moveTo(caster.battlePos, moveTime);
    this.waits.scaled(moveTime, () => this.arrive());
  }

  private arrive(): void {
    const { battleRolePanel: panel, attackRoleItem: caster } = this;
    caster?.figure.stand();
    const end = () => {
      // Only after the fade: fighters that are lowered earlier disappear in the dark.
      for (const item of panel.getRoleItemList()) item.lower();
      panel.setBottomEffectToAttackLayer(false);
      this.waits.fixed(this.props.delay ?? 0, () => this.executeCompleted(true));
    };
    panel.highlight([this.group.attackPosIndex, ...this.group.targetsPosIndexList]);
    if (panel.isTransition()) panel.transition(false, end);
    else end();
  }
}
