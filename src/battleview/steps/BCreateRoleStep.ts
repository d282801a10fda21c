import { type CommandType, EffectPosType } from '../display/BattleStepDisplayEnum';
import { plus } from '../fighters/places';
import { BBaseStep } from './BBaseStep';

/** Summons a figure to an anchor of the scene. */
export class BCreateRoleStep extends BBaseStep<CommandType.CREATE_ROLE> {
  protected onExecute(): void {
    const { createNo = 0, roleId = 0, effectPosType, offsetX = 0, offsetY: y = 0 } = this.props;
    const { battleRolePanel: panel, isSkillSelf } = this;
    const { offsetPos } = panel.getEffectPos(effectPosType || EffectPosType.CENTER, undefined, !isSkillSelf);
    const figure = panel.createOtherRole(createNo, roleId, this.group.attackPosIndex, this.complete);
    figure.setBattlePos(plus(offsetPos, { x: isSkillSelf ? offsetX : -offsetX, y }));
  }
}
