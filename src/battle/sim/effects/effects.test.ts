import { expect, test } from 'vitest';
import {
  EAttributeType as Attr,
  EBuffType,
  EHurtMaxType,
  ESpellTargetType as Target,
  ESkillEffectType as Type,
} from '#enums';
import { battlefield, type Fighter } from '../../testing/battlefield';
import { BattleSpell } from '../BattleSpell';
import type { SkillRow } from '../BattleTables';
import { takeBuff } from '../takeBuff';

type EffectRow = NonNullable<SkillRow['effects']>[number];

const Good = 1;
const Burn = 2;
const Stacks = 3;
const Stun = 4;
const Fever = 5;
const buffs = [
  { buffId: Good, type: EBuffType.PROPERTY_CHANGE, value: '11_0', goodBuff: true },
  { buffId: Burn, type: EBuffType.HURT_BY_CASTER_FORCE, value: '1000', round: 3, lastType: 1 },
  { buffId: Stacks, type: EBuffType.PROPERTY_CHANGE, value: '11_0', isRepeat: true, goodBuff: true },
  { buffId: Stun, type: EBuffType.STUN },
  { buffId: Fever, type: EBuffType.HURT_BY_CASTER_FORCE, value: '100', lastType: 1 },
];

interface Setting {
  readonly caster?: Fighter;
  readonly target?: Fighter;
  readonly carried?: readonly (readonly [grid: number, buffId: number, stacks?: number])[];
  readonly isHurtSpell?: boolean;
}

/** The fighter on 0 casts a skill with one effect on the one on 9. */
function cast(effect: EffectRow, { caster, target, carried = [], isHurtSpell = false }: Setting = {}) {
  const skill: SkillRow = {
    id: 5,
    triggerRate: 10000,
    targetType: Target.ENEMY_SIMGLE,
    isHurtSpell,
    effects: [{ rate: 10000, value: 2000, ...effect }],
  };
  const field = battlefield({
    buffs,
    fighters: { 0: { passives: [skill], ...caster }, 3: { hp: 100, maxHp: 10000 }, 9: { ...target }, 10: {} },
  });
  const { at, logic } = field;
  for (const [grid, buffId, stacks = 1] of carried) {
    const setting = new BattleSpell(at(0), at(0).normalSpell);
    takeBuff(at(grid), logic.tables.buff(buffId)!, at(0), { stacks, limit: 0, cast: setting });
  }
  const [spell] = at(0).passiveSpells;
  logic.currentRunActionCreature = at(0);
  const actions = [at(0).invokeSpell(spell), ...at(0).invokeQueueAction()];
  return { ...field, actions };
}

const hpLost = (effect: EffectRow, setting: Setting = {}) => {
  const { at } = cast(effect, { isHurtSpell: true, ...setting });
  return (setting.target?.hp ?? 10000) - at(9).property.hp;
};

// A plain hit takes 500.
test.each<[Type, number, EffectRow?, Setting?]>([
  [Type.HIT_MORE, 600],
  [Type.HIT_LESS, 400],
  [Type.HIT_MORE_IF_LOW_HP, 600, { params: '5000' }, { target: { hp: 4999, maxHp: 10000 } }],
  [Type.HIT_MORE_IF_LOW_HP, 500, { params: '5000' }, { target: { hp: 5000, maxHp: 10000 } }],
  [Type.HIT_MORE_IF_HIGH_HP, 600, { params: '5000' }, { target: { hp: 5000, maxHp: 10000 } }],
  [Type.HIT_MORE_IF_BUFF, 600, { params: `${Good},${Burn}` }, { carried: [[9, Burn]] }],
  [Type.HIT_MORE_IF_BUFF, 500, { params: `${Good},${Burn}` }],
  [
    Type.HIT_MORE_PER_HARMFUL_BUFF,
    600,
    {},
    {
      carried: [
        [9, Burn],
        [9, Good],
      ],
    },
  ],
  [Type.HIT_MORE_BY_CASTER_LOST_HP, 550, {}, { caster: { hp: 5000, maxHp: 10000 } }],
  [Type.HIT_MORE_BY_LOST_HP, 550, {}, { target: { hp: 5000, maxHp: 10000 } }],
  [Type.HIT_MORE_IF_CRITICAL, 500],
  [Type.HIT_MORE_IF_SINGLE_TARGET, 600],
  [Type.HIT_PLUS_CASTER_MAX_HP, 2500],
  [Type.HIT_PLUS_CASTER_MAX_HP, 800, { hurtMax: 300, hurtMaxType: EHurtMaxType.VALUE }],
  [Type.HIT_PLUS_CASTER_MAX_HP, 1000, { hurtMax: 5000, hurtMaxType: EHurtMaxType.SELF_FORCE_PERCENT }],
  [Type.HIT_PLUS_CASTER_MAX_HP, 1200, { hurtMax: 700, hurtMaxType: EHurtMaxType.SELF_MAX_HP_PERCENT }],
  [Type.HIT_PLUS_CASTER_DEFENCE, 700],
  [Type.HIT_PLUS_CURRENT_HP, 1500, {}, { target: { hp: 5000, maxHp: 10000 } }],
  [Type.HIT_MORE_IF_FASTER, 600, {}, { caster: { agility: 101 } }],
  [Type.HIT_MORE_PER_CASTER_STACK, 800, { params: String(Stacks) }, { carried: [[0, Stacks, 3]] }],
])('%i makes a hit deal %i', (type, expected, effect, setting) => {
  expect(hpLost({ type, ...effect }, setting)).toBe(expected);
});

