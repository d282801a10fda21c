import { ESkillEffectType as Type } from '#enums';
import { addHp, revive } from '../addHp';
import type { BattleCreature } from '../BattleCreature';
import type { BattleSpell } from '../BattleSpell';
import { shareOf } from '../shareOf';
import type { EffectRule, EffectRules } from './EffectRule';

const heals = (amount: (target: BattleCreature, caster: BattleCreature, cast: BattleSpell) => number): EffectRule => ({
  act(target, effect, cast) {
    const { owner, facts } = effect;
    const value = shareOf(amount(target, owner, cast), facts.value);
    addHp(target, cast, owner, effect.modifyHurtMax(value), cast.healType);
  },
});

export const healing: EffectRules = [
  [Type.TYPE_201, heals((_, caster) => caster.force)],
  [Type.TYPE_202, heals(target => target.property.maxHp)],
  [Type.TYPE_203, heals((_, caster) => caster.property.maxHp)],
  [Type.TYPE_204, heals(({ property }) => property.maxHp - property.hp)],
  [Type.TYPE_205, heals((_target, _caster, cast) => cast.damageBehind)],
  [Type.TYPE_206, heals((_target, _caster, cast) => cast.lastActionInfo?.realAddHp ?? 0)],
  [Type.TYPE_801, { act: (target, { facts, owner }, cast) => revive(target, cast, owner, facts.value) }],
];
