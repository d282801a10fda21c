import { CommandType } from '../display/BattleStepDisplayEnum';
import type { CommandOf, StepCommand } from '../display/StepCommand';
import { BActionStep } from './BActionStep';
import { BBackStep } from './BBackStep';
import type { BBaseStep } from './BBaseStep';
import { BBattleStep } from './BBattleStep';
import { BCreateRoleStep } from './BCreateRoleStep';
import { BDamageStep } from './BDamageStep';
import { BEffectStep } from './BEffectStep';
import { BMoveStep } from './BMoveStep';
import { BNumSelectStep } from './BNumSelectStep';
import type { BStepGroup } from './BStepGroup';
import * as simple from './simpleSteps';

type StepClass<Type extends CommandType> = new (command: CommandOf<Type>, group: BStepGroup) => BBaseStep<Type>;

const stepKinds: { readonly [Type in CommandType]?: StepClass<Type> } = {
  [CommandType.START]: simple.BStartStep,
  [CommandType.ACTION]: BActionStep,
  [CommandType.MOVE]: BMoveStep,
  [CommandType.EFFECT]: BEffectStep,
  [CommandType.SHAKE]: simple.BShakeStep,
  [CommandType.DELAY]: simple.BDelayStep,
  [CommandType.SOUND]: simple.BSoundStep,
  [CommandType.DAMAGE]: BDamageStep,
  [CommandType.BACK]: BBackStep,
  [CommandType.BULLET]: BBattleStep,
  [CommandType.TRIGGER]: simple.BTriggerStep,
  [CommandType.SHOW_OR_HIDE]: simple.BShowOrHideStep,
  [CommandType.CREATE_ROLE]: BCreateRoleStep,
  [CommandType.REMOVE_ROLE]: simple.BRemoveRoleStep,
  [CommandType.ZOOM]: simple.BZoomStep,
  [CommandType.NUM_SELECT]: BNumSelectStep,
};

/** Nothing for a kind of command that has no step: its branch stays unplayed. */
export function makeStep(command: StepCommand, group: BStepGroup): BBaseStep | undefined {
  const Step = stepKinds[command.type] as StepClass<CommandType> | undefined;
  if (!Step) console.warn('未实现的动作类型', command.type);
  return Step && new Step(command, group);
}
