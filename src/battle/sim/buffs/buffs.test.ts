import { expect, test } from 'vitest';
import type { Row, tpl } from '#config/schema';
import { EAttributeType as Attr, EBuffLastType as Last, EBuffType as Type } from '#enums';
import { battlefield, type Fighter } from '../../testing/battlefield';
import type { BattleCreature } from '../BattleCreature';
import { type BattleQueuedAction, BattleSpell } from '../BattleSpell';
import { takeBuff } from '../takeBuff';

type BuffRow = Row<typeof tpl.BuffTpl>;

const Reply = 99;

/** The fighter on 0 has put the buff on the one on 9. */
function carried(buff: BuffRow, carrier: Fighter = {}, cause: Partial<BattleQueuedAction> = {}) {
  const buffs = [
    { buffId: 1, round: 2, lastType: Last.ROUND, ...buff },
    { buffId: Reply, type: Type.STUN },
  ];
  const field = battlefield({ buffs, fighters: { 0: { force: 2000 }, 9: carrier, 10: {} } });
  const { at, logic } = field;
  const put = (caster: BattleCreature = at(0), stacks = 1) => {
    const cast = new BattleSpell(caster, caster.normalSpell, {
      spellTpl: caster.normalSpell,
      spellCaster: caster,
      ...cause,
    });
    return takeBuff(at(9), logic.tables.buff(1)!, caster, { stacks, limit: buff.upperLimit ?? 0, cast });
  };
  put();
  return { ...field, put, carrier: at(9), buff: () => at(9).getBuff(1) };
}

test.each<[Type, BuffRow, Fighter, Partial<Record<'hp' | 'mp', number>>]>([
  [Type.HURT_BY_CASTER_FORCE, { value: '1000' }, {}, { hp: 9800 }],
  [Type.HURT_BY_MAX_HP, { value: '1000' }, {}, { hp: 9000 }],
  [Type.HURT_BY_MAX_HP, { value: '1000', params: '3000' }, {}, { hp: 9400 }],
  [Type.HEAL_BY_CASTER_FORCE, { value: '1000' }, { hp: 100, maxHp: 10000 }, { hp: 300 }],
  [Type.HEAL_BY_MAX_HP, { value: '1000' }, { hp: 100, maxHp: 10000 }, { hp: 1100 }],
  [Type.ANGER_ADD, { value: '15' }, { anger: 50 }, { mp: 65 }],
  [Type.ANGER_DECREASE, { value: '15' }, { anger: 50 }, { mp: 35 }],
])('%i acts each time', (type, buff, fighter, expected) => {
  const { carrier } = carried({ type, ...buff }, fighter);
  carrier.onBuffUpdate(Last.ROUND);
  expect(carrier.property).toMatchObject(expected);
});

test('a buff lasts as many steps of its own kind as it says', () => {
  const { carrier, buff } = carried({ type: Type.HURT_BY_CASTER_FORCE, value: '1000' });
  carrier.onBuffUpdate(Last.ACTION);
  carrier.onBuffUpdate(Last.ROUND);
  expect(buff()).toBeDefined();
  const [update] = carrier.onBuffUpdate(Last.ROUND);
  expect(carrier.property.hp).toBe(9600);
  expect(update).toMatchObject({ targetGrid: 9, buffs: [], results: [{ removeHP: { hp: 200 } }] });
  expect(carrier.onBuffUpdate(Last.ROUND)).toEqual([]);
});

test.each<[string, BuffRow, number]>([
  ['replaced', {}, 1],
  ['stacked', { isRepeat: true }, 3],
  ['stacked up to a limit', { isRepeat: true, upperLimit: 2 }, 2],
  ['kept as it was', { isNotReplace: true, isRepeat: true }, 1],
])('put on again, a buff is %s', (_, row, stacks) => {
  const { put, buff } = carried({ type: Type.HURT_BY_CASTER_FORCE, value: '1000', ...row });
  put();
  put();
  expect(buff()?.mergeNumber).toBe(stacks);
});

test.each<[Type, BuffRow, number]>([
  [Type.SHIELD_BY_CASTER_FORCE, { value: '5000' }, 1000],
  // In two steps this one is 5699.999…
  [Type.SHIELD_BY_CASTER_MAX_HP, { value: '5700' }, 5700],
  [Type.SHIELD_BY_PARAMS, { params: '800' }, 800],
  [Type.SHIELD_BY_PARAMS, {}, 0],
  [Type.SHIELD_BY_DAMAGE, { value: '5000' }, 1000],
  [Type.SHIELD_BY_DAMAGE, { value: '5000', params: '800' }, 800],
  [Type.SHIELD_BY_HEALING, {}, 700],
  [Type.SHIELD_BY_HITS, { value: '3' }, 3],
])('%i with %j is worth %i', (type, row, expected) => {
  const { buff } = carried({ type, ...row }, {}, { realDamage: 2000, realAddHp: 700 });
  expect(buff()?.buffValue).toBe(expected);
});

