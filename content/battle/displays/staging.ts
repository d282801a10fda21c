import { effects } from '#art/effects';
import { blows } from '#art/effects/blows';
import { type Motion, type MotionName, motions } from '#art/figures/poses';
import { AttackPosType, CommandType, EffectPosType, MotionType } from '#battleview/display/BattleStepDisplayEnum';
import type { StepCommand, StepDisplayConfig, StepProps } from '#battleview/display/StepCommand';
import { act, command, damage, type Effect, fly, later, type Missile, onTargets, show, sound } from './commands';

/** What an action is made of. All of it is timed from the moment at which the motion's blow lands. */
export interface Plan {
  readonly motion: MotionName;
  /** On each target, landing with the first hit. The first one is heard. */
  readonly strike: readonly Effect[];
  /** Where the caster runs to first. */
  readonly approach?: keyof typeof approaches;
  /** On the caster, from the start. */
  readonly omen?: Effect;
  readonly missile?: Missile;
  /** Once, over the enemies' front column. */
  readonly across?: Effect;
  /** Seconds after the first hit. A missile flies for each. */
  readonly hits?: readonly number[];
  /** The rules decide how many of the hits there are. */
  readonly isRealMulti?: boolean;
  /** The greatest skills shake the screen. */
  readonly weight?: 'shake';
}

/** Whoever strikes stands beside its target and a little nearer to the viewer, so that neither hides the other's face. */
const approaches = {
  target: { attackPosType: AttackPosType.TARGET, offsetX: -138, offsetY: -24 },
  centre: { attackPosType: AttackPosType.CENTER, offsetX: 10 },
} satisfies Record<string, StepProps<CommandType.MOVE>>;

/** Seconds. */
const [FLIGHT, SHAKE, ZOOM] = [0.18, 0.28, 0.25];
/** An effect is seen a frame after it was asked for, and must not come later than the number. */
const LEAD = 0.02;
/** From the first light round the caster of a great skill until its blow lands, however long its motion is. */
const GATHERING = 1.15;
/** How long it takes to run up, to stand still and recover after the last hit, and to run back. */
const ATTACK = { dash: 0.13, rest: 0.12, back: 0.09 };
const SKILL = { dash: 0.22, rest: 0.34, back: 0.13 };

/** All but those who take part, and what shines behind them, grows dark. */
const IN_THE_DARK: StepProps<CommandType.START> = { transition: true, isAttackBottomEffect: true };
const FRONT_COLUMN = { effectPosType: EffectPosType.CENTER, offsetX: 120, offsetY: -20 };
/** The camera goes to the caster and its targets, and no nearer than this. */
const CLOSE_UP = { effectPosType: EffectPosType.ORIGIN, scaleX: 2, scaleY: 2 };
/** While it grows dark the caster steps in front of its own side: nobody hides it, and the targets are nearer. */
const STEP_UP = { attackPosType: AttackPosType.CENTER, offsetX: -84 };
const DIMMING = 0.15;

const zoom = (where: StepProps<CommandType.ZOOM>) =>
  command(CommandType.ZOOM, { ...where, moveTime: ZOOM, isSkipWait: true });

/** Twice as large they would hide who is behind them. */
const ownBars = (isShow: boolean) =>
  command(CommandType.SHOW_OR_HIDE, { motionType: MotionType.ORIGIN_ALL, showHpBar: true, isShow });

interface Staging {
  /** Seconds that the omen has to itself. */
  readonly prelude?: number;
  readonly pace: typeof ATTACK;
  readonly size: number;
  /** The camera goes to the caster while it gathers, and is back before the blow. */
  readonly isClose?: boolean;
  /** Summoned figures act in place of the caster. */
  readonly isSummoned?: boolean;
  readonly farewell?: readonly StepCommand[];
}

