import { expect, test } from 'vitest';
import {
  EBuffType,
  ESkillEffectType as Effect,
  ESpellType,
  EHiddenSpellType as On,
  ESpellTargetType as Target,
} from '#enums';
import { battlefield, type Fighter } from '../testing/battlefield';
import type { SkillRow } from './BattleTables';

/** A passive that does nothing but name itself. */
const passive = (hiddenSpell: On, triggerParams: number[] = [], rest: SkillRow = {}): SkillRow => ({
  id: 1000 + hiddenSpell,
  hiddenSpell,
  triggerParams,
  triggerRate: 10000,
  targetType: Target.ENEMY_ALL,
  ...rest,
});
const blow: SkillRow = { id: 1, triggerRate: 10000, targetType: Target.ENEMY_SIMGLE, isHurtSpell: true };
const sweep: SkillRow = { ...blow, id: 2, targetType: Target.ENEMY_COLUMN };
const mend: SkillRow = {
  id: 3,
  triggerRate: 10000,
  targetType: Target.MY_ALL,
  effects: [{ type: Effect.HEAL_BY_CASTER_FORCE, value: 10000, rate: 10000 }],
};
const buffs = [
  { buffId: 1, type: EBuffType.PROPERTY_CHANGE, value: '4_0' },
  { buffId: 2, type: EBuffType.STUN },
];

interface Case {
  /** Who has the passive: the actor on 0, its comrade on 1, the enemy in front on 9 or the one beside it on 10. */
  readonly owner: number;
  readonly actor?: Fighter;
  readonly victim?: Fighter;
  readonly main?: SkillRow;
  readonly constants?: Record<string, number>;
}

/** How often the passive is cast when the fighter on 0 acts once. */
function answers(spell: SkillRow, { owner, actor, victim, main, constants }: Case): number {
  const fighters: Record<number, Fighter> = { 0: { main, anger: 0, ...actor }, 1: {}, 9: { ...victim }, 10: {} };
  fighters[owner] = { ...fighters[owner], passives: [spell] };
  const { at, act } = battlefield({ buffs, constants, fighters });
  if (main) at(0).usePowerSpell(false);
  return act(0).filter(({ spellId }) => spellId === spell.id).length;
}

const weak = { hp: 10, maxHp: 10000 };

test.each<[string, On, Case, number, number[]?]>([
  ['its basic attack', On.BASIC_ATTACK, { owner: 0 }, 1],
  ['not its main skill', On.BASIC_ATTACK, { owner: 0, main: blow }, 0],
  ['its main skill', On.MAIN_SKILL, { owner: 0, main: blow }, 1],
  ['either', On.ACTION, { owner: 0, main: blow }, 1],
  ['its death', On.FALL, { owner: 9, victim: weak }, 1],
  ['a kill', On.KILLED_SOMEBODY, { owner: 0, victim: weak }, 1],
  ["an enemy's attack", On.ENEMY_ACTION, { owner: 10 }, 1],
  ["an enemy's main skill", On.ENEMY_MAIN_SKILL, { owner: 10, main: blow }, 1],
  ['being aimed at', On.AIMED_AT, { owner: 9 }, 1],
  ['others being aimed at', On.AIMED_AT, { owner: 10 }, 0],
  ['being aimed at above its share', On.AIMED_AT, { owner: 9, victim: { hp: 9000, maxHp: 10000 } }, 0, [6000]],
  ['being left at its share', On.AIMED_AT, { owner: 9, victim: { hp: 5500, maxHp: 10000 } }, 0, [5000]],
  ['being left below its share', On.AIMED_AT, { owner: 9, victim: { hp: 5499, maxHp: 10000 } }, 1, [5000]],
  ["a comrade's death", On.COMRADE_FALL, { owner: 10, victim: weak }, 1],
  ["an enemy's death", On.ENEMY_FALL, { owner: 1, victim: weak }, 1],
  ['anybody dying', On.OTHER_FALL, { owner: 1, victim: weak }, 1],
  ["a comrade's main skill", On.COMRADE_MAIN_SKILL, { owner: 1, main: blow }, 1],
  ["a comrade's attack", On.COMRADE_ACTION, { owner: 1 }, 1],
  ['its first attack', On.FIRST_BASIC_ATTACK, { owner: 0 }, 1],
  ['two shares passed', On.LOW_HP, { owner: 9, victim: { hp: 2600, maxHp: 10000 } }, 2, [5000, 3000]],
  ["a comrade's share", On.COMRADE_LOW_HP, { owner: 10, victim: { hp: 4000, maxHp: 10000 } }, 1, [5000, 3000]],
  [
    "the strongest comrade's share",
    On.STRONGEST_COMRADE_LOW_HP,
    { owner: 10, victim: { hp: 4000, maxHp: 10000 } },
    1,
    [5000],
  ],
  [
    "a weaker comrade's share",
    On.STRONGEST_COMRADE_LOW_HP,
    { owner: 10, victim: { hp: 4000, maxHp: 10000, force: 9 } },
    0,
    [5000],
  ],
  ["an enemy's share", On.ENEMY_LOW_HP, { owner: 1, victim: { hp: 4000, maxHp: 10000 } }, 1, [5000]],
  ["an enemy's share not reached", On.ENEMY_LOW_HP, { owner: 1 }, 0, [5000]],
  ['an enemy hurt', On.ENEMY_HURT, { owner: 1 }, 1],
  ['damage dealt', On.HURT_SOMEBODY, { owner: 0 }, 1],
  ['a critical hit', On.ACTION_ENDED_CRITICAL, { owner: 0, constants: { BCritica1: 10000 } }, 1],
  ['a hit on several', On.SKILL_ON_TWO_OR_THREE, { owner: 0, main: sweep }, 1],
  ['a hit on one', On.SKILL_ON_TWO_OR_THREE, { owner: 0, main: blow }, 0],
  ['its healing', On.HEALED, { owner: 1, actor: weak, main: mend }, 1],
  ['healing done', On.HEALED_SOMEBODY, { owner: 0, actor: weak, main: mend }, 1],
  ["an enemy's healing", On.ENEMY_HEALED, { owner: 9, main: mend }, 2],
  ['enough anger', On.ANGER_AT_LEAST, { owner: 0 }, 1, [25]],
  ['too little anger', On.ANGER_AT_LEAST, { owner: 0 }, 0, [26]],
  ['a sum of anger', On.ANGER_GAINED, { owner: 0 }, 1, [20]],
  ['any skill', On.CAST, { owner: 0, main: blow }, 1],
  ['a listed skill', On.CAST, { owner: 0, main: blow }, 0, [77]],
])('%s', (_, hiddenSpell, what, expected, triggerParams) => {
  expect(answers(passive(hiddenSpell, triggerParams), what)).toBe(expected);
});

