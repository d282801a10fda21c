import { effects } from '#art/effects';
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
  /** The greatest skills shake the screen, or draw it near as well. */
  readonly weight?: 'shake' | 'zoom';
}

const approaches = {
  target: { attackPosType: AttackPosType.TARGET, offsetX: -92 },
  centre: { attackPosType: AttackPosType.CENTER, offsetX: 10 },
} satisfies Record<string, StepProps<CommandType.MOVE>>;

/** Seconds. */
const [DASH, FLIGHT, GATHERING, SHAKE, ZOOM] = [0.22, 0.26, 0.9, 0.28, 0.25];
/** How long the field stays as it is after the last hit. */
const rests = { attack: 0.36, skill: 0.95 };

const FRONT_COLUMN = { effectPosType: EffectPosType.CENTER, offsetX: 120, offsetY: -20 };
/** Any nearer, and the back columns leave a narrow screen. */
const NEAR = 1.08;

const zoom = (scale: number) =>
  command(CommandType.ZOOM, { scaleX: scale, scaleY: scale, moveTime: ZOOM, isSkipWait: true });

interface Staging {
  /** Seconds that the omen has to itself. */
  readonly prelude: number;
  readonly rest: number;
  readonly size: number;
  /** Summoned figures act in place of the caster. */
  readonly isSummoned?: boolean;
  readonly farewell?: readonly StepCommand[];
}

/** The commands of a plan, side by side, each waiting for its time. */
function cuesOf(plan: Plan, { prelude, rest, size, isSummoned, farewell = [] }: Staging): StepCommand[] {
  const { motion, strike, approach, omen, missile, across, hits = [0], isRealMulti = false, weight } = plan;
  const { hit = 0 }: Motion = motions[motion];
  const from = isSummoned ? EffectPosType.CREATE : EffectPosType.ORIGIN;
  const begins = prelude + (approach ? DASH : 0);
  const lands = begins + hit + (missile ? FLIGHT : 0);
  const landing = ([kind]: Effect, shown: StepCommand) => later(lands - effects[kind].lands, shown);
  const back = command(CommandType.BACK, { moveTime: approach ? DASH : 0 });
  const cues = [
    omen && show(omen, { effectPosType: from, isStay: true }),
    omen && sound(omen),
    approach &&
      later(prelude, command(CommandType.MOVE, { ...approaches[approach], moveTime: DASH, isOnlyMove: true })),
    later(begins, act(motion, isSummoned ? MotionType.CREATE : MotionType.ORIGIN)),
    ...hits.map(time => missile && later(begins + hit + time, fly(missile, FLIGHT, from))),
    across && landing(across, show(across, FRONT_COLUMN)),
    ...strike.map(look => landing(look, onTargets(look, size))),
    ...(isRealMulti ? [0] : hits).map(time => later(lands + time, sound(strike[0]))),
    weight && later(lands, command(CommandType.SHAKE, { delay: SHAKE, isSkipWait: true })),
    weight === 'zoom' && later(lands - ZOOM, zoom(NEAR)),
    weight === 'zoom' && later(lands + ZOOM, zoom(1)),
    later(lands, damage(hits, isRealMulti, command(CommandType.DELAY, { delay: rest }, ...farewell, back))),
  ];
  return cues.filter(cue => !!cue);
}

/** Quick and small, in full light. */
export const basicAttack = (plan: Plan): StepDisplayConfig => ({
  rootCommand: command(CommandType.START, {}, ...cuesOf(plan, { prelude: 0, rest: rests.attack, size: 0.85 })),
});

/** The field darkens round those who take part. */
export function mainSkill(plan: Plan): StepDisplayConfig {
  const { hit = 0 }: Motion = motions[plan.motion];
  // A slow motion on the spot is its own gathering.
  const prelude = plan.approach ? GATHERING : Math.max(GATHERING + 0.3 - hit, 0);
  const cues = cuesOf(plan, { prelude, rest: rests.skill, size: 1 });
  return { rootCommand: command(CommandType.START, { transition: true }, command(CommandType.MOVE, {}, ...cues)) };
}

/** Two roles appear between the sides, cast together and go. */
export function jointSpell([upper, lower]: readonly [number, number], plan: Plan): StepDisplayConfig {
  const farewell = [1, 2].map(createNo => command(CommandType.REMOVE_ROLE, { createNo }));
  const cues = cuesOf(plan, { prelude: 0.4, rest: rests.skill, size: 1.1, isSummoned: true, farewell });
  const dimmed = command(CommandType.MOVE, { motionType: MotionType.CREATE }, ...cues);
  const second = command(CommandType.CREATE_ROLE, { createNo: 2, roleId: lower, offsetX: -20, offsetY: -180 }, dimmed);
  const first = command(CommandType.CREATE_ROLE, { createNo: 1, roleId: upper, offsetX: -20, offsetY: 100 }, second);
  return { rootCommand: command(CommandType.START, { transition: true }, first) };
}