/** The commands of a plan, side by side, each waiting for its time. */
function cuesOf(plan: Plan, staging: Staging): StepCommand[] {
  const { prelude = 0, pace, size, isClose, isSummoned, farewell = [] } = staging;
  const { motion, strike, approach, omen, missile, across, hits = [0], isRealMulti = false, weight } = plan;
  const { hit = 0 }: Motion = motions[motion];
  const from = isSummoned ? EffectPosType.CREATE : EffectPosType.ORIGIN;
  const begins = prelude + (approach ? pace.dash : 0);
  const lands = begins + hit + (missile ? FLIGHT : 0);
  const landing = ([kind]: Effect, shown: StepCommand) => later(lands - effects[kind].lands - LEAD, shown);
  /** When the camera leaves the caster. */
  const afar = approach ? prelude : begins + hit - 1.2 * ZOOM;
  const isAway = approach || isClose;
  const rest = approach || !isClose ? pace.rest : pace.rest - pace.back;
  const back = command(CommandType.BACK, { moveTime: isAway ? pace.back : 0 });
  const cues = [
    omen && show(omen, { effectPosType: from, isStay: true }),
    omen && sound(omen),
    isClose && act('gather'),
    approach && later(prelude, show(['dash', strike[0][1]], { effectPosType: from })),
    approach &&
      later(prelude, command(CommandType.MOVE, { ...approaches[approach], moveTime: pace.dash, isOnlyMove: true })),
    later(begins, act(motion, isSummoned ? MotionType.CREATE : MotionType.ORIGIN)),
    ...hits.map(time => missile && later(begins + hit + time, fly(missile, FLIGHT, from))),
    missile && later(begins + hit, show(['loose', missile[1]], { effectPosType: from })),
    across && landing(across, show(across, FRONT_COLUMN)),
    strike[0][0] in blows && later(lands - LEAD, onTargets(['burst', strike[0][1]], size)),
    ...strike.map(look => landing(look, onTargets(look, size))),
    ...(isRealMulti ? [0] : hits).map(time => later(lands + time, sound(strike[0]))),
    weight && later(lands, command(CommandType.SHAKE, { delay: SHAKE, isSkipWait: true })),
    isClose && zoom(CLOSE_UP),
    isClose && ownBars(false),
    isClose && later(afar, zoom({})),
    isClose && later(afar + ZOOM, ownBars(true)),
    later(lands, damage(hits, isRealMulti, command(CommandType.DELAY, { delay: rest }, ...farewell, back))),
  ];
  return cues.filter(cue => !!cue);
}

/** Quick and small, in full light. */
export const basicAttack = (plan: Plan): StepDisplayConfig => ({
  rootCommand: command(CommandType.START, {}, ...cuesOf(plan, { pace: ATTACK, size: 1.1 })),
});

/** The field darkens round those who take part. */
export function mainSkill(plan: Plan): StepDisplayConfig {
  const { motion, approach, missile } = plan;
  const { hit = 0 }: Motion = motions[motion];
  const prelude = GATHERING - hit - (approach ? SKILL.dash : 0) - (missile ? FLIGHT : 0);
  const cues = cuesOf(plan, { prelude, pace: SKILL, size: 1, isClose: true });
  const stepUp = command(CommandType.MOVE, { ...STEP_UP, moveTime: DIMMING, isOnlyMove: true });
  return { rootCommand: command(CommandType.START, IN_THE_DARK, stepUp, command(CommandType.MOVE, STEP_UP, ...cues)) };
}

/** Two roles appear between the sides, cast together and go. */
export function jointSpell([upper, lower]: readonly [number, number], plan: Plan): StepDisplayConfig {
  const farewell = [1, 2].map(createNo => command(CommandType.REMOVE_ROLE, { createNo }));
  const cues = cuesOf(plan, { prelude: 0.3, pace: SKILL, size: 1.1, isSummoned: true, farewell });
  const dimmed = command(CommandType.MOVE, { motionType: MotionType.CREATE }, ...cues);
  // Off those for whom or against whom they cast.
  const offsetX = plan.motion === 'bless' ? 50 : -44;
  const second = command(CommandType.CREATE_ROLE, { createNo: 2, roleId: lower, offsetX, offsetY: -180 }, dimmed);
  const first = command(CommandType.CREATE_ROLE, { createNo: 1, roleId: upper, offsetX, offsetY: 100 }, second);
  return { rootCommand: command(CommandType.START, IN_THE_DARK, first) };
}
