/*
 * Checks target selection on a small battlefield with six fighters on each side. Most cases go
 * through `chosen`, which builds a new field, fells some fighters and returns the grids picked for
 * the fighter on grid 1. The expected lists are compared in order, because the order of preference
 * is part of the result. Later tests cover the filters, freezing and taunting, and the helpers
 * that work on bare places.
 */
import { expect, test } from 'vitest';
import { EBuffType, ECampType, ESex, ESpellTargetSexType, ESpellTargetType as Target } from '#enums';
import { battlefield, type Fighter } from '../../testing/battlefield';
import { BattleSpell } from '../BattleSpell';
import { skillFacts } from '../skillFacts';
import { takeBuff } from '../takeBuff';
import { getTargetBack, getTargetHpPercent, getTargetMaxOrMin } from './BattleAttackTargetUtils';
import { selectTargets } from './selectTargets';

/**
 * Fills grids 0 to 5 with plain fighters and 9 to 14 with those that `fighter` describes. An
 * enemy's grid is thus its place plus 9: place 4 stands on grid 13.
 */
const full = (fighter: (place: number) => Fighter = () => ({})) =>
  Object.fromEntries(
    [0, 1, 2, 3, 4, 5].flatMap(place => [
      [place, {}],
      [place + 9, fighter(place)],
    ]),
  );

const buffs = [
  { buffId: 1, type: EBuffType.FREEZE },
  { buffId: 2, type: EBuffType.TAUNT },
];

/** Whom the fighter on grid 1, in the middle of the front, chooses; `gone` are the grids that have fallen. */
function chosen(row: Parameters<typeof skillFacts>[0], gone: number[] = [], fighter?: (place: number) => Fighter) {
  const { at } = battlefield({ buffs, fighters: full(fighter) });
  // Without hit points a fighter no longer counts as alive, so the selection passes over it.
  for (const grid of gone) at(grid).property.hp = 0;
  return selectTargets(at(1), skillFacts(row)).map(({ grid }) => grid);
}

// From grid 1, places are preferred in the order 1, 0, 2, 4, 3, 5. With grids 9, 10 and 11 gone
// and two targets wanted, that leaves 13 and then 12. The back column falls back to the front when
// it is empty, while its FIXED kind then chooses nobody.
test.each<[Target, number[], number[], object?]>([
  [Target.ENEMY_SIMGLE, [], [10]],
  [Target.ENEMY_SIMGLE, [10], [9]],
  [Target.ENEMY_SIMGLE, [9, 10, 11], [13, 12], { targetNum: 2 }],
  [Target.ENEMY_ALL, [12], [10, 9, 11, 13, 14]],
  [Target.ENEMY_ROW, [], [10, 13]],
  [Target.ENEMY_ROW, [10, 13], [9, 12]],
  [Target.ENEMY_COLUMN, [9, 10, 11], [13, 12, 14]],
  [Target.ENEMY_COLUMN_OTHER, [], [9, 11]],
  [Target.ENEMY_ROW_OTHER, [], [13]],
  [Target.ENEMY_COLUMN_BACK, [12, 13, 14], [10, 9, 11]],
  [Target.ENEMY_COLUMN_BACK_FIXED, [12, 13, 14], []],
  [Target.ENEMY_SHIZI, [], [10, 9, 11, 13]],
  [Target.ENEMY_X, [], [10, 12, 14]],
  [Target.ENEMY_UP_AND_DOWN, [], [9, 11]],
  [Target.ENEMY_AND_UP_AND_DOWN, [10], [9]],
  [Target.ENEMY_AND_BEHIND, [], [10, 13]],
  [Target.ENEMY_BEHIND, [13], []],
  [Target.ENEMY_SYMMETRY, [10], [9]],
  [Target.MYSELF, [], [1]],
  [Target.MY_BEHIND, [], [4]],
  [Target.MY_ROW_OTHER, [], [4]],
  [Target.MY_COLUMN, [], [1, 0, 2]],
  [Target.MY_ALL_OTHER, [5], [0, 2, 4, 3]],
  [Target.NONE, [], []],
])('%i with %j fallen', (targetType, gone, expected, rest) => {
  expect(chosen({ targetType, ...rest }, gone)).toEqual(expected);
});

