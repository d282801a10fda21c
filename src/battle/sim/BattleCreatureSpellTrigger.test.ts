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
  effects: [{ type: Effect.TYPE_201, value: 10000, rate: 10000 }],
};
const buffs = [
  { buffId: 1, type: EBuffType.TYPE_201, value: '4_0' },
  { buffId: 2, type: EBuffType.TYPE_101 },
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
  ['its basic attack', On.TYPE_2, { owner: 0 }, 1],
  ['not its main skill', On.TYPE_2, { owner: 0, main: blow }, 0],
  ['its main skill', On.TYPE_10, { owner: 0, main: blow }, 1],
  ['either', On.TYPE_13, { owner: 0, main: blow }, 1],
  ['its death', On.TYPE_6, { owner: 9, victim: weak }, 1],
  ['a kill', On.TYPE_8, { owner: 0, victim: weak }, 1],
  ["an enemy's attack", On.TYPE_9, { owner: 10 }, 1],
  ["an enemy's main skill", On.TYPE_46, { owner: 10, main: blow }, 1],
  ['being aimed at', On.TYPE_7, { owner: 9 }, 1],
  ['others being aimed at', On.TYPE_7, { owner: 10 }, 0],
  ['being aimed at above its share', On.TYPE_7, { owner: 9, victim: { hp: 9000, maxHp: 10000 } }, 0, [6000]],
  ['being left at its share', On.TYPE_7, { owner: 9, victim: { hp: 5500, maxHp: 10000 } }, 0, [5000]],
  ['being left below its share', On.TYPE_7, { owner: 9, victim: { hp: 5499, maxHp: 10000 } }, 1, [5000]],
  ["a comrade's death", On.TYPE_11, { owner: 10, victim: weak }, 1],
  ["an enemy's death", On.TYPE_18, { owner: 1, victim: weak }, 1],
  ['anybody dying', On.TYPE_31, { owner: 1, victim: weak }, 1],
  ["a comrade's main skill", On.TYPE_19, { owner: 1, main: blow }, 1],
  ["a comrade's attack", On.TYPE_30, { owner: 1 }, 1],
  ['its first attack', On.TYPE_20, { owner: 0 }, 1],
  ['two shares passed', On.TYPE_22, { owner: 9, victim: { hp: 2600, maxHp: 10000 } }, 2, [5000, 3000]],
  ["a comrade's share", On.TYPE_27, { owner: 10, victim: { hp: 4000, maxHp: 10000 } }, 1, [5000, 3000]],
  ["the strongest comrade's share", On.TYPE_38, { owner: 10, victim: { hp: 4000, maxHp: 10000 } }, 1, [5000]],
  ["a weaker comrade's share", On.TYPE_38, { owner: 10, victim: { hp: 4000, maxHp: 10000, force: 9 } }, 0, [5000]],
  ["an enemy's share", On.TYPE_35, { owner: 1, victim: { hp: 4000, maxHp: 10000 } }, 1, [5000]],
  ["an enemy's share not reached", On.TYPE_35, { owner: 1 }, 0, [5000]],
  ['an enemy hurt', On.TYPE_43, { owner: 1 }, 1],
  ['damage dealt', On.TYPE_56, { owner: 0 }, 1],
  ['a critical hit', On.TYPE_41, { owner: 0, constants: { BCritica1: 10000 } }, 1],
  ['a hit on several', On.TYPE_37, { owner: 0, main: sweep }, 1],
  ['a hit on one', On.TYPE_37, { owner: 0, main: blow }, 0],
  ['its healing', On.TYPE_39, { owner: 1, actor: weak, main: mend }, 1],
  ['healing done', On.TYPE_40, { owner: 0, actor: weak, main: mend }, 1],
  ["an enemy's healing", On.TYPE_32, { owner: 9, main: mend }, 2],
  ['enough anger', On.TYPE_29, { owner: 0 }, 1, [25]],
  ['too little anger', On.TYPE_29, { owner: 0 }, 0, [26]],
  ['a sum of anger', On.TYPE_59, { owner: 0 }, 1, [20]],
  ['any skill', On.TYPE_15, { owner: 0, main: blow }, 1],
  ['a listed skill', On.TYPE_15, { owner: 0, main: blow }, 0, [77]],
])('%s', (_, hiddenSpell, what, expected, triggerParams) => {
  expect(answers(passive(hiddenSpell, triggerParams), what)).toBe(expected);
});

test('a buff that lands, and targets that carry one', () => {
  const touch = { ...blow, buffs: [{ buffId: 1, rate: 10000 }] };
  expect(answers(passive(On.TYPE_12, [1]), { owner: 0, main: touch })).toBe(1);
  expect(answers(passive(On.TYPE_12, [9]), { owner: 0, main: touch })).toBe(0);
  expect(answers(passive(On.TYPE_16, [1]), { owner: 0, main: touch })).toBe(1);
});

test('a stunned fighter answers nothing', () => {
  const daze = { ...blow, buffs: [{ buffId: 2, rate: 10000 }] };
  expect(answers(passive(On.TYPE_7), { owner: 9, main: daze })).toBe(0);
});

test('passives that set each other off come to an end', () => {
  const echo = passive(On.TYPE_15, [], { id: 1 });
  const { act } = battlefield({ fighters: { 0: { passives: [echo, { ...echo, id: 2 }] }, 9: {} } });
  expect(act(0).map(({ spellId }) => spellId)).toEqual([100, 1, 2, 2, 1]);
});

test('a pursuit is answered by critical hits alone and gives no anger', () => {
  const follow = passive(On.TYPE_2, [], {
    effects: [{ type: Effect.TYPE_701, value: 5000, rate: 10000, targetNum: 1 }],
  });
  const { at, act, hub } = battlefield({
    constants: { BCritica1: 10000 },
    fighters: { 0: { passives: [follow, passive(On.TYPE_41)] }, 9: { passives: [passive(On.TYPE_9)] } },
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
  const slow = passive(On.TYPE_2, [], { type: ESpellType.TYPE_7, triggerRate: 0, isHurtSpell: true });
  const { act } = battlefield({ fighters: { 0: { passives: [slow] }, 9: {} } });
  const [first, second] = act(0);
  expect(first).toMatchObject({ spellId: 1002, results: [], targetsPosIndex: [] });
  expect(second).toMatchObject({ spellId: 100, targetsPosIndex: [9] });
});