test.each<[Type, number, EffectRow?, Setting?]>([
  [Type.HURT_BY_CASTER_FORCE, 200],
  [Type.HURT_BY_DAMAGE, 600, {}, { isHurtSpell: true }],
  [Type.HURT_BY_MAX_HP, 2000],
  [Type.HURT_BY_BUFFS_AT_ONCE, 300, { params: String(Burn) }, { carried: [[9, Burn]] }],
  // A burn without an end burns for the twenty turns of the battle, and now.
  [Type.HURT_BY_BUFFS_AT_ONCE, 210, { params: String(Fever) }, { carried: [[9, Fever]] }],
  [Type.HURT_BY_CURRENT_HP, 4999, { value: 10000 }, { target: { hp: 5000, maxHp: 10000 } }],
])('%i takes %i hit points', (type, expected, effect, setting) => {
  expect(hpLost({ type, ...effect }, { isHurtSpell: false, ...setting })).toBe(expected);
});

test.each<[Type, number, Setting?]>([
  [Type.HEAL_BY_CASTER_FORCE, 200],
  [Type.HEAL_BY_MAX_HP, 2000],
  [Type.HEAL_BY_CASTER_MAX_HP, 4000, { caster: { maxHp: 20000 } }],
  [Type.HEAL_BY_LOST_HP, 1980],
  [Type.HEAL_BY_DAMAGE, 100, { isHurtSpell: true }],
])('%i heals %i', (type, expected, setting) => {
  const { at } = cast({ type, targetType: Target.MY_MIN_CURRENT_HP }, setting);
  expect(at(3).property.hp - 100).toBe(expected);
});

test('a fallen comrade rises', () => {
  const raise = {
    id: 6,
    triggerRate: 10000,
    targetType: Target.MYSELF,
    effects: [{ type: Type.REVIVE, targetType: Target.MY_ALL, value: 3000, rate: 10000 }],
  };
  const { at } = battlefield({ fighters: { 0: { passives: [raise] }, 3: { maxHp: 10000 }, 9: {} } });
  at(3).property.hp = 0;
  at(0).invokeSpell(at(0).passiveSpells[0]);
  expect(at(3).property.hp).toBe(3000);
});

test.each<[Type, number, number, EffectRow?]>([
  [Type.ANGER_ADD, 0, 70],
  [Type.ANGER_DECREASE, 0, 30],
  [Type.ANGER_DECREASE_BY_SHARE, 0, 40],
  [Type.ANGER_STEAL, 20, 30],
  [Type.ANGER_ADD_PER_TARGET, 0, 70],
])('%i leaves caster and target with %i and %i anger', (type, own, left, effect) => {
  const value = type === Type.ANGER_DECREASE_BY_SHARE ? 2000 : 20;
  const { at } = cast({ type, value, ...effect }, { target: { anger: 50 } });
  expect([at(0).property.mp, at(9).property.mp]).toEqual([own, left]);
});

test.each<[Type, EffectRow, number[], number[]]>([
  [Type.GOOD_BUFF_REMOVE, { value: 0 }, [Burn], []],
  [Type.GOOD_BUFF_REMOVE, { value: 1 }, [Good, Burn], []],
  [Type.HARMFUL_BUFF_REMOVE, { value: 0 }, [Good, Stacks], []],
  [Type.LISTED_BUFF_REMOVE, { params: `${Good}` }, [Burn, Stacks], []],
  [Type.GOOD_BUFF_STEAL, { value: 1 }, [Good, Burn], [Stacks]],
])('%i with %j leaves the target %j and the caster %j', (type, effect, left, own) => {
  const carried = [
    [9, Good],
    [9, Burn],
    [9, Stacks],
  ] as const;
  const { at } = cast({ type, ...effect }, { carried });
  expect([9, 0].map(grid => at(grid).buffs.map(({ buffId }) => buffId))).toEqual([left, own]);
});

test('attributes change until the end of the battle', () => {
  const params = String(Attr.FORCE_PERCE_PERCENT);
  expect(cast({ type: Type.PROPERTY_ADD, params }).at(9).force).toBe(1200);
  expect(cast({ type: Type.PROPERTY_DECREASE, params }).at(9).force).toBe(800);
  const { at } = cast({ type: Type.PROPERTY_STEAL, params: String(Attr.DEFENCE) });
  expect([at(0).defence, at(9).defence]).toEqual([1200, 800]);
});

test('a comrade strikes with the caster, at its own share of damage, unless it is stunned', () => {
  const effect = { type: Type.COMRADE_STRIKE, targetType: Target.MY_ALL_OTHER, value: 5000 };
  const { actions } = cast(effect);
  expect(actions[1]).toMatchObject({ casterPosIndex: 3, targetsPosIndex: [9] });
  expect(actions[1].results[0].removeHP?.hp).toBe(250);
  expect(cast(effect, { carried: [[3, Stun]] }).actions).toHaveLength(1);
});

test('each target suffers the same share of what the cast has dealt', () => {
  const { at } = cast({ type: Type.HURT_BY_DAMAGE, targetType: Target.ENEMY_ALL }, { isHurtSpell: true });
  expect([9, 10].map(grid => at(grid).property.hp)).toEqual([9400, 9900]);
});

test('whoever dodges a skill is spared its effects', () => {
  const attrs = { [Attr.DODGE_PC]: 20000 };
  const { at } = cast({ type: Type.ANGER_DECREASE, value: 20 }, { isHurtSpell: true, target: { anger: 50, attrs } });
  expect(at(9).property).toMatchObject({ hp: 10000, mp: 50 });
});

test('an effect without a rule is named once and does nothing', () => {
  const { warnings, actions } = cast({ type: Type.TYPE_1702 });
  expect(warnings).toEqual([['技能5的效果类型没有规则:', Type.TYPE_1702]]);
  expect(actions).toMatchObject([{ results: [], targetsPosIndex: [9] }]);
});
