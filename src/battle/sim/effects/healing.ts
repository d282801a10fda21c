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
  [Type.HEAL_BY_CASTER_FORCE, heals((_, caster) => caster.force)],
  [Type.HEAL_BY_MAX_HP, heals(target => target.property.maxHp)],
  [Type.HEAL_BY_CASTER_MAX_HP, heals((_, caster) => caster.property.maxHp)],
  [Type.HEAL_BY_LOST_HP, heals(({ property }) => property.maxHp - property.hp)],
  [Type.HEAL_BY_DAMAGE, heals((_target, _caster, cast) => cast.damageBehind)],
  [Type.HEAL_BY_HEALING, heals((_target, _caster, cast) => cast.lastActionInfo?.realAddHp ?? 0)],
  [Type.REVIVE, { act: (target, { facts, owner }, cast) => revive(target, cast, owner, facts.value) }],
];
