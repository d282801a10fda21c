import { BattleConfig } from '#battle/sim/BattleConfig';
import { EBattleTeamType } from '#battle/sim/BattleInterface';
import { dal } from '#core/dal';
import { type CommandType, EffectPosType, MotionType } from '../display/BattleStepDisplayEnum';
import type { CommandOf, StepProps } from '../display/StepCommand';
import type { BattleRoleItem } from '../fighters/BattleRoleItem';
import type { BattleRolePanel } from '../fighters/BattleRolePanel';
import type { Waits } from '../scene/Waits';
import type { BStepGroup } from './BStepGroup';

/** Reads "0,0.2,0.4". */
export const numberList = (text: string | undefined): number[] => (text || '0').split(',').map(Number);

const fighterBound: { readonly [Type in EffectPosType]?: MotionType } = {
  [EffectPosType.ORIGIN]: MotionType.ORIGIN,
  [EffectPosType.TARGET]: MotionType.TARGET,
  [EffectPosType.CREATE]: MotionType.CREATE,
};

/** One command of a display while it plays. It starts once and completes at most once. */
export abstract class BBaseStep<Type extends CommandType = CommandType> {
  isAlreadyDestroy = false;

  constructor(
    readonly command: CommandOf<Type>,
    protected readonly group: BStepGroup,
  ) {}

  protected abstract onExecute(): void;

  execute(): void {
    if (this.isAlreadyDestroy) return;
    this.group.runStepList.add(this);
    this.onExecute();
  }

  /** `endFlag` ends the display, but only if no command follows this one. */
  executeCompleted(endFlag = false): void {
    if (this.isAlreadyDestroy) return;
    this.isAlreadyDestroy = true;
    this.group.onStepCompleted(this, endFlag);
    this.destroyStep();
  }

  destroyStep(): void {
    this.isAlreadyDestroy = true;
    this.group.onStepGone(this);
  }

  /** The display is out of time: whatever must not be lost is shown now. */
  hurry(): void {}

  protected readonly complete = (): void => this.executeCompleted();

  protected get props(): StepProps<Type> {
    return this.command.props ?? ({} as StepProps<Type>);
  }

  protected get waits(): Waits {
    return this.group.battleWindow.waits;
  }

  protected get battleRolePanel(): BattleRolePanel {
    return this.group.battleWindow.battleRolePanel;
  }

  protected get isSkillSelf(): boolean {
    return dal.battle.isSelfGrid(this.group.attackPosIndex);
  }

  protected get attackRoleItem(): BattleRoleItem | undefined {
    return this.battleRolePanel.getRoleItem(this.group.attackPosIndex);
  }

  protected get targetsRoleItemList(): BattleRoleItem[] {
    return this.group.targetsPosIndexList.flatMap(grid => this.battleRolePanel.getRoleItem(grid) ?? []);
  }

  /** Whom a command means. A `createNo` picks one target, counting from 1, or one summoned figure. */
  protected fighters(motionType: MotionType | undefined, createNo = 0): BattleRoleItem[] {
    const { battleRolePanel: panel } = this;
    const one = (item: BattleRoleItem | undefined) => (item ? [item] : []);
    switch (motionType) {
      case MotionType.TARGET:
        return createNo > 0 ? one(this.targetsRoleItemList[createNo - 1]) : this.targetsRoleItemList;
      case MotionType.CREATE:
        return createNo > 0 ? one(panel.getCreateRoleItem(createNo)) : panel.getAllCreateRoleItemList();
      case MotionType.ORIGIN_ALL:
      case MotionType.TARGET_ALL: {
        const isRed = BattleConfig.isSelfGrid(this.group.attackPosIndex) === (motionType === MotionType.ORIGIN_ALL);
        return panel.getRoleItemList(isRed ? EBattleTeamType.RED : EBattleTeamType.BLUE);
      }
      default:
        return one(this.attackRoleItem);
    }
  }

  /** The fighters that a position lies on; nothing for an anchor of the scene. */
  protected fightersAt(posType: EffectPosType, createNo = 0): BattleRoleItem[] | undefined {
    const motionType = fighterBound[posType];
    if (motionType === MotionType.ORIGIN && !this.attackRoleItem) console.warn('找不到战斗仙灵');
    return motionType && this.fighters(motionType, createNo);
  }
}
