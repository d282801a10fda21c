import { ESkillEffectType as Type } from '#enums';
import type { BattleEffectTpl } from '../BattleEffectTpl';
import type { Hit } from '../Hit';
import type { EffectRule, EffectRules } from './EffectRule';

/** A share of the hit, times whatever the kind looks at. */
const more = (factor: (hit: Hit, effect: BattleEffectTpl) => number | boolean): EffectRule => ({
  up: (hit, effect) => hit.damageInfo.damage * effect.facts.share * Number(factor(hit, effect)),
});

/** A share of something else than the hit. */
const onTop = (amount: (hit: Hit) => number): EffectRule => ({
  up: (hit, effect) => amount(hit) * effect.facts.share,
});

/** At most the first parameter, when there is one. */
const upTo = (count: number, { facts }: BattleEffectTpl) =>
  facts.params[0] ? Math.min(count, facts.params[0]) : count;

export const additions: EffectRules = [
  [Type.TYPE_101, more(() => 1)],
  [Type.TYPE_102, more(() => -1)],
  [Type.TYPE_103, more(({ target }, { facts }) => target.hpPercent * 10000 < facts.params[0])],
  [Type.TYPE_104, more(({ target }, { facts }) => target.hpPercent * 10000 >= facts.params[0])],
  [Type.TYPE_105, more(({ target }, { facts }) => target.hasBuffList(facts.params))],
  [Type.TYPE_106, more(({ target }, effect) => upTo(target.buffs.filter(buff => !buff.facts.goodBuff).length, effect))],
  [Type.TYPE_107, more(({ caster }) => 1 - caster.hpPercent)],
  [Type.TYPE_108, more(({ target }) => 1 - target.hpPercent)],
  [Type.TYPE_109, more(({ damageInfo }) => damageInfo.isCrit)],
  [Type.TYPE_110, more(({ cast }) => cast.targets.length === 1)],
  [Type.TYPE_111, more(({ caster }) => caster.logic.countFallen(caster.teamType))],
  [Type.TYPE_112, more(({ caster }, effect) => upTo(Math.max(0, caster.logic.turnNum - 1), effect))],
  [Type.TYPE_113, onTop(({ caster }) => caster.property.maxHp)],
  [Type.TYPE_114, onTop(({ caster }) => caster.defence)],
  [Type.TYPE_115, onTop(({ target }) => target.property.maxHp)],
  [Type.TYPE_116, onTop(({ target }) => target.property.hp)],
  [Type.TYPE_117, more(({ caster, target }) => caster.agility > target.agility)],
  [Type.TYPE_118, more(({ caster }, { facts }) => caster.getBuff(facts.params[0])?.mergeNumber ?? 0)],
];
