/*
 * Plays small staged battles and checks how a cast resolves: the order of its rolls, its use
 * limits, the anger it brings and whom a revival finds. Each test builds a fresh battlefield, lets
 * the fighter on 0 act and reads the fighters' state afterwards.
 */
import { expect, test } from 'vitest';
import { EBuffType, ESpecialNumType, ESpellType, EHiddenSpellType as On, ESpellTargetType as Target } from '#enums';
import { battlefield } from '../testing/battlefield';
import type { SkillRow } from './BattleTables';

const sweep: SkillRow = { id: 1, triggerRate: 10000, targetType: Target.ENEMY_COLUMN_FRONT, isHurtSpell: true };
const buffs = [{ buffId: 1, type: EBuffType.PROPERTY_CHANGE, value: '4_0' }];

/** The fighter on 0 casts its main skill at two enemies; each number drawn is noted with the damage done by then. */
function cast(row: SkillRow) {
  const { at, act, logic } = battlefield({ buffs, fighters: { 0: { main: { ...sweep, ...row } }, 9: {}, 10: {} } });
  // The two enemies start with 20000 hit points between them, so this is 0 until a hit lands.
  const lost = () => 20000 - at(9).property.hp - at(10).property.hp;
  const draws: number[] = [];
  // Replaced before the first cast, so that the roll for firing is noted too.
  logic.random.getRandom = () => {
    draws.push(lost());
    return 0.5;
  };
  const again = () => {
    at(0).usePowerSpell(false);
    act(0);
  };
  again();
  return { again, draws, lost };
}

test('all hits are rolled before the first one lands, and a skill that lacks its buff rolls nothing', () => {
  expect(cast({}).draws).toEqual([0, 0, 0, 0, 0, 0, 0]);
  // The missing buff is checked ahead of the trigger rate, hence not even that roll is made.
  expect(cast({ triggerNeedBuffs: [1] }).draws).toEqual([]);
});

// Each hit takes 500, so two casts at two enemies make 2000. In the last row the one target is
// used up by the first cast, and the second finds nobody.
test.each([
  ['any number of times', { specialNum: 0 }, 2000],
  ['once', { specialNum: 1 }, 1000],
  ['once on each target', { specialNum: 1, specialNumType: ESpecialNumType.ONCE_PER_TARGET, targetNum: 1 }, 500],
])('cast twice, a skill that may be used %s takes %j', (_, limit, expected) => {
  const { again, lost } = cast(limit);
  again();
  expect(lost()).toBe(expected);
});

test('anger comes for a basic attack, for each kill, and to the target for what it loses', () => {
  const attack = { ...sweep, type: ESpellType.BASIC_ATTACK, hiddenSpell: On.BASIC_ATTACK };
  const angerAfter = (hp: number) => {
    const { at, act } = battlefield({ fighters: { 0: { passives: [attack] }, 9: { hp }, 10: { hp } } });
    act(0);
    return [0, 9].map(grid => at(grid).property.mp);
  };
  // Both enemies fall: 25 for the attack and 20 for each kill make 65, and a fallen target gains
  // nothing.
  expect(angerAfter(500)).toEqual([65, 0]);
  expect(angerAfter(2000)).toEqual([25, 22]);
});

test.each([Target.NONE, Target.MYSELF, Target.MY_RANDOM])(
  'a revival of target type %i reaches the fallen fighter that set it off',
  targetType => {
    const revival = { buffId: 2, type: EBuffType.REVIVE, value: '5000' };
    const entry = { buffId: revival.buffId, rate: 10000, targetType };
    const lastWish: SkillRow = { id: 2, hiddenSpell: On.COMRADE_FALL, triggerRate: 10000, buffs: [entry] };
    // One hit point is enough, as a hit that lands deals at least 1.
    const fighters = { 0: {}, 9: { hp: 1 }, 10: { passives: [lastWish] } };
    const { at, act } = battlefield({ buffs: [revival], fighters });
    act(0);
    expect([9, 10].map(grid => at(grid).hasBuffType(EBuffType.REVIVE))).toEqual([true, false]);
  },
);
