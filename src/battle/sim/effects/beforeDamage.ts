import { ESkillEffectType as Type } from '#enums';
import { shareOf } from '../shareOf';
import type { EffectRules } from './EffectRule';

export const beforeDamage: EffectRules = [
  [Type.DAMAGE_CUT, { before: (damage, { facts }) => damage * (1 - facts.share) }],
  [Type.DAMAGE_AVERT, { before: () => 0 }],
  [Type.DAMAGE_SURVIVE, { before: (damage, { owner }) => Math.min(damage, owner.property.hp - 1) }],
  [
    Type.DAMAGE_CAP,
    { before: (damage, { owner, facts }) => Math.min(damage, shareOf(owner.property.maxHp, facts.value)) },
  ],
];
