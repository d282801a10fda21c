/*
 * Maps each kind of target to a rule that lists places, 0 to 5 on one side, in order of
 * preference. `selectTargets` first gathers and filters the fighters, then calls `choose`, cuts
 * the list to the count and turns places back into fighters. The rules therefore need not cut
 * their lists, but they may name only places on which a candidate stands. Kinds for enemies and
 * for the own side share the same helpers, since the side has been settled before a rule runs.
 * Enemy kinds built on `nearest` also obey a taunt.
 */
import { EAttributeType, ESpellTargetType as Type } from '#enums';
import { BattleConfig } from '../BattleConfig';
import type { BattleCreature } from '../BattleCreature';
import {
  getLiveTargetIdxList,
  getTargetBack,
  getTargetBuff,
  getTargetColumn,
  getTargetHpLowerSelf,
  getTargetHpPercent,
  getTargetMaxOrMin,
  getTargetRandom,
  getTargetRow,
  getTargetSymmetry,
  getTargetSymmetryRandom,
  getTargetTenWord,
  getTargetTopAndBottom,
  getTargetXWord,
  getTaunter,
  type RankOptions,
} from './BattleAttackTargetUtils';

/**
 * Built by `selectTargets` only when at least one candidate is left, so `fighters` and `live` are
 * not empty and the first place of `nearest` exists.
 */
export interface TargetChoice {
  readonly caster: BattleCreature;
  /** Who may be chosen, on the side that the kind of target names. */
  readonly fighters: readonly BattleCreature[];
  /**
   * The places of `fighters`, in the same order as they have there, which is not an order of
   * preference.
   */
  readonly live: readonly number[];
  /** All places, the caster's own row first. */
  readonly order: readonly number[];
  /**
   * The row's `targetNum`, or the rule's own count when that is 0; it can be infinite. Random
   * kinds need it to know how many to draw.
   */
  readonly count: number;
  /**
   * The row's `targetParams`; may be empty, in which case `params[0]` is undefined and no
   * comparison with it holds.
   */
  readonly params: readonly number[];
}

/**
 * A place without a candidate in the result would become an undefined fighter in `selectTargets`,
 * which does not check for it.
 */
export interface TargetRule {
  /** How many are taken when the row does not say. */
  readonly count: number;
  /** Places in order of preference. */
  choose(choice: TargetChoice): readonly number[];
}

/**
 * The 1 is only a default: a row with `targetNum` 2 gets the first two places of the same list.
 */
const one = (choose: TargetRule['choose']): TargetRule => ({ count: 1, choose });
/**
 * Infinity leaves the list whole when it is cut, and a row's `targetNum` can still limit it.
 */
const all = (choose: TargetRule['choose']): TargetRule => ({ count: Number.POSITIVE_INFINITY, choose });
/**
 * Returns all candidates, sorted, so a larger `targetNum` takes the next best. Equals stay in the
 * order of `order`, because the sort is stable.
 */
const ranked = (options: RankOptions) => one(({ order, fighters }) => getTargetMaxOrMin(order, fighters, options));
const most = (attributeType: EAttributeType) => ranked({ attributeType, isMax: true });
const least = (attributeType: EAttributeType) => ranked({ attributeType });

/**
 * The same two columns in both orders. `getTargetColumn` takes the first group that has anyone, so
 * `front` turns to the back column once the front is empty.
 */
const [frontFirst, backFirst] = BattleConfig.Column_AttackRoleRow;
/**
 * Each column by itself, for the FIXED kinds, which do not turn to the other one, and for
 * `columnOf`.
 */
const [frontColumn, backColumn] = frontFirst;
const front = all(({ live }) => getTargetColumn(frontFirst, live));
const back = all(({ live }) => getTargetColumn(backFirst, live));
const everybody = all(({ order, live }) => getLiveTargetIdxList(order, live));

/**
 * With an undefined `place` the list comes back unchanged.
 */
const without = (places: readonly number[], place: number | undefined) => places.filter(other => other !== place);
/**
 * A row is one front place and the one behind it: places 1 and 4 both give [1, 4].
 */
const rowOf = (place: number) => [place % 3, (place % 3) + 3];
const columnOf = (place: number) => (place < 3 ? frontColumn : backColumn);

/**
 * All candidates by distance from the caster's row, except that a taunter moves to the head. It is
 * taken out of the rest so that it is not chosen twice: with places 1, 0, 2 and a taunter on 2 the
 * result is 2, 1, 0.
 */
const nearest = ({ caster, fighters, order, live }: TargetChoice): readonly number[] => {
  // Looks only among the candidates, so a taunter that has fallen, is hidden by freezing or fails
  // a filter forces nothing.
  const taunter = getTaunter(caster, fighters);
  const places = getLiveTargetIdxList(order, live);
  return taunter ? [taunter.index, ...without(places, taunter.index)] : places;
};

