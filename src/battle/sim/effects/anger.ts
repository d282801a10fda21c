import { ESkillEffectType as Type } from '#enums';
import { addMp, removeMp } from '../anger';
import { shareOf } from '../shareOf';
import type { EffectRules } from './EffectRule';

export const anger: EffectRules = [
  [Type.ANGER_ADD, { act: (target, { facts, owner }, cast) => addMp(target, cast, owner, facts.value) }],
  [
    Type.ANGER_ADD_PER_KILL,
    { act: (target, { facts, owner }, cast) => addMp(target, cast, owner, facts.value * cast.killRoleCount) },
  ],
  [
    Type.ANGER_ADD_PER_TARGET,
    { act: (target, { facts, owner }, cast) => addMp(target, cast, owner, facts.value * cast.targets.length) },
  ],
  [Type.ANGER_DECREASE, { act: (target, { facts, owner }, cast) => void removeMp(target, cast, owner, facts.value) }],
  [
    Type.ANGER_DECREASE_BY_SHARE,
    {
      act: (target, { facts, owner }, cast) =>
        void removeMp(target, cast, owner, shareOf(target.property.mp, facts.value)),
    },
  ],
  [
    Type.ANGER_STEAL,
    {
      act(target, { facts, owner }, cast) {
        addMp(owner, cast, owner, removeMp(target, cast, owner, facts.value));
      },
    },
  ],
];
