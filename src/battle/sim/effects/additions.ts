import { ESkillEffectType as Type } from '#enums';
import type { BattleEffectTpl } from '../BattleEffectTpl';
import type { Hit } from '../Hit';
import type { EffectRule, EffectRules } from './EffectRule';

/** Adds a share of the hit, multiplied by `factor`. */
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
  [Type.HIT_MORE, more(() => 1)],
  [Type.HIT_LESS, more(() => -1)],
  [Type.HIT_MORE_IF_LOW_HP, more(({ target }, { facts }) => target.hpPercent * 10000 < facts.params[0])],
  [Type.HIT_MORE_IF_HIGH_HP, more(({ target }, { facts }) => target.hpPercent * 10000 >= facts.params[0])],
  [Type.HIT_MORE_IF_BUFF, more(({ target }, { facts }) => target.hasBuffList(facts.params))],
  [
    Type.HIT_MORE_PER_HARMFUL_BUFF,
    more(({ target }, effect) => upTo(target.buffs.filter(buff => !buff.facts.goodBuff).length, effect)),
  ],
  [Type.HIT_MORE_BY_CASTER_LOST_HP, more(({ caster }) => 1 - caster.hpPercent)],
  [Type.HIT_MORE_BY_LOST_HP, more(({ target }) => 1 - target.hpPercent)],
  [Type.HIT_MORE_IF_CRITICAL, more(({ damageInfo }) => damageInfo.isCrit)],
  [Type.HIT_MORE_IF_SINGLE_TARGET, more(({ cast }) => cast.targets.length === 1)],
  [Type.HIT_MORE_PER_FALLEN, more(({ caster }) => caster.logic.countFallen(caster.teamType))],
  [Type.HIT_MORE_PER_TURN, more(({ caster }, effect) => upTo(Math.max(0, caster.logic.turnNum - 1), effect))],
  [Type.HIT_PLUS_CASTER_MAX_HP, onTop(({ caster }) => caster.property.maxHp)],
  [Type.HIT_PLUS_CASTER_DEFENCE, onTop(({ caster }) => caster.defence)],
  [Type.HIT_PLUS_MAX_HP, onTop(({ target }) => target.property.maxHp)],
  [Type.HIT_PLUS_CURRENT_HP, onTop(({ target }) => target.property.hp)],
  [Type.HIT_MORE_IF_FASTER, more(({ caster, target }) => caster.agility > target.agility)],
  [Type.HIT_MORE_PER_CASTER_STACK, more(({ caster }, { facts }) => caster.getBuff(facts.params[0])?.mergeNumber ?? 0)],
];