test('shields from damage add up to their common cap', () => {
  const { put, buff } = carried(
    { type: Type.SHIELD_BY_DAMAGE, value: '5000', params: '800,1500', isRepeat: true },
    {},
    { realDamage: 2000 },
  );
  put();
  expect(buff()?.buffValue).toBe(1500);
});

// A plain hit by the fighter on 0 takes 2000 * 2000 / 3000.
test.each<[Type, BuffRow, number[]]>([
  [Type.MARK, { value: '3000', isRepeat: true }, [1733, 1333]],
  [Type.DAMAGE_CUT_UNTIL_ANGER, { value: '10000', params: '2500' }, [1000, 1000]],
  [Type.DAMAGE_CUT, { value: '2500' }, [999, 999]],
])('%i changes what its carrier suffers', (type, row, expected) => {
  const { carrier, act } = carried({ type, ...row });
  const lost = expected.map(() => {
    const before = carrier.property.hp;
    act(0);
    return before - carrier.property.hp;
  });
  expect(lost).toEqual(expected);
});

// A plain hit by the carrier takes 500.
test.each<[Type, BuffRow, number[]]>([
  [Type.HIT_MORE_PER_HIT, { value: '1000', params: '2' }, [500, 550, 600, 600]],
  [Type.HIT_MORE_NEXT_CAST, { value: '3000' }, [650, 500]],
  [Type.HIT_MORE_UNTIL_KILL, { value: '3000' }, [650, 650]],
])('%i changes what its carrier deals', (type, row, expected) => {
  const { at, act } = carried({ type, ...row });
  const dealt = expected.map(() => {
    const before = at(0).property.hp;
    act(9);
    return before - at(0).property.hp;
  });
  expect(dealt).toEqual(expected);
});

test('the hunt ends with a kill', () => {
  const { at, act, buff } = carried({ type: Type.HIT_MORE_UNTIL_KILL, value: '3000' });
  at(0).property.hp = 1;
  act(9);
  expect(buff()).toBeUndefined();
});

test('a curse strikes when its time is up, not when it is taken off', () => {
  const row = { type: Type.HURT_AT_END, value: '10000', round: 1 };
  const cursed = carried(row).carrier;
  cursed.onBuffUpdate(Last.ROUND);
  expect(cursed.property.hp).toBe(8000);
  const cleansed = carried(row).carrier;
  cleansed.removeBuff(1);
  expect(cleansed.property.hp).toBe(10000);
});

test('whoever strikes a poisonous skin gets its buff', () => {
  const { at, act } = carried({ type: Type.BUFF_ON_ATTACKER, params: String(Reply) });
  act(0);
  expect(at(0).isStunned).toBe(true);
});

test('a fallen fighter rises once, however long it has waited', () => {
  const { carrier } = carried({ type: Type.REVIVE, value: '4000', round: 0, lastNum: 1 });
  carrier.onBuffUpdate(Last.ROUND);
  carrier.property.hp = 0;
  carrier.onDeath();
  carrier.onBuffUpdate(Last.ROUND);
  expect(carrier.property.hp).toBe(4000);
  expect(carrier.buffs).toEqual([]);
});

test('attributes hold for every stack, or below a share of hit points', () => {
  const stacked = carried({ type: Type.PROPERTY_CHANGE, value: '11_1000|1002_-500', isRepeat: true });
  stacked.put();
  expect(stacked.carrier.force).toBeCloseTo(1200);
  expect(stacked.carrier.getRealAttrValue(Attr.HIT_PC)).toBeCloseTo(-0.1);
  const { carrier } = carried({ type: Type.PROPERTY_CHANGE_IF_LOW_HP, value: '11_5000', params: '5000' });
  expect(carrier.force).toBe(1000);
  carrier.loseHp(5001, carrier);
  expect(carrier.force).toBe(1500);
});

test('a buff keeps others of a kind away, and of one kind of gain only the latest stays', () => {
  const buffs = [
    { buffId: 1, type: Type.PROPERTY_CHANGE, value: '4_1', immune: Type.STUN },
    { buffId: 2, type: Type.STUN },
    { buffId: 3, type: Type.PROPERTY_CHANGE, value: '4_1', gainType: 7 },
    { buffId: 4, type: Type.PROPERTY_CHANGE, value: '4_1', gainType: 7 },
    { buffId: 5, type: Type.PROPERTY_CHANGE, value: '4_1', gainType: 7, isNotConflict: true },
  ];
  const { at, logic } = battlefield({ buffs, fighters: { 0: {}, 9: {} } });
  for (const buffId of [2, 1, 2, 5, 3, 4]) {
    const cast = new BattleSpell(at(0), at(0).normalSpell);
    takeBuff(at(9), logic.tables.buff(buffId)!, at(0), { stacks: 1, limit: 0, cast });
  }
  expect(at(9).buffs.map(({ buffId }) => buffId)).toEqual([1, 5, 4]);
});
