import { ESkillEffectType as Type } from '#enums';
import { shareOf } from '../shareOf';
import type { EffectRules } from './EffectRule';

export const beforeDamage: EffectRules = [
  [Type.TYPE_1001, { before: (damage, { facts }) => damage * (1 - facts.share) }],
  [Type.TYPE_1002, { before: () => 0 }],
  [Type.TYPE_1003, { before: (damage, { owner }) => Math.min(damage, owner.property.hp - 1) }],
  [
    Type.TYPE_1004,
    { before: (damage, { owner, facts }) => Math.min(damage, shareOf(owner.property.maxHp, facts.value)) },
  ],
];
