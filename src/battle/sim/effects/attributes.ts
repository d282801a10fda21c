import { ESkillEffectType as Type } from '#enums';
import { shareOf } from '../shareOf';
import type { EffectRules } from './EffectRule';

export const attributes: EffectRules = [
  [Type.PROPERTY_ADD, { act: (target, { facts }) => target.property.updateAttrs([[facts.params[0], facts.value]]) }],
  [
    Type.PROPERTY_DECREASE,
    { act: (target, { facts }) => target.property.updateAttrs([[facts.params[0], -facts.value]]) },
  ],
  [
    Type.PROPERTY_STEAL,
    {
      act(target, { facts, owner }) {
        const [type] = facts.params;
        const stolen = Math.floor(shareOf(target.property.getAttributeValue(type), facts.value));
        target.property.updateAttrs([[type, -stolen]]);
        owner.property.updateAttrs([[type, stolen]]);
      },
    },
  ],
];
