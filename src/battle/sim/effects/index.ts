import type { ESkillEffectType } from '#enums';
import { additions } from './additions';
import { anger } from './anger';
import { attributes } from './attributes';
import { beforeDamage } from './beforeDamage';
import { buffs } from './buffs';
import { damage } from './damage';
import type { EffectRule } from './EffectRule';
import { extraCasts } from './extraCasts';
import { healing } from './healing';

/** The rule of each kind of effect; `docs/battle.md` tells them in words. */
export const effectRules: ReadonlyMap<ESkillEffectType, EffectRule> = new Map([
  ...additions,
  ...damage,
  ...healing,
  ...attributes,
  ...anger,
  ...buffs,
  ...extraCasts,
  ...beforeDamage,
]);
