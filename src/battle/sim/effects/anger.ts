import { ESkillEffectType as Type } from '#enums';
import { addMp, removeMp } from '../anger';
import { shareOf } from '../shareOf';
import type { EffectRules } from './EffectRule';

export const anger: EffectRules = [
  [Type.TYPE_401, { act: (target, { facts, owner }, cast) => addMp(target, cast, owner, facts.value) }],
  [
    Type.TYPE_402,
    { act: (target, { facts, owner }, cast) => addMp(target, cast, owner, facts.value * cast.killRoleCount) },
  ],
  [
    Type.TYPE_403,
    { act: (target, { facts, owner }, cast) => addMp(target, cast, owner, facts.value * cast.targets.length) },
  ],
  [Type.TYPE_405, { act: (target, { facts, owner }, cast) => void removeMp(target, cast, owner, facts.value) }],
  [
    Type.TYPE_406,
    {
      act: (target, { facts, owner }, cast) =>
        void removeMp(target, cast, owner, shareOf(target.property.mp, facts.value)),
    },
  ],
  [
    Type.TYPE_407,
    {
      act(target, { facts, owner }, cast) {
        addMp(owner, cast, owner, removeMp(target, cast, owner, facts.value));
      },
    },
  ],
];