test('a buff that lands, and targets that carry one', () => {
  const touch = { ...blow, buffs: [{ buffId: 1, rate: 10000 }] };
  expect(answers(passive(On.BUFF_LANDED, [1]), { owner: 0, main: touch })).toBe(1);
  expect(answers(passive(On.BUFF_LANDED, [9]), { owner: 0, main: touch })).toBe(0);
  expect(answers(passive(On.ACTION_ON_CARRIER, [1]), { owner: 0, main: touch })).toBe(1);
});

test('a stunned fighter answers nothing', () => {
  const daze = { ...blow, buffs: [{ buffId: 2, rate: 10000 }] };
  expect(answers(passive(On.AIMED_AT), { owner: 9, main: daze })).toBe(0);
});

test('passives that set each other off come to an end', () => {
  const echo = passive(On.CAST, [], { id: 1 });
  const { act } = battlefield({ fighters: { 0: { passives: [echo, { ...echo, id: 2 }] }, 9: {} } });
  expect(act(0).map(({ spellId }) => spellId)).toEqual([100, 1, 2, 2, 1]);
});

test('a pursuit is answered by critical hits alone and gives no anger', () => {
  const follow = passive(On.BASIC_ATTACK, [], {
    effects: [{ type: Effect.STRIKE, value: 5000, rate: 10000, targetNum: 1 }],
  });
  const { at, act, hub } = battlefield({
    constants: { BCritica1: 10000 },
    fighters: {
      0: { passives: [follow, passive(On.ACTION_ENDED_CRITICAL)] },
      9: { passives: [passive(On.ENEMY_ACTION)] },
    },
  });
  hub.cleanInfo();
  const casts = act(0).map(({ spellId, casterPosIndex }) => [casterPosIndex, spellId]);
  expect(casts).toEqual([
    [0, 100],
    [0, 1041],
    [0, 1002],
    [9, 1009],
    [0, 100],
    [0, 1041],
  ]);
  expect(at(0).property.mp).toBe(25);
});

test('an attack skill that does not fire gives way to the basic attack', () => {
  const slow = passive(On.BASIC_ATTACK, [], { type: ESpellType.BASIC_ATTACK, triggerRate: 0, isHurtSpell: true });
  const { act } = battlefield({ fighters: { 0: { passives: [slow] }, 9: {} } });
  const [first, second] = act(0);
  expect(first).toMatchObject({ spellId: 1002, results: [], targetsPosIndex: [] });
  expect(second).toMatchObject({ spellId: 100, targetsPosIndex: [9] });
});