// The numbers are set so that one enemy stands out. For ENEMY_LOW_BLOOD all have 50 hit points,
// but place 5 has a maximum of 600, the smallest share, hence grid 14.
test.each<[Target, (place: number) => Fighter, number[]]>([
  [Target.ENEMY_MIN_CURRENT_HP, place => ({ maxHp: 100, hp: 10 + place }), [9]],
  [Target.ENEMY_LOW_BLOOD, place => ({ maxHp: 100 * (place + 1), hp: 50 }), [14]],
  [Target.ENEMY_MAX_INTERNAL, place => ({ force: 10 * place }), [14]],
  [Target.ENEMY_MAX_SPELL, place => ({ anger: place === 3 ? 90 : 10 }), [12]],
  [Target.ENEMY_MAX_AGILITY, place => ({ agility: place === 4 ? 90 : 10 }), [13]],
  // Equals keep the order of the places, the caster's row first.
  [Target.ENEMY_MAX_POWER, () => ({ power: 5 }), [10]],
])('%i by its number', (targetType, fighter, expected) => {
  expect(chosen({ targetType }, [], fighter)).toEqual(expected);
});

test('random targets are different and as many as there are', () => {
  // Nine are asked for and three are left, so the draw has to stop at three without repeating
  // anyone.
  const grids = chosen({ targetType: Target.ENEMY_RANDOM, targetNum: 9 }, [9, 10, 11]);
  // Sorted because the draw may return them in any order.
  expect(grids.toSorted()).toEqual([12, 13, 14]);
});

test('camp and sex filter before the choice', () => {
  // The roles 109, 110 and 112 are those of the fighters on grids 9, 10 and 12, as the results
  // below show.
  const roles = { 109: { sex: ESex.FEMALE }, 110: { camp: ECampType.ZEN }, 112: { camp: ECampType.FAIRY } };
  const { at } = battlefield({ roles, fighters: full() });
  const choose = (row: object) =>
    selectTargets(at(1), skillFacts({ targetType: Target.ENEMY_ALL, ...row })).map(({ grid }) => grid);
  expect(choose({ campType: ECampType.FOUR_SERIES })).toEqual([10]);
  expect(choose({ campType: ECampType.FAIRY_EMPEROR })).toEqual([12]);
  expect(choose({ targetSex: ESpellTargetSexType.OPPOSITE_SEX })).toEqual([9]);
});

test('a frozen fighter hides behind the others, a taunting one comes first', () => {
  const { at } = battlefield({ buffs, fighters: full() });
  // Goes through `takeBuff` as in battle, so immunity and conflicts apply; limit 0 allows any
  // number of stacks.
  const put = (buffId: number, target: number, caster: number) => {
    const cast = new BattleSpell(at(caster), at(caster).normalSpell);
    takeBuff(at(target), at(0).logic.tables.buff(buffId)!, at(caster), { stacks: 1, limit: 0, cast });
  };
  const nearest = () => selectTargets(at(1), skillFacts({ targetType: Target.ENEMY_SIMGLE }))[0].grid;
  // Freezes the enemy straight ahead. Others on its side are unfrozen, so it drops out and the
  // next place, 0, is chosen.
  put(1, 10, 1);
  expect(nearest()).toBe(9);
  // The taunt lies on the chooser, grid 1, and its caster, grid 14, is the one that must be
  // struck.
  put(2, 1, 14);
  expect(nearest()).toBe(14);
  // The taunt also moves the row aimed at: grid 14 is place 5, in row 2, which holds places 2 and
  // 5.
  expect(selectTargets(at(1), skillFacts({ targetType: Target.ENEMY_ROW })).map(({ grid }) => grid)).toEqual([11, 14]);
  // A fallen taunter is no longer among the candidates, so the taunt has no effect; grid 10 is
  // still frozen, which leaves 9.
  at(14).property.hp = 0;
  expect(nearest()).toBe(9);
});

test('places', () => {
  // Hit points of 4999, 5000 and 5001 out of 10000 put places 0, 1 and 2 just below, at and just
  // above the threshold of 5000.
  const { logic } = battlefield({ fighters: full(place => ({ maxHp: 10000, hp: 4999 + place })) });
  const enemies = logic.creatures.filter(({ grid }) => grid >= 9);
  expect(getTargetBack(2, [5])).toEqual([5]);
  // Place 3 is already in the back column; 3 + 3 would be outside the side's six places.
  expect(getTargetBack(3, [0, 1, 2, 3, 4, 5])).toEqual([]);
  expect(getTargetHpPercent([0, 1, 2], enemies, 5000, -1)).toEqual([0]);
  expect(getTargetHpPercent([0, 1, 2], enemies, 5000, 0)).toEqual([1]);
  // `excludeGrid` takes a grid, not a place: 11 removes place 2, and the other two follow with the
  // higher hit points first.
  expect(getTargetMaxOrMin([2, 1, 0], enemies, { isHp: true, isMax: true, excludeGrid: 11 })).toEqual([1, 0]);
});