/**
 * The row, not the nearest fighter, decides for ENEMY_ROW: if the row aimed at is empty,
 * `getTargetRow` moves on to the next group in that row's list.
 */
const rowAimedAt = ({ caster, fighters }: TargetChoice): number => (getTaunter(caster, fighters) ?? caster).row;

/** Which places each kind of target names. */
export const targetRules: ReadonlyMap<Type, TargetRule> = new Map<Type, TargetRule>([
  [Type.ENEMY_SIMGLE, one(nearest)],
  [Type.ENEMY_ALL, everybody],
  [Type.ENEMY_ROW, all(choice => getTargetRow(BattleConfig.Row_AttackRoleRow[rowAimedAt(choice)], choice.live))],
  [Type.ENEMY_COLUMN, all(choice => getLiveTargetIdxList(columnOf(nearest(choice)[0]), choice.live))],
  [Type.ENEMY_RANDOM, one(({ caster, fighters, count }) => getTargetRandom(caster, fighters, count))],
  [Type.ENEMY_MIN_CURRENT_HP, ranked({ isHp: true })],
  [Type.ENEMY_MIN_DEFENSE, least(EAttributeType.DEFENCE)],
  [Type.ENEMY_MAX_DEFENSE, most(EAttributeType.DEFENCE)],
  [Type.ENEMY_MAX_INTERNAL, most(EAttributeType.FORCE)],
  [Type.ENEMY_MIN_INTERNAL, least(EAttributeType.FORCE)],
  [Type.ENEMY_COLUMN_OTHER, all(choice => othersIn(columnOf, nearest(choice)[0], choice))],
  [Type.ENEMY_ROW_OTHER, all(choice => othersIn(rowOf, nearest(choice)[0], choice))],
  [Type.ENEMY_MAX_SPELL, ranked({ isMp: true, isMax: true })],
  [Type.ENEMY_MIN_SPELL, ranked({ isMp: true })],
  [Type.ENEMY_SHIZI, all(choice => getTargetTenWord(nearest(choice), choice.live))],
  [Type.ENEMY_LOW_BLOOD, ranked({ isHpPercent: true })],
  [Type.ENEMY_WITH_BUFF, one(({ order, fighters, params }) => getTargetBuff(order, fighters, params))],
  [
    Type.ENEMY_WITHOUT_BUFF,
    one(({ order, fighters, live, params }) => {
      // Starts from those that do carry one of the buffs and removes them below. If everybody
      // does, nobody is chosen.
      const marked = getTargetBuff(order, fighters, params);
      return getLiveTargetIdxList(order, live).filter(place => !marked.includes(place));
    }),
  ],
  [Type.ENEMY_MAX_POWER, ranked({ isPower: true, isMax: true })],
  [Type.ENEMY_MIN_POWER, ranked({ isPower: true })],
  [Type.ENEMY_COLUMN_FRONT, front],
  [Type.ENEMY_COLUMN_BACK, back],
  [Type.ENEMY_COLUMN_FRONT_FIXED, all(({ live }) => getLiveTargetIdxList(frontColumn, live))],
  [Type.ENEMY_COLUMN_BACK_FIXED, all(({ live }) => getLiveTargetIdxList(backColumn, live))],
  [Type.ENEMY_X, all(choice => getTargetXWord(nearest(choice), choice.live))],
  [Type.ENEMY_UP_AND_DOWN, all(choice => getTargetTopAndBottom(nearest(choice), choice.live))],
  [Type.ENEMY_AND_BEHIND, all(choice => withBack(nearest(choice)[0], choice))],
  [Type.ENEMY_SYMMETRY, one(choice => getTargetSymmetry(choice.caster.index, nearest(choice), choice.live))],
  [
    Type.ENEMY_SYMMETRY_RANDOM,
    one(({ caster, order, fighters, count }) => getTargetSymmetryRandom(caster.index, order, fighters, caster, count)),
  ],
  [
    Type.ENEMY_CURRENT_HP_BELOW_MINE,
    all(({ caster, order, fighters }) => getTargetHpLowerSelf(caster, order, fighters)),
  ],
  [Type.ENEMY_BLOOD_ABOVE, all(({ order, fighters, params }) => getTargetHpPercent(order, fighters, params[0], 1))],
  [Type.ENEMY_BLOOD_BELOW, all(({ order, fighters, params }) => getTargetHpPercent(order, fighters, params[0], -1))],
  [Type.ENEMY_MAX_CURRENT_HP, ranked({ isHp: true, isMax: true })],
  [Type.ENEMY_HIGH_BLOOD, ranked({ isHpPercent: true, isMax: true })],
  [Type.ENEMY_MAX_AGILITY, most(EAttributeType.AGILITY)],
  [Type.ENEMY_MIN_AGILITY, least(EAttributeType.AGILITY)],
  [Type.ENEMY_MAX_BLOOD_LIMIT, ranked({ isHpMax: true, isMax: true })],
  [Type.ENEMY_MIN_BLOOD_LIMIT, ranked({ isHpMax: true })],
  [Type.ENEMY_BEHIND, one(choice => getTargetBack(nearest(choice)[0], choice.live))],
  [
    Type.ENEMY_AND_UP_AND_DOWN,
    all(choice => [nearest(choice)[0], ...getTargetTopAndBottom(nearest(choice), choice.live)]),
  ],
  [
    Type.ENEMY_RANDOM_OTHER,
    one(choice => getTargetRandom(choice.caster, choice.fighters, choice.count, nearest(choice).slice(0, 1))),
  ],
  [
    Type.ENEMY_LAST_ATTACKER,
    one(choice => {
      // Compares grids, which are unique across both sides, whereas the result must be a place.
      // When the last attacker is not a candidate, the choice is the nearest one.
      const attacker = choice.fighters.find(fighter => fighter.grid === choice.caster.attackGrid);
      return attacker ? [attacker.index] : nearest(choice);
    }),
  ],

  [Type.MYSELF, all(({ caster, live }) => getLiveTargetIdxList([caster.index], live))],
  [Type.MY_ALL, everybody],
  [Type.MY_ALL_OTHER, all(({ caster, order, live }) => without(getLiveTargetIdxList(order, live), caster.index))],
  [Type.MY_RANDOM, one(({ caster, fighters, count }) => getTargetRandom(caster, fighters, count))],
  [
    Type.MY_RANDOM_OTHER,
    one(({ caster, fighters, count }) => getTargetRandom(caster, fighters, count, [caster.index])),
  ],
  [Type.MY_ROW, all(({ caster, live }) => getLiveTargetIdxList(rowOf(caster.index), live))],
  [Type.MY_ROW_OTHER, all(choice => othersIn(rowOf, choice.caster.index, choice))],
  [Type.MY_COLUMN, all(({ caster, live }) => getLiveTargetIdxList(columnOf(caster.index), live))],
  [Type.MY_COLUMN_OTHER, all(choice => othersIn(columnOf, choice.caster.index, choice))],
  [Type.MY_COLUMN_FRONT, front],
  [Type.MY_COLUMN_BACK, back],
  [Type.MY_COLUMN_FRONT_FIXED, all(({ live }) => getLiveTargetIdxList(frontColumn, live))],
  [Type.MY_COLUMN_BACK_FIXED, all(({ live }) => getLiveTargetIdxList(backColumn, live))],
  [Type.MY_BEHIND, one(({ caster, live }) => getTargetBack(caster.index, live))],
  [Type.MY_MIN_CURRENT_HP, ranked({ isHp: true })],
  [Type.MY_LOW_BLOOD, ranked({ isHpPercent: true })],
  [Type.MY_BLOOD_BELOW, all(({ order, fighters, params }) => getTargetHpPercent(order, fighters, params[0], -1))],
  [Type.MY_WITH_BUFF, all(({ order, fighters, params }) => getTargetBuff(order, fighters, params))],
  [Type.MY_MAX_BLOOD_LIMIT, ranked({ isHpMax: true, isMax: true })],
  [Type.MY_MAX_INTERNAL, most(EAttributeType.FORCE)],
  [Type.MY_MIN_INTERNAL, least(EAttributeType.FORCE)],
  [Type.MY_MIN_SPELL, ranked({ isMp: true })],
  [Type.MY_MAX_POWER, ranked({ isPower: true, isMax: true })],
  [Type.MY_MIN_POWER, ranked({ isPower: true })],

  [Type.ALL, everybody],
]);

/**
 * The rest of a line through `place`, without `place` itself. For place 1, `rowOf` gives [1, 4]
 * and leaves [4]; if nobody stands on 4, the result is empty and no other line is tried.
 */
function othersIn(line: (place: number) => readonly number[], place: number, { live }: TargetChoice): number[] {
  return without(getLiveTargetIdxList(line(place), live), place);
}

/**
 * `place` comes first, so a `targetNum` of 1 keeps it and drops the one behind. From the back
 * column, or with nobody behind, the result is `place` alone.
 */
function withBack(place: number, { live }: TargetChoice): number[] {
  return [place, ...getTargetBack(place, live)];
}
