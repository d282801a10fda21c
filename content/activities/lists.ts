import { type EActivityType as Activity, EFunctionOpenType, type EGuiGuFreelyGiftType as Kind } from '#enums';
import { EXP_PER_LEVEL } from '#features/activities/activity/records/passport';
import type { Row } from '../compiler/Feature';
import { costs, type Yuan } from '../shop/prices';
import { Goal } from '../welfare/goals';
import { series, type Thing } from '../write';
import { firstOf } from './activities';

type Task = Row<'guiGuFreelyTask'>;

/** A goal that grows: the player sees one step at a time, and the next one counts on. */
export type Ladder = readonly [goal: Goal, targets: readonly number[], prize: (step: number) => readonly Thing[]];

const StepsAtMost = 20;

/** Tasks of one list of an activity, step after step. */
export const tasksOf = (activity: Activity, module: number, ladders: readonly Ladder[]): Task[] =>
  ladders.flatMap(([goal, targets, prize], i) => {
    const first = firstOf(activity) + 1000 * module + StepsAtMost * i;
    return targets.map((target, step) => ({
      taskId: first + step + 1,
      activityId: activity,
      activityType: activity,
      module,
      // Steps are counted over all lists of the activity.
      group: 100 * module + i + 1,
      groupSort: step + 1,
      beforeId: step === 0 ? 0 : first + step,
      triggerType: goal.trigger,
      triggerValue: target,
      rewards: [...prize(step + 1)],
      desc: goal.words(target),
      jumpPath: goal.jump,
      difficulty: step + 1,
    }));
  });

/** Goals whose later steps say how much more it takes. All others name the number alone. */
const further = new Map<Goal, Goal['words']>([
  [Goal.LOGIN, n => `再登录${n}天`],
  [Goal.CLIMB, n => `在不周山再登${n}层`],
]);

const wordsOfSteps =
  (goal: Goal, targets: readonly number[]): Goal['words'] =>
  target => {
    const before = targets[targets.indexOf(target) - 1] ?? 0;
    return before === 0 ? goal.words(target) : (further.get(goal) ?? goal.words)(target - before);
  };

/** Tasks for a list whose bars count from the step before (`countsFromStepBefore`): their sentences do so, too. */
export const stepsOf = (activity: Activity, module: number, ladders: readonly Ladder[]): Task[] =>
  tasksOf(
    activity,
    module,
    ladders.map(([goal, targets, prize]) => [{ ...goal, words: wordsOfSteps(goal, targets) }, targets, prize]),
  );

export interface Pack {
  readonly name: string;
  readonly things: readonly Thing[];
  /** Paid with money, or else with things. */
  readonly yuan?: Yuan;
  readonly price?: Thing;
  /** How often the pack can be bought. Without a limit if left out. */
  readonly times?: number;
  /** What is taken off, in percent. */
  readonly off?: number;
  readonly standsOut?: boolean;
  /** The stage that must be passed first. */
  readonly after?: number;
}

export const packsOf = (activity: Activity, giftType: Kind, packs: readonly Pack[]): Row<'guiGuFreelyGift'>[] =>
  packs.map(({ name, things, yuan, price, times = -1, off = 0, standsOut = false, after }, i) => ({
    giftId: firstOf(activity) + 100 * giftType + i + 1,
    activityId: activity,
    giftType,
    rechargeItems: price ? [price] : [],
    rechargeId: yuan ? costs(yuan) : 0,
    name,
    limit: String(times),
    giftReward: [...things],
    rewardShow: things[0],
    giftShow: standsOut ? 1 : 0,
    discount: 100 * off,
    condition: after ? [{ type: EFunctionOpenType.STAGE, value: after }] : [],
    sort: i + 1,
  }));

const Week = 7;

/** Rewards for the login of each day, and further ones for those who bought the pass. */
export const daysOf = (
  activity: Activity,
  free: (day: number) => readonly Thing[],
  bought: (day: number) => readonly Thing[] = () => [],
): Row<'activityBadgeLoginGift'>[] =>
  series(1, Week, day => ({
    id: firstOf(activity) + day,
    activityId: activity,
    day,
    reward1: [...free(day)],
    reward2: [...bought(day)],
  }));

/** A card pays a little each day, and more to whoever bought it. */
export const weekOf = (activity: Activity, free: readonly Thing[], bought: readonly Thing[]): Row<'wishWeeklyCard'>[] =>
  series(1, Week, day => ({
    id: firstOf(activity) + day,
    actId: activity,
    day,
    rewards: [...free],
    highRewards: [...bought],
  }));

export const isMilestone = (level: number): boolean => level % 10 === 0;

/** The levels of a pass: each has a reward for everybody, and further ones for those who bought the pass. */
export const levelsOf = (
  activity: Activity,
  levels: number,
  free: (level: number) => readonly Thing[],
  bought: (level: number) => readonly Thing[],
): Row<'guiGuFreelyPassPort'>[] =>
  series(1, levels, level => ({
    passPortId: firstOf(activity) + level,
    activityId: activity,
    level,
    baseReward: [...free(level)],
    highReward: [...bought(level)],
    needExp: EXP_PER_LEVEL,
    showAward: isMilestone(level) ? 1 : 0,
  }));
