import type {
  AttackPosType,
  CommandType,
  EffectLayerType,
  EffectPosType,
  MotionType,
  MotionWaitType,
  NumOperatorType,
  NumSelectType,
} from './BattleStepDisplayEnum';

/** Numbers joined by ",". */
type NumberList = string;

interface Offset {
  offsetX: number;
  offsetY: number;
}

interface Scale {
  scaleX: number;
  scaleY: number;
}

interface Fighters {
  motionType: MotionType;
  /** Counts from 1; 0 takes them all. */
  createNo: number;
}

interface Spine {
  spinePath: string;
  spineAnimation: string;
}

/** The parameters of each kind of command. Times are seconds; what is missing or falsy reads as its default. */
interface Parameters {
  [CommandType.START]: { transition: boolean; isAttackBottomEffect: boolean; isTargetTop: boolean };
  [CommandType.ACTION]: Fighters &
    Offset & { motion: string; motionWaitType: MotionWaitType; returnStand: boolean; moveTime: number };
  [CommandType.SELECT_TARGET]: object;
  [CommandType.MOVE]: Fighters & Offset & { isOnlyMove: boolean; attackPosType: AttackPosType; moveTime: number };
  [CommandType.EFFECT]: Spine &
    Offset &
    Scale & {
      effectPosType: EffectPosType;
      effectLayerType: EffectLayerType;
      createNo: number;
      zIndex: number;
      isSkipWait: boolean;
      isStay: boolean;
    };
  [CommandType.SHAKE]: { delay: number; isSkipWait: boolean };
  [CommandType.FLASH]: object;
  [CommandType.DELAY]: { delay: number };
  [CommandType.SOUND]: { reskey: string };
  [CommandType.DAMAGE]: { delayList: NumberList; isRealMulti: boolean };
  [CommandType.BACK]: { moveTime: number; delay: number };
  [CommandType.BULLET]: Spine &
    Scale & {
      startPosType: EffectPosType;
      startOffsetX: number;
      startOffsetY: number;
      startCreateNo: number;
      endPosType: EffectPosType;
      endOffsetX: number;
      endOffsetY: number;
      endCreateNo: number;
      moveTime: number;
    };
  [CommandType.TRIGGER]: { triggerList: NumberList };
  [CommandType.SHOW_OR_HIDE]: Fighters & {
    isShow: boolean;
    showHpBar: boolean;
    showShadow: boolean;
    showRole: boolean;
  };
  [CommandType.CREATE_ROLE]: Offset & { createNo: number; roleId: number; effectPosType: EffectPosType };
  [CommandType.REMOVE_ROLE]: { createNo: number };
  [CommandType.ZOOM]: Offset & Scale & { effectPosType: EffectPosType; moveTime: number; isSkipWait: boolean };
  [CommandType.NUM_SELECT]: {
    numSelectType: NumSelectType;
    numOperatorType: NumOperatorType;
    numSelectList: NumberList;
  };
}

export type StepProps<Type extends CommandType> = Readonly<Partial<Parameters[Type]>>;

/** A command of one kind: `CommandOf<CommandType.MOVE>`. */
export interface CommandOf<Type extends CommandType> {
  readonly type: Type;
  /** Where an editor shows it; playing never reads it. */
  readonly pos?: { readonly x: number; readonly y: number };
  readonly props?: StepProps<Type>;
  readonly listeners?: readonly StepListener[];
}

/** One visual step, and the commands that follow it. */
export type StepCommand = { [Type in CommandType]: CommandOf<Type> }[CommandType];

export interface StepListener {
  /** "end" starts the command when the step has completed; "trigger", on a DAMAGE, with each of its hits. */
  readonly event: 'end' | 'trigger';
  readonly command: StepCommand;
}

/** How an action is shown. Its first command is a START. */
export interface StepDisplayConfig {
  readonly rootCommand: StepCommand;
}

/** A command and all that hang on it, parents first. */
export function commandsOf(command: StepCommand): StepCommand[] {
  return [command, ...(command.listeners ?? []).flatMap(listener => commandsOf(listener.command))];
}
